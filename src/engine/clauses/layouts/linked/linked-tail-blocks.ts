import { hasKnowledge, idsOf, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { projectSemanticCapabilityTailSelections } from '../../../evidence/roles/selection-checks'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isPositiveAmount, isPriceMarker, isSystemMark } from '../../../evidence/token-questions'
import { decimalValue } from '../../../gameplay/exact-amounts'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { mapped, sole } from '../../../language/lists'
import { type ClauseMessage, type ClauseRecogniser, lyingWithin } from '../../clause-message'
import { issueWithEach, type SemanticClauseScope, type SemanticScopeIssueCode } from '../../clause-scope'
import { clauseEvidence, followingUnit } from '../../facts/clause-tokens'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { amountTokens, positiveAmounts } from '../../facts/message-facts'
import { linkedTailCount } from '../../facts/selection-rules'
import { systemPoolConflictScope } from '../pools/shared-system-pool'
import { type GroupOrder, groupOrders, type LinkedTitle, linkedTitles } from './linked-zodiac-runs'

/** 二连尾3尾5尾10 三连尾1尾2尾3尾20: a block for each title, with its own price or one behind all: 每组10. */
export const repeatedExplicitLinkedTailBlocksScope: ClauseRecogniser = (message) => {
  const titles = linkedTitles(message, linkedTailCount)
  if (titles.length < 2) return undefined

  const firstTail = message.tokens.find((token) => isNamedTail(token) || token.kind === '号码')
  if (firstTail && titles.every(({ gameplay }) => gameplay.end <= firstTail.start)) {
    return conflictOverPool(message, titles, firstTail)
  }
  return ordersUnderSharedPrice(message, titles) ?? ordersOfBlocks(message, titles)
}

const REPEATED_FAMILY = 'semantic-repeated-linked-tail'

/** 二连尾二连尾1尾2尾3尾: the same play twice over one list of tails. */
function conflictOverPool(
  { tokens }: ClauseMessage,
  titles: readonly LinkedTitle[],
  { start: poolStart }: SemanticEvidence,
): SemanticClauseScope | undefined {
  const gameplays = titles.map(({ gameplay }) => gameplay)
  const isSystem = tokens.some((token) => token.kind === '噪声' && isSystemMark(token))
  if (isSystem || areDistinct(gameplays)) return undefined
  return systemPoolConflictScope(idsOf([...gameplays, ...tokens.filter(({ start }) => start >= poolStart)]))
}

/** 3尾, however it is written. */
const isNamedTail = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '尾数' || (kind === '属性' && /^\d+尾$/.test(normalized))

/** A number that names a tail where tails are expected. */
function isSingleDigit({ kind, normalized }: SemanticEvidence): boolean {
  const value = decimalValue(normalized)
  return kind === '号码' && value >= 0 && value <= 9
}

/** As many tails as the play links, all different. */
function isLinkedGroup(group: Tokens, { gameplay, groupSize }: LinkedTitle): boolean {
  const tails = projectSemanticCapabilityTailSelections(group, executableCapability(gameplay.normalized))
  return tails.length === groupSize && tails.every(({ normalized }) => /^\d$/.test(normalized)) && areDistinct(tails)
}

const regionOf = ({ tokens }: ClauseMessage, { gameplay }: LinkedTitle): SemanticEvidence | undefined =>
  tokenIndex(tokens).before(gameplay.start, '彩种')

/** What the title says something about. */
const blockOf = ({ tokens }: ClauseMessage, { gameplay, reach }: LinkedTitle): Tokens =>
  clauseEvidence(tokens, gameplay.end, reach)

const openingOf = (titles: readonly LinkedTitle[]): number => titles[0]?.gameplay.end ?? 0

// One price for all blocks

