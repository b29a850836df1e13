/*
 * Lets the browser's file input choose a picture, then redraws it on a canvas to get a small JPEG
 * as base64.
 */
import type { PickedPhoto } from './photoPicker'

const MAX_SIZE = 400

function chooseFile(source: 'camera' | 'library') {
  return new Promise<File | undefined>(resolve => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    if (source === 'camera') input.capture = 'environment'
    input.onchange = () => resolve(input.files?.[0])
    // Without this the promise would stay pending after a cancel.
    input.oncancel = () => resolve(undefined)
    input.click()
  })
}

export async function pickPhoto(source: 'camera' | 'library'): Promise<PickedPhoto | undefined> {
  const file = await chooseFile(source)
  if (!file) return undefined
  const image = await createImageBitmap(file)
  // A picture of 1600 by 1200 gets the scale 0.25 and becomes 400 by 300; the 1 keeps smaller ones
  // from growing.
  const scale = Math.min(1, MAX_SIZE / Math.max(image.width, image.height))
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(image.width * scale)
  canvas.height = Math.round(image.height * scale)
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height)
  const [, base64 = ''] = canvas.toDataURL('image/jpeg', 0.9).split(',')
  return { base64, mimeType: 'image/jpeg' }
}
