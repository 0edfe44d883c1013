// Not built yet.

/** Predicates of a line. */
export {}
