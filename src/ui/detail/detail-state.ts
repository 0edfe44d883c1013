// Not built yet.

/** Who is open, what is drawn. */
export {}
