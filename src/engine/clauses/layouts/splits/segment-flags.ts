// Not built yet.

/** What it leaves behind. */
export {}
