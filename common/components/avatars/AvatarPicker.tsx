/*
 * Lets a user replace a picture by pressing it. The press opens an alert that offers the camera or
 * the library; the chosen image comes back as base64 text with its MIME type, and both go through
 * a setter to the owner's callback. While that save is pending, a veil fades in over the picture
 * and catches the touches. One flag picks the form thumbnail or the large profile area, and with
 * it the wording and the reach of the veil. The new image is not kept here, so it shows only when
 * the owner passes another avatar.
 */
import { logError } from 'common/base/logger'
import { CircleIcon } from 'common/components/blocks/CircleIcon'
import { Spinner } from 'common/components/blocks/Spinner'
import { CenteredCoverContainer, FloatingContainer } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { showImagePickerAlert } from 'common/core/feedback/alerts'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { showOpenAppSystemSettingsAlertPrompt } from 'common/core/global/permissionFunctions'
import { useSetter } from 'common/core/hooks/async'
import { CachedImage } from 'common/platform/pictures/CachedImage'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { screenHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { t } from 'i18next'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'

interface AvatarPickerProps {
  avatar?: string | null
  onAvatarSelected: (base64: string, mimeType: string) => Promise<unknown>
  /** Small enough for a row of a form. */
  isImageInputField?: boolean
}

/** Shows the picture that its owner has, and hands it a new one from the camera or the library. */
export function AvatarPicker({ avatar, onAvatarSelected, isImageInputField }: AvatarPickerProps) {
  const [saving, save] = useSetter(onAvatarSelected, reportFailedUpload)
  // Both are components declared at module level, so the choice keeps its identity between
  // renders. One made inside this function would be a new type each time and would mount afresh.
  const Picker = isImageInputField ? FieldPicker : ProfilePicker
  // Used twice: as the heading of the alert and as the label that screen readers get for the
  // pressable picture.
  const title = isImageInputField
    ? t('Forms - Input - Image - Select photo', 'Choose a photo')
    : t('Profile - Edit avatar - Select profile photo', 'Choose profile photo')
  const onPress = () =>
    showImagePickerAlert({
      alertTitle: title,
      firstButtonText: t('Profile - Edit avatar - Take photo', 'Take photo...'),
      secondButtonText: t('Profile - Edit avatar - Choose from library', 'Choose from library...'),
      onCameraRefused: () => explainPermissions(isImageInputField),
      saveCallback: (error, base64, mimeType) => {
        // An error wins over an image. Without an error, both the base64 text and the MIME type
        // must be there and not empty; otherwise nothing is saved and nothing is said.
        if (error) showToastShortCenter(String(error), error)
        else if (base64 && mimeType) save(base64, mimeType)
      },
    })

  // The veil comes after the picker so that it is drawn on top. In a form it covers just the
  // thumbnail (reach 0); on a profile it also stretches a screen height upwards, over the grey
  // that shows on overscroll.
  return (
    <View>
      <Picker avatar={avatar} label={title} onPress={onPress} />
      <SavingOverlay saving={saving} reach={isImageInputField ? 0 : screenHeight} />
    </View>
  )
}

const explainPermissions = (isForForm?: boolean) =>
  showOpenAppSystemSettingsAlertPrompt(
    t('Profile - Camera Library permission alert - title text', 'Photo library and camera permission'),
    isForForm
      ? t(
          'Forms - Input - Image - Permission text',
          'We need access to your photo library and camera to add a photo',
        )
      : t(
          'Profile - Camera Library permission alert - message text',
          'We need access to your photo library and camera to change your profile picture',
        ),
  )

function reportFailedUpload(error: unknown) {
  logError(error)
  showToastShortCenter(
    t('Profile - Edit avatar - Upload error', 'Sorry, something went wrong uploading your profile photo'),
  )
}

type PickerProps = Pick<AvatarPickerProps, 'avatar'> & { label: string; onPress: () => void }

/**
 * The overscroll ground comes first, so picture and camera badge lie over it. A null, missing or
 * empty avatar gives the user glyph.
 */
function ProfilePicker({ avatar, label, onPress }: PickerProps) {
  return (
    <Stage aria-label={label} onPress={onPress}>
      <Overscroll />
      {avatar ? (
        <CachedImage uri={avatar} style={{ width: 200, height: 200 }} />
      ) : (
        <KavuIcon name="user" iconSize="xLrg" color="gray3" />
      )}
      <FloatingContainer right={12} bottom={12}>
        <CircleIcon name="camera" size={48} color="accentColorDark" iconColor="white" borderColor="" />
      </FloatingContainer>
    </Stage>
  )
}

function FieldPicker({ avatar, label, onPress }: PickerProps) {
  return (
    <Thumbnail aria-label={label} isEmpty={!avatar} onPress={onPress}>
      {avatar ? <CachedImage uri={avatar} style={thumbnailSize} /> : <KavuIcon name="add-circle" />}
    </Thumbnail>
  )
}

/** Takes the touches while it shows, so that no second photo is picked meanwhile. */
function SavingOverlay({ saving, reach }: { saving: boolean; reach: number }) {
  // The overlay stays mounted when idle, since unmounting it would cut off the fade-out. Touches
  // don't wait for the 300 ms: they pass through again as soon as saving turns false, while the
  // veil is still fading.
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(saving ? 0.4 : 0, { duration: 300 }) }))
  // The two offsets cancel out for the spinner. With a reach of 800 the veil starts 800 above the
  // picture and its inner container 800 below the veil's top, so the spinner stays centred on the
  // picture.
  return (
    <Veil aria-hidden={!saving} pointerEvents={saving ? 'auto' : 'none'} style={[{ top: -reach }, fade]}>
      <CenteredCoverContainer style={{ top: reach }}>
        <Spinner size="large" color="black" />
      </CenteredCoverContainer>
    </Veil>
  )
}

const Stage = styled(Touchable)(
  { minHeight: 150, alignItems: 'center', justifyContent: 'center' },
  applyTheme({ backgroundColor: 'gray1', borderBottomWidth: 'std', borderBottomColor: 'gray2' }),
)

// Shows when the screen is pulled down beyond its top.
const Overscroll = styled(View)(
  { position: 'absolute', left: 0, right: 0, top: -screenHeight, height: screenHeight },
  applyTheme({ backgroundColor: 'gray1' }),
)

const thumbnailSize = { width: 80, height: 50 }

/**
 * The grey ground marks an empty field only. Clipping the overflow gives the picture the rounded
 * corners of its frame.
 */
const Thumbnail = styled(Touchable)<{ isEmpty: boolean }>(
  { ...thumbnailSize, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  ({ isEmpty }) => applyTheme({ borderRadius: 'semi', backgroundColor: isEmpty ? 'gray1' : undefined }),
)

/**
 * Has no top of its own: SavingOverlay supplies it, and with the bottom pinned that value sets the
 * height.
 */
const Veil = styled(Animated.View)(
  { position: 'absolute', left: 0, right: 0, bottom: 0 },
  applyTheme({ backgroundColor: 'white' }),
)
