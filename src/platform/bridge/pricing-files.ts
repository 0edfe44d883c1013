// Not built yet.

/** Odds files through the host. */
export {}
