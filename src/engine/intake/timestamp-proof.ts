// Not built yet.
import type { RegisteredSenderHead } from './registered-heads'
import type { TimestampedSenderHead } from './timestamped-heads'

/** By the place of their line, counted from 0. */
export interface TimestampProof {
  readonly proven: ReadonlyMap<number, TimestampedSenderHead>
  readonly unprovenTimestampHeads: ReadonlySet<number>
}

/** A head with a time owns a message only where something stands under it before the next sender. */
export function provenQqTimestampedHeaders(
  lines: readonly string[],
  registeredHeads: ReadonlyMap<number, RegisteredSenderHead> = new Map(),
): TimestampProof {
  return { proven: new Map(), unprovenTimestampHeads: new Set() }
}

/** The names alone on their line that have a message of their own. */
export function standaloneNicknameMessageEvidence(
  lines: readonly string[],
  excludedHeads: ReadonlySet<number>,
  ownedContextualBusinessHeads: ReadonlySet<number>,
  qqHeaders: ReadonlyMap<number, TimestampedSenderHead>,
): ReadonlySet<number> {
  return new Set()
}
