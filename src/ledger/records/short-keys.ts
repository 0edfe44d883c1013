/**
 * Stands for a JSON list that is only ever compared; orders and messages carry one each, and written out it would be half
 * of the books. Older books hold the list itself, so whatever comes out of the books goes through here, too.
 */
export function shortKey(text = ''): string {
  if (!text.startsWith('[')) return text

  let [one, other] = [0x811c9dc5, text.length]
  for (let place = 0; place < text.length; place += 1) {
    const code = text.charCodeAt(place)
    one = Math.imul(one ^ code, 0x01000193)
    other = Math.imul(other ^ code, 0x9e3779b1)
  }
  return [one, other].map((half) => (half >>> 0).toString(16).padStart(8, '0')).join('')
}
