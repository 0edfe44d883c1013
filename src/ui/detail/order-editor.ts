// Not built yet.
import type { DetailScreen } from './detail-state'

/** Where a message is changed or inserted. */
export function openOrderEditor(screen: DetailScreen, mode: 'edit' | 'insert'): void {}

export function startOrderEditor(screen: DetailScreen): void {}
