/*
 * Runs short word rows through banker-drag resolution and checks the roles, reason codes, group
 * and expanded numbers that come out. factsOf is the shared path: each word becomes a note, the
 * notes become tokens, and the tokens go to the resolver with their selections, canonical terms
 * and the capability of the play. The first table holds rows without any code, the second rows
 * with their exact codes in the order raised.
 */
import { expect, test } from 'vitest'
import { isSelectionToken, type SemanticEvidence } from '../evidence/evidence-token'
import { written } from '../evidence/tokens-for-tests'
import { resolveSemanticGameplayCapability } from '../gameplay/gameplay-capabilities'
import { resolveSemanticBankerDragFacts } from './banker-drag-facts'
import { canonicalizeEvidenceTerms } from './canonicalize-terms'

/** The facts of tokens that are told word by word: 二中二 01 拖 02 各 10. */
function factsOf(words: string) {
  const tokens = written(words.split(' ').map(noteOf).join(' '))
  // Found by kind, not by place, so a row that opens with 各 10 gets the capability of 二中二 as well.
  const play = tokens.find(({ kind }) => kind === '玩法')
  return resolveSemanticBankerDragFacts(
    tokens,
    tokens.filter(isSelectionToken),
    canonicalizeEvidenceTerms(tokens),
    resolveSemanticGameplayCapability(play?.normalized),
  )
}

function noteOf(word: string): string {
  if (/^.中.$/.test(word)) return `玩法〈${word}〉`
  if (/^各/.test(word)) return `介词〈${word}〉{pricing.per-selection}`
  // Must stand before the next test, which 10 would pass too. So 10, 20, 30 and 40 are stakes in
  // these rows and cannot serve as numbers.
  if (/^\d0$/.test(word)) return `金额〈${word}〉`
  if (/^\d\d$/.test(word)) return `号码〈${word}〉`
  if (/^[牛马羊鼠]$/.test(word)) return `生肖〈${word}〉`
  if (word === '香港') return `彩种〈${word}〉`
  // 拖, 胆, 改 and brackets all end here as noise; canonicalizeEvidenceTerms has to find the marks
  // among them.
  return /波|尾/.test(word) ? `属性〈${word}〉` : `噪声〈${word}〉`
}

const joined = (tokens: readonly SemanticEvidence[]): string => tokens.map(({ raw }) => raw).join(' ')

// Words, bankers and drags.
test.each([
  ['二中二 01 胆 02 03 04 拖 各 10', '01 | 02 03 04'],
  ['二中二 01 胆 02 03 拖 各 10 香港', '01 | 02 03'],
  ['二中二 01 拖 02 03 各 10', '01 | 02 03'],
  ['各 10 二中二 01 拖 02 03', '01 | 02 03'],
  ['二中二 各 10 牛 拖 1尾 2尾', '牛 | 1尾 2尾'],
  ['二中二 牛 拖 马 各 10', '牛 | 马'],
  ['二中二 牛 胆 马 羊 拖 各 10', '牛 | 马 羊'],
  ['二中二 牛 拖 1尾 2尾 各 10', '牛 | 1尾 2尾'],
  ['二中二 01 拖 马 各 10', '01 | 马'],
  ['二中二 01 拖 马 羊 各 10', '01 | 马 羊'],
  ['二中二 红波 拖 05 06 各 10', '红波 | 05 06'],
  // Brackets say nothing about plain numbers.
  ['二中二 ( 01 拖 02 03 ) 各 10', '01 | 02 03'],
])('%s', (words, roles) => {
  const { bankerTokens, dragTokens, bankerDragReasonCodes } = factsOf(words)
  expect(`${joined(bankerTokens)} | ${joined(dragTokens)}`).toBe(roles)
  expect(bankerDragReasonCodes).toEqual([])
})

// The first row traced: no shape holds, so the missing 胆 is told; authority was meant but has two
// signs as banker, a conflict; without 胆 the roles stay empty, so 拖 lacks its drags and 马 counts
// as foreign, the second conflict.
test.each([
  // Two signs cannot both be the banker of a pair.
  [
    '二中二 牛 羊 拖 马 各 10',
    'banker-boundary-missing banker-drag-structure-conflict drag-boundary-missing banker-drag-structure-conflict drag-selection-insufficient',
  ],
  ['二中二 牛 拖 红波 各 10', 'zodiac-banker-drag-shape-unsupported'],
  // 各数 pays each number, not each pair.
  [
    '二中二 牛 胆 马 拖 各数 10',
    'zodiac-banker-drag-shape-unsupported banker-boundary-missing drag-boundary-missing drag-selection-insufficient',
  ],
  ['二中二 01 胆 02 03 拖 改 各 10', 'banker-drag-structure-conflict'],
  ['二中二 01 胆 02 ( 03 ) 拖 各 10', 'banker-drag-structure-conflict'],
  ['二中二 01 拖 01 各 10', 'banker-drag-overlap'],
  ['三中三 01 拖 02 03 各 10', 'banker-drag-structure-conflict'],
])('%s is no order: %s', (words, codes) => {
  expect(factsOf(words).bankerDragReasonCodes.join(' ')).toBe(codes)
})

test('胆 behind 拖 makes no group', () => {
  const facts = factsOf('二中二 01 拖 02 胆 03 各 10')
  expect(facts.bankerDragReasonCodes).toContain('banker-drag-boundary-order-invalid')
  expect(facts).not.toHaveProperty('bankerDragGroup')
})

// 05 06 pass in the table above. 01 belongs to 红波 itself, and areCompatible refuses a number drag
// that shares a number with its banker.
test('a red number cannot be drag to all red numbers', () => {
  expect(factsOf('二中二 红波 拖 01 06 各 10').authorityBankerDragShapeApproved).toBe(false)
})

// Ids count all tokens from 1, so 胆 takes evidence-3 and leaves the gap between the sides.
test('the group has both sides', () => {
  expect(factsOf('二中二 01 胆 02 03 拖 各 10').bankerDragGroup).toEqual({
    groupId: 'intent-banker-drag-group-1',
    bankerSelectionTokenIds: ['evidence-2'],
    dragSelectionTokenIds: ['evidence-4', 'evidence-5'],
  })
})

test('several tails are one drag side with the numbers of all', () => {
  const numbers = factsOf('二中二 牛 拖 1尾 2尾 各 10').zodiacBankerDragResolution?.drag.expandedValues
  expect(numbers).toEqual(['01', '11', '21', '31', '41', '02', '12', '22', '32', '42'])
})

test('without 胆 and 拖 there is nothing to tell', () => {
  expect(factsOf('二中二 01 02 各 10')).toMatchObject({
    bankerDragSyntax: false,
    bankerDragReasonCodes: [],
    bankerTokens: [],
    dragTokens: [],
  })
})

// The term alone passes the first check of the resolver; bankerDragOrder then drops it because its
// source token is a label.
test('a label of numbers is no 胆', () => {
  const tokens = written('号码〈01〉 噪声〈胆〉{ontology.selection.number-label.context-closed} 号码〈02〉')
  const terms = canonicalizeEvidenceTerms(tokens)
  expect(terms.map(({ concept }) => concept)).toEqual(['grouping.banker-boundary'])
  expect(resolveSemanticBankerDragFacts(tokens, tokens.filter(isSelectionToken), terms).bankerDragSyntax).toBe(false)
})
