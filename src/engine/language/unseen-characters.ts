/**
 * Control and format characters, fillers, variation selectors. Nobody sees them in a chat, so they part no word and make no
 * other name. Those that emoji are made of stay inside them.
 */
const UNSEEN = new RegExp(
  [
    '[^\\P{Cc}\\s\\u0085]',
    '(?![\\u200C\\u200D\\uFE0F\\u{E0020}-\\u{E007F}])[\\p{Cf}\\p{Default_Ignorable_Code_Point}]',
    '(?<!\\p{Extended_Pictographic})\\uFE0F(?!\\u20E3)',
    '(?<!🏴[\\u{E0020}-\\u{E007F}]{0,6})[\\u{E0020}-\\u{E007F}]',
    '(?<![\\p{Extended_Pictographic}\\p{Emoji_Modifier}\\uFE0F])[\\u200C\\u200D]',
    '[\\u200C\\u200D](?!\\p{Extended_Pictographic})',
  ].join('|'),
  'gu',
)

export const withoutUnseenCharacters = (text: string): string => text.replace(UNSEEN, '')

/** What was told about a text without its unseen characters, with each range where it was pasted. */
export function toldOfPastedText(told: unknown, pasted: string): unknown {
  const places = placesOfSeenCharacters(pasted)
  const placeOf = (offset: number): number => places[offset] ?? pasted.length

  function inPlace(value: unknown): unknown {
    if (Array.isArray(value)) return value.map(inPlace)
    if (typeof value !== 'object' || value === null) return value
    const record: Record<string, unknown> = Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, inPlace(member)]),
    )
    const { start, end, sourceText } = record
    if (typeof start !== 'number' || typeof end !== 'number') return record
    const range = { start: placeOf(start), end: placeOf(end) }
    return {
      ...record,
      ...range,
      ...(sourceText !== undefined && { sourceText: pasted.slice(range.start, range.end) }),
    }
  }

  return inPlace(told)
}

function placesOfSeenCharacters(text: string): readonly number[] {
  const places: number[] = []
  let place = 0
  for (const { 0: unseen, index } of text.matchAll(UNSEEN)) {
    while (place < index) places.push(place++)
    place = index + unseen.length
  }
  while (place < text.length) places.push(place++)
  return places
}
