// Not built yet.

/** What a picture said, typed in. */
export {}
