import { expect, test } from 'vitest'
import { written } from '../evidence/tokens-for-tests'
import { PRICING_ALIASES, pricingAliasAt, pricingBasisFromKnowledge } from './pricing-aliases'

test('a longer price word is tried first, and the catalog before composed words', () => {
  const lengths = PRICING_ALIASES.map(({ surface }) => surface.length)
  expect(lengths).toEqual(lengths.toSorted((a, b) => b - a))
  expect(PRICING_ALIASES.find(({ surface }) => surface === '各号')?.knowledgeId).toBe('pricing.per-selection')
})

// A gap in a word does not change it. Other markers know their basis themselves.
test.each([
  ['介词 每组〈每 组〉', 'per-source-group'],
  ['介词 各号〈各.号〉', 'per-selection'],
  ['介词 各〈吝〉', undefined],
  ['介词 各组〈组〉{ontology.pricing.per-source-group.shorthand}', 'per-source-group'],
  ['介词 每注〈注〉{ontology.pricing.per-generated-combination.note}', 'per-generated-combination'],
])('%s', (note, basis) => {
  const [marker] = written(note)
  expect(marker && pricingBasisFromKnowledge(marker)).toBe(basis)
})

// 组各, 每数 and 每一注 are composed words: without selections around them they price nothing.
test.each([
  ['号码〈01〉 介词〈组各〉 金额〈10〉', '组各'],
  ['介词〈组各〉 金额〈10〉', undefined],
  ['噪声〈（〉 号码〈01〉 介词〈组各〉 金额〈10〉', undefined], // the group is still open
  ['噪声〈（〉 号码〈01〉 噪声〈）〉 介词〈组各〉 金额〈10〉', '组各'],
  ['噪声〈)〉 号码〈01〉 噪声〈(〉 介词〈组各〉 金额〈10〉', undefined],
  ['号码〈01〉 介词〈各〉 金额〈10〉 噪声〈 〉 介词〈每数〉 金额〈20〉', '每数'], // the same selections once more
  ['号码〈01〉 金额〈10〉 噪声〈 〉 介词〈每数〉 金额〈20〉', undefined],
  ['介词〈每一注〉 金额〈10〉 单位〈元〉 玩法〈三中三〉 号码〈01〉', '每一注'],
  ['介词〈每一注〉 金额〈10〉 单位〈元〉 玩法〈特码〉 号码〈01〉', undefined],
  ['介词〈每一注〉 金额〈10〉 单位〈元〉 号码〈01〉', undefined],
])('%s', (note, surface) => {
  const tokens = written(note)
  const place = tokens.findLastIndex(({ kind }) => kind === '介词')
  expect(pricingAliasAt(tokens, place)?.alias.surface).toBe(surface)
})
