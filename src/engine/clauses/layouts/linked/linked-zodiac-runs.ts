// Not built yet.

/** Runs and owners. */
export {}
