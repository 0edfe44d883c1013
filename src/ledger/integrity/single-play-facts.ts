// Not built yet.

import type { RecognisedOrder } from '../records/order-records'

/** Why the selections of a play without combinations cannot stand. */
export function singlePlayFactIssue(order: RecognisedOrder): string | null {
  return null
}
