import { sameAmount } from '../facts/amounts'
import { canonicalOrderPlay, ZODIACS } from '../facts/order-plays'
import type { RecognisedOrder } from '../records/order-records'

/** Why the selections of a play without combinations cannot stand. */
export function singlePlayFactIssue(order: RecognisedOrder): string | null {
  if (holdsCombinations(order)) return '非组合玩法含有冲突组合事实'

  const values = order.selections.map((value) => value.trim())
  // 包红波 says by its name what is bought; its selections may be called anything.
  const rule = RULES.get(canonicalOrderPlay(order.gameplay))
  if (rule && !rule.allows(values)) return rule.reason

  const stakes = rule?.isPaidPerValue ? values.length : 1
  return coversStakes(order, stakes) ? null : '订单总额不足以覆盖可能中奖投注'
}

/** The order itself may be written down as its only combination. */
function holdsCombinations(order: RecognisedOrder): boolean {
  const { selections, generatedCombinations, generatedCombinationBetTypes, banker, drag } = order
  const combinations = JSON.stringify(generatedCombinations ?? [])
  return (
    (combinations !== '[]' && combinations !== JSON.stringify([selections])) ||
    [generatedCombinationBetTypes, banker, drag].some((list) => JSON.stringify(list ?? []) !== '[]')
  )
}

/** Everything that can win must have been paid for. */
function coversStakes({ amount, totalAmount }: RecognisedOrder, stakes: number): boolean {
  const total = Number(totalAmount)
  const covered = stakes * Number(amount)
  return Number.isFinite(covered) && (total >= covered || sameAmount(total, covered))
}

interface SelectionRule {
  readonly allows: (values: readonly string[]) => boolean
  readonly reason: string
  /** Each value is a stake of its own; else all together are one. */
  readonly isPaidPerValue?: true
}

const zodiacs: SelectionRule = {
  allows: (values) => values.every(isZodiac) && areDistinct(values),
  reason: '生肖选择项必须是十二生肖中的不重复值',
  isPaidPerValue: true,
}

const sixZodiacs: SelectionRule = {
  allows: (values) => values.length === 6 && zodiacs.allows(values),
  reason: '六肖中特必须选择六个不重复生肖',
}

const tails: SelectionRule = {
  allows: (values) => values.every((value) => /^\d$/.test(value)),
  reason: '尾数选择项必须是0至9',
  isPaidPerValue: true,
}

const numbers: SelectionRule = {
  allows: (values) => values.every((value) => playedNumber(value) !== undefined),
  reason: '选择号码必须在01至49范围内',
  isPaidPerValue: true,
}

const coloursOrNumbers: SelectionRule = {
  ...numbers,
  allows: (values) => values.every((value) => /^[红绿蓝]$/.test(value)) || numbers.allows(values),
}

const distinctNumbers: SelectionRule = {
  allows: (values) => numbers.allows(values) && areDistinct(values.map(playedNumber)),
  reason: '选择号码必须是01至49范围内的不重复号码',
  isPaidPerValue: true,
}

const missedNumbers = (count: number): SelectionRule => ({
  allows: (values) => values.length === count && distinctNumbers.allows(values),
  reason: '不中选择号码的范围、数量或唯一性不合法',
})

// biome-ignore format: a table
const RULES: ReadonlyMap<string, SelectionRule> = new Map([
  ['特肖', zodiacs], ['特肖带主肖', zodiacs],
  ['平特', zodiacs], ['平特带主肖', zodiacs], ['平特一肖', zodiacs], ['平特一肖带主肖', zodiacs],
  ['六肖中特', sixZodiacs],
  ['平尾', tails], ['平尾零尾', tails],
  ['特码', numbers], ['波色', coloursOrNumbers],
  ['平码', distinctNumbers], ['正码特', distinctNumbers],
  ['五不中', missedNumbers(5)], ['六不中', missedNumbers(6)], ['七不中', missedNumbers(7)], ['八不中', missedNumbers(8)],
  ['九不中', missedNumbers(9)], ['十不中', missedNumbers(10)], ['十一不中', missedNumbers(11)], ['十二不中', missedNumbers(12)],
])

const SIGNS: ReadonlySet<unknown> = new Set(ZODIACS)

export const isZodiac = (value: string): boolean => SIGNS.has(value)

/** 7 for 7 and 07; nothing for what is not drawn. */
export function playedNumber(value: string): number | undefined {
  const number = /^\d\d?$/.test(value) ? Number(value) : 0
  return number >= 1 && number <= 49 ? number : undefined
}

const areDistinct = (values: readonly unknown[]): boolean => new Set(values).size === values.length
