// Not built yet.

/** Text sheets. */
export {}
