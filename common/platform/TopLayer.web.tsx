/*
 * Portals its children into one fixed layer over the whole page, added to the body once at import.
 */
import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'

const layer = document.createElement('div')
layer.id = 'top-layer'
layer.style.cssText = 'position: fixed; inset: 0; z-index: 100000; pointer-events: none; display: flex'
document.body.append(layer)

export const TopLayer = ({ children }: { children: ReactNode }) => createPortal(children, layer)
