import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import {
  colonHeadCandidateRange,
  isRegisteredSenderName,
  matchRegisteredWechatHead,
  needsRegisteredSenderEvidence,
} from './registered-heads'
import { sourceLines } from './source-lines'

describe('the head of a known sender', () => {
  test.each([
    ['张三: 10号20元', ['张三'], { nickname: '张三', text: '10号20元', registeredNames: ['张三'] }],
    [' ８８ ：', ['88'], { nickname: '８８', text: '', registeredNames: ['８８'] }],
    ['特码: 01各10', ['特码'], { nickname: '特码', text: '01各10', registeredNames: ['特码'] }],
    ['a:b: 你好', ['a', 'a:b'], { nickname: 'a:b', text: '你好', registeredNames: ['a:b'] }],
    ['张三:', ['张三', '张三:'], { nickname: '张三:', text: '', registeredNames: ['张三:', '张三'] }],
    ['张三 10号20元', ['张三'], undefined],
    ['我是张三: 好', ['张三'], undefined],
    ['张三: 好', [], undefined],
  ])('%s, known: %j', (line, keys, head) =>
    expect(matchRegisteredWechatHead(line, undefined, new Set(keys))).toStrictEqual(head),
  )

  test('with a time', () => {
    const known = new Set(['特码', '特码:'])
    const oneLine = { nickname: '特码', bodyStart: 9, registeredNames: ['特码'] }
    expect(matchRegisteredWechatHead('特码 12:30 好', undefined, known)).toStrictEqual({
      nickname: '特码',
      text: '',
      timestamped: oneLine,
      registeredNames: ['特码'],
    })
    const twoLines = { nickname: '特码:', bodyLineOffset: 2, registeredNames: ['特码:', '特码'] }
    expect(matchRegisteredWechatHead('特码:', '12:30', known)?.timestamped).toStrictEqual(twoLines)
  })

  test('a line full of colons costs no more than its length', () => {
    const started = cpuMs()
    matchRegisteredWechatHead('1:2 '.repeat(20_000), undefined, new Set(['张三']))
    expect(cpuMs() - started).toBeLessThan(2_000)
  })
})

test('a known name can be seen', () => {
  expect(['特码', '8', '\u200B\u3000', '', '张\u0007三', '\uD800'].map(isRegisteredSenderName)).toEqual([
    ...[true, true, false, false, false, false],
  ])
})

test('numbers and words of the trade are senders only where the books know them', () => {
  const names = ['8888', '特码', '5门', '特码号', '门(新澳)', '张三', '马总']
  expect(names.filter((name) => !needsRegisteredSenderEvidence(name))).toEqual(['张三', '马总'])
})

test.each([
  [' 3特码:', '3特码'],
  ['张三 12:30 好', '张三'],
  ['特: 01: 10', '特'],
  ['3特码', '3特码'],
  [' 特码 01 ', ' 特码 01 '],
])('the disputed name in %s', (line, name) => {
  const text = `早\n${line}\n`
  const range = colonHeadCandidateRange(sourceLines(text)[1] ?? { raw: '', line: 0, start: 0, end: 0 })
  expect(text.slice(range.start, range.end)).toBe(name)
})
