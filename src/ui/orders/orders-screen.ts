// Not built yet.

/** Start, events, port. */
export {}
