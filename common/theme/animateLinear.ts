import { LayoutAnimation } from 'react-native'

/** Animates the next layout change; call it right before changing what is shown. */
export function animateLinear(duration = 200) {
  LayoutAnimation.configureNext({
    duration,
    create: { type: 'linear', property: 'opacity' },
    update: { type: 'linear' },
    delete: { type: 'linear', property: 'opacity' },
  })
}
