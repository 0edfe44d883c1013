// Not built yet.
import type { Scan } from '../scan-setup'

/** 复式二三连. */
export function linkedOrdinalRuns(scan: Scan): void {}

/** 鼠牛虎兔复式 … 二三连: ranks that stand behind the first play, while their zodiacs open the message. */
export function ordinalRunsOfOpeningPool(scan: Scan): void {}
