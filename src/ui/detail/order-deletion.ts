// Not built yet.
import type { DetailScreen } from './detail-state'

/** The card that deletes a message. */
export function openOrderDeletion(screen: DetailScreen): void {}

export function startOrderDeletion(screen: DetailScreen): void {}
