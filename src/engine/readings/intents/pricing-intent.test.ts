import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import { groupingIntent } from './grouping-intent'
import { prepareEvidence } from './prepared-evidence'
import { pricingIntent } from './pricing-intent'
import { selectionIntent } from './selection-intent'
import { shapeFacts } from './shape-facts'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection}'
const EACH_GROUP = '介词〈各组〉{pricing.per-source-group ontology.pricing.per-source-group}'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
const FOUR = '号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉'

const intentOf = (note: string) => {
  const prepared = prepareEvidence(written(note), [])
  const shape = shapeFacts(prepared)
  const selection = selectionIntent(prepared, shape)
  return pricingIntent(prepared, shape, selection, groupingIntent(prepared, shape, selection))
}

// What the price is told for, and what it is paid for.
test.each([
  [`号码〈01〉 ${EACH} 金额〈10〉`, 'per-selection selection-items'],
  [`属性〈红波〉 ${EACH} 金额〈10〉`, 'per-selection expanded-selection'],
  ['玩法〈特肖〉 生肖〈鼠〉 金额〈10〉', 'per-selection selection-items'],
  ['噪声〈包〉 属性〈红波〉 金额〈10〉', 'per-order order'],
  [`噪声〈包〉 属性〈红波〉 ${EACH} 金额〈10〉`, 'per-selection expanded-selection'],
  [
    '玩法〈五不中〉 号码〈05〉 号码〈06〉 号码〈07〉 号码〈08〉 号码〈09〉 金额〈10〉',
    'per-source-group source-groups',
  ],
  ['玩法〈平尾〉 尾数 3〈3尾〉 金额〈10〉', 'per-order order'],
  ['玩法〈二连尾〉 尾数 3〈3尾〉 尾数 5〈5尾〉 金额〈10〉', 'per-source-group source-groups'],
  [
    `玩法〈二中二〉 号码〈01〉 噪声〈拖〉 号码〈02〉 ${EACH} 金额〈10〉`,
    'per-generated-combination generated-combinations',
  ],
  [`玩法〈三中三〉 ${SYSTEM} ${FOUR} 金额〈10〉`, 'per-generated-combination generated-combinations'],
  ['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', 'per-source-group source-groups'],
  [
    '玩法〈六肖中特〉 生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉 金额〈10〉',
    'per-source-group source-groups',
  ],
  ['玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈10〉', 'per-source-group source-groups'],
])('%s: %s', (note, told) => {
  const { state, amount, basis, target } = intentOf(note)
  expect(`${basis.value} ${target}`).toBe(told)
  expect([state, amount.value]).toEqual(['resolved', 10])
})

test.each([
  ['号码〈01〉', 'unresolved missing-amount pricing-basis-unresolved'],
  [`号码〈01〉 ${EACH} 金额〈0〉`, 'unresolved non-positive-amount'],
  [`号码〈01〉 ${EACH} 金额〈1000000〉`, 'resolved'],
  [`号码〈01〉 ${EACH} 金额〈1000000.5〉`, 'unresolved amount-exceeds-limit'],
  [`号码〈01〉 ${EACH} 金额〈10〉 金额〈10〉`, 'ambiguous amount-scope-conflict'],
  [`号码〈01〉 ${EACH} 金额〈10〉 ${EACH_GROUP}`, 'ambiguous pricing-basis-conflict'],
  [`玩法〈特码〉 号码〈01〉 ${EACH_GROUP} 金额〈10〉`, 'unsupported gameplay-pricing-unsupported'],
  ['玩法〈特肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', 'unresolved pricing-basis-unresolved'],
])('%s is %s', (note, told) => {
  const { state, reasonCodes } = intentOf(note)
  expect([state, ...reasonCodes].join(' ')).toBe(told)
})

// The unit price, and the total that is only told.
test.each([
  [`玩法〈三中三〉 ${SYSTEM} ${FOUR} 金额〈10〉 ${EACH} 金额〈40〉`, undefined, undefined],
  [`玩法〈三中三〉 ${SYSTEM} ${FOUR} 金额〈10〉 金额〈40〉 噪声〈给我〉`, undefined, undefined],
  [`号码〈01〉 ${EACH} 金额〈10〉 合计 50.5〈共计50.5元〉 合计 60〈合计60〉`, 10, 50.5],
  [`号码〈01〉 ${EACH} 金额〈10〉 合计〈合计〉 合计 60〈合计60〉`, 10, undefined],
])('%s costs %s and declares %s', (note, amount, total) => {
  const intent = intentOf(note)
  expect([intent.amount.value, intent.declaredTotal?.value]).toEqual([amount, total])
})
