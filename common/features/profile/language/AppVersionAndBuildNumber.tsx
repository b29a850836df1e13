/*
 * Shows the version and the build number, the latter followed by the build type, as two centred
 * lines of one text element, joined by a line break so that they share style and alignment.
 */
import { settings } from 'common/base/settings/settings'
import { Block } from 'common/components/layout'
import { appVersion, buildNumber } from 'common/platform/device'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

export function AppVersionAndBuildNumber() {
  const lines = [
    t('Version number', 'Version number {{versionNumber}}', { versionNumber: appVersion }),
    t('Build number', 'Build number {{buildNumber}}', {
      buildNumber: `${buildNumber} ${settings._buildType}`,
    }),
  ]
  return (
    <Block paddingVertical="small">
      <Body.small color="gray4" textAlign="center">
        {lines.join('\n')}
      </Body.small>
    </Block>
  )
}
