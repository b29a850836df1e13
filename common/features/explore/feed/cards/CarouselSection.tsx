import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { Block } from 'common/components/layout'
import type { ThemeSpace } from 'common/theme/Theme'
import { Fragment, type ReactNode } from 'react'

interface CarouselSectionProps<Card> {
  /** An item of a feed or a layout of a search term. */
  section: { title?: string | null; description?: string | null }
  cards: Card[]
  renderCard: (card: Card) => ReactNode
  /** More room under the headline. */
  gap?: ThemeSpace
}

/** A headline over a row of cards to swipe through. */
export function CarouselSection<Card>({ section, cards, renderCard, gap }: CarouselSectionProps<Card>) {
  return (
    <>
      <Block marginBottom={gap}>
        <SectionHeadline
          contentMargin
          headline={section.title ?? ''}
          subHeadline={section.description ?? ''}
        />
      </Block>
      <ButtonCarousel>
        {cards.map((card, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: cards need not have an id, and they keep nothing
          <Fragment key={`item-${position}`}>{renderCard(card)}</Fragment>
        ))}
      </ButtonCarousel>
    </>
  )
}
