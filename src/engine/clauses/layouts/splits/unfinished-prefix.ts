import { hasKnowledge, idsOf, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isPlaceCommand, isPriceMarker } from '../../../evidence/token-questions'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { INLINE_SPACE, LINE_BREAK_CHARACTER, type SourceRange } from '../../../language/source-text'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin, withTokens } from '../../clause-message'
import {
  createBlockingIssue,
  createOpenClause,
  namedTokens,
  type SemanticClause,
  withClauses,
} from '../../clause-scope'
import { amountRelationEnd, pricingTerms } from '../../facts/clause-primitives'
import { followingUnit, holdsKnowledge, semanticRecursiveClauseIdentity } from '../../facts/clause-tokens'
import { gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { acceptsSelection } from '../../facts/selection-rules'
import { LIST_MARKS, sentencesOf, undisputedClauses } from './local-controls'

const isPlaceWord = (token: SemanticEvidence): boolean => hasKnowledge(token, PLACE_WORD)

const PLACE_WORD = 'ontology.command.place'

/** 01.02买, and 03各10 on the next line: the beginning has no price and cannot take that of the order behind it. */
export const incompleteRelationPrefixAndPricedSiblingScope: ClauseRecogniser = (message, build) => {
  const prefix = unfinishedPrefix(message)
  if (!prefix || !hasPricedSibling(message, prefix)) return undefined

  const { tokens } = message
  const { command, end } = prefix
  // Regions stay with the order that is left, and so does a play that goes on.
  const removed = lyingWithin(tokens, prefix.start, end).filter(({ kind }) => kind !== '彩种')
  const removedTokens = new Set(removed)
  const sharedPlay = playOfBoth(message, prefix)
  const rest = withTokens(
    message,
    tokens.filter((token) => token === sharedPlay || !removedTokens.has(token)),
  )
  const model = build.base(rest)
  const settled = undisputedClauses(model)
  const mayLeaveOthersOpen = command.kind === '介词' || isUnresolvedOperand(command)
  if (!settled.some(({ pricingBindingIds }) => pricingBindingIds.length > 0)) return undefined
  if (!mayLeaveOthersOpen && settled.length < model.clauses.length) return undefined

  const range = { start: removed[0]?.start ?? prefix.start, end }
  const clauseId = semanticRecursiveClauseIdentity(model.parentScopeId, range, 'incomplete-place-prefix')
  const clause = createOpenClause(model, clauseId, range, removed)
  const code = isUnresolvedOperand(command) ? 'unknown-business-surface' : 'missing-amount'
  const clauses =
    sharedPlay || isUnresolvedOperand(command)
      ? model.clauses.map((sibling) => withoutPrefix(rest, sibling, end))
      : model.clauses
  return withClauses({ ...model, clauses }, [clause], [createBlockingIssue(code, idsOf(removed), [clause])])
}

/** Selections and what should price them, up to the end of it. */
interface UnfinishedPrefix extends SourceRange {
  /** A place word, a price marker, or an amount that nobody could read. */
  readonly command: SemanticEvidence
  readonly unit: SemanticEvidence | undefined
  readonly selections: Tokens
  /** The first selection behind it. */
  readonly next: SemanticEvidence
  /** Where the sentence of that selection ends. */
  readonly nextEnd: number
}

function unfinishedPrefix(message: ClauseMessage): UnfinishedPrefix | undefined {
  const { sourceText, tokens } = message
  const candidates = hasOnlyPriceMarkers(message) ? tokenIndex(tokens).ofKind('介词') : tokens
  const commands = candidates.filter((token) => isCommand(message, token) && lacksAmount(message, token))
  const [command] = commands
  const isClear =
    commands.length === 1 ||
    (commands.length <= MOST_PREFIXES && commands.every((token) => token.kind === '介词' || isUnresolvedOperand(token)))
  const next = command && nextSelection(message, command)
  if (!next || !isClear) return undefined

  const unit = isUnresolvedOperand(command)
    ? tokenIndex(tokens)
        .startingAt(command.end)
        .find(({ kind }) => kind === '单位')
    : undefined
  const start = prefixStart(message, command, next)
  const selections = selectionTokens(message).filter(
    (token) =>
      token.start >= start &&
      // 03买 may be one token over the number.
      (token.end <= command.start || (token.start === command.start && token.end < command.end)),
  )
  const isPriced = lyingWithin(positiveAmounts(message), start, command.start).length > 0
  if (selections.length === 0 || isPriced) return undefined

  return {
    command,
    unit,
    selections,
    next,
    nextEnd: next.end + (sentencesOf(sourceText.slice(next.end))[0]?.end ?? 0),
    start,
    end: amountRelationEnd(sourceText, tokens, command, unit?.end),
  }
}

/** The rest is built again for each, one build inside the other. More than the numbers of a draw is no order. */
const MOST_PREFIXES = 49

const isUnresolvedOperand = (token: SemanticEvidence): boolean => hasKnowledge(token, ...UNRESOLVED_OPERAND)

const UNRESOLVED_OPERAND = [
  'ontology.pricing.unknown-numeric-relation',
  'ontology.amount.malformed-mixed-operand',
] as const

const nextSelection = (message: ClauseMessage, { end }: SemanticEvidence): SemanticEvidence | undefined =>
  tokenIndex(selectionTokens(message)).after(end)

/** Most messages have nothing but price markers to bring a price. */
const hasOnlyPriceMarkers = (message: ClauseMessage): boolean =>
  !holdsKnowledge(message.tokens, ...UNRESOLVED_OPERAND, PLACE_WORD) && !tokenIndex(message.tokens).has('命令')

/** What should bring a price; a price marker only where a mark or a line break follows in place of its amount. */
function isCommand(message: ClauseMessage, token: SemanticEvidence): boolean {
  if (isUnresolvedOperand(token) || isPlaceCommand(token) || isPlaceWord(token)) return true
  if (!isPriceMarker(token)) return false
  const next = nextSelection(message, token)
  const gap = message.sourceText.slice(token.end, next?.start)
  return next !== undefined && LIST_MARKS.test(gap) && ITEM_END.test(gap)
}

/** Whether the next selections follow at once, or no amount does before the next mark. */
function lacksAmount(message: ClauseMessage, command: SemanticEvidence): boolean {
  const { sourceText, tokens } = message
  const next = nextSelection(message, command)
  if (next) {
    const gap = sourceText.slice(command.end, next.start)
    const between = lyingWithin(tokens, command.end, next.start)
    if (ONLY_SPACE.test(gap) || (ONE_WORD.test(gap) && between.some(isUnknownWord))) return true
    if (isUnresolvedOperand(command) && opensOrder(between)) return true
  }
  const length = sourceText.slice(command.end).search(ITEM_END)
  const itemEnd = length < 0 ? sourceText.length : command.end + length
  return lyingWithin(positiveAmounts(message), command.end, itemEnd).length === 0
}

const isUnknownWord = ({ kind, raw, knowledgeIds }: SemanticEvidence): boolean =>
  kind === '噪声' && !knowledgeIds?.length && /\p{L}/u.test(raw)

/** A play or a region, and nothing else but marks. */
const opensOrder = (tokens: Tokens): boolean =>
  tokens.some(isTitle) &&
  tokens.every((token) => isTitle(token) || (token.kind === '噪声' && LIST_MARKS.test(token.raw)))

const isTitle = ({ kind }: SemanticEvidence): boolean => kind === '玩法' || kind === '彩种'

/** Where the sentence of the command begins, behind any earlier price; or its heading on the line above. */
function prefixStart(message: ClauseMessage, command: SemanticEvidence, next: SemanticEvidence): number {
  const { sourceText, tokens } = message
  const index = tokenIndex(tokens)
  const sentenceStart = sentencesOf(sourceText.slice(0, command.start)).at(-1)?.start ?? 0
  const price = isUnresolvedOperand(command) ? index.before(command.start, '金额') : undefined
  const unit = price && followingUnit(tokens, price, command.start)
  const start = Math.max(sentenceStart, unit?.end ?? price?.end ?? 0)

  const [first] = lyingWithin(selectionTokens(message), start, command.start)
  const heading = first && index.before(first.start, '玩法')
  const capability = resolveSemanticGameplayCapability(heading?.normalized)
  if (!heading || !capability || heading.end > start) return start

  const isOwnHeading =
    acceptsSelection(capability, first) &&
    !acceptsSelection(capability, next) &&
    lyingWithin(tokens, heading.end, first.start).every(({ kind }) => kind === '噪声') &&
    sourceText.slice(heading.end, first.start).trim() === ''
  return isOwnHeading ? heading.start : start
}

/** Whether an order with its own price follows, at most one sentence further. */
function hasPricedSibling(message: ClauseMessage, { command, unit, next, nextEnd }: UnfinishedPrefix): boolean {
  const { sourceText, tokens, terms } = message
  const isOperand = isUnresolvedOperand(command)
  const between = lyingWithin(tokens, command.end, next.start)
  const isNear =
    sentencesOf(sourceText.slice(command.end, next.start)).length <= 2 &&
    between.every(
      (token) =>
        token.kind === '噪声' || token.kind === '彩种' || token === unit || (isOperand && token.kind === '玩法'),
    )
  if (!isNear) return false

  const hasTitle = isOperand && between.some(({ kind }) => kind === '玩法')
  return (
    lyingWithin(positiveAmounts(message), command.end, nextEnd).length > 0 &&
    (hasTitle || pricingTerms(terms, command.end, nextEnd).length > 0)
  )
}

/** 三中三01.02.03各, then 04.05.06各10: the order behind names no play, and can take that of the prefix. */
function playOfBoth(message: ClauseMessage, prefix: UnfinishedPrefix): SemanticEvidence | undefined {
  const { start, end, next, nextEnd } = prefix
  const play = lyingWithin(gameplayTokens(message), start, end).at(-1)
  const capability = resolveSemanticGameplayCapability(play?.normalized)
  const isTaken = capability !== undefined && acceptsSelection(capability, next)
  return isTaken && lyingWithin(gameplayTokens(message), end, nextEnd).length === 0 ? play : undefined
}

/** An order whose selections all follow the prefix begins behind it too. */
function withoutPrefix({ tokens }: ClauseMessage, clause: SemanticClause, prefixEnd: number): SemanticClause {
  const { sourceRange, selectionTokenIds, evidenceTokenIds } = clause
  const isBehind = namedTokens(tokens, selectionTokenIds).every(({ start }) => start >= prefixEnd)
  if (!isBehind || sourceRange.start >= prefixEnd) return clause

  const start = namedTokens(tokens, evidenceTokenIds)
    .filter((token) => token.start >= prefixEnd && token.kind !== '噪声' && token.kind !== '彩种')
    .reduce((earliest, token) => Math.min(earliest, token.start), Number.POSITIVE_INFINITY)
  return Number.isFinite(start) ? { ...clause, sourceRange: { ...sourceRange, start } } : clause
}

const ONLY_SPACE = new RegExp(`^${INLINE_SPACE}+$`, 'u')
const ONE_WORD = new RegExp(`^${INLINE_SPACE}*\\p{L}+${INLINE_SPACE}+$`, 'u')
const ITEM_END = new RegExp(`[,，、;；。]|${LINE_BREAK_CHARACTER}`, 'u')
