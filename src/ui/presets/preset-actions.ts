// Not built yet.
import type { Page } from '../shell/page-state'

/** What the screen remembers. */
export interface PresetScreen {
  readonly page: Page
  selected: ReadonlySet<string>
  show(): void
}

export function closePresetDialogs(screen: PresetScreen): void {}
