// Not built yet.

/** Draws in a browser without host. */
export {}
