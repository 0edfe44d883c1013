import { hasKnowledge, idsOf, SELECTION_KINDS, type SemanticEvidence } from '../../../evidence/evidence-token'
import {
  isSemanticExplicitPerNumberPricingSurface,
  semanticPricingTokenIdentity,
} from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import {
  resolveSemanticGameplayCapability,
  validateSemanticCapabilitySelectionCount,
} from '../../../gameplay/gameplay-capabilities'
import { semanticClauseBoundaryStrength } from '../../../language/language-ontology'
import { LINE_BREAK_CHARACTER } from '../../../language/source-text'
import { isPricingTerm } from '../../../terms/canonical-term'
import {
  type ClauseBuilders,
  type ClauseMessage,
  type ClauseRecogniser,
  clauseMessage,
  lyingWithin,
  withTokens,
} from '../../clause-message'
import {
  createBlockingIssue,
  createClauseScope,
  createIsolatedClause,
  namedTokens,
  type SemanticClause,
  type SemanticClauseScope,
} from '../../clause-scope'
import { amountRelationEnd, isDrawNumber } from '../../facts/clause-primitives'
import {
  boundaryTokensBetween,
  followingUnit,
  semanticRecursiveClauseIdentity,
  sourceRange,
} from '../../facts/clause-tokens'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { amountTokens, gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { postfixFixedGroupTiersScope } from '../groups/postfix-tiers'
import { confirmedFixedGroupsWithSharedSuffixScope } from '../groups/suffix-priced-groups'
import { acceptsSelection } from '../line-local/business-lines'
import { confirmedSharedPoolMultipleGameplaysScope, MOST_PLAYS } from '../pools/pool-for-gameplays'
import { confirmedSharedSystemPoolScope, systemTerms } from '../pools/shared-system-pool'

/** 特码01各10，02.03三中三: behind a closed order, a title that has nothing to be paid with. */
export const trailingUnboundGameplayScope: ClauseRecogniser = (message, build) => {
  const title = looseTitle(message)
  if (!title || hasPriceBehind(message, build, title) || sharesPool(message, build)) return undefined

  const { gameplay, selections } = title
  const ownSelections = isParted(message, title) ? selections : []
  const { start } = ownSelections[0] ?? gameplay
  const model = closedPrefix(message, build, title, start)
  if (!model) return undefined

  const suffix = message.tokens.filter((token) => token.start >= start)
  const range = sourceRange(suffix, gameplay.start, message.sourceText.length)
  const clause = createIsolatedClause(model, {
    clauseId: semanticRecursiveClauseIdentity(model.parentScopeId, range, 'unbound-gameplay'),
    sourceRange: range,
    evidenceTokenIds: idsOf(suffix),
    gameplayTokenIds: [gameplay.id],
    selectionTokenIds: idsOf(ownSelections),
  })
  const issue =
    ownSelections.length > 0
      ? createBlockingIssue('missing-amount', idsOf(suffix), [clause.clauseId])
      : createBlockingIssue('unknown-business-surface', [gameplay.id], [clause.clauseId])
  return createClauseScope({ ...model, clauses: [...model.clauses, clause], issues: [...model.issues, issue] })
}

/** The last play of the message, with nothing to select behind it. */
interface LooseTitle {
  readonly gameplay: SemanticEvidence
  readonly capability: GameplayCapability | undefined
  /** The last price before it. */
  readonly closedAmount: SemanticEvidence | undefined
  /** From that price to the title. */
  readonly selections: readonly SemanticEvidence[]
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

  const selections = closedAmount ? lyingWithin(selectionTokens(message), closedAmount.end, gameplay.start) : []
  const isOnly = gameplays.length === 1
  const hasAmount = index.after(gameplay.end, '金额') !== undefined
  const followsPricedNumbers =
    isOnly &&
    !hasAmount &&
    closedAmount !== undefined &&
    selections.length === 0 &&
    capability?.family === 'number-combination' &&
    capability.grouping.allowedKinds.includes('fixed-groups') &&
    !terms.some(({ concept }) => concept.startsWith('grouping.'))
  // The only play needs an amount behind it, or numbers before it; a further one has neither.
  if (isOnly ? !hasAmount && !followsPricedNumbers : hasAmount) return undefined
  return { gameplay, capability, closedAmount, selections, followsPricedNumbers }
}

/** 01各10 02.03.04三中三20: what the title owns stands on both sides of it. */
function hasPriceBehind(message: ClauseMessage, build: ClauseBuilders, title: LooseTitle): boolean {
  const { sourceText, tokens, terms } = message
  const { gameplay, capability, closedAmount, selections } = title
  const amount = positiveAmounts(message).find(({ start }) => start >= gameplay.end)
  if (!amount) return false

  const previous = tokens.findLast(({ end, kind }) => end <= gameplay.start && kind !== '噪声' && kind !== '单位')
  const isGluedZodiac = previous?.kind === '生肖' && !isStrong(sourceText.slice(previous.end, gameplay.start))
  if (isGluedZodiac && capability?.family === 'direct-zodiac') return true

  const [first] = selections
  if (!closedAmount || !first) return false
  if (takesSelections(message, title, amount) && isPriceOfTitle(message, title, amount)) return true

  const order = clauseMessage(
    sourceText,
    tokens.filter(({ start }) => start >= first.start),
    terms.filter(({ sourceRange: { start } }) => start >= first.start),
  )
  const groups = confirmedFixedGroupsWithSharedSuffixScope(order, build)
  return groups !== undefined && groups.issues.length === 0 && groups.clauses.every(isLinked)
}

const isStrong = (text: string): boolean => semanticClauseBoundaryStrength(text) === 'strong'

const isLinked = ({ relationsLinked }: SemanticClause): boolean => relationsLinked

function takesSelections(
  message: ClauseMessage,
  { capability, closedAmount, selections }: LooseTitle,
  amount: SemanticEvidence,
): boolean {
  if (capability?.support !== 'executable') return false

  const { allowedKinds, defaultKind = allowedKinds[0] } = capability.grouping
  const isSystem =
    allowedKinds.includes('system-combination') &&
    lyingWithin(systemTerms(message), closedAmount?.end ?? 0, amount.start).length > 0
  const groupingKind = isSystem ? 'system-combination' : defaultKind
  return (
    groupingKind !== undefined &&
    selections.every((selection) => acceptsSelection(capability, selection)) &&
    validateSemanticCapabilitySelectionCount(capability, selections.length, groupingKind).ok
  )
}

/** Whether the amount closes an order by what it is; the only one also by its unit or by a price word. */
function isPriceOfTitle(
  message: ClauseMessage,
  { gameplay, selections }: LooseTitle,
  amount: SemanticEvidence,
): boolean {
  if (hasKnowledge(amount, 'ontology.amount.linked-zodiac-terminal', 'ontology.amount.capability-terminal-bare')) {
    return true
  }
  const { tokens, terms } = message
  const listEnd = selections.at(-1)?.end ?? 0
  const hasPriceWord = terms.some(
    (term) => isPricingTerm(term) && term.sourceRange.start >= listEnd && term.sourceRange.start <= amount.start,
  )
  return (
    amountTokens(message).filter(({ start }) => start >= gameplay.end).length === 1 &&
    (hasPriceWord || tokenIndex(tokens).after(amount.end, '单位') !== undefined)
  )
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

/** 特码01各10，02.03三中三: a mark parts the selections before the title from the closed order. */
function isParted({ tokens }: ClauseMessage, { closedAmount, selections }: LooseTitle): boolean {
  const [first] = selections
  if (!closedAmount || !first) return false
  return boundaryTokensBetween(tokens, closedAmount.end, first.start).some(
    (token) => isStrong(token.raw) || PARTING.test(token.raw) || hasKnowledge(token, 'ontology.boundary.strong'),
  )
}

const PARTING = new RegExp(`^[,，]$|[;；]|${LINE_BREAK_CHARACTER}`, 'u')

/** What stands before the title and its selections, when an order of it is closed and no selection is left open. */
function closedPrefix(
  message: ClauseMessage,
  build: ClauseBuilders,
  title: LooseTitle,
  end: number,
): SemanticClauseScope | undefined {
  const { allowCapabilityAtomicGraph } = message
  const prefix = withTokens(
    message,
    message.tokens.filter((token) => token.end <= end),
  )
  const lacksPlay = gameplayTokens(message).length > 1 && gameplayTokens(prefix).length === 0
  if (lacksPlay || selectionTokens(prefix).length === 0 || positiveAmounts(prefix).length === 0) return undefined

  const model = build.base({ ...prefix, allowCapabilityAtomicGraph })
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
  if (namedTokens(tokens, owner.evidenceTokenIds).some(isForEachNumber)) return false

  const numbers = namedTokens(tokens, owner.selectionTokenIds)
  const { fixedGroupSize, chooseCount } = capability?.grouping ?? {}
  const groupSize = fixedGroupSize ?? chooseCount
  return (
    groupSize !== undefined &&
    numbers.every((token) => token.kind === '号码' && isDrawNumber(token)) &&
    areDistinct(numbers) &&
    !resolveFixedGroupSeparatorTopology(sourceText, numbers, groupSize, tokens)
  )
}

/** 各号: the price is for single numbers, whatever title follows. */
const isForEachNumber = (token: SemanticEvidence): boolean =>
  token.kind === '介词' &&
  [token.raw, semanticPricingTokenIdentity(token)].some(isSemanticExplicitPerNumberPricingSurface)
