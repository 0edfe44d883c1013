// Not built yet.

/** A place shown in the source. */
export {}
