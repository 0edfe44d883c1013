// Not built yet.

/** Three filters. */
export {}
