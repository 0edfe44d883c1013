/*
 * Decides whether a stored order could be settled, and as which play. The order is read as a
 * record whose members may be anything; its state, draw, play, selections and amounts are tested
 * in turn, and the first failure gives the reason. The settled play then picks a function from a
 * table that checks the selections and counts the stakes, and the total has to cover that count
 * times the price. The checks raise their refusals as errors, which are caught here and handed
 * back as reasons. Where groups have different odds, the total must match exactly.
 */
import { canonicalPlayName } from '../../gameplay/play-names'
import { DRAWS } from '../../language/draws'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import { isZodiac } from '../../numbers/zodiac-table'
import { deriveGeneratedCombinationBetTypes } from '../../readings/projection/grouped-items'
import type { SemanticOrder, SourceSelectionSemantics } from '../../recognition/session-records'
import {
  groupOf,
  normalizeNumber,
  requireDistinctNumbers,
  requireDistinctTails,
  requireDistinctZodiacs,
  requireNumbers,
  type SelectionCheck,
} from './selection-checks'

/** Whether an order could be settled. */

type FormalSettlementEligibility =
  | { readonly eligible: true; readonly betType: string }
  | { readonly eligible: false; readonly betType: string; readonly reason: string }

/** Takes anything: stored orders may be damaged. */
export function evaluateFormalOrderSettlementEligibility(order: unknown): FormalSettlementEligibility {
  // From here on each member may be missing or of a wrong type, so none is used before it is
  // tested.
  const record = recordOf(order)
  const { status, warnings, errors, region, amountPerSelection: amount, totalAmount: total } = record
  const writtenPlay = typeof record.betType === 'string' ? record.betType.trim() : ''
  // Worked out before the first test, because refusals carry the settled play too.
  const betType = formalSettlementBetType(record)
  const refused = (reason: string): FormalSettlementEligibility => ({ eligible: false, betType, reason })

  // A missing list of warnings or errors is not an empty one, so an order without them is refused
  // as well.
  if (status !== '已识别' || !isEmptyList(warnings) || !isEmptyList(errors)) {
    return refused('订单仍含待确认、警告或识别错误')
  }
  if (!DRAWS.some((draw) => draw === region)) return refused('订单彩种尚未确认')
  if (!writtenPlay) return refused('订单缺少玩法')

  const selections = writtenTexts(record.selections)
  if (!selections?.length) return refused('订单缺少有效选择内容')
  if (!isPositive(amount) || !isPositive(total)) return refused('订单缺少有效金额')

  // Has to come before the table is asked: these plays have no row there and would otherwise be
  // told that they are not supported, instead of how to write the bet.
  if (FORMAL_SETTLEMENT_SPECIAL_PROPERTY_PLAYS.has(betType)) {
    const reason = `“${writtenPlay}”是输入属性，必须先展开为具体特码号码；整包玩法请使用对应的“包”玩法`
    return refused(reason)
  }
  const countStakes = STAKE_COUNTS.get(betType)
  if (!countStakes) return refused(`“${writtenPlay}”暂不支持兑奖`)

  // Checks of selections, combinations and odds categories all speak by raising, so both the count
  // and the question about split odds belong inside.
  try {
    const stakeCount = countStakes({ order: record, play: betType, selections })
    const covered = stakeCount * amount
    // More than enough is accepted: 特码 on three numbers at 10 needs 30, and 40 passes. If the
    // product overflows, amountsEqual would hold, as its tolerance becomes infinite too; the
    // finite test stops that.
    const isCovered = Number.isFinite(covered) && (total >= covered || amountsEqual(total, covered))
    if (!isCovered) {
      return refused(`${betType}订单总额不足以覆盖${stakeCount}项（组）可能中奖投注`)
    }
    // Too much is refused here as well: 三连肖 with four groups at 10 takes 40, and with 50 nobody
    // could tell which odds the other 10 belongs to.
    if (isPricedByCombination(record, betType) && !amountsEqual(total, covered)) {
      return refused(`${betType}复式总额无法唯一分配到逐组赔率类别`)
    }
  } catch (error) {
    // The message goes to the user as it is; the general sentence stands in for an error that has
    // none.
    const told = error instanceof Error ? error.message : ''
    return refused(told || '订单结构不具备正式兑奖能力')
  }
  return { eligible: true, betType }
}

