import { SELECTION_KINDS, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isOrderPart } from '../../../evidence/token-questions'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, cut, lyingWithin } from '../../clause-message'
import {
  createClause,
  createClauseScope,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { hasClosedBusinessSide } from '../../facts/clause-primitives'
import { boundaryFromTokens } from '../../facts/clause-tokens'
import { adoptNestedModel } from '../../nested-models'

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
