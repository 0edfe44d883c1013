/*
 * Checks what the resolver concludes about how the numbers, signs and plays of one clause belong
 * together. Each note is turned into tokens once, and its selections, canonical terms and play are
 * all drawn from those same tokens, so the resolver sees one consistent clause. The tables then
 * compare single facts: an operator left open, the numbers of a mixed list, or a play that
 * contradicts 平. Where a reading is in doubt, the expected result is a flag or reason code instead
 * of numbers.
 */
import { expect, test } from 'vitest'
import { isSelectionToken } from '../evidence/evidence-token'
import { written } from '../evidence/tokens-for-tests'
import { canonicalizeEvidenceTerms } from './canonicalize-terms'
import { resolveSemanticSelectionRelationFacts, type SelectionRelationContext } from './selection-relations'

const NOTHING_KNOWN = {
  exactEachNumberPricing: false,
  parallelSelectionSyntax: false,
  explicitParallelSetUnionSyntax: false,
}

/**
 * The play comes from the first 玩法 token of the note; known is spread last, so a case overrides
 * the defaults.
 */
function factsOf(note: string, known: Partial<SelectionRelationContext> = {}) {
  const tokens = written(note)
  const explicitGameplay = tokens.find(({ kind }) => kind === '玩法')?.normalized
  const context = { ...NOTHING_KNOWN, explicitGameplay, ...known }
  return resolveSemanticSelectionRelationFacts(
    tokens,
    tokens.filter(isSelectionToken),
    canonicalizeEvidenceTerms(tokens),
    context,
  )
}

/**
 * The amounts are equal and only the pricing mark differs: 鼠 and 01 parted by a blank resolve with
 * this price but stay unresolved with the one per group.
 */
const EACH_10 = '介词〈各〉{pricing.per-selection} 金额〈10〉'
const GROUP_10 = '介词〈每组〉{pricing.per-source-group} 金额〈10〉'
const PLUS = '号码〈01〉 噪声〈+〉 号码〈02〉'

test('01加02 is a union of numbers', () => {
  // toEqual skips keys that are undefined, but any further fact with a value fails here.
  expect(factsOf(`号码〈01〉 噪声〈加〉 号码〈02〉 ${EACH_10}`)).toEqual({
    unresolvedParallelOperatorSurface: false,
    numberParallelUnion: true,
    mixedNumberZodiacUnresolved: false,
    reasonCodes: [],
  })
})

// A plus or dash that nothing explains keeps the clause open.
test.each([
  [`${PLUS} ${GROUP_10}`, {}, true],
  [`${PLUS} ${GROUP_10}`, { bankerDragSyntax: true }, false],
  [`玩法〈二中二〉 ${PLUS} ${GROUP_10}`, {}, false], // one whole group
  [`玩法〈三中三〉 ${PLUS} ${GROUP_10}`, {}, true],
  [`玩法〈五不中〉 ${PLUS} ${GROUP_10}`, {}, false],
  [`噪声〈+〉 号码〈01〉 号码〈02〉 ${GROUP_10}`, {}, false],
  [`生肖〈鼠〉 噪声〈-〉 号码〈07〉 ${EACH_10}`, {}, true], // 07 may be taken away from the rat
  [`生肖〈鼠〉 噪声〈-〉 号码〈08〉 ${EACH_10}`, {}, false],
  [`生肖〈鼠〉 号码〈08〉 噪声〈-〉 号码〈07〉 ${EACH_10}`, {}, false],
])('%s %o', (note, known, isUnexplained) => {
  const { unresolvedParallelOperatorSurface, reasonCodes } = factsOf(note, known)
  expect(unresolvedParallelOperatorSurface).toBe(isUnexplained)
  expect(reasonCodes).toEqual(isUnexplained ? ['unknown-business-surface'] : [])
})

/**
 * With this flag 鼠01 resolves even without a separator, and the number leads: 01 07 19 31 43.
 */
const EXACT = { exactEachNumberPricing: true }

