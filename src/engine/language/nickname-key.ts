import { withoutUnseenCharacters } from './unseen-characters'

/** One spelling for each nickname: full-width letters and outer blanks make no other person, capitals do. */
export function normalizeNicknameKey(value: string): string {
  return withoutUnseenCharacters(value)
    .replaceAll('\u3000', ' ')
    .replace(/[\uFF01-\uFF5E]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - FULL_WIDTH_DISTANCE))
    .trim()
}

/** From a printable ASCII character to its full-width form. */
const FULL_WIDTH_DISTANCE = 0xfee0
