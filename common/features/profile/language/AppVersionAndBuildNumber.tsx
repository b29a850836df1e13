import { settings } from 'common/base/settings/settings'
import { Block } from 'common/components/layout'
import { appVersion, buildNumber } from 'common/platform/device'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'

export function AppVersionAndBuildNumber() {
  return (
    <Block paddingVertical="small">
      <Body.small color="gray4" textAlign="center">
        {t('Version number', 'Version number {{versionNumber}}', { versionNumber: appVersion })}
        {'\n'}
        {t('Build number', 'Build number {{buildNumber}}', {
          buildNumber: `${buildNumber} ${settings.app.buildType}`,
        })}
      </Body.small>
    </Block>
  )
}
