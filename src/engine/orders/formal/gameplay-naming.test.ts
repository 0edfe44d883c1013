/*
 * Pins the names that people see for a play against the play it is stored under. One table sends
 * each play through the parts, the label, the order title and the filter name together, so a
 * change to one of them shows beside the others. A second table checks the prefix that stands
 * before an order.
 */
import { expect, test } from 'vitest'
import {
  gameplayDisplayPrefix,
  gameplayFilterIdentity,
  gameplayNameLabel,
  gameplayNameParts,
  gameplayOrderDetailTitle,
} from './gameplay-naming'

// Each play with its canonical name, odds row, label, title over an order, and name in a filter.
test.each([
  ['特码', '特码 特码', '特码', '特码', '特码'],
  ['号码', '号码 号码', '特码', '特码', '特码'],
  ['单数', '特码单数 特码', '特码单数', '特码', '特码'],
  ['平特一肖', '平特 平特一肖', '平特', '平特', '平特'],
  ['平特带主肖', '平特带主肖 平特一肖带主肖', '平特 · 带主肖', '平特', '平特带主肖'],
  ['特肖带主肖', '特肖带主肖 特肖带主肖', '特肖 · 带主肖', '特肖', '特肖带主肖'],
  ['平特二连肖带主肖', '二连肖带主肖 二连肖带主肖', '二连肖 · 带主肖', '二连肖', '二连肖带主肖'],
  ['连尾', '连尾 连尾', '二连尾', '二连尾', '连尾'],
  ['二连尾带零尾', '二连尾带零尾 二连尾带零尾', '二连尾 · 零尾', '二连尾', '二连尾带零尾'],
  ['平尾', '平尾 平尾', '平特尾', '平特尾', '平特尾'],
  ['平尾零尾', '平尾零尾 平尾零尾', '平特尾 · 零尾', '平特尾', '平特尾零尾'],
  ['包红波', '包红波 包红波', '包红波', '包红波', '包红波'],
  ['包单数', '包单数 包单数', '包单数', '包单数', '包单数'],
  ['3尾', undefined, '3尾', '特码', '特码'],
  ['二中特中平', undefined, '二中特中平', '二中特中平', '二中特中平'], // the catalog lists it, nobody may play it
  ['constructor', undefined, 'constructor', 'constructor', 'constructor'],
])('%s', (play, facts, label, orderTitle, filter) => {
  const parts = gameplayNameParts(play)
  // Undefined facts mean that the parts are null, as for 3尾; the other three names must still give
  // a text.
  expect(parts ? `${parts.canonicalPlay} ${parts.pricingRuleKey}` : undefined).toBe(facts)
  expect([gameplayNameLabel(play), gameplayOrderDetailTitle(play), gameplayFilterIdentity(play)]).toEqual([
    label,
    orderTitle,
    filter,
  ])
})

// Just the part behind the last stroke gives way, so 香港/甲 stays whole; without a stroke nothing is
// replaced.
test.each([
  ['新澳/二连肖', '二连肖带主肖', '新澳/二连肖'],
  ['老澳/特码单数', '特码单数', '老澳/特码'],
  ['香港/甲/平尾', '平尾', '香港/甲/平特尾'],
  ['特码单数', '特码单数', '特码单数'],
])('the prefix %s of %s is shown as %s', (prefix, play, shown) =>
  expect(gameplayDisplayPrefix(prefix, play)).toBe(shown),
)
