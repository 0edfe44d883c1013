// Not built yet.

/** Clauses of one line. */
export {}
