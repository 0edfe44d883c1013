// Not built yet.

/** A part per marker. */
export {}
