import { attributeContexts, knownContext } from '../engine-access/engine'
import { oncePerRecord } from '../records/frozen-records'
import type { NormalizationEntry, NormalizationReview } from '../records/integrity-records'
import type { LedgerOrder } from '../records/order-records'
import { LEDGER_CONTRACT, type Ledger, type WorkspaceState } from '../records/workspace-records'
import { engineAuditRefusal, ledgerIssue } from './order-facts'
import { workspaceShapeIssue } from './workspace-shape'

/** Is the whole ledger of today's form, and does every order of it stand? Nothing is brought up to date here. */
export function auditLedgerNormalization(state: WorkspaceState): NormalizationReview {
  const shapeIssue = workspaceShapeIssue(state)
  if (shapeIssue !== null) {
    return { ok: false, requiresReview: true, requiresUpgrade: true, entries: [], reason: shapeIssue }
  }

  return ledgerReview(state.ledger ?? {})
}

const ledgerReview = oncePerRecord(({ orders = [], contractVersion }: Partial<Ledger>): NormalizationReview => {
  const isOldLedger = contractVersion !== LEDGER_CONTRACT
  const contexts = attributeContexts()
  const hasContext = ({ attributeContextId }: LedgerOrder) => knownContext(attributeContextId, contexts)
  const entries = orders.map((order) =>
    entryOf(order, [
      isOldLedger ? '旧台账尚未确认字段升级' : null,
      engineAuditRefusal(order),
      hasContext(order) ? null : '缺少可验证的原年度依据',
      ledgerIssue(order)?.reason ?? null,
    ]),
  )

  const requiresUpgrade =
    (isOldLedger && (orders.length > 0 || contractVersion !== undefined)) ||
    orders.some((order) => order.formalFacts?.version !== 'android-formal-facts.v1' || !hasContext(order))
  const requiresReview = requiresUpgrade || entries.some(({ problems }) => problems.length > 0)
  return {
    ok: !requiresReview,
    requiresReview,
    requiresUpgrade,
    entries,
    reason: reviewReason(requiresUpgrade, requiresReview),
  }
})

function entryOf(order: LedgerOrder, found: readonly (string | null)[]): NormalizationEntry {
  const { id: orderId, groupId, declarantId, gameplay, totalAmount, attributeContextId } = order
  const problems = found.filter((problem) => problem !== null)
  return {
    orderId,
    groupId,
    declarantId,
    gameplay,
    totalAmount,
    attributeContextId: attributeContextId ?? null,
    status: problems.length ? 'requires-review' : 'unchanged',
    problems,
  }
}

function reviewReason(requiresUpgrade: boolean, requiresReview: boolean): string | null {
  if (requiresUpgrade) return '旧订单字段或年度依据尚未核实；已停止新入账及升级写入，未迁移或删除订单'
  return requiresReview ? '当前订单事实有错误，请核对原单；校验通过前不保存变更' : null
}

/** Why nothing may be written before the ledger is upgraded. */
export function ledgerWriteIssue(state: WorkspaceState): string | null {
  const { requiresUpgrade, reason } = auditLedgerNormalization(state)
  return requiresUpgrade ? reason : null
}
