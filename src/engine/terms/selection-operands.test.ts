import { expect, test } from 'vitest'
import { isSelectionToken } from '../evidence/evidence-token'
import { written } from '../evidence/tokens-for-tests'
import { canonicalizeEvidenceTerms } from './canonicalize-terms'
import { resolveSemanticSelectionRelationFacts } from './selection-relations'

/** The sources of a union and its numbers; nothing where it is none. */
function unionOf(note: string, isUnionProved = true) {
  const tokens = written(`${note} 介词〈各数〉{pricing.per-selection} 金额〈10〉`)
  return resolveSemanticSelectionRelationFacts(
    tokens,
    tokens.filter(isSelectionToken),
    canonicalizeEvidenceTerms(tokens),
    {
      explicitGameplay: tokens.find(({ kind }) => kind === '玩法')?.normalized,
      exactEachNumberPricing: true,
      parallelSelectionSyntax: false,
      explicitParallelSetUnionSyntax: isUnionProved,
    },
  )
}

// 鼠 has 07 19 31 43.
test.each([
  ['号码〈07〉 噪声〈加〉 生肖〈鼠〉', '07; 鼠', '07 07 19 31 43'],
  ['玩法〈特码〉 号码〈07〉 噪声〈加〉 生肖〈鼠〉', '07; 鼠', '07 07 19 31 43'],
  // The digits before a tail are tails.
  ['号码 01〈1〉 噪声〈.〉 属性〈2尾〉 噪声〈+〉 号码〈05〉', '1尾; 2尾; 05', '01 11 21 31 41 02 12 22 32 42 05'],
  ['号码 01〈1〉 属性〈2尾〉 噪声〈\n〉 号码〈05〉', '1尾; 2尾; 05', '01 11 21 31 41 02 12 22 32 42 05'],
  // Attributes of one family are two parts, of two families one.
  ['属性〈0尾〉 噪声〈、〉 属性〈1尾〉 噪声〈+〉 号码〈49〉', '0尾; 1尾; 49', '10 20 30 40 01 11 21 31 41 49'],
  ['属性〈红波〉 属性〈4头〉 噪声〈+〉 号码〈49〉', '红波 4头; 49', '40 45 46 49'],
  ['号码〈49〉 噪声〈+〉 属性〈红波〉 属性〈4头〉', '49; 红波 4头', '49 40 45 46'],
])('%s', (note, sources, numbers) => {
  const { genericParallelResolution: union, reasonCodes } = unionOf(note)
  expect(union?.sources.map(({ sourceValues }) => sourceValues.join(' ')).join('; ')).toBe(sources)
  expect(union?.expandedValues.join(' ')).toBe(numbers)
  expect(reasonCodes).toEqual([])
})

test.each([
  '属性〈红波〉 噪声〈改〉 属性〈大数〉 噪声〈+〉 号码〈49〉', // no word says how red and big belong together
  '属性〈红波〉 噪声〈或〉 属性〈绿波〉 噪声〈+〉 号码〈49〉',
  '号码〈49〉 噪声〈，〉 属性〈红波〉 属性〈大数〉 属性〈4头〉 噪声〈，〉 属性〈3头〉',
  '属性〈紫波〉 噪声〈+〉 号码〈49〉',
])('%s is a union that nobody can resolve', (note) => {
  expect(unionOf(note)).not.toHaveProperty('genericParallelResolution')
  expect(unionOf(note).reasonCodes).toEqual(['unknown-business-surface'])
})

// Without proof of the caller the form has to tell it.
test.each([
  ['号码〈01〉 噪声〈、〉 属性〈0尾〉', '01 10 20 30 40'],
  ['号码〈01〉 噪声〈 〉 属性〈0尾〉', undefined],
  ['属性〈0尾〉 生肖〈鼠〉', '10 20 30 40 07 19 31 43'],
  ['属性〈0尾〉 噪声〈改〉 生肖〈鼠〉', undefined],
  ['生肖〈鼠〉 属性〈0尾〉', undefined],
  ['玩法〈特码〉 属性〈0尾〉 生肖〈鼠〉', undefined],
])('%s', (note, numbers) => {
  expect(unionOf(note, false).genericParallelResolution?.expandedValues.join(' ')).toBe(numbers)
})

test.each([
  ['属性〈红波〉 属性〈4头〉 噪声〈+〉 号码〈49〉', false],
  // 绿双 is an intersection by itself.
  ['属性〈大数〉 属性〈绿双〉 属性〈4头〉 噪声〈+〉 号码〈49〉', true],
])('an intersection is in doubt where its words join more than its attributes: %s', (note, isDoubtful) => {
  const [source] = unionOf(note).genericParallelResolution?.sources ?? []
  expect(source).toMatchObject({ isDoubtful })
})
