import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { selectionRoleLabels } from './selection-role-labels'

test.each([
  ['二连肖10斤，鼠牛', '10 斤'],
  ['二连肖中各：10 元', '10 元'],
  ['二连肖：鼠牛 10', ''],
  ['二连肖10x', ''],
  ['二连肖1,000x', ''], // not 1 either
  ['二连肖10，三连肖20', '10 20'],
  ['二连肖10 平特三连肖20', '20'], // nothing ends the first price
])('the price behind the heading of %j', (text, prices) => {
  const afterHeadings = (scan: Scan) => {
    for (const { index, 0: play } of text.matchAll(/.连肖/g)) {
      scan.board.push('玩法', { start: index, end: index + play.length }, play)
    }
    selectionRoleLabels(scan)
  }
  const found = scanWith(text, afterHeadings).filter(({ kind }) => kind !== '玩法')
  expect(found.map(({ normalized }) => normalized).join(' ')).toBe(prices)
})

const BOTH = '噪声 number-label〈数字〉 噪声 drag〈拖〉'

test.each([
  ['(01)拖(02.03)', '噪声 drag〈拖〉'],
  ['【鼠】胆码【牛虎】', '噪声 banker〈胆码〉'],
  ['01拖(02.03)', ''],

  ['三中三 鼠数字拖牛', BOTH],
  ['鼠数字拖牛 三中三', BOTH],
  ['特码 鼠数字拖牛', ''], // 特码 has no banker
  ['鼠数字拖牛', ''],
  ['三中三 鼠数字拖01', ''],

  ['特码 鼠号拖牛', '噪声 number-label〈号〉 噪声 drag〈拖〉'],
  ['二中二 01胆 拖02.03', '噪声 number-label〈胆〉 噪声 drag〈拖〉'],
  ['二中二 胆拖01.02', ''], // a heading
])('%j', (text, tokens) => expect(told(scanWith(text, selectionRoleLabels))).toBe(tokens))

test('a play that has its price leaves what follows to the next one', () => {
  const afterPrice = (scan: Scan) => {
    scan.board.push('金额', { start: 6, end: 8 }, '10')
    selectionRoleLabels(scan)
  }
  expect(told(scanWith('三中三01 10 鼠数字拖牛 特码', afterPrice))).toBe('金额〈10〉')
  expect(told(scanWith('特码01  10 鼠数字拖牛 三中三', afterPrice))).toBe(`金额〈10〉 ${BOTH}`)
})
