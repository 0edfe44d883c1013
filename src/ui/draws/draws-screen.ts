// Not built yet.

/** Start, schedule, port. */
export {}
