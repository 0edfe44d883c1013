import { idsOf, isSelectionToken } from '../../../evidence/evidence-token'
import { oncePer } from '../../../language/once-per'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, cut, lyingWithin } from '../../clause-message'
import {
  createBlockingIssue,
  createClause,
  createClauseScope,
  type SemanticClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { boundaryFromTokens, boundaryTokensBetween, followingUnit } from '../../facts/clause-tokens'
import { amountTokens, selectionTokens } from '../../facts/message-facts'
import { adoptNestedModel } from '../../nested-models'
import {
  type ClosedPrefixCut,
  closedPrefixCut,
  isNumberedList,
  type PricedPrefix,
  proofTokens,
  provedPrefix,
} from './closed-prefix-cut'

/** 特码01各10，三中三02.03.04 …: the closed beginning apart, the rest on its own. */
export const closedPrefixThenResidualBusinessScope: ClauseRecogniser = oncePer((message, build) => {
  for (const first of message.tokens) {
    if (first.kind !== '玩法' && !isSelectionToken(first)) continue
    const split = closedPrefixCut(message, build, first)
    if (split === 'never') return undefined
    const model = split === 'later' ? undefined : joinedModel(message, build, split)
    if (model) return model
  }
  return undefined
})

/** Both parts under one parent; nothing when one of them cannot stand, or another clause claims the price. */
function joinedModel(
  message: ClauseMessage,
  build: ClauseBuilders,
  split: ClosedPrefixCut,
): SemanticClauseScope | undefined {
  const { prefix, start, inheritsGameplay } = split
  const restModel = buildRest(message, build, split)
  const prefixModel = restModel && buildPrefix(prefix, build)
  if (!restModel || !prefixModel) return undefined

  const parentScopeId = 'semantic-closed-prefix-parent-1'
  const closed = adoptNestedModel(prefixModel, {
    offset: 0,
    parentScopeId,
    clauseId: (_, place) => `semantic-closed-prefix-clause-${place + 1}`,
    bindingId: (_, place) => `semantic-closed-prefix-pricing-${place + 1}`,
    takesParentPrices: true,
  })
  const rest = adoptNestedModel(restModel, {
    offset: start,
    parentScopeId,
    clauseId: (_, place) => `semantic-closed-prefix-suffix-clause-${place + 1}`,
    bindingId: (_, place) => `semantic-closed-prefix-suffix-pricing-${place + 1}`,
    strongBoundary: boundaryFromTokens(
      'independent-strong-boundary',
      boundaryTokensBetween(message.tokens, prefix.end, start),
    ),
    takesParentPrices: true,
  })
  const restClauses = inheritsGameplay
    ? rest.clauses.map((clause): SemanticClause => ({ ...clause, contextBindingSource: 'inherited-parent' }))
    : rest.clauses
  const model = createClauseScope({
    parentScopeId,
    clauses: [...closed.clauses, ...restClauses],
    pricingBindings: [...closed.pricingBindings, ...rest.pricingBindings],
    issues: [...closed.issues, ...rest.issues],
  })
  return isAmountOwned(prefix, closed.clauses, model) ? model : undefined
}

function buildRest(
  message: ClauseMessage,
  build: ClauseBuilders,
  { prefix: { gameplay }, start, inheritsGameplay }: ClosedPrefixCut,
): SemanticClauseScope | undefined {
  const lent = inheritsGameplay && gameplay ? [gameplay] : []
  const rest = cut(message, { start, end: message.sourceText.length }, { lent })
  const model = build.base({ ...rest, allowClosedPrefixSplit: false })
  return model.clauses.length > 0 ? withoutCompetingPrice(rest, model) : undefined
}

/** 02各20 30: nobody knows which of the two amounts the clause is to have. */
function withoutCompetingPrice(rest: ClauseMessage, model: SemanticClauseScope): SemanticClauseScope {
  const [amount, ...others] = amountTokens(rest)
  const competing = others.find((other, place) => {
    const previous = others[place - 1] ?? amount
    return previous && lyingWithin(selectionTokens(rest), previous.end, other.start).length === 0
  })
  const owner = model.clauses.find(
    ({ pricingBindingIds, sourceRange: { start, end } }) =>
      pricingBindingIds.length > 0 && amount && start <= amount.start && end >= amount.end,
  )
  const isReported = model.issues.some(({ code }) => code === 'amount-scope-conflict')
  if (!amount || !competing || !owner || isReported) return model

  const { start, end: ownedEnd } = owner.sourceRange
  const end = followingUnit(rest.tokens, competing, rest.sourceText.length)?.end ?? competing.end
  const disputed = createClause({
    ...owner,
    sourceRange: { start, end },
    evidenceTokenIds: [...owner.evidenceTokenIds, ...idsOf(lyingWithin(rest.tokens, ownedEnd, end))],
    pricingBindingIds: [],
  })
  return createClauseScope({
    ...model,
    clauses: model.clauses.map((clause) => (clause === owner ? disputed : clause)),
    pricingBindings: model.pricingBindings.filter(({ targetClauseId }) => targetClauseId !== owner.clauseId),
    issues: [
      ...model.issues,
      createBlockingIssue('amount-scope-conflict', [amount.id, competing.id], [owner.clauseId]),
    ],
  })
}

function buildPrefix(prefix: PricedPrefix, build: ClauseBuilders): SemanticClauseScope | undefined {
  const model = provedPrefix(prefix, build) ?? buildPricedPrefix(prefix, build)
  return isSound(model) ? model : undefined
}

const isSound = ({ clauses, issues }: SemanticClauseScope): boolean =>
  clauses.length > 0 && !issues.some(({ coreRelationFact }) => coreRelationFact)

function buildPricedPrefix(prefix: PricedPrefix, build: ClauseBuilders): SemanticClauseScope {
  const message = { ...prefix.message, tokens: proofTokens(prefix) }
  return build.base({ ...cut(message, { start: 0, end: prefix.end }), allowClosedPrefixSplit: false })
}

/** One clause alone has the price of the prefix, or each group of a numbered list has it. */
function isAmountOwned(
  prefix: PricedPrefix,
  closed: readonly SemanticClause[],
  { pricingBindings }: SemanticClauseScope,
): boolean {
  const owners = pricingBindings.filter(({ amountSourceTokenId }) => amountSourceTokenId === prefix.amount.id)
  if (owners.length === 1) return true
  return (
    isNumberedList(prefix) &&
    owners.length === closed.length &&
    closed.every(({ clauseId, relationsLinked, pricingBindingIds: [bindingId, ...others] }) => {
      const isOwned = owners.some(
        (owner) =>
          owner.bindingId === bindingId && owner.targetClauseId === clauseId && owner.basis === 'per-source-group',
      )
      return relationsLinked && others.length === 0 && isOwned
    })
  )
}
