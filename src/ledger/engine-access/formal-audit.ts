import type { FormalOrder } from '../../engine/orders/wire-records'
import { intakeClock } from '../records/clock-and-ids'
import { loadedEngine } from './engine'
import { intakeScope } from './intake-scope'

/** The engine's verdict on an order, as JSON text of a `FormalOrderAudit`. What it raises goes on to the caller. */
export function checkedFormal(order: FormalOrder): string {
  const { activeIntakeTiming: timing } = intakeScope()
  const startMs = intakeClock()
  try {
    return loadedEngine().auditFormalOrder(JSON.stringify(order))
  } finally {
    if (timing) {
      timing.formalAuditCalls++
      timing.formalAuditMs += intakeClock() - startMs
    }
  }
}
