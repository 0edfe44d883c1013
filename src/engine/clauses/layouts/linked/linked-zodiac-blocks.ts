import { hasKnowledge, hasKnowledgeOf, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { matchedSemanticGroupRanges } from '../../../evidence/roles/bracket-groups'
import { isPositiveNumericToken, semanticCoverageBlockingTokens } from '../../../evidence/roles/coverage'
import { isPositiveAmount } from '../../../evidence/roles/coverage-diagnostics'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../../evidence/token-index'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { validateSemanticCapabilitySelectionCount } from '../../../gameplay/gameplay-capabilities'
import { semanticClauseBoundaryStrength } from '../../../language/language-ontology'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import { executableCapability } from '../../../terms/pricing-aliases'
import { type ClauseBuilders, type ClauseMessage, type ClauseRecogniser, cut } from '../../clause-message'
import {
  createBlockingIssue,
  createClauseScope,
  type SemanticClauseScope,
  type SemanticScopeIssueCode,
} from '../../clause-scope'
import { isCapabilityTrailingDiagnostic, sole } from '../../facts/clause-primitives'
import {
  followingUnit,
  hasClosedLocalSelectionBlockAfterExplicitRegionSwitch,
  sourceRange,
  tokensWithin,
} from '../../facts/clause-tokens'
import { amountTokens, gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { linkedZodiacCount, relationSelectionKind } from '../../facts/selection-rules'
import { explicitGameplayTerminalPricing } from '../../facts/terminal-pricing'
import { adoptNestedModel } from '../../nested-models'
import { areDistinct, idsOf } from '../pools/shared-system-pool'
import {
  type GroupOrder,
  groupOrders,
  isSystemMode,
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
  if (titles.length === 0 || !lastZodiac || joinsAttributesBehindPrice(message)) return undefined
  if (hasClosedLocalSelectionBlockAfterExplicitRegionSwitch(sourceText, tokens)) return undefined

  const sharedAmount = messageWideAmount(message, lastZodiac.end)
  const orders: RunOrder[] = []
  const trailing: SemanticEvidence[] = []
  for (const titled of titledZodiacRuns(message, titles) ?? []) {
    const block = blockOf(message, titled)
    const prices = block && pricesOf(message, block, sharedAmount)
    const ordersOfBlock = prices && ordersOf(message, block, prices)
    if (!ordersOfBlock) return undefined
    orders.push(...ordersOfBlock)
    trailing.push(...[...prices.trailing.values()].flat())
  }
  const hasSystem = tokens.some(isSystemMode)
  if (orders.length < (titles.length === 1 && !hasSystem ? 2 : 1)) return undefined

  const model = modelOf(message, orders)
  if (titles.length === 1 && orders[0]?.isOnlyRun && orders[0].openCode === 'unknown-business-surface') {
    return withoutPrices(model)
  }
  return withNumbersBehind(message, build, model, lastZodiac.end, trailing)
}

const FAMILY = 'semantic-linked-business'

// What the message says before its blocks are read

/** 二连肖 10鼠牛和红波: a sign behind its price, joined to an attribute, is no linked group. */
function joinsAttributesBehindPrice(message: ClauseMessage): boolean {
  const { tokens, terms } = message
  const titleEnd = gameplayTokens(message)[0]?.end ?? 0
  const price = positiveAmounts(message).find(({ start }) => start >= titleEnd)
  const zodiac = price && tokenIndex(tokens).after(price.end, '生肖')
  return terms.some(
    (term) =>
      term.concept === 'selection.parallel-operator' &&
      term.canonicalValue === 'parallel-union' &&
      zodiac !== undefined &&
      zodiac.end <= term.sourceRange.start &&
      tokenIndex(tokens).after(term.sourceRange.end, '属性') !== undefined,
  )
}

/** The only amount, where it stands behind all signs and may price every title. */
function messageWideAmount(message: ClauseMessage, lastZodiacEnd: number): SemanticEvidence | undefined {
  const amount = sole(positiveAmounts(message))
  const marker = amount && tokensWithin(message.tokens, lastZodiacEnd, amount.start).find(isPriceMarker)
  if (!marker) return undefined

  // 平二连肖鼠牛, 平三连肖虎兔龙, 各组10: over lines, the titles must be written as tiers of one order.
  const areTiers =
    SHARED_MARKERS.has(marker.raw.trim()) &&
    gameplayTokens(message).every(({ start }) =>
      tokenIndex(message.tokens)
        .endingAt(start)
        .some(({ kind, normalized }) => kind === '噪声' && normalized === 'ping-linked-prefix'),
    )
  return areTiers || !hasStrongGameplaySwitch(message) ? amount : undefined
}

const isPriceMarker = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && (hasKnowledgeOf(token, 'pricing.') || hasKnowledgeOf(token, 'ontology.pricing.'))

const SHARED_MARKERS: ReadonlySet<string> = new Set(['各', '各组', '每组', '一组'])

/** A title stands on a line or in a sentence of its own. */
function hasStrongGameplaySwitch(message: ClauseMessage): boolean {
  const titles = gameplayTokens(message)
  return titles.slice(1).some((title, place) => {
    const previous = titles[place]
    const between = message.sourceText.slice(previous?.end, title.start)
    return previous?.line !== title.line || semanticClauseBoundaryStrength(between) === 'strong'
  })
}

// One title with its runs

interface Block extends TitledRuns {
  readonly capability: GameplayCapability
  readonly sourceRange: SourceRange
  /** 复式 on the line of the title: each run is a pool. */
  readonly modes: readonly SemanticEvidence[]
}

function blockOf(message: ClauseMessage, titled: TitledRuns): Block | undefined {
  const { gameplay, runs, reach } = titled
  const { start } = sourceRange(runs.flat(), 0, 0)
  const end = followingPricedSelection(message, titled)?.start ?? reach
  const modes = tokenIndex(message.tokens)
    .onLine(gameplay.line)
    .filter((token) => isSystemMode(token) && token.end <= end)
  const capability = executableCapability(gameplay.normalized)
  const isPlayed = modes.length === 0 || capability?.grouping.allowedKinds.includes('system-combination')
  return capability && isPlayed
    ? { ...titled, capability, sourceRange: { start: Math.min(gameplay.start, start), end }, modes }
    : undefined
}

/** 二连肖鼠牛10 01各5: a selection behind the runs whose own price follows it. */
function followingPricedSelection(
  message: ClauseMessage,
  { runs, reach }: TitledRuns,
): SemanticEvidence | undefined {
  const { tokens } = message
  const business = businessTokens(message)
  return tokensWithin(selectionTokens(message), endOf(runs.at(-1)), reach).find((selection) => {
    const marker = business[tokenIndex(business).placeOf(selection) + 1]
    if (marker?.kind !== '介词') return false
    const amount = tokenIndex(tokens).after(marker.end, '金额')
    return amount !== undefined && !tokensWithin(tokens, marker.end, amount.start).some(isSelectionToken)
  })
}

const businessTokens = oncePer(({ tokens }: ClauseMessage) =>
  tokens.filter(({ kind }) => kind !== '噪声' && kind !== '彩种' && kind !== '单位'),
)

const startOf = (run: ZodiacRun | undefined): number => run?.[0]?.start ?? 0
const endOf = (run: ZodiacRun | undefined): number => run?.at(-1)?.end ?? 0

/** How far the price of a run may stand from it. */
const reachOf = ({ runs, sourceRange: { end } }: Block, place: number): number => {
  const next = runs[place + 1]
  return next ? startOf(next) : end
}

// Prices

type Trailing = ReadonlyMap<SemanticEvidence, readonly SemanticEvidence[]>

interface BlockPrices {
  /** Of each run, where it has one. */
  readonly amounts: readonly (SemanticEvidence | undefined)[]
  /** Unread tokens that may stand behind an amount. */
  readonly trailing: Trailing
}

/** Nothing when a run has two prices, or none has any. */
function pricesOf(message: ClauseMessage, block: Block, sharedAmount?: SemanticEvidence): BlockPrices | undefined {
  const { start, end } = block.sourceRange
  const written = tokensWithin(amountTokens(message), start, end)
  const bare = block.runs.flatMap((_, place) => bareAmountOf(message, block, place) ?? [])
  const local = [...written, ...bare.map(({ amount }) => amount)]
  const amounts = amountsByRun(message, block, local.length === 0 && sharedAmount ? [sharedAmount] : local)
  if (!amounts?.some((amount) => amount !== undefined)) return undefined

  const trailing = new Map(bare.map(({ amount, trailing: behind }) => [amount, behind]))
  for (const amount of written) {
    const behind = tokensWithin(message.tokens, amount.end, end)
    if (behind.every(isCapabilityTrailingDiagnostic)) trailing.set(amount, semanticCoverageBlockingTokens(behind))
  }
  return { amounts, trailing }
}

interface BareAmount {
  readonly amount: SemanticEvidence
  readonly trailing: readonly SemanticEvidence[]
}

/** 二连肖鼠牛 100: a number that only its place makes an amount. */
function bareAmountOf(message: ClauseMessage, block: Block, place: number): BareAmount | undefined {
  const run = block.runs[place] ?? []
  const reach = reachOf(block, place)
  const behind = tokensWithin(message.tokens, endOf(run), reach)
  if (behind.some(({ kind }) => kind === '金额')) return undefined

  const segment = new Set([block.gameplay, ...tokensWithin(message.tokens, startOf(run), reach)])
  const priced = explicitGameplayTerminalPricing([...segment].toSorted((a, b) => a.start - b.start))
  if (priced && behind.includes(priced.amount)) {
    const { amount } = priced
    const left = semanticCoverageBlockingTokens(tokensWithin(behind, amount.end, reach))
    return { amount, trailing: left.filter(isCapabilityTrailingDiagnostic) }
  }
  const number = sole(behind.filter((token) => isPositiveNumericToken(token) && token.line === run.at(-1)?.line))
  const isBeside =
    number !== undefined &&
    tokensWithin(behind, endOf(run), number.start).every(({ kind, raw }) => kind === '噪声' && SEPARATOR.test(raw))
  return isBeside ? { amount: number, trailing: [] } : undefined
}

const SEPARATOR = /^[\s,，、.。:：;；/\\\-=]*$/

function amountsByRun(
  { tokens }: ClauseMessage,
  block: Block,
  amounts: readonly SemanticEvidence[],
): BlockPrices['amounts'] | undefined {
  const { runs } = block
  const only = sole(amounts)
  if (only && (only.end <= startOf(runs[0]) || only.start >= endOf(runs.at(-1)))) return runs.map(() => only)

  const own = runs.map((run, place) => tokensWithin(amounts, endOf(run), reachOf(block, place)))
  if (own.some(({ length }) => length > 1)) return undefined

  // 鼠牛 虎兔各10: a marker carries the price back over the runs that have none.
  let carried: SemanticEvidence | undefined
  const fromTheEnd = own.toReversed().map(([amount], place) => {
    if (!amount) return carried
    const run = runs[runs.length - 1 - place]
    carried = tokensWithin(tokens, endOf(run), amount.start).some(isDirectPriceMarker) ? amount : undefined
    return amount
  })
  return fromTheEnd.toReversed()
}

const isDirectPriceMarker = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && (hasKnowledgeOf(token, 'pricing.') || hasKnowledge(token, 'ontology.pricing.per-selection'))

// Orders

interface RunOrder extends GroupOrder {
  readonly isFirstOfTitle: boolean
  /** The title has no other run. */
  readonly isOnlyRun: boolean
  /** Why the order stays open. */
  readonly openCode?: SemanticScopeIssueCode
}

/** Nothing when a price or a pool cannot be what it seems. */
function ordersOf(
  message: ClauseMessage,
  block: Block,
  { amounts, trailing }: BlockPrices,
): readonly RunOrder[] | undefined {
  const { tokens } = message
  const { gameplay, runs, writtenRuns, modes } = block
  const region = tokenIndex(tokenIndex(tokens).onLine(gameplay.line)).before(gameplay.start, '彩种')
  const orders: RunOrder[] = []
  for (const [place, run] of runs.entries()) {
    const amount = amounts[place]
    const order = {
      gameplay,
      selections: run,
      price: undefined,
      isFirstOfTitle: place === 0,
      isOnlyRun: place === 0 && writtenRuns.length === 1,
    }
    if (!amount) {
      const open: RunOrder = {
        ...order,
        evidenceTokenIds: idsOf([gameplay, ...run, region]),
        openCode: 'missing-amount',
      }
      const last = orders.at(-1)
      if (last && !last.price && isInBrackets(message, last.selections) && isInBrackets(message, run)) {
        orders.splice(-1, 1, joined(last, open))
      } else {
        orders.push(open)
      }
      continue
    }

    const isPricedByNumber =
      amounts[place - 1] !== undefined &&
      hasSemanticExplicitPerNumberPricingRelation(tokensWithin(tokens, endOf(run), amount.start))
    const isGroup = isPlayableGroup(block, run)
    const isPriced = isPositiveAmount(amount) || isPositiveNumericToken(amount)
    if (isPricedByNumber || !isPriced || (!isGroup && modes.length > 0)) return undefined
    if (!isGroup) {
      const evidenceTokenIds = idsOf([gameplay, ...run, amount, region])
      orders.push({ ...order, evidenceTokenIds, openCode: 'unknown-business-surface' })
      continue
    }

    const unit = followingUnit(tokens, amount, message.sourceText.length)
    const left = trailing.get(amount) ?? []
    orders.push({
      ...order,
      evidenceTokenIds: idsOf([gameplay, ...run, amount, ...markersOf(message, amount), unit, modes[0], region]),
      ...(left.length > 0 && { residualRelationCandidateTokenIds: idsOf(left) }),
      price: {
        basis: modes.length > 0 ? 'per-generated-combination' : 'per-source-group',
        amount,
        unit,
        sourceRole: amount.kind === '金额' ? 'canonical-pricing-marker' : 'contextual-terminal-amount',
      },
    })
  }
  return orders
}
