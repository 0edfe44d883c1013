import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { governedChineseTenNumberPoolSeparators, numericFlankedChineseTenOffsets } from './ten-separators'

// Every 十 between numbers, and those of them that part the numbers of one price.
test.each([
  ['05十12各10', [2], [2]],
  ['01十05十09各10', [2, 5], [2, 5]],
  ['05 十 12各10', [3], [3]],
  ['05十12斤各10', [2], []],
  ['05十12各', [2], []], // a marker without an amount prices nothing
  ['123十45', [3], []],
  ['05十123各10', [], []],
  ['05\n十12各10', [], []],
  ['05十 12二十', [], []], // ten on 05 and twenty on 12
  ['05十 12十 13三十香港', [], []],
  ['05十 12二十，08 20各5', [], []], // whatever follows
  ['05十 12二十各5', [2], []],
  ['05十 12二二', [2], []], // 二二 is no price
  ['05十 12十13二十', [2], []], // the second 十 is the price of 12
  ['01各10 05十 12香港', [], []],
  ['05十 12香港', [2], []],
])('%j', (text, flanked, governed) => {
  expect([...numericFlankedChineseTenOffsets(text)]).toEqual(flanked)
  expect([...governedChineseTenNumberPoolSeparators(text)]).toEqual(governed)
})

test('long runs do not hang the scan', () => {
  const started = cpuMs()
  for (const run of [' ', '1十 ', '1十', '十']) governedChineseTenNumberPoolSeparators(`1${run.repeat(10_000)}x各1`)
  expect(cpuMs() - started).toBeLessThan(2000)
})
