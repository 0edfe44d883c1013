import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import type { SourceRange } from '../../language/source-text'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { told, written } from '../tokens-for-tests'
import { numberLookAlikes } from './number-look-alikes'

/** The tokens of a message of which some are known, and the digits that are no plain numbers. */
function read(text: string, known = '') {
  let taken: readonly SourceRange[] = []
  const tokens = scanWith(text, (scan) => {
    for (const token of written(known, text)) scan.board.append(token)
    taken = nothingFound(numberLookAlikes(scan)).takenDigitRanges
  })
  return { tokens, surfaces: taken.map(({ start, end }) => text.slice(start, end)) }
}

test.each([
  ['05 1O各10', '号码 10〈1O〉'],
  ['1l，l2各10', '号码 11〈1l〉 号码〈l2〉'], // nothing sure stands beside l2
  ['05{O7}各10', '号码 07〈O7〉'],
  ['l7 29各l0', '号码 17〈l7〉'], // the price, too
  ['1O各10', '号码〈1O〉'], // alone it may be anything
  ['1l=5', '号码〈1l〉'],
  ['05 1O', ''],
  ['05 5l各10', '号码〈5l〉'], // 51
  ['05。1O各10', '号码〈1O〉'],
  ['05 A1O各10', ''],
  ['05 l0各10', '号码〈l0〉'],
  ['05 06 l0各10', '号码 10〈l0〉'],

  ['4802各5', '号码〈48〉 号码〈02〉'],
  ['4802', ''],
  ['4848各5', ''],
])('%s', (text, tokens) => expect(told(read(text).tokens)).toBe(tokens))

test('a number that nobody can read keeps its order open', () => {
  const [number] = read('1l各10').tokens
  expect(number).toMatchObject({ coverage: { classification: 'diagnostic-pending', reason: 'invalid-number-atom' } })
})

test.each([
  ['01 3个，5 组。12门各10', '', ['3', '5']],
  ['01 02 组10', '介词〈组〉{ontology.pricing.per-source-group.shorthand}', []],
  ['202期 01各5', '', ['202']],
  ['202期\n01各5', '', ['202']],
  ['12期，202期的', '', []],
  ['4802各5', '', ['4802']],
])('digits that are no selection of %j', (text, known, surfaces) =>
  expect(read(text, known).surfaces).toEqual(surfaces),
)

test.each(['l5 ', 'l0,', '1', ' ', '05 '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  read(`05 ${piece.repeat(10_000 / piece.length)}各x`)
  expect(cpuMs() - started).toBeLessThan(1000)
})
