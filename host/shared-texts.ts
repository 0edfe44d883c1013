// Not built yet.

/** An inbox, emptied on receipt. */
export {}
