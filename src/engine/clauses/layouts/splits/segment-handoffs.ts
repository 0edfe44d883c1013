// Not built yet.

/** Cuts behind amounts. */
export {}
