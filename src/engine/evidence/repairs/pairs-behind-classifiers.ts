import { decimalText } from '../../gameplay/exact-amounts'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import type { SourceRange } from '../../language/source-text'
import { isBlank, isWithin } from '../../language/source-text'
import {
  CONSUMED,
  createEvidenceToken,
  cutEvidenceToken,
  type EvidenceDraft,
  hasKnowledge,
  type SemanticEvidence,
  type SemanticEvidenceKind,
} from '../evidence-token'
import { localNumberAmountPairCandidates } from '../finders/local-pairs'
import { hyphenSelectionListEvidence } from '../finders/local-price-ranges'
import type { NumberAmountPairCandidate } from '../finders/number-amount-pair'
import { explicitPerSelectionPricingSiblingRanges } from '../finders/selection-ranges'
import {
  implicitWeakNumberAmountPairCandidates,
  playsSpecialNumber,
  resolveNumberAmountPairCandidates,
} from '../finders/weak-pairs'
import { semanticAmountValue } from '../lexicon/written-amounts'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import type { Scan } from '../scan-setup'
import { strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { hasToken, tokenIndex } from '../token-index'
import { isBlankNoise, isPositiveAmount } from '../token-questions'
import { placeBeyond, tokensWithin } from '../token-ranges'

/** 01各10一个号 12/30: behind a price and its classifier, a number with a price of its own. */
export function pairsBehindClassifiers(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  if (!hasToken(tokens, '介词', isClassifier)) return tokens

  const repaired = new Map<SemanticEvidence, readonly SemanticEvidence[]>()
  let readable = MOST_TEXT_READ
  for (const [place, classifier] of tokens.entries()) {
    if (!isClassifier(classifier) || !mayBePair(scan, classifier.end)) continue
    if (!belongsToNumberPrice(place, tokens, repaired, scan)) continue

    const length = strongSegmentEnd(scan.scanText, classifier.end) - classifier.end
    if (length > readable) continue
    readable -= length
    for (const part of pairsRightBehind(classifier, tokens, scan)) {
      const covered = tokensBehind(place, part, tokens)
      const [first, ...others] = covered
      // A part that would cut a token is left as it was read.
      if (!first || !covered.every((token) => isWithin(token, part))) continue
      repaired.set(first, [asPart(first, part, scan.sourceText)])
      for (const other of others) repaired.set(other, [])
    }
  }
  return repaired.size === 0 ? tokens : tokens.flatMap((token) => repaired.get(token) ?? [token])
}

/** Characters. Each classifier reads the rest of its segment, and one line may hold thousands of them. */
const MOST_TEXT_READ = 200_000

const isClassifier = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'ontology.pricing.distributive-quantity')

/** Every pair begins with a digit. */
function mayBePair({ scanText }: Scan, offset: number): boolean {
  DIGIT_NEXT.lastIndex = offset
  return DIGIT_NEXT.test(scanText)
}

const DIGIT_NEXT = /\s*\d/y

/** Is the price before the classifier one of 特码, or of no play at all? */
function belongsToNumberPrice(
  classifierPlace: number,
  tokens: readonly SemanticEvidence[],
  repaired: ReadonlyMap<SemanticEvidence, readonly SemanticEvidence[]>,
  { scanText }: Scan,
): boolean {
  const start = tokens[classifierPlace]?.start ?? 0
  const isPassedOver = (token: SemanticEvidence): boolean =>
    token.end > start || token.kind === '单位' || isBlankNoise(token) || repaired.get(token)?.length === 0
  const before = tokens[placeBeyond(isPassedOver, tokens, classifierPlace - 1, -1)]
  const [price] = (before && repaired.get(before)) ?? [before]
  if (!price || !isPositiveAmount(price)) return false

  const gameplay = tokenIndex(tokens).before(price.start, '玩法')
  return !gameplay || gameplay.start < strongSegmentStart(scanText, price.start) || playsSpecialNumber(gameplay)
}

/** A stretch as a text of its own: its tokens are counted from its start. */
interface LocalText {
  readonly text: string
  readonly tokens: readonly SemanticEvidence[]
}

const localText = (tokens: readonly SemanticEvidence[], range: SourceRange, scanText: string): LocalText => ({
  text: scanText.slice(range.start, range.end),
  tokens: tokensWithin(tokens, range).map((token) =>
    createEvidenceToken({ ...token, start: token.start - range.start, end: token.end - range.start }),
  ),
})

/** What one part of a pair is. */
type PairPart = Pick<EvidenceDraft, 'kind' | 'start' | 'end' | 'normalized'>

