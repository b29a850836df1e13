/*
 * Answers the shop's queries: the table of contents, one section, one product, the price of a
 * configuration and the signing of a URL. The catalogue is filtered by season and by what the
 * input allows, and then reshaped into the typed layouts and prices that the app reads. Unknown
 * sections and products give null or an empty list instead of an error. Nothing is changed by
 * these queries.
 */
import { randomUUID } from 'node:crypto'
import { localNow } from '../../localTime'
import type { Resolvers } from '../Context'
import { signedInUserId } from '../Context'
import { type Configuration, possiblePrices, priceOf, unit } from './prices'
import { type Product, picturesOf, products, productWith, type Upid, upidOf } from './products'
import { isOffered } from './seasons'
import { linkedProducts, sections } from './sections'
import { isComplete } from './validation'

const SIGNATURE_MINUTES = 15

/**
 * The day parameter holds only year and month, so the URL stays the same within a month and
 * changes with the next one.
 */
const image = ({ id, motif }: { id: string; motif: string }) => ({
  __typename: 'ShopUniversalImageUrl0',
  url: `/images/shop-${id}-600x600.jpg?w=360&category=${motif}&day=${localNow().format('YYYY-MM')}`,
})

/**
 * Shows a fixed price only if every choice costs the same. Alp cheese is 24 whatever is chosen,
 * while a day pass runs from 41 to 82 and so starts from 41. Discounts are not counted here.
 */
function basePricesOf(product: Product) {
  const prices = possiblePrices(product, {})
  const lowest = Math.min(...prices)
  return [
    prices.every(price => price === lowest)
      ? { __typename: 'UniversalShopProductAbsolutePrice0', amount: lowest, unit }
      : { __typename: 'UniversalShopProductStartingFromPrice0', startingFromAmount: lowest, unit },
  ]
}

