// Not built yet.

/** Switches and rows. */
export {}
