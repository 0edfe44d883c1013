// Not built yet.
import type { Page } from '../shell/page-state'

/** Switches and rows. */
export function startSettingsHome(page: Page): void {}
