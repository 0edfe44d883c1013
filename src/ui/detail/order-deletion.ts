// Not built yet.

/** The card that deletes a message. */
export {}
