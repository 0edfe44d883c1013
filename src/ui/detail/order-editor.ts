// Not built yet.

/** Where a message is changed or inserted. */
export {}
