// Not built yet.

/** Compare, write, read back in doubt. */
export {}
