import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import {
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
    ...['马总', '小莫', '小查', '马来', '龙哥', '大海', '小丽', '老王', '老肖'],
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

test('a line made to be slow is not', () => {
  const started = cpuMs()
  for (const unit of ['新', '复', '特', '啊', '，', '鼠，']) isBusinessSemanticHeader(`${unit.repeat(10_000)}x`)
  isBusinessSemanticHeader('1 '.repeat(5_000) + '期 '.repeat(5_000))
  expect(cpuMs() - started).toBeLessThan(1_000)
})
