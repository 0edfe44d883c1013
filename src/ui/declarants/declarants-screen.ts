// Not built yet.

/** All that listens; the port. */
export {}
