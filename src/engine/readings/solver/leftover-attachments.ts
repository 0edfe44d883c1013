import {
  amountIdsOf,
  namedTokens,
  pricesOf,
  type ScopePricingBinding,
  type ScopeResidualRelationProof,
  type SemanticClause,
  termsOfClause,
} from '../../clauses/clause-scope'
import { semanticSelectionSeparatorCandidate } from '../../clauses/facts/separator-profiles'
import { isPeripheral, touching } from '../../clauses/passes/residual-cores'
import {
  hasKnowledge,
  hasKnowledgeOf,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../../evidence/evidence-token'
import {
  isUnresolvedZodiacRadicalBetweenSelections,
  semanticDecoratedOpaqueAttachmentCandidate,
  semanticOpaqueResidualHasContextualBusinessRole,
  semanticResidualHasFracturedNumericNeighbors,
  semanticSelectionPriceAttachmentCandidate,
} from '../../evidence/roles/role-free-residuals'
import { isSemanticNumberSourceClassifier } from '../../evidence/roles/selection-sources'
import { tokenIndex } from '../../evidence/token-index'
import { hasRole, isPending } from '../../evidence/token-questions'
import { LatePattern } from '../../language/late-pattern'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import { oncePer } from '../../language/once-per'
import {
  ANY_BRACKET,
  BEFORE_ALL_TEXT,
  DECORATION,
  LINE_BREAK_CHARACTER,
  rangeAround,
  type SourceRange,
} from '../../language/source-text'
import { type CanonicalEvidenceTerm, type CanonicalEvidenceTerms, isPricingTerm } from '../../terms/canonical-term'
import { type MessageContext, orderedTokens } from './message-context'

/** The business core of a clause, around which leftovers may stand. */
export interface ClauseCore {
  readonly clause: SemanticClause
  readonly tokens: Tokens
  readonly clauseBindings: readonly ScopePricingBinding[]
  /** The price of the clause, when it has exactly one. */
  readonly binding: ScopePricingBinding | undefined
  readonly pricingTerm: CanonicalEvidenceTerm | undefined
  readonly relationProofs: readonly ScopeResidualRelationProof[]
  readonly localSelectionTokens: Tokens
  readonly localTopologyTokens: Tokens
  readonly clauseCanonicalTerms: CanonicalEvidenceTerms
  readonly topologyGameplayTokens: Tokens
  /** Noise that separates written groups. */
  readonly fixedSeparatorIds: ReadonlySet<string>
  readonly dragBoundary: CanonicalEvidenceTerm | undefined
  /** From the first selection to the last; outside of nothing stands everything. */
  readonly selectionSpan: SourceRange
  readonly coreStart: number
  readonly coreEnd: number
  /** 01.5—10: a price torn apart by dots and dashes. */
  readonly fracturedPriceRelation: boolean
  /** "=" or "/" between the selections and their price. */
  readonly localPricingConnectorIds: ReadonlySet<string>
}

/** "selection-price-gap" is attached too, and opens a bracket between selections and price. */
type LeftoverAttachment = 'refused' | 'attached' | 'selection-price-gap'

/** Whether a leftover token may stand in the clause without meaning anything there. */
export function independentlyObservedAttachment(
  token: SemanticEvidence,
  core: ClauseCore,
  message: MessageContext,
): LeftoverAttachment {
  const proofs = message.relationProofsOf(core.clause.clauseId, token.id)
  const { before, after } = touching(message.evidence, token)
  const leftover: Leftover = { token, before, after, proofs, core, message }
  for (const rule of ATTACHMENT_RULES) {
    const verdict = rule(leftover)
    if (verdict) return verdict
  }
  return 'refused'
}

interface Leftover {
  readonly token: SemanticEvidence
  /** The tokens that touch it. */
  readonly before: SemanticEvidence | undefined
  readonly after: SemanticEvidence | undefined
  /** Why it may belong to the clause. */
  readonly proofs: readonly ScopeResidualRelationProof[]
  readonly core: ClauseCore
  readonly message: MessageContext
}

type AttachmentRule = (leftover: Leftover) => LeftoverAttachment | undefined

/** The first rule that answers decides. */
const ATTACHMENT_RULES: readonly AttachmentRule[] = [
  refusedIf(isUnresolvedZodiac),
  refusedIf(({ token }) => hasKnowledge(token, 'ontology.attribute.number-head.invalid')),
  attachedIf(({ token, core }) => core.fixedSeparatorIds.has(token.id)),
  attachedIf(({ token, core }) => core.clauseBindings.some((price) => price.amountSourceTokenId === token.id)),
  attachedIf(isInParallelHeading),
  refusedIf(isSelectionOrCommand),
  refusedIf(mayMeanBusiness),
  attachedIf(({ token, message }) => message.roleFreeResidualIds.has(token.id)),
  attachedIf((leftover) => semanticDecoratedOpaqueAttachmentCandidate(leftover.token) && isOutsideCore(leftover)),
  attachedIf(isExplained),
  attachedIf(isLineBreakBeforeSelections),
  attachedIf(isConnectorBehindOtherPrice),
  refusedIf(cannotBeAttached),
  refusedIf(({ proofs }) => proofs.length === 0),
  attachedIf(isPeripheralBoundary),
  besideNeighbours,
  betweenSelectionsAndPrice,
  refusedIf(({ token, core }) => HAS_OPENING_BRACKET.test(token.raw) && token.end <= core.coreStart),
  attachedIf(isOutsideCore),
  attachedIf(isPlainNoise),
]

function attachedIf(holds: (leftover: Leftover) => boolean): AttachmentRule {
  return (leftover) => (holds(leftover) ? 'attached' : undefined)
}

function refusedIf(holds: (leftover: Leftover) => boolean): AttachmentRule {
  return (leftover) => (holds(leftover) ? 'refused' : undefined)
}

function isUnresolvedZodiac({ token, before, after }: Leftover): boolean {
  return isPending(token) && isUnresolvedZodiacRadicalBetweenSelections(token, before, after)
}

function isInParallelHeading({ token, message }: Leftover): boolean {
  return token.kind === '彩种' && (message.parallelHeading?.regions.includes(token.normalized) ?? false)
}

function isSelectionOrCommand({ token, core }: Leftover): boolean {
  return COMMANDS.has(token.kind) || core.clause.selectionTokenIds.includes(token.id)
}

const COMMANDS: ReadonlySet<SemanticEvidenceKind> = new Set(['否定', '撤销', '命令'])

function mayMeanBusiness({ token, before, after }: Leftover): boolean {
  return token.kind === '噪声' && semanticOpaqueResidualHasContextualBusinessRole(token, before, after)
}

function isOutsideCore({ token, core }: Leftover): boolean {
  return token.end <= core.coreStart || token.start >= core.coreEnd
}

/** A term rests on it, or it is a known declaration, note or boundary. */
function isExplained({ token, message }: Leftover): boolean {
  const isKnown = ['ontology.declaration.', 'ontology.annotation.', 'ontology.boundary.'].some((family) =>
    hasKnowledgeOf(token, family),
  )
  return !isPending(token) && (isKnown || message.ownedCanonicalIds.has(token.id))
}

function isLineBreakBeforeSelections(leftover: Leftover): boolean {
  const { token, proofs, core } = leftover
  return (
    DECORATED_LINE_BREAK.test(token.raw) &&
    !OPERATOR_OR_BRACKET.test(token.raw) &&
    proofs.length > 0 &&
    core.clause.boundaryEvidence.tokenIds.includes(token.id) &&
    isBeforeSelections(leftover)
  )
}

const DECORATED_LINE_BREAK = new LatePattern(`^(?=.*${LINE_BREAK_CHARACTER})${DECORATION}+$`, 'su')
const OPERATOR_OR_BRACKET = /[+=＋×*÷/／\\|｜－—–~～@&()（）[\]【】-]/

/** 01各10，02各20: the mark behind the price of the clause before. */
function isConnectorBehindOtherPrice(leftover: Leftover): boolean {
  const { token, proofs, core, message } = leftover
  const isOfOtherClause = ({ targetClauseId = '' }: ScopePricingBinding): boolean =>
    targetClauseId !== core.clause.clauseId && message.clausesById.has(targetClauseId)
  return (
    isSemanticNeutralConnectorSurface(token.raw) &&
    !/[@&]/.test(token.raw) &&
    proofs.length > 0 &&
    isBeforeSelections(leftover) &&
    tokenIndex(message.evidence)
      .endingAt(token.start)
      .some(({ id }) => message.bindingsByAmountTokenId.get(id)?.some(isOfOtherClause))
  )
}

const isBeforeSelections = ({ token, core }: Leftover): boolean => token.end <= core.selectionSpan.start

function cannotBeAttached({ token, before, after, message }: Leftover): boolean {
  return (
    !(isPeripheral(message.evidence, token) || attachmentOf(token)) ||
    semanticResidualHasFracturedNumericNeighbors(before, after)
  )
}

const attachmentOf = oncePer(semanticSelectionPriceAttachmentCandidate)

const wrapperSurface = (token: SemanticEvidence): string => attachmentOf(token)?.trim() ?? token.raw

const HAS_OPENING_BRACKET = /[(（[【]/
const BRACKET = /^[()（）[\]【】]$/

function isPeripheralBoundary(leftover: Leftover): boolean {
  const { token, proofs, core } = leftover
  return (
    !ANY_BRACKET.test(wrapperSurface(token)) &&
    (isBeforeSelections(leftover) || token.start >= core.selectionSpan.end) &&
    proofs.some(({ topology }) => topology === 'peripheral-boundary')
  )
}

/** The clause is nothing but leftovers: does one of its neighbours have a place for this one? */
function besideNeighbours({ token, core, message }: Leftover): LeftoverAttachment | undefined {
  const candidate = message
    .residualCandidatesOf(core.clause.clauseId, token.id)
    .find(({ diagnosticOnly }) => diagnosticOnly)
  if (!candidate) return undefined

  const neighbours = candidate.neighboringClauseIds.flatMap((id) => message.clausesById.get(id) ?? [])
  return neighbours.some((neighbour) => hasPlaceFor(token, neighbour, message)) ? 'attached' : 'refused'
}

/** Between its selections and their price, behind its price, or before its selections end. */
function hasPlaceFor(token: SemanticEvidence, neighbour: SemanticClause, message: MessageContext): boolean {
  const { evidence, scope, canonicalTerms } = message
  const amountIds = amountIdsOf(scope, neighbour)
  const prices = termsOfClause(canonicalTerms, neighbour).filter(isPricingTerm)
  const selectionEnd = rangeAround(namedTokens(evidence, neighbour.selectionTokenIds)).end
  const priceStart = rangeAround(prices.map(({ sourceRange }) => sourceRange)).start
  return (
    (token.start >= selectionEnd && token.end <= priceStart) ||
    token.start >= rangeAround(namedTokens(evidence, amountIds)).end ||
    (!HAS_OPENING_BRACKET.test(token.raw) && token.end <= selectionEnd)
  )
}

/** 01.02（各10: a mark that ties the selections to their price, with nothing else between them that has a meaning. */
function betweenSelectionsAndPrice({ token, core, message }: Leftover): LeftoverAttachment | undefined {
  const { binding, pricingTerm, tokens } = core
  const lastSelection = core.localSelectionTokens.at(-1)
  const amount = binding && message.evidenceTokenById.get(binding.amountSourceTokenId)
  if (!attachmentOf(token) || !lastSelection || !amount || !pricingTerm) return undefined

  const selectionEnd = Math.max(core.selectionSpan.end, selectionsUnderPrice(core, message).end)
  const isInGap = ({ start, end }: SemanticEvidence): boolean =>
    start >= selectionEnd && end <= pricingTerm.sourceRange.start
  const mayStandInGap = (other: SemanticEvidence): boolean =>
    other === token ||
    other.raw.trim() === '' ||
    isSemanticNumberSourceClassifier(other) ||
    core.localPricingConnectorIds.has(other.id) ||
    isMeaninglessInGap(other, lastSelection, message)
  if (!isInGap(token) || !tokens.filter(isInGap).every(mayStandInGap)) return undefined

  return /^[(（[【]$/.test(wrapperSurface(token)) ? 'selection-price-gap' : 'attached'
}

function isMeaninglessInGap(
  token: SemanticEvidence,
  lastSelection: SemanticEvidence,
  { evidence }: MessageContext,
): boolean {
  const { before, after } = touching(evidence, token)
  if (ANY_BRACKET.test(token.raw) || semanticResidualHasFracturedNumericNeighbors(before, after)) return false
  return (
    isPeripheral(evidence, token) ||
    (token.kind === '噪声' &&
      token.coverage?.classification === 'approved-annotation' &&
      !hasRole(token) &&
      semanticSelectionSeparatorCandidate(token, lastSelection))
  )
}

function isPlainNoise({ token, message }: Leftover): boolean {
  return token.kind === '噪声' && !BRACKET.test(wrapperSurface(token)) && !message.ownedCanonicalIds.has(token.id)
}

// Selections that share a price

/** The selections of all clauses that stand under one parent and share a price. */
interface SelectionsUnderPrice {
  readonly ids: readonly string[]
  readonly tokens: Tokens
  readonly end: number
}

export const selectionsUnderPrice = (
  { clause, binding }: Pick<ClauseCore, 'clause' | 'binding'>,
  message: MessageContext,
): SelectionsUnderPrice => (binding && selectionsByPrice(message).get(priceKey(clause, binding))) ?? NO_SELECTIONS

/** Hundreds of clauses may stand under one price, so its selections are looked up once. */
const selectionsByPrice = oncePer((message: MessageContext): ReadonlyMap<string, SelectionsUnderPrice> => {
  const idsByPrice = new Map<string, string[]>()
  for (const clause of message.scope.clauses) {
    for (const binding of pricesOf(message.scope, clause)) {
      const price = priceKey(clause, binding)
      const ids = idsByPrice.get(price) ?? []
      for (const id of clause.selectionTokenIds) ids.push(id)
      idsByPrice.set(price, ids)
    }
  }
  const selections = new Map<string, SelectionsUnderPrice>()
  idsByPrice.forEach((ids, price) => {
    const tokens = orderedTokens(message, ids)
    selections.set(price, { ids, tokens, end: rangeAround(tokens).end })
  })
  return selections
})

const NO_SELECTIONS: SelectionsUnderPrice = { ids: [], tokens: [], end: BEFORE_ALL_TEXT }

const priceKey = (
  { parentScopeId }: SemanticClause,
  { amountSourceTokenId, canonicalTermId = '' }: ScopePricingBinding,
): string => `${parentScopeId} ${amountSourceTokenId} ${canonicalTermId}`
