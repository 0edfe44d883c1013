// Not built yet.

/** Restore, install, upgrade behind a backup. */
export {}
