import { useOnReturn } from './focus'
import { useLastPresent } from './useLastPresent'

interface Query<Data> {
  data?: Data
  loading: boolean
  error?: Error
  refetch: () => Promise<unknown>
}

type Whole<Data, Part extends keyof Data> = Data & { [Name in Part]: NonNullable<Data[Name]> }

/** An error of the backend reaches no screen; the part of the answer that it belongs to is missing. */
const isWhole = <Data extends object, Part extends keyof Data>(
  data: Data | undefined,
  parts: readonly Part[],
): data is Whole<Data, Part> => parts.every(part => (data?.[part] ?? null) !== null)

/**
 * The answer of a screen's query, once all these parts have come. It is asked for anew when the guest comes back; when
 * that fails, the answer of before stays.
 */
export function useWholeAnswer<Data extends object, Part extends keyof Data>(
  { data, loading, error, refetch }: Query<Data>,
  ...parts: Part[]
) {
  useOnReturn(() => refetch())
  const whole = isWhole(data, parts) ? data : undefined
  // What the cache gives is shown only until the backend has answered or failed.
  const confirmed = useLastPresent(loading || error ? undefined : whole)
  return confirmed ?? (loading ? whole : undefined)
}