// 鼠 has 07 19 31 43, 牛 06 18 30 42.
test.each([
  [
    `生肖〈鼠〉 噪声〈 〉 生肖〈牛〉 噪声〈 〉 号码〈01〉 噪声〈 〉 号码〈02〉 ${EACH_10}`,
    {},
    '07 19 31 43 06 18 30 42 01 02',
  ],
  [`玩法〈特码〉 生肖〈鼠〉 生肖〈牛〉 号码〈01〉 号码〈02〉 ${EACH_10}`, {}, '07 19 31 43 06 18 30 42 01 02'],
  [`玩法〈特码〉 号码〈05〉 噪声〈 〉 生肖〈鼠〉 ${EACH_10}`, {}, '05 07 19 31 43'],
  [`玩法〈特码〉 生肖〈马〉 号码〈01〉 ${EACH_10}`, EXACT, undefined], // 特马 is 特码, misspelt
  [`号码〈01〉 噪声〈，〉 生肖〈鼠〉 噪声〈，〉 号码〈02〉 ${EACH_10}`, {}, '01 07 19 31 43 02'],
  [`生肖〈鼠〉 噪声〈 〉 号码〈07〉 ${EACH_10}`, EXACT, '07 07 19 31 43'],
  [`生肖〈鼠〉 噪声〈 〉 号码〈01〉 ${EACH_10}`, {}, '07 19 31 43 01'],
  [`生肖〈鼠〉 号码〈01〉 ${EACH_10}`, {}, undefined], // 鼠01: a price?
  [`生肖〈鼠〉 号码〈01〉 ${EACH_10}`, EXACT, '01 07 19 31 43'],
  [`生肖〈鼠〉 噪声〈改〉 号码〈01〉 ${EACH_10}`, {}, undefined],
  [`玩法〈三中三〉 生肖〈鼠〉 生肖〈牛〉 号码〈01〉 号码〈02〉 ${EACH_10}`, {}, undefined],
  [`生肖〈鼠〉 噪声〈 〉 号码〈01〉 ${GROUP_10}`, {}, undefined],
])('%s %o', (note, known, numbers) => {
  // A refused resolution would give false, not undefined, so the undefined rows demand that there
  // is none at all. A number told twice stays twice: 鼠 with 07 gives 07 07 19 31 43.
  const { mixedNumberZodiacResolution: mixed, mixedNumberZodiacUnresolved } = factsOf(note, known)
  expect(mixed?.ok && mixed.expandedValues.join(' ')).toBe(numbers)
  expect(mixedNumberZodiacUnresolved).toBe(numbers === undefined)
})

test('under 五不中 signs and numbers are sources of one list', () => {
  // The values keep the written order, the four of 鼠 before 01, although the price is per group.
  const { notInResolution, mixedNumberZodiacUnresolved } = factsOf(`玩法〈五不中〉 生肖〈鼠〉 号码〈01〉 ${GROUP_10}`)
  expect(notInResolution?.expandedValues).toEqual(['07', '19', '31', '43', '01'])
  expect(notInResolution?.sources.map(({ sourceValues }) => sourceValues)).toEqual([['鼠'], ['01']])
  expect(mixedNumberZodiacUnresolved).toBe(false)
})

/**
 * The mark on 平 matters together with its place: behind 二连肖 it conflicts, before it it does not.
 */
const PING = '噪声〈平〉{structure.compact-ping-zodiac} 生肖〈鼠〉 金额〈10〉'

test.each([
  [`玩法〈特码〉 ${PING}`, true],
  [`玩法〈平特一肖〉 ${PING}`, false],
  [PING, false],
  ['噪声〈平〉{structure.compact-ping-zodiac} 玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', false],
  [`玩法 二连肖〈平二连〉{gameplay.ping-two-linked-alias} ${PING}`, false],
  [`玩法〈二连肖〉 ${PING}`, true],
])('%s: is 平 another play? %s', (note, isConflict) => {
  const { reasonCodes } = factsOf(note)
  expect(reasonCodes).toEqual(isConflict ? ['gameplay-not-uniquely-determined'] : [])
})
