import { useOnReturn } from 'common/backend/useOnReturn'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffect, useState } from 'react'
import { useUniversalShopContext } from '../../shopStores'

/** Loads the sections for a screen that is an observer, and again in a new language. */
export function useShopSections() {
  const { universalShopStore } = useUniversalShopContext()
  const { language } = useProfileContext().languageStore
  const [isLoading, setLoading] = useState(true)

  const load = async () => {
    setLoading(true)
    await universalShopStore.loadLanding()
    setLoading(false)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the backend answers in the guest's language
  useEffect(() => {
    load()
  }, [language])

  useOnReturn({ ask: load })

  const { sections } = universalShopStore
  return { sections, hasFailed: !isLoading && sections.length === 0, retry: load }
}
