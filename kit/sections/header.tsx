/*
 * Renders the same header component in a series of configurations, from a bare title to buttons, a
 * loading indicator and content below the row. The variants are a table of caption and props,
 * which is mapped to one sample each, so a new variant needs just a new row.
 */
import { Header, type HeaderProps } from 'common/components/header/Header'
import { HeaderActivityIndicator } from 'common/components/header/HeaderActivityIndicator'
import { ContentContainer } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import i18next from 'i18next'
import { Sample } from '../Sample'

export const title = 'Header'

const press = () => {}
/**
 * Defined at module level to keep one component identity. Created inside Section, it would be a
 * new type on each render and React would remount it.
 */
const LoadingIndicator = () => <HeaderActivityIndicator animating />

export function Section() {
  // Shadows the exported title within this function, so the headers show this text and not
  // 'Header'.
  const title = i18next.language === 'de' ? 'Gästekartenangebote' : 'Guest card offers'
  // Captions also serve as React keys below, so they must stay unique.
  const headers: [caption: string, header: HeaderProps][] = [
    ['Back', { title }],
    ['Close, on a colour', { title, showCloseButton: true, backgroundColor: 'gray6', textColor: 'white' }],
    [
      'Close in words, "Save"',
      { title, showTextCloseButton: true, rightButton: { onPress: press, text: 'Save' } },
    ],
    [
      'Menu, glyph',
      { title, showMenuButton: true, rightButton: { onPress: press, icon: 'info', label: 'Info' } },
    ],
    ['"Clear"', { title, onClear: press }],
    ['Saving', { title, rightButton: { onPress: press, saving: true } }],
    ['Loading', { title, RightComponent: LoadingIndicator }],
    ['No back button, no shadow', { title, noBackButton: true, noShadow: true }],
    [
      'Something below the row',
      {
        title: `${title} – ${title}`,
        renderBottom: () => (
          <ContentContainer paddingBottom="small">
            <Body.std>{title}</Body.std>
          </ContentContainer>
        ),
      },
    ],
  ]
  return headers.map(([caption, header]) => (
    <Sample key={caption} caption={caption} wide>
      <Header {...header} />
    </Sample>
  ))
}
