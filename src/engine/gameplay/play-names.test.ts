import { expect, test } from 'vitest'
import { canonicalPlayName, displayPlayName, pricingRuleGroup, pricingRuleKeyForPlay } from './play-names'

test.each([
  // label, canonical name, row of the odds table, name on screen
  [' 平特一肖 ', '平特', '平特一肖', '平特'],
  ['平肖带主肖', '平特带主肖', '平特一肖带主肖', '平特带主肖'],
  ['生肖', '特肖', '特肖', '特肖'],
  ['单号', '特码单数', '特码', '特码单数'],
  ['号码', '号码', '号码', '特码'],
  ['平尾零尾', '平尾零尾', '平尾零尾', '平特尾零尾'],
  ['平特三连肖', '三连肖', '三连肖', '三连肖'],
  ['平肖三连', '三连肖', '三连肖', '三连肖'],
  ['三连平肖带主肖', '三连肖带主肖', '三连肖带主肖', '三连肖带主肖'],
  ['平特六连肖', '平特六连肖', '平特六连肖', '平特六连肖'], // six signs are not linked
  ['constructor', 'constructor', 'constructor', 'constructor'],
])('names of "%s"', (label, canonical, key, display) => {
  expect([canonicalPlayName(label), pricingRuleKeyForPlay(label), displayPlayName(label)]).toEqual([
    canonical,
    key,
    display,
  ])
})

test.each([
  ['号码', '特码'],
  ['特肖带主肖', '特肖'],
  ['平特尾', '平特'], // as it begins
  ['平尾零尾', '平尾'],
  ['二连肖带主肖', '连肖'],
  ['特串', '连码'],
  ['三中三复式', '其他'], // an alias has no heading of its own
  ['十二不中', '不中'],
  ['二连尾带零尾', '连尾'],
  ['包红波', '波色'],
  ['特码单数', '单双数'],
  ['包合双', '合单双'],
  ['包蓝小', '半波'],
  ['六肖中特', '其他'],
  [' 平特一肖 ', '其他'],
])('the odds of "%s" stand under %s', (play, group) => expect(pricingRuleGroup(play)).toBe(group))
