import { logError } from 'common/base/logger'
import { AppStateService } from 'common/platform/AppStateService'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import * as ImagePicker from 'expo-image-picker'
import * as MediaLibrary from 'expo-media-library'

export interface PickedPhoto {
  base64: string
  mimeType: string
}

const MAX_SIZE = 400
const options: ImagePicker.ImagePickerOptions = { mediaTypes: 'images', quality: 0.8 }

/**
 * Nothing when the guest cancels, and "refused" when the app may not use the camera; the system's own library needs no
 * permission. Rejects when the photo cannot be taken, compressed or read.
 */
export async function pickPhoto(source: 'camera' | 'library'): Promise<PickedPhoto | 'refused' | undefined> {
  const result = await AppStateService.whileAsking(async () => {
    if (source === 'library') return await ImagePicker.launchImageLibraryAsync(options)
    const { granted } = await ImagePicker.requestCameraPermissionsAsync()
    return granted && (await ImagePicker.launchCameraAsync(options))
  })
  if (!result) return 'refused'
  const photo = result.assets?.[0]
  if (!photo) return undefined
  if (source === 'camera') keepInLibrary(photo.uri).catch(logError)

  const edge = photo.width > photo.height ? 'width' : 'height'
  const context = ImageManipulator.manipulate(photo.uri)
  if (photo[edge] > MAX_SIZE) context.resize({ [edge]: MAX_SIZE })
  const image = await context.renderAsync()
  const { base64 = '' } = await image.saveAsync({ base64: true, compress: 0.9, format: SaveFormat.JPEG })
  return { base64, mimeType: 'image/jpeg' }
}

/** A guest who does not allow it still gets the photo into the app. */
async function keepInLibrary(uri: string) {
  const { granted } = await AppStateService.whileAsking(() => MediaLibrary.requestPermissionsAsync(true))
  if (granted) await MediaLibrary.Asset.create(uri)
}
