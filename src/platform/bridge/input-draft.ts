// Not built yet.

/** Receipts of shared texts. */
export {}
