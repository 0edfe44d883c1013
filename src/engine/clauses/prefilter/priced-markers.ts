import type { SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isPlayOrSelection } from '../../evidence/token-questions'
import { decimalValue } from '../../gameplay/exact-amounts'
import type { CanonicalEvidenceTerm, CanonicalEvidenceTerms } from '../../terms/canonical-term'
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
  const markers = allMarkers(message)
  return markers.flatMap((term, place) => {
    const { end } = term.sourceRange
    const nextStart = markers[place + 1]?.sourceRange.start ?? message.sourceText.length
    const [amount] = lyingWithin(amountTokens(message), end, nextStart)
    return amount && !lyingWithin(message.tokens, end, amount.start).some(isPlayOrSelection) ? [{ term, amount }] : []
  })
}

/** 每组各号10: markers in front of one amount that contradict one another. */
export function contradictingMarkers(message: ClauseMessage): readonly PricedMarker[] {
  const orderParts = tokenIndex(message.tokens.filter((token) => token.kind === '金额' || isPlayOrSelection(token)))

  return positiveAmounts(message).flatMap((amount) => {
    const local = pricingTerms(message.terms, orderParts.before(amount.start)?.start ?? 0, amount.start)
    const isOther = (token: SemanticEvidence): boolean => token.kind === '金额' && token !== amount
    if (local.length < 2 || saySamePrice(message, local, isOther)) return []
    return local.map((term) => ({ term, amount }))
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
    return saySamePrice(message, [previous.term, marker.term], (token) => token === previous.amount)
  })
}

const allMarkers = ({ sourceText, terms }: ClauseMessage): CanonicalEvidenceTerms =>
  pricingTerms(terms, 0, sourceText.length)

/** Whether the play before the markers makes one price of them; some amounts are left out of account. */
function saySamePrice(
  { tokens }: ClauseMessage,
  markers: CanonicalEvidenceTerms,
  isLeftOut: (token: SemanticEvidence) => boolean,
): boolean {
  const gameplay = tokenIndex(tokens).before(markers[0]?.sourceRange.start ?? 0, '玩法')
  const considered = tokens.filter((token) => !isLeftOut(token))
  return collapseLocallyEquivalentPricingTerms(markers, considered, gameplay).length === 1
}
