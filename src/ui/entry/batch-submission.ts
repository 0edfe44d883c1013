// Not built yet.

/** Double tap, prepare, save. */
export {}
