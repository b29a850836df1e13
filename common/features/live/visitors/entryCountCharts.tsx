/*
 * Draws two donut charts with a figure in the middle: one sets a single count against a capacity,
 * the other splits a sum into up to four coloured parts with a legend beside it. Both hand their
 * counts to StatusCircle and lay the text over the ring with CenteredCoverContainer. Every printed
 * number passes through Figure, which shows it as it is or, when locked, keeps its space and puts
 * a lock tile over it.
 */
import { formatNumber } from 'common/base/numberFormat'
import { Block, CenteredCoverContainer, Row } from 'common/components/layout'
import { StatusCircle } from 'common/components/StatusCircle'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isSmallScreen } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { View } from 'react-native'

export interface EntryCountStat {
  /**
   * Together with the colour it makes the React key of a legend row, so two listed stats of one
   * chart must differ in at least one of them.
   */
  label: string
  count: number
  color: ThemeColor
}

/**
 * Shared by both charts, so that their rings come out in the same size and thickness.
 */
const donut = { radius: 84, donutWidth: 10 }

interface PercentageProps {
  currentValue: EntryCountStat
  total: number
  /**
   * Sizes the grey part of the ring. It is not worked out from the total here, so the caller has
   * to keep it in step with the count and the total.
   */
  leftOverValue: number
  locked?: boolean
}

/** One count against the capacity. */
export function StatBlockPieGraphPercentage({ currentValue, total, leftOverValue, locked }: PercentageProps) {
  const { count, color } = currentValue
  // Reaching the capacity already counts as full. With a total of 200 and a count of 230 the ring
  // turns red1 and the figure stops at 200, while the ring still gets the 230. A total of 0 is
  // full from the start.
  const isFull = count >= total
  const ofTotal = `${t('Stat block pie chart - prefix label', 'of')} ${total}`
  return (
    <Block alignSelf="center">
      <StatusCircle
        {...donut}
        open={count}
        openColor={isFull ? 'red1' : color}
        preparing={leftOverValue}
        preparingColor="gray1"
      />
      <CenteredCoverContainer>
        <Figure locked={locked}>
          <Title.lrg textAlign="center">{formatNumber(isFull ? total : count)}</Title.lrg>
          <Body.small textAlign="center">{ofTotal}</Body.small>
        </Figure>
      </CenteredCoverContainer>
    </Block>
  )
}

interface LegendProps {
  totalLabel: string
  stat1: EntryCountStat
  stat2?: EntryCountStat
  stat3?: EntryCountStat
  stat4?: EntryCountStat
  locked?: boolean
}

/**
 * Takes the place of a stat that was not given, so that the ring and the sum can treat all four
 * alike: its count of 0 adds nothing.
 */
const noStat: EntryCountStat = { label: '', count: 0, color: 'accentColorDark' }

/** Up to four counts and their sum. */
export function StatBlockPieGraphWithLegend(props: LegendProps) {
  const { totalLabel, stat1, stat2 = noStat, stat3 = noStat, stat4 = noStat, locked } = props
  // The sum takes in all four: 40, 25 and 5 without a fourth give 70. The legend keeps this order,
  // lists the first stat in any case and the others only if they have a label.
  const stats = [stat1, stat2, stat3, stat4]
  return (
    <Row alignItems="center">
      <Block>
        <StatusCircle
          {...donut}
          open={stat1.count}
          openColor={stat1.color}
          preparing={stat2.count}
          preparingColor={stat2.color}
          closed={stat3.count}
          closedColor={stat3.color}
          nonOperational={stat4.count}
          nonOperationalColor={stat4.color}
        />
        <CenteredCoverContainer>
          <Figure locked={locked}>
            <Title.lrg>{formatNumber(stats.reduce((sum, { count }) => sum + count, 0))}</Title.lrg>
          </Figure>
          <Body.lrg>{totalLabel}</Body.lrg>
        </CenteredCoverContainer>
      </Block>
      <Block flex={1} marginLeft={isSmallScreen ? 'tiny' : 'std'}>
        {stats
          .filter(stat => stat === stat1 || stat.label)
          .map(({ label, count, color }, position) => (
            <Row key={`${label} ${color}`} alignItems="center" marginTop={position > 0 ? 'xSmall' : 'none'}>
              <Swatch color={color} />
              <Block flex={1} alignItems="flex-start">
                <Body.std>{label}</Body.std>
                <Figure locked={locked}>
                  <Body.std fontWeight="semi">{formatNumber(count)}</Body.std>
                </Figure>
              </Block>
            </Row>
          ))}
      </Block>
    </Row>
  )
}

const Swatch = styled(View)<{ color: ThemeColor }>({ width: 28, height: 28 }, ({ color }) =>
  applyTheme({ backgroundColor: color, borderRadius: 'std', marginRight: 'xSmall' }),
)

/** What is locked is hidden from screen readers too. */
function Figure({ locked, children }: { locked?: boolean; children: ReactNode }) {
  // Unlocked children get no wrapper. Locked ones are still laid out, but at opacity 0, so the
  // tile gets their size and at least 36 in width, and the figure does not jump when it is
  // unlocked.
  if (!locked) return children
  return (
    <View accessible role="img" aria-label={t('Stat block pie chart - locked label', 'Locked')}>
      <View aria-hidden style={{ opacity: 0, minWidth: 36 }}>
        {children}
      </View>
      <LockContainer />
    </View>
  )
}

const LockContainer = () => (
  <LockTile>
    <KavuIcon name="lock" iconSize="tiny" color="white" />
  </LockTile>
)

/**
 * Built on the container that also puts the figures over the rings, here laid over the hidden
 * figure within the outer view of Figure.
 */
const LockTile = styled(CenteredCoverContainer)(applyTheme({ backgroundColor: 'gray5', borderRadius: 'std' }))
