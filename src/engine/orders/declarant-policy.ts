// Not built yet.
import type { DeclarantContext, DeclarantPolicySnapshot } from '../recognition/session-records'

/** What was agreed with the declarant behind a nickname. */

export type DeclarantPolicyResolution =
  | { readonly status: 'resolved'; readonly snapshot: DeclarantPolicySnapshot }
  | { readonly status: 'review'; readonly reason: string; readonly reasonCode?: 'bare-zodiac-mode-pending' }

export function createDeclarantPolicyResolver(
  context: DeclarantContext | undefined,
): (nickname: string) => DeclarantPolicyResolution {
  return () => ({ status: 'review', reason: '昵称未绑定申报人' })
}
