// Not built yet.
import type { PlayPageEvents, StatisticsScreen } from './statistics-state'

/** 平特 and 平尾 hedged and restored. */
export function playHedging(screen: StatisticsScreen): PlayPageEvents {
  return {
    thresholdTyped: () => {},
    thresholdChanged: () => {},
    thresholdConfirmed: () => {},
    playChosen: () => {},
    manualHedgeConfirmed: () => {},
    playsRestored: () => {},
    allPlaysRestored: () => {},
  }
}
