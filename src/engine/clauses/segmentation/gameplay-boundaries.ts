// Not built yet.

/** Where plays part. */
export {}
