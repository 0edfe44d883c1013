import { withoutUnseenCharacters } from '../../engine/language/unseen-characters'
import { type KnownTexts, knownTexts } from '../../platform/bridge/copied-text'
import type { Page } from '../shell/page-state'

const STORAGE_KEY = 'orvelle-android-taken-text-v1'
const MOST_TEXTS = 200

/** What came into the editor from the clipboard, in whatever way. It is never pasted by itself again: it may be booked. */
export function takenTexts({ device }: Page): KnownTexts {
  const known = takenOn.get(device) ?? knownTexts(device.storage, STORAGE_KEY, MOST_TEXTS)
  takenOn.set(device, known)
  return { has: (text) => known.has(written(text)), add: (text) => known.add(written(text)) }
}

const takenOn = new WeakMap<Page['device'], KnownTexts>()

/** The same text may come with other line breaks, and with blanks at its end. */
const written = (text: string): string => withoutUnseenCharacters(text).replace(/\r\n?/g, '\n').trim()
