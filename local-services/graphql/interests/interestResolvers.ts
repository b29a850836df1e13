/*
 * Offers interests to choose from, stores what each signed-in guest has declared and finds records
 * that match. The content query goes by the values sent with it, not by the stored declarations.
 */
import { destinationRecords } from '../../destinationRecords'
import { type Resolvers, signedInUserId } from '../Context'

/**
 * Counts for each interest by itself: two chosen interests bring up to six ids.
 */
const PLACES_FOR_EACH_INTEREST = 3

export const interestResolvers: Resolvers = {
  Query: {
    categories: (_source, { imageWidth }: { imageWidth?: number | null }, { data }) =>
      data.interests.groups.map(group => ({
        ...group,
        interests: group.interests.map(interest => ({
          ...interest,
          image: `/images/interest-${interest.id}?w=${imageWidth ?? 400}`,
        })),
      })),
    declarations: (_source, _args, context) => context.data.interests.declared.of(signedInUserId(context)),
    onboardingLandingDefinitions: (_source, _args, { data }) => data.interests.landingOptions,
    onboardingInterestDefinitions: (_source, _args, { data }) =>
      data.interests.groups.map(group => ({ category: group, items: group.interests })),
    content: (_source, { input }: { input: { poiDeclarationValues: string[] } }, { data }) => {
      const repeated = new Set(data.explore.changed.map(({ id }) => id))
      // Of the events that came with the app, only those that are held again are still to come.
      const isAhead = ({ id, __typename }: { id: string; __typename: string }) =>
        __typename !== 'ExploreContentEvent' || repeated.has(id)
      const interests = data.interests.groups.flatMap(group => group.interests)
      // Past events are dropped before the cut, so they don't use up any of the three places. The
      // order follows the groups, not the guest's input.
      const places = interests
        .filter(({ id }) => input.poiDeclarationValues.includes(id))
        .flatMap(({ categories }) => recordsIn(categories).filter(isAhead).slice(0, PLACES_FOR_EACH_INTEREST))
      // A record found through two interests is listed once.
      return [...new Set(places.map(({ id }) => id))]
    },
  },
  Mutation: {
    selfDeclarationSetUserDeclarations: (
      _source,
      { declarationIds }: { declarationIds: string[] },
      context,
    ) => {
      // Replaces the earlier declarations, so the app has to send the full list each time.
      context.data.interests.declared.set(signedInUserId(context), declarationIds)
      return declarationIds
    },
  },
}

/**
 * A record matches by the id or English name of any of its categories, or by a title that starts
 * with the kind and " at ", as "Yoga at " would for Yoga.
 */
const recordsIn = (categories: string[]) =>
  destinationRecords().filter(
    record =>
      'categories' in record &&
      (categories.some(kind => record.title.en?.startsWith(`${kind} at `)) ||
        [record.primaryCategory, ...(record.categories ?? [])].some(
          ({ id, name }) => categories.includes(id) || categories.includes(`${name.en}`),
        )),
  )
