import { sameAmount } from '../facts/amounts'
import { ZODIACS } from '../facts/order-plays'
import type { SingleKind } from '../facts/plays'
import type { RecognisedOrder } from '../records/order-records'

/** Why the selections of a play without combinations cannot stand. */
export function singlePlayFactIssue(order: RecognisedOrder, kind: SingleKind, size: number): string | null {
  if (holdsCombinations(order)) return '非组合玩法含有冲突组合事实'

  const values = order.selections.map((value) => value.trim())
  const rule = RULES[kind]
  if (!rule.allows(values, size)) return rule.reason

  const stakes = rule.isPaidPerValue ? values.length : 1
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
  readonly allows: (values: readonly string[], size: number) => boolean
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
  allows: (values, size) => values.length === 6 && zodiacs.allows(values, size),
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
  allows: (values, size) => values.every((value) => /^[红绿蓝]$/.test(value)) || numbers.allows(values, size),
}

const distinctNumbers: SelectionRule = {
  allows: (values, size) => numbers.allows(values, size) && areDistinct(values.map(playedNumber)),
  reason: '选择号码必须是01至49范围内的不重复号码',
  isPaidPerValue: true,
}

const missedNumbers: SelectionRule = {
  allows: (values, size) => values.length === size && distinctNumbers.allows(values, size),
  reason: '不中选择号码的范围、数量或唯一性不合法',
}

const RULES: Readonly<Record<SingleKind, SelectionRule>> = {
  numbers,
  'distinct-numbers': distinctNumbers,
  'missed-numbers': missedNumbers,
  zodiacs,
  'six-zodiacs': sixZodiacs,
  tails,
  colours: coloursOrNumbers,
  // 包红波 says by its name what is bought; its selections may be called anything.
  package: { allows: () => true, reason: '' },
}

const SIGNS: ReadonlySet<unknown> = new Set(ZODIACS)

export const isZodiac = (value: string): boolean => SIGNS.has(value)

/** 7 for 7 and 07; nothing for what is not drawn. */
export function playedNumber(value: string): number | undefined {
  const number = /^\d\d?$/.test(value) ? Number(value) : 0
  return number >= 1 && number <= 49 ? number : undefined
}

const areDistinct = (values: readonly unknown[]): boolean => new Set(values).size === values.length
