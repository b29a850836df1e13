/*
 * Shows one group of interests as chips that can be picked, folded to two lines until the guest
 * asks for more. The caller owns the selection of the chips and handles each press; the group
 * keeps only whether it is expanded and how high its chips first were. The onboarding store is
 * read for one thing, the number of picks that disables further ones. A placeholder card stands in
 * while groups load.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { CenteredContainer, Row, ShadowContainerRounded } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import {
  ONBOARDING_MAX_SELECTABLE_INTEREST_ITEMS,
  onboardingLightColor,
} from '../onboarding/onboardingConstants'

/**
 * Two lines of chips take 80 of the collapsed height of 96, which leaves 16 for their margins. A
 * change here calls for a new collapsed height too.
 */
const INTEREST_BUTTON_HEIGHT = 40
/** Two lines of chips. */
const INTEREST_COLLAPSED_GROUP_HEIGHT = 96
const PLACEHOLDER_HEIGHT = 171

interface OnboardingInterestGroupProps {
  interestGroup: { category: { title: string }; items: { id: string; title: string }[] }
  /** Counts only when the group is first shown. */
  startExpanded: boolean
  /**
   * Decides which chips look selected and stay enabled. The limit is not counted from this list
   * but from the onboarding store.
   */
  selectedIds: string[]
  onPress: (id: string) => void
}

export const OnboardingInterestGroup = observer(function OnboardingInterestGroup({
  interestGroup: { category, items },
  startExpanded,
  selectedIds,
  onPress,
}: OnboardingInterestGroupProps) {
  const { selectedInterestIds } = useGlobalContext().onboardingStore
  // At the limit only unselected chips are disabled, so a guest can still take back a pick and
  // make room for another.
  const isFull = selectedInterestIds.length >= ONBOARDING_MAX_SELECTABLE_INTEREST_ITEMS
  const [isExpanded, setExpanded] = useState(startExpanded)
  // Undefined until the first layout and then treated as 0, so no link appears before the chips
  // are measured.
  const [naturalHeight, setNaturalHeight] = useState<number>()
  // Keeps the first height and ignores later ones. Rounding down stops a fraction from calling for
  // a link: 96.9 becomes 96, which is not above the collapsed height.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setNaturalHeight(measured => measured ?? Math.floor(layout.height))

  return (
    <Card>
      <Title.small role="heading" fontWeight="lrg">
        {category.title}
      </Title.small>
      {/* The chips keep their natural height inside it, so a group is never seen to fold up. */}
      <ChipArea style={!isExpanded && { height: INTEREST_COLLAPSED_GROUP_HEIGHT }}>
        <Row flexWrap="wrap" onLayout={measure}>
          {items.map(({ id, title }) => {
            const isSelected = selectedIds.includes(id)
            return (
              <Chip
                key={id}
                accessibilityRole="checkbox"
                aria-checked={isSelected}
                isSelected={isSelected}
                disabled={isFull && !isSelected}
                onPress={() => onPress(id)}
              >
                <Body.std color={isSelected ? 'white' : undefined} numberOfLines={1}>
                  {title}
                </Body.std>
              </Chip>
            )
          })}
        </Row>
      </ChipArea>
      {(naturalHeight ?? 0) > INTEREST_COLLAPSED_GROUP_HEIGHT && (
        <CenteredContainer marginTop="std">
          <LinkButton
            text={
              isExpanded
                ? t('Onboarding interest groups - show less - button text', 'Show less')
                : t('Onboarding interest groups - show more - button text', 'Show more')
            }
            onPress={() => setExpanded(!isExpanded)}
          />
        </CenteredContainer>
      )}
    </Card>
  )
})

/**
 * Has a fixed height and the same card style as a real group, with the spinner centred in it.
 */
export const OnboardingInterestGroupLoadingContainer = () => (
  <Card style={{ height: PLACEHOLDER_HEIGHT, justifyContent: 'center' }}>
    <Spinner />
  </Card>
)

const Card = styled(ShadowContainerRounded)(applyTheme({ padding: 'small', marginBottom: 'semi' }))
const ChipArea = styled(View)({ overflow: 'hidden' }, applyTheme({ marginTop: 'small' }))
/**
 * The fixed height keeps the lines of chips even, and the maximum width together with the single
 * text line cuts a long title short instead of letting it overflow. These styled components stand
 * below their users, which works because they are read only at render.
 */
const Chip = styled(Touchable)<{ isSelected: boolean }>(
  { height: INTEREST_BUTTON_HEIGHT, maxWidth: '100%', justifyContent: 'center' },
  applyTheme({ borderRadius: 'xLrg', paddingHorizontal: 'small', marginRight: 'tiny', marginBottom: 'tiny' }),
  ({ isSelected, theme }) => ({
    backgroundColor: isSelected ? theme.colors.accentColorDark : onboardingLightColor(theme),
  }),
)
