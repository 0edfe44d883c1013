import type { SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isPlayOrSelection } from '../../evidence/token-questions'
import { decimalValue } from '../../gameplay/exact-amounts'
import type { CanonicalEvidenceTerm } from '../../terms/canonical-term'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import { pricingTerms } from '../facts/clause-primitives'
import { amountTokens, positiveAmounts } from '../facts/message-facts'
import { collapseLocallyEquivalentPricingTerms } from '../facts/pricing-basis'

export interface PricedMarker {
  readonly term: CanonicalEvidenceTerm
  readonly amount: SemanticEvidence
}

/** Each price marker with the amount that it directly prices. */
export function pricedMarkers(message: ClauseMessage): readonly PricedMarker[] {
  const markers = pricingTerms(message.terms, 0, message.sourceText.length)
  return markers.flatMap((term, place) => {
    const { end } = term.sourceRange
    const nextStart = markers[place + 1]?.sourceRange.start ?? message.sourceText.length
    const [amount] = lyingWithin(amountTokens(message), end, nextStart)
    return amount && !lyingWithin(message.tokens, end, amount.start).some(isPlayOrSelection) ? [{ term, amount }] : []
  })
}

/** 01各10每个10: markers with the amount that the marker before them has told already. */
export function repeatedMarkers(message: ClauseMessage, markers: readonly PricedMarker[]): readonly PricedMarker[] {
  // A third amount leaves open which of them is told twice.
  if (positiveAmounts(message).length > 2) return []
  return markers.filter((marker, place) => {
    const previous = markers[place - 1]
    if (!previous || decimalValue(previous.amount.normalized) !== decimalValue(marker.amount.normalized)) return false
    const between = lyingWithin(message.tokens, previous.amount.end, marker.term.sourceRange.start)
    if (between.some(isPlayOrSelection)) return false

    // Whether the play before the markers makes one price of them.
    const gameplay = tokenIndex(message.tokens).before(previous.term.sourceRange.start, '玩法')
    const others = message.tokens.filter((token) => token !== previous.amount)
    return collapseLocallyEquivalentPricingTerms([previous.term, marker.term], others, gameplay).length === 1
  })
}
