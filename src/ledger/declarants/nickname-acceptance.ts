import { type Outcome, type Plan, refuse } from '../records/outcome'
import type { Books, WorkspaceState } from '../records/workspace-records'
import {
  acceptedNicknamePricingScope,
  nicknameAcceptanceScope,
  senderName,
  trimmed,
} from '../workspace/nickname-ownership'
import { operation } from '../workspace/workspace-state'
import { isOneProfile, repricedOrders } from './declarant-settings'
import { ensureDeclarant } from './declarants'

/** The nicknames that a declarant may keep or accept. */
export function nicknameAcceptanceOptions(workspace: WorkspaceState, declarantId: string): readonly string[] {
  const scope = nicknameAcceptanceScope(workspace, declarantId)
  return scope.ok ? scope.options : []
}

/** 接纳: orders under the nickname, booked and to come, are the declarant's from now on. */
export const assignNickname = operation(
  (books, nickname: string, declarantId: string): Outcome<{ absorbedDeclarantIds: readonly string[] }> => {
    const name = trimmed(nickname)
    const acceptance = acceptanceOf(books, name, declarantId)
    if (!acceptance.ok) return refuse(books, acceptance.reason)

    const { state, absorbedDeclarantIds } = withNicknameMoved(books, name, declarantId)
    return { ok: true, state: withOrdersPriced(state, [name], acceptance.primary), absorbedDeclarantIds }
  },
)

/** The whole selection of the picker: all of it is accepted, and whoever is no longer in it is released. */
export const replaceAcceptedNicknames = operation(
  (books, declarantId: string, nicknames: readonly string[]): Replaced => {
    const scope = nicknameAcceptanceScope(books, declarantId)
    if (!scope.ok) return refuse(books, scope.reason)
    if (!Array.isArray(nicknames)) return refuse(books, '接纳昵称列表无效')
    const pricing = acceptedNicknamePricingScope(books, declarantId)
    if (!pricing.ok) return refuse(books, pricing.reason)

    const own = scope.target.nicknames.slice(0, 1)
    const requested = [...new Set(nicknames.map(trimmed))].filter((name) => name && !own.includes(name))
    if (!requested.every((name) => scope.options.includes(name))) {
      return refuse(books, '接纳范围已改变或所选申报人正在接纳他人，不能套接；没有保存部分修改')
    }

    const kept = [...pricing.accepted].filter((name) => requested.includes(name))
    const removedNicknames = [...pricing.accepted].filter((name) => !requested.includes(name))
    const absorbed = new Set<string>()
    let state = withNicknames(books, declarantId, [...own, ...kept])
    for (const name of requested.filter((candidate) => !kept.includes(candidate))) {
      const acceptance = acceptanceOf(state, name, declarantId)
      if (!acceptance.ok) return refuse(books, acceptance.reason)

      const moved = withNicknameMoved(state, name, declarantId)
      for (const id of moved.absorbedDeclarantIds) absorbed.add(id)
      state = moved.state
    }

    state = withNicknames(state, declarantId, [...own, ...requested])
    for (const name of removedNicknames) {
      const released = ensureDeclarant(state, name)
      if (!released) return refuse(books, '该昵称与现有申报人显示名称冲突，请先核对')
      state = released.state
    }
    return {
      ok: true,
      state: withOrdersPriced(state, requested, pricing.primary),
      absorbedDeclarantIds: [...absorbed],
      removedNicknames,
    }
  },
)

type Replaced = Outcome<{ absorbedDeclarantIds: readonly string[]; removedNicknames: readonly string[] }>

/** May the nickname be accepted, and by which odds do its orders go then? */
function acceptanceOf(state: WorkspaceState, nickname: string, declarantId: string): Plan<{ primary: string }> {
  const pricing = acceptedNicknamePricingScope(state, declarantId)
  if (!pricing.ok) return pricing
  if (!nicknameAcceptanceOptions(state, declarantId).includes(nickname)) {
    return { ok: false, reason: '该申报人已被接纳、正在接纳他人或不在可选范围；不能套接，请重新选择' }
  }

  const orders = state.ledger.orders.filter((order) => senderName(order.nickname) === nickname)
  return orders.every((order) => isOneProfile(state, order.pricingProfileId))
    ? { ok: true, primary: pricing.primary }
    : { ok: false, reason: '昵称旧单的赔率配置不存在或不唯一，请先核对' }
}

/** The nickname and the orders under it go to the declarant. Whoever has neither nickname nor order left goes too. */
function withNicknameMoved(
  state: Books,
  nickname: string,
  declarantId: string,
): { readonly state: Books; readonly absorbedDeclarantIds: readonly string[] } {
  const orders = state.ledger.orders.map((order) =>
    senderName(order.nickname) === nickname && order.declarantId !== declarantId ? { ...order, declarantId } : order,
  )
  const booked = new Set(orders.map((order) => order.declarantId))

  const absorbedDeclarantIds: string[] = []
  const declarants = state.declarants.flatMap((person) => {
    const holds = person.nicknames.includes(nickname)
    if (person.id === declarantId) {
      return holds ? [person] : [{ ...person, nicknames: [...person.nicknames, nickname] }]
    }
    if (!holds) return [person]

    const nicknames = person.nicknames.filter((name) => name !== nickname)
    if (nicknames.length || booked.has(person.id)) return [{ ...person, nicknames }]
    absorbedDeclarantIds.push(person.id)
    return []
  })
  return { state: { ...state, declarants, ledger: { ...state.ledger, orders } }, absorbedDeclarantIds }
}

const withNicknames = (state: Books, declarantId: string, nicknames: readonly string[]): Books => ({
  ...state,
  declarants: state.declarants.map((person) => (person.id === declarantId ? { ...person, nicknames } : person)),
})

const withOrdersPriced = (state: Books, nicknames: readonly string[], primary: string): Books =>
  repricedOrders(state, (order) => (nicknames.includes(senderName(order.nickname)) ? primary : order.pricingProfileId))
