// Not built yet.

/** A picture read by the shell. */
export {}
