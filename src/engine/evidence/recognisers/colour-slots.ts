// Not built yet.
import type { Scan } from '../scan-setup'

/** 兰 and 篮 for 蓝. */
export function colourSlots(scan: Scan): void {}

/** A piece of a pattern: what may stand between a colour and the word that governs it. */
export const controlledColorNearShapeBridge = '[\\s\\p{P}\\p{S}\\p{M}]*'
