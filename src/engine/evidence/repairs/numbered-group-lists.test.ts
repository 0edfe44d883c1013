/*
 * Runs numberedGroupLists on messages whose tokens are written out as a note, and compares just
 * the tokens that come back new. The note is derived from the message by simple rules, which a
 * test may correct before the tokens are made. An expected empty string therefore means that no
 * token was rewritten.
 */
import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { told, written } from '../tokens-for-tests'
import { numberedGroupLists } from './numbered-group-lists'

/** What becomes of the tokens of a message; the others stay as they are. */
function changes(message: string, correct = (note: string): string => note): string {
  const tokens = written(correct(noteOf(message)), message)
  // The comparison is by identity, so a rebuilt token shows up even if its content is the same,
  // while a token that was dropped would go unnoticed.
  return told(numberedGroupLists(tokens, setUpScan(message)).filter((token) => !tokens.includes(token)))
}

/** Each number is a selection but for one behind a marker. */
const noteOf = (message: string): string =>
  Array.from(message.matchAll(/(?<marker>每组|各)(?<amount>\d+)|\d+|\p{Cf}|三连肖|三中三|特肖|\p{L}/gu), (match) => {
    // Marker and digits are matched together, ahead of bare digits. That makes the 10 of 每组10 an
    // amount, where a lone 10 would become a number.
    const { marker, amount } = match.groups ?? {}
    const [word] = match
    if (marker)
      return `介词〈${marker}〉{pricing.per-${marker === '各' ? 'selection' : 'source-group'}} 金额〈${amount}〉`
    if (/\d/.test(word)) return `号码〈${word}〉`
    // Nine signs are enough for these messages; another one would be noted as noise.
    if (/[鼠牛虎兔龙蛇马羊猴]/.test(word)) return `生肖〈${word}〉`
    return word.length > 1 ? `玩法〈${word}〉` : `噪声〈${word}〉`
  }).join(' ')

const ordinals = (...numbers: readonly string[]): string =>
  numbers.map((number) => `噪声 fixed-group-list-ordinal〈${number}〉`).join(' ')
const unproved = (...numbers: readonly string[]): string =>
  numbers.map((number) => `噪声 fixed-group-list-unproved-price〈${number}〉`).join(' ')

// In the row numbered 1 and 3 the second place needs a 2, so both numbers get the sequence
// conflict. The last message has no play: rows within one line are sought only behind a play, so
// just one row is found and nothing changes.
test.each([
  ['三连肖\n1. 鼠牛虎\n2. 兔龙蛇\n每组10', ordinals('1', '2')],
  ['三中三：\n1、 01 02 03\n2、 04 05 06\n每组10', ordinals('1', '2')],
  ['三连肖 1. 鼠牛虎 2. 兔龙蛇 每组10', ordinals('1', '2')],
  ['三连肖\n1. 鼠牛虎\n2. 兔龙蛇\n各10', ordinals('1', '2')],
  ['三中三\n1. 01 02 03各10\n2. 04 05 06各20', ordinals('1', '2')],
  ['三连肖\n1.鼠牛虎\n2.兔龙蛇\n每组10', ordinals('1', '2')],
  ['三中三\n1.01 02 03\n2.04 05 06\n每组10', ordinals('1', '2')],
  ['三中三\n1.12 13\n2.14 15\n每组10', ''], // these numbers are played
  ['三中三\n01.02.03.04\n05.06.07.08\n每组10', ''],
  // Each list has its own numbers.
  ['三连肖\n1. 鼠牛虎\n2. 兔龙蛇\n每组10\n三连肖\n1. 鼠牛虎\n2. 兔龙蛇\n每组20', ordinals('1', '2', '1', '2')],
  // Groups of three zodiacs need no name, but then 各 may mean each zodiac.
  ['1. 鼠牛虎\n2. 兔龙蛇\n每组10', ordinals('1', '2')],
  ['1. 鼠牛虎\n2. 兔龙蛇\n各10', unproved('1', '2')],
  ['1. 鼠牛虎每组10\n2. 兔龙蛇每组20', unproved('1', '2')],
  ['三连肖\n1. 鼠牛虎每组10\n2. 兔龙蛇每组20', ordinals('1', '2')],
  ['三连肖\n1. 鼠牛虎每组10\n2. 兔龙每组20', `${ordinals('1')} ${unproved('2')}`],
  ['三连肖\n1. 鼠牛虎\n2. 兔龙\n每组10', unproved('1', '2')],
  ['三连肖\n1. 鼠牛虎\n2. 兔龙龙\n每组10', unproved('1', '2')],
  ['三连肖\n1. 鼠牛虎\n2. 兔龙蛇\n每组10每组20', unproved('1', '2')],
  ['三连肖\n1. 鼠牛虎\n2. 兔龙蛇\n每组10好', unproved('1', '2')],
  [
    '三连肖\n1. 鼠牛虎\n3. 兔龙蛇\n每组10',
    '噪声 fixed-group-list-sequence-conflict〈1〉 噪声 fixed-group-list-sequence-conflict〈3〉',
  ],
  // No list of groups
  ['三连肖好\n1. 鼠牛虎\n2. 兔龙蛇\n每组10', ''],
  ['三连肖\n1. 鼠牛虎\n每组10', ''],
  ['特肖\n1. 鼠牛虎\n2. 兔龙蛇\n每组10', ''],
  ['1. 鼠牛虎 2. 兔龙蛇 每组10', ''],
])('%j', (message, expected) => expect(changes(message)).toBe(expected))

// The search for the price starts behind the last row number, so the amount 2 is passed over and
// 每组10 is found.
test('a row number that was read as an amount is no price, however far the row is set in', () => {
  const withAmount = (note: string): string => note.replace('号码〈2〉', '金额〈2〉')
  expect(changes('三连肖\n  1. 鼠牛虎\n  2. 兔龙蛇\n每组10', withAmount)).toBe(ordinals('1', '2'))
})

test.each([
  ['每组10，8', `${ordinals('1', '2')} 号码 08〈8〉`],
  ['每组10，50', unproved('1', '2')], // cannot be drawn, so it is a second price
])('a number behind the price of a list: %s', (end, expected) => {
  // The pattern is tied to the end of the note, so the row numbers and the price stay as they
  // were. The 8 is a legal number and becomes the selection 08; 50 is not, so it remains a second
  // amount and the shared price is not proved.
  const competing = (note: string): string =>
    note.replace(/号码(〈\d+〉)$/, '金额$1{ontology.amount.competing-unpriced-followup}')
  expect(changes(`三连肖\n1. 鼠牛虎\n2. 兔龙蛇\n${end}`, competing)).toBe(expected)
})
