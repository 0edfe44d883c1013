// Not built yet.
import type { DrawsScreen } from './draws-board'

/** Pull, swipe, hold. */
export function startBoardGestures(screen: DrawsScreen): void {}
