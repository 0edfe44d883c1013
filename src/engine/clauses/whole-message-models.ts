import { idsOf, type Tokens } from '../evidence/evidence-token'
import { tokenIndex } from '../evidence/token-index'
import {
  type AmbiguousSharedParent,
  detectSharedParentScope,
  type ResolvedSharedParent,
  type SemanticSharedParentGroup,
} from '../terms/shared-parent'
import type { ClauseMessage, ClauseRecogniser } from './clause-message'
import {
  createClause,
  createClauseScope,
  createPricingBinding,
  namedTokens,
  questionedModel,
  type SemanticClause,
  type SemanticClauseScope,
} from './clause-scope'
import { boundaryFromTokens } from './facts/clause-tokens'
import { controlTokens } from './facts/message-facts'

/** 撤销: a control that cannot be kept apart holds the whole message. */
export const messageWideControl: ClauseRecogniser = (message) => {
  const controls = controlTokens(message)
  const evidenceTokenIds = idsOf(controls)
  const isCancelled = controls.some(({ kind }) => kind === '撤销')
  const code = isCancelled ? 'cancellation-requires-manual-confirmation' : 'unknown-business-surface'
  return {
    ...questionedModel('semantic-clause-parent-1', code, evidenceTokenIds),
    controlScopes: [{ ownership: 'message-wide-or-unresolved', evidenceTokenIds, targetClauseIds: [] }],
  }
}

/** 二连肖 鼠牛/虎兔各10: groups that share play and price, or an issue where they cannot be told apart. */
export const sharedParent: ClauseRecogniser = (message) => {
  const fact = detectSharedParentScope(message.sourceText, message.tokens)
  if (!fact) return undefined
  return fact.state === 'ambiguous' ? ambiguousSharedParent(fact) : resolvedSharedParent(message, fact)
}

const SHARED_PARENT_ID = 'semantic-shared-parent-1'
const SHARED_GROUPING_ID = 'semantic-shared-parent-grouping-1'
const SHARED_PRICE_ID = 'scope-pricing-binding-1'

const ambiguousSharedParent = ({ reasonCode, evidenceTokenIds }: AmbiguousSharedParent): SemanticClauseScope => ({
  ...questionedModel(SHARED_PARENT_ID, reasonCode, evidenceTokenIds),
  sharedParent: { state: 'ambiguous', groupingId: SHARED_GROUPING_ID },
})

function resolvedSharedParent({ tokens }: ClauseMessage, fact: ResolvedSharedParent): SemanticClauseScope | undefined {
  const index = tokenIndex(tokens)
  const amount = index.withId(fact.amountTokenId)
  if (!amount) return undefined

  const clauses = fact.groups.map((group, place) => sharedChild(group, place, tokens))
  const binding = createPricingBinding({
    bindingId: SHARED_PRICE_ID,
    kind: 'shared-parent',
    targetClauseId: SHARED_PARENT_ID,
    targetChildClauseIds: clauses.map(({ clauseId }) => clauseId),
    basis: fact.pricingBasis,
    amount,
    unit: fact.unitTokenId === undefined ? undefined : index.withId(fact.unitTokenId),
    sourceRole: 'shared-parent-suffix',
  })
  return createClauseScope({
    parentScopeId: SHARED_PARENT_ID,
    clauses,
    pricingBindings: [binding],
    issues: [],
    sharedParent: {
      state: 'resolved',
      canonicalGameplay: fact.canonicalGameplay,
      ...(fact.gameplayTokenId !== undefined && { gameplayTokenId: fact.gameplayTokenId }),
      groupingId: SHARED_GROUPING_ID,
    },
  })
}

/** Its play and price stand in no clause: the parent has them. */
function sharedChild(group: SemanticSharedParentGroup, place: number, tokens: Tokens): SemanticClause {
  const isFirst = place === 0
  return createClause({
    clauseId: `semantic-shared-child-${place + 1}`,
    parentScopeId: SHARED_PARENT_ID,
    sourceRange: group.sourceRange,
    evidenceTokenIds: group.selectionTokenIds,
    gameplayTokenIds: [],
    selectionTokenIds: group.selectionTokenIds,
    pricingBindingIds: [SHARED_PRICE_ID],
    boundaryEvidence: isFirst
      ? boundaryFromTokens('parent-start', [])
      : boundaryFromTokens('shared-child-boundary', namedTokens(tokens, group.boundaryTokenIds)),
    boundaryStrength: isFirst ? 'weak' : 'strong',
    contextBindingSource: 'inherited-parent',
    relationsLinked: true,
  })
}
