// Not built yet.

/** 十整 and 百整, through the worker. */
export {}
