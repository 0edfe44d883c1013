/** The next of two long texts, as a change of the first. */
export interface TextChange {
  /** How many bytes stay at the beginning, and how many at the end. */
  readonly head: number
  readonly tail: number
  readonly middle: string
}

export function textChange(before: string, after: string): TextChange {
  const most = Math.min(before.length, after.length)
  const shared = sharedLength(most, (from, to) => before.slice(from, to) === after.slice(from, to))
  const head = isInsideCharacter(after, shared) ? shared - 1 : shared
  const left = sharedLength(most - head, (from, to) => lastOf(before, from, to) === lastOf(after, from, to))
  const end = after.length - left
  const tail = isInsideCharacter(after, end) ? end + 1 : end
  return {
    head: byteLength(after, 0, head),
    tail: byteLength(after, tail, after.length),
    middle: after.slice(head, tail),
  }
}

const lastOf = (text: string, from: number, to: number): string => text.slice(text.length - to, text.length - from)

/** Long pieces are compared at once, then ever shorter ones. */
function sharedLength(most: number, isSame: (from: number, to: number) => boolean): number {
  let length = 0
  for (let step = 1 << 20; step > 0; step >>= 1) {
    while (length + step <= most && isSame(length, length + step)) length += step
  }
  return length
}

/** An emoji is one character in bytes, and two in a text. */
const isInsideCharacter = (text: string, at: number): boolean => (text.codePointAt(at - 1) ?? 0) > 0xffff

function byteLength(text: string, from: number, to: number): number {
  let length = to - from
  for (let at = from; at < to; at += 1) {
    const code = text.charCodeAt(at)
    if (code >= 0x80) length += code < 0x800 || (code >= 0xd800 && code < 0xe000) ? 1 : 2
  }
  return length
}
