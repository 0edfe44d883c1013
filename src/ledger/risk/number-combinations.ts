import { canonicalOrderPlay } from '../facts/plays'
import { ledgerRefusal } from '../integrity/order-facts'
import { playedNumber } from '../integrity/single-play-facts'
import type { LedgerOrder } from '../records/order-records'
import { type Plan, refused } from '../records/outcome'

export type RiskCombinations = Plan<{ readonly combinations: readonly (readonly string[])[] }>

/** The combinations of 二中二 and 三中三, spelt out where the order only tells its pool, or why they cannot be verified. */
export function numberRiskCombinations(order: LedgerOrder): RiskCombinations {
  const size = canonicalOrderPlay(order.gameplay) === '二中二' ? 2 : 3
  const { selections, generatedCombinations, combinationCount } = order
  if (!isEmptyList(generatedCombinations ?? [])) return verified(order, generatedCombinations)
  if (selections?.length === size && (combinationCount ?? 1) === 1) return verified(order, [selections])

  const spelt = speltOut(order, size)
  return spelt.ok ? verified({ ...order, generatedCombinations: spelt.combinations }, spelt.combinations) : spelt
}

const isEmptyList = (value: unknown): boolean => Array.isArray(value) && !value.length

function verified(order: LedgerOrder, combinations: readonly (readonly string[])[]): RiskCombinations {
  const issue = ledgerRefusal(order)
  return issue === null ? { ok: true, combinations } : refused(issue)
}

/** Bankers stand in every combination, and the drag fills the places that they leave. */
function speltOut(order: LedgerOrder, size: number): RiskCombinations {
  const { mode, selections: pool, amount, totalAmount, combinationCount } = order
  const bankers = order.banker ?? []
  const drag = order.drag ?? []
  const areLists = [pool, bankers, drag].every(Array.isArray)
  if (!areLists || pool.length > 49 || !MODES.has(mode)) return refused('缺少可验证的复式或胆拖组合明细')
  if (!isSoundPool(pool, bankers, drag) || bankers.length >= size) return refused('组合号码或胆拖内容不合法')
  if (!bankers.length && (drag.length || BANKER_MODES.has(mode))) return refused('胆拖选择事实不完整')

  const choices = choicesOf(bankers.length ? drag : pool, size - bankers.length)
  const isPaidFor = amount > 0 && Math.abs(amount * choices.length - totalAmount) <= 1e-7
  if (!choices.length || combinationCount !== choices.length || !isPaidFor) return refused('组合数量或每注金额无法核对')
  return { ok: true, combinations: choices.map((choice) => [...bankers, ...choice]) }
}

const BANKER_MODES: ReadonlySet<string | null> = new Set(['胆拖', 'banker'])
const MODES: ReadonlySet<string | null> = new Set(['复式', 'system', ...BANKER_MODES])

/** Every number is in the pool once, and is a banker or a drag at most. */
function isSoundPool(pool: readonly string[], bankers: readonly string[], drag: readonly string[]): boolean {
  const numbers = new Set(pool.map(numberOf))
  const sides = [...bankers, ...drag].map(numberOf)
  return (
    !numbers.has(undefined) &&
    numbers.size === pool.length &&
    new Set(sides).size === sides.length &&
    sides.every((number) => numbers.has(number))
  )
}

const numberOf = (value: unknown): number | undefined => (typeof value === 'string' ? playedNumber(value) : undefined)

/** Every choice of so many values, in their order. */
function choicesOf(values: readonly string[], size: number): readonly (readonly string[])[] {
  if (!size) return [[]]
  return values.flatMap((value, index) =>
    choicesOf(values.slice(index + 1), size - 1).map((others) => [value, ...others]),
  )
}
