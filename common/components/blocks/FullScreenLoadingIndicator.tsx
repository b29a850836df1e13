/*
 * Centres the default spinner both ways in a filled container.
 */
import { FilledContainer } from 'common/components/layout'
import { Spinner } from './Spinner'

export function FullScreenLoadingIndicator() {
  return (
    <FilledContainer alignItems="center" justifyContent="center">
      <Spinner />
    </FilledContainer>
  )
}
