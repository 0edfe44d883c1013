// Not built yet.

/** What the screen remembers and does. */
export {}
