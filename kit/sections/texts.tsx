/*
 * Shows the text components with contents in German or English. One long Markdown text for each
 * language feeds two samples: the body text gets it whole, the expandable text only the part after
 * the headings. The remaining samples have short texts and numbers of their own.
 */
import { Block, Row } from 'common/components/layout'
import { BulletListItem } from 'common/components/texts/BulletListItem'
import { ExpandableTextView } from 'common/components/texts/ExpandableTextView'
import { IconArrowLinkListItem } from 'common/components/texts/IconArrowLinkListItem'
import { MarkdownBodyText, MarkdownHeadlineText } from 'common/components/texts/MarkdownText'
import { RatingTag } from 'common/components/texts/RatingTag'
import { SmallStatCard } from 'common/components/texts/SmallStatCard'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Stats } from 'common/theme/typography'
import i18next from 'i18next'
import { Sample } from '../Sample'

export const title = 'Texts'

/**
 * Goes through the forms of Markdown in turn: six levels of headings, emphasis, a link within the
 * app, a bare web and mail address, nested and numbered lists, a quote, a rule and raw HTML. The
 * lines must stay at the left margin, because indentation is part of the string and four spaces
 * would turn a paragraph into a code block. `**Lai` has to occur, as `Section` cuts the text
 * there.
 */
const english = `# The lake path
## Three hours
### Getting there
#### By train
##### In summer
###### From June on

**Lai Sura** lies at *2,104 m* above __Talvero__; the ~~ferry~~ path starts at the [middle station](explore/info/lifts).
Opening hours: www.talvero.example
Questions: hello@talvero.example

- Good boots
- A warm layer, because the wind on the ridge is cold even in August
  - and gloves

1. Take the gondola
2. Follow the yellow signs to the second bridge, where the path leaves the forest

> Stay on the path: **marmots** live here.

---

<a href="https://talvero.example" target="_blank">An editor's link</a>, and <b>HTML</b> that stays a text.`

/**
 * Matches the English text block by block, so that both languages show the same forms. It needs
 * the mark `**Lai` as well, and nothing but care keeps the two alike: to the compiler both are
 * mere strings.
 */
const german = `# Der Seeweg
## Drei Stunden
### Anreise
#### Mit der Bahn
##### Im Sommer
###### Ab Juni

**Lai Sura** liegt auf *2104 m* über __Talvero__; die ~~Fähre~~ Wanderung beginnt bei der [Mittelstation](explore/info/lifts).
Öffnungszeiten: www.talvero.example
Fragen: hello@talvero.example

- Gutes Schuhwerk
- Eine warme Schicht, weil der Wind auf dem Grat auch im August kalt ist
  - und Handschuhe

1. Mit der Gondelbahn hinauf
2. Den gelben Wegweisern bis zur zweiten Brücke folgen, wo der Weg den Wald verlässt

> Bitte auf dem Weg bleiben: Hier leben **Murmeltiere**.

---

<a href="https://talvero.example" target="_blank">Der Link einer Redaktorin</a>, und <b>HTML</b>, das Text bleibt.`

/**
 * This and the ascent are handed over as bare numbers, without a unit and the same for both
 * languages.
 */
const distance = 12.4
const ascent = 860

/**
 * Some samples sit at the edges: a rating of 0 out of 5, a half step of 3.5 out of 6, and long
 * German compounds that have no space to break at.
 */
export function Section() {
  // Read while rendering and without a subscription, so a change of language shows only when
  // something else renders this again.
  const isGerman = i18next.language === 'de'
  // The expandable sample takes this from the first `**Lai` on, which drops the six headings.
  // Without that mark `indexOf` would give -1, and `slice(-1)` would leave just the final full
  // stop.
  const text = isGerman ? german : english
  return (
    <>
      <Sample caption="ExpandableTextView">
        <ExpandableTextView
          headline={isGerman ? 'Rund um den **Bergsee**' : 'Around the **mountain lake**'}
          text={text.slice(text.indexOf('**Lai'))}
        />
      </Sample>
      <Sample caption="MarkdownHeadlineText, MarkdownBodyText">
        <MarkdownHeadlineText>
          {isGerman ? 'Rund um den **Bergsee**' : 'Around the **mountain lake**'}
        </MarkdownHeadlineText>
        <MarkdownBodyText>{text}</MarkdownBodyText>
      </Sample>
      <Sample caption="IconArrowLinkListItem">
        <IconArrowLinkListItem
          icon="phone"
          text={isGerman ? 'Telefonnummer' : 'Phone number'}
          subText="+41 00 555 01 23"
          onPress={() => {}}
        />
        <IconArrowLinkListItem
          icon="map-location"
          text={
            isGerman ? 'Talstation Luftseilbahngesellschaft Sorlun' : 'Valley station of the Sorlun cable car'
          }
          subText="Via Maistra 12, 7999 Talvero"
          onPress={() => {}}
        />
        <IconArrowLinkListItem
          icon="hiking"
          text={isGerman ? 'Bewertung' : 'Rating'}
          subComponent={<RatingTag rating={3.5} maxRating={6} />}
          last
        />
      </Sample>
      <Sample caption="RatingTag">
        <RatingTag rating={4} maxRating={6} />
        <RatingTag rating={0} maxRating={5} />
      </Sample>
      <Sample caption="BulletListItem">
        <BulletListItem>{isGerman ? 'Hunde an der Leine' : 'Dogs on a lead'}</BulletListItem>
        <BulletListItem>
          {isGerman
            ? 'Wintersportausrüstungsvermietung gleich neben der Talstation'
            : 'Skis, snowshoes and sledges can be rented right beside the valley station'}
        </BulletListItem>
      </Sample>
      <Sample caption="SmallStatCard">
        <Row>
          <SmallStatCard width={80} height={80} marginRight="tiny">
            <Block alignItems="center">
              <Stats.std>{distance}</Stats.std>
              <KavuIcon name="hiking" iconSize="xSmall" />
            </Block>
          </SmallStatCard>
          <SmallStatCard width={80} height={80}>
            <Block alignItems="center">
              <Stats.std>{ascent}</Stats.std>
              <KavuIcon name="arrow-up" iconSize="xSmall" />
            </Block>
          </SmallStatCard>
        </Row>
      </Sample>
    </>
  )
}
