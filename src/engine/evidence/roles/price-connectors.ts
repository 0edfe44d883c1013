import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { listsByKey } from '../../language/lists'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import { EVERY_LINE_BREAK, INLINE_SPACE, isWithin, type SourceRange } from '../../language/source-text'
import {
  hasKnowledge,
  hasKnowledgeOf,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { tokenIndex } from '../token-index'
import {
  type CanonicalTermSource,
  isSemanticSelectionPriceBoundaryCandidate,
  semanticRoleFreeOpaqueResidualIds,
} from './role-free-residuals'

export const SEMANTIC_CORE_CLOSURE_CONTRACT_VERSION = 'semantic-core-closure-v42'

/** The "=" and "/" that may glue the given selections to their price. */
export function semanticExplicitPricingConnectorIds(
  evidence: Tokens,
  selectionIds: readonly string[],
  pricingSourceIds: readonly string[],
  amountId: string,
  residualIds?: ReadonlySet<string>,
): ReadonlySet<string> {
  if (!evidence.some(isConnectorCandidate)) return NO_CONNECTORS

  const price = priceRelation(evidence, selectionIds, pricingSourceIds, amountId)
  if (!price || !(price.markers.length > 0 || hasDefaultPrice(evidence, price.selections))) return NO_CONNECTORS

  const relation = evidence.filter((token) => isWithin(token, price.span))
  const connectors = relation.filter(isConnectorCandidate)
  if (connectors.length === 0 || !belongsToOnePrice(relation, price)) return NO_CONNECTORS

  const residuals = residualIds ?? semanticRoleFreeOpaqueResidualIds(evidence)
  const gaps = [price.beforeMarkers, price.beforeAmount].map((gap) => {
    const path = relation.filter((token) => isWithin(token, gap))
    return { ...gap, isGlued: hasOneRelation(path) && path.every((token) => mayStandOnPath(token, price, residuals)) }
  })
  const glue = connectors.filter(
    (token) => isPlainConnector(token) && gaps.find((gap) => isWithin(token, gap))?.isGlued === true,
  )
  return new Set(glue.map(({ id }) => id))
}

/** The same for every amount of a message, each with the selections before it. */
export function semanticLocallyProvenPricingConnectorIds(
  evidence: Tokens,
  terms: readonly CanonicalTermSource[],
): ReadonlySet<string> {
  if (!evidence.some(isConnectorCandidate)) return NO_CONNECTORS

  const pricingTerms = pricingTermsByToken(terms)
  const residuals = semanticRoleFreeOpaqueResidualIds(evidence, terms)
  const proven = new Set<string>()
  let windowStart = 0
  for (const [place, amount] of evidence.entries()) {
    if (amount.kind !== '金额') continue

    const preceding = evidence.slice(windowStart, place + 1)
    const local = preceding.slice(preceding.findLastIndex(({ kind }) => kind === '彩种') + 1)
    windowStart = place + 1

    const [pricingTerm, ...others] = localPricingTerms(local, pricingTerms)
    if (others.length > 0) continue

    const selectionIds = local.filter(isSelectionToken).map(({ id }) => id)
    const markerIds = pricingTerm?.sourceTokenIds ?? []
    for (const id of semanticExplicitPricingConnectorIds(local, selectionIds, markerIds, amount.id, residuals)) {
      proven.add(id)
    }
  }
  return proven
}

const NO_CONNECTORS: ReadonlySet<string> = new Set()

const isConnectorCandidate = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledge(token, 'ontology.pricing.explicit-connector-candidate')

/** Selections and the price that is written with them. */
interface PriceRelation {
  readonly selections: Tokens
  readonly markers: Tokens
  readonly amount: SemanticEvidence
  readonly span: SourceRange
  /** From the selections to the price marker, or to the amount where there is none. */
  readonly beforeMarkers: SourceRange
  /** From the price marker to the amount. */
  readonly beforeAmount: SourceRange
}

function priceRelation(
  evidence: Tokens,
  selectionIds: readonly string[],
  pricingSourceIds: readonly string[],
  amountId: string,
): PriceRelation | undefined {
  const tokens = tokenIndex(evidence)
  const selections = [...new Set(selectionIds)].flatMap((id) => tokens.withId(id) ?? [])
  const markers = [...new Set(pricingSourceIds)].flatMap((id) => tokens.withId(id) ?? [])
  const amount = tokens.withId(amountId)
  if (selections.length === 0 || markers.some(({ kind }) => kind !== '介词')) return undefined
  if (amount?.kind !== '金额' || !(decimalValue(amount.normalized.trim()) > 0)) return undefined

  const selectionEnd = selections.reduce((end, token) => Math.max(end, token.end), 0)
  const pricingStart = markers.reduce((start, token) => Math.min(start, token.start), amount.start)
  const pricingEnd = markers.length === 0 ? amount.start : markers.reduce((end, token) => Math.max(end, token.end), 0)
  return {
    selections,
    markers,
    amount,
    span: { start: Math.min(selectionEnd, pricingStart), end: Math.max(pricingEnd, amount.end) },
    beforeMarkers: { start: selectionEnd, end: pricingStart },
    beforeAmount: { start: pricingEnd, end: amount.start },
  }
}

/** 特码 05=10: without a price marker, the play itself must say what the amount is paid for. */
function hasDefaultPrice(evidence: Tokens, selections: Tokens): boolean {
  const [gameplay, ...others] = new Set(
    tokenIndex(evidence)
      .ofKind('玩法')
      .map(({ normalized }) => normalized),
  )
  const isSingleNumber = selections.length === 1 && selections[0]?.kind === '号码'
  if (others.length > 0 || (gameplay === undefined && !isSingleNumber)) return false

  const capability = resolveSemanticGameplayCapability(gameplay ?? '特码')
  if (capability?.support !== 'executable') return false
  return selections.length === 1 || selections.length === capability.grouping.fixedGroupSize
}

/** Nothing between selections and amount may belong to another order. */
function belongsToOnePrice(relation: Tokens, { selections, amount }: PriceRelation): boolean {
  const own = new Set([...selections, amount])
  const gameplays = new Set(relation.filter(({ kind }) => kind === '玩法').map(({ normalized }) => normalized))
  return (
    gameplays.size <= 1 &&
    relation.every((token) => own.has(token) || !(FOREIGN_KINDS.has(token.kind) || isSelectionToken(token)))
  )
}

const FOREIGN_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['彩种', '撤销', '否定', '金额'])

