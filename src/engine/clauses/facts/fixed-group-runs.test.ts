import { expect, test } from 'vitest'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { written } from '../../evidence/tokens-for-tests'
import { resolveFixedGroupSeparatorTopology, semanticFixedSelectionSeparatorTokenIds } from './fixed-group-runs'

/** Numbers of two digits, zodiacs, and noise between them. */
function tokensOf(text: string): readonly SemanticEvidence[] {
  const notes = text.match(/\d\d|[鼠牛虎兔龙蛇]|[^\d鼠牛虎兔龙蛇]+/g) ?? []
  const kindOf = (raw: string) => (/\d/.test(raw) ? '号码' : /[鼠牛虎兔龙蛇]/.test(raw) ? '生肖' : '噪声')
  return written(notes.map((raw) => `${kindOf(raw)}〈${raw}〉`).join(' '))
}

function groupsOf(text: string, size = 3, validateGroupValues = true): string {
  const tokens = tokensOf(text)
  const selections = tokens.filter(isSelectionToken)
  const topology = resolveFixedGroupSeparatorTopology(text, selections, size, tokens, validateGroupValues)
  if (!topology) return 'one pool'
  const groups = topology.groups.map((group) => group.map(({ raw }) => raw).join(' '))
  const signatures = [...topology.innerSignatures, ...topology.outerSeparators.map(({ signature }) => signature)]
  return [groups.join(' | '), ...new Set(signatures)].join(' ; ')
}

// Only what is written proves where a group ends.
test.each([
  ['01 02 03 04 05 06', 'one pool'],
  ['01  02  03  04  05  06', 'one pool'],
  ['01,02,03,04,05,06', 'one pool'],
  ['010203040506', 'one pool'],
  ['01 02 03，04 05 06', '01 02 03 | 04 05 06 ; space ; symbol:,'],
  ['01,02,03  04,05,06', '01 02 03 | 04 05 06 ; symbol:, ; wide-space'],
  ['010203\n040506', '01 02 03 | 04 05 06 ; adjacent-run ; line-break'],
  ['01\n02\n03\n04\n05\n06', 'one pool'],
  ['01,02 03/04,05 06', 'one pool'], // two kinds of separator inside a group
  ['01-02-03 04，05，06', 'one pool'], // each group with marks of its own
  ['(01 02,03)(04=05 06)', '01 02 03 | 04 05 06 ; paired-container'],
  ['((01=02=03)(04=05=06))', 'one pool'], // nested brackets prove nothing by themselves
  ['>01 02 03/>04 05 06>', '01 02 03 | 04 05 06 ; space ; repeated-angle-wrapper'],
  ['01 02 03 04 05', 'one pool'],
  ['01=02=03', '01 02 03'],
  ['01 02 02', 'one pool'],
  ['01 02 50', 'one pool'],
  ['', 'one pool'],
  ['鼠牛 虎、兔 龙蛇', '鼠 牛 虎 | 兔 龙 蛇 ; adjacent-run ; symbol:、'],
  ['0102 03、04 0506', 'one pool'],
  ['鼠、牛、虎肖兔、龙、蛇肖', '鼠 牛 虎 | 兔 龙 蛇 ; symbol:、 ; adjacent-run'],
])('%j: %s', (text, expected) => expect(groupsOf(text)).toBe(expected))

test('values may be judged elsewhere', () => expect(groupsOf('01 01 50', 3, false)).toBe('01 01 50'))

test('single selections are groups only in brackets of their own', () => {
  expect(groupsOf('01，02', 1)).toBe('one pool')
  expect(groupsOf('(01)(02)', 1)).toBe('01 | 02 ; paired-container')
})

// The tokens that the groups account for, told by where they start.
test.each([
  ['01 02 03，04 05 06', [2, 5, 8, 11, 14]],
  ['(01 02 03)(04 05 06)', [0, 3, 6, 9, 13, 16, 19]],
  ['/01/02/03/ /04/05/06/', [3, 6, 9, 14, 17, 20]],
  ['01 02 03 04 05 06', []],
])('%s', (text, starts) => {
  const tokens = tokensOf(text)
  const ids = semanticFixedSelectionSeparatorTokenIds(text, tokens.filter(isSelectionToken), 3, tokens)
  expect(tokens.filter(({ id }) => ids.includes(id)).map(({ start }) => start)).toEqual(starts)
})
