// Not built yet.

/** A nested build per line. */
export {}
