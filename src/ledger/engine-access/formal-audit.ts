import type { FormalOrder } from '../../engine/orders/wire-records'
import { intakeClock } from '../records/clock-and-ids'
import { deeplyReadonlyOrder, exactOrderWire } from '../records/frozen-records'
import { loadedEngine } from './engine'
import { intakeScope } from './intake-scope'

/** The engine's verdict on an order, as JSON text of a `FormalOrderAudit`. What the engine raises goes on to the caller. */
export function checkedFormal(order: FormalOrder): string {
  const { activeIntakeTiming: timing } = intakeScope()
  if (!timing) return verdictOn(order)

  const startMs = intakeClock()
  try {
    return verdictOn(order)
  } finally {
    timing.formalAuditMs += intakeClock() - startMs
  }
}

/** A verdict depends on the text of the order alone. So it is kept by text, and by any order that cannot change. */
function verdictOn(order: FormalOrder): string {
  const { activeImmutableFormal, activeRecognitionFormalWire, activeIntakeTiming: timing } = intakeScope()
  const byOrder = activeImmutableFormal && deeplyReadonlyOrder(order) ? activeImmutableFormal : undefined
  const byText = verdictsByText()
  const wire = exactOrderWire(order)

  const known = byOrder?.get(order) ?? byText?.get(wire)
  if (timing) timing[known === undefined ? 'formalAuditCalls' : 'formalAuditCacheHits']++
  if (known !== undefined) return known

  const verdict = loadedEngine().auditFormalOrder(wire)
  byOrder?.set(order, verdict)
  byText?.set(wire, verdict)
  if (byText && byText === activeRecognitionFormalWire) dropOldest(byText)
  return verdict
}

/** Those of a prepared write; without one those of the session, but only for what the engine has just read. */
function verdictsByText(): Map<string, string> | undefined {
  const { activeFormalWire, activeSemanticFactAudit, activeRecognitionFormalWire } = intakeScope()
  return activeFormalWire ?? (activeSemanticFactAudit ? activeRecognitionFormalWire : undefined)
}

/** A prepared write ends soon and keeps all; the session lasts for as long as the user types. */
function dropOldest(verdicts: Map<string, string>): void {
  const [oldest] = verdicts.keys()
  if (verdicts.size > MOST_VERDICTS && oldest !== undefined) verdicts.delete(oldest)
}

const MOST_VERDICTS = 4096
