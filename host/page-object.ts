// Not built yet.

/** The host object in a browser. */
export {}
