// Not built yet.

/** 7个 or 前6个. */
export {}
