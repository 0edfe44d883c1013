// Not built yet.

/** HTTP through the host. */
export {}
