// Not built yet.
import type { DrawRow } from '../../ledger/draws/draw-rows'
import type { Page } from '../shell/page-state'

/** What the board remembers. */
export interface DrawsScreen {
  readonly page: Page
  /** Draws itself in `drawBoard`, above the declarants. */
  readonly board: HTMLElement
  rows: readonly DrawRow[]
  show(): void
}

export function renderDrawBoard(screen: DrawsScreen): void {}
