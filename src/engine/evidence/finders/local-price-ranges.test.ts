import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import {
  exactPackageAmountRanges,
  hyphenSelectionListEvidence,
  leadingContextualPostfixPriceUnitRange,
  strongDelimitedSlashPairBoundary,
} from './local-price-ranges'

test.each([
  ['50, 门5', 2, { start: 4, end: 5 }],
  ['50, 5门', 2, undefined],
  ['50门', 0, undefined],
])('门 at the start of a stretch: %s from %i', (text, start, range) => {
  expect(leadingContextualPostfixPriceUnitRange(text, start, text.length)).toEqual(range)
})

test.each([
  ['01-02-03各10', '', ['01-02-03']],
  ['1+2 + 3个5', '', ['1+2 + 3']],
  ['01-02-各10', '', ['01-02']],
  ['01+02+各10', '', []],
  ['01-02', '', []],
  ['1-2各10-4-5各10', '', ['1-2', '4-5']],
  ['特码 01-02各10', '玩法〈特码〉', ['01-02']],
  ['平码 01-02各10', '玩法〈平码〉', []],
  ['平码;01-02各10', '玩法〈平码〉', ['01-02']],
])('a list joined by hyphens in %s', (text, tokens, lists) => {
  const found = hyphenSelectionListEvidence(text, written(tokens, text))
  expect(found.map(({ start, end }) => text.slice(start, end))).toEqual(lists)
})

test.each([
  ['05/10;', 5],
  ['05/10\n06 ./ 20！07/5', 14],
  ['05/10', undefined],
  ['05/0;', undefined],
  ['55/10;', undefined],
])('the end of the last closed pair in %j', (text, end) => {
  expect(strongDelimitedSlashPairBoundary(text)).toBe(end)
})

test.each([
  ['包红波10', '10', undefined],
  ['01各5 包大数 共 20斤', '20', '斤'],
  ['包大5', '5', undefined],
  ['包蓝单5元', '5', '元'],
  ['包 红波10', undefined, undefined],
])('the price of a package in %s', (text, amount, unit) => {
  const [found] = exactPackageAmountRanges(text)
  expect([found?.amount.text, found?.unit?.text]).toEqual([amount, unit])
  if (found) expect(text.slice(found.amount.start, found.amount.end)).toBe(amount)
})

test('each package has its price', () => {
  expect(exactPackageAmountRanges('包大10 包小20').map(({ amount }) => amount.text)).toEqual(['10', '20'])
})
