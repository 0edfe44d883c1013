import { noteAcceptedPricingReview, workspaceShapeIssue } from '../integrity/workspace-shape'
import { frozen, WORKSPACE_LEVELS } from '../records/frozen-records'
import type { WorkspaceState } from '../records/workspace-records'
import { prepareAcceptedPricingRestore } from './accepted-pricing-restore'
import { createState, discardUnsubmittedIntake, isStoredWorkspace, serializeState } from './workspace-state'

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
