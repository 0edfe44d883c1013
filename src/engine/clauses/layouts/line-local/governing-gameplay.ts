// Not built yet.

/** Which play rules a line. */
export {}
