// Not built yet.

/** Loopback only; the page; who may ask. */
export {}
