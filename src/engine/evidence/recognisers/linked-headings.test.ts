import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { linkedHeadings } from './linked-headings'

/** With 复 and what follows it as one heading, which an earlier step finds. */
const headings = (scan: Scan) => {
  const typed = /复(?<ranks>[二三四五2-5、]{2,})肖?/du.exec(scan.scanText)
  const [start = 0, end = 0] = typed?.indices?.[0] ?? []
  const ranks = { start: start + 1, end }
  linkedHeadings(
    scan,
    nothingFound({
      typedSystemHeadings: typed ? [{ start, end, ranks }] : [],
      tailShapes: [],
      tailSelectionRanges: [],
      packageAmounts: [],
      zodiacAttributeAliasRanges: [],
    }),
  )
}

test.each([
  ['三肖中鼠牛虎', '玩法 三连肖〈三肖中〉'],
  ['三、连肖 2 连肖 两.连肖', '玩法 三连肖〈三、连肖〉 玩法 二连肖〈2 连肖〉 玩法 二连肖〈两.连肖〉'],
  ['二连平肖', '玩法 二连肖〈二连平肖〉'],

  ['复二三肖', '玩法〈复二〉 玩法〈三肖〉'],
  ['10 复二、3肖', '玩法〈复二、〉 玩法〈3肖〉'],

  // 平 before a linked play
  ['平特三连', '噪声 ping-linked-prefix〈平特〉 玩法 三连肖〈三连〉'],
  ['平两莲肖', '噪声 ping-linked-prefix〈平〉 玩法 二连肖〈两莲肖〉'],
  ['平特一肖二连肖', ''],
  ['特平二连', ''],
  ['平三连尾', '噪声 ping-linked-tail-prefix〈平〉 玩法〈三连尾〉'],
  ['平特2连尾', '噪声 ping-linked-tail-prefix〈平特〉 玩法 二连尾〈2连尾〉'],

  // A count alone names the play where an order begins.
  ['3 鼠牛虎 10', '玩法 三连肖〈3〉'],
  ['01各5\n 二：鼠牛：10', '玩法 二连肖〈二〉'],
  ['3 鼠 10', ''],
  ['x3 鼠牛虎 10', ''],
  ['3鼠牛虎各10', '玩法 3连〈3〉'], // or the number 3
  ['3鼠牛各10', ''],

  // A declared count of zodiacs must be true.
  ['鼠牛虎兔 4复式3 各10', '噪声 source-count〈4〉 噪声〈复式〉 玩法 三连肖〈3〉'],
  ['鼠、牛、虎、兔4复2肖每组10', '噪声 source-count〈4〉 噪声 复式〈复〉 玩法 二连肖〈2〉'],
  ['鼠牛虎 4复式3各10', ''],
  ['鼠牛鼠兔 4复式3各10', ''],
  ['鼠牛虎兔 4复式4各10', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, headings))).toBe(tokens))

test('特 over a list of numbers is a title, whatever was read there before', () => {
  const afterRegion = (scan: Scan) => {
    scan.board.push('彩种', { start: 0, end: 2 }, '新澳门六合彩')
    headings(scan)
  }
  expect(told(scanWith('澳特：鼠，牛各号10', afterRegion))).toBe('噪声 regional-number-heading〈特〉')
  expect(told(scanWith('澳特：鼠，牛各10', afterRegion))).toBe('彩种 新澳门六合彩〈澳特〉')
})

// Later steps know these by their ids.
test.each([
  [
    '4复二3肖',
    '玩法〈复二〉{grouping.system-combination ontology.grouping.typed-system-rank:2 ontology.grouping.typed-system-heading:1} ' +
      '玩法〈3肖〉{grouping.system-combination ontology.grouping.typed-system-rank:3 ontology.grouping.typed-system-heading:1}',
  ],
  [
    '平二连肖',
    '噪声 ping-linked-prefix〈平〉{gameplay.ping-two-linked-alias} ' +
      '玩法〈二连肖〉{structure.linked-fixed-vs-system gameplay.ping-two-linked-alias}',
  ],
  [
    '平五连',
    '噪声 ping-linked-prefix〈平〉{ontology.gameplay.ping-五-linked.confirmed} ' +
      '玩法 五连肖〈五连〉{structure.linked-fixed-vs-system ontology.gameplay.ping-五-linked.confirmed}',
  ],
])('the ids of %s', (text, tokens) => expect(toldWithKnowledge(scanWith(text, headings))).toBe(tokens))

test.each(['\n', ' ', '3', '鼠', '鼠 ', '平', '3 ', '澳特:', '澳特:鼠', '鼠牛虎'])(
  'thousands of %j take no time',
  (piece) => {
    const started = cpuMs()
    scanWith(`澳特:鼠牛虎${piece.repeat(10_000 / piece.length)}`, headings)
    expect(cpuMs() - started).toBeLessThan(1000)
  },
)
