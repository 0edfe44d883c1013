// Not built yet.
import type { RiskCopyEvents, StatisticsScreen } from './statistics-state'

/** Texts and the table as picture. */
export function riskCopies(screen: StatisticsScreen): RiskCopyEvents {
  return {
    tableCopied: () => {},
    tableImageWanted: () => {},
    suggestionCopied: () => {},
    thresholdHedgesCopied: () => {},
  }
}
