import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { bracketedLinkedGroupsSharedSuffixScope } from './bracketed-linked'

const group = (...zodiacs: readonly string[]): string =>
  `噪声〈【〉 ${zodiacs.map((zodiac) => `生肖〈${zodiac}〉`).join(' ')} 噪声〈】〉`
const GROUPS = `${group('鼠', '牛')} ${group('虎', '兔')}`
const EACH = '介词〈一组〉{pricing.per-source-group}'
const LINKED = '玩法 二连肖〈连〉{ontology.gameplay.bracketed-group-cardinality}'
const SUFFIX = `金额〈10〉 ${EACH} ${LINKED}`
const LEADING = '玩法〈特肖〉 生肖〈龙〉 金额〈5〉'
const ORDERS = '连: 鼠 牛 = 10 per-source-group | 连: 虎 兔 = 10 per-source-group | [multi-tier-linked-zodiac]'

test.each([
  [`${GROUPS} ${SUFFIX}`, ORDERS],
  [`生肖〈龙〉 金额〈5〉 ${GROUPS} ${SUFFIX}`, ORDERS],
  [`${GROUPS} 金额〈10〉 ${EACH} 玩法〈二连肖〉`, undefined],
  [`${group('鼠', '牛')} ${SUFFIX}`, undefined],
  [`${GROUPS} ${group('龙', '蛇', '马')} ${SUFFIX}`, undefined],
  [`${GROUPS} ${group('龙', '龙')} ${SUFFIX}`, undefined],
  [`${group('鼠', '牛')} ${SUFFIX} ${group('虎', '兔')}`, undefined],
  [`${GROUPS} 金额〈5〉 ${SUFFIX}`, undefined],
  [`${GROUPS} ${EACH} 金额〈10〉 ${LINKED}`, undefined],
  [`${LEADING} ${GROUPS} ${SUFFIX}`, `特肖: 龙 = 5 per-selection | ${ORDERS}`],
  [`玩法〈特肖〉 生肖〈龙〉 ${GROUPS} ${SUFFIX}`, undefined],
  [`玩法〈特肖〉 生肖〈马〉 生肖〈龙〉 金额〈5〉 ${GROUPS} ${SUFFIX}`, undefined],
  [`玩法〈特码〉 ${LEADING} ${GROUPS} ${SUFFIX}`, undefined],
])('%s', (note, expected) => {
  const message = messageOf(note)
  const model = bracketedLinkedGroupsSharedSuffixScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('groups are counted behind the order that leads them', () => {
  const model = bracketedLinkedGroupsSharedSuffixScope(messageOf(`${LEADING} ${GROUPS} ${SUFFIX}`), NO_NESTED_BUILDS)
  const ids = ['leading-clause-1', 'clause-2', 'clause-3'].map((id) => `semantic-bracketed-linked-${id}`)
  expect(model).toMatchObject({
    childScopeIds: ids,
    pricingBindings: [
      { bindingId: 'semantic-bracketed-linked-leading-pricing-1', targetClauseId: ids[0] },
      { bindingId: 'semantic-bracketed-linked-pricing-2', targetClauseId: ids[1] },
      { bindingId: 'semantic-bracketed-linked-pricing-3', targetClauseId: ids[2] },
    ],
    parentGrouping: { childClauseIds: ids },
  })
})
