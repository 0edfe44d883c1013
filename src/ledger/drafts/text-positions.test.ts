import { afterEach, beforeEach, expect, test } from 'vitest'
import { applyTextReplacementPresets } from '../../engine/intake/replacement-presets'
import { connectEngine } from '../engine-access/engine'
import { engineForTests } from '../engine-access/engine-for-tests'
import { attachmentEnvelopes } from './attachment-labels'
import { transformedSource } from './text-positions'

beforeEach(() =>
  connectEngine({
    ...engineForTests(),
    replaceUserPresets: (text, presets) =>
      applyTextReplacementPresets(
        text,
        presets.map(({ id, source, target }) => ({ id, source, replacement: target })),
      ),
  }),
)
afterEach(() => connectEngine(undefined))

const PRESETS = [
  ['名', '各'],
  ['大红马', '马'],
  ['单', '单数'],
  ['谢谢', ' '],
].map(([source = '', target = '']) => ({ id: source, source, target, enabled: true }))

const transformed = (source: string) => transformedSource(source, PRESETS, attachmentEnvelopes(source))

test.each([
  ['平特大红马名10\n特码01名5', '平特马各10\n特码01各5', '特码01各5', '特码01名5'],
  ['特码单名10', '特码单数各10', '特码单', '特码单'], // it ends within what the preset wrote
  ['特码单名10', '特码单数各10', '数各', '单名'],
  ['谢谢01各10', ' 01各10', ' ', '谢谢'],
  ['[图片：大红马.jpg]大红马名10', '[图片]马各10', '马各10', '大红马名10'],
  ['看[图片：a.jpg]［附件］01名5', '看[图片][文件]01各5', '片][文', '[图片：a.jpg]［附件］'],
  ['特码01\u202802名5', '特码01\n02各5', '01\n02', '01\u202802'],
])('%s', (source, text, words, original) => {
  const read = transformed(source)
  expect(read.text).toBe(text)

  const start = text.indexOf(words)
  const range = read.mapRange(start, start + words.length)
  expect(source.slice(range.start, range.end)).toBe(original)
})

test('places at and between the ends of the text', () => {
  const { text, mapRange } = transformed('大红马01谢谢')
  const whole = { start: 0, end: 7 }
  expect(mapRange(0, text.length)).toEqual(whole)
  expect(mapRange(0, text.length + 5)).toEqual(whole)
  expect(mapRange(0, 0)).toEqual({ start: 0, end: 0 })
  expect(mapRange(2, 2)).toEqual({ start: 4, end: 4 })
  expect(mapRange(text.length, text.length)).toEqual({ start: 7, end: 7 })
})

test('without an engine no preset is quietly left out', () => {
  connectEngine(undefined)
  expect(() => transformed('01名5')).toThrow('共享文字替换规则不可用，请同步当前离线Semantic制品')
})
