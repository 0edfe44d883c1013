// Not built yet.
import type { Region } from '../../ledger/records/draw-regions'
import type { DrawsScreen } from './draws-board'

/** Seven numbers typed. */
export function openDrawEditor(screen: DrawsScreen, region: Region): void {}
