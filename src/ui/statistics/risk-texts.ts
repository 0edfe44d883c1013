// Not built yet.
import type { RiskLogEntry } from '../../ledger/records/risk-records'

export function fmtRisk(value: number | null | undefined): string {
  return ''
}

export function fmtRiskLogAmount(value: unknown): string {
  return ''
}

export function riskLogTime(value: string): string {
  return ''
}

export function playRiskLogText(entry: RiskLogEntry): string {
  return ''
}
