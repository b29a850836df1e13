import { Block } from 'common/components/layout'
import { reachability } from 'common/platform/reachability'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { useEffect, useState } from 'react'
import { View } from 'react-native'

/** Stands under the content of a screen while the device knows that it has no internet. */
export function OfflineFloatingBanner({ message }: { message?: string }) {
  const [isReachable, setReachable] = useState(true)
  useEffect(() => reachability.subscribe(state => setReachable(state.isInternetReachable !== false)), [])

  if (isReachable) return null
  return (
    <Bar role="alert">
      <KavuIcon name="info" iconSize="xSmall" color="white" />
      <Block flex={1} marginLeft="xSmall">
        <Body.std color="white">
          {message || t('Offline Banner - default', 'You are currently offline.')}
        </Body.std>
      </Block>
    </Bar>
  )
}

const Bar = styled(View)(
  {
    // Over the content it would hide the end of every page.
    marginVertical: 8,
    minHeight: 66,
    flexDirection: 'row',
    alignItems: 'center',
  },
  applyTheme({
    marginHorizontal: 'small',
    opacity: 'lrg',
    backgroundColor: 'black',
    borderRadius: 'semi',
    paddingVertical: 'tiny',
    paddingHorizontal: 'small',
  }),
)
