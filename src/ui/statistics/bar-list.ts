// Not built yet.

/** Bars. */
export {}
