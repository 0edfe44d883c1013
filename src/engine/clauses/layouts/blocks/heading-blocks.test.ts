/*
 * Checks how a message with several headings is split so that each heading gets a block with its
 * selections and price. The table covers plain blocks, headings that are merged into one block,
 * and texts that the layout declines. The tests below it take up single rules: a zodiac before its
 * play, the marks between blocks, and a price shared by several clauses.
 */
import { expect, test } from 'vitest'
import type { ClauseMessage } from '../../clause-message'
import { inShort, messageOf, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { sharedParent } from '../../whole-message-models'
import { explicitPrefixGameplayBlocksScope } from './heading-blocks'

/**
 * Blocks are built here by generic segmentation alone; the last test adds shared parents.
 */
const layout = (message: ClauseMessage) =>
  explicitPrefixGameplayBlocksScope(message, nestedBuilds(genericClauseSegmentation))

const NUMBERS = '特码: 01 = 5 per-selection'
const THREES = '三中三: 01 02 03 = 10 per-source-group | 三中三: 04 05 06 = 10 per-source-group'

test.each([
  ['特码01各5。平码03.04各10元', `${NUMBERS} | 平码: 03 04 = 10 per-selection`],
  [
    '特码01各5共5三中三01.02.03各10',
    `${NUMBERS} | 三中三: 01 02 03 = 10 per-source-group | declared-total-ignored〈共5〉`,
  ],
  ['特码01各5，复三中三01.02.03.04各10', `${NUMBERS} | 三中三: 01 02 03 04 = 10 per-generated-combination`],
  ['鼠牛虎复二连肖10元特码01各5', `二连肖: 鼠 牛 虎 = 10 per-generated-combination | ${NUMBERS}`],
  ['特码01各5三中三', undefined],
  ['特码三中三01.02.03各5', undefined],
  ['特码01各5', undefined],

  // Headings that belong together stay in one block, which must not be the whole message again.
  ['三中三01.02.03\n三中三04.05.06\n各10\n特码01各5', `${THREES} | ${NUMBERS}`],
  ['复三中三三中二01.02.03.04各5特码01各5', `三中三 三中二: 01 02 03 04 = 5 per-selection | ${NUMBERS}`],
  ['复三中三三中二01.02.03.04各5', undefined],
  ['二连尾1尾2尾二连尾3尾4尾各5特码01各5', `二连尾 二连尾: 1尾 2尾 3尾 4尾 = 5 per-selection | ${NUMBERS}`],
  ['二连尾1尾2尾二连尾3尾4尾各5', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = layout(message)
  expect(model && inShort(message, model)).toBe(expected)
})

test('the first heading may stand behind its zodiac, where the scan has proved it', () => {
  const zodiacPlay = '生肖〈鼠〉 玩法〈特肖〉{ontology.gameplay.compact-zodiac-suffix.context-closed}'
  const numbers = '玩法〈特码〉 号码〈01〉 介词〈各〉{ontology.pricing.per-selection} 金额〈5〉'
  // Only blanks may stand between the zodiac, its play and the amount. The comma in the next
  // message breaks that, so its first heading counts as having no selection.
  expect(layout(messageOf(`${zodiacPlay} 金额〈10〉 噪声〈。〉 ${numbers}`))?.clauses).toHaveLength(2)
  expect(layout(messageOf(`${zodiacPlay} 噪声〈，〉 金额〈10〉 噪声〈。〉 ${numbers}`))).toBeUndefined()
})

test('a block begins at the mark before it, and a plus at its end stays in question', () => {
  // The plus at 7 still belongs to the first block, since the second begins with its heading at 8.
  // The third begins at the 。 at 21, which becomes its boundary evidence.
  const message = orderOf('特码01各5 +三中三01.02.03各5。平码02各5')
  const { clauses } = layout(message) ?? {}
  const plus = message.tokens.find(({ raw }) => raw === '+')
  expect(clauses).toMatchObject([
    { boundaryStrength: 'weak', residualRelationCandidateTokenIds: [plus?.id] },
    { boundaryEvidence: { kind: 'parent-start' }, boundaryStrength: 'strong' },
    {
      boundaryEvidence: {
        kind: 'gameplay-switch-period',
        tokenIds: [message.tokens.find(({ start }) => start === 21)?.id],
      },
      boundaryStrength: 'strong',
    },
  ])
})

test('clauses that share a price get one each', () => {
  const message = orderOf('特码01各5。二连肖鼠牛，虎兔每组10')
  // The shared parent is needed so that 鼠牛 and 虎兔 come out of their block as two clauses under one
  // price.
  const build = nestedBuilds((block) => sharedParent(block, NO_NESTED_BUILDS) ?? genericClauseSegmentation(block))
  const { pricingBindings } = explicitPrefixGameplayBlocksScope(message, build) ?? {}
  // The single 10 is copied to both groups, each copy with its own id and target.
  expect(
    pricingBindings?.map(({ bindingId, kind, targetClauseId, amount }) => [bindingId, kind, targetClauseId, amount]),
  ).toEqual([
    ['semantic-gameplay-block-pricing-1', 'local-clause', 'semantic-gameplay-block-clause-1', 5],
    ['semantic-gameplay-block-pricing-2', 'local-clause', 'semantic-gameplay-block-clause-2', 10],
    ['semantic-gameplay-block-pricing-3', 'local-clause', 'semantic-gameplay-block-clause-3', 10],
  ])
  // The in operator would also find a key that is set to undefined, so the list of children must
  // be really gone from the copies.
  expect(pricingBindings?.some((price) => 'targetChildClauseIds' in price)).toBe(false)
})
