import { beforeEach, expect, test, vi } from 'vitest'
import { matchesIn } from '../../language/late-pattern'
import type { SourceRange } from '../../language/source-text'
import * as connectorPairs from '../finders/connector-pairs'
import * as localPairs from '../finders/local-pairs'
import { matchedPair, type NumberAmountPairCandidate } from '../finders/number-amount-pair'
import * as weakPairs from '../finders/weak-pairs'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { type Scan, setUpScan } from '../scan-setup'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { pairedAmounts } from './paired-amounts'
import { sharedContext } from './shared-context'

// What the finders find has tests of its own. Here each finds what a test says.
vi.mock('../finders/connector-pairs', { spy: true })
vi.mock('../finders/local-pairs', { spy: true })
vi.mock('../finders/weak-pairs', { spy: true })

const { numberAmountPairCandidates, fullStopNumberAmountPairCandidates, contextualMacauNumberAmountPairCandidates } =
  connectorPairs
const { localNumberAmountPairCandidates } = localPairs
const { implicitWeakNumberAmountPairCandidates } = weakPairs

beforeEach(() => {
  for (const finder of Object.values(connectorPairs)) vi.mocked(finder).mockReturnValue([])
  vi.mocked(localNumberAmountPairCandidates).mockReturnValue([])
  vi.mocked(implicitWeakNumberAmountPairCandidates).mockReturnValue([])
})

/** Every number with a sign and an amount behind it. */
const pairsIn =
  (relationConfidence?: 'structural' | 'weak') =>
  (text: string): readonly NumberAmountPairCandidate[] =>
    matchesIn(text, /(?<!\d)(?<number>\d\d)(?<connector>[/=。澳]+)(?<amount>\d+)(?<unit>元)?/dg).map((match) =>
      matchedPair(match, relationConfidence),
    )

const mergedPairs = (scan: Scan, provenSelectionRangeSpans: readonly SourceRange[] = []) =>
  pairedAmounts(scan, nothingFound({ ...sharedContext(scan), provenSelectionRangeSpans }))

test.each([
  ['12//50元', '介词 各〈//〉 金额〈50〉 单位〈元〉'],
  ['各12//50', ''], // 12 is the amount of 各
  ['12=05+13=18', '介词 各〈=〉 金额〈18〉'], // the first goes on as a sum
])('%j', (text, tokens) => {
  vi.mocked(numberAmountPairCandidates).mockImplementation(pairsIn())
  expect(told(scanWith(text, mergedPairs))).toBe(tokens)
})

test('of two finders that find the same pair the first is believed; its number is no amount any more', () => {
  vi.mocked(numberAmountPairCandidates).mockImplementation(pairsIn())
  vi.mocked(localNumberAmountPairCandidates).mockImplementation(pairsIn('weak'))
  vi.mocked(contextualMacauNumberAmountPairCandidates).mockImplementation(pairsIn('weak'))

  const scan = setUpScan('12//50')
  const { pairedAmounts: pairs, blockedBeforeAmounts } = mergedPairs(scan)
  expect(pairs).toEqual(pairsIn()('12//50'))
  expect(blockedBeforeAmounts).toMatchObject([{ start: 0, end: 2 }])
  expect(scan.board.amountRanges).toEqual([{ start: 4, end: 6 }])
})

test.each([
  ['10/20', ''], // one slash in a range of numbers parts it
  ['10/20 11/30', '介词 各〈/〉 金额〈20〉 介词 各〈/〉 金额〈30〉'],
])('%j within a range of numbers', (text, tokens) => {
  vi.mocked(numberAmountPairCandidates).mockImplementation(pairsIn())
  expect(told(scanWith(text, (scan) => mergedPairs(scan, [{ start: 0, end: text.length }])))).toBe(tokens)
})

test('a full stop pairs no numbers behind a play', () => {
  vi.mocked(fullStopNumberAmountPairCandidates).mockImplementation(pairsIn())
  const tokens = scanWith('12。50 特码13。60', (scan) => {
    scan.board.push('玩法', { start: 6, end: 8 }, '特码')
    mergedPairs(scan)
  })
  expect(told(tokens)).toBe('玩法〈特码〉 介词 各〈。〉 金额〈50〉')
})

test('the period before a region is no number', () => {
  vi.mocked(numberAmountPairCandidates).mockImplementation(pairsIn())
  const tokens = scanWith('12//50', (scan) => {
    scan.board.push('期数', { start: 0, end: 2 }, '12', ['ontology.annotation.leading-region-period'])
    mergedPairs(scan)
  })
  expect(told(tokens)).toBe('期数〈12〉')
})

test.each([
  ['12//20', ['amount-value 20', 'selection 20']],
  ['12//05', ['amount-value 5', 'selection 05']],
  ['12//50', ['amount-value 50']], // no number is that high
])('%j found by its place alone', (text, roles) => {
  vi.mocked(implicitWeakNumberAmountPairCandidates).mockImplementation(pairsIn('weak'))
  const [, amount] = scanWith(text, mergedPairs)
  expect(amount?.roleCandidates?.map(({ role, canonicalValue }) => `${role} ${canonicalValue}`)).toEqual(roles)
})

test('a number that its surroundings prove to be an amount is read again; an amount is read once', () => {
  vi.mocked(localNumberAmountPairCandidates).mockImplementation(pairsIn('structural'))
  const after = (kind: '号码' | '金额'): string =>
    told(
      scanWith('12//20', (scan) => {
        scan.board.push(kind, { start: 4, end: 6 }, '20')
        mergedPairs(scan)
      }),
    )
  expect(after('号码')).toBe('介词 各〈//〉 金额〈20〉')
  expect(after('金额')).toBe('金额〈20〉 介词 各〈//〉')
})

test.each([
  ['鼠牛10文一个', '金额〈10〉{ontology.amount.postfix-per-selection-quantity} 单位〈文〉{ontology.amount.money-unit}'],
  ['鼠0文一只', ''],
  ['平尾3尾各5元', '金额〈5〉 单位〈元〉{ontology.amount.money-unit}'],
])('%j', (text, tokens) => expect(toldWithKnowledge(scanWith(text, mergedPairs))).toBe(tokens))

// More than 49 behind an attribute is the price of all its numbers together.
test.each([
  ['单数100元', undefined, '金额〈100〉 单位〈元〉'],
  ['单数 30', undefined, ''],
  ['05 单数100', { start: 0, end: 2 }, '金额〈100〉'],
  ['05单数100', { start: 0, end: 2 }, ''],
])('%j', (text, number, tokens) => {
  const found = scanWith(text, (scan) => {
    const start = text.indexOf('单数')
    scan.board.push('属性', { start, end: start + 2 }, '单数')
    if (number) scan.board.push('号码', number, '05')
    mergedPairs(scan)
  })
  expect(told(found.filter(({ kind }) => kind === '金额' || kind === '单位'))).toBe(tokens)
})
