// Not built yet.

/** What won, marked in the text. */
export {}