/** How the stakes of each play are checked and counted. What does not stand here cannot be settled. */
// biome-ignore format: a table
const STAKE_COUNTS: ReadonlyMap<string, StakeCount> = new Map([
  ...plays('特码 特码双数', eachAlone(requireDistinctNumbers)),
  ...plays('平码', eachOfList(requireNumbers)),
  ...plays('正码特', eachOfList(requireDistinctNumbers)),
  ...plays('特串', eachCombination(groupOf(requireDistinctNumbers, '号码', '该玩法'))),
  ...plays('二中二 三中三 三中二 三中二全中', eachCombination(groupOf(requireDistinctNumbers, '号码'))),
  ...plays('五不中 六不中 七不中 八不中 九不中 十不中 十一不中 十二不中', wholeList(groupOf(requireDistinctNumbers, '号码'))),

  ...plays('平特 平特带主肖 特肖 特肖带主肖', eachOfList(requireDistinctZodiacs)),
  ...plays('六肖中特', wholeList(groupOf(requireDistinctZodiacs, '生肖'))),
  ...plays('二连肖 三连肖 四连肖 五连肖', eachCombination(groupOf(requireDistinctZodiacs, '生肖'))),
  ...plays('二连肖带主肖 三连肖带主肖 四连肖带主肖 五连肖带主肖', eachCombination(groupOf(requireDistinctZodiacs, '生肖'))),

  ...plays('平尾 平尾零尾', eachAlone(requireDistinctTails)),
  ...plays('连尾 三连尾 四连尾 五连尾', eachCombination(groupOf(requireDistinctTails, '尾数'))),
  ...plays('二连尾带零尾 三连尾带零尾 四连尾带零尾 五连尾带零尾', eachCombination(groupOf(requireDistinctTails, '尾数'))),

  ...plays('波色', eachColour),
  ...plays('包红波 包绿波 包蓝波', packageStake),
  ...plays('包单数 包双数 包大数 包小数 包合单 包合双', packageStake),
  ...plays('包红单 包红双 包红大 包红小 包绿单 包绿双 包绿大 包绿小 包蓝单 包蓝双 包蓝大 包蓝小', packageStake),
  // Old orders carry the half-waves under these names.
  ...plays('半波红单 半波红双 半波红大 半波红小 半波绿单 半波绿双 半波绿大 半波绿小', packageStake),
  ...plays('半波蓝单 半波蓝双 半波蓝大 半波蓝小', packageStake),
])

/** Plays that can stand in a message but are settled number by number. 特码双数 is settled like 特码. */
const FORMAL_SETTLEMENT_SPECIAL_PROPERTY_PLAYS: ReadonlySet<string> = new Set([
  '特码单数',
  '特码大数',
  '特码小数',
  '特码合单',
  '特码合双',
])

/** The play that an order is settled as: 特码 for 号码 and for 家肖 told in numbers, 特肖 for 特码 on signs. */
export function formalSettlementBetType(order: unknown): string {
  const record = recordOf(order)
  const play = canonicalPlayName(typeof record.betType === 'string' ? record.betType : '')
  // The table of stakes has a row for 连尾 but none for 二连尾.
  const settled = play === '二连尾' ? '连尾' : play
  const selections = textsOf(record.selections)
  // Tests with every hold on an empty list, so without this 特码 with no selections could turn into
  // 特肖.
  if (!selections.length) return settled

  const semantics = sourceSelectionSemantics(record)
  // Signs alone are not enough; the order must also say that signs were meant. Otherwise 特码 on 马
  // stays 特码 and fails as no number.
  if (settled === '特码' && semantics.kind === 'zodiac' && selections.every(isZodiac)) return '特肖'

  // One selection that is no number from 1 to 49, or a price that is not a number, keeps the play
  // as it was.
  const arePricedNumbers =
    typeof record.amountPerSelection === 'number' && selections.every((selection) => normalizeNumber(selection))
  if (!arePricedNumbers) return settled
  // 波色 on 01 03 becomes 特码, while 波色 on 红 绿 has not come this far.
  return CONCRETE_SPECIAL_NUMBER_PLAYS.has(settled) || areNumbersOfAttribute(play, selections, semantics)
    ? '特码'
    : settled
}

