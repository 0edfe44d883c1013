// Not built yet.
import type { ManagedLists } from './selection-mode'

/** All declarants. */
export function renderManagedDeclarants(lists: ManagedLists): void {}

export function startManagedDeclarants(lists: ManagedLists): void {}
