// Not built yet.

/** Plain text and its places in the editor. */
export {}
