import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gql } from '@apollo/client'
import { buildSchema, isInterfaceType, isObjectType } from 'graphql'
import { apolloCache, typePolicies } from './apolloCache'

beforeEach(() => apolloCache.restore({}))

test('the policies name types and fields that the backend has', () => {
  const schema = buildSchema(readFileSync(join(__dirname, 'schema.graphql'), 'utf8'))
  const unknown = Object.entries(typePolicies).flatMap(([name, { fields = {} }]) => {
    const type = schema.getType(name)
    const known = isObjectType(type) || isInterfaceType(type) ? type.getFields() : {}
    return type ? Object.keys(fields).filter(field => !(field in known)) : [name]
  })
  expect(unknown).toEqual([])
})

test.each([
  ['fewer items', ['c', 'a']],
  ['no items', []],
])('a cart that is answered with %s holds just those', (_name, newer) => {
  const query = gql`{ cart { id items { cartItemId } } }`
  for (const ids of [['a', 'b', 'c'], newer]) {
    const items = ids.map(cartItemId => ({ __typename: 'ShopCartItem0', cartItemId }))
    apolloCache.writeQuery({ query, data: { cart: { __typename: 'ShopCart', id: '1', items } } })
  }
  expect(apolloCache.readQuery({ query })).toMatchObject({
    cart: { items: newer.map(cartItemId => ({ cartItemId })) },
  })
})

test('a newer record shows in every answer that holds it', () => {
  const weather = gql`{ locations { id title } weatherNow { id summary } }`
  const weatherNow = (summary: string) => ({ __typename: 'ContentLiveWeatherNow', id: 'now', summary })
  apolloCache.writeQuery({ query: weather, data: { locations: [], weatherNow: weatherNow('Fog') } })
  apolloCache.writeQuery({
    query: gql`{ weatherNow { id summary } }`,
    data: { weatherNow: weatherNow('Sun') },
  })
  expect(apolloCache.readQuery({ query: weather })).toMatchObject({ weatherNow: { summary: 'Sun' } })

  const availability = (available: boolean) => ({
    query: gql`{ availability(offerId: "offer") { offerId available } }`,
    data: { availability: { __typename: 'MembershipOfferAvailability', offerId: 'offer', available } },
  })
  apolloCache.writeQuery(availability(true))
  apolloCache.writeQuery(availability(false))
  expect(apolloCache.extract()).toMatchObject({
    'MembershipOfferAvailability:{"offerId":"offer"}': { available: false },
  })
})

test('cards keep their own answers to the same question', () => {
  const query = gql`{ memberships: membershipUserMemberships { id inputData { ... on IntegerUserInput { id value } } } }`
  const memberships = [1, 2].map(adults => ({
    __typename: 'MembershipUserMembership',
    id: `${adults}`,
    inputData: [{ __typename: 'IntegerUserInput', id: 'adults', value: adults }],
  }))
  apolloCache.writeQuery({ query, data: { memberships } })
  expect(apolloCache.readQuery({ query })).toEqual({ memberships })
})

test('the lifts of a slope map are found by its id', () => {
  const lifts = { __typename: 'ContentLiveSlopeMapLifts', id: 'winter', lifts: [] }
  const query = gql`{ contentLiveGetLiftsForSlopeMapAtLocation(id: "winter") { id lifts { id } } }`
  expect(apolloCache.readQuery({ query })).toBeNull()
  apolloCache.writeFragment({
    fragment: gql`fragment Lifts on ContentLiveSlopeMapLifts { id lifts { id } }`,
    data: lifts,
  })
  expect(apolloCache.readQuery({ query })).toEqual({ contentLiveGetLiftsForSlopeMapAtLocation: lifts })
})
