import { expect, test } from 'vitest'
import { linkedZodiacCount } from '../../facts/selection-rules'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { linkedTitles, titledZodiacRuns } from './linked-zodiac-runs'

// Each title with its runs; "/" parts the groups that separators prove.
test.each([
  ['二连肖鼠牛', ['鼠牛']],
  ['二连肖鼠牛 虎兔', ['鼠牛/虎兔']],
  ['二连肖鼠牛虎兔', ['鼠牛虎兔']],
  ['二连肖鼠  牛  虎兔', ['鼠牛 虎兔']], // a wide gap parts full groups only
  ['二连肖鼠牛\n虎兔(鼠虎)牛兔', ['鼠牛 虎兔 鼠虎 牛兔']],
  ['二连肖鼠牛各10虎兔', ['鼠牛 虎兔']],
  ['二连肖鼠01牛', ['鼠牛']],

  ['鼠牛二连肖', ['鼠牛']],
  ['鼠牛二连肖虎兔', ['鼠牛 虎兔']],
  ['二连肖鼠牛\n二连肖虎兔', ['鼠牛', '虎兔']],
  ['鼠牛二连肖各10虎兔二连肖', ['鼠牛', '虎兔']],
  ['二连肖鼠牛10元二连肖虎兔', ['鼠牛', '虎兔']],
  ['二连肖鼠牛二连肖：虎兔', ['鼠牛', '虎兔']], // a heading with a colon looks forward
  ['二连肖鼠牛二连肖虎兔', undefined], // the second title takes both
  ['鼠牛\n二连肖虎兔', undefined],
])('%j', (text, expected) => {
  const message = orderOf(text)
  const titled = titledZodiacRuns(message, linkedTitles(message, linkedZodiacCount))
  const told = titled?.map(({ writtenRuns, runs }) =>
    runs.map((run) => run.map(({ raw }) => raw).join('')).join(runs.length > writtenRuns.length ? '/' : ' '),
  )
  expect(told).toEqual(expected)
})

test('鼠拖 above 牛虎 is one run', () => {
  const message = messageOf(
    '玩法〈二连肖〉 生肖〈鼠〉 噪声〈拖〉{selection-role.drag} 噪声〈\n〉 生肖〈牛〉 生肖〈虎〉 介词〈各〉 金额〈10〉',
  )
  const titled = titledZodiacRuns(message, linkedTitles(message, linkedZodiacCount))
  expect(titled?.map(({ runs }) => runs.length)).toEqual([1])
})
