// Not built yet.

/** Copy, water, share. */
export {}
