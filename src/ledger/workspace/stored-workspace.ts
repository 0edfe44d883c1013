import { auditOrderIntegrity } from '../integrity/integrity-audit'
import { noteAcceptedPricingReview, workspaceShapeIssue } from '../integrity/workspace-shape'
import { now } from '../records/clock-and-ids'
import { frozen, WORKSPACE_LEVELS } from '../records/frozen-records'
import type { Declarant, LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { type AcceptedPricing, acceptedPricingByNickname, senderName } from './nickname-ownership'
import {
  createState,
  discardUnsubmittedIntake,
  hasForeignLedger,
  isStoredWorkspace,
  normalizeState,
  serializeState,
} from './workspace-state'

/** Where the workspace is stored, now and in older versions. */
export const PERSISTENCE = Object.freeze({
  storageKey: 'orvelle-android-independent-domain',
  legacyStorageKeys: Object.freeze([
    'orvelle-android-independent-domain-v2',
    'orvelle-android-independent-domain-v1',
    'orvelle-android-preview-domain-v1',
  ]),
  retainedFields: Object.freeze(['replacements', 'pricingProfiles', 'drawImpactSettings']),
})

interface RestoredWorkspace {
  readonly state: WorkspaceState
  readonly storageKey: string
  /** Null when nothing could be restored. */
  readonly sourceKey: string | null
  readonly migrated: boolean
  readonly reconciled: boolean
}

export interface StoredTexts {
  getItem(key: string): string | null
}

/** The workspace of a stored text; nothing if the text holds none. A damaged one comes back exactly as it was stored. */
export const tryRestoreState = (text: unknown): WorkspaceState | null => restored(storedRecord(text))

function restored(stored: unknown): WorkspaceState | null {
  if (!isStoredWorkspace(stored)) return null
  if (workspaceShapeIssue(stored) !== null) return stored

  try {
    return discardUnsubmittedIntake(prepareAcceptedPricingRestore(stored))
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error)
    return noteAcceptedPricingReview(discardUnsubmittedIntake(stored), `旧数据接纳赔率无法安全迁移：${reason}`)
  }
}

/** What a text holds, frozen; nothing if it is no JSON. */
export function storedRecord(text: unknown): unknown {
  try {
    return typeof text === 'string' ? frozen(JSON.parse(text), WORKSPACE_LEVELS) : undefined
  } catch {
    return undefined
  }
}

export function restoreState(text: unknown): WorkspaceState {
  return tryRestoreState(text) ?? createState()
}

/** Raises when the storage cannot be read, so that nothing is written over it. `check` may raise, too. */
export function restorePersistedState(
  storage?: Partial<StoredTexts>,
  check?: (stored: unknown, key: string) => void,
): RestoredWorkspace {
  const { storageKey, legacyStorageKeys } = PERSISTENCE
  for (const sourceKey of [storageKey, ...legacyStorageKeys]) {
    const text = readText(storage, sourceKey)
    const stored = storedRecord(text)
    if (text !== null) check?.(stored, sourceKey)
    const state = restored(stored)
    if (!state) continue
    return {
      state,
      storageKey,
      sourceKey,
      migrated: sourceKey !== storageKey,
      reconciled: serializeState(state) !== text,
    }
  }
  return { state: createState(), storageKey, sourceKey: null, migrated: false, reconciled: false }
}

function readText(storage: Partial<StoredTexts> | undefined, key: string): string | null {
  try {
    return storage?.getItem?.(key) ?? null
  } catch (cause) {
    throw new Error('本机数据读取失败，已停止写入；原始数据未修改', { cause })
  }
}

// Odds of accepted nicknames

/** Prices stored orders under accepted nicknames by the odds of who accepted them, or notes why that is not safe. */
function prepareAcceptedPricingRestore(stored: WorkspaceState): WorkspaceState {
  if (hasForeignLedger(stored)) return stored

  const prepared = withoutEmptiedOwners(stored)
  const pricing = acceptedPricingByNickname(withoutNicknameless(prepared))
  if (!pricing.ok) return noteAcceptedPricingReview({ ...stored }, pricing.reason)

  const isMispriced = (order: LedgerOrder) => primaryOf(order, pricing.owners) !== order.pricingProfileId
  if (!ordersOf(prepared).some(isMispriced)) return normalizeState(prepared)

  const health = auditOrderIntegrity(prepared)
  const [issue] = health.issues
  if (issue) return noteAcceptedPricingReview({ ...stored }, issue.reason)

  const state = normalizeState(prepared)
  if (!haveSameIds(ordersOf(state), ordersOf(stored))) {
    return noteAcceptedPricingReview({ ...stored }, '旧订单结构发生变化，接纳昵称赔率待核对')
  }

  const updatedAt = now()
  const orders = state.ledger.orders.map((order) =>
    isMispriced(order) ? { ...order, pricingProfileId: primaryOf(order, pricing.owners), updatedAt } : order,
  )
  return { ...state, ledger: { ...state.ledger, orders } }
}

const ordersOf = ({ ledger }: Partial<WorkspaceState>): readonly LedgerOrder[] => ledger?.orders ?? []

/** By which odds an order goes: those of who accepted its sender, else its own. */
const primaryOf = (order: LedgerOrder, owners: ReadonlyMap<string, AcceptedPricing>): string =>
  owners.get(senderName(order.nickname))?.pricingProfileId ?? order.pricingProfileId

const haveSameIds = (left: readonly LedgerOrder[], right: readonly LedgerOrder[]): boolean =>
  left.length === right.length && left.every(({ id }, index) => id === right[index]?.id)

/** Drops who was accepted with all that he had: no nickname is left to him, and no order. */
function withoutEmptiedOwners(stored: WorkspaceState): WorkspaceState {
  const { declarants = [] }: Partial<WorkspaceState> = stored
  const accepted = new Set(declarants.flatMap(({ nicknames }) => (Array.isArray(nicknames) ? nicknames.slice(1) : [])))
  const booked = new Set(ordersOf(stored).map(({ declarantId }) => declarantId))
  const remaining = declarants.filter(
    (declarant) => !(hasNoNickname(declarant) && accepted.has(declarant.name) && !booked.has(declarant.id)),
  )
  return remaining.length === declarants.length ? stored : { ...stored, declarants: remaining }
}

/**
 * Someone whose only nickname was accepted keeps his display name for as long as he has orders. That name is a conflict,
 * which ends when he is renamed; so it must not keep the workspace from being written.
 */
const withoutNicknameless = (workspace: WorkspaceState): WorkspaceState => ({
  ...workspace,
  declarants: (workspace.declarants ?? []).filter((declarant) => !hasNoNickname(declarant)),
})

const hasNoNickname = ({ nicknames }: Declarant): boolean => Array.isArray(nicknames) && nicknames.length === 0
