/** Written forms in the order in which a pattern must try them, so that 各组合 is not read as 各组. */
export function longestFirst(surfaces: Iterable<string>): string[] {
  const byLength: string[][] = []
  for (const surface of surfaces) {
    const alike = byLength[surface.length]
    if (alike) alike.push(surface)
    else byLength[surface.length] = [surface]
  }
  return byLength.reverse().flat()
}
