// Not built yet.

/** Region, tab, suggestions. */
export {}