/** 家肖各10: the selections are already the numbers of the attribute, which only names them. */
function areNumbersOfAttribute(play: string, selections: readonly string[], semantics: SemanticsRecord): boolean {
  // Any other grouping or pricing makes the numbers a list of their own, and the play keeps its
  // name.
  const { kind, groupingKind, pricingTarget, pricingBasis } = semantics
  const isPricedByNumber =
    kind === 'attribute' &&
    groupingKind === 'single-selection-list' &&
    pricingTarget === 'selection-items' &&
    pricingBasis === 'per-selection'
  if (!isPricedByNumber) return false

  // The comparison walks through the numbers of the registry, so without the count a longer list
  // that begins with them would pass. Texts are compared place by place, and the same numbers in
  // another order do not match.
  const attribute = resolveAttributeFromRegistry(play)
  return (
    attribute.ok &&
    attribute.expandedValues.length === selections.length &&
    attribute.expandedValues.every((number, index) => number === selections[index])
  )
}

/**
 * These become 特码 once all selections are numbers. 号码 has no row among the stakes and depends on
 * it; 波色 and 特码双数 reach their own rows only when told in something else.
 */
const CONCRETE_SPECIAL_NUMBER_PLAYS: ReadonlySet<string> = new Set([
  '号码',
  '特码',
  '特码单数',
  '特码双数',
  '特码大数',
  '特码小数',
  '特码合单',
  '特码合双',
  '波色',
])

/** Equal but for what binary fractions add. */
export function amountsEqual(left: number, right: number): boolean {
  // 0.1 times 3 misses 0.3 by about 6e-17, and about 3.6e-15 is allowed. The allowance grows with
  // the amounts, as rounding does, and the 1 keeps it from shrinking for small ones. A missing
  // cent stays far outside it for ordinary sums.
  return Math.abs(left - right) <= 16 * Number.EPSILON * Math.max(1, Math.abs(left), Math.abs(right))
}

// Stakes

interface Bet {
  /**
   * The order is still unchecked, whereas the play is the settled one and the selections hold no
   * blank text.
   */
  readonly order: OrderRecord
  readonly play: string
  readonly selections: readonly string[]
}

/** How many stakes of a bet can win. Raises what is wrong with its structure. */
type StakeCount = (bet: Bet) => number

/**
 * The names have to be written as the settled play spells them, with one blank between, since the
 * lookup is by exact text. For a name given twice the later row would win.
 */
function plays(names: string, countStakes: StakeCount): (readonly [string, StakeCount])[] {
  return names.split(' ').map((name) => [name, countStakes])
}

/**
 * The check sees one selection at a time, so it cannot object to repeats: 特码 05 05 is two stakes.
 */
function eachAlone(check: SelectionCheck): StakeCount {
  return ({ play, selections }) => {
    for (const selection of selections) check(play, [selection])
    return selections.length
  }
}

/**
 * The check sees the list at once, so it decides about repeats: 正码特 05 05 is refused, 平码 05 05 is
 * two stakes.
 */
function eachOfList(check: SelectionCheck): StakeCount {
  return ({ play, selections }) => {
    check(play, selections)
    return selections.length
  }
}

/**
 * The selections make one stake together: 五不中 on five numbers at 10 needs 10, not 50.
 */
function wholeList(check: SelectionCheck): StakeCount {
  return ({ play, selections }) => {
    check(play, selections)
    return 1
  }
}

/**
 * Three pairs of 二中二 are three stakes. One bad group refuses the whole order, as the check raises.
 */
function eachCombination(check: SelectionCheck): StakeCount {
  return (bet) => {
    const combinations = validatedCombinations(bet)
    for (const combination of combinations) check(bet.play, combination)
    return combinations.length
  }
}

function eachColour({ selections }: Bet): number {
  if (selections.every((colour) => ['红', '绿', '蓝'].includes(colour))) return selections.length
  throw new Error('波色订单选择项必须是红、绿、蓝')
}

/** A package is one stake, and its name says all. */
function packageStake(): number {
  // The selections are not looked at, so a package costs its price once whatever they hold.
  return 1
}

// Combinations

