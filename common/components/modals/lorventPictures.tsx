/*
 * Binds two bundled images to `ResultPicture`, one for success, one for failure.
 */
import { ResultPicture } from './ResultPicture'

export const LorventGlobalSuccessModalIcon = () => <ResultPicture source={require('./lorvent/success.png')} />

export const LorventGlobalErrorModalIcon = () => <ResultPicture source={require('./lorvent/error.png')} />
