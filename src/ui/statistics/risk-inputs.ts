// Not built yet.

/** Typed values, kept per region. */
export {}
