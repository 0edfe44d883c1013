// Not built yet.
import type { Scan } from '../scan-setup'

/** 1个数, 吝数. */
export function contextualMarkers(scan: Scan): void {}

/** 鼠牛号10, 各10号; 澳特 as a heading. They yield to the prices of linked groups. */
export function contextualNumberLabels(scan: Scan): void {}
