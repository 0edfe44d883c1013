// Not built yet.

/** May this be read, may that replace it?. */
export {}
