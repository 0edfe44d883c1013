// Not built yet.

/** 平特 and 平尾 hedged and restored. */
export {}
