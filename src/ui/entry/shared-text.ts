// Not built yet.

/** Text from another app. */
export {}
