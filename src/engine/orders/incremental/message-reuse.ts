// Not built yet.
import type { WechatMessageEnvelope } from '../../intake/sender-envelopes'
import type { DeferredDiagnosticTask } from '../../recognition/session-records'
import type { CachedMessage } from './message-cache'

/** Finds the messages that are still there and moves what is known of them to their new place. */

/** By the index of the new message; nothing when there is too much to compare. */
export function lcsMatches(
  previous: readonly CachedMessage[],
  next: readonly WechatMessageEnvelope[],
): ReadonlyMap<number, CachedMessage> | undefined {
  return undefined
}

export function rebaseMessage(cached: CachedMessage, envelope: WechatMessageEnvelope, bodyLine: number): CachedMessage {
  return cached
}

export function rebaseDiagnosticTask(
  task: DeferredDiagnosticTask,
  oldEnvelope: WechatMessageEnvelope,
  oldBodyLine: number,
  envelope: WechatMessageEnvelope,
  bodyLine: number,
): DeferredDiagnosticTask {
  return task
}
