import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import { hasAmbiguousUnitlessEqualityContinuation, postfixPerSelectionNumberPoolRanges } from './selection-pools'

test.each([
  ['03 04 05各10', '', ['03 04 05']],
  ['03.04各10元 05，06各20', '', ['03.04', '05，06']],
  ['12/5斤 03 04 05各10', '', ['03 04 05']],
  ['05各10', '', []],
  ['12号 20\n46 47各5', '', ['46 47']], // the line ends behind 20, the price of 12
  ['12号 20 46各5', '', ['20 46']],
  ['42#10，33 34各5', '', ['33 34']],
  ['01井10 05 16各5', '', ['05 16']],
  ['02 14各 10\n34 35各5', '', ['02 14', '34 35']],
  ['25 26\n各10元：04 15', '', []], // the price has its list behind it
  ['03 04 55各10', '', []],
  ['03 04各0', '', []],
  ['3.4尾各10', '', []],
  ['3 4各10', '尾数〈3〉', []],
  ['三中三03 04各10', '玩法〈三中三〉', ['03 04']],
  ['03三中三04 05各10', '玩法〈三中三〉', ['04 05']],
  ['03 04三中三各10', '玩法〈三中三〉', []],
])('%s', (message, note, expected) => {
  const pools = postfixPerSelectionNumberPoolRanges(message, written(note, message))
  expect(pools.map(({ start, end }) => message.slice(start, end))).toEqual(expected)
})

test.each([
  ['12=5+13=18', {}, true],
  ['12=5 x 13 = 18', {}, true],
  ['12=5', {}, false],
  ['12=5；+13=18', {}, false],
  ['12=5斤+13=18', { unit: { text: '斤', start: 4, end: 5 } }, false],
])('%s goes on as a sum', (message, unit, expected) => {
  const number = { text: '12', start: 0, end: 2 }
  const price = { connector: { text: '=', start: 2, end: 3 }, amount: { text: '5', start: 3, end: 4 } }
  const pair = { start: 0, end: 4, number, ...price, ...unit }
  expect(hasAmbiguousUnitlessEqualityContinuation(message, pair)).toBe(expected)
})
