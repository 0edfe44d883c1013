import type { PastedRange } from '../../engine/language/source-text'
import type { FormalOrder, OrderPresentation, OrderPresentationGroup } from '../../engine/orders/wire-records'

/** Carries a stretch of the text that the engine read back into the text that the user gave. */
export type RangeMap = (start: number, end: number) => PastedRange

/** Display texts of message groups, kept from one recognition to the next. */
export interface PresentationCache {
  /** By display key; at most 4096, the oldest goes first. */
  readonly groups: Map<string, DisplayPattern>
  shell?: Omit<OrderPresentation, 'groups'> | undefined
}

/** The texts of one group, without ids and places. */
interface DisplayPattern {
  readonly rows: readonly {
    readonly prefix: string
    readonly body: string
    readonly segments: readonly {
      readonly body: string
      readonly sharedPricing: string | null
      readonly items: readonly {
        readonly prefix: string | null
        readonly body: string
        readonly compactBody: string
        readonly displayText?: string
      }[]
    }[]
  }[]
}

/** What decides how a group reads: all of its texts, and what is played. */
export function displayKey(group: OrderPresentationGroup, orders: readonly FormalOrder[]): string {
  return JSON.stringify({ ...group, plays: orders.map(({ gameplay }) => gameplay) }, KEY_MEMBERS)
}

/** Ids and places differ whenever a message moves. */
const KEY_MEMBERS = [
  ...['nickname', 'prefix', 'body', 'sharedPricing', 'compactBody', 'canonicalText'],
  ...['rows', 'segments', 'items', 'plays'],
]

export function displayPattern({ rows }: OrderPresentationGroup): DisplayPattern {
  return {
    rows: rows.map(({ prefix, body, segments }) => ({
      prefix,
      body,
      segments: segments.map(({ body, sharedPricing, items }) => ({
        body,
        sharedPricing,
        items: items.map(({ prefix, body, compactBody, displayText }) => ({
          prefix,
          body,
          compactBody,
          ...(displayText !== undefined && { displayText }),
        })),
      })),
    })),
  }
}

/** The group with the texts of a pattern and its places in the user's text; nothing when the two do not fit. */
export function laidOver(
  group: OrderPresentationGroup,
  pattern: DisplayPattern,
  mapRange: RangeMap,
): OrderPresentationGroup | undefined {
  const placed = <Part extends { readonly sourceRange: PastedRange }>(part: Part): Part => ({
    ...part,
    sourceRange: mapRange(part.sourceRange.start, part.sourceRange.end),
  })
  const rows = paired(group.rows, pattern.rows, (row, rowTexts) => {
    const segments = paired(row.segments, rowTexts.segments, (segment, texts) => {
      const items = paired(segment.items, texts.items, (item, itemTexts) => ({ ...placed(item), ...itemTexts }))
      return items && { ...segment, ...texts, items }
    })
    return segments && { ...placed(row), ...rowTexts, segments }
  })
  return rows && { ...placed(group), rows }
}

/** Each part with its texts; nothing when one is left over or does not fit. */
function paired<Part, Texts, Result>(
  parts: readonly Part[],
  texts: readonly Texts[],
  join: (part: Part, texts: Texts) => Result | undefined,
): readonly Result[] | undefined {
  if (parts.length !== texts.length) return undefined
  const joined: Result[] = []
  for (const [index, part] of parts.entries()) {
    const own = texts[index]
    const result = own && join(part, own)
    if (!result) return undefined
    joined.push(result)
  }
  return joined
}

export function retainPattern({ groups }: PresentationCache, key: string, pattern: DisplayPattern): void {
  groups.set(key, pattern)
  const [oldest] = groups.keys()
  if (groups.size > MOST_PATTERNS && oldest !== undefined) groups.delete(oldest)
}

const MOST_PATTERNS = 4096
