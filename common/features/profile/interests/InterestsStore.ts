/*
 * Ties the interests store to the backend: two queries read the interest groups, one of them with
 * the account's declarations, and a mutation writes the declarations. When these run, and what
 * happens when they fail, is decided by the base class, so errors are thrown on to it.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  SelfDeclarationGetDeclarationGroupsDocument,
  SelfDeclarationGetDeclarationsDocument,
  type SelfDeclarationGetDeclarationsQuery,
  SelfDeclarationSetUserDeclarationsDocument,
} from 'common/backend/operations.generated'
import { type Interest, type InterestGroup, InterestsStoreBase } from './InterestsStoreBase'

const IMAGE_WIDTH = 200

export class InterestsStore extends InterestsStoreBase {
  override async load() {
    const { categories, declarations } = await kavuQuery({
      query: SelfDeclarationGetDeclarationsDocument,
      variables: { imageWidth: IMAGE_WIDTH },
    })
    // Taken for an empty list, a missing one would wipe the account's interests at the next save.
    if (!categories || !declarations) throw new Error('No interests came back')
    return { interestGroups: categories.map(mapCategory), declaredIds: new Set(declarations) }
  }

  /**
   * Throws rather than returning an empty list, so that the groups the store already holds stay in
   * place.
   */
  override async loadOnlyInterestGroups() {
    const { categories } = await kavuQuery({
      query: SelfDeclarationGetDeclarationGroupsDocument,
      variables: { imageWidth: IMAGE_WIDTH },
    })
    if (!categories) throw new Error('No interests came back')
    return categories.map(mapCategory)
  }

  /** The backend replaces all declarations by these. */
  override async save(selected: Interest[]) {
    // The second argument of the base class, the unselected interests, is not needed: what is
    // missing from the list is thereby removed.
    const declarationIds = selected.map(interest => interest.id)
    await kavuMutate({ mutation: SelfDeclarationSetUserDeclarationsDocument, variables: { declarationIds } })
  }
}

type Category = NonNullable<SelfDeclarationGetDeclarationsQuery['categories']>[number]

/**
 * One title fills both title and name, one description both description texts, and the image's
 * address is its id too. Missing descriptions and images become empty strings.
 */
const mapCategory = ({ id, title, interests }: Category): InterestGroup => ({
  id,
  title,
  name: title,
  interests: interests.map(interest => ({
    id: interest.id,
    title: interest.title,
    name: interest.title,
    description: interest.description ?? '',
    shortDescription: interest.description ?? '',
    image: { id: interest.image ?? '', url: interest.image ?? '' },
  })),
})
