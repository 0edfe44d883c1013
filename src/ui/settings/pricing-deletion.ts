// Not built yet.

/** Odds profiles deleted. */
export {}
