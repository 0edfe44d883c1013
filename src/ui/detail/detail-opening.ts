// Not built yet.

/** Open, draw once, rebuild in place. */
export {}
