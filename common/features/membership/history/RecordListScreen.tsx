import { logError } from 'common/base/logger'
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { HeaderActivityIndicator } from 'common/components/header/HeaderActivityIndicator'
import { ItemSeparator } from 'common/components/layout'
import type { ReactElement } from 'react'
import { FlatList } from 'react-native'

interface RecordListScreenProps<Item> {
  title: string
  query: { loading: boolean; error?: Error; refetch: () => Promise<unknown> }
  items?: Item[] | null
  renderItem: (item: Item) => ReactElement
  emptyText: string
  errorText: string
  /** Without it the header alone shows that the list loads. */
  refreshing?: boolean
}

/** A list of the guest's own records, which a pull loads again. */
export function RecordListScreen<Item extends { id: string }>({
  title,
  query: { loading, error, refetch },
  items,
  renderItem,
  emptyText,
  errorText,
  refreshing = false,
}: RecordListScreenProps<Item>) {
  // A query that the backend refuses ends with neither a list nor an error, and an old answer says nothing of today.
  const isTold = items && !error

  return (
    <BasicScreen title={title} RightComponent={loading ? HeaderSpinner : undefined}>
      <FlatList
        data={items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => renderItem(item)}
        ItemSeparatorComponent={Line}
        refreshing={refreshing}
        onRefresh={() => refetch().catch(logError)}
        contentContainerStyle={{ flexGrow: 1 }}
        ListEmptyComponent={
          !loading ? (
            <GenericErrorBlock
              isCentered
              backgroundColor="transparent"
              text={isTold ? emptyText : errorText}
              onRetryPress={isTold ? undefined : refetch}
            />
          ) : null
        }
      />
    </BasicScreen>
  )
}

const HeaderSpinner = () => <HeaderActivityIndicator animating />
const Line = () => <ItemSeparator />
