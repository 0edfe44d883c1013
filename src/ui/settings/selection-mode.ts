// Not built yet.
import type { ManagedKind, Page } from '../shell/page-state'

/** What the two managed lists and the odds screens share. */
export interface ManagedLists {
  readonly page: Page
  readonly managementSelections: Record<ManagedKind, { readonly enabled: boolean; readonly ids: ReadonlySet<string> }>
  /** The odds profile that is open. */
  activePricingProfileId: string
  /** Draws a list anew. */
  show(kind: ManagedKind): void
  /** Draws the open odds profile anew. */
  showProfile(): void
}

export interface SelectableItem {
  readonly id: string
  /** Why it cannot be chosen. */
  readonly protection?: '默认' | '使用中'
}

/** Pick several, spare the protected. */
export function setManagementSelectionMode(lists: ManagedLists, kind: ManagedKind, on: boolean): void {}

export function toggleManagementSelection(
  lists: ManagedLists,
  kind: ManagedKind,
  id: string,
  items: readonly SelectableItem[],
): void {}

export function toggleAllManagementSelection(
  lists: ManagedLists,
  kind: ManagedKind,
  items: readonly SelectableItem[],
): void {}
