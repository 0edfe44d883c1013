// Not built yet.

/** Where regions, prices part. */
export {}
