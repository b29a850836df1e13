import { logError } from 'common/base/logger'
import { Component, type ComponentType, createContext, type ReactNode } from 'react'

/** What stands in place of something that could not be drawn. The frame of the app hands it in. */
export const FailureViewContext = createContext<ComponentType<{ onRetry: () => void }>>(() => null)

/** Without it, one screen that throws would take the whole app with it. */
export class FailureBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown) {
    logError(error)
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <FailureViewContext.Consumer>
        {FailureView => <FailureView onRetry={() => this.setState({ hasFailed: false })} />}
      </FailureViewContext.Consumer>
    )
  }
}
