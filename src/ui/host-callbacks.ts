// Not built yet.

/** Back, visible, shared text. */
export {}
