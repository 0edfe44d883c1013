import { decimalText, decimalValue } from '../../gameplay/exact-amounts'
import { INLINE_SPACE, SPACE_BUT_CR_LF } from '../../language/source-text'
import {
  CONSUMED,
  cutEvidenceToken,
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { AMOUNT_TEXT, isPossibleNumberPoolAmount, semanticAmountValue } from '../lexicon/written-amounts'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import type { Scan } from '../scan-setup'
import { tokenIndex } from '../token-index'
import { isBlankNoise, isPerSelectionMarker } from '../token-questions'
import { tokensWithin } from '../token-ranges'

/** 01各10 0.5 03各5: 0.5 can be no number, so it is a second amount, and nobody knows whose. */
export function competingAmounts(tokens: Tokens, scan: Scan): Tokens {
  const amounts = tokenIndex(tokens).ofKind('金额')
  if (amounts.length < 2) return tokens

  const merged = amounts.flatMap((amount, place) => {
    const previous = amounts[place - 1]
    return (previous && competingAmount(previous, amount, tokens, scan)) ?? []
  })
  if (merged.length === 0) return tokens

  const replacements = new Map(merged.map(({ pieces, amount }) => [pieces[0], amount]))
  const replaced = new Set(merged.flatMap(({ pieces }) => pieces))
  return tokens.flatMap((token) => (replaced.has(token) ? (replacements.get(token) ?? []) : [token]))
}

interface CompetingAmount {
  /** What the amount was read as so far. */
  readonly pieces: Tokens
  readonly amount: SemanticEvidence
}

/** An amount between a price and the next priced selections. */
function competingAmount(
  previous: SemanticEvidence,
  next: SemanticEvidence,
  tokens: Tokens,
  { sourceText, amountScanText }: Scan,
): CompetingAmount | undefined {
  const index = tokenIndex(tokens)
  const interval = tokens.slice(index.placeOf(previous) + 1, index.placeOf(next))
  const marker = interval.findLast(tiesPrice)
  if (!marker || !ONLY_SPACE.test(sourceText.slice(marker.end, next.start))) return undefined

  const list = interval.filter(({ end }) => end <= marker.start)
  const candidate = list.find((token) => isSelectionToken(token) || isUnresolved(token))
  if (!candidate || !(candidate.kind === '号码' || candidate.kind === '尾数' || isUnresolved(candidate))) {
    return undefined
  }
  if (!GAP_BEHIND_PRICE.test(sourceText.slice(priceEnd(previous, candidate, interval, sourceText), candidate.start))) {
    return undefined
  }

  const written = WHOLE_AMOUNT_FIRST.exec(amountScanText.slice(candidate.start, marker.start))?.[0]
  if (!written || isPossibleNumberPoolAmount(written)) return undefined
  const end = candidate.start + written.length
  const value = semanticAmountValue(written)
  const selection = list.find((token) => isSelectionToken(token) && token.start >= end)
  if (!selection || !Number.isFinite(value) || !/\s$/.test(sourceText.slice(end, selection.start))) return undefined
  if (candidate.kind === '尾数' && (!/[.点]/.test(written) || isSingleDigit(selection))) return undefined

  const between = tokensWithin(tokens, { start: end, end: selection.start })
  if (!between.every((token) => saysNothing(token, tokens))) return undefined
  const pieces = interval.slice(interval.indexOf(candidate)).filter(({ start }) => start < end)
  if (!pieces.every((piece) => piece.end <= end && AMOUNT_PIECES.has(piece.kind))) return undefined

  const normalized = decimalText(value)
  const amount = cutEvidenceToken(sourceText, candidate.id, {
    ...candidate,
    end,
    kind: '金额',
    normalized,
    knowledgeIds: ['ontology.amount.competing-unpriced-followup'],
    roleCandidates: [{ role: 'amount-value', canonicalValue: normalized, confidence: 'structural' }],
    coverage: CONSUMED,
  })
  return { pieces, amount }
}

const tiesPrice = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && (hasKnowledge(token, 'structure.number-amount-pair') || isPerSelectionMarker(token))

const isUnresolved = (token: SemanticEvidence): boolean => hasKnowledge(token, 'ontology.amount.unresolved-operand')

/** The end of a price with its unit. */
function priceEnd(price: SemanticEvidence, next: SemanticEvidence, interval: Tokens, sourceText: string): number {
  const unit = interval.find(({ kind }) => kind === '单位')
  const belongsToPrice = unit && unit.end <= next.start && ONLY_SPACE.test(sourceText.slice(price.end, unit.start))
  return belongsToPrice ? unit.end : price.end
}

const ONLY_SPACE = new RegExp(`^${SPACE_BUT_CR_LF}*$`)
const GAP_BEHIND_PRICE = new RegExp(`^(?:${INLINE_SPACE}+|${INLINE_SPACE}*，${INLINE_SPACE}*)$`)
const WHOLE_AMOUNT_FIRST = new RegExp(`^${AMOUNT_TEXT}`, 'u')
const AMOUNT_PIECES: ReadonlySet<SemanticEvidenceKind> = new Set(['号码', '尾数', '噪声'])

const isSingleDigit = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '尾数' || (kind === '号码' && decimalValue(normalized) <= 9)

const saysNothing = (token: SemanticEvidence, tokens: Tokens): boolean =>
  isBlankNoise(token) ||
  (token.kind === '噪声' && hasKnowledge(token, 'ontology.annotation.trailing-slot-noise.context-closed')) ||
  isSemanticRoleFreeOpaqueResidual(token, tokens)
