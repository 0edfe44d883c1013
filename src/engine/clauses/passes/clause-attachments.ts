// Not built yet.

/** May it belong to the clause?. */
export {}
