// Not built yet.
import type { ListedDeclarant, Page } from '../shell/page-state'

/** What the settings of one person remember; whose they are stands in `page.selectedDeclarant`. */
export interface DeclarantsScreen {
  readonly page: Page
  /** Opened from the list of all declarants, and closed back to it. */
  policyReturnToList: boolean
  /** Draws all cards anew, the nickname picker closed. */
  show(): void
}

export function openDeclarantSettings(screen: DeclarantsScreen): void {}

export function openManagedPolicy(screen: DeclarantsScreen, person: ListedDeclarant): void {}

export function renderDeclarantCards(screen: DeclarantsScreen): void {}

/** Name, switches, bare zodiacs. */
export function startDeclarantCards(screen: DeclarantsScreen): void {}
