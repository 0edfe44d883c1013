/*
 * Checks how brackets in a message are read: which only decorate a list, which group orders, where
 * pairs lie, and how numbers are cut into groups. Most tables send a short message through
 * tokensOf, which gives each piece a kind by its look and by whether a price marker precedes it.
 * The wrapper tests draw the resulting ids back in place, so expected strings line up with the
 * message column by column. The others compare ranges, counts, reason codes or group ids.
 */
import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { written } from '../tokens-for-tests'
import {
  fixedGroupsFromNumberTokens,
  matchedSemanticGroupRanges,
  semanticConflictingSelectionWrapperTokenIds,
  semanticSelectionContainerRanges,
  semanticSelectionSurfaceWrapperTokenIds,
} from './bracket-groups'

/** Every piece of a message as a token of the kind that it looks like. */
function tokensOf(message: string): readonly SemanticEvidence[] {
  // The order of alternatives matters: 各, = and 平特 must come before the single character at the
  // end, or 平特 would fall into two pieces.
  const pieces = message.match(/各|=|平特|\d+元?|[^\d]/gu) ?? []
  let isPrice = false
  const notes = pieces.map((piece) => {
    const kind =
      piece === '各' ? '介词' : piece === '平特' ? '玩法' : /\d/.test(piece) ? (isPrice ? '金额' : '号码') : '噪声'
    // A blank leaves the flag as it is, so 各 5 still gives a price. Any other piece clears it: in
    // 01各5 02 the 5 is 金额 and the 02 is 号码 again.
    if (piece !== ' ') isPrice = piece === '各' || piece === '='
    return `${kind}〈${piece}〉`
  })
  return written(notes.join(' '))
}

/** The message with a blank in place of every token that is not meant. */
const shown = (tokens: readonly SemanticEvidence[], ids: ReadonlySet<string>): string =>
  tokens
    .map(({ id, raw }) => (ids.has(id) ? raw : ' '.repeat(raw.length)))
    .join('')
    .trimEnd()

test.each([
  ['(01 02)各5', '(     )'],
  ['01(02 03)各5', ''], // the price is meant for 01 too
  ['(01 02)', ''],
  ['(01各5 02)', ''],
  ['((01 02)各5)', ''],
])('brackets that only decorate: %s', (message, wrappers) => {
  const tokens = tokensOf(message)
  expect(shown(tokens, semanticSelectionSurfaceWrapperTokenIds(tokens))).toBe(wrappers)
})

// Amounts are marked only where a play stands behind the first one inside the pair. In
// (01各5平特02)各6 that also takes in the 6 behind the bracket, while in (平特01各5) the play comes first
// and nothing is marked.
test.each([
  ['(01 02)各5', ''],
  ['((01 02)各5)', '((     )  )'],
  ['(01各5平特02各6)', '(   5     6)'],
  ['(01各5平特02)各6', '(   5    ) 6'],
  ['(01各5\n平特02各6)', ''], // the line has closed its own order
  ['(平特01各5)', ''],
])('brackets that group: %j', (message, conflicting) => {
  const tokens = tokensOf(message)
  expect(shown(tokens, semanticConflictingSelectionWrapperTokenIds(tokens))).toBe(conflicting)
})

// Ranges come in closing order, so ((01)) gives 1-5 before 0-6. A wrong partner, as in (01],
// counts as an unmatched opening; a lone closing bracket is merely not balanced, hence the empty
// string.
test.each([
  ['(01 02)(03 04)', 'balanced 0-7 7-14'],
  ['[01]', 'balanced 0-4'],
  ['((01))', 'balanced nested 1-5 0-6'],
  ['(01]', 'unmatched'],
  ['01)', ''],
  ['1<2', 'unmatched'],
  ['01\n > \n02 <\n', 'balanced'], // arrows that people draw
  ['01', 'balanced'],
])('pairs of brackets: %j', (text, expected) => {
  const { balanced, nested, unmatchedOpening, ranges } = matchedSemanticGroupRanges(text)
  const facts = [balanced && 'balanced', nested && 'nested', unmatchedOpening && 'unmatched']
  expect([...facts, ...ranges.map(({ start, end }) => `${start}-${end}`)].filter(Boolean).join(' ')).toBe(expected)
})

