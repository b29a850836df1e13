import { logError } from 'common/base/logger'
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
  if (source === 'camera' && !(await ImagePicker.requestCameraPermissionsAsync()).granted) return 'refused'
  const launch = source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync
  const { assets } = await launch(options)
  const photo = assets?.[0]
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
  const { granted } = await MediaLibrary.requestPermissionsAsync(true)
  if (granted) await MediaLibrary.Asset.create(uri)
}
