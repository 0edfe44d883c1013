// Not built yet.
import { nothing, type TemplateResult } from 'lit-html'

export type IconName =
  | `${'intake' | 'orders' | 'stats' | 'settings' | 'selection'}-${'outline' | 'filled'}`
  | ('refresh' | 'search' | 'replace' | 'more' | 'chevron' | 'back' | 'up' | 'down')

/** A drawing for a template. */
export function sketchIcon(name: IconName, cls = ''): TemplateResult | typeof nothing {
  return nothing
}
