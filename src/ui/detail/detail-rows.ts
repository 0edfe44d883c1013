// Not built yet.

/** A row per order. */
export {}
