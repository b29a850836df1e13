/*
 * Asks for a photo and hands it to the form as a data URL. The parent gets the image through
 * onSave, while a copy in local state feeds the preview and the row's invalid mark.
 */
import { AvatarPicker } from 'common/components/avatars/AvatarPicker'
import { Block } from 'common/components/layout'
import { useState } from 'react'
import type { ImageParameter } from '../FormParameter'
import { InputField } from '../rows/InputField'

interface ImageFieldProps {
  parameter: ImageParameter
  onSave: (dataUrl: string) => void
  last?: boolean
}

/** The backend expects it whatever the photo's type is. */
const DATA_URL_PREFIX = 'data:image/png;base64,'

export function ImageField({ parameter, onSave, last }: ImageFieldProps) {
  // Null until a photo is picked in this mounted field, and the row is marked invalid for that
  // long.
  const [image, setImage] = useState<string | null>(null)

  const takePhoto = async (base64: string) => {
    const dataUrl = DATA_URL_PREFIX + base64
    onSave(dataUrl)
    setImage(dataUrl)
  }

  return (
    <InputField
      name={parameter.name}
      subText={parameter.subText}
      required={parameter.required}
      invalid={!image}
      last={last}
      value={
        <Block marginVertical="tiny">
          <AvatarPicker avatar={image} onAvatarSelected={takePhoto} isImageInputField />
        </Block>
      }
    />
  )
}
