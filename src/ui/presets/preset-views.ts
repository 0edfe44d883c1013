// Not built yet.

/** List and dialogs. */
export {}
