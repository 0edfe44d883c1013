/*
 * Checks how messages with linked zodiac titles become priced groups, and when the recogniser
 * declines them by returning undefined. The first table feeds written text through orderOf. The
 * second spells out tokens through messageOf, so that the exact marker and noise tokens are fixed
 * by the case. Both compare the short form of the model, while the remaining tests look at its
 * clauses directly: numbers built behind the last sign, numbers left out, and unread words kept as
 * candidates.
 */
import { expect, test } from 'vitest'
import { closedClause, inShort, messageOf, NO_NESTED_BUILDS, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { linkedZodiacBusinessBlocksScope } from './linked-zodiac-blocks'

const GROUPED = '[multi-tier-linked-zodiac]'
const pair = (zodiacs: string, amount: number): string => `二连肖: ${zodiacs} = ${amount} per-source-group`
const open = (zodiacs: string): string => `? 二连肖: ${zodiacs}`
const BOTH = `${pair('鼠 牛', 10)} | ${pair('虎 兔', 10)} | ${GROUPED}`

// An expected undefined means that the whole message is declined, not that one group is missing. A
// group that is kept but cannot be settled shows as a line with a question mark instead, and its
// issue follows behind the exclamation mark.
test.each([
  // One price for all runs of a title, before or behind them
  ['二连肖鼠牛 虎兔各10', BOTH],
  ['二连肖鼠牛\n虎兔10元', BOTH],
  ['二连肖各10鼠牛\n虎兔', BOTH],
  ['鼠牛\n虎兔二连肖各10', undefined], // the first line has no title
  ['二连肖鼠牛虎兔各10', undefined], // nothing parts the groups
  ['二连肖鼠牛\n虎兔\n01各10', undefined], // the price of the number

  // A price for each run; a marker carries it back over the runs that have none
  ['二连肖鼠牛10元虎兔20元', `${pair('鼠 牛', 10)} | ${pair('虎 兔', 20)} | ${GROUPED}`],
  [
    '二连肖鼠牛\n虎兔10元鼠虎\n牛兔各20',
    `${open('鼠 牛')} | ${pair('虎 兔', 10)} | ${pair('鼠 虎', 20)} | ${pair('牛 兔', 20)} | ${GROUPED} | ! missing-amount〈二连肖 鼠 牛〉`,
  ],
  ['二连肖鼠牛10元20元虎兔各30', undefined],
  ['二连肖鼠牛10元虎兔各0', undefined],
  ['二连肖鼠牛 100\n虎兔 200', `${pair('鼠 牛', 100)} | ${pair('虎 兔', 200)} | ${GROUPED}`],

  // Several titles
  ['二连肖鼠牛各10\n二连肖虎兔各20', `${pair('鼠 牛', 10)} | ${pair('虎 兔', 20)} | ${GROUPED}`],
  ['二连肖：鼠牛，二连肖：虎兔，各10', BOTH],
  ['二连肖鼠牛\n二连肖虎兔各10', undefined], // the price stays on its line
  ['二连肖鼠牛各10\n特肖虎各20', undefined],

  // Runs that are no groups
  [
    '二连肖鼠牛各10\n鼠牛虎各20',
    `${pair('鼠 牛', 10)} | ${open('鼠 牛 虎')} | ${GROUPED} | ! unknown-business-surface〈二连肖 鼠 牛 虎 20〉`,
  ],

  // Pools
  ['二连肖复鼠牛虎各10', `二连肖: 鼠 牛 虎 = 10 per-generated-combination | ${GROUPED}`],
  ['二连肖\n鼠牛虎复各10', `二连肖: 鼠 牛 虎 = 10 per-generated-combination | ${GROUPED}`],
  ['二连肖复鼠牛各10', undefined],
  [
    '二连肖复鼠牛虎各10二连肖鼠牛 虎兔各20', // 复 ends with its price
    `二连肖: 鼠 牛 虎 = 10 per-generated-combination | ${pair('鼠 牛', 20)} | ${pair('虎 兔', 20)} | ${GROUPED}`,
  ],
  ['二连肖鼠牛虎兔各10，复式4连鼠牛虎兔龙各20', undefined], // 复式 is for the title behind it
  ['二连肖鼠牛虎各10\n复', `${open('鼠 牛 虎')} | ${GROUPED} | ! unknown-business-surface〈二连肖 鼠 牛 虎 10〉`],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const model = linkedZodiacBusinessBlocksScope(message, NO_NESTED_BUILDS)
  // A declined message passes through the && as undefined, so one assertion serves both outcomes.
  expect(model && inShort(message, model)).toBe(expected)
})

const PAIR = '玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉'
const OTHER_PAIR = '生肖〈虎〉 生肖〈兔〉'
const TITLED_PAIR = `玩法〈二连肖〉 ${OTHER_PAIR}`
/**
 * The recogniser looks for this normalized name on a noise token that ends exactly where the title
 * starts; the raw character alone would not count.
 */
const PING = '噪声 ping-linked-prefix〈平〉{gameplay.ping-two-linked-alias}'
const BREAK = '噪声〈\n〉'
const EACH_GROUP = '介词〈各组〉{pricing.per-source-group}'
const EACH_NUMBER = '介词〈每个号〉{pricing.per-selection}'
const UNKNOWN = '噪声〈嗯〉'

// The first three cases differ in one thing each. With a prefix before both titles and 各组 as
// marker, the line break does no harm; without the second prefix, or with 每个号 as marker, the 10 is
// not shared, the first title has no price and the message is declined.
test.each([
  // Tiers of one order share the price behind them, over lines too.
  [`${PING} ${PAIR} ${BREAK} ${PING} ${TITLED_PAIR} ${EACH_GROUP} 金额〈10〉`, BOTH],
  [`${PING} ${PAIR} ${BREAK} ${TITLED_PAIR} ${EACH_GROUP} 金额〈10〉`, undefined],
  [`${PING} ${PAIR} ${BREAK} ${PING} ${TITLED_PAIR} ${EACH_NUMBER} 金额〈10〉`, undefined],

  [`${PAIR} 金额〈10〉 ${OTHER_PAIR} ${EACH_NUMBER} 金额〈10〉`, undefined],
  [`${PAIR} ${UNKNOWN} 金额〈10〉 ${OTHER_PAIR} 金额〈10〉`, undefined],
])('%s', (note, expected) => {
  const message = messageOf(note)
  const model = linkedZodiacBusinessBlocksScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('numbers behind the last sign are built on their own', () => {
  const message = orderOf('二连肖鼠牛10元虎兔20元，01.02各5')
  const model = linkedZodiacBusinessBlocksScope(message, nestedBuilds(closedClause))
  expect(model && inShort(message, model)).toBe(
    `${pair('鼠 牛', 10)} | ${pair('虎 兔', 20)} | 01 02 = 5 per-selection | ${GROUPED}`,
  )
  // The offsets count from the start of the whole message: the title, both groups, their prices
  // and the comma fill 0 to 13, so 01 starts at 14 and the final 5 ends at 21.
  expect(model?.clauses).toMatchObject([
    { boundaryStrength: 'weak', contextBindingSource: 'explicit-local' },
    { boundaryStrength: 'strong', contextBindingSource: 'inherited-parent' },
    {
      clauseId: 'semantic-linked-business-suffix-clause-1',
      sourceRange: { start: 14, end: 21 },
      pricingBindingIds: ['semantic-linked-business-suffix-pricing-1'],
      boundaryStrength: 'strong',
      contextBindingSource: 'explicit-local',
    },
  ])
  expect(model?.parentGrouping?.childClauseIds).toEqual(model?.childScopeIds)
})

test('numbers with a play of their own stay outside', () => {
  const message = orderOf('二连肖鼠牛10元虎兔20元，01香港')
  // The number is not built, yet the two priced groups are still returned.
  expect(linkedZodiacBusinessBlocksScope(message, NO_NESTED_BUILDS)?.clauses).toHaveLength(2)
})

test('an unread word behind a price is offered to its order', () => {
  const message = messageOf(`${PAIR} 金额〈10〉 ${OTHER_PAIR} 金额〈20〉 ${UNKNOWN}`)
  const model = linkedZodiacBusinessBlocksScope(message, NO_NESTED_BUILDS)
  expect(model?.clauses.map(({ residualRelationCandidateTokenIds }) => residualRelationCandidateTokenIds)).toEqual([
    undefined,
    [message.tokens.at(-1)?.id],
  ])
})
