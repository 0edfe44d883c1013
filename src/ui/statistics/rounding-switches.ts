// Not built yet.
import type { RoundingEvents, StatisticsScreen } from './statistics-state'

/** 十整 and 百整, through the worker. */
export function roundingSwitches(screen: StatisticsScreen): RoundingEvents {
  return { roundTenPressed: () => {}, roundHundredPressed: () => {} }
}
