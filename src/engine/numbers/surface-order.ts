/** Written forms in the order in which a pattern must try them, so that 各组合 is not read as 各组. */
export function longestFirst(surfaces: Iterable<string>): string[] {
  return [...surfaces].sort((a, b) => b.length - a.length)
}
