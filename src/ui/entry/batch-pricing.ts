// Not built yet.

/** Odds for this batch. */
export {}
