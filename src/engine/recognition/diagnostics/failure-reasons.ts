// Not built yet.
import type { SemanticReasonRole } from '../recognition-records'

/** What a reason code speaks of, and the question that it leads to. */

export function roleForReason(reasonCode: string): SemanticReasonRole {
  return 'structure'
}

export function isMissingReason(reasonCode: string): boolean {
  return false
}

export function isConflictReason(reasonCode: string): boolean {
  return false
}

export function questionFor(reasonCodes: readonly string[], unknownCount: number): string {
  return ''
}
