import { hasKnowledge, idsOf, SELECTION_KINDS, type SemanticEvidence } from '../../../evidence/evidence-token'
import { semanticCoverageBlockingTokens } from '../../../evidence/roles/coverage'
import { isPositiveAmount } from '../../../evidence/roles/coverage-diagnostics'
import { tokenIndex } from '../../../evidence/token-index'
import { isOrderPart } from '../../../evidence/token-questions'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import { executableCapability } from '../../../terms/pricing-aliases'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, cut, lyingWithin } from '../../clause-message'
import {
  createClause,
  createClauseScope,
  createPricingBinding,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { hasClosedBusinessSide, isDrawNumber, pricingTerms, sole } from '../../facts/clause-primitives'
import { boundaryFromTokens, followingUnit } from '../../facts/clause-tokens'
import { amountTokens, gameplayTokens, selectionTokens } from '../../facts/message-facts'
import { canonicalScopePricingBasis } from '../../facts/selection-rules'
import { adoptNestedModel } from '../../nested-models'
import { ignoredTotals, isTakenBack, sourcesOf } from '../pools/shared-system-pool'

/** 01各10新澳 02各20老澳: a region behind each run of orders. */
export const postfixRegionBusinessSequenceScope: ClauseRecogniser = (message, build) => {
  const { tokens } = message
  const regions = tokenIndex(tokens).ofKind('彩种')
  const end = regions.at(-1)?.end ?? 0
  const isFollowed = tokens.some((token) => token.start >= end && isOrderPart(token))
  if (regions.length < 2 || isFollowed || regions.some((region) => opensOrder(message, region))) return undefined

  const runs = regions.map((region, place) => {
    const previous = regions[place - 1]
    return { start: previous?.end ?? 0, end: region.start, region, previous }
  })
  if (!runs.every((run) => hasClosedBusinessSide(tokens, run.start, run.end))) return undefined

  const clauses: SemanticClause[] = []
  const pricingBindings: ScopePricingBinding[] = []
  for (const run of runs) {
    const model = ordersOfRun(message, build, run, clauses.length)
    if (!model) return undefined
    clauses.push(...model.clauses)
    pricingBindings.push(...model.pricingBindings)
  }
  if (clauses.length < 2 || pricingBindings.length !== clauses.length) return undefined
  return createClauseScope({ parentScopeId: SEQUENCE_PARENT_ID, clauses, pricingBindings, issues: [] })
}

const SEQUENCE_PARENT_ID = 'semantic-postfix-region-parent-1'

/** 01各10。香港 02各20, and 香港02各20 behind a blank or on the next line: the region leads that order. */
function opensOrder({ sourceText, tokens }: ClauseMessage, { start, end, line }: SemanticEvidence): boolean {
  const index = tokenIndex(tokens)
  const amount = index.before(start, '金额', '单位')
  const next = index.after(end, '玩法', ...SELECTION_KINDS)
  if (next?.line !== line || amount?.line !== line) return next?.line === line
  const before = sourceText.slice(amount.end, start)
  const behind = sourceText.slice(end, next.start)
  return behind.trim() === '' && (before.trim() !== '' || (behind === '' && before !== ''))
}

interface RegionRun extends SourceRange {
  readonly region: SemanticEvidence
  readonly previous: SemanticEvidence | undefined
}

/** The orders in front of a region, built on their own; nothing when one of them stays open. */
function ordersOfRun(
  message: ClauseMessage,
  build: ClauseBuilders,
  run: RegionRun,
  clausesBefore: number,
): SemanticClauseScope | undefined {
  const { start, end, region, previous } = run
  const terms = lyingWithin(message.terms, start, end)
  const orders = cut({ ...message, tokens: tokensWithoutRegions(message) }, run, { terms })
  const nested = build.base({ ...orders, allowCapabilityAtomicGraph: false })

  const clauseIds = new Set(nested.clauses.map(({ clauseId }) => clauseId))
  const isClosed =
    nested.clauses.length > 0 &&
    nested.clauses.every(({ relationsLinked }) => relationsLinked) &&
    !nested.issues.some(({ coreRelationFact }) => coreRelationFact) &&
    nested.pricingBindings.every(({ targetClauseId = '' }) => clauseIds.has(targetClauseId))
  if (!isClosed) return undefined

  const model = adoptNestedModel(nested, {
    offset: start,
    parentScopeId: SEQUENCE_PARENT_ID,
    clauseId: (_, index) => `semantic-postfix-region-clause-${clausesBefore + index + 1}`,
    bindingId: (id) => `semantic-postfix-region-${start}-${id}`,
    strongBoundary: previous && boundaryFromTokens('region-postfix-boundary', [previous]),
  })
  const clauses = model.clauses.map((clause) =>
    createClause({
      ...clause,
      evidenceTokenIds: [...clause.evidenceTokenIds, region.id],
      contextBindingSource: 'explicit-local',
    }),
  )
  return { ...model, clauses }
}

const tokensWithoutRegions = oncePer(({ tokens }: ClauseMessage) => tokens.filter(({ kind }) => kind !== '彩种'))

/** 01.02新澳各10: the region stands before the price. */
export const singlePostfixRegionPricingScope: ClauseRecogniser = (message) => {
  const { sourceText, tokens, terms } = message
  const region = sole(tokens.filter(isPostfixRegion))
  const amount = sole(amountTokens(message))
  const term = sole(pricingTerms(terms, 0, sourceText.length))
  const [gameplay, ...otherGameplays] = gameplayTokens(message)
  const selections = selectionTokens(message)
  const [first] = selections
  if (!region || !amount || !term || !first || otherGameplays.length > 0) return undefined
  if (isTakenBack(message) || semanticCoverageBlockingTokens(tokens).length > 0) return undefined

  const isPool = selections.every(
    (selection) => selection.kind === '号码' && isDrawNumber(selection) && selection.end <= region.start,
  )
  const isPriceBehind =
    isPositiveAmount(amount) &&
    canonicalScopePricingBasis(term.canonicalValue) === 'per-selection' &&
    term.sourceRange.start >= region.end &&
    amount.start >= region.end
  if (!isPool || !isPriceBehind || (gameplay && !takesNumberList(gameplay, first))) return undefined

  const parentScopeId = 'semantic-postfix-region-pricing-parent-1'
  const clauseId = 'semantic-postfix-region-pricing-clause-1'
  const bindingId = 'semantic-postfix-region-pricing-binding-1'
  const unit = followingUnit(tokens, amount, sourceText.length)
  const totals = tokenIndex(tokens).ofKind('合计')
  const clause = createClause({
    clauseId,
    parentScopeId,
    sourceRange: { start: first.start, end: (unit ?? amount).end },
    evidenceTokenIds: [...idsOf(tokens.filter(({ kind }) => kind !== '合计')), ...sourcesOf([term])],
    gameplayTokenIds: idsOf([gameplay]),
    selectionTokenIds: idsOf(selections),
    pricingBindingIds: [bindingId],
    boundaryEvidence: boundaryFromTokens('parent-start', []),
    boundaryStrength: 'weak',
    contextBindingSource: gameplay ? 'explicit-local' : 'none',
    relationsLinked: true,
  })
  const binding = createPricingBinding({
    bindingId,
    kind: 'local-clause',
    targetClauseId: clauseId,
    term,
    basis: 'per-selection',
    amount,
    unit,
    sourceRole: 'canonical-pricing-marker',
  })
  return createClauseScope({
    parentScopeId,
    clauses: [clause],
    pricingBindings: [binding],
    issues: ignoredTotals(totals),
  })
}

const isPostfixRegion = (token: SemanticEvidence): boolean =>
  token.kind === '彩种' && hasKnowledge(token, 'ontology.region.contextual-postfix-pricing')

/** The play stands before the numbers and prices each of them. */
function takesNumberList(gameplay: SemanticEvidence, first: SemanticEvidence): boolean {
  const { selection, grouping, pricing } = executableCapability(gameplay.normalized) ?? {}
  return (
    gameplay.end <= first.start &&
    selection?.acceptedKinds.includes('number') === true &&
    grouping?.allowedKinds.includes('single-selection-list') === true &&
    pricing?.allowedBases.includes('per-selection') === true
  )
}
