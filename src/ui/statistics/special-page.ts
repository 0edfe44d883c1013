// Not built yet.

/** The page of 特码. */
export {}
