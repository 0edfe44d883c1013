// Not built yet.

/** The user's zodiac table. */
export {}
