// Not built yet.

/** The eighteen signals. */
export {}
