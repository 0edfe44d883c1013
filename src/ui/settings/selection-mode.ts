// Not built yet.

/** Pick several, spare the protected. */
export {}
