// Not built yet.

/** Fetch, merge, tell. */
export {}
