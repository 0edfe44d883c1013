// Not built yet.

/** Rows, balls, folding. */
export {}
