import { workspaceShapeIssue } from '../integrity/workspace-shape'
import { frozen, isFrozen } from '../records/frozen-records'
import type { Declarant, LedgerOrder } from '../records/order-records'
import { type Plan, refused } from '../records/outcome'
import { unlessChanged, type WorkspaceState } from '../records/workspace-records'

/** Whom a declarant may accept, and who holds which nickname now. */
interface NicknameAcceptance {
  readonly target: Pick<Declarant, 'id' | 'name' | 'nicknames'>
  readonly owners: ReadonlyMap<string, Declarant>
  readonly options: readonly string[]
}

/** Whose odds count for orders under an accepted nickname. */
export interface AcceptedPricing {
  readonly declarantId: string
  readonly pricingProfileId: string
}

/** Only who has a single nickname can be accepted: whoever accepted others already cannot be taken along with them. */
export function nicknameAcceptanceScope(workspace: WorkspaceState, declarantId: string): Plan<NicknameAcceptance> {
  const shapeIssue = workspaceShapeIssue(workspace)
  if (shapeIssue !== null) return refused(shapeIssue)

  const registry = soundRegistry(workspace.declarants ?? [])
  if (!registry.ok) return registry

  const { people, owners } = registry
  const target = people.find(({ id }) => id === declarantId)
  if (!target) return refused('申报人无效')

  const free = people.filter((person) => person !== target && person.nicknames.length === 1)
  const options = [...target.nicknames.slice(1), ...free.flatMap(({ nicknames }) => nicknames)]
  return { ok: true, target, owners, options }
}

interface Registry {
  readonly people: readonly NicknameAcceptance['target'][]
  readonly owners: ReadonlyMap<string, Declarant>
}

/** Everybody, if no name and no nickname can mean two of them. */
function soundRegistry(declarants: readonly Declarant[]): Plan<Registry> {
  const people = new Map<string, NicknameAcceptance['target']>()
  const names = new Map<string, Declarant>()
  const owners = new Map<string, Declarant>()
  for (const declarant of declarants) {
    const { id } = declarant
    const name = trimmed(declarant.name)
    if (!id || people.has(id) || !name || !Array.isArray(declarant.nicknames)) {
      return refused('昵称归属不唯一或格式无效，请先核对申报人')
    }
    if (names.has(name)) return refused('申报人名称不唯一，请先核对申报人')

    const nicknames = cleanNicknames(declarant.nicknames)
    if (nicknames.some((nickname) => owners.has(nickname))) return refused('昵称归属不唯一，请先核对申报人')

    people.set(id, { id, name, nicknames })
    names.set(name, declarant)
    for (const nickname of nicknames) owners.set(nickname, declarant)
  }

  const isTaken = [...names].some(([name, declarant]) => (owners.get(name) ?? declarant) !== declarant)
  return isTaken
    ? refused('申报人名称与他人昵称冲突，请先核对申报人')
    : { ok: true, people: [...people.values()], owners }
}

/** The accepted nicknames of a declarant, and the one odds profile that prices all orders under them. */
export function acceptedNicknamePricingScope(
  workspace: WorkspaceState,
  declarantId: string,
): Plan<{ accepted: ReadonlySet<string>; primary: string }> {
  const scope = nicknameAcceptanceScope(workspace, declarantId)
  if (!scope.ok) return scope

  const { ledger, declarants, pricingProfiles }: Partial<WorkspaceState> = workspace
  const declarant = declarants?.find(({ id }) => id === declarantId)
  const stored = declarant?.nicknames ?? []
  if (new Set(stored).size !== stored.length) return refused('接纳昵称归属不唯一，请先核对申报人')

  const isOneProfile = (id: string) => pricingProfiles?.profiles?.filter((profile) => profile.id === id).length === 1
  const primary = trimmed(declarant?.pricingProfileId)
  if (!isOneProfile(primary)) return refused('申报人的主赔率配置不存在或不唯一')

  const accepted = new Set(scope.target.nicknames.slice(1))
  const orders = ledger?.orders?.filter((order) => accepted.has(senderName(order.nickname))) ?? []
  if (orders.some((order) => order.declarantId !== declarantId)) {
    return refused('已接纳昵称的旧单归属不唯一，请先核对')
  }
  if (!orders.every((order) => isOneProfile(order.pricingProfileId))) {
    return refused('已接纳昵称的旧单赔率配置不存在或不唯一')
  }
  return { ok: true, accepted, primary }
}

