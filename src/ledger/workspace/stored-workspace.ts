// Not built yet.

import type { WorkspaceState } from '../records/workspace-records'
import { createState } from './workspace-state'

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

export interface RestoredWorkspace {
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

export function tryRestoreState(text: unknown): WorkspaceState | null {
  return null
}

export function restoreState(text: unknown): WorkspaceState {
  return tryRestoreState(text) ?? createState()
}

/** Raises when the storage cannot be read, so that nothing is written over it. */
export function restorePersistedState(storage?: Partial<StoredTexts>): RestoredWorkspace {
  return {
    state: createState(),
    storageKey: PERSISTENCE.storageKey,
    sourceKey: null,
    migrated: false,
    reconciled: false,
  }
}
