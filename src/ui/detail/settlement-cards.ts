// Not built yet.

/** Form cards. */
export {}
