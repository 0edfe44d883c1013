// Not built yet.

/** One storage request at a time. */
export {}
