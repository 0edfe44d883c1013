// Not built yet.

/** Labels that never touch. */
export {}
