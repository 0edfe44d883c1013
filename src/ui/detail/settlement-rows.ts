// Not built yet.

/** Sheets per odds; gates in words. */
export {}
