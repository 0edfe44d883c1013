// Not built yet.

/** One SQLite table, compare and set. */
export {}
