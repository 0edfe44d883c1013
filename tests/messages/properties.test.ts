/*
 * Property tests of the recognizer, run on texts put together from the expected messages. The
 * generators cut, slip and mix known lines into a text of up to four entries, which goes through
 * recognised to be parsed and freed of session ids. The properties then compare the answer with
 * the text itself, with the answer of a session that saw an earlier text, or with the answers for
 * its parts. The last test bounds the time for long repetitive input.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { semanticCountedAmountMatches } from '../../src/engine/gameplay/exact-amounts'
import { withoutRepeatedTexts } from '../../src/engine/intake/export-headers'
import { asItIsRead } from '../../src/engine/language/pasted-text'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import type { CompletedWireResult, RecognitionWireResult } from '../../src/engine/orders/wire-records'
import { canBePassedOver } from '../../src/engine/recognition/session/plain-bets'
import { cpuMs } from '../cpu-time'
import { EXPECTED_MESSAGES } from './expected-messages'
import { lostText } from './lost-text'

// What holds for every text, tried on what people really write: whole lines, and lines that are broken and mixed.

const LINES = [...new Set(EXPECTED_MESSAGES.flatMap(({ text }) => text.split('\n')))].filter((line) => line.trim())
/**
 * A separator stays at the end of its piece, while a price or play word opens the next one, so no
 * character is lost: 05 17各10 gives "05 ", "17" and "各10".
 */
const PIECES = [
  ...new Set(LINES.flatMap((line) => line.split(/(?<=[\s,，、。;；:：/])|(?=[各每共拖复]|[二三]中|[二三]连|特|平)/u))),
]

// Half a price, a loose number or a price more: what people leave behind when they change a line.
const SCRAPS = ['43', '43 ', '另五十', '零五毛', '点六九', '廿二', ' 包红波500', '各', '元', '#', '1', ' 8，']

const line = fc.constantFrom(...LINES)
const pieces = (separator: string) =>
  fc.array(fc.constantFrom(...PIECES), { minLength: 1, maxLength: 6 }).map((all) => all.join(separator))
/** What a hand does to a text, given as the character that it hits and those behind. */
const SLIPS: readonly ((hit: string, behind: string) => string)[] = [
  (_, behind) => behind,
  (hit, behind) => hit + hit + behind,
  (hit, behind) => behind.slice(0, 1) + hit + behind.slice(1),
  (hit, behind) => `${hit} ${behind}`,
  (hit, behind) => `${hit}\n${behind}`,
  (hit, behind) => `${/[!-~]/.test(hit) ? String.fromCharCode(hit.charCodeAt(0) + 0xfee0) : hit}${behind}`,
]
/**
 * The place may lie past the end of a short line. Then hit and behind are both empty, and a slip
 * adds at most its space or line break. Swapping at place 0 turns 05 17 into 50 17.
 */
const slippedLine = fc
  .tuple(line, fc.nat(40), fc.constantFrom(...SLIPS))
  .map(([text, place, slip]) => text.slice(0, place) + slip(text.charAt(place), text.slice(place + 1)))
/**
 * Up to three characters give way to the piece. Length 0 only inserts, and an empty piece only
 * deletes: 平特鸡100 with place 3, length 1 and 43 becomes 平特鸡4300.
 */
const brokenLine = fc
  .tuple(line, fc.nat(40), fc.nat(3), fc.oneof(fc.constantFrom('', ...PIECES), fc.constantFrom(...SCRAPS)))
  .map(([text, place, length, piece]) => text.slice(0, place) + piece + text.slice(place + length))
const text = fc
  .array(fc.oneof(line, slippedLine, brokenLine, pieces(''), pieces(' ')), { minLength: 1, maxLength: 4 })
  .map((lines) => lines.join('\n'))

/**
 * The fixed seed draws the same samples in each run, so a failure can be repeated.
 */
const RUNS = { seed: 13, numRuns: 150 }
const TIMEOUT_MS = 120_000

/** Without the ids that only tell in which session something was found. */
function completed(answer: string): CompletedWireResult {
  // Both the prefix and the last number go: intake-semantic-session-3-12 becomes
  // semantic-session-3. Without this, equal findings from two sessions would not compare equal.
  const result: RecognitionWireResult = JSON.parse(answer.replaceAll(/intake-(semantic-session-\d+)-\d+/g, '$1'))
  if ('error' in result) throw new Error(result.error)
  return { ...result, pending: result.pending.map((item) => ({ ...item, id: '' })) }
}

const recognised = (pasted: string): CompletedWireResult => completed(AndroidSemanticRecognizer.recognize(pasted))

