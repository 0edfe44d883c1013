// Not built yet.

/** Rows by person and odds. */
export {}
