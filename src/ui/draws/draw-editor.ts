// Not built yet.

/** Seven numbers typed. */
export {}
