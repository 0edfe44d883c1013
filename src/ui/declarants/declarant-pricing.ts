// Not built yet.

/** Which odds?. */
export {}
