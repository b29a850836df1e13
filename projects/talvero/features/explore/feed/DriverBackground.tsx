import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { getTalveroGradientForDriver } from './getTalveroGradientForDriver'

/** A band from edge to edge, as high as what it holds. */
export const DriverBackground = ({ driver, children }: { driver: string | null; children: ReactNode }) => (
  <View>
    <View style={StyleSheet.absoluteFill}>
      <Image source={getTalveroGradientForDriver(driver)} resizeMode="cover" style={styles.picture} />
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } })
