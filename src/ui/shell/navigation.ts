// Not built yet.
import type { Page, PrimaryScreen, ScreenName } from './page-state'

/** False when the build has no such screen. */
export function showScreen(page: Page, name: ScreenName): false | undefined {
  return undefined
}

export function selectPrimaryTab(page: Page, name: PrimaryScreen): void {}

export function setSecondaryPage(page: Page, open: boolean): void {}

/** The bottom navigation, and every button that opens or leaves a page. */
export function startNavigation(page: Page): void {}