/** The parts of the pairs that begin right behind the classifier. */
function pairsRightBehind(
  classifier: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  { scanText }: Scan,
): readonly PairPart[] {
  const start = classifier.end
  let end = strongSegmentEnd(scanText, start)
  end = endBeforePricedList(tokens, { start, end }, scanText)
  end = endBeforeAnnotation(tokens, { start, end }, scanText)

  const local = localText(tokens, { start, end }, scanText)
  const candidates = [
    ...localNumberAmountPairCandidates(local.text, local.tokens),
    ...implicitWeakNumberAmountPairCandidates(local.text, local.tokens),
  ]
  const lists = hyphenSelectionListEvidence(local.text, local.tokens)
  const otherRoles = local.tokens.filter(({ kind }) => OTHER_ROLES.has(kind))
  return resolveNumberAmountPairCandidates(candidates, [], lists, otherRoles, local.text)
    .filter((pair) => isBlank(local.text.slice(0, pair.start)))
    .flatMap((pair) => partsOf(pair, local.text, start))
}

const OTHER_ROLES: ReadonlySet<SemanticEvidenceKind> = new Set(['玩法', '彩种', '生肖', '属性', '撤销', '否定'])

const partsOf = (pair: NumberAmountPairCandidate, text: string, offset: number): readonly PairPart[] => [
  {
    kind: '号码',
    start: offset + pair.selectionStart,
    end: offset + pair.selectionEnd,
    normalized: text.slice(pair.selectionStart, pair.selectionEnd).padStart(2, '0'),
  },
  { kind: '介词', start: offset + pair.markerStart, end: offset + pair.markerEnd, normalized: '各' },
  {
    kind: '金额',
    start: offset + pair.amountStart,
    end: offset + pair.amountEnd,
    normalized: decimalText(semanticAmountValue(pair.amountRaw)),
  },
]

/** 12-30，01.02各5: the pair ends where a list with its own price begins. */
function endBeforePricedList(tokens: readonly SemanticEvidence[], window: SourceRange, scanText: string): number {
  const heads = tokensWithin(tokens, window).filter(
    ({ kind, start }) => (kind === '号码' || kind === '玩法') && start > window.start,
  )
  for (const head of heads.slice(0, MOST_NUMBERS_OF_A_PAIR)) {
    const boundary = tokenIndex(tokens).endingAt(head.start).findLast(isNeutralNoise)
    if (!boundary) continue
    const pair = localText(tokens, { start: window.start, end: boundary.start }, scanText)
    if (!isSinglePair(pair)) continue

    const list = scanText.slice(playsSpecialNumber(head) ? head.end : head.start, window.end)
    const isPriced = explicitPerSelectionPricingSiblingRanges(list).some(({ start }) => isBlank(list.slice(0, start)))
    if (isPriced) return boundary.start
  }
  return window.end
}

/** One for the number, and an amount such as 1,000,000 may look like several. What stands further off ends no pair. */
const MOST_NUMBERS_OF_A_PAIR = 8

const isNeutralNoise = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '噪声' && isSemanticNeutralConnectorSurface(raw)

/** Whether the text is one number with its amount and nothing else. */
function isSinglePair({ text, tokens }: LocalText): boolean {
  const [pair, ...others] = implicitWeakNumberAmountPairCandidates(text, tokens)
  return (
    pair !== undefined && others.length === 0 && isBlank(text.slice(0, pair.start)) && isBlank(text.slice(pair.end))
  )
}

/** 12-30，谢谢老板: the pair ends where words without a meaning for the order begin. */
function endBeforeAnnotation(tokens: readonly SemanticEvidence[], window: SourceRange, scanText: string): number {
  const tail = tokensWithin(tokens, window)
  const isResidual = (token: SemanticEvidence): boolean => isSemanticRoleFreeOpaqueResidual(token, tokens)
  const annotation = tail.find((token) => /\p{L}/u.test(token.raw) && isResidual(token))
  if (!annotation) return window.end

  const before = tail.findLast(({ end }) => end <= annotation.start)
  const end = before && isNeutralNoise(before) ? before.start : annotation.start
  if (!isSinglePair({ text: scanText.slice(window.start, end), tokens: [] })) return window.end

  const behind = tail.filter(({ start }) => start >= annotation.start)
  return behind.every((token) => isNeutralNoise(token) || isResidual(token)) ? end : window.end
}

/** The tokens behind a place that share text with the part. */
function tokensBehind(
  place: number,
  part: SourceRange,
  tokens: readonly SemanticEvidence[],
): readonly SemanticEvidence[] {
  const end = placeBeyond(({ start }) => start < part.end, tokens, place + 1)
  return tokens.slice(place + 1, end).filter((token) => token.end > part.start)
}

/** One token in the place of all that the part covers. */
const asPart = (first: SemanticEvidence, part: PairPart, sourceText: string): SemanticEvidence =>
  cutEvidenceToken(sourceText, first.id, {
    ...first,
    ...part,
    knowledgeIds: ['structure.number-amount-pair'],
    coverage: CONSUMED,
  })
