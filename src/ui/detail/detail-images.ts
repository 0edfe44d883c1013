// Not built yet.

/** The detail or a card as picture. */
export {}
