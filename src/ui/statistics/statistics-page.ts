// Not built yet.

/** One page asked for and drawn. */
export {}
