// Not built yet.
import type { HostEnvironment } from './bridge/host-protocol'
import type { KeyValueStorage } from './bridge/host-storage'

export type MetricLink = 'recognition' | 'submit' | 'order-mutation' | 'risk-rounding' | 'detail' | 'save'

export type MetricStage = 'request' | 'compute' | 'complete' | 'persist' | 'projection' | 'failure'

/** A measurement. Whatever has another link or stage is dropped. */
export interface MetricValue {
  readonly link: MetricLink | 'workspace-view'
  readonly stage: MetricStage
  readonly milliseconds: number
  readonly orders: number
  readonly characters?: number
  readonly queue?: number
  readonly timings?: Readonly<Record<string, number | undefined>>
}

/** Times and failure codes, never texts. It raises nothing. */
export interface DiagnosticCollector {
  metric(value: MetricValue): void
  failure(link: MetricLink, code: string): void
  snapshot(): object
  copyText(): string
  close(): void
}

export const AndroidDiagnosticFeedback = Object.freeze({ create })

function create(options: {
  readonly storage?: KeyValueStorage
  readonly environment?: HostEnvironment
}): DiagnosticCollector {
  return { metric: () => {}, failure: () => {}, snapshot: () => ({}), copyText: () => '', close: () => {} }
}
