// Not built yet.

/** What a reply means. */
export {}
