// Not built yet.

/** The 17 rules by play. */
export {}
