import { decimalText } from '../../gameplay/exact-amounts'
import { oncePer } from '../../language/once-per'
import { ONLY_INLINE_SPACE } from '../../language/source-text'
import { canBeDrawn } from '../../numbers/draw-numbers'
import {
  APPROVED_ANNOTATION,
  cutEvidenceToken,
  type EvidenceDraft,
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { isSamePlace, isWithin } from '../recognisers/chinese-numbers'
import type { Scan } from '../scan-setup'
import { strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { inTextOrder, tokenIndex } from '../token-index'
import { orderParts } from '../token-questions'
import { placeBeyond } from '../token-ranges'

/** 12.5元, 12.34各10: two numbers, or a number and its price, that were read as one amount. */
export function dottedPairs(tokens: Tokens, scan: Scan): Tokens {
  const pairs = tokens.flatMap((token) => (token.kind === '金额' ? (dottedPair(token) ?? []) : []))
  if (pairs.length === 0) return tokens

  const ordered = inTextOrder(tokens)
  const pieces = new Map(
    pairs.flatMap((pair) => {
      const kind =
        kindOfSecond(pair, tokens, ordered, scan) ?? (endsDottedList(pair, ordered, scan) ? '金额' : undefined)
      return kind ? [[pair.token, piecesOf(pair, kind, scan)] as const] : []
    }),
  )
  return tokens.flatMap((token) => pieces.get(token) ?? [token])
}

interface DottedPair {
  readonly token: SemanticEvidence
  readonly left: string
  readonly right: string
}

function dottedPair(token: SemanticEvidence): DottedPair | undefined {
  const { left, right } = DOTTED_PAIR.exec(token.raw)?.groups ?? {}
  return left && right ? { token, left, right } : undefined
}

const DOTTED_PAIR = /^(?<left>\d{1,2})\.(?<right>\d{1,2})$/

/** What the second half is, as the surroundings tell; nothing where the pair is one amount. */
function kindOfSecond(
  { token, left, right }: DottedPair,
  tokens: Tokens,
  ordered: Tokens,
  scan: Scan,
): '号码' | '金额' | undefined {
  const { sourceText } = scan
  const segment = { start: strongSegmentStart(sourceText, token.start), end: strongSegmentEnd(sourceText, token.end) }
  if (hasKnowledge(token, 'ontology.amount.equals-operand') || !canBeDrawn(Number(left))) return undefined
  if (isPricedByMarker(token, ordered, segment.start, scan)) return undefined

  const marker = tokenIndex(tokens)
    .ofKind('介词')
    .find(isWithin({ start: token.end, end: segment.end }))
  const unit = tokenIndex(ordered).after(token.end, '单位')
  if (!unit || !ONLY_INLINE_SPACE.test(sourceText.slice(token.end, unit.start))) return marker ? '号码' : undefined
  if (!marker && Number(right) === 0) return undefined
  // 鼠10元，牛12.5元: the price of the sign that it touches, whatever else is priced beside it.
  if (tokenIndex(ordered).endingAt(token.start).some(isSelectionToken)) return undefined

  const isBefore = (...kinds: readonly SemanticEvidenceKind[]): boolean =>
    (tokenIndex(ordered).before(token.start, ...kinds)?.start ?? -1) >= segment.start
  const isBehind = (offset: number, ...kinds: readonly SemanticEvidenceKind[]): boolean =>
    (tokenIndex(ordered).after(offset, ...kinds)?.end ?? Number.POSITIVE_INFINITY) <= segment.end
  const isZeroBehind = (offset: number): boolean =>
    (tokenIndex(zeros(ordered)).after(offset)?.end ?? Number.POSITIVE_INFINITY) <= segment.end

  if (isBefore('金额')) return '金额'
  if (isBehind(token.end, '金额')) return marker ? '金额' : undefined
  if (marker && (isBehind(marker.end, '号码') || isZeroBehind(marker.end))) return '金额'
  return isBefore(...SELECTION_KINDS, '玩法') || isBehind(token.end, ...SELECTION_KINDS, '玩法') ? undefined : '金额'
}

/** 0 is no amount, and the recognisers leave it as noise. */
const zeros = oncePer((tokens: Tokens) =>
  tokens.filter(({ kind, raw }) => kind === '噪声' && /^0+(?:\.0+)?$/.test(raw)),
)

/** 01各12.5: the marker before the pair prices what stands before it. */
function isPricedByMarker(
  token: SemanticEvidence,
  ordered: Tokens,
  segmentStart: number,
  { lexicalPricingRanges }: Scan,
): boolean {
  const isPassedOver = (other: SemanticEvidence): boolean => other.end > token.start || joinsPrice(other)
  const marker = ordered[placeBeyond(isPassedOver, ordered, tokenIndex(ordered).placeOf(token) - 1, -1)]
  if (marker?.kind !== '介词') return false
  if (lexicalPricingRanges.some(isSamePlace(marker))) return true

  const priced = tokenIndex(orderParts(ordered)).before(marker.start)
  return priced !== undefined && priced.start >= segmentStart && isSelectionToken(priced)
}

const joinsPrice = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && /^[^\S\r\n]*[-—–]?[^\S\r\n]*$/u.test(token.raw)

/** 01.05.10: the end of a list was read as 5.10. */
function endsDottedList({ token, left, right }: DottedPair, ordered: Tokens, { scanText }: Scan): boolean {
  const number = tokenIndex(ordered).before(token.start, '号码')
  return (
    number !== undefined &&
    canBeDrawn(Number(left)) &&
    canBeDrawn(Number(right)) &&
    /^\s*\.\s*$/.test(scanText.slice(number.end, token.start))
  )
}

/** The number, the stop, and the second number or the price. */
function piecesOf({ token, left, right }: DottedPair, kind: '号码' | '金额', { sourceText }: Scan): Tokens {
  const stop = token.start + left.length
  const knowledgeIds = ['ontology.boundary.dotted-local-number-amount'] as const
  const cut = (id: string, changes: Partial<EvidenceDraft>): SemanticEvidence =>
    cutEvidenceToken(sourceText, id, { ...token, ...changes })
  return [
    cut(token.id, { kind: '号码', normalized: numberCode(left), end: stop, knowledgeIds }),
    cut(`${token.id}-stop`, {
      kind: '噪声',
      normalized: '.',
      start: stop,
      end: stop + 1,
      coverage: APPROVED_ANNOTATION,
    }),
    cut(`${token.id}-second`, {
      kind,
      normalized: kind === '号码' ? numberCode(right) : decimalText(Number(right)),
      start: stop + 1,
      knowledgeIds,
    }),
  ]
}

const numberCode = (digits: string): string => decimalText(Number(digits)).padStart(2, '0')
