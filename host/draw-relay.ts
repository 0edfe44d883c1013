// Not built yet.

/** The four requests, no others; draws from a file. */
export {}
