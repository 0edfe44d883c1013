type PricingRuleGroup =
  '特码' | '特肖' | '平特' | '平尾' | '连肖' | '连码' | '不中' | '连尾' | '波色' | '单双数' | '合单双' | '半波' | '其他'

/** One name for each play, however the label calls it. */
export function canonicalPlayName(betType: string): string {
  const written = betType.trim()
  const label = written.includes('连')
    ? LINKED_ZODIAC_SPELLINGS.reduce((name, spelling) => name.replace(spelling, '$1肖$2'), written)
    : written
  return CANONICAL_PLAY_ALIASES.get(label) ?? label
}

/** 平特三连肖, 平肖三连 and 三连平肖 are all 三连肖. */
const LINKED_ZODIAC_SPELLINGS = [
  /^平特?([二三四五]连)肖(带主肖)?$/,
  /^平肖([二三四五]连)(带主肖)?$/,
  /^([二三四五]连)平肖(带主肖)?$/,
]

const CANONICAL_PLAY_ALIASES: ReadonlyMap<string, string> = new Map([
  ['生肖', '特肖'],
  ['平特', '平特'],
  ['平特一肖', '平特'],
  ['平特肖', '平特'],
  ['平肖', '平特'],
  ['平特带主肖', '平特带主肖'],
  ['平特一肖带主肖', '平特带主肖'],
  ['平特肖带主肖', '平特带主肖'],
  ['平肖带主肖', '平特带主肖'],
  ['双数', '特码双数'],
  ['双号', '特码双数'],
  ['单数', '特码单数'],
  ['单号', '特码单数'],
  ['大数', '特码大数'],
  ['小数', '特码小数'],
  ['合单', '特码合单'],
  ['合双', '特码合双'],
])

/** The row of the odds table that a play is paid by. */
export function pricingRuleKeyForPlay(betType: string): string {
  const play = canonicalPlayName(betType)
  return PRICING_RULE_KEYS.get(play) ?? play
}

const PRICING_RULE_KEYS: ReadonlyMap<string, string> = new Map([
  ['平特', '平特一肖'],
  ['平特带主肖', '平特一肖带主肖'],
  ['特码单数', '特码'],
  ['特码双数', '特码'],
  ['特码大数', '特码'],
  ['特码小数', '特码'],
  ['特码合单', '特码'],
  ['特码合双', '特码'],
])

/** The name on screen. */
export function displayPlayName(betType: string): string {
  const play = canonicalPlayName(betType)
  if (play === '号码') return '特码'
  return play.replace(/^平尾/, '平特尾')
}

/** Under which heading the odds of a play stand. The first pattern that fits decides. */
export function pricingRuleGroup(betType: string): PricingRuleGroup {
  return PRICING_RULE_GROUPS.find(([, belongs]) => belongs(betType))?.[0] ?? '其他'
}

const PRICING_RULE_GROUPS: readonly (readonly [PricingRuleGroup, (betType: string) => boolean])[] = [
  ['特码', matches(/^(?:特码|号码)$/)],
  ['特肖', matches(/^特肖/)],
  ['平特', matches(/^平特/)],
  ['平尾', matches(/^平尾/)],
  ['连肖', matches(/连肖/)],
  ['连码', matches(/^(?:三中三|二中二|三中二(?:全中)?|二中特中[平特]|特[串碰])$/)],
  ['不中', matches(/不中$/)],
  ['连尾', matches(/连尾/)],
  ['波色', matches(/^(?:包[红绿蓝]波|波色)$/)],
  ['单双数', matches(/^(?:包|特码)?[单双大小]数$/)],
  ['合单双', matches(/^(?:包|特码)?合[单双]$/)],
  ['半波', matches(/^(?:包[红绿蓝][单双大小]|半波)/)],
]

function matches(pattern: RegExp): (betType: string) => boolean {
  return (betType) => pattern.test(betType)
}
