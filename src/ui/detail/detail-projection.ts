// Not built yet.

/** What both panes show. */
export {}
