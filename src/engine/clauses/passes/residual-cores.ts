// Not built yet.

/** Cores, wrappers, price gaps. */
export {}