/** What 复式 and 胆拖 made of the selections, else the selections as the only combination. */
function validatedCombinations({ order, play, selections }: Bet): readonly (readonly string[])[] {
  // An empty list of generated groups counts like none, and the selections then have to form a
  // full group by themselves.
  const generated = normalizedGeneratedCombinations(order)
  const combinations = generated?.length ? generated : [selections]
  // The count may be left out, but one that is there must agree exactly: 3 beside four groups is
  // refused, and so is a count written as text.
  const { combinationCount } = order
  if (combinationCount !== undefined && combinationCount !== combinations.length) {
    throw new Error(`${play}组合数量与已生成组合不一致`)
  }

  const betTypes = normalizedGeneratedBetTypes(order)
  // One play for each group, in the same order, or undefined where the derivation gives none; each
  // group is then expected to be the play itself.
  const expected = deriveGeneratedCombinationBetTypes(play, combinations)
  const isExpected = (betType: string, index: number) =>
    canonicalPlayName(betType) === canonicalPlayName(expected?.[index] ?? play)
  // The lengths are compared first, because a list that is too short could otherwise pass with the
  // few entries it has. Both names are made canonical, so an alias is no mismatch.
  if (betTypes && !(betTypes.length === combinations.length && betTypes.every(isExpected))) {
    throw new Error(`${play}复式组合赔率类别不一致`)
  }
  // A single group may go without its category; with several, the order itself must say which odds
  // each one has.
  if (expected && combinations.length > 1 && !betTypes) throw new Error(`${play}复式缺少逐组赔率类别`)
  return combinations
}

/** 三连肖复式: main zodiac and tail 0 have odds of their own, so the total must be split without a rest. */
function isPricedByCombination(order: OrderRecord, play: string): boolean {
  // Asked without any groups, the derivation just tells whether the play has categories by group.
  // An order without generated groups is one stake and may have a total above its price.
  return deriveGeneratedCombinationBetTypes(play, []) !== undefined && !!normalizedGeneratedCombinations(order)?.length
}

function normalizedGeneratedCombinations({
  generatedCombinations: combinations,
}: OrderRecord): readonly (readonly string[])[] | undefined {
  if (combinations === undefined) return undefined
  // The outer list may be empty, but no group in it may be: [] passes and [[]] is refused.
  if (Array.isArray(combinations) && combinations.every((texts) => writtenTexts(texts)?.length)) return combinations
  throw new Error('复式生成组合格式无效')
}

function normalizedGeneratedBetTypes({
  generatedCombinationBetTypes: betTypes,
}: OrderRecord): readonly string[] | undefined {
  // Undefined means that no categories were stored. Anything else that is not a list of written
  // texts, null included, is refused and not taken for missing.
  const texts = writtenTexts(betTypes)
  if (betTypes === undefined || texts) return texts
  throw new Error('复式组合赔率类别格式无效')
}

// Members of an order that may be anything

type OrderRecord = { readonly [Member in keyof SemanticOrder | 'sourceOrderSnapshot']?: unknown }
type SemanticsRecord = { readonly [Member in keyof SourceSelectionSemantics]?: unknown }

type AnyRecord = OrderRecord & SemanticsRecord

/**
 * Vouches for an object and for none of its members. Lists are objects too and have to be shut out
 * by name.
 */
const isRecord = (value: unknown): value is AnyRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * The empty record lets members be taken out of null or a text without an error; they are then
 * undefined.
 */
const recordOf = (value: unknown): AnyRecord => (isRecord(value) ? value : {})

/** Old orders carry them in a copy of the order that they were made from. */
const sourceSelectionSemantics = ({
  sourceSelectionSemantics: own,
  sourceOrderSnapshot,
}: OrderRecord): SemanticsRecord =>
  isRecord(own) ? own : recordOf(recordOf(sourceOrderSnapshot).sourceSelectionSemantics)

/**
 * Lenient, for choosing the play: from 01 and the number 5 it keeps 01, where writtenTexts gives
 * up the whole list.
 */
const textsOf = (value: unknown): readonly string[] =>
  Array.isArray(value) ? value.filter((entry) => typeof entry === 'string') : []

/** A list of texts, none of them blank. */
function writtenTexts(value: unknown): readonly string[] | undefined {
  // Trimming serves the test alone; the texts are handed on with their blanks.
  const isWritten = (entry: unknown) => typeof entry === 'string' && entry.trim() !== ''
  return Array.isArray(value) && value.every(isWritten) ? value : undefined
}

const isEmptyList = (value: unknown): boolean => Array.isArray(value) && value.length === 0

/**
 * Number.isFinite converts nothing, so the text 10 is refused, as are NaN and infinity.
 */
const isPositive = (value: unknown): value is number => Number.isFinite(value) && Number(value) > 0
