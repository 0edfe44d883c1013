// Not built yet.

/** The result, message by message. */
export {}