/** One connector, or two with the play between them: 05=特码=10. */
function hasOneRelation(path: Tokens): boolean {
  const [first, second, ...others] = path.filter(isConnectorCandidate)
  if (!first || others.length > 0) return false
  if (!second) return true
  return (
    isPlainConnector(first) &&
    isPlainConnector(second) &&
    path.some(({ kind, start, end }) => kind === '玩法' && start >= first.end && end <= second.start)
  )
}

/** "=" or "/" alone, with one line break at most. */
const isPlainConnector = ({ raw }: SemanticEvidence): boolean =>
  isConnectorGlyph(raw.trim()) && (raw.match(EVERY_LINE_BREAK)?.length ?? 0) <= 1

const isConnectorGlyph = (text: string): boolean => /^[=/]$/.test(text)

function mayStandOnPath(token: SemanticEvidence, price: PriceRelation, residuals: ReadonlySet<string>): boolean {
  return (
    residuals.has(token.id) ||
    token.kind === '玩法' ||
    hasKnowledge(token, 'grouping.system-combination') ||
    (isWithin(token, price.beforeMarkers) && isSemanticSelectionPriceBoundaryCandidate(token)) ||
    (token.kind === '噪声' && isHarmlessNoise(token))
  )
}

function isHarmlessNoise(token: SemanticEvidence): boolean {
  if (token.raw.trim() === '' || isConnectorCandidate(token)) return true
  switch (token.coverage?.classification) {
    case 'consumed':
      return (
        token.coverage.reason === 'structural-tail-suffix' ||
        hasKnowledgeOf(token, 'gameplay.') ||
        hasKnowledgeOf(token, 'ontology.gameplay.')
      )
    case 'approved-annotation':
      return (
        (token.coverage.reason === 'number-selection-label' &&
          hasKnowledge(token, 'ontology.selection.number-label')) ||
        (/^[)）\]】]$/.test(token.raw) && hasKnowledge(token, 'ontology.boundary.group')) ||
        isSemanticNeutralConnectorSurface(token.raw) ||
        LIST_MARK.test(token.raw)
      )
    default:
      return false
  }
}

const LIST_MARK = new RegExp(`^${INLINE_SPACE}*[.,，、]${INLINE_SPACE}*$`, 'u')

function pricingTermsByToken(
  terms: readonly CanonicalTermSource[],
): ReadonlyMap<string, readonly CanonicalTermSource[]> {
  return listsByKey(
    terms.filter(({ concept }) => concept.startsWith('pricing.')).map((term) => [term.sourceTokenIds, term]),
  )
}

/** The price markers of a stretch, without those that rest on tokens outside it. */
function localPricingTerms(
  local: Tokens,
  pricingTerms: ReadonlyMap<string, readonly CanonicalTermSource[]>,
): readonly CanonicalTermSource[] {
  const ids = new Set(local.map(({ id }) => id))
  const terms = new Set(local.flatMap(({ id }) => pricingTerms.get(id) ?? []))
  return [...terms].filter(({ sourceTokenIds }) => sourceTokenIds.every((id) => ids.has(id)))
}
