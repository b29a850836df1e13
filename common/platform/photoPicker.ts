/*
 * Takes or chooses one photo, shrinks it and returns it as base64 JPEG. A photo from the camera is
 * first saved to the library in full size, and a failure there ends the whole pick.
 */
import { File } from 'expo-file-system'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import * as ImagePicker from 'expo-image-picker'
import * as MediaLibrary from 'expo-media-library'

export interface PickedPhoto {
  base64: string
  mimeType: string
}

const MAX_SIZE = 400

/** Nothing when the guest cancels; rejects when the photo cannot be taken, compressed or read. */
export async function pickPhoto(source: 'camera' | 'library'): Promise<PickedPhoto | undefined> {
  const options: ImagePicker.ImagePickerOptions = { mediaTypes: 'images', quality: 0.8 }
  const { assets } =
    source === 'camera'
      ? await ImagePicker.launchCameraAsync(options)
      : await ImagePicker.launchImageLibraryAsync(options)
  const photo = assets?.[0]
  if (!photo) return undefined
  if (source === 'camera') await MediaLibrary.saveToLibraryAsync(photo.uri)

  const edge = photo.width > photo.height ? 'width' : 'height'
  const context = ImageManipulator.manipulate(photo.uri)
  // Only the longer edge is given, so the other follows in proportion: 4000 × 3000 becomes 400 ×
  // 300. Smaller photos are never enlarged.
  if (photo[edge] > MAX_SIZE) context.resize({ [edge]: MAX_SIZE })
  const compressed = await (await context.renderAsync()).saveAsync({ compress: 0.9, format: SaveFormat.JPEG })
  return { base64: await new File(compressed.uri).base64(), mimeType: 'image/jpeg' }
}
