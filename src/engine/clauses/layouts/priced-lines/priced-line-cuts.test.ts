/*
 * Shows where a message is cut into lines and where it stays whole. The first table uses written
 * texts, the second spells out the tokens, so that it can decide which full stop is known as a
 * strong boundary.
 */
import { expect, test } from 'vitest'
import type { ClauseMessage } from '../../clause-message'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { independentLineBlocks } from './priced-line-cuts'

/** The lines of the message; the heading in [ ]. */
function linesOf(message: ClauseMessage): string {
  const { businessLines, leadingContextLine } = independentLineBlocks(message)
  const textOf = ({ range }: { readonly range: { readonly start: number; readonly end: number } }): string =>
    message.sourceText.slice(range.start, range.end)
  return [...(leadingContextLine ? [`[${textOf(leadingContextLine)}]`] : []), ...businessLines.map(textOf)].join(' | ')
}

// In the ninth case 老澳 appears in neither line: the first stops before it and the second starts
// behind the break. The comma case stays whole because 老澳, not a price, stands before the mark.
test.each([
  ['01各10\n02各20', '01各10 | 02各20'],
  ['01各10元；02各20；', '01各10元 | 02各20'],
  ['01各10，02各20', '01各10 | 02各20'],
  ['01，02，各10', '01，02，各10'],
  ['01，02、03各10', '01，02、03各10'], // marks inside a list
  ['01各10，甲', '01各10，甲'], // nothing follows
  ['特码\n01各10\n02各20', '[特码] | 01各10 | 02各20'],
  ['特码01\n02各20', '特码01 | 02各20'],
  ['香港01各10老澳\n02各20', '香港01各10 | 02各20'], // 老澳 opens the second line
  ['香港01各10老澳，02各20', '香港01各10老澳，02各20'],
  ['01各10老澳\n02各20', '01各10老澳 | 02各20'],
  ['香港01各10老澳\n02', '香港01各10老澳 | 02'],
])('%j', (text, lines) => expect(linesOf(orderOf(text))).toBe(lines))

const FIRST = '号码〈01〉 介词〈各〉{pricing.per-selection} 金额〈10〉'
const DASHES = '噪声〈——〉'
const STOP = '噪声〈。〉{ontology.boundary.strong}'
/**
 * One number token for each character: 123 gives three, as many as 三中三 needs, and 1235 gives one
 * too many.
 */
const group = (numbers: string): string => [...numbers].map((digit) => `号码〈${digit}〉`).join(' ')
const each = '介词〈各〉{pricing.per-selection} 金额〈10〉'

// Two dash runs cancel each other, so three priced orders stay together. The full stop cuts only
// where it carries the strong boundary.
test.each([
  // A run of dashes is a line of its own only between two orders that each have a price.
  [`${FIRST} ${DASHES} ${FIRST}`, '01各10 | 01各10'],
  [`号码〈01〉 ${DASHES} ${FIRST}`, '01——01各10'],
  [`${FIRST} ${DASHES} 号码〈02〉`, '01各10——02'],
  [`${FIRST} ${DASHES} ${FIRST} ${DASHES} ${FIRST}`, '01各10——01各10——01各10'],

  [`号码〈01〉 ${STOP} 玩法〈特码〉 号码〈02〉`, '01 | 特码02'],
  ['号码〈01〉 噪声〈。〉 玩法〈特码〉 号码〈02〉', '01。特码02'],
  [`${group('123')} ${each} 玩法〈三中三〉 ${STOP} 号码〈4〉`, '123各10三中三 | 4'],
  [`${group('1235')} ${each} 玩法〈三中三〉 ${STOP} 号码〈4〉`, '1235各10三中三。4'],
])('%s', (note, lines) => expect(linesOf(messageOf(note))).toBe(lines))
