// Not built yet.

/** A segment without marker. */
export {}
