import recordIds from 'content/recordIds.json'
import { type Resolvers, signedInUserId } from '../Context'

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
      const picked = data.interests.groups
        .flatMap(group => group.interests)
        .filter(({ id }) => input.poiDeclarationValues.includes(id))
      // Interests that lead to the same group of places go on where the one before them stopped.
      const places = picked.flatMap((interest, index) => {
        const earlier = picked.slice(0, index).filter(({ places }) => places === interest.places).length
        const start = earlier * PLACES_FOR_EACH_INTEREST
        return recordIds[interest.places].known.slice(start, start + PLACES_FOR_EACH_INTEREST)
      })
      return places
    },
  },
  Mutation: {
    selfDeclarationSetUserDeclarations: (
      _source,
      { declarationIds }: { declarationIds: string[] },
      context,
    ) => {
      context.data.interests.declared.set(signedInUserId(context), declarationIds)
      return declarationIds
    },
  },
}
