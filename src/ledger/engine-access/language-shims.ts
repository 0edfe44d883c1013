// Not built yet.

/** Methods that older web views lack. */
export {}
