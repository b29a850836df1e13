import { ApolloProvider } from '@apollo/client'
import type { LinkingOptions, ParamListBase } from '@react-navigation/native'
import { kavuBackendApollo } from 'common/backend/kavuBackendApollo'
import { AboveKeyboard } from 'common/components/AboveKeyboard'
import { ModalTurns } from 'common/components/modals/modalTurns'
import type { Provider } from 'common/core/contexts/featureContexts'
import { FailureBoundary, FailureViewContext } from 'common/core/navigation/FailureBoundary'
import type { TabMap } from 'common/core/navigation/tabMap'
import { rehydratePriorityStores } from 'common/core/stores/hydration'
import { isAndroid } from 'common/theme/screenMetrics'
import type { ComponentType, ReactElement } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { AppStartActions } from './AppStartActions'
import { KavuApp } from './KavuApp'
import { KavuGlobalRenderer } from './KavuGlobalRenderer'
import { MessageHost } from './MessageHost'
import { ScreenFailure } from './ScreenFailure'

export interface KavuAppProps {
  /** The screens of the tab bar, in its order. */
  TabNavigator: ReactElement
  /** Without it every guest starts in the tabs. */
  OnboardingScreen?: ReactElement
  linking: LinkingOptions<ParamListBase>
  customTabMap?: TabMap
}

interface KavuAppContainerProps extends KavuAppProps {
  Providers: Provider
  ProjectGlobalRenderer?: ComponentType
}

/** The frame of every edition; the edition says what stands in it. */
export function KavuAppContainer({ Providers, ProjectGlobalRenderer, ...app }: KavuAppContainerProps) {
  return (
    <ApolloProvider client={kavuBackendApollo}>
      <Providers>
        <TriggerStoreRehydrateProvider>
          <GestureHandlerRootView style={{ flex: 1 }}>
            <FailureViewContext value={ScreenFailure}>
              <FailureBoundary>
                <ModalTurns>
                  <AppStartActions />
                  <KavuGlobalRenderer />
                  {ProjectGlobalRenderer && <ProjectGlobalRenderer />}
                  {/* Android's windows reach from edge to edge, and no longer make room for the keyboard. */}
                  <AboveKeyboard enabled={isAndroid}>
                    <KavuApp {...app} />
                  </AboveKeyboard>
                </ModalTurns>
                {/* A modal may ask a question, so dialogs wait for none. */}
                <MessageHost />
              </FailureBoundary>
            </FailureViewContext>
          </GestureHandlerRootView>
        </TriggerStoreRehydrateProvider>
      </Providers>
    </ApolloProvider>
  )
}

/** Sits inside the providers: by then all stores are registered. */
export const TriggerStoreRehydrateProvider: Provider = ({ children }) => {
  rehydratePriorityStores()
  return children
}
