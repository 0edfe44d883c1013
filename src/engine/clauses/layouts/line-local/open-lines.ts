/*
 * Gives a model to a line that could not be closed by itself. The line is first read alone by the
 * nested build, then in place as a run of separately priced spans, and an answer is adopted only
 * if it accounts for the line. If neither serves, the line becomes an unlinked clause without a
 * price and one blocking issue, so it is never dropped. Adopted clauses get ids with the line
 * number and the parent id that closed lines use too.
 */
import { idsOf, isSelectionToken, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isDrawNumber, isNoise } from '../../../evidence/token-questions'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import type { KnowledgeId } from '../../../language/knowledge-ids'
import { sole } from '../../../language/lists'
import { type ClauseBuilders, type ClauseMessage, clauseMessage, cut } from '../../clause-message'
import {
  type ClauseBoundaryEvidence,
  createBlockingIssue,
  createClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { boundaryFromTokens } from '../../facts/clause-tokens'
import { adoptNestedModel, isClosedModel } from '../../nested-models'
import { completeSequentialUnitPricedScope } from '../sequential/span-clauses'
import { isBracketNoise, selectionsOf } from './business-lines'
import type { LineOutcome } from './line-closing'

/**
 * Closed and open lines of a message end up in one scope, so both have to name this same parent.
 */
export const LINE_LOCAL_PARENT_ID = 'semantic-line-local-parent-1'

/** A line among the others, counted from 1. */
export interface NumberedLine extends LineOutcome {
  /**
   * Goes into the ids of the line. Number 1 also means that no line above parts it off.
   */
  readonly number: number
  /** The line ends before it. */
  readonly boundaryTokens: Tokens
}

/** What a line adds to the model of its message. */
export type LineModel = Pick<SemanticClauseScope, 'clauses' | 'pricingBindings' | 'issues'>

/** A line that did not close: groups with one price, orders that another layout knows, or an open question. */
export const openLineModel = (at: NumberedLine, message: ClauseMessage, build: ClauseBuilders): LineModel =>
  nestedOrders(at, message, build) ?? openQuestion(at)

export const lineBoundary = ({ boundaryTokens }: NumberedLine): ClauseBoundaryEvidence =>
  boundaryFromTokens('independent-strong-boundary', boundaryTokens)

/** What the other layouts make of the line alone, where that accounts for all of it. */
function nestedOrders(at: NumberedLine, message: ClauseMessage, build: ClauseBuilders): LineModel | undefined {
  // The owner is where the line inherits its play from; it is set only if there is such a play.
  const { line, number, owner } = at
  // Alone, the line would not know the play that it inherits.
  if (owner) return undefined

  const adopt = (model: SemanticClauseScope, offset: number): LineModel =>
    adoptNestedModel(model, {
      offset,
      parentScopeId: LINE_LOCAL_PARENT_ID,
      clauseId: (id) => `semantic-line-local-${number}-${id}`,
      bindingId: (id) => `semantic-line-local-${number}-${id}`,
      strongBoundary: number === 1 ? undefined : lineBoundary(at),
    })

  const alone = cut({ ...message, tokens: line.tokens }, line.range)
  const model = build.base(alone)
  // Three answers are good enough: one without issues, one where only the price is disputed, and
  // groups whose gaps are each covered by a question. The cut line counts from 0, so adopting it
  // adds the start of the line.
  if (isWithoutQuestion(alone, model) || isPriceConflict(alone, model) || isPartOfGroups(alone, model)) {
    return adopt(model, line.range.start)
  }
  // This message keeps the full source text but only the tokens of this line. Its ranges are
  // places in the whole message already, hence the offset 0 below.
  const inPlace = clauseMessage(message.sourceText, line.tokens, message.terms)
  const spans = completeSequentialUnitPricedScope(inPlace)
  // A single span would not be prices one after another, so at least two are asked for, and no
  // question may be left.
  return spans && spans.clauses.length > 1 && isWithoutQuestion(inPlace, spans) ? adopt(spans, 0) : undefined
}

const isWithoutQuestion = (message: ClauseMessage, model: SemanticClauseScope): boolean =>
  model.issues.length === 0 && isClosedModel(message, model)

/** Everything is placed; only which price counts is open. */
const isPriceConflict = (message: ClauseMessage, model: SemanticClauseScope): boolean =>
  model.clauses.length > 0 &&
  model.issues.length > 0 &&
  model.issues.every(({ code }) => code === 'amount-scope-conflict') &&
  placesSelections(message, model)

/** 三中三01.02.03每组10三中三04.05: groups in their order, and a question for each that is not whole. */
function isPartOfGroups(message: ClauseMessage, model: SemanticClauseScope): boolean {
  const { clauses, pricingBindings, issues } = model
  // Clauses that some issue names. Further down, a group may stay unlinked only if it is among
  // them.
  const questioned = new Set(issues.flatMap((issue) => issue.clauseIds))
  // An issue that names no clause concerns the line as a whole and can't be pinned to a group, so
  // the answer is refused.
  const areLocal = issues.every((issue) => issue.clauseIds.length > 0)
  if (clauses.length < 2 || issues.length === 0 || !areLocal) return false
  // At least one group has to be linked and priced; otherwise the answer explains no more than an
  // open question would.
  if (!clauses.some(({ relationsLinked, pricingBindingIds }) => relationsLinked && pricingBindingIds.length > 0)) {
    return false
  }

  const tokens = tokenIndex(message.tokens)
  // Each clause needs a single play that takes fixed groups by default, and has to be linked or
  // questioned. Groups may touch but not overlap or go back: 0 to 15 followed by 15 to 22 passes.
  const areGroups = clauses.every(({ clauseId, gameplayTokenIds, relationsLinked, sourceRange }, place) => {
    const gameplay = tokens.withId(sole(gameplayTokenIds) ?? '')
    return (
      executableCapability(gameplay?.normalized)?.grouping.defaultKind === 'fixed-groups' &&
      (relationsLinked || questioned.has(clauseId)) &&
      sourceRange.start >= (clauses[place - 1]?.sourceRange.end ?? 0)
    )
  })
  // An amount is accounted for by a binding that uses it or by an issue that shows it as evidence.
  // One stray amount is enough to refuse the answer.
  const placed = new Set([
    ...pricingBindings.map(({ amountSourceTokenId }) => amountSourceTokenId),
    ...issues.flatMap(({ evidenceTokenIds }) => evidenceTokenIds),
  ])
  return areGroups && placesSelections(message, model) && tokens.ofKind('金额').every(({ id }) => placed.has(id))
}

function placesSelections({ tokens }: ClauseMessage, { clauses }: SemanticClauseScope): boolean {
  // Looks at selections only: each must belong to some clause, whether that clause is linked or
  // not. Other tokens left over are no obstacle here.
  const placed = new Set(clauses.flatMap(({ selectionTokenIds }) => selectionTokenIds))
  return tokens.every((token) => !isSelectionToken(token) || placed.has(token.id))
}

/** The line as a clause that somebody has to look at. */
function openQuestion(at: NumberedLine): LineModel {
  const { line, number, owner } = at
  const business = line.tokens.filter(isBusinessToken)
  // The inherited play and its grouping go into the evidence of the clause, but not into the
  // issue, which points only at what this line says.
  const inherited = owner ? [owner.gameplay, ...owner.grouping] : []
  const clause = createClause({
    clauseId: `semantic-line-local-clause-${number}`,
    parentScopeId: LINE_LOCAL_PARENT_ID,
    sourceRange: line.range,
    evidenceTokenIds: idsOf([...business, ...inherited]),
    gameplayTokenIds: idsOf([...line.tokens, ...inherited].filter(({ kind }) => kind === '玩法')),
    selectionTokenIds: idsOf(selectionsOf(line)),
    pricingBindingIds: [],
    boundaryEvidence: lineBoundary(at),
    boundaryStrength: 'strong',
    contextBindingSource: owner ? 'inherited-parent' : 'none',
    relationsLinked: false,
  })
  // Needs at least one number and nothing besides numbers and plain boundaries. Then just the
  // price is missing, as for 02; an animal such as 鼠 is not such a list and gives the general
  // code.
  const isBareList = line.tokens.some(({ kind }) => kind === '号码') && line.tokens.every(isNumberOrPlainBoundary)
  const code = isBareList ? 'missing-amount' : 'unknown-business-surface'
  return {
    clauses: [clause],
    pricingBindings: [],
    issues: [createBlockingIssue(code, idsOf(business), [clause])],
  }
}

/** Whether the token says something: noise does where it is known, or is a bracket alone. */
export const isBusinessToken = (token: SemanticEvidence): boolean =>
  !isNoise(token) ||
  (token.knowledgeIds ?? []).length > 0 ||
  (isBracketNoise(token) && /^[\s()（）[\]【】]*$/.test(token.raw))

/**
 * Noise passes only if it is an approved annotation and its knowledge ids, if it has any, are all
 * plain boundaries. Any other known meaning would make the list more than bare numbers.
 */
const isNumberOrPlainBoundary = (token: SemanticEvidence): boolean =>
  isDrawNumber(token) ||
  (isNoise(token) &&
    token.coverage?.classification === 'approved-annotation' &&
    (token.knowledgeIds ?? []).every((id) => PLAIN_BOUNDARIES.includes(id)))

const PLAIN_BOUNDARIES: readonly KnowledgeId[] = ['ontology.boundary.weak', 'ontology.boundary.strong']
