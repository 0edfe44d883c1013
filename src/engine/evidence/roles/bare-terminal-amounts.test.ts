import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { textOf, written } from '../tokens-for-tests'
import { resolveSemanticCapabilityBareTerminalAmountRelations } from './bare-terminal-amounts'

const KINDS = [
  ['玩法', /^(?:特码|平码|平尾|[三二]中[三二]|五不中|特肖)/],
  ['尾数', /^\d尾/],
  ['号码', /^\d+/],
  ['生肖', /^[鼠牛虎兔]/],
  ['金额', /^¥\d+/],
  ['单位', /^元/],
  ['撤销', /^取消/],
  ['彩种', /^香港/],
  ['合计', /^共\d+/],
  ['噪声', /^./s],
] as const

/** The message as a scan would leave it that has settled no bare number. */
function scanned(text: string): readonly SemanticEvidence[] {
  const notes: string[] = []
  for (let rest = text; rest !== ''; ) {
    const [kind, raw] = KINDS.map(([name, form]) => [name, form.exec(rest)?.[0] ?? ''] as const).find(
      ([, found]) => found !== '',
    ) ?? ['噪声', rest]
    notes.push(`${kind} ${raw.replace(/^[¥共]/, '')}〈${raw}〉${kind === '单位' ? '{ontology.amount.money-unit}' : ''}`)
    rest = rest.slice(raw.length)
  }
  return written(notes.join(' '))
}

/** Each order as its play, its selections and its price. */
const orders = (text: string): string => {
  const tokens = scanned(text)
  return resolveSemanticCapabilityBareTerminalAmountRelations(textOf(tokens), tokens.toReversed())
    .map(({ gameplay, selections, amount }) => {
      const selected = selections.map(({ raw }) => raw).join(' ')
      return `${gameplay.raw} ${selected} [${amount.raw}]`
    })
    .join(' | ')
}

test.each([
  ['特码01,02,03 10', '特码 01 02 03 [10]'],
  ['特码01 02 03 10', ''], // 10 may be one more number
  ['特码01,02,03,10', ''],
  ['特码01 02 03，100', '特码 01 02 03 [100]'],
  ['特码01 02 03 100', '特码 01 02 03 [100]'],
  ['特码01 02 03 -100', ''],
  ['特码01,02,03 10\n三中三', '特码 01 02 03 [10]'],
  ['特码01,02,03 10 三中三', ''], // 10 may belong to the next play
  ['特码05 10', ''],
  ['特码05 100', '特码 05 [100]'],
  ['特肖鼠牛10', '特肖 鼠 牛 [10]'],
  ['特肖鼠\n特肖牛 100', '特肖 牛 [100]'], // the first line has no price
  ['特肖鼠牛05 10', ''], // a number is nothing to bet on there
  ['特码01,02 100\n03,04 200', '特码 01 02 [100] | 特码 03 04 [200]'],
  ['特码01 ¥100\n03,04 200', ''], // the second line may be another play
  ['特码01 100取消', ''],
  ['特码01 100 香港', '特码 01 [100]'],
  ['特码01 100共100', '特码 01 [100]'],
  ['特码01 100猫', '特码 01 [100]'], // one unknown word
  ['特码01 100猫狗', ''],
  ['特码01(100)猫狗', '特码 01 [100]'],
  ['特码01(100】猫狗', ''],
  ['特肖鼠100.平码02 200', '特肖 鼠 [100] | 平码 02 [200]'],
  ['特肖鼠100，02平码03 200', '特肖 鼠 [100] | 平码 02 03 [200]'],
  ['特肖鼠100牛平码03 200', ''],
  ['特码01 02 100\n平码03 04 60', '特码 01 02 [100] | 平码 03 04 [60]'],
  ['特码01,02 03平码', ''], // before another play, the 03 may be a number of that one
  ['特码01,02 10 03,04 20', ''], // two lists, each with its price
  ['特码01,02 03,04 20', '特码 01 02 03 04 [20]'],
  ['平尾3尾¥100\n5尾200', '平尾 5尾 [200]'], // tails go on with a price for each
  ['平尾3尾¥100，5尾200', '平尾 5尾 [200]'],
])('%s', (text, expected) => expect(orders(text)).toBe(expected))

test.each([
  ['三中三01 02 03 100', '三中三 01 02 03 [100]'],
  ['三中三01,02,03 10', '三中三 01 02 03 [10]'], // told by the layout
  ['三中三01 02 03 10', ''],
  ['三中三01,02,02 10', ''],
  ['二中二01,02 03', ''], // two readings
  ['二中二01,02 10', '二中二 01 02 [10]'],
  ['二中二13,10 10', '二中二 13 10 [10]'], // 13 for 10 and 10 would repeat a number
  ['二中二01,02 12', ''],
  ['二中二01.02,10', ''],
  ['二中二05,05 10', ''], // a slip, not 05 and 10 for 5
  ['五不中01 02 03 04 05 10元', ''],
  ['三中三01 02 03 04 100', ''],
  ['二中二01,02 100，鼠', '二中二 01 02 [100]'],
  ['二中二01,02 52，鼠', ''], // no round sum: rather a slip for a number
  ['三中三01,02,03 10\n平码04 60', '三中三 01 02 03 [10] | 平码 04 [60]'],
])('groups: %s', (text, expected) => expect(orders(text)).toBe(expected))
