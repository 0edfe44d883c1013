// Not built yet.
import type { Page } from './page-state'

/** The innermost layer closes; false when there is none. */
export function handleBack(page: Page): boolean {
  return false
}

/** Escape does what the phone's key does. */
export function startBackKey(page: Page): void {}
