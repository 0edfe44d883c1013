import { expect, test } from 'vitest'
import { messageOf } from '../messages-for-tests'
import { contradictingMarkers, type PricedMarker, pricedMarkers, repeatedMarkers } from './priced-markers'

const each = (raw: string): string => `介词〈${raw}〉{ontology.pricing.per-selection}`
const GROUP = '介词〈每组〉{ontology.pricing.per-source-group}'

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

// Two markers may say the same of an order; where they do not, nobody knows what the amount pays for.
test.each([
  [`玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 ${GROUP} 噪声〈，〉 ${each('各号')} 金额〈10〉`, '每组10 各号10'],
  [`号码〈01〉 号码〈02〉 ${each('各')} 噪声〈，〉 ${each('每个')} 金额〈10〉`, ''],
  [`玩法〈三中三〉 号码〈01〉 ${GROUP} 号码〈02〉 ${each('各号')} 金额〈10〉`, ''],
  [`玩法〈三中三〉 号码〈01〉 ${GROUP} 金额〈5〉 ${each('各号')} 金额〈10〉`, ''],
])('markers that contradict one another: %s', (note, expected) => {
  const message = messageOf(note)
  expect(inShort(contradictingMarkers(message), message.sourceText)).toBe(expected)
})

test.each([
  [`号码〈01〉 号码〈02〉 ${each('各')} 金额〈10〉 ${each('每个')} 金额〈10.0〉`, '每个10.0'],
  [`号码〈01〉 号码〈02〉 ${each('各')} 金额〈10〉 ${each('每个')} 金额〈20〉`, ''],
  [`号码〈01〉 ${each('各')} 金额〈10〉 号码〈02〉 ${each('每个')} 金额〈10〉`, ''],
])('markers that repeat a price: %s', (note, expected) => {
  const message = messageOf(note)
  expect(inShort(repeatedMarkers(message, pricedMarkers(message)), message.sourceText)).toBe(expected)
})
