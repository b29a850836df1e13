/*
 * Lays out the app's buttons and switches in groups, each with a short and a long label where
 * wrapping matters. Two different components are exported as `StandardButton`, so they are
 * imported under separate names, one outlined and one styled by the theme. Presses lead nowhere;
 * only the first two switches change anything, and they work on one shared state. Labels are
 * chosen on each render, after the language has been set.
 */
import { CTAButton } from 'common/components/buttons/CTAButton'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { StandardButton as OutlinedButton } from 'common/components/buttons/outlined/StandardButton'
import { Switch } from 'common/components/buttons/Switch'
import { TextButton } from 'common/components/buttons/TextButton'
import { StandardButton as ThemedButton } from 'common/components/buttons/themed/StandardButton'
import { Block, Row } from 'common/components/layout'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import i18next from 'i18next'
import { useState } from 'react'
import { Sample } from '../Sample'

export const title = 'Buttons'

/**
 * One handler for all samples, so a button can be pressed without effect. Many samples leave
 * `onPress` out, which the components' props allow.
 */
const press = () => {}

export function Section() {
  // Starts as on, so the first switch shows on and the second off. The second shows the opposite
  // value and must also store the opposite: pressing it reports `true`, which stores `false`, and
  // the first goes off while it goes on itself.
  const [isOn, setOn] = useState(true)
  const isGerman = i18next.language === 'de'
  // Short enough for one line, so the samples with this label differ by their props and not by
  // wrapping.
  const short = isGerman ? 'Kaufen' : 'Buy'
  // Chosen to strain the layout. The German text opens with a single word of 30 letters, which has
  // no space to break at, so a narrow button shows how it copes with one long word as well as with
  // several lines.
  const long = isGerman
    ? 'Halbtaxabonnementsverlängerung jetzt abschliessen und sofort losfahren'
    : 'Renew the half-fare travelcard now and leave with the next train'

  // Captions name the states in roughly the order of the samples below them, so a new state
  // belongs in both. `gap` spaces the buttons, which therefore need no margins of their own here.
  // The themed buttons stand in a wrapping row, where sizes can be compared side by side and the
  // long one can move to a line of its own. Colours are mostly names from the theme, but one
  // `CTAButton` takes a hex value to show that this works too. The last `FullWidthButton` holds a
  // text component in place of a plain string. The green switch has a fixed value and no
  // `onChange`, so nothing here can turn it off.
  return (
    <>
      <Sample caption="CTAButton: busy, off, with icons, in colours, as wide as its text">
        <Block style={{ gap: 8 }}>
          <CTAButton text={short} onPress={press} />
          <CTAButton text={long} onPress={press} shadow />
          <CTAButton text={short} loading />
          <CTAButton text={short} disabled />
          <CTAButton
            text={short}
            CustomIcon={<KavuIcon name="cart" color="white" />}
            backgroundColor="gray6"
          />
          <CTAButton
            text={short}
            CustomIcon={<KavuIcon name="arrow-right" color="white" />}
            iconOnRight
            flexWrap
            backgroundColor="#1E7B4A"
          />
          <CTAButton text={short} textTransform="uppercase" flexWrap borderRadius="semi" />
        </Block>
      </Sample>
      <Sample caption="StandardButton, outlined">
        <Block style={{ gap: 8 }}>
          <OutlinedButton text={short} onPress={press} />
          <OutlinedButton text={short} icon="calendar" textColor="primary" onPress={press} />
          <OutlinedButton text={long} icon="calendar" textColor="primary" onPress={press} />
          <OutlinedButton text={short} backgroundColor="gray6" borderColor="gray6" textColor="white" />
          <OutlinedButton text={short} loading />
          <OutlinedButton text={short} disabled />
        </Block>
      </Sample>
      <Sample caption="StandardButton, by the theme">
        <Row flexWrap="wrap" alignItems="center" style={{ gap: 8 }}>
          <ThemedButton text={short} onPress={press} />
          <ThemedButton text={short} size="medium" />
          <ThemedButton text={short} size="large" />
          <ThemedButton text={short} disabled />
          <ThemedButton text={long} />
        </Row>
      </Sample>
      <Sample caption="LinkButton, TextButton">
        <Block style={{ gap: 16 }}>
          <LinkButton text={short} onPress={press} />
          <LinkButton text={short} color="actionTextColor" />
          <LinkButton text={short} disabled />
          <TextButton onPress={press}>{short}</TextButton>
          <TextButton icon="edit">{short}</TextButton>
          <TextButton icon="edit" textSize="std" color="primary" centerText>
            {long}
          </TextButton>
          <TextButton disabled>{short}</TextButton>
        </Block>
      </Sample>
      <Sample caption="FullWidthButton: plain, bordered, regular weight, busy, busy at full opacity, off, any content">
        <Block style={{ gap: 8 }}>
          <FullWidthButton onPress={press}>{short}</FullWidthButton>
          <FullWidthButton backgroundColor="white" borderColor="primary" color="primary">
            {long}
          </FullWidthButton>
          <FullWidthButton bold={false} backgroundColor="gray6">
            {short}
          </FullWidthButton>
          <FullWidthButton loading>{short}</FullWidthButton>
          <FullWidthButton loading fullOpacity>
            {short}
          </FullWidthButton>
          <FullWidthButton disabled>{short}</FullWidthButton>
          <FullWidthButton backgroundColor="gray1" alignItems="flex-start" paddingHorizontal="small">
            <Body.std>{short}</Body.std>
          </FullWidthButton>
        </Block>
      </Sample>
      <Sample caption="Switch">
        <Row style={{ gap: 16 }}>
          <Switch aria-label="On" value={isOn} onChange={setOn} />
          <Switch aria-label="Off" value={!isOn} onChange={value => setOn(!value)} />
          <Switch aria-label="Green" value backgroundColor="green1" />
        </Row>
      </Sample>
    </>
  )
}
