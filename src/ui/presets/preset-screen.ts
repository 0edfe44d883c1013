// Not built yet.

/** Start, port. */
export {}
