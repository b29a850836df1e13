/*
 * Puts the blocks for loading, failure and notices on one page, with texts long enough to wrap.
 * The texts are chosen on each render and handed to several blocks, so differences between them
 * come from their props. The switches in the info blocks share one state, and the other handlers
 * do nothing.
 */
import { AlertMessageBox } from 'common/components/blocks/AlertMessageBox'
import { ContentLoadingIndicator } from 'common/components/blocks/ContentLoadingIndicator'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { InfoBlock } from 'common/components/blocks/InfoBlock'
import { Block } from 'common/components/layout'
import type { InfoBlockType } from 'common/theme/themeComponents'
import i18next from 'i18next'
import { useState } from 'react'
import { Sample } from '../Sample'

export const title = 'Loading, empty, error and info blocks'

/**
 * The blocks appear in this order. The annotation rejects a misspelt type but does not demand a
 * new one, which has to be added by hand.
 */
const infoTypes: InfoBlockType[] = ['primary', 'warning', 'error', 'success']

export function Section() {
  // Held here and not in the blocks, which only get the value and a setter. Both the primary block
  // and the one titled "Push" use it, so turning one off turns off the other.
  const [isOn, setOn] = useState(true)
  const isGerman = i18next.language === 'de'
  const headline = isGerman ? 'Gondelbahn Talvero–Piz Ulvo' : 'Gondola Talvero–Piz Ulvo'
  const text = isGerman
    ? 'Wegen Sturmböen fährt die letzte Talfahrt heute bereits um 15 Uhr.'
    : 'Because of gusts the last ride down leaves at 3 pm today.'
  // The same action goes to all four typed blocks; the two blocks after them get none, which shows
  // the layout without it.
  const action = { label: isGerman ? 'Mehr erfahren' : 'Learn more', onPress: () => {} }

  // The full-screen indicator sits in a box 80 high, because a scrolling page gives it no screen
  // height to fill. The error blocks stand outside `Sample` and so get none of its margins: the
  // first can retry and has no title of its own, the second has a title and a fixed height but no
  // retry. Only the `primary` info block gets a toggle; the other three types receive `undefined`.
  return (
    <>
      <Sample caption="FullScreenLoadingIndicator">
        <Block height={80}>
          <FullScreenLoadingIndicator />
        </Block>
      </Sample>
      <Sample caption="ContentLoadingIndicator">
        <ContentLoadingIndicator />
      </Sample>
      <GenericErrorBlock text={text} onRetryPress={() => {}} />
      <GenericErrorBlock
        title={headline}
        text={text}
        isCentered
        height={240}
        backgroundColor="appBackgroundColor"
      />
      <Sample caption="AlertMessageBox: plain, in colours">
        <Block style={{ gap: 8 }}>
          <AlertMessageBox text={text} />
          <AlertMessageBox
            text={text}
            color="black"
            backgroundColor="accentColorDark"
            backgroundOpacity={0.15}
          />
          <AlertMessageBox text={headline} color="white" backgroundColor="red1" />
        </Block>
      </Sample>
      <Sample caption="InfoBlock in its four types">
        {infoTypes.map(type => (
          <InfoBlock
            key={type}
            type={type}
            icon="info"
            title={headline}
            text={text}
            toggle={type === 'primary' ? { value: isOn, onChange: setOn } : undefined}
            action={action}
          />
        ))}
        <InfoBlock text={text} />
        <InfoBlock title="Push" toggle={{ value: isOn, onChange: setOn }} />
      </Sample>
    </>
  )
}
