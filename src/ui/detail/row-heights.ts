// Not built yet.

/** Sums of heights. */
export {}
