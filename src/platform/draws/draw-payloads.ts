// Not built yet.

/** Two services, one kind of draw. */
export {}
