import { expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import type { SourceRange } from '../language/source-text'
import { scanWith } from './scan-for-tests'
import { distributiveQuantities, gameplayBefore, gameplayBegunBefore, type Scan, setUpScan } from './scan-setup'
import { toldWithKnowledge } from './tokens-for-tests'

type RangeLists = { [Name in keyof Scan]: Scan[Name] extends readonly SourceRange[] ? Name : never }[keyof Scan]

test.each<[text: string, ranges: RangeLists, found: string]>([
  ['三中三01.02.03 特码05', 'gameplayMatches', '三中三 特码'],
  ['平兔肖各10', 'gameplayMatches', ''], // the closing 肖 belongs to 平
  ['平特兔特肖10', 'pingZodiacPostfixMatches', '平特兔特肖'],
  ['一门 每门钱 门各 新门', 'nonBusinessDoorRanges', '一门 每门钱 门各'],
  ['01各10，共100元 组合5 合计：50', 'lexicalDeclaredTotalRanges', '共100元 合计：50'],
  ['买01下注10', 'governedPlaceCommandRanges', '买 下注'],

  ['01各10 鼠每组5', 'lexicalPricingRanges', '各 每组'],
  ['三中三一个10', 'lexicalPricingRanges', '一个'], // the numeral before 一个 belongs to the play
  ['三中三一号10', 'gameplayAdjacentPricingRanges', ''], // that is a number
  ['鼠一个10 牛各5', 'distributivePricingRanges', '一个'],
])('%s: %s', (text, ranges, found) =>
  expect(
    setUpScan(text)
      [ranges].map(({ start, end }) => text.slice(start, end))
      .join(' '),
  ).toBe(found),
)

test.each<[flag: keyof Scan, present: string, absent: string]>([
  ['hasZodiacSurface', '免各10', '01各10'],
  ['hasFragmentedGameplaySurface', '三 中 三', '01各10'],
  ['hasWaveColorSurface', '兰波', '01'],
  ['hasSizeParitySurface', '合单', '01'],
  ['hasLinkedSystemSurface', '复试', '复二三肖'],
  ['hasPlaceCommandSurface', '买01', '01'],
])('%s: %s, not %s', (flag, present, absent) =>
  expect([present, absent].map((text) => setUpScan(text)[flag])).toEqual([true, false]),
)

test('quantities that price open the board, with what proved them', () => {
  expect(toldWithKnowledge(scanWith('鼠1个号10 牛各5', distributiveQuantities))).toBe(
    '介词〈1个号〉{ontology.pricing.per-selection ontology.pricing.distributive-quantity}',
  )
})

test('the play before a place', () => {
  const scan = setUpScan('三中三01 特码05')
  const plays = [0, 1, 3, 6, 7, 8, 99].map((offset) => [
    gameplayBefore(scan, offset)?.gameplay,
    gameplayBegunBefore(scan, offset)?.gameplay,
  ])
  expect(plays).toEqual([
    [undefined, undefined],
    [undefined, '三中三'],
    ['三中三', '三中三'],
    ['三中三', '三中三'],
    ['三中三', '特码'],
    ['特码', '特码'],
    ['特码', '特码'],
  ])
})

test.each(['共 ', '共共', '特码一个', '买各', '平兔肖', '0', ' '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  setUpScan(`共${piece.repeat(10_000 / piece.length)}x`)
  expect(cpuMs() - started).toBeLessThan(1000)
})
