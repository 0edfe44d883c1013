import { grouped } from '../language/lists'
import { normalizeNicknameKey } from '../language/nickname-key'
import type { DeclarantContext, DeclarantPolicySnapshot } from '../recognition/session-records'

/** What was agreed with the declarant behind a nickname, or why a person must look. */
export type DeclarantPolicyResolution =
  | { readonly status: 'resolved'; readonly snapshot: DeclarantPolicySnapshot }
  | { readonly status: 'review'; readonly reason: string; readonly reasonCode?: 'bare-zodiac-mode-pending' }

/** A nickname counts only where exactly one binding gives it to exactly one declarant. */
export function createDeclarantPolicyResolver(
  context: DeclarantContext | undefined,
): (nickname: string) => DeclarantPolicyResolution {
  const bindingsByNickname = grouped(context?.nicknameBindings ?? [], ({ nickname }) => normalizeNicknameKey(nickname))
  const declarantsById = grouped(context?.declarants ?? [], ({ id }) => id)

  return (nickname) => {
    const key = normalizeNicknameKey(nickname)
    const [binding, ...otherBindings] = (key && bindingsByNickname.get(key)) || []
    if (!binding) return { status: 'review', reason: '昵称未绑定申报人' }
    if (otherBindings.length) return { status: 'review', reason: '昵称存在重复申报人绑定' }

    const [declarant, ...otherDeclarants] = declarantsById.get(binding.declarantId) ?? []
    if (!declarant || otherDeclarants.length) return { status: 'review', reason: '申报人配置缺失或重复' }

    const { id: declarantId, bareZodiacOrderMode, version } = declarant
    if (bareZodiacOrderMode !== 'zodiac' && bareZodiacOrderMode !== 'expanded-numbers') {
      return { status: 'review', reason: '申报人的裸生肖策略尚未确认', reasonCode: 'bare-zodiac-mode-pending' }
    }
    const policyVersion = version || 'declarant-policy-v4'
    return {
      status: 'resolved',
      snapshot: { declarantId, nicknameBindingId: binding.id, bareZodiacOrderMode, policyVersion },
    }
  }
}
