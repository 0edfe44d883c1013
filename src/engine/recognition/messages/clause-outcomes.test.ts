/*
 * Checks what becomes of the clauses of a message: which range, region and bets or reasons each
 * outcome tells, when failures are folded into one, and how copies for several regions are tied
 * together. It also checks which trailing region sums are dropped and where unknown words are
 * placed in the paste. The notes run through the real analysis, so a change in reading can fail
 * these tests, too.
 */
import { expect, test } from 'vitest'
import type { SemanticClauseOutcome } from '../recognition-records'
import { analysed, outcomesInShort, pastedText, segmentsOf } from './analyses-for-tests'
import { clauseOutcomesOf, unknownSurfacesOf, withoutTrailingRegionCounts } from './clause-outcomes'

function outcomesOf(...notes: readonly string[]): readonly SemanticClauseOutcome[] {
  return clauseOutcomesOf(analysed(segmentsOf(...notes)))
}

// Two failed clauses stay two outcomes as long as nothing unknown stands before the first
// selection. Behind 阿巴 a single failed clause keeps its own range, and of two clauses one that
// closes keeps both apart.
test.each([
  ['二连肖 马牛，虎兔各10', ['〈马牛〉 新澳门六合彩: 马 牛 = 10', '〈虎兔〉 新澳门六合彩: 虎 兔 = 10']],
  ['二连肖鼠各5。香港01各10', ['〈二连肖鼠各5〉 待确认: unsupported-structure', '〈香港01各10〉 香港六合彩: 01 = 10']],
  // Copies first, in the order of their regions, although the open clause stands before them.
  [
    '三中三05.06各5。07.08.09各10新港',
    [
      '〈07.08.09各10〉 新澳门六合彩: 07 08 09 = 10',
      '〈07.08.09各10〉 香港六合彩: 07 08 09 = 10',
      '〈三中三05.06各5〉 待确认: unsupported-structure',
    ],
  ],
  [
    '三中三05.06各10。二连肖鼠各5',
    ['〈三中三05.06各10〉 待确认: unsupported-structure', '〈二连肖鼠各5〉 待确认: unsupported-structure'],
  ],
  ['阿巴 三中三05.06各10', ['〈三中三05.06各10〉 待确认: unsupported-structure']],
  [
    '阿巴 三中三05.06各10。二连肖鼠牛各5',
    ['〈三中三05.06各10〉 待确认: unsupported-structure', '〈鼠牛〉 新澳门六合彩: 鼠 牛 = 5'],
  ],
  ['呵呵', ['〈呵呵〉 待确认: unsupported-structure']],
  ['共计50', []],
])('%s', (text, told) => expect(outcomesInShort(text, outcomesOf(text))).toEqual(told))

test('a message without a clause has one block of its own', () => {
  const [, outcome] = outcomesOf('甲：01各10', '甲：呵呵')
  // The 6 is the offset of the second message, behind five units of 01各10 and a line feed.
  expect(outcome).toMatchObject({
    clauseId: '6-unresolved-message',
    failureDiagnostic: { reasonCodes: ['unknown-business-surface', 'unsupported-structure'] },
  })
})

test('copies of one clause know that they belong together', () => {
  // The slice drops the outcome of 呵呵, which is there so that the copies do not start at 0: two
  // units and a line feed put them at 3.
  const copies = outcomesOf('甲：呵呵', '乙：新澳香港 01各10').slice(1)
  const [first, second] = copies.map(({ replicationGroupingId }) => replicationGroupingId)
  expect(first).toBeDefined()
  expect(second).toBe(first)
  // The pattern takes away the offset and the id of the clause itself, and leaves the ending by
  // which the copies differ.
  expect(copies.map(({ clauseId }) => clauseId.replace(/^3-.*(?=-region-)/, ''))).toEqual(['-region-1', '-region-2'])
})

// With three lines, 2 means that the last one was dropped as a sum and 3 that it stayed a failure:
// 49 may still be a number to play, a blank line cuts the sum off, and 老澳 is another region.
test.each([
  ['01各10港\n02各20港\n港 188', 2],
  ['01各10港\n02各20港\n港 49', 3],
  ['01各10港\n02各20港\n\n港 188', 3],
  ['01各10港\n02各20老澳\n港 188', 3],
  ['01各10港\n港 188', 2], // one order needs no sum
  ['二连肖鼠各5港\n01各10港\n02各20港\n港 188', 4], // and what failed may belong to the sum
])('%s: outcomes kept', (text, kept) => {
  const analyses = analysed(segmentsOf(text))
  expect(withoutTrailingRegionCounts(clauseOutcomesOf(analyses), analyses)).toHaveLength(kept)
})

test('unknown words are told in the pasted text', () => {
  const segments = segmentsOf('甲：01各10', '乙：01.02各10 阿巴阿巴')
  const [surface, ...others] = unknownSurfacesOf(analysed(segments))
  expect(others).toEqual([])
  expect(surface).toMatchObject({ level: 'trailing-noise', blocksRecognition: false })
  // The range counts from the start of the paste, so it only fits the joined text and not the
  // second message alone.
  expect(pastedText(segments).slice(surface?.sourceRange.start, surface?.sourceRange.end)).toBe('阿巴阿巴')
})
