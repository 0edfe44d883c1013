import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import {
  type InlineWechatMessage,
  matchInlineWechatMessage,
  matchMessageStructuredInlineWechatMessage,
} from './inline-heads'

const told = (message: InlineWechatMessage | undefined) => (message ? `${message.nickname}〈${message.text}〉` : '')

describe('name, colon, message', () => {
  // By words alone, and where the structure may bear the head out. One answer stands for both.
  test.each([
    [' 张三: 10号20元 ', '张三〈10号20元〉'],
    ['张三:01.02.03各10元。', '张三〈01.02.03各10元。〉'],
    ['张三:新澳01、02个10', '', '张三〈新澳01、02个10〉'],
    ['张三：01.02/各十', '张三〈01.02/各十〉'],
    ['张三:特码', '张三〈特码〉'],
    ['张三:特码01各10', '张三〈特码01各10〉'],
    ['张三:😀哈鼠牛各10', '张三〈😀哈鼠牛各10〉'],
    ['张三:哈哈', '', '张三〈哈哈〉'],
    ['张 三:哈哈', '', '张 三〈哈哈〉'],
    [`${'名'.repeat(25)}: 哈哈`, '', `${'名'.repeat(25)}〈哈哈〉`],
    ['a三中三5: 哈哈', '', 'a三中三5〈哈哈〉'], // a name with a number and a play in it
    ['a三中三5:01.02各10', 'a三中三5〈01.02各10〉'],
    ['8888: 特码01各10', '8888〈特码01各10〉'],
    ['小五：平特狗50', '小五〈平特狗50〉'],
    ['大包：平特狗50', '大包〈平特狗50〉'],
    ['8888: 20', ''],
    ['8888:好', ''],
    ['比分3:2，32号50', ''],
    ['巴西2:0，20号50', ''],
    ['今晚8:30喝酒', ''],
    ['小李8:5，17各10', '小李8〈5，17各10〉'],
    ['张三::哈哈', '', '张三〈:哈哈〉'],
    ['888:包野兽300', '', '888〈包野兽300〉'],
    ['10:包野兽300', ''],
    ['kk:门：28号10斤', 'kk:门〈28号10斤〉', 'kk〈门：28号10斤〉'],
    ['kk:合计: 200元', 'kk〈合计: 200元〉'],
    ['合计: 200元', ''],
    ['A T: 鸡牛各号10', ''],
    ['特码: 01各10', ''],
    // Heads of other kinds, and none
    ['张三:', ''],
    ['张三 12:30 好', ''],
    ['[图片] 张三: 好', ''],
    ['[语音: 3', ''],
    ['通知大家：今晚开奖以官方为准', ''],
    ['通知：开会', ''],
    [':01.02:各10: 张三', ''],
    ['#01: 02各10', ''],
    ['45:30,32:20元', '45〈30,32:20元〉', ''],
    ['46:60,12各10', '46〈60,12各10〉', ''],
    ['46:10,12各10', '46〈10,12各10〉'], // may be two numbers of 46
    ['01号: 02各10', '01号〈02各10〉', ''],
    ['张三 好', ''],
  ])('%s', (line, lexical, structured = lexical) => {
    expect(told(matchInlineWechatMessage(line))).toBe(lexical)
    expect(told(matchMessageStructuredInlineWechatMessage(line))).toBe(structured)
  })

  test('a name alone may have 128 characters', () => {
    const head = (length: number) => told(matchMessageStructuredInlineWechatMessage(`${'名'.repeat(length)}:哈哈`))
    expect([head(128) !== '', head(129)]).toEqual([true, ''])
  })
})

test('a line made to be slow is not', () => {
  const started = cpuMs()
  for (const unit of [':', ': ', '1:', '1: ', '张三:', '通知:开奖', '1 ', '01.', ' ', '/ ']) {
    for (const start of ['张三:', '通知:', ':1.1', '#']) {
      matchMessageStructuredInlineWechatMessage(`${start}${unit.repeat(100_000)}x`)
    }
  }
  expect(cpuMs() - started).toBeLessThan(25_000)
})
