// Not built yet.
import type { TemplateResult } from 'lit-html'
import { createHeights } from './row-heights'

export interface RowWindowOptions {
  readonly host: HTMLElement
  readonly container: HTMLElement
  readonly count: number
  /** The rows from start to end, each one element with `data-order-id`. */
  render(start: number, end: number): TemplateResult
  key(index: number): string
  /** False mounts all rows once. */
  readonly virtual: boolean
  readonly estimate?: number
  onRender?(): void
}

/** Only the rows near the view. */
export interface RowWindow {
  refresh(): void
  schedule(): void
  scrollTo(index: number, focus?: boolean): HTMLElement | undefined
  /** The row's index, or −1. */
  has(id: string): number
  close(): void
}

export const AndroidDetailWindow = Object.freeze({ create, createHeights })

function create(options: RowWindowOptions): RowWindow {
  return { refresh: () => {}, schedule: () => {}, scrollTo: () => undefined, has: () => -1, close: () => {} }
}
