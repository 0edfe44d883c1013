// Not built yet.

/** Only the rows near the view. */
export {}
