/*
 * Reads a message of linked zodiac titles into one clause scope with an order for each run of
 * signs, or declines it with undefined. Titles and their runs are found first, then each title is
 * read as a block: its range, its prices, its orders. The orders become a model, and numbers
 * behind the last sign are built separately and joined to it. Helpers signal a failed reading with
 * undefined, which ends the block and thereby the whole message. A run whose price or size stays
 * unclear can instead become an open order, which keeps the model but adds an issue.
 */
import {
  hasKnowledge,
  hasKnowledgeOf,
  idsOf,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
} from '../../../evidence/evidence-token'
import { isPositiveNumericToken, semanticCoverageBlockingTokens } from '../../../evidence/roles/coverage'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import { areDistinct, isPriceMarker, isSystemMark } from '../../../evidence/token-questions'
import { spanOf } from '../../../evidence/token-ranges'
import { decimalValue } from '../../../gameplay/exact-amounts'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { semanticClauseBoundaryStrength } from '../../../language/language-ontology'
import { sole } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, cut, lyingWithin } from '../../clause-message'
import {
  issueWithEach,
  type SemanticClauseScope,
  type SemanticScopeIssueCode,
  withOrdersBehind,
} from '../../clause-scope'
import { isCapabilityTrailingDiagnostic } from '../../facts/clause-primitives'
import { followingUnit, hasClosedLocalSelectionBlockAfterExplicitRegionSwitch } from '../../facts/clause-tokens'
import { amountTokens, gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { linkedZodiacCount } from '../../facts/selection-rules'
import { explicitGameplayTerminalPricing } from '../../facts/terminal-pricing'
import { adoptNestedModel } from '../../nested-models'

import {
  type GroupOrder,
  groupOrders,
  isPricedBetween,
  linkedTitles,
  type TitledRuns,
  titledZodiacRuns,
  type ZodiacRun,
} from './linked-zodiac-runs'

/** 二连肖 鼠牛 虎兔 各10 三连肖 龙蛇马5 01各10: runs of signs under their titles, with numbers behind them. */
export const linkedZodiacBusinessBlocksScope: ClauseRecogniser = (message, build) => {
  const { sourceText, tokens } = message
  const titles = linkedTitles(message, linkedZodiacCount)
  const lastZodiac = tokenIndex(tokens).ofKind('生肖').at(-1)
  if (titles.length === 0 || !lastZodiac) return undefined
  if (hasClosedLocalSelectionBlockAfterExplicitRegionSwitch(sourceText, tokens)) return undefined

  // Without titled runs the list is empty, so the count check below declines the message.
  const titledRuns = titledZodiacRuns(message, titles) ?? []
  const sharedAmount = messageWideAmount(message, lastZodiac.end)
  const blocks = titledRuns.flatMap((titled) => readBlock(message, titled, sharedAmount) ?? [])
  const orders = blocks.flatMap((block) => block.orders)
  const hasOneTitle = titles.length === 1
  // One block that cannot be read sinks the whole message, so a model never covers just some of
  // the titles.
  if (blocks.length < titles.length) return undefined
  // A single title with a single run, as in 二连肖鼠牛各10, is declined here unless the message has a 复式
  // mark.
  if (hasOneTitle && orders.length < 2 && !tokens.some(isSystemMark)) return undefined

  const model = modelOf(message, orders)
  // Where the only run of the only title is no group, nothing tells how to read what follows.
  const isUnresolved =
    hasOneTitle && titledRuns[0]?.writtenRuns.length === 1 && orders[0]?.openCode === 'unknown-business-surface'
  // Only the tokens gathered here may stay unread in front of the numbers; withNumbersBehind
  // declines the message for any other blocking token.
  const trailing = blocks.flatMap((block) => block.trailing)
  // For 二连肖鼠牛虎各10 with 复 on the next line, the open model is returned as it is, without the check
  // for unread tokens.
  return isUnresolved ? model : withNumbersBehind(message, build, model, lastZodiac.end, trailing)
}

const FAMILY = 'semantic-linked-business'

// What the message says before its blocks are read

/** The only amount, where it stands behind all signs and may price every title. */
function messageWideAmount(message: ClauseMessage, lastZodiacEnd: number): SemanticEvidence | undefined {
  // With two amounts in the message there is no shared price, and each title must find its own.
  const amount = sole(positiveAmounts(message))
  const between = amount ? lyingWithin(message.tokens, lastZodiacEnd, amount.start) : []
  const marker = between.find(isPriceMarker)
  // 鼠牛 虎兔 01各10: the price of the number.
  if (!marker || between.some(isSelectionToken)) return undefined

  // 平二连肖鼠牛, 平三连肖虎兔龙, 各组10: over lines, the titles must be written as tiers of one order.
  const areTiers =
    SHARED_MARKERS.has(marker.raw.trim()) &&
    gameplayTokens(message).every(({ start }) =>
      tokenIndex(message.tokens)
        .endingAt(start)
        .some(({ kind, normalized }) => kind === '噪声' && normalized === 'ping-linked-prefix'),
    )
  // A shared price must not jump from one line to a title on another: 二连肖鼠牛 above 二连肖虎兔各10 leaves
  // the first title unpriced. Separated by commas on one line, both titles get the 10.
  return areTiers || !hasStrongGameplaySwitch(message) ? amount : undefined
}

const SHARED_MARKERS: ReadonlySet<string> = new Set(['各', '各组', '每组', '一组'])

/** A title stands on a line or in a sentence of its own. */
function hasStrongGameplaySwitch(message: ClauseMessage): boolean {
  const titles = gameplayTokens(message)
  // The slice drops the first title but the index still starts at 0, so titles[place] is the title
  // before the one being looked at.
  return titles.slice(1).some((title, place) => {
    const previous = titles[place]
    const between = message.sourceText.slice(previous?.end, title.start)
    return previous?.line !== title.line || semanticClauseBoundaryStrength(between) === 'strong'
  })
}

// One title with its runs

interface ReadBlock {
  readonly orders: readonly RunOrder[]
  /** Unread tokens that do no harm where they stand. */
  readonly trailing: Tokens
}

/**
 * Each step runs only if the one before gave a result, because prices need the range of the block
 * and orders need the prices.
 */
function readBlock(
  message: ClauseMessage,
  titled: TitledRuns,
  sharedAmount: SemanticEvidence | undefined,
): ReadBlock | undefined {
  const block = blockOf(message, titled)
  const prices = block && pricesOf(message, block, sharedAmount)
  const orders = prices && ordersOf(message, block, prices)
  return orders && { orders, trailing: [...prices.trailing.values()].flat() }
}

interface Block extends TitledRuns {
  readonly sourceRange: SourceRange
  /** 复式 on the line of the title, or of its only run: each run is a pool. */
  readonly modes: Tokens
}

function blockOf(message: ClauseMessage, titled: TitledRuns): Block | undefined {
  const { gameplay, runs, reach } = titled
  // Runs may stand before their title, so the start of the block is the smaller of the two
  // positions.
  const { start } = spanOf(runs.flat())
  // The block stops before a list of numbers with a price of its own; otherwise that price would
  // be taken for the last run.
  const end = followingPricedSelection(message, titled)?.start ?? reach
  // The line of the run counts only when there is a single run: 二连肖 on one line and 鼠牛虎复各10 on the
  // next is a pool, but with several runs the mark must be on the line of the title.
  const lines = new Set([gameplay.line, sole(runs)?.[0]?.line])
  const modes = systemModes(message).filter(
    (token) => lines.has(token.line) && token.end <= end && !isPricedBetween(message, token, gameplay),
  )
  const capability = executableCapability(gameplay.normalized)
  // A pool is read only if the play allows system combinations; if not, the title has no block and
  // the message is declined.
  const isPlayed = modes.length === 0 || capability?.grouping.allowedKinds.includes('system-combination')
  return capability && isPlayed
    ? { sourceRange: { start: Math.min(gameplay.start, start), end }, modes, ...titled }
    : undefined
}

const systemModes = oncePer(({ tokens }: ClauseMessage) => tokens.filter(isSystemMark))

/** 二连肖鼠牛10 01各5: the list behind the runs whose own price follows it. In 鼠牛，19 31各10 the 19 is part of it. */
function followingPricedSelection(message: ClauseMessage, { runs, reach }: TitledRuns): SemanticEvidence | undefined {
  const { sourceText, tokens } = message
  const business = businessTokens(message)
  const behind = lyingWithin(selectionTokens(message), endOf(runs.at(-1)), reach)
  // Looks for the first selection followed directly by a marker whose amount comes before any
  // further selection. In 19 31各10 the 19 fails, since 31 follows it, and the 31 gives index 1.
  const priced = behind.findIndex((selection) => {
    const marker = business[tokenIndex(business).placeOf(selection) + 1]
    if (marker?.kind !== '介词') return false
    const amount = tokenIndex(tokens).after(marker.end, '金额')
    return amount !== undefined && !lyingWithin(tokens, marker.end, amount.start).some(isSelectionToken)
  })
  const isParted = (place: number): boolean =>
    /[\r\n,，。；;]/u.test(sourceText.slice(behind[place - 1]?.end ?? endOf(runs.at(-1)), behind[place]?.start))
  // With 鼠牛，19 31各10 the comma parts 19 from the signs, so the list starts at 19. Without a
  // separator the priced selection itself is returned. If none is priced, the index is -1: the
  // slice is empty, the lookup gives undefined, and the block keeps its full reach.
  return behind.slice(0, priced + 1).find((_, place) => isParted(place)) ?? behind[priced]
}

/**
 * With noise, region and unit tokens left out, the next entry behind a selection is its marker
 * even when spaces or a unit stand between them.
 */
const businessTokens = oncePer(({ tokens }: ClauseMessage) =>
  tokens.filter(({ kind }) => kind !== '噪声' && kind !== '彩种' && kind !== '单位'),
)

const startOf = (run: ZodiacRun | undefined): number => run?.[0]?.start ?? 0
const endOf = (run: ZodiacRun | undefined): number => run?.at(-1)?.end ?? 0

/** How far the price of a run may stand from it. */
const reachOf = ({ runs, sourceRange: { end } }: Block, place: number): number => {
  // The stretch ends where the next run begins, so a price lies in the reach of one run at most;
  // the last run reaches to the end of the block.
  const next = runs[place + 1]
  return next ? startOf(next) : end
}

// Prices

interface BlockPrices {
  /** Of each run, where it has one. */
  readonly amounts: readonly (SemanticEvidence | undefined)[]
  /** Unread tokens that may stand behind an amount. */
  readonly trailing: ReadonlyMap<SemanticEvidence, Tokens>
}

/** Nothing when a run has two prices, or none has any. */
function pricesOf(
  message: ClauseMessage,
  block: Block,
  sharedAmount: SemanticEvidence | undefined,
): BlockPrices | undefined {
  const { start, end } = block.sourceRange
  const written = lyingWithin(amountTokens(message), start, end)
  const bare = block.runs.flatMap((_, place) => bareAmountOf(message, block, place) ?? [])
  const local = [...written, ...bare.map(({ amount }) => amount)]
  // The shared amount is a fallback. One price inside the block, written or bare, is enough to
  // keep it out.
  const amounts = amountsByRun(message, block, local.length === 0 && sharedAmount ? [sharedAmount] : local)
  if (!amounts?.some((amount) => amount !== undefined)) return undefined

  const trailing = new Map(bare.map(({ amount, trailing: behind }) => [amount, behind]))
  for (const amount of written) {
    const behind = lyingWithin(message.tokens, amount.end, end)
    // Where anything else follows, the amount gets no entry, and unread tokens there will make
    // withNumbersBehind decline the message.
    if (behind.every(isCapabilityTrailingDiagnostic)) trailing.set(amount, semanticCoverageBlockingTokens(behind))
  }
  return { amounts, trailing }
}

interface BareAmount {
  readonly amount: SemanticEvidence
  readonly trailing: Tokens
}

/** 二连肖鼠牛 100: a number that only its place makes an amount. */
function bareAmountOf(message: ClauseMessage, block: Block, place: number): BareAmount | undefined {
  const run = block.runs[place] ?? []
  const reach = reachOf(block, place)
  const behind = lyingWithin(message.tokens, endOf(run), reach)
  // A proper amount token in reach settles the price, so a plain number beside it is not read as a
  // second one.
  if (behind.some(({ kind }) => kind === '金额')) return undefined

  // The title may lie inside the stretch, when the runs precede it, or outside. The set keeps it
  // from being listed twice, and sorting restores the order of the text.
  const segment = new Set([block.gameplay, ...lyingWithin(message.tokens, startOf(run), reach)])
  const priced = explicitGameplayTerminalPricing([...segment].toSorted((a, b) => a.start - b.start))
  if (priced && behind.includes(priced.amount)) {
    const { amount } = priced
    const left = semanticCoverageBlockingTokens(lyingWithin(behind, amount.end, reach))
    return { amount, trailing: left.filter(isCapabilityTrailingDiagnostic) }
  }
  // Two candidate numbers on the line give no amount, and a number on a later line is not
  // considered.
  const number = sole(behind.filter((token) => isPositiveNumericToken(token) && token.line === run.at(-1)?.line))
  const isBeside =
    number !== undefined &&
    lyingWithin(behind, endOf(run), number.start).every(({ kind, raw }) => kind === '噪声' && SEPARATOR.test(raw))
  return isBeside ? { amount: number, trailing: [] } : undefined
}

const SEPARATOR = /^[\s,，、.。:：;；/\\\-=]*$/

function amountsByRun({ tokens }: ClauseMessage, block: Block, amounts: Tokens): BlockPrices['amounts'] | undefined {
  const { runs } = block
  const only = sole(amounts)
  // One amount before all runs or behind all of them prices every run, with or without a marker:
  // 二连肖鼠牛 above 虎兔10元 gives 10 to both.
  if (only && (only.end <= startOf(runs[0]) || only.start >= endOf(runs.at(-1)))) return runs.map(() => only)

  const own = runs.map((run, place) => lyingWithin(amounts, endOf(run), reachOf(block, place)))
  // Two prices behind one run, as in 鼠牛10元20元虎兔各30, leave no way to choose, so the block fails.
  if (own.some(({ length }) => length > 1)) return undefined

  // 鼠牛 虎兔各10: a marker carries the price back over the runs that have none.
  let carried: SemanticEvidence | undefined
  // Walks from the last run to the first. With 鼠牛, 虎兔10元, 鼠虎, 牛兔各20 the 20 is carried back to 鼠虎.
  // The 10 has no marker, so it clears the carried price, and 鼠牛 ends without one.
  const fromTheEnd = own.toReversed().map(([amount], place) => {
    if (!amount) return carried
    // The index counts from the end here, so it is turned back to find the run that the amount
    // follows.
    const run = runs[runs.length - 1 - place]
    carried = lyingWithin(tokens, endOf(run), amount.start).some(isDirectPriceMarker) ? amount : undefined
    return amount
  })
  return fromTheEnd.toReversed()
}

const isDirectPriceMarker = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && (hasKnowledgeOf(token, 'pricing.') || hasKnowledge(token, 'ontology.pricing.per-selection'))

// Orders

interface RunOrder extends GroupOrder {
  /** Why the order stays open. */
  readonly openCode?: SemanticScopeIssueCode
}

/** An order for each run; nothing when a price or a pool cannot be what it seems. */
function ordersOf(
  message: ClauseMessage,
  block: Block,
  { amounts, trailing }: BlockPrices,
): readonly RunOrder[] | undefined {
  const { runs, modes } = block
  // An empty list stands for a run that refuses to be read. flatMap drops it, and the length check
  // at the end then fails the whole block.
  const orders = runs.flatMap((run, place): RunOrder | readonly [] => {
    const amount = amounts[place]
    // A missing price is left open rather than refused, because pricesOf has already made sure
    // that another run of the title has one.
    if (!amount) return openOrder(message, block, run, 'missing-amount')
    // A price of zero refuses the block, as in 虎兔各0.
    if (!(decimalValue(amount.normalized) > 0)) return []

    // 鼠牛10虎兔每个号20: a price for single numbers says that the runs are no groups.
    const between = lyingWithin(message.tokens, endOf(run), amount.start)
    // This applies only when the run before it has a price too; a first run is never refused for
    // it.
    if (amounts[place - 1] && hasSemanticExplicitPerNumberPricingRelation(between)) return []

    if (isPlayable(block, run)) return pricedOrder(message, block, run, amount, trailing.get(amount) ?? [])
    // A pool of the wrong size refuses the block, while a plain run of the wrong size, such as 鼠牛虎
    // under 二连肖, stays open and keeps its amount as evidence.
    return modes.length > 0 ? [] : openOrder(message, block, run, 'unknown-business-surface', amount)
  })
  return orders.length < runs.length ? undefined : orders
}

/** A group of the size that the play asks for, or a pool that is larger. */
function isPlayable({ groupSize, modes }: Block, run: ZodiacRun): boolean {
  const isPool = modes.length > 0
  // A pool must exceed the group size, since one of equal size would yield a single group: 复鼠牛
  // fails under 二连肖, and 复鼠牛虎 passes with three signs. A repeated sign fails in both cases.
  const isSized = isPool ? run.length > groupSize : run.length === groupSize
  return isSized && areDistinct(run)
}

function pricedOrder(
  message: ClauseMessage,
  block: Block,
  run: ZodiacRun,
  amount: SemanticEvidence,
  trailing: Tokens,
): RunOrder {
  const { sourceText, tokens } = message
  const { gameplay, modes } = block
  // Markers are collected from the end of the previous amount, or from the start of the message if
  // there is none, so a marker that belongs to an earlier price is not claimed.
  const markersStart = tokenIndex(tokens).before(amount.start, '金额')?.end ?? 0
  const markers = lyingWithin(tokenIndex(tokens).ofKind('介词'), markersStart, amount.start)
  const unit = followingUnit(tokens, amount, sourceText.length)
  return {
    gameplay,
    selections: run,
    evidenceTokenIds: idsOf([gameplay, ...run, amount, ...markers, unit, modes[0], regionOf(message, block)]),
    ...(trailing.length > 0 && { residualRelationCandidateTokenIds: idsOf(trailing) }),
    price: {
      basis: modes.length > 0 ? 'per-generated-combination' : 'per-source-group',
      amount,
      unit,
      sourceRole: amount.kind === '金额' ? 'canonical-pricing-marker' : 'contextual-terminal-amount',
    },
  }
}

function openOrder(
  message: ClauseMessage,
  block: Block,
  run: ZodiacRun,
  openCode: SemanticScopeIssueCode,
  amount?: SemanticEvidence,
): RunOrder {
  const { gameplay } = block
  const evidenceTokenIds = idsOf([gameplay, ...run, amount, regionOf(message, block)])
  // The order has no price even if an amount was found; that amount survives only among the
  // evidence.
  return { gameplay, selections: run, evidenceTokenIds, price: undefined, openCode }
}

/**
 * The nearest region before the title counts, and only on the same line.
 */
const regionOf = ({ tokens }: ClauseMessage, { gameplay }: Block): SemanticEvidence | undefined =>
  tokenIndex(tokenIndex(tokens).onLine(gameplay.line)).before(gameplay.start, '彩种')

// The model

function modelOf(message: ClauseMessage, orders: readonly RunOrder[]): SemanticClauseScope {
  const model = groupOrders(FAMILY, message, orders)
  // Clauses and orders are matched by position, so groupOrders must return them in the order
  // given. The first run of a title keeps its binding and later runs of the same title inherit;
  // the first clause has no predecessor and is left unchanged.
  const clauses = model.clauses.map((clause, place) =>
    orders[place - 1]?.gameplay === orders[place]?.gameplay
      ? { ...clause, contextBindingSource: 'inherited-parent' as const }
      : clause,
  )
  const issues = clauses.flatMap((clause, place) => {
    const code = orders[place]?.openCode
    return code ? issueWithEach([clause], code) : []
  })
  return { ...model, clauses, issues }
}

/** Numbers that stand behind the last sign are an order of their own. Nothing when another unread token remains. */
function withNumbersBehind(
  message: ClauseMessage,
  build: ClauseBuilders,
  model: SemanticClauseScope,
  lastZodiacEnd: number,
  trailing: Tokens,
): SemanticClauseScope | undefined {
  const { sourceText, tokens } = message
  const owned = new Set(model.clauses.flatMap(({ evidenceTokenIds }) => evidenceTokenIds))
  const first = selectionTokens(message).find(
    (token) => token.start >= lastZodiacEnd && isNumberSource(token) && !owned.has(token.id),
  )
  // Without numbers behind the signs the start lies at infinity, so no token passes by position
  // and only the trailing ones are excused.
  const start = first?.start ?? Number.POSITIVE_INFINITY
  const isRead = (token: SemanticEvidence): boolean => token.start >= start || trailing.includes(token)
  if (!semanticCoverageBlockingTokens(tokens).every(isRead)) return undefined
  if (!first) return model

  const suffix = lyingWithin(tokens, start, sourceText.length)
  // A sign, a title, a region or a command in the suffix means it is no plain number order. The
  // groups are then returned without it, and its tokens stay unread.
  const isNumberOrder =
    suffix.filter(isSelectionToken).every(isNumberSource) && !suffix.some(({ kind }) => CONTEXT_KINDS.has(kind))
  return isNumberOrder ? withSuffix(message, build, model, start) : model
}

const CONTEXT_KINDS: ReadonlySet<string> = new Set(['玩法', '彩种', '撤销', '否定', '命令'])

/** What 特码 takes, but for signs. */
const isNumberSource = ({ kind }: SemanticEvidence): boolean => kind === '号码' || kind === '属性'

function withSuffix(
  message: ClauseMessage,
  build: ClauseBuilders,
  model: SemanticClauseScope,
  start: number,
): SemanticClauseScope {
  const stretch = cut(message, { start, end: message.sourceText.length })
  // The suffix is built on its own cut, where positions begin at 0. The offset moves them back
  // into the whole message: a suffix that starts at 14 gets a range from 14.
  const suffix = adoptNestedModel(build.base(stretch), {
    offset: start,
    parentScopeId: model.parentScopeId,
    clauseId: (_, place) => `${FAMILY}-suffix-clause-${place + 1}`,
    bindingId: (_, place) => `${FAMILY}-suffix-pricing-${place + 1}`,
  })
  // If the builder finds no order in the suffix, the groups stand alone.
  if (suffix.clauses.length === 0) return model

  // The suffix has its own price and does not depend on the title before it, so its clauses are
  // marked as a strong break with local context.
  const clauses = suffix.clauses.map((clause) => ({
    ...clause,
    boundaryStrength: 'strong' as const,
    contextBindingSource: 'explicit-local' as const,
  }))
  const whole = withOrdersBehind(model, { ...suffix, clauses })
  const { parentGrouping } = whole
  // The grouping must name the suffix clauses as well, so its children are set again from the
  // joined scope.
  return parentGrouping
    ? { ...whole, parentGrouping: { ...parentGrouping, childClauseIds: whole.childScopeIds } }
    : whole
}
