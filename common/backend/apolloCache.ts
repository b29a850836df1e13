import { type FieldPolicy, InMemoryCache, type TypePolicies, type TypePolicy } from '@apollo/client'
import { possibleTypes } from './possibleTypes.generated'

/** A newer list takes the place of the cached one whole. */
export const apolloCacheMergeReplaceArrayWithIncoming = (): FieldPolicy => ({
  merge: (_cached, incoming) => incoming,
})

const replaceLists = (...fields: string[]) =>
  Object.fromEntries(fields.map(field => [field, apolloCacheMergeReplaceArrayWithIncoming()]))

// Ids that are unique only among neighbours: "adults" on another card, or a lift on another map, is another record.
const keptInParent: TypePolicy = { keyFields: false }

export const typePolicies: TypePolicies = {
  Query: {
    fields: {
      ...replaceLists(
        'membershipDefinitions',
        'membershipApplications',
        'membershipActiveOrUpcomingMemberships',
        'membershipUserMemberships',
        'membershipOfferCategories',
        'contentLiveGetLiftStatuses',
      ),
      contentLiveGetLiftsForSlopeMapAtLocation: {
        read: (_cached, { args, toReference }) =>
          toReference({ __typename: 'ContentLiveSlopeMapLifts', id: args?.id }),
      },
    },
  },
  ShopStore: { fields: replaceLists('products') },
  ShopCart: { fields: replaceLists('orderOptions', 'items', 'shippingServiceOptions') },
  ShopProduct: { fields: replaceLists('attributes', 'options') },
  MembershipDefinition: { fields: replaceLists('inputFields') },
  ContentLiveWebcamCategoryGroup: { fields: replaceLists('webcams', 'categories') },
  MembershipOfferAvailability: { keyFields: ['offerId'] },

  UserInput: keptInParent,
  FormParameter: keptInParent,
  SingleChoiceValue: keptInParent,
  ContentLiveSummaryStat: keptInParent,
  ContentLiveLift: keptInParent,
  ContentLiveTrail: keptInParent,
  ContentLiveSlopeMapLabel: keptInParent,
  ContentLiveSlopeMapTrailColor: keptInParent,
  ContentLiveSlopeMapTrailImage: keptInParent,
  ContentLiveSlopeMapToggleBarButton: keptInParent,
}

export const createApolloCache = () => new InMemoryCache({ possibleTypes, typePolicies })

/** Holds what screens have read in this run; nothing of it is stored on the device. */
export const apolloCache = createApolloCache()