export const productResolvers: Resolvers = {
  Query: {
    shopContents: () => {
      // May name a category several times, which does no harm as it is only searched. A category
      // without a product in season disappears from the contents, but its section stays, if need
      // be with no items.
      const offered = products.filter(isOffered).flatMap(({ categories }) => categories)
      return {
        root: {
          title: 'Talvero',
          items: sections.map(section => ({
            ...section,
            sectionId: section.id,
            image: image(section),
            items: section.categories
              .filter(({ id }) => offered.includes(id))
              .map(category => ({
                ...category,
                sectionId: section.id,
                categoryId: category.id,
                image: image(category),
              })),
          })),
        },
      }
    },

    shopSection: (_source, { input }: { input: SectionInput }) => {
      const section = sections.find(({ id }) => id === input.sectionId)
      if (!section) return null
      const { categories, shelves, listType, title } = section
      // Linked products are added as they are, after the shop's own. They pass neither isOffered
      // nor layoutItem, so they must already have the shape of a layout item.
      const shown = [
        ...products.filter(isOffered).filter(isShown(input)).map(layoutItem),
        ...linkedProducts.filter(isShown(input)),
      ]
      // One flat list if a category is asked for, or if the section has nothing to group by. An
      // empty categoryId counts as none.
      if (input.categoryId || (categories.length === 0 && !shelves)) {
        // An id that the section doesn't know leaves this undefined, and the list type and title
        // of the section take its place.
        const category = categories.find(({ id }) => id === input.categoryId)
        const layout = {
          __typename: 'ShopProductsLayout',
          products: shown,
          itemProductsListType: category?.listType ?? listType,
          categoryTitle: category?.title ?? title,
        }
        return { sectionId: section.id, title: layout.categoryTitle, layouts: [layout] }
      }
      // Shelves go before categories where a section has both. The groups hold only product ids,
      // which the app has to find in products, so both must come from the same filtered list.
      // Groups that would be empty are left out.
      const layout = {
        __typename: 'ShopCategoriesWithProductsLayout',
        categories: (shelves ?? categories)
          .map(({ id, title }) => ({
            categoryId: id,
            title,
            productIds: shown
              .filter(product => product.categories.includes(id))
              .map(({ upid }) => upid.productId),
          }))
          .filter(({ productIds }) => productIds.length > 0),
        products: shown,
      }
      return { sectionId: section.id, title, layouts: [layout] }
    },

    shopProduct2: (_source, { input }: { input: { upid: Upid; showHiddenProducts: boolean } }) => {
      const product = productWith(input.upid)
      // The app gets the same answer whether a product is unknown, out of season or hidden.
      if (!product || !isOffered(product) || (product.isHidden && !input.showHiddenProducts)) {
        return { product: null }
      }
      const { title, description, common, guest, further, addons } = product
      return {
        product: {
          upid: upidOf(product),
          content: { title, description, images: picturesOf(product) },
          basePrices: basePricesOf(product),
          commonAttributes: [{ title, attributes: common }],
          perItemAttributes: {
            title,
            groups: [
              { groupId: 'personId', attributes: guest ?? [] },
              { groupId: 'further', attributes: further ?? [] },
            ].filter(({ attributes }) => attributes.length > 0),
          },
          perItemAddons: addons.map(({ price, ...addon }) => ({
            ...addon,
            __typename: 'ShopProduct2PerItemAddonToggle',
            addonId: addon.id,
            type: 'CHECKBOX',
            value: false,
            price: [{ __typename: 'UniversalShopProductAbsolutePrice0', amount: price, unit }],
          })),
        },
      }
    },

    shopProductOffer3: (_source, { input }: { input: { productConfigOfInterest: Configuration } }) => {
      const configuration = input.productConfigOfInterest
      const product = productWith(configuration.upid)
      if (!product) return { prices: [] }
      // No promo codes are passed on, so early booking is the only discount that can show up in an
      // offer.
      const { amount, original, discounts } = priceOf(product, configuration)
      // Until everything is chosen the amount is the least it can cost, with early booking already
      // taken off: a day pass 25 days ahead without an age starts from 32.80, which is 41 less 20
      // %.
      if (!isComplete(product, configuration)) {
        return {
          prices: [
            { __typename: 'UniversalShopProductStartingFromPrice0', startingFromAmount: amount, unit },
          ],
        }
      }
      if (discounts.length === 0) {
        return { prices: [{ __typename: 'UniversalShopProductAbsolutePrice0', amount, unit }] }
      }
      const additionalInfo = discounts.map(({ description }) => ({
        message: description,
        severity: 'SUCCESS',
      }))
      return {
        prices: [
          {
            __typename: 'UniversalShopProductDiscountedPrice0',
            amount,
            originalAmount: original,
            unit,
            additionalInfo,
          },
        ],
      }
    },

    shopSignUrl0: (_source, { input }: { input: { unsignedUrl: string } }, context) => {
      signedInUserId(context)
      // A relative URL is resolved against the shop's own origin and so gets signed; an absolute
      // one keeps its own origin.
      const url = new URL(input.unsignedUrl, context.origin)
      // The signature tells who is buying, which is nobody else's business.
      if (url.origin !== context.origin) {
        return { signedUrl: { __typename: 'ShopUnsignedUrl0', url: url.href } }
      }
      // Replaces a signature that the URL already has, rather than adding a second one.
      url.searchParams.set('signature', randomUUID())
      return {
        signedUrl: {
          __typename: 'ShopSignedUrl0',
          url: url.href,
          expiresAt: localNow().add(SIGNATURE_MINUTES, 'minutes').format(),
        },
      }
    },
  },
}

interface SectionInput {
  sectionId: string
  categoryId: string
  showHiddenProducts: boolean
}

/**
 * Takes the input first and returns the filter, so that one rule serves the shop's own products
 * and the linked ones, which need to share only these three fields.
 */
const isShown =
  ({ sectionId, categoryId, showHiddenProducts }: SectionInput) =>
  ({ section, categories, isHidden }: Pick<Product, 'section' | 'categories' | 'isHidden'>) =>
    section === sectionId &&
    (!categoryId || categories.includes(categoryId)) &&
    (!isHidden || showHiddenProducts)

const layoutItem = (product: Product) => ({
  __typename: 'ShopLayoutItemProductDetail0',
  upid: upidOf(product),
  title: product.title,
  shortDescription: product.shortDescription,
  categories: product.categories,
  image: picturesOf(product)[0],
  basePrices: basePricesOf(product),
})
