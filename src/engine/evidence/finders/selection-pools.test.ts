import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import { hasAmbiguousUnitlessEqualityContinuation, postfixPerSelectionNumberPoolRanges } from './selection-pools'

test.each([
  ['03 04 05各10', '', ['03 04 05']],
  ['03.04各10元 05，06各20', '', ['03.04', '05，06']],
  ['12/5斤 03 04 05各10', '', ['03 04 05']],
  ['05各10', '', []],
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
  ['12=5斤+13=18', { unitStart: 4, unitEnd: 5, unitRaw: '斤' }, false],
])('%s goes on as a sum', (message, unit, expected) => {
  const number = { start: 0, end: 4, selectionStart: 0, selectionEnd: 2 }
  const price = { markerStart: 2, markerEnd: 3, amountStart: 3, amountEnd: 4, amountRaw: '5' }
  expect(hasAmbiguousUnitlessEqualityContinuation(message, { ...number, ...price, ...unit })).toBe(expected)
})
