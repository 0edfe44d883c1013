import type { SourceRange } from '../../language/source-text'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import {
  CONTEXTUAL_NUMBER_LABEL_POSTFIX_PRICE_UNIT_PATTERN,
  CONTEXTUAL_POSTFIX_PRICE_UNIT_PATTERN,
} from '../lexicon/price-patterns'
import { semanticAmountValue } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured } from '../scan-text'

export interface PriceUnitRanges {
  /** Every 门 that only closes a price: 01各10门. */
  readonly contextualPostfixPriceUnitRanges: readonly SourceRange[]
}

/** 01各10门: 门 only closes a price. */
export function doorRoles(scan: Scan): PriceUnitRanges {
  const contextualPostfixPriceUnitRanges = doorsBehindPrices(scan)
  return { contextualPostfixPriceUnitRanges }
}

/** 01各10门, 05号10门: 门 is marked whatever else was read there. */
function doorsBehindPrices({ board, amountScanText, scanCharacters }: Scan): readonly SourceRange[] {
  return [CONTEXTUAL_POSTFIX_PRICE_UNIT_PATTERN, CONTEXTUAL_NUMBER_LABEL_POSTFIX_PRICE_UNIT_PATTERN]
    .flatMap((pattern) => matchAllWhen(amountScanText, scanCharacters.has('门'), pattern))
    .filter((match) => !(semanticAmountValue(captured(match, 'contextualPostfixPriceAmount').text) <= 0))
    .map((match) => {
      const { start, end } = captured(match, 'contextualPostfixPriceUnit')
      board.append({
        kind: '噪声',
        start,
        end,
        normalized: 'approved-contextual-postfix-price-unit',
        knowledgeIds: ['ontology.annotation.contextual-postfix-price-unit'],
      })
      return { start, end }
    })
}
