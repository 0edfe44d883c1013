// Not built yet.

/** A question with its places. */
export {}
