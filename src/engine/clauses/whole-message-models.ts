import { projectSemanticCapabilityTailSelections } from '../evidence/roles/selection-checks'
import { type TokenIndex, tokenIndex } from '../evidence/token-index'
import { resolveSemanticGameplayCapability } from '../gameplay/gameplay-capabilities'
import { resolveSemanticPoolCombinationFacts } from '../terms/pool-combinations'
import {
  type AmbiguousSharedParent,
  detectSharedParentScope,
  type ResolvedSharedParent,
  type SemanticSharedParentGroup,
} from '../terms/shared-parent'
import type { ClauseMessage, ClauseRecogniser } from './clause-message'
import {
  createBlockingIssue,
  createClause,
  createClauseScope,
  createPricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
} from './clause-scope'
import { pricingTerms, sole } from './facts/clause-primitives'
import { boundaryFromTokens, sourceRange } from './facts/clause-tokens'
import { amountTokens, controlTokens, onlyGameplay, selectionTokens } from './facts/message-facts'
import { canonicalScopePricingBasis } from './facts/selection-rules'

/** 撤销: a control that cannot be kept apart holds the whole message. */
export const messageWideControl: ClauseRecogniser = (message) => {
  const controls = controlTokens(message)
  const evidenceTokenIds = controls.map(({ id }) => id)
  const isCancelled = controls.some(({ kind }) => kind === '撤销')
  return createClauseScope({
    parentScopeId: 'semantic-clause-parent-1',
    clauses: [],
    pricingBindings: [],
    issues: [
      createBlockingIssue(
        isCancelled ? 'cancellation-requires-manual-confirmation' : 'unknown-business-surface',
        evidenceTokenIds,
        [],
      ),
    ],
    controlScopes: [
      {
        ownership: 'message-wide-or-unresolved',
        evidenceTokenIds,
        targetClauseIds: [],
      },
    ],
  })
}

/** 三中二 01.02拖03拖04.05各10: one value of each pool makes a bet. */
export const poolCombination: ClauseRecogniser = (message) => {
  const { tokens, terms } = message
  const gameplay = onlyGameplay(message)
  const price = gameplay && priceOfPools(message)
  if (!price) return undefined

  const selections = selectionTokens(message)
  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  const operands = projectSemanticCapabilityTailSelections(selections, capability)
  const facts = resolveSemanticPoolCombinationFacts(tokens, operands, terms, capability)
  if (!facts) return undefined

  const parentScopeId = 'semantic-pool-combination-parent-1'
  const clause = createClause({
    clauseId: 'semantic-pool-combination-clause-1',
    parentScopeId,
    sourceRange: sourceRange(tokens, 0, 0),
    evidenceTokenIds: tokens.map(({ id }) => id),
    gameplayTokenIds: [gameplay.id],
    selectionTokenIds: selections.map(({ id }) => id),
    pricingBindingIds: [POOL_PRICE_ID],
    boundaryEvidence: boundaryFromTokens('parent-start', []),
    boundaryStrength: 'weak',
    contextBindingSource: 'explicit-local',
    relationsLinked: true,
    poolCombinationFacts: { gameplay: gameplay.normalized, facts },
  })
  const binding = createPricingBinding({
    ...price,
    bindingId: POOL_PRICE_ID,
    kind: 'local-clause',
    targetClauseId: clause.clauseId,
    basis: canonicalScopePricingBasis(price.term.canonicalValue) ?? 'per-generated-combination',
    sourceRole: 'canonical-pricing-marker',
  })
  return createClauseScope({ parentScopeId, clauses: [clause], pricingBindings: [binding], issues: [] })
}

const POOL_PRICE_ID = 'semantic-pool-combination-pricing-1'

/** The only price of the message, marked and written on one side of all selections. */
function priceOfPools(message: ClauseMessage) {
  const amount = sole(amountTokens(message))
  const term = sole(pricingTerms(message.terms, 0, message.sourceText.length))
  const [first] = selectionTokens(message)
  const last = selectionTokens(message).at(-1)
  if (!amount || !term || !first || !last || amount.start < term.sourceRange.end) return undefined

  return term.sourceRange.start >= last.end || amount.end <= first.start ? { term, amount } : undefined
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

function ambiguousSharedParent({ reasonCode, evidenceTokenIds }: AmbiguousSharedParent) {
  return createClauseScope({
    parentScopeId: SHARED_PARENT_ID,
    clauses: [],
    pricingBindings: [],
    issues: [createBlockingIssue(reasonCode, evidenceTokenIds, [])],
    sharedParent: { state: 'ambiguous', groupingId: SHARED_GROUPING_ID, childClauseIds: [] },
  })
}

function resolvedSharedParent({ tokens }: ClauseMessage, fact: ResolvedSharedParent): SemanticClauseScope | undefined {
  const index = tokenIndex(tokens)
  const amount = index.withId(fact.amountTokenId)
  if (!amount) return undefined

  const clauses = fact.groups.map((group, place) => sharedChild(group, place, index))
  const childClauseIds = clauses.map(({ clauseId }) => clauseId)
  const binding = createPricingBinding({
    bindingId: SHARED_PRICE_ID,
    kind: 'shared-parent',
    targetClauseId: SHARED_PARENT_ID,
    targetChildClauseIds: childClauseIds,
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
      childClauseIds,
    },
  })
}

/** Its play and price stand in no clause: the parent has them. */
function sharedChild(group: SemanticSharedParentGroup, place: number, index: TokenIndex): SemanticClause {
  const isFirst = place === 0
  const boundaryTokens = group.boundaryTokenIds.flatMap((id) => index.withId(id) ?? [])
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
      : boundaryFromTokens('shared-child-boundary', boundaryTokens),
    boundaryStrength: isFirst ? 'weak' : 'strong',
    contextBindingSource: 'inherited-parent',
    relationsLinked: true,
  })
}
