// Not built yet.

/** Tabs, modes, search, closing. */
export {}
