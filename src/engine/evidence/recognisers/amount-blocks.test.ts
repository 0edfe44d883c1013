import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { type Findings, nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { type Scan, setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { amountBlocks, poolBlocks } from './amount-blocks'
import { sharedContext } from './shared-context'

const blocksOf = (scan: Scan): Findings => nothingFound(amountBlocks(scan, nothingFound(sharedContext(scan))))

test.each([
  ['3.5个10', '介词 各〈个〉 金额〈10〉'],
  ['红波个10元', '介词 各〈个〉 金额〈10〉'],
  ['鼠牛个10各', '介词 各〈个〉 金额〈10〉'],
  ['鼠一个10', ''],
  ['各5个10', ''], // 各5 is a price already
  ['各\n5个10', '介词 各〈个〉 金额〈10〉'], // the marker on the line before has nothing to do with it
  ['五十个10', ''],
  ['3.5个\n10', ''],
  ['3.5个10号', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, blocksOf))).toBe(tokens))

// A number before a money unit is what is played, unless a marker before it makes it an amount.
test.each([
  ['05文各10', '05'],
  ['各05文各10', ''],
  ['各买05文各10', ''],
  ['买05文各10', '05'],
])('in %j no amount is read in "%s"', (text, blocked) => {
  const { blockedByRole } = blocksOf(setUpScan(text))
  expect(blockedByRole.map(({ start, end }) => text.slice(start, end)).join(' ')).toBe(blocked)
})

test.each([
  ['三中三 01,02,03 10', '01 02 03'],
  ['三中三 01,02,03', ''],
  ['二中二 01.02,10元', ''],
  ['特码 01,02,03 10', ''],
])('%j: the layout proves "%s" to be a group', (text, numbers) => {
  const scan = setUpScan(text)
  for (const { gameplay, ...range } of scan.gameplayMatches) scan.board.push('玩法', range, gameplay)
  const blocks = blocksOf(scan)
  const { protectedTopologyRanges } = blocks
  expect(protectedTopologyRanges.map(({ start, end }) => text.slice(start, end)).join(' ')).toBe(numbers)
  expect(poolBlocks(scan, blocks).blockedBeforePairs).toEqual(expect.arrayContaining([...protectedTopologyRanges]))
  expect(scan.board.tokens.filter(({ kind }) => kind === '号码')).toEqual([])
})

test.each(['01个10 ', '05文各10 ', '个', ' ', '1'])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  blocksOf(setUpScan(`${piece.repeat(10_000 / piece.length)}x个10`))
  expect(cpuMs() - started).toBeLessThan(1000)
})
