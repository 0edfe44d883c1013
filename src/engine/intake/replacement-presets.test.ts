import fc from 'fast-check'
import { expect, test } from 'vitest'
import { applyTextReplacementPresets, normalizeTextReplacementPresets } from './replacement-presets'

const presetsOf = (...pairs: readonly string[]) =>
  pairs.map((pair, id) => {
    const [source = '', replacement = ''] = pair.split('→')
    return { id: `${id}`, source, replacement }
  })

/** A slash ends a line. */
const replaced = (text: string, ...pairs: readonly string[]) =>
  applyTextReplacementPresets(text.replaceAll('/', '\n'), presetsOf(...pairs)).text.replaceAll('\n', '/')

test.each([
  ['个10 个个10', ['个→各', '个个→各个'], '各10 各个10'],
  ['ab', ['a→b', 'b→c'], 'bc'], // what a preset wrote, no other reads
  ['10-20', ['-→ '], '10 20'],
  // Who writes the whole name of a play needs no preset for its short one.
  ['六肖家禽100 六肖中特家禽100', ['六肖→六肖中特'], '六肖中特家禽100 六肖中特家禽100'],
  ['12各1oo ok 2Ok o', ['o→0', 'O→0'], '12各100 ok 20k 0'], // ok is a word
  ['没有12各10 三有马牛羊10', ['有→连'], '没有12各10 三连马牛羊10'],
  ['免了 12各10 免牛各10', ['免→兔'], '免了 12各10 兔牛各10'],
  // What the engine reads itself stays: 各马100 would be 100 on each of five numbers.
  ['买马100/12买20/等一下，05各10', ['买→各', '下→各'], '买马100/12买20/等一下，05各10'],
  ['照旧05各10/旧05各10/买侯50', ['旧→老', '侯→猴'], '照旧05各10/老05各10/买猴50'],
  ['旧：05各10/新：06各10', ['旧→老'], '旧：05各10/新：06各10'],
  ['05井17井29各10/37井20/05井10 17井10', ['井→ '], '05 17 29各10/37井20/05井10 17井10'],
  ['05井15 17井25 29井30各10', ['井→ '], '05 15 17 25 29 30各10'],
  // Heads, stickers and replies are no orders.
  ['小牛:/小牛10', ['小牛→牛'], '小牛:/牛10'],
  ['小牛: 小牛10  小牛: 小牛20', ['小牛→牛'], '小牛: 牛10  小牛: 牛20'],
  ['小牛 12:30 小牛10', ['小牛→牛', '30→三十'], '小牛 12:30 牛10'],
  ['张三/2024年1月5日 上午9:30/30号10元', ['30→三十'], '张三/2024年1月5日 上午9:30/三十号10元'],
  ['表情[表情]表情', ['表情→牛', '情[→牛'], '牛[表情]牛'],
  ['张三:/1/李四:/1/张三:/1', ['1→01'], '张三:/1/李四:/01/张三:/1'],
  ['张三:/👍/李四:/👍10', ['👍→牛'], '张三:/👍/李四:/牛10'],
  ['👍 👍', ['👍→牛'], '👍 👍'],
  // Before a colon only the heading of an order is one.
  ['张三:/好/特马: 特马10', ['特马→特码'], '张三:/好/特码: 特码10'],
  ['特马: 特马10', ['特马→特码'], '特马: 特码10'],
  ['张三:/好/早: 早', ['早→牛'], '张三:/好/早: 牛'],
  ['张三:/好/10:30 10', ['10→特码'], '张三:/好/10:30 特码'],
])('%s with %j: %s', (text, pairs, result) => expect(replaced(text, ...pairs)).toBe(result))

test('tells every replacement with its place before and after', () => {
  expect(applyTextReplacementPresets('a个b个', presetsOf('b→b2', 'x→y', '个→各个'))).toEqual({
    text: 'a各个b2各个',
    edits: [
      { sourceStart: 1, sourceEnd: 2, targetStart: 1, targetEnd: 3 },
      { sourceStart: 2, sourceEnd: 3, targetStart: 3, targetEnd: 5 },
      { sourceStart: 3, sourceEnd: 4, targetStart: 5, targetEnd: 7 },
    ],
    notices: [
      { presetId: '0', source: 'b', replacement: 'b2', count: 1 },
      { presetId: '2', source: '个', replacement: '各个', count: 2 },
    ],
  })
})

test('the edits lead back to the text as it was pasted', () => {
  const piece = fc.constantFrom('张三:', '李四 12:30', '个', '10', '特马:', '[表情]', ' ', '\n', '\r\n', '\r', '\u2028')
  const presets = presetsOf('个→各个', '10→十', '特马→特码', '张三→李四', ':\u2028→:', '1→01', '情→牛')
  fc.assert(
    fc.property(fc.array(piece, { maxLength: 15 }), (pieces) => {
      const source = pieces.join('')
      const { text, edits } = applyTextReplacementPresets(source, presets)
      let restored = ''
      let place = 0
      for (const { sourceStart, sourceEnd, targetStart, targetEnd } of edits) {
        restored += text.slice(place, targetStart) + source.slice(sourceStart, sourceEnd)
        place = targetEnd
      }
      expect(restored + text.slice(place)).toBe(source)
    }),
    { numRuns: 2_000 },
  )
})

test('saved rows that cannot be used are left out', () => {
  const rows = [
    null,
    '个',
    { id: ' ', source: 'a', replacement: 'b' },
    { id: '1', source: 'a', replacement: 'a' },
    { id: '2', source: 'a', replacement: '  ' },
    { id: '3', source: 'a', replacement: ' ' },
    { id: '4', source: 'a', replacement: 'b' },
    { id: '5', source: ' b', replacement: 'c' },
    { id: '6', source: 'b\nb', replacement: 'c' },
    { id: '7', source: 'b'.repeat(101), replacement: 'c' },
    { id: '8', source: '子', replacement: '鼠' },
    { id: '9', source: 'b'.repeat(100), replacement: 'c', enabled: true },
  ]
  expect(normalizeTextReplacementPresets(rows)).toEqual([
    { id: '3', source: 'a', replacement: ' ' },
    { id: '9', source: 'b'.repeat(100), replacement: 'c' },
  ])
  expect(normalizeTextReplacementPresets({ 0: rows[5], length: 1 })).toEqual([])
})
