// Not built yet.

/** By button or by itself. */
export {}
