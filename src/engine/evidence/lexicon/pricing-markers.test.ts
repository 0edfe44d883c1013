/*
 * Checks where a price marker counts as one and how long it is, then the word lists and the
 * builder from which the marker patterns are made. Most tests list all matches of a piece in one
 * text, joined by a bar, so that a marker cut too short shows as well as a missing one.
 */
import { expect, test } from 'vitest'
import type { Pattern } from '../../language/late-pattern'
import {
  COMPOSITION_PRICING_BY_SURFACE,
  compactPricingLexicalPattern,
  EACH_MARKER_PATTERN,
  EACH_MARKER_SURFACES,
  EQUIVALENT_PER_SELECTION_MARKER_RUN,
  LEADING_EACH_MARKER_PATTERN,
  LINKED_SYSTEM_PRICING_MARKER,
  PER_SELECTION_MARKER,
  REPEATED_CLASSIFIER_PRICING_SURFACES,
  ZODIAC_EACH_MARKER_PATTERN,
} from './pricing-markers'

const found = (pattern: Pattern, text: string): string =>
  Array.from(text.matchAll(new RegExp(pattern.source, 'gu')), ([match]) => match).join('|')
const every = (piece: string): RegExp => new RegExp(piece, 'gu')

// A refused form does not end the search: in 5-1每个10 the 1 stands behind a dash, so 1每个 fails and
// 每个 is found one character later. In 01.02=3组各10 the guard refuses 组 behind =3, which leaves 各.
test.each([
  ['01.02各10', '各'],
  ['各一个号10', '各一个号'],
  ['各一个10', '各一个'],
  ['各一个', '各'], // without an amount behind it, 一个 is something else
  ['01.02 每 号5', '每 号'],
  ['1个号10 21个号10', '1个号|个号'],
  ['01,1各个10', '各个'], // the number 1 of a list
  ['每注 一个10', '每注'], // another marker stands right before 一个
  ['3个号一个10', '个号|一个'], // the first tells what is counted
  ['十一个10', ''],
  ['昨晚差一个号', ''],

  // 一号 and 1每个 price zodiacs and attributes; elsewhere the 1 is a number.
  ['鼠一号10', '一号'],
  ['01 一号10', ''],
  ['特码一号10', ''],
  ['香港 一号10', ''],
  ['鼠1每个10', '1每个'],
  ['5-1每个10', '每个'],
  ['36号，1号各20', '号各'],
  ['一号10', ''],
  ['01一号每10', '一号每'],

  ['胆码各10', '各'],
  ['鼠肖每个号10', '每个号'],
  ['平特一肖各10', '肖各'],

  // 各 alone never stands before 组.
  ['鼠牛各组10', '各组'],
  ['三中三 01.02.03组各10', '组各'],
  ['01.02=3组各10', '各'],
])('markers of %s', (text, markers) => expect(found(EACH_MARKER_PATTERN, text)).toBe(markers))

test('the surfaces of markers', () => {
  // The count is taken after duplicates are removed, so a new or lost surface in the vocabulary
  // changes it.
  expect(EACH_MARKER_SURFACES).toHaveLength(322)
  expect(['一肖各', '各单', '注各', '//'].filter((surface) => EACH_MARKER_SURFACES.includes(surface))).toEqual([])
  expect(REPEATED_CLASSIFIER_PRICING_SURFACES).toEqual(['号号', '数数', '码码'])
  expect(COMPOSITION_PRICING_BY_SURFACE.get('组各')?.canonicalValue).toBe('per-source-group')
})

test('the longest surface is taken, with blanks and dots between its Han characters', () => {
  expect(found(every(compactPricingLexicalPattern(['各号', '各号码'])), '各号码 各 号 各.号 码')).toBe(
    '各号码|各 号|各.号 码',
  )
  // A digit must not follow another digit, which rules out 21个号, and blanks are allowed only
  // behind a Han character, which rules out 1 个号.
  expect(found(every(compactPricingLexicalPattern(['1个号'])), '21个号 1个号 1 个号')).toBe('1个号')
  // An empty list must match nowhere. An empty piece would match on both sides of 各 and give a
  // bar.
  expect(found(every(compactPricingLexicalPattern([])), '各')).toBe('')
})

test('markers by what they price', () => {
  const markers = '各，每组，每注，组各，每单，每个号'
  // The second 各 comes from 组各, since this piece does not look at what stands before it.
  expect(found(every(PER_SELECTION_MARKER), markers)).toBe('各|各|每个号')
  expect(found(every(LINKED_SYSTEM_PRICING_MARKER), markers)).toBe('各|每组|组各|每个号')
  expect(found(every(`${EQUIVALENT_PER_SELECTION_MARKER_RUN}(?=\\d)`), '红绿各 每个10')).toBe('各 每个')
})

test('a marker at the start of a text', () => {
  expect(LEADING_EACH_MARKER_PATTERN.exec('每个号各10')?.[0]).toBe('每个号')
  expect(LEADING_EACH_MARKER_PATTERN.test('鼠各10')).toBe(false)
  expect(ZODIAC_EACH_MARKER_PATTERN.exec(' 各肖10')?.[1]).toBe('各肖')
  expect(ZODIAC_EACH_MARKER_PATTERN.test('各10')).toBe(false)
})

test('endless markers are soon given up', () => {
  const price = new RegExp(`红${EQUIVALENT_PER_SELECTION_MARKER_RUN}\\d`, 'u')
  // A run holds at most five markers, so the search stops early although 2000 follow.
  expect(price.test(`红${'各一个'.repeat(2000)}`)).toBe(false)
})
