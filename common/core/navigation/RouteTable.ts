import type { StackNavigationOptions } from '@react-navigation/stack'
import type { ComponentType } from 'react'

export interface RouteEntry {
  /** Requires the screen's file, so that its code runs when a guest first goes there and not at every start. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows the form of its own parameters
  screen: () => ComponentType<any>
  /** Below the path of the tab; a segment with a colon binds a parameter of that name. */
  path: string
  options?: StackNavigationOptions
}

/** Route names and what they show. The same table feeds a tab's stack and its links. */
export type RouteTable = Record<string, RouteEntry>

/** By this a table tells the compiler its names, which then refuses to navigate to a misspelt one. */
export type ScreensOf<Table> = Record<keyof Table & string, object | undefined>

export type ScreenName = keyof ReactNavigation.RootParamList
