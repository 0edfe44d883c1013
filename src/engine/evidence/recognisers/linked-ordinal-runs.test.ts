import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { linkedOrdinalRuns, ordinalRunsOfOpeningPool } from './linked-ordinal-runs'

const TWO_AND_THREE = '玩法 二连肖〈二〉 玩法 三连肖〈三〉'

test.each([
  ['鼠牛虎兔复式二三连各10', TWO_AND_THREE],
  ['鼠牛虎兔二三连各10', TWO_AND_THREE],
  ['鼠牛虎兔复式二三各10', TWO_AND_THREE],
  ['鼠牛虎兔二三各10', ''],
  ['复式2，3连肖鼠牛虎兔各组10', '玩法 二连肖〈2〉 玩法 三连肖〈3〉'],
  ['鼠牛虎兔复式2+3连各10', ''], // + may mean more than "and"
  ['鼠牛复式二三四连各10', ''], // two zodiacs make no group of three
  ['鼠牛鼠兔复式二三连各10', ''],

  // Digits side by side may be a slip.
  ['鼠牛虎兔复式234 连各10', '玩法 234连〈234 连〉'],
  ['复式23连鼠牛虎兔各10', '玩法〈23连〉'],

  ['复式二三连尾 1.2.3.4尾 各10', '玩法 二连尾〈二〉 玩法〈三连尾〉'],
  ['复式二、3连尾 123尾各10', '玩法 二连尾〈二〉 玩法 三连尾〈3连尾〉'],
  ['复式二二连尾 1.2.3尾 各10', ''],
  ['复式二三连尾 1.2.1尾 各10', ''],
  ['复式二三连尾 1.2尾 各10', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, linkedOrdinalRuns))).toBe(tokens))

test('a play that is known already learns that it is played as a system', () => {
  const afterPlay = (scan: Scan) => {
    scan.board.push('玩法', { start: 7, end: 9 }, '三连肖', ['gameplay.linked-3'])
    linkedOrdinalRuns(scan)
  }
  const run = 'grouping.system-combination ontology.gameplay.linked-zodiac-system-ordinal-run.context-closed'
  expect(toldWithKnowledge(scanWith('鼠牛虎兔复式二三连各10', afterPlay))).toBe(
    `玩法 三连肖〈三连〉{gameplay.linked-3 ${run}} 玩法 二连肖〈二〉{structure.linked-fixed-vs-system ${run}}`,
  )
})

test.each([
  ['复式：鼠，牛虎兔 二连10 三四连5', '玩法 二连肖〈二连〉 玩法 三连肖〈三〉 玩法 四连肖〈四〉'],
  ['复式：鼠牛虎兔 二连10 三连5', '玩法 二连肖〈二连〉'],
  ['复式：鼠牛01 二连10 二三连5', '玩法 二连肖〈二连〉'],
  ['鼠牛虎兔 二连10 三四连复式5', '玩法 二连肖〈二连〉'],
])('the zodiacs that open %j', (text, tokens) => {
  const afterFirstPlay = (scan: Scan) => {
    const start = text.indexOf('二连')
    scan.board.push('玩法', { start, end: start + 2 }, '二连肖')
    ordinalRunsOfOpeningPool(scan)
  }
  expect(told(scanWith(text, afterFirstPlay))).toBe(tokens)
})

test.each(['鼠', '鼠 ', ' ', ',', '2,', '二三', '二三连', '鼠牛二', '各'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  const pieces = piece.repeat(10_000 / piece.length)
  const both = (scan: Scan) => {
    scan.board.push('玩法', { start: 4, end: 6 }, '二连肖')
    linkedOrdinalRuns(scan)
    ordinalRunsOfOpeningPool(scan)
  }
  scanWith(`复式鼠牛二连${pieces}鼠牛复式${pieces}二三${pieces}`, both)
  expect(cpuMs() - started).toBeLessThan(1000)
})
