// Not built yet.

/** Lines into blocks. */
export {}
