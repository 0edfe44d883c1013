// Not built yet.

/** All declarants. */
export {}
