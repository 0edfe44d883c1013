/*
 * Checks which stretches of text are marked as won: in the text of one order, among overlapping
 * ranges, and in the whole message that holds the order. The helpers for tests supply orders,
 * outcomes and engine, while the marking is the real code. Won parts are written between 〈 and 〉,
 * so a case reads like the row on the screen.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import type { SourceSelectionSemantics } from '../../engine/orders/wire-records'
import { connectEngine } from '../../ledger/engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../../ledger/engine-access/engine-for-tests'
import type { LedgerOrder } from '../../ledger/records/order-records'
import { personForTests, wonForTests } from './order-rows-for-tests'
import {
  highlightedTextParts,
  originalWinningParts,
  selectionHighlightRanges,
  type TextPart,
} from './winning-highlights'

beforeAll(() => connectEngine(engineForTests()))
afterAll(() => connectEngine(undefined))

const told = (parts: readonly TextPart[]): string => parts.map(({ text, won }) => (won ? `〈${text}〉` : text)).join('')

/**
 * Only the numbers are selections here; 马 is marked for 13 because the sender wrote that sign.
 * With a context the engine cannot resolve, the look-up yields no sign and the text stays plain.
 */
const zodiac: Partial<LedgerOrder> = {
  selections: ['01', '13', '25', '37', '49'],
  sourceSelectionSemantics: { kind: 'zodiac', sourceSelections: ['马'] } as unknown as SourceSelectionSemantics,
}

test.each<[text: string, won: string, shown: string, order?: Partial<LedgerOrder>]>([
  ['5号10元', '05', '〈5号〉10元'],
  ['05各5元', '05', '〈05〉各5元'],
  ['05-10每组-5', '05', '〈05〉-10每组-5'],
  ['10号100', '10', '〈10号〉100'], // an amount is no number
  ['05各5元', '06', '05各5元'], // not what was ordered
  ['马各10', '13', '〈马〉各10', zodiac],
  ['马各10', '13', '马各10', { ...zodiac, attributeContextId: 'forgotten' }],
  ['虎兔各10', '兔', '虎〈兔〉各10', { selections: ['虎', '兔'] }],
  ['平特各50\n马\n狗', '狗', '平特各50\n马\n〈狗〉', { selections: ['马', '狗'] }],
  ['特码各10.5\n05 10', '05', '特码各10.5\n〈05〉 10'],
  ['05各10，共10', '05', '〈05〉各10，共10'],
])('%s, %s won', (text, won, shown, members = { selections: ['05', '10'] }) => {
  const order = bookedOrderForTests(members)
  expect(told(highlightedTextParts(text, selectionHighlightRanges(text, order, wonForTests(won))))).toBe(shown)
})

test('of marks that overlap the first stays', () => {
  // Sorted by start they are 0–1, 1–4, 3–5. The second only touches the first and stays a mark of
  // its own; the third starts at 3, before the cursor at 4, and is dropped, so e is not marked.
  const ranges = [[3, 5], [1, 4], [0, 1]] as const // biome-ignore format: a table
  expect(told(highlightedTextParts('abcdef', ranges))).toBe('〈a〉〈bcd〉ef')
})

const message = '01各5 01各5 02各5'
const ofMessage = (sourceText: string, start: number): Partial<LedgerOrder> => ({
  ...{ sourceText, start, selections: [sourceText.slice(0, 2)] },
  sourceGroupRange: { start: 100, end: 100 + message.length },
})

// The group starts at 100, so 105 means place 5, where 01各5 stands. 103 means place 3, where it
// does not, and a search finds it at both 0 and 5. 0 gives −100, but 02各5 stands only once, at 10.
test.each([
  [105, '01各5', '01各5 〈01〉各5 02各5'],
  [103, '01各5', '01各5 01各5 02各5'], // it stands there twice: which one won?
  [0, '02各5', '01各5 01各5 〈02〉各5'],
])('an order of the message from %i: %s', (start, sourceText, shown) => {
  const { items } = personForTests([ofMessage(sourceText, start)])
  expect(told(originalWinningParts(message, items, new Map([['0', wonForTests('01', '02')]])))).toBe(shown)
})
