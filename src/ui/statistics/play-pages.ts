// Not built yet.

/** The pages of 平特, 连肖, 连码. */
export {}
