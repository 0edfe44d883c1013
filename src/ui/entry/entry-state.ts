// Not built yet.

/** Text revision, result, places. */
export {}
