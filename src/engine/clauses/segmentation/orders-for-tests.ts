import type { ClauseMessage } from '../clause-message'
import { inShort, messageOf } from '../messages-for-tests'
import { genericClauseSegmentation } from './generic-segmentation'

/** The message of a plain order: tokens as the scan gives them for the words below. Amounts follow a marker or have a unit. */
export function orderOf(text: string): ClauseMessage {
  const notes = Array.from(text.matchAll(WORD), ({ 0: raw, groups = {} }) => {
    const kind = Object.keys(groups).find((name) => groups[name] !== undefined)
    return `${kind}${MEANINGS.get(raw) ?? `〈${raw}〉`}`
  })
  return messageOf(notes.join(' '), text)
}

/** The clauses of such a message, in short notation. */
export function clausesOf(text: string): string {
  const message = orderOf(text)
  return inShort(message, genericClauseSegmentation(message))
}

const WORD = new RegExp(
  [
    '(?<彩种>香港|老澳)',
    '(?<玩法>特码|平码|平尾|特肖|三中三|三中二|二连肖|二连尾|五不中|包红波)',
    '(?<属性>红波|绿波|大数|\\d尾)',
    '(?<介词>各|每组|一个号|//)',
    '(?<金额>(?<=各|每组|//)\\d+|\\d+(?=元)|[二三]十)',
    '(?<单位>元)',
    '(?<合计>共\\d+)',
    '(?<命令>买)',
    '(?<号码>\\d+)',
    '(?<生肖>[鼠牛虎兔])',
    '(?<噪声>平特|.)',
  ].join('|'),
  'gsu',
)

const MEANINGS: ReadonlyMap<string, string> = new Map([
  ['各', '〈各〉{ontology.pricing.per-selection pricing.per-selection}'],
  ['每组', '〈每组〉{ontology.pricing.per-source-group pricing.per-source-group}'],
  ['平特', ' ping-linked-prefix〈平特〉'],
  ['一个号', '〈一个号〉'],
  ['//', ' 各〈//〉{structure.number-amount-pair}'],
  ['二十', ' 20〈二十〉{ontology.amount.local-chinese-terminal}'],
  ['三十', ' 30〈三十〉{ontology.amount.local-chinese-terminal}'],
  ['买', ' place-order〈买〉{ontology.command.place}'],
  ['复', '〈复〉{grouping.system-combination}'],
  ['平', ' linked-zodiac-heading-prefix〈平〉{ontology.gameplay.linked-zodiac-heading-prefix}'],
])
