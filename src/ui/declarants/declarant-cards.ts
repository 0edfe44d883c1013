// Not built yet.

/** Name, switches, bare zodiacs. */
export {}
