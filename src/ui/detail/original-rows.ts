// Not built yet.

/** A row per message. */
export {}