test('whatever the text, the answer holds together and nothing is lost', { timeout: TIMEOUT_MS }, () => {
  fc.assert(
    fc.property(text, (pasted) => {
      // One such line discards the whole text, and another sample is drawn in its place.
      fc.pre(!pasted.split('\n').some((line) => canBePassedOver(line)))
      const result = recognised(pasted)
      for (const { start, end, sourceText } of [...result.orders, ...result.pending]) {
        expect(pasted.slice(start, end)).toBe(sourceText)
      }
      const ids = result.orders.map(({ id }) => id)
      // This is why completed blanks the ids of questions but keeps those of orders.
      expect(new Set(ids).size).toBe(ids.length)
      for (const { amount, combinationCount, totalAmount } of result.orders) {
        // A missing amount or count goes in as 0 but a missing total as -1, which 0 times 0 does
        // not give.
        expect(semanticCountedAmountMatches(amount ?? 0, combinationCount ?? 0, totalAmount ?? -1)).toBe(true)
      }
      const read = asItIsRead(pasted)
      // lostText compares offsets, so the result must belong to the text as it is read. It is
      // recognised anew only when reading changed the text.
      expect(lostText(withoutRepeatedTexts(read), read === pasted ? result : recognised(read))).toEqual([])
    }),
    RUNS,
  )
})

test('a second look, and one after an edit, find the same', { timeout: TIMEOUT_MS }, () => {
  fc.assert(
    fc.property(text, text, (before, after) => {
      const session = AndroidSemanticRecognizer.createRecognitionSession()
      // The answer is dropped; the call only gives the session something to remember before the
      // edit.
      session.recognize(before)
      const edited = `${before}\n${after}`
      expect(completed(session.recognize(edited))).toEqual(recognised(edited))
      expect(recognised(edited)).toEqual(recognised(edited))
    }),
    { ...RUNS, numRuns: 40 },
  )
})

// Each names its play and its price, so a neighbour says nothing of it.
const ORDERS = [
  '特码05 17各10',
  '二中二05.18/07.22各20',
  '三中三复式：\n01.02.03.04各5',
  '五不中\n03.08.15.27.39每组50',
  '06.19.28三中三每组10',
  '二连肖鼠牛，虎兔各10',
  '平特鸡100',
  '特肖：虎狗各50',
  '六肖中特鼠牛虎兔龙蛇100',
  '二连尾3.8尾每组50',
  '包红波500',
  '家禽包200',
]

test('orders that are sound alone are sound together', { timeout: TIMEOUT_MS }, () => {
  const booked = (pasted: string): readonly string[] => {
    const { orders, pending } = recognised(pasted)
    expect(pending).toEqual([])
    // Ids and positions stay out, since the second order moves when it is joined to the first.
    return orders.map(({ gameplay, selections, totalAmount }) => `${gameplay} ${selections.join(' ')}: ${totalAmount}`)
  }
  const order = fc.constantFrom(...ORDERS)
  fc.assert(
    fc.property(order, order, fc.constantFrom('\n', '\n\n', '。', '；', '，', ' '), (first, second, separator) => {
      // The same order may be drawn twice and must then be booked twice.
      expect(booked(first + separator + second)).toEqual([...booked(first), ...booked(second)])
    }),
    RUNS,
  )
})

test.each([
  ['lines that nobody can read', `特码01各10${'\n拖09'.repeat(800)}`],
  ['costs read back', `阿强：鸡各号10${'\n小明：鸡40'.repeat(2000)}`],
  ['many sentences on one line', `05 17各10\n${'老王说好也要。'.repeat(800)}`],
  ['totals of what was bought', `05 17各10${'\n买菜30，一共70'.repeat(800)}`],
  ['receipts that tell a sum', `05 17各10\n${'收到50，'.repeat(1600)}`],
  ['bets that are taken back', '鸡不要，狗50，'.repeat(1150)],
  ['prices without a bet', `05 17各10\n${'1元'.repeat(400)}`],
  ['numbers in one long row', `05 17各10\n${'051729'.repeat(400)}`],
  ['totals one behind the other', `05 17各10\n${'共120'.repeat(1500)}`],
  ['colours that nobody plays', `05 17各10\n${'绿，'.repeat(4900)}`],
  [
    'price words without a price',
    [10, 20, 30, 40].map((stake) => `阿强 20:01\n05 17各${stake}\n${'各'.repeat(9000)}\n`).join(''),
  ],
])('%s cost no more than their length', { timeout: TIMEOUT_MS }, (_, text) => {
  const begun = cpuMs()
  recognised(text)
  // The bound is the same for each text, whatever its length. What was found is not compared,
  // though an error in the answer still throws.
  expect(cpuMs() - begun).toBeLessThan(10_000)
})
