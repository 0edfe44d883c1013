// Not built yet.

/** Groups, nested builds. */
export {}
