// Not built yet.
import type { Scan } from '../scan-setup'

/** 鼠马数10, 虎狗买特肖10. */
export function directZodiacActions(scan: Scan): void {}