const numbersOf = (message: string): readonly SemanticEvidence[] =>
  tokensOf(message).filter(({ kind }) => kind === '号码')

// One misfit empties the whole result: (01 02)(03) has two containers, but 2 × 2 is not 3.
test.each([
  ['(01 02)(03 04)', 2],
  ['(01 02)(03)', 0],
  ['(01 02)03 04', 0],
  ['((01 02))', 0],
])('brackets that hold two numbers each: %s', (message, count) => {
  expect(semanticSelectionContainerRanges(message, numbersOf(message), 2)).toHaveLength(count)
})

// Numbers in groups of two.
test.each([
  ['01 02\n03 04', '2 2', ''],
  ['01 02,03 04', '2 2', ''],
  ['01-02 03-04', '2 2', ''],
  ['01-02 03 04', '2 2', 'group-boundary-unresolved'],
  ['01 02 03 04', '2 2', 'group-boundary-unresolved'],
  ['01.02.03.04', '2 2', 'group-boundary-unresolved'],
  ['(01 02)[03 04]', '2 2', ''],
  ['(01 02,03 04)', '2 2', ''],
  ['【01 02】 03 04', '2', 'fixed-group-size-mismatch'],
  ['01 02,03', '2 1', 'group-boundary-unresolved fixed-group-size-mismatch'],
  ['(01 02', '', 'group-boundary-unresolved fixed-group-size-mismatch'],
  ['05 05,50 50', '2 2', 'invalid-number-selection duplicate-selection-in-group'],
  ['', '', 'fixed-group-size-mismatch'],
])('%j', (message, expected, reasons) => {
  const { groups, reasonCodes } = fixedGroupsFromNumberTokens(message, numbersOf(message), 2)
  // Groups are returned even when reasons are given: 01 02,03 yields sizes 2 and 1 along with both
  // codes.
  const toldGroups = groups.map(({ selectionTokenIds }) => selectionTokenIds.length)
  expect([toldGroups.join(' '), reasonCodes.join(' ')]).toEqual([expected, reasons])
})

test('a stop parts groups whose numbers are joined by 一', () => {
  const joined = '号码〈01〉 噪声〈一〉{ontology.relation.number-chain-ordinal-connector} 号码〈02〉'
  const message = '01一02.01一02'
  const tokens = written(`${joined} ${joined}`, message)
  const numbers = tokens.filter(({ kind }) => kind === '号码')
  expect(fixedGroupsFromNumberTokens(message, numbers, 2, undefined, tokens).reasonCodes).toEqual([])
  // Without the fifth argument the numbers serve as boundary evidence. They hold no connector, so
  // the stop parts nothing.
  expect(fixedGroupsFromNumberTokens(message, numbers, 2).reasonCodes).toEqual(['group-boundary-unresolved'])
})

// The id is part of what orders are signed with.
test('a group is named by its parent, its place and its numbers', () => {
  const idOf = (parent?: string) => fixedGroupsFromNumberTokens('01 02', numbers, 2, parent).groups[0]?.groupId
  const numbers = written('号码〈01〉 号码〈02〉', '01 02')
  // JSON.stringify drops an undefined parent, so its key is absent from the first id. The order of
  // keys is part of the id too.
  const place = '"start":0,"end":5,"selectionTokenIds":["evidence-1","evidence-2"]}'
  expect(idOf()).toBe(`intent-group:{${place}`)
  expect(idOf('intent-parent-group-1')).toBe(`intent-group:{"parentGroupId":"intent-parent-group-1",${place}`)
})
