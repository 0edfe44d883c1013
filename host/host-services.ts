// Not built yet.

/** Every action of the protocol. */
export {}
