import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { singleContentPostfixSystemGameplayScope } from './postfix-system-title'

const numbers = (...values: readonly string[]): string => values.map((value) => `号码〈${value}〉`).join(' 噪声〈.〉 ')

const FOUR = `${numbers('01', '02', '03', '04')} 噪声〈复式〉{grouping.system-combination}`
const EACH = '介词〈每组〉{ontology.pricing.per-source-group}'
const LINE_END = '噪声〈\n〉{ontology.boundary.strong}'
const order = (stake: string, total: string): string => `${FOUR} ${EACH} 金额〈${stake}〉 噪声〈=〉 金额〈${total}〉`

const pool = (title: string, stake: string, total: string): string =>
  `${title}: 01 02 03 04 = ${stake} per-generated-combination | [multi-tier-linked-zodiac] | ` +
  `declared-total-ignored〈${total}〉`

// 4 numbers make 4 threes and 6 pairs.
test.each([
  [`${order('10', '40')} 单位〈元〉 ${LINE_END} 玩法〈三中三〉`, pool('三中三', '10', '40 元')],
  [`${order('1.1', '6.6')} ${LINE_END} 玩法〈二中二〉`, pool('二中二', '1.1', '6.6')], // 6.6000000000000005 in doubles
  [`${order('10', '30')} ${LINE_END} 玩法〈三中三〉`, undefined],
  [`${order('10', '40')} 噪声〈 〉 玩法〈三中三〉`, undefined],
  [`噪声〈你好\n〉 ${order('10', '40')} ${LINE_END} 玩法〈三中三〉`, undefined],
  [`${order('10', '40')} ${LINE_END} 玩法〈三中三〉 号码〈05〉`, undefined],
  [`${order('10', '40')} ${LINE_END} 玩法〈特码〉`, undefined],
])('%j', (note, expected) => {
  const message = messageOf(note)
  const model = singleContentPostfixSystemGameplayScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})
