// Not built yet.

/** Where the closed part ends. */
export {}
