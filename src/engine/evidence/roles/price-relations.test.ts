import { expect, test } from 'vitest'
import { textOf, told, written } from '../tokens-for-tests'
import { preserveUnknownNumericPricingRelations, resolveGovernedExplicitPricingConnectors } from './price-relations'

const preserved = (note: string) => {
  const tokens = written(note)
  return preserveUnknownNumericPricingRelations(tokens, textOf(tokens))
}

const CHAIN = '噪声〈=〉 号码〈10〉 噪声〈=〉 号码〈20〉'
const whole = (relation: string) => `噪声 unresolved-numeric-pricing-relation〈${relation}〉`

// No price is read out of a relation that nobody knows.
test.each([
  [`生肖〈鼠〉 ${CHAIN}`, `生肖〈鼠〉 ${whole('=10=20')}`],
  [`生肖〈鼠〉 噪声〈 〉 ${CHAIN} 单位〈元〉 号码〈30〉`, `生肖〈鼠〉 噪声〈 〉 ${whole('=10=20元')} 号码〈30〉`],
  [`号码〈01〉 噪声〈=-〉 号码〈5〉`, `号码〈01〉 ${whole('=-5')}`],
  [`号码〈01〉 介词〈各〉 噪声〈each〉 噪声〈 〉 号码〈5.5〉`, `号码〈01〉 介词〈各〉 ${whole('each 5.5')}`],
  [`号码〈01〉 噪声〈按单x〉 号码〈5〉`, `号码〈01〉 介词 per-order〈按单〉 ${whole('x5')}`],
  [`生肖〈鼠〉 玩法〈二连肖〉 噪声〈x〉 号码〈5〉`, `生肖〈鼠〉 玩法〈二连肖〉 ${whole('x5')}`],
  [`生肖〈鼠〉 ${CHAIN} 噪声〈 〉 噪声〈平〉`, `生肖〈鼠〉 ${whole('=10=20')} 噪声〈 〉 玩法 平特一肖〈平〉`],
  [`号码〈01〉 ${CHAIN} 噪声〈平〉`, `号码〈01〉 ${whole('=10=20')} 噪声〈平〉`],
])('%s', (note, expected) => expect(told(preserved(note))).toBe(expected))

test.each([
  `生肖〈鼠〉 噪声〈=〉 号码〈10〉`,
  `生肖〈鼠〉 噪声〈,〉 ${CHAIN}`,
  `生肖〈鼠〉 玩法〈特码〉 ${CHAIN}`,
  `玩法〈特码〉 ${CHAIN}`,
  `生肖〈鼠〉 噪声〈=〉{ontology.boundary.weak} 号码〈10〉 噪声〈=〉{ontology.boundary.weak} 号码〈20〉`,
  `生肖〈鼠〉 ${CHAIN} 介词〈各〉 金额〈5〉`,
  `生肖〈鼠〉 ${CHAIN} 噪声〈=〉 生肖〈牛〉`,
  `生肖〈鼠〉 ${CHAIN} 噪声〈=〉 生肖〈牛〉`,
  `生肖〈鼠〉 噪声〈=〉 号码〈10〉 噪声〈=〉 生肖〈20龙〉`, // a token that the relation would cut in two
])('stays as it is: %s', (note) => expect(preserved(note)).toEqual(written(note)))

test('a relation keeps its order open, and its pieces tell why', () => {
  const tokens = preserved(`生肖〈鼠〉 噪声〈按单x〉 号码〈5〉 噪声〈平〉`).slice(1)
  expect(tokens).toMatchObject([
    {
      id: 'evidence-2-pricing-prefix',
      knowledgeIds: ['ontology.pricing.per-order'],
      coverage: { classification: 'consumed' },
    },
    {
      id: 'evidence-2',
      start: 3,
      end: 5,
      knowledgeIds: ['ontology.pricing.unknown-numeric-relation'],
      coverage: { classification: 'diagnostic-pending', reasonCode: 'unknown-business-surface' },
    },
    { knowledgeIds: ['structure.compact-ping-zodiac', 'ontology.gameplay.compact-ping-unresolved-price'] },
  ])
})

const connectors = (note: string): string =>
  told(resolveGovernedExplicitPricingConnectors(written(note)).filter(({ coverage }) => coverage !== undefined))

const candidate = (raw: string) => `噪声 explicit-pricing-connector-candidate〈${raw}〉`

test.each([
  [`生肖〈鼠〉 噪声〈/〉 金额〈10〉`, candidate('/')],
  [`生肖〈鼠〉 噪声〈 = 〉{ontology.boundary.weak} 介词〈各〉`, candidate(' = ')],
  [`生肖〈鼠〉 噪声〈/〉 介词〈各〉`, ''], // no price in the whole message
  [`生肖〈鼠〉 噪声〈//〉 金额〈10〉`, ''],
  [`号码〈01〉 噪声〈/〉 介词〈各〉{ontology.pricing.per-selection} 噪声〈 〉 金额〈10〉`, ''],
  [`号码〈01〉 噪声〈/〉 介词〈各〉{ontology.pricing.per-selection} 噪声〈\n〉 金额〈10〉`, candidate('/')],
  [`生肖〈鼠〉 噪声〈/〉 介词〈各〉{ontology.pricing.per-selection} 金额〈10〉`, candidate('/')],
  [`玩法〈特码〉 噪声〈=〉 号码〈01〉 金额〈10〉`, ''],
  [`金额〈10〉 噪声〈=〉 介词〈各〉`, ''],
  [`玩法〈特码〉 噪声〈=〉 玩法〈平特一肖〉`, ''],
  [`玩法〈特码〉 噪声〈=〉 玩法〈特码〉`, candidate('=')],
  [`生肖〈鼠〉 噪声〈=〉{ontology.boundary.group} 金额〈10〉`, ''],
])('a sign that may glue a price: %j', (note, expected) => expect(connectors(note)).toBe(expected))
