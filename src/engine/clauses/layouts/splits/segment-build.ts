// Not built yet.

/** One segment built, tested. */
export {}
