// Not built yet.

/** Pull, swipe, hold. */
export {}
