/*
 * Pins the small recognisers for issue numbers, draw names and order-placing words. Some exports
 * are pattern fragments, so these tests compile them with their own flags; others are functions
 * that take a whole text or return word lists. The undefined and false rows mark where each
 * recogniser must stop.
 */
import { expect, test } from 'vitest'
import {
  isSemanticParallelRegionPlaceActionSurface,
  isSemanticRegionReplicationDeclarationSurface,
  resolveSemanticDirectRegionTerm,
  SEMANTIC_DIRECT_REGION_PATTERN,
  SEMANTIC_EXPLICIT_PERIOD_PATTERN,
  SEMANTIC_LINKED_ZODIAC_COUNT_HEADING_PATTERN,
  semanticBarePeriodNumber,
  semanticContextualRegionSurfaces,
  semanticPlaceCommandSurfaces,
} from './region-and-place-surfaces'

test.each([
  ['1', 1],
  ['007', 7],
  ['０３', 3],
  ['365', 365],
  ['366', undefined],
  ['0', undefined],
  ['1234', undefined],
  ['12a', undefined],
  ['', undefined],
])('%s as an issue: %s', (raw, period) => expect(semanticBarePeriodNumber(raw)).toBe(period))

// 12345期 names nothing because a match may not begin in the middle of a number; otherwise 2345期
// would be found. Behind 期, 06.18 begins a list of numbers, whereas 32/05.18 still names issue 32.
test.each([
  ['第12期', '第12期'],
  ['新澳 第 3 期', '第 3 期'],
  [' 12期', '12期'],
  ['期 2026', '期 2026'],
  ['5期12', '5期'],
  ['12345期', undefined],
  ['期12345', undefined],
  ['香港期06.18各10', undefined],
  ['香港期06 18各10', undefined],
  ['期12 01.02各10', '期12'],
  ['期32/05.18各10', '期32'],
])('%s names the issue %s', (text, period) => {
  expect(new RegExp(SEMANTIC_EXPLICIT_PERIOD_PATTERN, 'u').exec(text)?.[0]).toBe(period)
})

test.each([
  ['三肖中', '三'],
  ['六肖中', undefined],
])('%s counts %s signs', (heading, count) => {
  expect(new RegExp(SEMANTIC_LINKED_ZODIAC_COUNT_HEADING_PATTERN, 'u').exec(heading)?.[1]).toBe(count)
})

// Case and inline blanks are ignored, but full-width letters are not folded and a line break is no
// blank.
test.each([
  ['hk', '香港六合彩'],
  ['H K', '香港六合彩'],
  ['新 澳', '新澳门六合彩'],
  ['ＨＫ', undefined],
  ['新\n澳', undefined],
  ['澳门', undefined],
  ['constructor', undefined],
])('%j names %s', (surface, region) => {
  expect(resolveSemanticDirectRegionTerm(surface)?.normalizedValue).toBe(region)
})

test('the longest name of a draw is found, blanks or not', () => {
  const region = new RegExp(SEMANTIC_DIRECT_REGION_PATTERN, 'iu')
  expect(['新澳 门01', '老澳门六合彩', 'h\u3000k', '香\n港'].map((text) => region.exec(text)?.[0])).toEqual([
    '新澳 门',
    '老澳门六合彩',
    'h\u3000k',
    undefined,
  ])
})

test('short names and place words keep their order', () => {
  const short = [
    '奥',
    '噢门',
    '奥门',
    'AT',
    'A T',
    'a t',
    'at',
    '新奖',
    '澳门',
    '澳',
    '港',
    '香',
    '巷',
    '新',
    '老',
    '旧',
  ]
  // The comparison includes order, so rearranging the entries behind these names fails here too.
  expect(semanticContextualRegionSurfaces()).toEqual(short)
  expect(semanticPlaceCommandSurfaces().join(' ')).toBe('买注 買注 下注 投注 打注 买 買 下 投 打')
})

test.each([
  ['各1份', true],
  ['各 一 份 。', true],
  ['各壹份', true],
  ['各１份', true],
  ['【同数】', true],
  ['各2份', false],
  ['各1份了', false],
  ['同数了', false],
  ['同数各1份', false],
])('%s asks for one copy each: %s', (surface, isOneEach) => {
  expect(isSemanticRegionReplicationDeclarationSurface(surface)).toBe(isOneEach)
})

// Only the first word is compared, after leading punctuation: ，都下 了 passes on 都下, while 下3 is one
// word and fails.
test.each([
  ['同买', true],
  ['一起投！', true],
  ['，都下 了', true],
  ['下', true],
  ['买买', false],
  ['买🈚', false], // the sign is 无 in a square
  ['下3', false],
  ['我们一起下', false],
  ['', false],
])('%s places the same for all: %s', (surface, isShared) => {
  expect(isSemanticParallelRegionPlaceActionSurface(surface)).toBe(isShared)
})
