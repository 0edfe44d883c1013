// Not built yet.

/** The same number on both sides. */
export {}
