/*
 * Checks how names of plays are found in running text and then reduced to one name. The pattern
 * tests cover the bare vocabulary, the wider evidence pattern, names broken by white space and the
 * zodiac subsets. The last table covers the reduction, including its fallback.
 */
import { expect, test } from 'vitest'
import type { Pattern } from '../../language/late-pattern'
import {
  DIRECT_ZODIAC_GAMEPLAY_PATTERN,
  FRAGMENTED_GAMEPLAY_PATTERN,
  GAMEPLAY_EVIDENCE_PATTERN,
  GAMEPLAY_VOCABULARY_PATTERN,
  gameplayValue,
  PING_TE_ZODIAC_PATTERN,
} from './gameplay-words'

/**
 * String joins a match with its groups by commas, so a piece that captured something would show
 * here.
 */
const found = (pattern: Pattern | string, text: string) =>
  Array.from(text.matchAll(new RegExp(typeof pattern === 'string' ? pattern : pattern.source, 'gu')), String)

// 12中2 is a choice of 2 from 12, and 2中2号 goes on with a word.
test.each([
  ['12中2', []],
  ['2中2号', []],
  ['2中2复式 2中2兔 2中2 01', ['2中2', '2中2', '2中2']],
  ['三中三', ['三中三']],
])('vocabulary in %s', (text, terms) => expect(found(GAMEPLAY_VOCABULARY_PATTERN, text)).toEqual(terms))

// 肖 counts only before a price marker: 鼠肖 每号5 has one, 鼠肖10 has none.
test.each([
  ['鼠肖各5', ['肖']],
  ['鼠肖 每号5', ['肖']],
  ['鼠肖10', []],
  ['特肖10 特10', ['特肖', '特']],
  ['三连肖各10', ['三连肖']],
  ['十一不中', ['十一不中']],
  ['二十不中', ['十不中']],
  ['14连尾 两连肖 3连号', ['4连尾', '两连肖', '3连']],
  ['平特一肖鼠 普通号码 生肖', ['平特一肖', '普通号码', '生肖']],
])('plays in %s', (text, plays) => expect(found(GAMEPLAY_EVIDENCE_PATTERN, text)).toEqual(plays))

test('a play with white space inside', () => {
  expect(found(FRAGMENTED_GAMEPLAY_PATTERN, '三 中\n三 01')).toEqual(['三 中\n三'])
})

test('words for plays on zodiacs', () => {
  expect(found(PING_TE_ZODIAC_PATTERN, '平特一肖 平肖中特 一肖 特肖')).toEqual(['平特一肖', '平肖中特', '一肖'])
  expect(found(DIRECT_ZODIAC_GAMEPLAY_PATTERN, '特肖带主肖 特肖 肖 三中三')).toEqual(['特肖带主肖', '特肖', '肖'])
})

// A word that no lookup knows becomes 生肖; constructor shows that inherited object properties are
// not mistaken for entries.
test.each([
  ['两连', '二连肖'],
  ['4连尾', '四连尾'],
  ['十二不中', '十二不中'],
  ['特别', '特码'],
  ['特', '特码'],
  ['特平尾', '平尾'],
  ['平特', '平特一肖'],
  ['肖', '特肖'],
  ['普通号码', '号码'],
  ['平码', '平码'],
  ['生肖', '生肖'],
  ['constructor', '生肖'],
])('%s is %s', (written, play) => expect(gameplayValue(written)).toBe(play))
