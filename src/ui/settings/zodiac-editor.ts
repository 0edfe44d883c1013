// Not built yet.
import type { Page } from '../shell/page-state'

/** Opens the user's zodiac table. The page is loaded anew when it changed, for the engine reads it only then. */
export function openZodiacEditor(page: Page): void {}
