import { expect, test } from 'vitest'
import {
  DIRECT_ZODIAC_ACTION_BEFORE_SELECTION_PATTERN,
  DIRECT_ZODIAC_SELECTION_BEFORE_ACTION_PATTERN,
  DIRECT_ZODIAC_SELECTION_GAMEPLAY_BEFORE_ACTION_PATTERN,
} from './zodiac-order-words'

const orders = {
  'selections, action, play': DIRECT_ZODIAC_SELECTION_BEFORE_ACTION_PATTERN,
  'action, play, selections': DIRECT_ZODIAC_ACTION_BEFORE_SELECTION_PATTERN,
  'selections, play, action': DIRECT_ZODIAC_SELECTION_GAMEPLAY_BEFORE_ACTION_PATTERN,
}

// Selections, action, play, amount and unit, as they are found.
test.each<[string, keyof typeof orders | 'none', string?]>([
  ['虎狗 买 特肖 10元', 'selections, action, play', '虎狗|买|特肖|10|元'],
  ['虎、免包肖10；', 'selections, action, play', '虎、免|包|肖|10|'],
  ['虎狗再 买特肖10', 'selections, action, play', '虎狗|再 买|特肖|10|'],
  ['虎狗再 特肖10', 'selections, action, play', '虎狗|再 |特肖|10|'],
  ['买特肖虎,狗10', 'action, play, selections', '虎,狗|买|特肖|10|'],
  ['虎狗特肖买10一个号,', 'selections, play, action', '虎狗|买|特肖|10|'],
  ['虎狗特肖买10 元 一码', 'selections, play, action', '虎狗|买|特肖|10|元'],
  ['虎狗买特肖10元.', 'none'], // a dot may go on
  ['虎狗买三中三10', 'none'],
])('%s: %s', (text, expected, parts) => {
  const groups = ['selections', 'action', 'gameplay', 'amount', 'unit']
  const found = Object.entries(orders).flatMap(([order, pattern]) =>
    Array.from(text.matchAll(new RegExp(pattern.source, pattern.flags)), (match) => [
      order,
      groups.map((name) => match.groups?.[name]).join('|'),
    ]),
  )
  expect(found).toEqual(expected === 'none' ? [] : [[expected, parts]])
})

test('long lists and long gaps do not hang the scan', () => {
  for (const text of ['鼠'.repeat(5000), `鼠再${' '.repeat(5000)}x`, `鼠买肖10${' '.repeat(5000)}x`]) {
    for (const pattern of Object.values(orders)) expect(pattern.exec(text)).toBeNull()
  }
})
