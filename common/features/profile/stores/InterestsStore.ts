/*
 * Loads the interests a guest can declare, with those already declared, and saves a new selection.
 * The backend's categories are reshaped here into the groups that the base class works with.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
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
    // Missing categories or declarations count as none, and the set drops repeated ids.
    return { interestGroups: (categories ?? []).map(mapCategory), declaredIds: new Set(declarations ?? []) }
  }

  /** The backend replaces all declarations by these. */
  override async save(selected: Interest[]) {
    // The whole selection must be passed, not just the changes; an empty one clears every
    // declaration.
    const declarationIds = selected.map(interest => interest.id)
    await kavuMutate({ mutation: SelfDeclarationSetUserDeclarationsDocument, variables: { declarationIds } })
  }
}

type Category = NonNullable<SelfDeclarationGetDeclarationsQuery['categories']>[number]

/**
 * The image's address doubles as its id, since the answer is read for nothing else that could
 * identify it.
 */
const mapCategory = ({ id, title, interests }: Category): InterestGroup => ({
  id,
  name: title,
  interests: interests.map(interest => ({
    id: interest.id,
    name: interest.title,
    shortDescription: interest.description ?? '',
    image: { id: interest.image ?? '', url: interest.image ?? '' },
  })),
})
