import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { dominantSequentialLinkedZodiacScope } from './dominant-linked'

const PAIR = '玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉'
const HEADING = '玩法〈平特一肖〉'
const THREE = '玩法〈三连肖〉 生肖〈虎〉 生肖〈兔〉 生肖〈龙〉'
const PRICE = '介词〈各组〉{pricing.per-source-group} 金额〈10〉'
const ORDERS = [
  '二连肖: 鼠 牛 = 10 per-source-group',
  '三连肖: 虎 兔 龙 = 10 per-source-group',
  '[multi-tier-linked-zodiac]',
].join(' | ')

test.each([
  [`${PAIR} ${HEADING} ${THREE} ${PRICE}`, ORDERS],
  [`${HEADING} ${PAIR} ${THREE} ${PRICE} 噪声〈，〉 金额〈0〉`, ORDERS],
  [`${PAIR} ${THREE} ${PRICE}`, undefined],
  [`${HEADING} ${PAIR} ${PRICE}`, undefined],
  [`${PAIR} ${HEADING} 噪声〈 〉 ${THREE} ${PRICE}`, undefined], // the heading stands alone
  [`${PAIR} 玩法〈特肖〉 ${THREE} ${PRICE}`, undefined],
  [`${PAIR} ${HEADING} ${THREE} 噪声〈复式〉{grouping.system-combination} ${PRICE}`, undefined],
  [`${PAIR} ${PRICE} ${HEADING} ${THREE}`, undefined],
  [`${PAIR} ${PRICE} ${HEADING} ${THREE} ${PRICE}`, undefined],
  [`${PAIR} 生肖〈马〉 ${HEADING} ${THREE} ${PRICE}`, undefined],
  [`玩法〈二连肖〉 生肖〈鼠〉 生肖〈鼠〉 ${HEADING} ${THREE} ${PRICE}`, undefined],
  [`${PAIR} ${THREE} ${HEADING} ${PAIR} ${PRICE}`, undefined], // the first title reaches as far as the heading
])('%s', (note, expected) => {
  const message = messageOf(note)
  const model = dominantSequentialLinkedZodiacScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('the heading stays with the title that rules it', () => {
  const message = messageOf(`彩种〈香港〉 ${PAIR} ${HEADING} ${THREE} ${PRICE} 单位〈元〉`)
  const model = dominantSequentialLinkedZodiacScope(message, NO_NESTED_BUILDS)
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses.map(({ evidenceTokenIds }) => evidenceTokenIds.map(rawOf).join(''))).toEqual([
    '二连肖鼠牛各组10元香港',
    '三连肖虎兔龙平特一肖各组10元香港',
  ])
  const [first, second] = model?.clauses ?? []
  expect(first).not.toHaveProperty('residualRelationCandidateTokenIds')
  expect(second?.residualRelationCandidateTokenIds?.map(rawOf)).toEqual(['平特一肖'])
  expect([first?.boundaryStrength, second?.boundaryStrength]).toEqual(['medium', 'strong'])
})
