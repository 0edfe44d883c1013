// Not built yet.

/** Texts and the table as picture. */
export {}
