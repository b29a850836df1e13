/*
 * Registers the kit's root component with Expo as soon as it loads.
 */
import { registerRootComponent } from 'expo'
import { KitApp } from './KitApp'

registerRootComponent(KitApp)
