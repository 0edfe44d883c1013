import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { containsOnlyNonTextPlaceholders, extractNonTextSourceLocators } from './non-text-placeholders'

test.each([
  ['01各10 [图片] ［语音］', ['图片 [图片]', '语音 ［语音］']],
  ['［图片：a.png][表情/贴纸]', ['图片 ［图片：a.png]', '表情/贴纸 [表情/贴纸]']],
  ['[文件：名单[新].xls]', ['文件 [文件：名单[新]']], // the first closing bracket ends it
  ['[图片：\n] [图片集] [图片 [收到]', []],
  ['[图片 [图片]', ['图片 [图片]']],
  ['【图片】01各10【语音】[图片]【表情】', ['图片 【图片】', '语音 【语音】', '图片 [图片]']],
  ['[文件：名单【图片】.xls]', ['文件 [文件：名单【图片】.xls]']],
])('%s', (text, found) => {
  const locators = extractNonTextSourceLocators(text)
  expect(locators.map(({ subtype, placeholder }) => `${subtype} ${placeholder}`)).toEqual(found)
  expect(locators.map(({ sourceStart, sourceEnd }) => text.slice(sourceStart, sourceEnd))).toEqual(
    locators.map(({ placeholder }) => placeholder),
  )
})

test('a picture is found again by its sender, its line and its number', () => {
  const text = '小丽：\n[图片]\r\n05 06\n\n老王：\n[语音]\n［图片：b.png］'
  const messages = [
    { nickname: '小丽', sourceRange: { start: 4, end: 15 } },
    { nickname: '老王', sourceRange: { start: 21, end: text.length } },
  ]
  const told = extractNonTextSourceLocators(text, messages).map((locator) => [
    locator.nickname,
    locator.sourceLine,
    locator.occurrenceIndex,
  ])
  expect(told).toEqual([
    ['小丽', 2, 1],
    ['老王', 6, 1],
    ['老王', 7, 2],
  ])
})

test.each([
  ['[图片]\n ［语音：3秒］ ', true],
  ['[图片] 05', false],
  ['05 [图片]', false],
  [' ', false],
])('%j says nothing in words: %s', (text, saysNothing) =>
  expect(containsOnlyNonTextPlaceholders(text)).toBe(saysNothing),
)

test('brackets that are never closed are read in one go', () => {
  const started = cpuMs()
  expect(extractNonTextSourceLocators('[图片：'.repeat(50_000))).toEqual([])
  expect(cpuMs() - started).toBeLessThan(500)
})