function ordersUnderSharedPrice(
  message: ClauseMessage,
  titles: readonly LinkedTitle[],
): SemanticClauseScope | undefined {
  const { sourceText, tokens } = message
  const blocks = titles.map((title) => ({ title, groups: groupsOnLines(message, title) }))
  if (blocks.some(({ groups }) => groups.length === 0)) return undefined

  const lastEnd = blocks.at(-1)?.groups.at(-1)?.at(-1)?.end ?? 0
  const amount = sole(positiveAmounts(message).filter(({ start }) => start >= lastEnd))
  const marker = amount && lyingWithin(tokens, lastEnd, amount.start).find(isGroupPrice)
  if (!amount || !marker || amountTokens(message).some(({ end }) => end <= lastEnd)) return undefined

  const unit = followingUnit(tokens, amount, sourceText.length)
  const orders = blocks.flatMap(({ title, groups }) =>
    groups.map(
      (group): GroupOrder => ({
        gameplay: title.gameplay,
        selections: group,
        evidenceTokenIds: idsOf([title.gameplay, ...group, marker, amount, unit, regionOf(message, title)]),
        price: { basis: 'per-source-group', amount, unit, sourceRole: 'shared-parent-suffix' },
      }),
    ),
  )
  const model = groupOrders(REPEATED_FAMILY, message, orders, { opening: openingOf(titles) })
  const pricingBindings = model.pricingBindings.map((binding, place) => ({
    ...binding,
    kind: 'shared-parent' as const,
    targetChildClauseIds: model.childScopeIds.slice(place, place + 1),
  }))
  return { ...model, pricingBindings }
}

const isGroupPrice = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'pricing.per-source-group', 'ontology.pricing.per-source-group')

/** The tails of a block, a group or several on each line; none when one is left over or makes no group. */
function groupsOnLines(message: ClauseMessage, title: LinkedTitle): readonly Tokens[] {
  const { sourceText, tokens } = message
  const tails = blockOf(message, title).filter((token) => isNamedTail(token) || isSingleDigit(token))
  const lines = [...new Set(tails.map(({ line }) => line))].map((line) => tokenIndex(tails).onLine(line))
  const groups = lines.flatMap((onLine) =>
    onLine.length === title.groupSize
      ? [onLine]
      : (resolveFixedGroupSeparatorTopology(sourceText, onLine, title.groupSize, tokens)?.groups ?? []),
  )
  const isWhole = groups.flat().length === tails.length && groups.every((group) => isLinkedGroup(group, title))
  return isWhole ? groups : []
}

// A price for each block

/** One order for each title; nothing when none of them closes. */
function ordersOfBlocks(message: ClauseMessage, titles: readonly LinkedTitle[]): SemanticClauseScope | undefined {
  const blocks = titles.map((title) => readBlock(message, title))
  if (!blocks.some(({ order }) => order.price)) return undefined

  const orders = blocks.map(({ order }) => order)
  const model = groupOrders(REPEATED_FAMILY, message, orders, { opening: openingOf(titles) })
  const issues = model.clauses.flatMap((clause, place) => {
    const code = blocks[place]?.openCode
    return code && !clause.relationsLinked ? issueWithEach([clause], code) : []
  })
  return { ...model, issues }
}

interface ReadBlock {
  readonly order: GroupOrder
  /** What is said of the order when it stays open. */
  readonly openCode: SemanticScopeIssueCode
}

function readBlock(message: ClauseMessage, title: LinkedTitle): ReadBlock {
  const { gameplay } = title
  const block = blockOf(message, title)
  const suffix = block.find(({ kind, raw }) => kind === '噪声' && raw === '尾')
  // Bare digits are tails where 尾 or a price marker closes them.
  const poolEnd = (suffix ?? block.find(isPriceMarker))?.start ?? gameplay.end
  const tails = block.filter((token) => isNamedTail(token) || (isSingleDigit(token) && token.end <= poolEnd))
  const lastEnd = tails.at(-1)?.end ?? gameplay.end

  const amounts = amountsBehind(block, lastEnd)
  const amount = sole(amounts)
  const unit = amount && followingUnit(message.tokens, amount, message.sourceText.length)
  const known = new Set([...tails, ...amounts, unit])
  const isRead = block.every((token) => known.has(token) || token.kind === '噪声' || token.kind === '介词')
  const price: GroupOrder['price'] = amount && {
    basis: 'per-source-group',
    amount,
    unit,
    sourceRole: amount.kind === '金额' ? 'canonical-pricing-marker' : 'contextual-terminal-amount',
  }
  const order: GroupOrder = {
    gameplay,
    selections: tails,
    sourceRange: {
      start: (tails[0] ?? gameplay).start,
      end: tails.length > 0 ? Math.max(lastEnd, suffix?.end ?? 0) : gameplay.end,
    },
    evidenceTokenIds: idsOf([gameplay, ...tails, suffix, ...amounts, unit, regionOf(message, title)]),
    price: isRead && isLinkedGroup(tails, title) ? price : undefined,
  }
  return { order, openCode: openCodeOf(amounts) }
}

