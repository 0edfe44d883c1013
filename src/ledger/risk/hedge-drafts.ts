import { recognizeSource } from '../drafts/continuation-recognition'
import { wholeYuan } from '../facts/amounts'
import { selectedNumbers, specialNumberOrder } from '../facts/order-plays'
import { groupedBy, sumOf } from '../facts/sums'
import type { Region } from '../records/draw-regions'
import type { IntegrityIssue, OrderScope } from '../records/integrity-records'
import type { RecognisedOrder } from '../records/order-records'
import type { Plan } from '../records/outcome'
import type {
  HedgeChange,
  RiskAdjustment,
  RiskSummary,
  SpecialHedgeDraft,
  SpecialRisk,
  SpecialRiskRow,
  ThresholdPlayRisk,
} from '../records/risk-records'
import type { DraftPendingItem, WorkspaceState } from '../records/workspace-records'
import { createState, discardUnsubmittedIntake } from '../workspace/workspace-state'
import { stampHedgeChanges } from './hedge-tokens'
import { auditedRiskScope } from './risk-scope'
import { riskWorkspaceFromScope } from './risk-workspace'
import { specialRiskFromScope, specialRows, unauditedSpecialDraft } from './special-risk'

/** Without a ratio the hedge that the loss limit asks for, else that part of every stake. */
export function previewSpecialHedges(
  state: WorkspaceState,
  region: Region,
  ratioPoints: number | null = null,
  scope?: OrderScope,
): SpecialHedgeDraft {
  const { ok, issues, scoped } = auditedRiskScope(state, region, scope)
  if (!ok) return unauditedSpecialDraft(issues)
  return specialDraftFromScope(scoped, region, ratioPoints, specialRiskFromScope(scoped, region))
}

/** The same on figures that the caller has worked out and audited. */
export function specialDraftFromScope(
  scoped: WorkspaceState,
  region: Region,
  ratioPoints: number | null,
  special: SpecialRisk,
): SpecialHedgeDraft {
  const current = summaryOf(special.rows)
  const isLimit = ratioPoints === null
  if (!isLimit && !(ratioPoints > 0 && ratioPoints <= 1)) {
    return { ok: false, reason: '请输入大于0且不超过1的调整点数', current, adjusted: null, changes: [] }
  }

  const changes = isLimit ? special.pending : ratioChanges(special.rows, ratioPoints)
  const projectedRows = changes.length ? specialRows(withHedge(scoped, region, changes), region) : special.rows
  return {
    ok: true,
    mode: isLimit ? 'limit' : 'ratio',
    changes: stampHedgeChanges(scoped, region, changes, isLimit && exceedsStakes(changes, special.rows)),
    current,
    adjusted: summaryOf(projectedRows),
    projectedRows,
  }
}

function summaryOf(rows: readonly SpecialRiskRow[]): RiskSummary {
  const total = sumOf(rows.map(({ amount }) => amount))
  const profits = rows.flatMap(({ profit }) => profit ?? [])
  const isKnown = profits.length === rows.length
  return { total, minProfit: isKnown ? Math.min(...profits) : null, maxProfit: isKnown ? Math.max(...profits) : null }
}

const ratioChanges = (rows: readonly SpecialRiskRow[], ratioPoints: number): readonly HedgeChange[] =>
  rows
    .map(({ number, amount }) => ({ number, amount: wholeYuan(amount * ratioPoints) }))
    .filter(({ amount }) => amount > 0)

function withHedge(scoped: WorkspaceState, region: Region, changes: readonly HedgeChange[]): WorkspaceState {
  const hedge: RiskAdjustment = { id: '', region, family: 'special', changes, confirmedAt: '' }
  return { ...scoped, riskAdjustments: [...scoped.riskAdjustments, hedge] }
}

/** Only rounding upwards asks for more than there is. */
function exceedsStakes(changes: readonly HedgeChange[], rows: readonly SpecialRiskRow[]): boolean {
  const stakes = new Map(rows.map(({ number, amount }) => [number, amount]))
  return changes.some(({ number = '', amount }) => amount > (stakes.get(number) ?? 0) + 1e-9)
}

/** What 平特 and 平尾 hold above their thresholds. */
export function previewPlayThresholdHedges(
  state: WorkspaceState,
  region: Region,
  scope?: OrderScope,
): Plan<{ changes: readonly HedgeChange[] }> {
  const { ok, issues, scoped } = auditedRiskScope(state, region, scope)
  if (!ok) return { ok, reason: UNSOUND, issues }

  const { thresholds, thresholdPlays } = riskWorkspaceFromScope(scoped, region, 'ping')
  const changes = thresholdPlays.flatMap((risk) =>
    excessOf(risk, risk.play === '平特' ? thresholds.pingTe : thresholds.pingTail),
  )
  return { ok, changes: stampHedgeChanges(scoped, region, changes) }
}

/** No hedge is made on orders that need a look first. */
export const UNSOUND = '当前范围含待核对订单，不能调单'

function excessOf({ play, selections }: ThresholdPlayRisk, threshold: number): readonly HedgeChange[] {
  if (!(threshold > 0)) return []
  return selections
    .filter(({ effectiveStake }) => effectiveStake > threshold)
    .map(({ selection, effectiveStake }) => ({ play, selection, amount: effectiveStake - threshold }))
}

/** 1头各100: a hedge that the user typed. */
type TypedHedge =
  | { readonly ok: true; readonly draft: { readonly region: Region; readonly changes: readonly HedgeChange[] } }
  | {
      readonly ok: false
      readonly message: string
      readonly issues?: readonly IntegrityIssue[]
      readonly pending?: readonly DraftPendingItem[]
    }

export function parseSpecialHedge(
  text: string,
  region: Region,
  state: WorkspaceState = createState(),
  scope?: OrderScope,
): TypedHedge {
  const { ok, issues, scoped } = auditedRiskScope(state, region, scope)
  if (!ok) return { ok, message: UNSOUND, issues }

  // The text has nothing to do with what stands in the editor, nor with the leftovers of a message there.
  const recognition = recognizeSource(discardUnsubmittedIntake(state), text)
  const { orders, pending } = recognition.ok ? recognition.view : { orders: [], pending: [] }
  if (pending.length || !orders.length || !orders.every(isSpecialStake)) {
    return { ok: false, message: '请输入可识别的号码或属性及金额，例如 1头各100', pending }
  }

  const stakes = orders.flatMap((order) =>
    specialSelections(order).map((number) => ({ number, amount: order.amount ?? 0 })),
  )
  const changes = groupedBy(stakes, ({ number }) => number).map((own) => ({
    number: own[0].number,
    amount: sumOf(own.map(({ amount }) => amount)),
  }))
  return { ok: true, draft: { region, changes: stampHedgeChanges(scoped, region, changes) } }
}

const isSpecialStake = (order: RecognisedOrder): boolean =>
  specialNumberOrder(order) && specialSelections(order).length > 0 && (order.amount ?? 0) > 0

/** The numbers of an order as hedges name them: 07. */
export const specialSelections = (order: RecognisedOrder): readonly string[] =>
  selectedNumbers(order).map((number) => String(number).padStart(2, '0'))
