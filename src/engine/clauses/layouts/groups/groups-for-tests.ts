import type { ClauseMessage } from '../../clause-message'
import { messageOf } from '../../messages-for-tests'

/** The message of an order in groups, or of bankers and drags: tokens as the scan gives them for the words below. */
export function groupedOrderOf(text: string): ClauseMessage {
  const notes = Array.from(text.matchAll(WORD), ({ 0: raw, groups = {} }) => {
    const kind = Object.keys(groups).find((name) => groups[name] !== undefined)
    const value = kind === '期数' ? ` ${raw.replace(/\D/g, '')}` : ''
    const ids = kind === '期数' ? 'ontology.declaration.fixed-group-count' : KNOWLEDGE.get(raw)
    return `${kind}${value}〈${raw}〉${ids ? `{${ids}}` : ''}`
  })
  return messageOf(notes.join(' '), text)
}

const WORD = new RegExp(
  [
    '(?<彩种>香港|老澳)',
    '(?<玩法>三中三|三中二|二中二|二连肖|五不中|特码)',
    '(?<属性>红波|绿波)',
    '(?<尾数>\\d(?=尾))',
    '(?<期数>共?\\d组)',
    '(?<合计>共\\d+)',
    '(?<撤销>撤销)',
    '(?<介词>各|每组|每个号)',
    '(?<金额>(?<=各|每组|每个号|=)[\\d.]+|\\d+(?=元))',
    '(?<单位>元)',
    '(?<号码>\\d+)',
    '(?<生肖>[鼠牛虎兔龙蛇马羊])',
    '(?<噪声>.)',
  ].join('|'),
  'gsu',
)

const KNOWLEDGE: ReadonlyMap<string, string> = new Map([
  ['各', 'ontology.pricing.per-selection pricing.per-selection'],
  ['每组', 'ontology.pricing.per-source-group pricing.per-source-group'],
  ['每个号', 'ontology.pricing.per-selection pricing.per-selection'],
  ['拖', 'selection-role.drag'],
  ['胆', 'selection-role.banker'],
  ['复', 'grouping.system-combination'],
  ['一', 'ontology.relation.number-chain-ordinal-connector'],
])
