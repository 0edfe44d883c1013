import { id } from '../records/clock-and-ids'
import type { Declarant } from '../records/order-records'
import { type Outcome, refuse } from '../records/outcome'
import { type Books, DEFAULT_PRICING_PROFILE_ID, type WorkspaceState } from '../records/workspace-records'
import { senderName } from '../workspace/nickname-ownership'
import { operation } from '../workspace/workspace-state'

/** Made once for many orders; whoever is created is entered in it. */
export interface DeclarantLookup {
  readonly byNickname: Map<string, Declarant>
  readonly names: Set<string>
}

export function declarantForNickname(state: WorkspaceState, nickname: string): Declarant | undefined {
  return state.declarants.find(({ nicknames }) => nicknames.includes(nickname))
}

/** Who holds the nickname, created if need be. Nothing when it is somebody's display name and no nickname. */
export function ensureDeclarant(
  state: Books,
  nickname: string | undefined,
  lookup?: DeclarantLookup,
): { readonly state: Books; readonly declarant: Declarant } | undefined {
  const name = senderName(nickname)
  const holder = lookup ? lookup.byNickname.get(name) : declarantForNickname(state, name)
  if (holder) return { state, declarant: holder }

  // Nobody knows whether the sender is the person shown by that name.
  if (lookup ? lookup.names.has(name) : state.declarants.some((person) => person.name === name)) return undefined

  const declarant = newDeclarant(name)
  lookup?.byNickname.set(name, declarant)
  lookup?.names.add(name)
  return { state: { ...state, declarants: [...state.declarants, declarant] }, declarant }
}

const newDeclarant = (name: string): Declarant => ({
  id: id('declarant'),
  name,
  nicknames: [name],
  pricingProfileId: DEFAULT_PRICING_PROFILE_ID,
  multiPricingEnabled: false,
  allowedPricingProfileIds: [DEFAULT_PRICING_PROFILE_ID],
  bareZodiacOrderMode: 'expanded-numbers',
})

/** 新增申报人: someone who has no order yet. */
export const addDeclarant = operation((state, name: string): Outcome<{ declarantId: string }> => {
  const nickname = name.trim()
  if (!nickname) return refuse(state, '请输入申报人名称')

  if (isTaken(state.declarants, nickname)) return refuse(state, '该名称已存在或已被接纳')

  const declarant = newDeclarant(nickname)
  return { ok: true, state: { ...state, declarants: [...state.declarants, declarant] }, declarantId: declarant.id }
})

/** Changes how somebody is shown. Orders still come in under the nicknames. */
export const renameDeclarant = operation((state, declarantId: string, name: string): Outcome<{ unchanged?: true }> => {
  const newName = name.trim()
  const declarant = state.declarants.find((person) => person.id === declarantId)
  if (!declarant) return refuse(state, '申报人不存在')
  if (!newName) return refuse(state, '请输入申报人名称')
  if (newName === declarant.name) return { ok: true, state, unchanged: true }

  const others = state.declarants.filter((person) => person !== declarant)
  if (isTaken(others, newName)) return refuse(state, '该名称已存在或已被接纳')

  const declarants = state.declarants.map((person) => (person === declarant ? { ...person, name: newName } : person))
  return { ok: true, state: { ...state, declarants } }
})

const isTaken = (declarants: readonly Declarant[], name: string): boolean =>
  declarants.some((person) => person.name === name || person.nicknames.includes(name))

/** Names by which the engine may tell that a line is a sender's head. A name that two people share tells nothing. */
export function registeredSenderKeys({ declarants }: Pick<WorkspaceState, 'declarants'>): readonly string[] {
  const owners = new Map<string, Set<string>>()
  for (const { id, name, nicknames } of declarants) {
    const names: readonly unknown[] = [name, ...(Array.isArray(nicknames) ? nicknames : [])]
    for (const key of names.filter(isUsableName).map(senderKey)) {
      owners.set(key, (owners.get(key) ?? new Set()).add(id))
    }
  }
  return [...owners].flatMap(([key, ids]) => (ids.size === 1 ? key : [])).sort()
}

function isUsableName(name: unknown): name is string {
  return (
    typeof name === 'string' &&
    name.replace(INVISIBLE, '') !== '' &&
    [...name.trim()].length <= LONGEST_NAME &&
    !UNWRITABLE.test(name)
  )
}

const INVISIBLE = /[\s\p{Default_Ignorable_Code_Point}]/gu
const UNWRITABLE = /[\p{Cc}\p{Cs}]/u
const LONGEST_NAME = 128

/** Ａ１ and A1 are one name. */
const senderKey = (name: string): string =>
  name
    .replace(/\u3000/g, ' ')
    .replace(/[\uFF01-\uFF5E]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .trim()
