// Not built yet.

/** Send, adopt, recover. */
export {}
