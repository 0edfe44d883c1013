import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import {
  isNumericColonBody,
  matchQqTimestampedHeader,
  matchSplitTimestampedWechatHeader,
  matchTimestampedWechatHeader,
  nextHeaderContentLine,
} from './timestamped-heads'

describe('name and time on one line', () => {
  test.each([
    ['张三 12:30 10号20元', { nickname: '张三', bodyStart: 9 }],
    ['张三: 下午 3:20  好', { nickname: '张三', bodyStart: 13 }],
    ['张三　１２：３０', { nickname: '张三' }],
    ['张三[99:99]', { nickname: '张三' }],
    ['张三 〔12:30〕 好', { nickname: '张三', ambiguousIdentity: true, bodyStart: 11 }],
    ['张三 12:30 13:45', { nickname: '张三 12:30' }],
    ['张三 12:30 李四 13:45 好的', { nickname: '张三 12:30 李四', ambiguousIdentity: true, bodyStart: 18 }],
    ['张三 12:30 46:60', { nickname: '张三', bodyStart: 9 }], // no time, but 46 for 60
    ['阿强 88: 05 17各10', undefined], // nobody's time, but the end of a name
    ['群友 12: 07 19各10', { nickname: '群友', ambiguousIdentity: true, bodyStart: 10 }],
    ['张三: 46:60', undefined],
    ['张三: 05-50 17-30 19:43', undefined],
    ['张三12:30', undefined],
    ['特码 12:30 01各10', undefined],
    [' 星期三 12:30 ', undefined],
    ['张三 好', undefined],
  ])('%s', (line, head) => expect(matchQqTimestampedHeader(line)).toStrictEqual(head))

  test('a known name may end in a date or a colon', () => {
    const known = new Set(['老王 星期三', '老王', '老王:'])
    const head = (line: string) => matchQqTimestampedHeader(line, (name) => known.has(name), true)
    expect(head('老王 星期三 12:30 好')).toStrictEqual({
      nickname: '老王 星期三',
      bodyStart: 13,
      registeredNames: ['老王 星期三'],
    })
    expect(head('老王 星期四 12:30')).toStrictEqual({ nickname: '老王', registeredNames: ['老王'] })
    expect(head('老王: 12:30')).toStrictEqual({ nickname: '老王:', registeredNames: ['老王:', '老王'] })
  })
})

describe('the time under the name', () => {
  test.each([
    ['张三', ' 2024年1月5日 上午9:30 ', { nickname: '张三' }],
    ['张三：', '12:30', { nickname: '张三' }],
    ['张三', '<12:30>', { nickname: '张三', ambiguousIdentity: true }],
    ['张三', '12:30 好', undefined],
    ['张三', '', undefined],
    ['张三', undefined, undefined],
    ['特码', '12:30', undefined],
  ])('%s / %s', (line, nextLine, head) => expect(matchTimestampedWechatHeader(line, nextLine)).toStrictEqual(head))

  test('a known name keeps its colon', () => {
    const acceptsAll = () => true
    expect(matchTimestampedWechatHeader('张三:', '12:30', acceptsAll, true)?.nickname).toBe('张三:')
    expect(matchTimestampedWechatHeader('张三:', '12:30', acceptsAll)?.nickname).toBe('张三')
  })

  test('blank lines may lie between them', () => {
    const lines = ['', '张三', '', ' ', '12:30', '好']
    expect(matchSplitTimestampedWechatHeader(lines, 1)).toStrictEqual({ nickname: '张三', bodyLineOffset: 4 })
    expect([0, 2, 3, 5, 6].map((index) => matchSplitTimestampedWechatHeader(lines, index))).toEqual(
      Array(5).fill(undefined),
    )
    expect([0, 1, 2, 4, 5, 6].map((index) => nextHeaderContentLine(lines, index))).toEqual([1, 4, 3, 5, 6, 7])
  })
})

test('two prices under a play are no time', () => {
  const acceptsAll = () => true
  expect(matchSplitTimestampedWechatHeader(['特码', '07:20', '19:20'], 0, acceptsAll)).toBeUndefined()
  expect(matchSplitTimestampedWechatHeader(['特码', '07:20', '好'], 0, acceptsAll)?.nickname).toBe('特码')
})

test.each(['兔100', '阿强：05.17x20'])('%s: nobody is called so', (line) =>
  expect(matchSplitTimestampedWechatHeader([line, '20:15', '大双各5'], 0)).toBeUndefined(),
)

test('a short clock alone may be a number with its stake', () => {
  const lines = [' 12:30 ', '1：５', '123:30', '12:30:', '12:30 好', '12 :30']
  expect(lines.map(isNumericColonBody)).toEqual([true, true, false, false, false, false])
})

test('a line full of times costs no more than its length', () => {
  const started = cpuMs()
  for (const line of ['12:30 ', '张三 12:30 ', '(1:1) x', '1: ']) matchQqTimestampedHeader(line.repeat(5_000))
  expect(cpuMs() - started).toBeLessThan(500)
})
