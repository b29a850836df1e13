/*
 * Pictures for the success and error modals, each wrapping its own bundled image in
 * `ResultPicture`.
 */
import { ResultPicture } from 'common/components/modals/ResultPicture'

export const LorventGlobalSuccessModalIcon = () => <ResultPicture source={require('./lorvent/success.png')} />

export const LorventGlobalErrorModalIcon = () => <ResultPicture source={require('./lorvent/error.png')} />