export function acceptedPricingByNickname(
  workspace: WorkspaceState,
): Plan<{ owners: ReadonlyMap<string, AcceptedPricing> }> {
  const { declarants = [] }: Partial<WorkspaceState> = workspace
  const owners = new Map<string, AcceptedPricing>()
  if (!declarants.length) return { ok: true, owners }

  // Any target will do: the whole registry is proven for it.
  const registry = nicknameAcceptanceScope(workspace, declarants[0]?.id ?? '')
  if (!registry.ok) return registry

  for (const { id: declarantId, nicknames } of declarants) {
    if (nicknames.length < 2) continue
    const scope = acceptedNicknamePricingScope(workspace, declarantId)
    if (!scope.ok) return scope
    for (const nickname of scope.accepted) owners.set(nickname, { declarantId, pricingProfileId: scope.primary })
  }
  return { ok: true, owners }
}

/** Gives each accepted nickname, and the orders under it, to its holder. */
export function reconcileDeclarantOwnership(
  declarants: readonly Declarant[],
  orders: readonly LedgerOrder[],
): { readonly declarants: readonly Declarant[]; readonly orders: readonly LedgerOrder[] } {
  const people = declarants
    .map((declarant) => named(declarant, trimmed(declarant.name), cleanNicknames(declarant.nicknames)))
    .filter(({ id, name }) => id && name)
  const owners = aliasOwners(people)
  const owned = orders.map((order) => orderOf(owners.get(senderName(order.nickname)), order))
  const booked = new Set(owned.map(({ declarantId }) => declarantId))

  const remaining = people.flatMap((person) => {
    const isLost = (name: string) => (owners.get(name) ?? person) !== person
    const nicknames = unlessChanged(
      person.nicknames,
      person.nicknames.filter((nickname) => !isLost(nickname)),
    )
    if (!isLost(person.name)) return [named(person, person.name, nicknames)]

    const [name] = nicknames
    return name === undefined && !booked.has(person.id) ? [] : [named(person, name ?? person.name, nicknames)]
  })
  return { declarants: unlessChanged(declarants, remaining), orders: unlessChanged(orders, owned) }
}

/** The first holder of each nickname that is not its holder's display name. */
function aliasOwners(people: readonly Declarant[]): ReadonlyMap<string, Declarant> {
  const owners = new Map<string, Declarant>()
  for (const person of people) {
    for (const nickname of person.nicknames) {
      if (nickname !== person.name && !owners.has(nickname)) owners.set(nickname, person)
    }
  }
  return owners
}

function orderOf(owner: Declarant | undefined, order: LedgerOrder): LedgerOrder {
  if (!owner || order.declarantId === owner.id) return order
  const moved = { ...order, declarantId: owner.id }
  return isFrozen(order) ? frozen(moved) : moved
}

const named = (declarant: Declarant, name: string, nicknames: readonly string[]): Declarant =>
  unlessChanged(declarant, { ...declarant, name, nicknames })

/** Blanks around a name are no part of it; all else is, letter for letter. */
export const trimmed = (name: unknown): string => String(name ?? '').trim()

/** Who sent an order. Messages without a sender are all from one nameless person. */
export const senderName = (nickname: string | undefined): string => trimmed(nickname) || '未注明'

/** Without blanks and repeats. Damaged data may hold anything instead of a list. */
function cleanNicknames(nicknames: readonly string[]): readonly string[] {
  return Array.isArray(nicknames) ? unlessChanged(nicknames, [...new Set(nicknames.map(trimmed).filter(Boolean))]) : []
}
