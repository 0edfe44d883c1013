/** The one collator of the engine: `localeCompare` would build another for each comparison. */
export const CHINESE_ORDER = new Intl.Collator('zh-CN')

/**
 * Written forms in the order in which a pattern must try them, so that 各组合 is not read as 各组.
 * Equally long ones keep their order, or take the given one: `longestFirst(names, CHINESE_ORDER.compare)`.
 */
export function longestFirst(surfaces: Iterable<string>, equallyLong: SurfaceComparison = keepOrder): string[] {
  return [...surfaces].sort((a, b) => b.length - a.length || equallyLong(a, b))
}

type SurfaceComparison = (a: string, b: string) => number

const keepOrder: SurfaceComparison = () => 0
