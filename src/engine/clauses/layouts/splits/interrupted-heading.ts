import { idsOf, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { semanticCoverageBlockingTokens } from '../../../evidence/roles/coverage'
import { semanticRoleFreeOpaqueResidualIds } from '../../../evidence/roles/role-free-residuals'
import { semanticClauseBoundaryStrength } from '../../../language/language-ontology'
import { isPricingTerm } from '../../../terms/canonical-term'
import {
  type ClauseBuilders,
  type ClauseMessage,
  type ClauseRecogniser,
  clauseMessage,
  withTokens,
} from '../../clause-message'
import {
  createBlockingIssue,
  createClauseScope,
  createIsolatedClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { sourceRange } from '../../facts/clause-tokens'

/** 香港 and a word that nobody knows, then 01.02各10 on the next line: the region may not be meant for the order. */
export const interruptedLeadingRegionHeadingScope: ClauseRecogniser = (message, build) => {
  const heading = interruptedHeading(message)
  const model = heading && (heading.isRoleFree ? withoutInterruption : withoutHeading)(message, build, heading)
  if (!model) return undefined

  const { interruption, isRoleFree } = heading
  const evidenceTokenIds = idsOf(interruption)
  const clause = createIsolatedClause(model, {
    clauseId: 'semantic-interrupted-region-heading-clause-1',
    sourceRange: sourceRange(interruption, 0, 0),
    evidenceTokenIds,
  })
  return createClauseScope({
    ...model,
    clauses: [clause, ...model.clauses],
    issues: [...model.issues, createBlockingIssue('unknown-business-surface', evidenceTokenIds, [clause.clauseId])],
    ...(isRoleFree && { contextResidualCandidateTokenIds: evidenceTokenIds }),
  })
}

interface InterruptedHeading {
  /** What nobody knows in it. */
  readonly interruption: readonly SemanticEvidence[]
  /** It cannot mean business. */
  readonly isRoleFree: boolean
  /** Where the order begins. */
  readonly end: number
}

/** A region or a price before the first play or selection, cut off from it by unknown text on lines of its own. */
function interruptedHeading({ sourceText, tokens, terms }: ClauseMessage): InterruptedHeading | undefined {
  const first = tokens.find((token) => token.kind === '玩法' || isSelectionToken(token))
  if (!first) return undefined

  const heading = tokens.filter(({ end }) => end <= first.start)
  if (!heading.some(({ kind }) => kind === '彩种' || kind === '金额')) return undefined
  const interruption = semanticCoverageBlockingTokens(heading).filter(({ kind }) => kind === '噪声')
  const last = interruption.at(-1)
  if (!last || semanticClauseBoundaryStrength(sourceText.slice(last.end, first.start)) !== 'strong') return undefined

  const headingIds = new Set(idsOf(heading))
  const hasRegion = heading.some(({ kind }) => kind === '彩种')
  const hasPrice =
    heading.some(({ kind }) => kind === '金额') &&
    terms.some((term) => isPricingTerm(term) && term.sourceTokenIds.every((id) => headingIds.has(id)))
  if (!hasRegion && !hasPrice) return undefined

  const roleFreeIds = semanticRoleFreeOpaqueResidualIds(tokens, terms)
  const isRoleFree = interruption.every(({ id }) => roleFreeIds.has(id))
  return hasRegion || isRoleFree ? { interruption, isRoleFree, end: first.start } : undefined
}

/** The whole message with blanks in place of the unknown text. */
function withoutInterruption(
  { sourceText, tokens, terms }: ClauseMessage,
  build: ClauseBuilders,
  { interruption }: InterruptedHeading,
): SemanticClauseScope | undefined {
  const characters = sourceText.split('')
  for (const { start, end } of interruption) characters.fill(' ', start, end)
  const rest = tokens.filter((token) => !interruption.includes(token))
  const model = build.internal(clauseMessage(characters.join(''), rest, terms))
  return model.clauses.length > 0 ? model : undefined
}

/** The order alone, where it closes without its heading. */
function withoutHeading(
  message: ClauseMessage,
  build: ClauseBuilders,
  { end }: InterruptedHeading,
): SemanticClauseScope | undefined {
  const { allowCapabilityAtomicGraph } = message
  const order = withTokens(
    message,
    message.tokens.filter(({ start }) => start >= end),
  )
  const { clauses, issues, ...model } = build.base({ ...order, allowCapabilityAtomicGraph })
  const isClosed =
    clauses.length > 0 &&
    clauses.every(({ relationsLinked }) => relationsLinked) &&
    !issues.some(({ coreRelationFact }) => coreRelationFact)
  return isClosed ? { ...model, clauses, issues } : undefined
}
