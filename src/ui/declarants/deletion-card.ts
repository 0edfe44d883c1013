// Not built yet.

/** The card that deletes people or their orders. */
export {}
