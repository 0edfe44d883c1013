// Not built yet.

/** The odds of one profile. */
export {}
