/*
 * Checks that region names in order text are found whole, told apart from titles and sources of
 * draws, and brought to one full name; pieces exported as strings are compiled before use.
 */
import { expect, test } from 'vitest'
import {
  CONTEXTUAL_REGION_PATTERN,
  DIRECT_REGION_PATTERN,
  DRAW_PROVIDER_REFERENCE_PATTERN,
  INLINE_OWNED_REGION_TITLES,
  type OwnedRegionTitle,
  PARALLEL_OLD_NEW_REGION_PATTERN,
  REGION_CANDIDATE_PATTERN,
  resolveSemanticRegionSurface,
  STANDALONE_OWNED_REGION_TITLES,
} from './region-words'

// An unknown name falls back to 新澳门六合彩. With a plain object in place of the Map of short names,
// constructor would find an inherited member.
test.each([
  ['hk', '香港六合彩'],
  ['hk六合彩', '香港六合彩'],
  ['港', '香港六合彩'],
  ['老', '老澳门六合彩'],
  ['旧奥', '老澳门六合彩'],
  ['老 澳 门', '老澳门六合彩'],
  ['新澳六合彩', '新澳门六合彩'],
  ['澳门', '新澳门六合彩'],
  ['老新', '新澳门六合彩'],
  ['constructor', '新澳门六合彩'],
])('%s is %s', (written, region) => expect(resolveSemanticRegionSurface(written)).toBe(region))

const first = (piece: string, text: string) => new RegExp(piece, 'u').exec(text)?.[0]

test('the longest name is found first', () => {
  expect(first(DIRECT_REGION_PATTERN, '01各10新 澳门六合彩')).toBe('新 澳门六合彩')
  expect(first(CONTEXTUAL_REGION_PATTERN, '噢门01')).toBe('噢门')
  expect(first(PARALLEL_OLD_NEW_REGION_PATTERN, '老新港01')).toBe('老新港')
  // The pattern is global: search ignores lastIndex, where test would carry it from one text to
  // the next.
  expect(['hK01', '香01', '01各10'].filter((text) => text.search(REGION_CANDIDATE_PATTERN) >= 0)).toEqual([
    'hK01',
    '香01',
  ])
})

// A title must open its line, so 三门 yields no 门. What follows the colon then picks the list.
test.each([
  ['门：\n01各10', ['门'], []],
  ['01各10\n 门 : 02各10', [], ['门']],
  ['三门：01各10', [], []],
  ['门： \n', ['门'], []],
  ['新澳：\n01各10', [], []],
])('titles of %j', (text, alone, withOrder) => {
  const found = (titles: readonly OwnedRegionTitle[]) =>
    titles.flatMap(({ pattern }) =>
      Array.from(text.matchAll(new RegExp(pattern.source, pattern.flags)), ({ groups: { term } = {} }) => term),
    )
  expect([found(STANDALONE_OWNED_REGION_TITLES), found(INLINE_OWNED_REGION_TITLES)]).toEqual([alone, withOrder])
})

test('a source of draws takes all digits before it', () => {
  expect('看123图库 45彩库 6 图库'.match(DRAW_PROVIDER_REFERENCE_PATTERN)).toEqual(['123图库', '45彩库'])
})
