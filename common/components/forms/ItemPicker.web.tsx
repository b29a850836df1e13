import { isSmallScreen } from 'common/theme/screenMetrics'
import { Text } from 'common/theme/Text'
import { useThemeColors } from 'common/theme/useTheme'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Pressable, ScrollView, View, type ViewStyle } from 'react-native'
import type { ItemPickerProps } from './ItemPicker'

const ITEM_HEIGHT = 36
const ITEMS_AROUND = 2
const STILL_AFTER = 120
/** How far a key turns the wheel. Each browser would scroll by a step of its own. */
const keySteps: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -2 * ITEMS_AROUND,
  PageDown: 2 * ITEMS_AROUND,
  Home: -Infinity,
  End: Infinity,
}
// Three wheels side by side leave no room for more.
const SMALL_SCREEN_FONT_SIZE = 15

// Styles that only a browser knows.
const wheelStyle = {
  height: (2 * ITEMS_AROUND + 1) * ITEM_HEIGHT,
  scrollSnapType: 'y mandatory',
  maskImage: 'linear-gradient(transparent, black 40%, black 60%, transparent)',
} as ViewStyle
const itemStyle = {
  height: ITEM_HEIGHT,
  justifyContent: 'center',
  scrollSnapAlign: 'center',
} as ViewStyle

/** Browsers have no wheel to pick from; this one turns by scrolling and picks where it comes to rest. */
export function ItemPicker<Value extends string | number>({
  items,
  selectedValue,
  onValueChange,
  color,
  fontSize,
}: ItemPickerProps<Value>) {
  const { gray1 } = useThemeColors()
  const wheel = useRef<ScrollView>(null)
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** Where the wheel is on its way to; an item that was pressed is not left to where the wheel is by then. */
  const next = useRef<{ index: number; isPressed?: boolean }>(undefined)
  const [rests, setRests] = useState(0)
  const selectedIndex = items.findIndex(({ value }) => value === selectedValue)

  // After each rest as well: the owner may have kept the old value.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => turnTo(selectedIndex, false), [selectedIndex, rests])
  useEffect(() => () => clearTimeout(restTimer.current), [])

  const latestPick = useRef(pick)
  latestPick.current = pick
  // Whoever spins the wheel and saves at once means what stands in its middle.
  useEffect(() => {
    const settle = ({ target, type }: Event) => {
      const isOnWheel = wheel.current?.getScrollableNode().contains(target)
      if (!isOnWheel) latestPick.current()
      // A further key goes on from where the last one leads.
      else if (type === 'pointerdown') next.current = undefined
    }
    const events = ['pointerdown', 'keydown']
    for (const event of events) window.addEventListener(event, settle, true)
    return () => {
      for (const event of events) window.removeEventListener(event, settle, true)
    }
  }, [])

  function turnTo(index: number, animated: boolean) {
    wheel.current?.scrollTo({ y: Math.max(index, 0) * ITEM_HEIGHT, animated })
  }

  function choose(index: number) {
    next.current = { index, isPressed: true }
    turnTo(index, true)
    pickSoon()
  }

  function turnByKey(event: KeyboardEvent) {
    const step = keySteps[event.key]
    if (!step) return
    event.preventDefault()
    const index = (next.current?.index ?? selectedIndex) + step
    choose(Math.min(Math.max(index, 0), items.length - 1))
  }

  function pickWhenStill(offset: number) {
    if (!next.current?.isPressed) next.current = { index: Math.round(offset / ITEM_HEIGHT) }
    pickSoon()
  }

  function pickSoon() {
    clearTimeout(restTimer.current)
    restTimer.current = setTimeout(pick, STILL_AFTER)
  }

  function pick() {
    clearTimeout(restTimer.current)
    const item = next.current && items[next.current.index]
    next.current = undefined
    if (!item || item.value === selectedValue) return
    onValueChange(item.value)
    setRests(count => count + 1)
  }

  return (
    <View style={{ justifyContent: 'center' }}>
      <View style={{ position: 'absolute', width: '100%', height: ITEM_HEIGHT, backgroundColor: gray1 }} />
      <ScrollView
        ref={wheel}
        role="radiogroup"
        // Not every browser lets the keyboard reach what scrolls.
        tabIndex={0}
        {...{ onKeyDown: turnByKey }}
        style={wheelStyle}
        contentContainerStyle={{ paddingVertical: ITEMS_AROUND * ITEM_HEIGHT }}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => pickWhenStill(nativeEvent.contentOffset.y)}
      >
        {items.map(({ value, label }, index) => (
          <Pressable
            key={value}
            role="radio"
            aria-checked={value === selectedValue}
            tabIndex={-1}
            style={itemStyle}
            onPress={() => choose(index)}
          >
            <Text
              numberOfLines={1}
              style={{
                color,
                fontSize: isSmallScreen ? SMALL_SCREEN_FONT_SIZE : fontSize,
                textAlign: 'center',
              }}
            >
              {label}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}
