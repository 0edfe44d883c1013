import { describe, expect, test } from 'vitest'
import {
  contextualBusinessColonHead,
  isComposedAmbiguousBusinessHead,
  isNumberedBusinessHead,
  qualifiedOwnedRegionHead,
} from './business-colon-heads'

test.each([
  ['5门', true],
  ['５ 特码 ', true],
  ['三号', true],
  ['三毛', false],
  ['十二红波', true],
  [' 5门', false],
  ['5张三', false],
  ['5特码红波', false],
  ['特码5', false],
  ['', false],
])('%s is a word of the trade with a number: %s', (value, expected) =>
  expect(isNumberedBusinessHead(value)).toBe(expected),
)

test.each([
  ['特码号', true],
  ['特码 號', true],
  ['特码', false],
  ['张三号', false],
  ['特码号1', false],
])('%s may be a name or a heading: %s', (value, expected) =>
  expect(isComposedAmbiguousBusinessHead(value)).toBe(expected),
)

test.each([
  ['门（新澳）', 'owned'],
  ['门 ( 澳门彩 )', 'owned'],
  ['门(新)', 'owned'],
  ['门(澳)', 'owned'],
  ['门(港)', 'ambiguous'],
  ['门(香港)', 'ambiguous'],
  ['门(老澳)', 'ambiguous'],
  ['门(张三)', undefined],
  ['门( )', undefined],
  ['门', undefined],
  ['特码(新澳)', undefined],
  ['(门)(新澳)', undefined],
])('%s names its region: %s', (value, expected) => expect(qualifiedOwnedRegionHead(value)).toBe(expected))

describe('a title before a colon', () => {
  test.each([
    ['门：28号10斤', { registered: true, body: '28号10斤' }],
    [' 特 : 01: 10 ', { registered: true, body: '01: 10' }],
    ['特：', { registered: true }],
    ['三:鼠牛虎', { registered: true, body: '鼠牛虎' }],
    ['３：鼠牛虎', { registered: true, body: '鼠牛虎' }],
    ['特码号：01', { registered: false, body: '01' }],
    ['特码号：张三', undefined],
    ['特码号：', undefined],
    ['三:01.02', undefined],
    ['六:鼠牛虎', undefined],
    ['门：', undefined],
    ['噢门：09.33各数30', undefined], // a heading by itself
    ['张三: 28号10斤', undefined],
    ['：特', undefined],
    ['特 01', undefined],
  ])('%s', (line, head) => expect(contextualBusinessColonHead(line)).toStrictEqual(head))
})
