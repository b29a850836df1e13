/*
 * Lists the interest groups as sections, with a checkbox button in each row to choose or drop an
 * interest. Groups and chosen ids come from the interests store of the profile context. A press
 * hands the row's interest to the store's toggleInterest, the chosen ids change, and the observer
 * draws the list again. Loading is started by the loader in the header, and a failed first load is
 * told above the first group.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { IconButton } from 'common/components/buttons/IconButton'
import { WebImage } from 'common/components/images/WebImage'
import { Block, ItemSeparator, Row } from 'common/components/layout'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { trackSelfDeclarationScreenView } from 'common/features/analytics/profileTracking'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { SectionList, View } from 'react-native'
import { InterestsLoader } from './InterestsLoader'
import { InterestsLoadFailure } from './InterestsLoadFailure'
import type { Interest } from './InterestsStoreBase'

/**
 * Worked out once, when the module is loaded: on a screen 400 wide an image is 60 by 60.
 */
const INTEREST_LIST_ITEM_IMAGE_SIZE = 0.15 * screenWidth

/** The plain list, for editions without an interests screen of their own. */
export const InterestsScreen = observer(function InterestsScreen() {
  // All three are read here because renderItem runs later, inside the list, where MobX does not
  // track what is read. toggleInterest is an arrow function held by the store, so it can be passed
  // on without losing its "this".
  const { sectionData, selectedIds, toggleInterest } = useProfileContext().interestsStore
  useEffectOnce(trackSelfDeclarationScreenView)
  // SectionList redraws its rows only when its props change, so the chosen ids go in as extraData.
  // An interest may stand in two groups: SectionList puts the section's key, here the group's id,
  // before the item's key, which keeps the two rows apart.
  return (
    <BasicScreen
      title={t('Profile - Interests - Title', 'Customize your interests')}
      RightComponent={InterestsLoader}
    >
      <DelayedRenderWrapper timeout={150} hideLoader>
        <SectionList
          sections={sectionData}
          extraData={selectedIds}
          stickySectionHeadersEnabled={false}
          keyExtractor={({ id }) => id}
          ListHeaderComponent={InterestsLoadFailure}
          renderSectionHeader={({ section }) => <InterestsHeader name={section.name} />}
          renderItem={({ item }) => (
            <InterestsListItem interest={item} selected={selectedIds.has(item.id)} onPress={toggleInterest} />
          )}
          renderSectionFooter={() => <InterestsFooter />}
        />
      </DelayedRenderWrapper>
    </BasicScreen>
  )
})

const HeaderBar = styled(View)(
  applyTheme({
    padding: 'small',
    backgroundColor: 'white',
    borderBottomWidth: 'std',
    borderBottomColor: 'gray2',
  }),
)

const InterestsHeader = ({ name }: { name: string }) => (
  <HeaderBar>
    <Title.std>{name}</Title.std>
  </HeaderBar>
)

const InterestsFooter = () => <Block marginBottom="std" />

interface InterestsListItemProps {
  /**
   * Goes back whole through onPress; the store needs no more than its id.
   */
  interest: Interest
  selected: boolean
  onPress: (interest: Interest) => void
}

/**
 * Only the button at the end reacts to a press, not the image or the texts. Its icon and its
 * checked state both follow "selected", so what is seen and what is read aloud agree.
 */
function InterestsListItem({ interest, selected, onPress }: InterestsListItemProps) {
  return (
    <>
      <Row alignItems="center" paddingHorizontal="small" paddingVertical="xSmall">
        <WebImage
          source={{ uri: interest.image.url }}
          width={INTEREST_LIST_ITEM_IMAGE_SIZE}
          height={INTEREST_LIST_ITEM_IMAGE_SIZE}
          backgroundColor="transparent"
        />
        <Block flex={1} marginHorizontal="small">
          <Body.std fontWeight="lrg">{interest.name}</Body.std>
          <Body.small>{interest.shortDescription}</Body.small>
        </Block>
        <IconButton
          accessibilityRole="checkbox"
          aria-checked={selected}
          label={interest.name}
          icon={selected ? 'check-square-solid' : 'add-square'}
          color="accentColorDark"
          onPress={() => onPress(interest)}
        />
      </Row>
      <ItemSeparator />
    </>
  )
}
