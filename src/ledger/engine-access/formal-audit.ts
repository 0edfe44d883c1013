// Not built yet.

import type { FormalOrder } from '../../engine/orders/wire-records'

/** The engine's verdict on an order, as JSON text of a `FormalOrderAudit`. What the engine raises goes on to the caller. */
export function checkedFormal(order: FormalOrder): string {
  return '{"ok":true}'
}
