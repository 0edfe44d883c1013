import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { controlWords, placeCommands } from './control-words'
import { controlledPlayPrices } from './controlled-play-prices'

const read = (text: string) =>
  scanWith(text, (scan) => {
    controlWords(scan, nothingFound())
    controlledPlayPrices(scan)
    placeCommands(scan, nothingFound())
  })

test.each([
  ['撤单', '撤销〈撤单〉'],
  ['不要这单', '撤销〈不要这单〉'],
  ['不算了，', '撤销〈不算了〉'],
  ['05不算', '撤销〈不算〉'],
  ['不算了。', ''],
  ['不算数', '否定 negated-order〈不算数〉'],
  ['退这个', '撤销〈退这个〉'],
  ['05退', '撤销〈退〉'],

  ['不想买', '否定 negated-place-order〈不想买〉'],
  ['不各', '否定 negated-order〈不各〉'],
  ['暂停', '否定 suspend-order〈暂停〉'],
  ['不要下单', '撤销〈不要〉 否定〈不要下〉'],

  ['昨晚好，01各10，算算', ''],
  ['算了吧', ''],

  // A dash that begins a line takes back what follows, unless it begins an item of a list.
  ['- 05 06 各10', ''],
  ['- 5猴各10', '否定〈-〉'],
  ['- 05 06 各0', '否定〈-〉'],
  ['- 05 50 各10', '否定〈-〉'],
  ['05各10\n - 3', '否定〈\n -〉'],
  ['05-3', ''],

  ['查一下订单', '命令 query〈查一下〉'],
  ['查一下', ''],

  ['买01', '命令 place-order〈买〉'],
  ['05 买鼠', ''],
  ['50买鼠', '命令 place-order〈买〉'],
  ['05买10元', '命令 place-order〈买〉'], // before the price
  ['打平特鸡50', '命令 place-order〈打〉'],
  ['10文打01', '介词 各〈打〉 金额〈10〉 单位〈文〉'], // 打 prices each number
  ['不买01', '否定 negated-place-order〈不买〉 否定〈不买〉'],
])('%j', (text, tokens) => expect(told(read(text))).toBe(tokens))

test('a place word right behind a selection leads to its price', () => {
  const commands = (text: string) => {
    const tokens = scanWith(text, (scan) => {
      scan.board.push('属性', { start: 0, end: 2 }, '大数')
      placeCommands(scan, nothingFound())
    })
    return told(tokens.filter(({ kind }) => kind === '命令'))
  }
  expect(commands('大数买鼠')).toBe('')
  expect(commands('大数,买鼠')).toBe('命令 place-order〈买〉')
})

test('only plain chat is spared', () => {
  const tokens = scanWith('没关系不要', (scan) => {
    scan.board.push('噪声', { start: 0, end: 5 }, 'ordinary-chat')
    controlWords(scan, nothingFound({ annotationRanges: [{ start: 0, end: 3 }] }))
  })
  expect(toldWithKnowledge(tokens)).toBe('噪声 ordinary-chat〈没关系不要〉 撤销〈不要〉')
})

test.each(['不', '不 ', '买1', '- 1\n', '-', '\n', ' ', '各 ', '退', '1买'])(
  'thousands of %j take no time',
  (piece) => {
    const started = cpuMs()
    read(`-1 ${piece.repeat(10_000 / piece.length)}x`)
    expect(cpuMs() - started).toBeLessThan(1000)
  },
)
