import { describe, expect, test, vi } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import {
  boundedEnvelopePredicate,
  isBusinessSemanticHeader,
  isComposedGameplayHeader,
  isComposedParallelRegionHeader,
  isComposedRegionGameplayHeader,
  isComposedSelectionHeader,
  isComposedSystemCombinationHeader,
  normalizedBusinessHeader,
} from './business-headings'

describe('headings', () => {
  test.each([
    ...['特码', '特码:', ' 特码：！ ', '红波：', '大单', '鼠', '澳', '噢门', 'hk', '香 港', '合计：'],
    ...['各', '每个号：', '三中三各', '新澳平特 各', '二肖中', '三肖中各'], // a price word at the end
    ...['第123期', '期 12：', '第12期 特码', '第12期：鼠牛', '第12期 01各10', '１２期 01 02', '1 2期 期'], // a draw
    ...['老新', '新香', '澳门 香港', '今晚老新', '新澳平特', '平特/新澳', '港码二中二', '平特三中三'],
    ...['三中三复式', '3中3复式', '复式2中3', '复复式三中三', '(鼠牛'],
  ])('%s is one', (text) => expect(isBusinessSemanticHeader(text)).toBe(true))

  test.each([
    ...['', '张三', '门', '门：', '鼠牛', '特码；', '特碼', '号', '第12期 张三', '12345期', '哈哈各', '今晚鼠哈'],
    ...['新澳张三', '复式张三', '中三', 'ＨＫ', '三中三各10'],
    ...['马总', '小莫', '小查', '马来', '龙哥', '大海', '小丽', '老王'],
  ])('%s is none', (text) => expect(isBusinessSemanticHeader(text)).toBe(false))
})

test.each([
  [isComposedSelectionHeader, '鼠、牛', '鼠'],
  [isComposedSystemCombinationHeader, '三中三复式', '复式'],
  [isComposedRegionGameplayHeader, '平特新澳', '平特三中三'],
  [isComposedGameplayHeader, '平特三中三😀二中二', '二中二'],
  [isComposedParallelRegionHeader, '啊，老新', '噢门'],
])('%o takes %s and not %s', (isHeading, heading, other) => {
  expect([heading, other, `${heading}哈`, ''].map((text) => isHeading(text))).toEqual([true, false, false, false])
})

test('only common marks at the end are no part of a heading', () => {
  expect(normalizedBusinessHeader(' ：特码 ：。,! ')).toBe('：特码')
  expect(normalizedBusinessHeader('特码；')).toBe('特码；')
})

test('the latest 256 short texts are remembered', () => {
  const judge = vi.fn((text: string) => text === 'a0')
  const remembered = boundedEnvelopePredicate(judge)
  const asksAgain = (text: string) => {
    judge.mockClear()
    remembered(text)
    return judge.mock.calls.length > 0
  }

  for (let index = 0; index < 256; index++) remembered(`a${index}`)
  expect(asksAgain('a0')).toBe(false)
  expect(remembered('a0')).toBe(true)
  remembered('one more')
  expect(asksAgain('a0')).toBe(false) // asked about since, so a1 had to go
  expect(asksAgain('a2')).toBe(false)
  expect(asksAgain('a1')).toBe(true)

  const [longest, tooLong] = ['x'.repeat(256), 'x'.repeat(257)]
  expect([longest, longest, tooLong, tooLong].map(asksAgain)).toEqual([true, false, true, true])
})

test('a line made to be slow is not', () => {
  const started = cpuMs()
  for (const unit of ['新', '复', '特', '啊', '，', '鼠，']) isBusinessSemanticHeader(`${unit.repeat(10_000)}x`)
  isBusinessSemanticHeader('1 '.repeat(5_000) + '期 '.repeat(5_000))
  expect(cpuMs() - started).toBeLessThan(1_000)
})
