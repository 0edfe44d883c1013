// Not built yet.

/** A broken or locked ledger. */
export {}
