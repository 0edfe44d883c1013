import { expect, test } from 'vitest'
import { messageOf } from '../messages-for-tests'
import { type PricedMarker, pricedMarkers, repeatedMarkers } from './priced-markers'

const each = (raw: string): string => `介词〈${raw}〉{ontology.pricing.per-selection}`

const inShort = (markers: readonly PricedMarker[], text: string): string =>
  markers
    .map(({ term: { sourceRange }, amount }) => text.slice(sourceRange.start, sourceRange.end) + amount.raw)
    .join(' ')

test.each([
  [`号码〈01〉 ${each('各')} 金额〈10〉 号码〈02〉 ${each('各')} 金额〈20〉`, '各10 各20'],
  [`号码〈01〉 ${each('各')} 噪声〈，〉 号码〈02〉 ${each('各')} 金额〈20〉`, '各20'],
  [`号码〈01〉 ${each('各')} 号码〈02〉 金额〈20〉`, ''],
])('markers with their amounts: %s', (note, expected) => {
  const message = messageOf(note)
  expect(inShort(pricedMarkers(message), message.sourceText)).toBe(expected)
})

test.each([
  [`号码〈01〉 号码〈02〉 ${each('各')} 金额〈10〉 ${each('每个')} 金额〈10.0〉`, '每个10.0'],
  [`号码〈01〉 号码〈02〉 ${each('各')} 金额〈10〉 ${each('每个')} 金额〈20〉`, ''],
  [`号码〈01〉 ${each('各')} 金额〈10〉 号码〈02〉 ${each('每个')} 金额〈10〉`, ''],
])('markers that repeat a price: %s', (note, expected) => {
  const message = messageOf(note)
  expect(inShort(repeatedMarkers(message, pricedMarkers(message)), message.sourceText)).toBe(expected)
})
