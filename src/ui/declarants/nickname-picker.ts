// Not built yet.

/** Which nicknames?. */
export {}
