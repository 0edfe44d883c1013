// Not built yet.

/** Insertion, marks, caret. */
export {}
