import { idsOf, SELECTION_KINDS, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isDrawNumber } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { isGroupingTerm } from '../../../terms/canonical-term'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, withTokens } from '../../clause-message'
import {
  createBlockingIssue,
  createIsolatedClause,
  namedTokens,
  type SemanticClauseScope,
  withClauses,
} from '../../clause-scope'
import { amountRelationEnd } from '../../facts/clause-primitives'
import { followingUnit, semanticRecursiveClauseIdentity } from '../../facts/clause-tokens'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { postfixFixedGroupTiersScope } from '../groups/postfix-tiers'
import { confirmedSharedPoolMultipleGameplaysScope, MOST_PLAYS } from '../pools/pool-for-gameplays'
import { confirmedSharedSystemPoolScope } from '../pools/shared-system-pool'

/** 特码01各10，三中三: behind a closed order, a title that has nothing to be paid with. */
export const trailingUnboundGameplayScope: ClauseRecogniser = (message, build) => {
  const title = looseTitle(message)
  if (!title || sharesPool(message, build)) return undefined

  const { gameplay } = title
  const model = closedPrefix(message, build, title)
  if (!model) return undefined

  const suffix = message.tokens.filter((token) => token.start >= gameplay.start)
  const range = spanOf(suffix)
  const clause = createIsolatedClause(model, {
    clauseId: semanticRecursiveClauseIdentity(model.parentScopeId, range, 'unbound-gameplay'),
    sourceRange: range,
    evidenceTokenIds: idsOf(suffix),
    gameplayTokenIds: [gameplay.id],
  })
  const issue = createBlockingIssue('unknown-business-surface', [gameplay.id], [clause])
  return withClauses(model, [clause], [issue])
}

/** The last play of the message, with nothing to select behind it. */
interface LooseTitle {
  readonly gameplay: SemanticEvidence
  readonly capability: GameplayCapability | undefined
  /** The last price before it. */
  readonly closedAmount: SemanticEvidence | undefined
  /** 01.02.03.04各10三中三: the only play, which might mean the numbers that are priced already. */
  readonly followsPricedNumbers: boolean
}

function looseTitle(message: ClauseMessage): LooseTitle | undefined {
  const { tokens, terms } = message
  const gameplays = gameplayTokens(message)
  const gameplay = gameplays.at(-1)
  const index = tokenIndex(tokens)
  if (!gameplay || index.after(gameplay.end, ...SELECTION_KINDS, '命令', '彩种')) return undefined
  // Each title at the end is taken off by itself, and what stands before it is read anew. No order ends with so many.
  const [earliest] = gameplays.slice(-MOST_PLAYS)
  if (gameplays.length > MOST_PLAYS && earliest && !index.after(earliest.end, ...SELECTION_KINDS)) return undefined
  // 包红波 is a play and what it selects.
  if (index.startingAt(gameplay.start).some(({ kind, end }) => kind === '属性' && end === gameplay.end))
    return undefined

  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  const closedAmount = positiveAmounts(message).findLast(({ end }) => end <= gameplay.start)
  // 鼠100平 牛50元平
  const unit = closedAmount && followingUnit(tokens, closedAmount, gameplay.start)
  if (closedAmount && amountRelationEnd(message.sourceText, tokens, closedAmount, unit?.end) === gameplay.end) {
    return undefined
  }

  const isOnly = gameplays.length === 1
  const hasAmount = index.after(gameplay.end, '金额') !== undefined
  const followsPricedNumbers =
    isOnly && !hasAmount && capability?.family === 'number-combination' && !terms.some(isGroupingTerm)
  // 特码5元 below 01各10: the only play has an amount behind it, or numbers before it; a further one has neither.
  if (isOnly ? !hasAmount && !followsPricedNumbers : hasAmount) return undefined
  return { gameplay, capability, closedAmount, followsPricedNumbers }
}

/** Whether several plays of the message have one pool, or close the lines above them. */
function sharesPool(message: ClauseMessage, build: ClauseBuilders): boolean {
  if (gameplayTokens(message).length < 2) return false

  const hasRegion = tokenIndex(message.tokens).ofKind('彩种').length > 0
  const model =
    confirmedSharedSystemPoolScope(message, build) ??
    confirmedSharedPoolMultipleGameplaysScope(message, build) ??
    (hasRegion ? undefined : postfixFixedGroupTiersScope(message, build))
  return model !== undefined
}

/** What stands before the title, when an order of it is closed and no selection is left open. */
function closedPrefix(
  message: ClauseMessage,
  build: ClauseBuilders,
  title: LooseTitle,
): SemanticClauseScope | undefined {
  const prefix = withTokens(
    message,
    message.tokens.filter(({ end }) => end <= title.gameplay.start),
  )
  const lacksPlay = gameplayTokens(message).length > 1 && gameplayTokens(prefix).length === 0
  if (lacksPlay || selectionTokens(prefix).length === 0 || positiveAmounts(prefix).length === 0) return undefined

  const model = build.base(prefix)
  const isClosed =
    model.clauses.some((clause) => clause.relationsLinked && clause.pricingBindingIds.length > 0) &&
    model.clauses.every((clause) => clause.relationsLinked || clause.selectionTokenIds.length === 0)
  return isClosed && (!title.followsPricedNumbers || areNumbersClosed(message, title, model)) ? model : undefined
}

/** Whether the priced numbers cannot be groups of the title: they are distinct, and no groups of its size. */
function areNumbersClosed(
  { sourceText, tokens }: ClauseMessage,
  { capability, closedAmount }: LooseTitle,
  model: SemanticClauseScope,
): boolean {
  const { clauses, pricingBindings, issues } = model
  const price = pricingBindings.find(
    ({ amountSourceTokenId, amount, basis }) =>
      amountSourceTokenId === closedAmount?.id && amount > 0 && basis === 'per-selection',
  )
  const owner = clauses.find(
    ({ relationsLinked, pricingBindingIds, gameplayTokenIds, selectionTokenIds }) =>
      relationsLinked &&
      price !== undefined &&
      pricingBindingIds.includes(price.bindingId) &&
      gameplayTokenIds.length === 0 &&
      selectionTokenIds.length > 0,
  )
  if (!owner || issues.some((issue) => issue.coreRelationFact && issue.clauseIds.includes(owner.clauseId))) return false

  const numbers = namedTokens(tokens, owner.selectionTokenIds)
  const groupSize = capability?.grouping.fixedGroupSize
  return (
    groupSize !== undefined &&
    numbers.every(isDrawNumber) &&
    areDistinct(numbers) &&
    !resolveFixedGroupSeparatorTopology(sourceText, numbers, groupSize, tokens)
  )
}