/** Up to 9, a number may still be a tail; only a marker before it makes it an amount. */
function amountsBehind(block: Tokens, lastEnd: number): Tokens {
  const behind = block.filter(({ start }) => start >= lastEnd)
  const isAboveTails = ({ normalized }: SemanticEvidence): boolean => decimalValue(normalized) > 9
  const isMarked = ({ start }: SemanticEvidence): boolean =>
    behind.some(({ kind, end }) => kind === '介词' && end <= start)
  const amounts = behind.filter((token) => token.kind === '金额' && (isAboveTails(token) || isMarked(token)))
  return amounts.length > 0 ? amounts : behind.filter((token) => token.kind === '号码' && isAboveTails(token))
}

function openCodeOf(amounts: Tokens): SemanticScopeIssueCode {
  if (amounts.length === 0) return 'missing-amount'
  return amounts.length === 1 ? 'unknown-business-surface' : 'amount-scope-conflict'
}

// Tails written as one number

/** 二连尾35/46各10: each run of digits is a group. */
export const compactLinkedTailBusinessBlocksScope: ClauseRecogniser = (message) => {
  const titles = linkedTitles(message, linkedTailCount)
  const blocks = mapped(titles, (title) => compactOrders(message, title))
  if (blocks.some((orders) => orders.length === 0) || !blocks.some((orders) => orders.length > 1)) return undefined
  return groupOrders('semantic-compact-linked-tail', message, blocks.flat(), { opening: openingOf(titles) })
}

/** The groups of a title; none when it says anything else, or has more than one price. */
function compactOrders(message: ClauseMessage, title: LinkedTitle): readonly GroupOrder[] {
  const { gameplay, groupSize } = title
  const block = blockOf(message, title)
  const amount = sole(tokenIndex(block).ofKind('金额'))
  if (!amount || !isPositiveAmount(amount)) return []

  const groups = block.filter((token) => token.end <= amount.start && isDigitGroup(token, groupSize))
  const [first] = groups
  const known = new Set([amount, ...groups])
  const isRead = block.every((token) => known.has(token) || CONNECTING_KINDS.has(token.kind))
  const areParted = groups.every(({ end }, place) => {
    const next = groups[place + 1]
    return lyingWithin(block, end, (next ?? amount).start).every(
      ({ kind, raw }) => (kind === '噪声' && SEPARATOR.test(raw)) || (kind === '介词' && !next),
    )
  })
  if (!first || !isRead || !areParted || groups.some(({ raw }) => new Set(raw).size < groupSize)) return []

  const markers = lyingWithin(tokenIndex(block).ofKind('介词'), first.start, amount.start)
  const unit = followingUnit(message.tokens, amount, message.sourceText.length)
  const localRole = markers.length > 0 ? 'canonical-pricing-marker' : 'contextual-terminal-amount'
  return groups.map((group) => ({
    gameplay,
    selections: [group],
    evidenceTokenIds: idsOf([gameplay, group, amount, unit, ...markers, regionOf(message, title)]),
    price: {
      basis: 'per-source-group',
      amount,
      unit,
      sourceRole: groups.length > 1 ? 'shared-parent-suffix' : localRole,
    },
  }))
}

const isDigitGroup = ({ kind, raw }: SemanticEvidence, groupSize: number): boolean =>
  (kind === '号码' || kind === '噪声') && /^\d+$/.test(raw) && raw.length === groupSize

const CONNECTING_KINDS: ReadonlySet<string> = new Set(['噪声', '介词', '单位'])
const SEPARATOR = /^[\s,，、.。:：;；/\\-]*$/
