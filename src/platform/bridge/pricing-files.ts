/*
 * Asks the host to import or export a file and turns its later answer into the result of a
 * promise. Each request waits in one shared map under its own id until receivePricingFile brings a
 * result with that id. Recovered results belong to no waiting request; they go to the recovery
 * handler, or the latest is held until there is one.
 */
import { PRICING_TRANSFER_MAX_BYTES, PRICING_TRANSFER_TOO_LARGE } from '../../ledger/settings/pricing-transfer'
import { type HostCalls, type PendingRequests, pendingAnswer, settlePending } from './host-calls'
import type { PricingFileResult, RecoveredPricingFile } from './host-protocol'

type RecoveryHandler = (result: RecoveredPricingFile) => void

/** Odds files through the host. */
interface PricingFiles {
  importPricingFile(): Promise<string>
  exportPricingFile(text: string): Promise<true>
  receivePricingFile(result: PricingFileResult | RecoveredPricingFile): void
  setPricingFileRecoveryHandler(handler: RecoveryHandler): void
}

export function createPricingFiles({ ask, nextId }: HostCalls): PricingFiles {
  const pending: PendingRequests<string | true> = new Map()
  let recover: RecoveryHandler | undefined
  /** Came before anyone wanted it. */
  let held: RecoveredPricingFile | undefined

  return {
    async importPricingFile() {
      const id = nextId('pricing')
      return pendingAnswer<string>(pending, id, () => ask('pricing.import', { id }))
    },
    async exportPricingFile(text) {
      // Measured in encoded bytes, not in characters, and before an id is taken, so a refused text
      // leaves nothing waiting and never reaches the host.
      if (typeof text !== 'string' || new TextEncoder().encode(text).length > PRICING_TRANSFER_MAX_BYTES) {
        throw new Error(PRICING_TRANSFER_TOO_LARGE)
      }
      const id = nextId('pricing')
      return pendingAnswer<true>(pending, id, () => ask('pricing.export', { id, text }))
    },
    receivePricingFile(result) {
      if (!isRecovered(result)) settlePending(pending, result)
      else if (recover) recover(result)
      else held = result
    },
    setPricingFileRecoveryHandler(handler) {
      if (typeof handler !== 'function') throw new TypeError('赔率文件恢复处理器无效')
      recover = handler
      const result = held
      // Emptied before the handler runs, so a handler that throws or sets another one cannot cause
      // the same result to be delivered twice.
      held = undefined
      if (result) handler(result)
    },
  }
}

const isRecovered = (result: PricingFileResult | RecoveredPricingFile): result is RecoveredPricingFile =>
  'recovered' in result && result.recovered === true
