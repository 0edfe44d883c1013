// Not built yet.
import type { PageHooks } from '../platform/bridge/native-platform'
import type { Page } from './shell/page-state'

/** Back, visible, shared text. */
export function hostCallbacks(page: Page): PageHooks {
  return {}
}

/** What the address of the page asks for; nobody uses it on a phone. */
export function applyAddress(page: Page): void {}
