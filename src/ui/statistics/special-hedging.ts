// Not built yet.
import type { SpecialPageEvents, StatisticsScreen } from './statistics-state'

/** Numbers hedged and restored. */
export function specialHedging(screen: StatisticsScreen): SpecialPageEvents {
  return {
    limitTyped: () => {},
    limitChanged: () => {},
    limitConfirmed: () => {},
    ratioTyped: () => {},
    ratioConfirmed: () => {},
    freeHedgeConfirmed: () => {},
    specialRestored: () => {},
    allSpecialRestored: () => {},
  }
}
