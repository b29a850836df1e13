/*
 * Shows headlines with and without links, then two kinds of carousel: one of picture cards and one
 * that snaps and reports which card is selected. The picture cards share one set of props and
 * override single ones to show variants. The snapping carousel feeds its selection into state, and
 * the caption above it shows the result, so a swipe can be checked by reading it.
 */
import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { LinkHeadline, SmallLinkHeadline } from 'common/components/carousels/LinkHeadline'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { ShadowCarouselCard } from 'common/components/carousels/ShadowCarouselCard'
import { SnappingCarousel } from 'common/components/carousels/SnappingCarousel'
import { servicesUrl } from 'common/platform/services/servicesUrl'
import { contentWidth } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import i18next from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'
import { Sample } from '../Sample'

export const title = 'Carousels and headlines'

const press = () => {}
/**
 * `as const` keeps the names as literal types, so `colors[color]` below is known to be a theme
 * colour. It also makes the list readonly, which is why the carousel is given a copy.
 */
const cards = ['gray6', 'primary', 'accentColorDark', 'gray4', 'green1'] as const

export function Section() {
  const colors = useThemeColors()
  // Counts from zero, while the caption and the cards add one: a selection of 0 reads as card 1.
  const [selected, setSelected] = useState(0)
  const isGerman = i18next.language === 'de'
  const headline = 'Webcams'
  const subHeadline = isGerman ? 'So sieht es oben gerade aus' : 'What it looks like up there'
  // Spread first into each card, so that props written after it win. Dividing by 2.15 leaves part
  // of a third card in view as a hint to scroll: a content width of 344 gives cards 160 wide, and
  // two of them leave 24 for the gap and the next card. The ratio is a fraction in spite of its
  // name, 0.58 and not 58. The long subtitle tests how the card deals with text that needs several
  // lines.
  const card = {
    title: isGerman ? 'Wandern' : 'Hiking',
    subtitle: isGerman
      ? 'Die schönsten Wege um den See, für Familien, Geniesser und alle, die früh aufstehen'
      : 'The finest trails around the lake, for families, for those who take their time and for early risers',
    image: `${servicesUrl}/images/lai-sura?category=hiking`,
    width: contentWidth / 2.15,
    height: 320,
    imageToTextRatioPercentage: 0.58,
    onPress: press,
  }

  // The carousels are marked `wide`, which drops the side margins of `Sample` and lets the cards
  // run to the edge of the screen. In the snapping one, `itemWidth` and the width of the drawn
  // view are both 271 and must change together, or the carousel would reckon with another width
  // than the card has. The view also brings its own right margin of 12, so a change of
  // `itemSpacing` calls for a look at that number too.
  return (
    <>
      <Sample caption="Section headline">
        <SectionHeadline headline={headline} subHeadline={subHeadline} />
      </Sample>
      <Sample caption="Headline with a link">
        <LinkHeadline
          headline={headline}
          linkText={isGerman ? 'Alle' : 'See all'}
          showCaret
          onPress={press}
        />
      </Sample>
      <Sample caption="With the link as a button">
        <LinkHeadline
          headline={headline}
          subHeadline={subHeadline}
          linkText={isGerman ? 'Alle ansehen' : 'See all'}
          useButton
          onPress={press}
        />
      </Sample>
      <Sample caption="Without a link">
        <LinkHeadline headline={headline} subHeadline={subHeadline} />
      </Sample>
      <Sample caption="Small">
        <SmallLinkHeadline headline="Talvero" subHeadline="1,804m" showCaret onPress={press} />
      </Sample>
      <Sample caption="Cards" wide>
        <ButtonCarousel>
          <ShadowCarouselCard {...card} />
          <ShadowCarouselCard
            {...card}
            title={isGerman ? 'Rund um den Lago di Talvero' : 'Around the Lago di Talvero'}
          />
          <ShadowCarouselCard {...card} image="" flexSubtitle subtitle="2.4km" />
        </ButtonCarousel>
      </Sample>
      <Sample caption={`Snapping; card ${selected + 1} is selected`} wide>
        <SnappingCarousel
          items={[...cards]}
          itemWidth={271}
          itemSpacing="xSmall"
          onSelectedChanged={setSelected}
          renderItem={(color, position) => (
            <View
              style={{
                width: 271,
                marginRight: 12,
                height: 120,
                padding: 16,
                backgroundColor: colors[color],
              }}
            >
              <Body.std color="white">{String(position + 1)}</Body.std>
            </View>
          )}
        />
      </Sample>
    </>
  )
}
