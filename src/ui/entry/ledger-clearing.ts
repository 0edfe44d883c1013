// Not built yet.

/** 清空账单, in two steps. */
export {}
