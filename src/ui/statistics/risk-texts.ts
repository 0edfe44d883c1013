// Not built yet.

/** Amounts, times, log lines. */
export {}
