// Not built yet.

/** Both sides stay level. */
export {}
