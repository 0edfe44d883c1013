// Not built yet.

/** What every change of the text sets off. */
export {}
