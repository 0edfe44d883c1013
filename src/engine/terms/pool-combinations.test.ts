/*
 * Checks how an order with 拖 marks becomes ordered pools, and how bets are made from pools. The
 * cases run from words to tokens, then to selections and terms, and end in the facts, so the
 * helpers that feed the reader are tried along with it. An expected pool is told as text, with
 * commas inside a pool and spaces between pools. An order may fail in two ways: with no facts at
 * all, or with facts that carry reason codes.
 */
import { expect, test } from 'vitest'
import { isSelectionToken } from '../evidence/evidence-token'
import { projectSemanticCapabilityTailSelections } from '../evidence/roles/selection-checks'
import { written } from '../evidence/tokens-for-tests'
import { resolveSemanticGameplayCapability } from '../gameplay/gameplay-capabilities'
import { canonicalizeEvidenceTerms } from './canonicalize-terms'
import { generateSemanticPoolCombinations, resolveSemanticPoolCombinationFacts } from './pool-combinations'

/** The facts of tokens that are told word by word: 01 02 拖 鼠 拖 3尾; ⏎ is a new line. */
function factsOf(gameplay: string, words: string) {
  const tokens = written(words.split(' ').map(noteOf).join(' '))
  const capability = resolveSemanticGameplayCapability(gameplay)
  const selections = projectSemanticCapabilityTailSelections(tokens.filter(isSelectionToken), capability)
  return resolveSemanticPoolCombinationFacts(tokens, selections, canonicalizeEvidenceTerms(tokens), capability)
}

/**
 * 拖 and 复式 become plain noise here, so their meaning has to come from the canonical terms and not
 * from a token kind.
 */
function noteOf(word: string): string {
  if (/^\d\d$/.test(word)) return `号码〈${word}〉`
  if (/^[鼠牛虎兔龙蛇马羊猴鸡狗猪]$/.test(word)) return `生肖〈${word}〉`
  if (/^(?:.尾|.波)$/.test(word)) return `属性〈${word}〉`
  return word === '各数' ? '介词〈各数〉{pricing.per-selection}' : `噪声〈${word === '⏎' ? '\n' : word}〉`
}

test.each([
  ['三中二', '01 02 拖 03 04 拖 05', '01,02 03,04 05'],
  ['三中二', '01 拖 02 拖 03 ⏎ 04', '01 02 03,04'],
  ['二连肖', '鼠 拖 牛 羊', '鼠 牛,羊'],
  ['二连尾', '1尾 拖 2尾 3尾', '1 2,3'],
  ['三连肖', '鼠 牛 拖 羊 马 猴 拖 鸡', '鼠,牛 羊,马,猴 鸡'],
  ['三连肖', '鼠 牛 拖 羊 马', '鼠 牛 羊,马'],
])('%s %s', (gameplay, words, pools) => {
  const facts = factsOf(gameplay, words)
  expect(facts?.pools.map(({ values }) => values.join()).join(' ')).toBe(pools)
  expect(facts?.reasonCodes).toEqual([])
})

test.each([
  ['二中二', '01 拖 02 03'], // a banker with its drags
  ['二连肖', '鼠 拖 牛 ， 羊 拖 马'],
  ['三连肖', '鼠 牛 拖 羊 ⏎ 马 猴 拖 鸡'],
  ['三中二', '01 02 03'],
  ['特码', '01 拖 02 拖 03'],
])('%s %s is not written as pools', (gameplay, words) => expect(factsOf(gameplay, words)).toBeUndefined())

const CONFLICT = 'banker-drag-structure-conflict'

// Codes are compared in order. In 01 01 拖 02 拖 03 the repeated 01 counts as a duplicate in its
// pool and as an overlap, while 紫波 yields no number, which leaves zero combinations and adds the
// conflict.
test.each([
  ['三中三', '01 拖 02', CONFLICT],
  ['三中三', '01 ⏎ 02 拖 03 拖 04', CONFLICT],
  ['三中三', '01 拖 02 拖 03 复式', CONFLICT],
  ['三中三', '01 拖 02 拖 03 各数', 'pricing-basis-conflict'],
  ['三中三', '01 拖 拖 03', 'drag-boundary-missing'],
  ['三中三', '01 拖 02 拖 01', 'banker-drag-overlap'],
  ['三中三', '01 01 拖 02 拖 03', 'duplicate-selection-in-group banker-drag-overlap'],
  ['三中三', '01 拖 02 拖 紫波', `invalid-number-selection ${CONFLICT}`],
  ['二连肖', '鼠 拖 01', CONFLICT],
])('%s %s: %s', (gameplay, words, codes) => expect(factsOf(gameplay, words)?.reasonCodes.join(' ')).toBe(codes))

test('a sign in a pool of numbers stands for its numbers', () => {
  const [pool] = factsOf('三中三', '鼠 01 拖 02 拖 03')?.pools ?? []
  expect(pool).toMatchObject({
    sourceTokenIds: ['evidence-1', 'evidence-2'],
    sourceValues: ['鼠', '01'],
    sourceKind: 'attribute',
    values: ['07', '19', '31', '43', '01'],
    take: 1,
  })
})

test('the last pool varies fastest', () => {
  const pools = [{ values: ['01', '02'] }, { values: ['03', '04'] }, { values: ['05'] }]
  const bets = generateSemanticPoolCombinations(pools).map((values) => values.join(' '))
  expect(bets).toEqual(['01 03 05', '01 04 05', '02 03 05', '02 04 05'])
})

// The limit itself is still allowed: 1000 × 100 passes, 1000 × 101 gives nothing. An empty pool or
// no pool at all gives no bet, not one empty bet.
test('no more than 100,000 bets are made', () => {
  const poolOf = (length: number) => ({ values: Array.from({ length }, String) })
  expect(generateSemanticPoolCombinations([poolOf(1000), poolOf(100)])).toHaveLength(100_000)
  expect(generateSemanticPoolCombinations([poolOf(1000), poolOf(101)])).toEqual([])
  expect(generateSemanticPoolCombinations([poolOf(3), poolOf(0)])).toEqual([])
  expect(generateSemanticPoolCombinations([])).toEqual([])
})
