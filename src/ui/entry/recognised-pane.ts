// Not built yet.

/** The right half of the screen. */
export {}
