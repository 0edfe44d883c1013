// Not built yet.
import type { DrawsScreen } from './draws-board'

/** Fetch, merge, tell. */
export async function refreshBoard(
  screen: DrawsScreen,
  options: { readonly automatic?: boolean; readonly signal?: AbortSignal } = {},
): Promise<void> {}

export function abortRefresh(screen: DrawsScreen): void {}
