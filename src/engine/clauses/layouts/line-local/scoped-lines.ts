// Not built yet.

/** Entry gate, merged lines. */
export {}
