// Not built yet.

/** The start, step by step; the screens. */
export {}
