import { ContentContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'

/** Enough content to scroll a screen from top to bottom. */
export const Filler = () =>
  Array.from({ length: 30 }, (_, index) => `Zermarin – Lago di Talvero, ${index + 1}. km`).map(line => (
    <ContentContainer key={line} paddingVertical="small">
      <Body.std>{line}</Body.std>
    </ContentContainer>
  ))
