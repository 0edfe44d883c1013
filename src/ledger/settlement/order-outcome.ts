/*
 * Decides whether an order wins and with how much of its stake. An order that the ledger refuses,
 * or whose play is unknown, ends with a reason instead of an outcome. One with several
 * combinations is cut into orders of one combination, which go through the same judgement and are
 * then added up; any other goes straight to the rule for its kind of play.
 */
import { gameplayNameLabel } from '../engine-access/engine'
import { amountText } from '../facts/amounts'
import { canonicalOrderPlay, findPlay } from '../facts/plays'
import { ledgerRefusal } from '../integrity/order-facts'
import type { LedgerOrder } from '../records/order-records'
import type { CombinationOutcome, OrderOutcome } from '../records/settlement-records'
import type { DrawRecord, ImpactScope } from '../records/workspace-records'
import { drawnBalls, OUTCOME_RULES } from './outcome-rules'

/** Whether an order wins, and on how much of its stake. Odds are no matter here. */
export function orderOutcome(order: LedgerOrder, draw: DrawRecord, scope?: ImpactScope): OrderOutcome {
  const issue = ledgerRefusal(order)
  if (issue !== null) return { ok: false, reason: issue }
  // A single combination is judged by the order's own selections. Parts carry an empty list, so
  // the recursion ends after one step.
  if ((order.generatedCombinations ?? []).length > 1) return combinationsOutcome(order, draw, scope)

  const play = findPlay(order.gameplay)
  if (!play) return { ok: false, reason: `${order.gameplay}尚未接入已确认兑奖规则` }
  const evening = drawnBalls(draw, scope)
  return { ok: true, ...OUTCOME_RULES[play.kind]({ order, play: play.name, evening, drawn: evening[play.drawn] }) }
}

function combinationsOutcome(order: LedgerOrder, draw: DrawRecord, scope: ImpactScope): OrderOutcome {
  const slices: CombinationOutcome[] = []
  for (const fact of combinationOrders(order)) {
    const outcome = orderOutcome(fact, draw, scope)
    // One undecided part leaves the whole undecided, since a sum over the rest would pass for the
    // full result.
    if (!outcome.ok) return { ok: false, reason: '组合兑奖事实不完整' }
    slices.push({ fact, outcome })
  }

  const winners = slices.filter(({ outcome }) => outcome.won)
  // `matchedCount` counts winning combinations, while `matchedSelections` also gathers hits from
  // losing ones, each value once.
  return {
    ok: true,
    won: winners.length > 0,
    winningStake: winners.reduce((sum, { outcome }) => sum + outcome.winningStake, 0),
    detail: winners.length ? '组合命中' : '组合未中',
    matchedCount: winners.length,
    matchedSelections: [...new Set(slices.flatMap(({ outcome }) => outcome.matchedSelections))],
    slices,
  }
}

function combinationOrders(order: LedgerOrder): readonly LedgerOrder[] {
  const betTypes = order.generatedCombinationBetTypes ?? []
  const play = canonicalOrderPlay(order.gameplay)
  // Each combination costs `order.amount`, not a share of the total. Without a bet type at its
  // index it takes the play of the order.
  return order.generatedCombinations.map((selections, index) =>
    partOfOrder(order, betTypes[index] ?? play, selections, order.amount),
  )
}

/** A part of an order as if it had been ordered alone. */
export function partOfOrder(
  order: LedgerOrder,
  gameplay: string,
  selections: readonly string[],
  stake: number,
): LedgerOrder {
  return {
    ...order,
    gameplay,
    mode: null,
    selections,
    banker: [],
    drag: [],
    combinationSize: null,
    combinationCount: 1,
    generatedCombinations: [],
    generatedCombinationBetTypes: [],
    amount: stake,
    totalAmount: stake,
    sourceSelectionSemantics: null,
  }
}

/** 中100特码, or 未中. */
export function winningText(play: string, outcome: OrderOutcome): string {
  return outcome.ok && outcome.won ? `中${amountText(outcome.winningStake)}${gameplayNameLabel(play)}` : '未中'
}
