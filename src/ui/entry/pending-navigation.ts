// Not built yet.

/** From question to question. */
export {}
