// Not built yet.

/** Numbers hedged and restored. */
export {}
