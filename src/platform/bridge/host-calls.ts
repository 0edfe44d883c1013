// Not built yet.

/** Ask the host; how it fails. */
export {}
