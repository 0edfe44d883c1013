// Not built yet.

/** All odds profiles. */
export {}
