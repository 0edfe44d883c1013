import { expect, test } from 'vitest'
import { orderOf } from './orders-for-tests'
import { implicitPricingBoundaries, regionBoundaries } from './region-and-price-boundaries'

// What stands behind each boundary: behind the region that closes an order, or from the region that opens one.
test.each([
  ['香港01各10', ''],
  ['01各10香港', ''],
  ['01各10香港02各5', '02各5'],
  ['香港01各10老澳02各5', '老澳02各5'],
  ['香港01各10老澳', ''],
  ['香港01各10老澳。02各5', '老澳。02各5'],
  ['香港01各10老澳，。02各5', '，。02各5'],
  ['香港01各10老澳。02。各5', '。02。各5'],
  ['01各10香港02各10老澳03各10', '02各10老澳03各10 | 03各10'],
])('regions: %s', (text, expected) => {
  const boundaries = regionBoundaries(orderOf(text))
  expect(boundaries.map(({ start }) => text.slice(start)).join(' | ')).toBe(expected)
  for (const { start, kind, tokens } of boundaries) {
    expect(kind).toBe(start === tokens[0]?.start ? 'region-prefix-switch' : 'region-postfix-boundary')
  }
})

// Behind the last play, the last order that has a price of its own.
test.each([
  ['特码01各10，02各20', '02各20'],
  ['特码01各10元 香港，02各20', '02各20 | 02各20'],
  ['特码01各10，02各20，03各30', '03各30'],
  ['特码01，02各20', ''],
  ['01各10，02各20', ''],
  ['特码01各10，02各20，平码', ''],
  ['三中三01 02 03各10，04 05 06各20', ''],
  ['三中三01 02 03各10；04 05 06各20', '04 05 06各20'],
])('prices: %s', (text, expected) => {
  const boundaries = implicitPricingBoundaries(orderOf(text))
  expect(boundaries.map(({ start }) => text.slice(start)).join(' | ')).toBe(expected)
})
