// Not built yet.

/** Rows, selection, gestures. */
export {}
