/*
 * Tests that a region set off by a line break falls out of the range of a priced clause while its
 * evidence stays the same.
 */
import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { trimRangesAtRegionLines } from './region-lines'

const EACH = '介词〈各〉'
const BREAK = '噪声〈\n〉'

// A region on its own line stays with the clause, outside its range.
test.each([
  [`彩种〈新澳〉 ${BREAK} 号码〈01〉 ${EACH} 金额〈5〉`, '01各5'],
  [`号码〈01〉 ${EACH} 金额〈5〉 ${BREAK} 彩种〈新澳〉`, '01各5'],
  [`彩种〈新澳〉 号码〈01〉 ${EACH} 金额〈5〉 彩种〈老澳〉`, '新澳01各5老澳'],
  [`彩种〈新澳〉 ${BREAK} 号码〈01〉`, '新澳\n01'],
])('%s', (note, text) => {
  const { message, model } = clausesOf(note)
  const [clause] = trimRangesAtRegionLines(message, model).clauses
  expect(message.sourceText.slice(clause?.sourceRange.start, clause?.sourceRange.end)).toBe(text)
  expect(clause?.evidenceTokenIds).toEqual(model.clauses[0]?.evidenceTokenIds)
})
