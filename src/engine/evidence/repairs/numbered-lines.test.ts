/*
 * Checks which line numbers numberedLines closes as mere numbering, which it leaves open and which
 * it does not touch. The three tables differ in where the tokens come from: in the first each run
 * of digits is a number, in the others a note by hand gives the kinds. All of them compare only
 * the tokens that were replaced.
 */
import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { told, written } from '../tokens-for-tests'
import { numberedLines } from './numbered-lines'

const closed = (number: string): string => `噪声 fixed-group-list-ordinal〈${number}〉`
/**
 * numberedLines borrows its open form from the grouped lists and passes this one fault, so a gap
 * in the count is not told apart here.
 */
const open = (number: string): string => `噪声 fixed-group-list-unproved-price〈${number}〉`

test.each([
  ['1、03 04\n2、05 06', `${closed('1')} ${closed('2')}`],
  ['1.12 13\n2.15', `${closed('1')} ${closed('2')}`],
  ['(1)12 13\n（2）15', `${closed('1')} ${closed('2')}`],
  ['1，02.03\n2，05.06', `${closed('1')} ${closed('2')}`],
  ['1：02.03\n2：05.06', `${closed('1')} ${closed('2')}`],
  ['1 02 03\n2  05 06', `${closed('1')} ${closed('2')}`],
  ['1 15 26\n2 17 38', `${open('1')} ${open('2')}`],
  ['1 13 25\n2 14 26', ''], // a sign on each line
  ['1.13.25.37.49\n2.14.26.38', ''],
  ['1 10\n2 20', ''],
  ['1.3.5\n2.4.6', ''], // these numbers are played
  ['1.11.21\n2.12.22', ''],
  ['1.12\n3.15', ''],
  ['1、12\n2、24\n1、13\n2、25', `${closed('1')} ${closed('2')} ${closed('1')} ${closed('2')}`],
  ['1、12\n2、24\n33.34', `${open('1')} ${open('2')}`],
  ['1、12\n2、24\n4、33', `${open('1')} ${open('2')} ${open('4')}`],
  ['1.13.25\n2.14.26', `${open('1')} ${open('2')}`], // written like any list
  ['1.13.25\n2.14.26\n3.15.27', `${open('1')} ${open('2')} ${open('3')}`], // a sign on each line
  ['1.13.25\n2.33.41\n3.18.40', `${closed('1')} ${closed('2')} ${closed('3')}`],
  ['1.13.25\n2.14.26\n33', ''],
  ['2、03 04', '噪声 fixed-group-list-unproved-price〈2〉'], // a number of the list, or of the line?
  ['1、05', open('1')],
  ['1.05', open('1')],
  ['（1）48 37', open('1')],
  ['2、03、04', ''],
  ['5、12 33', ''],
])('%j', (message, changes) => {
  const tokens = written(Array.from(message.matchAll(/\d+/g), ([number]) => `号码〈${number}〉`).join(' '), message)
  const changed = numberedLines(tokens, setUpScan(message)).filter((token) => !tokens.includes(token))
  expect(told(changed)).toBe(changes)
})

/**
 * Both messages that use this begin alike. Behind the price 50 a new stretch starts, and its 2
 * continues the count from 1, while a 3 does not, so then neither number changes.
 */
const ORDER_OF_12 = '号码〈1〉 号码〈12〉 金额〈50〉'

// The kinds matter here: ① is found although it is noise, and 1.50 is left alone because 50 is an
// amount and no selection follows the 1.
test.each([
  ['一、12\n二、24', '号码〈一〉 号码〈12〉 号码〈二〉 号码〈24〉', `${closed('一')} ${closed('二')}`],
  ['①12\n②24', '噪声〈①〉 号码〈12〉 噪声〈②〉 号码〈24〉', `${closed('①')} ${closed('②')}`],
  ['二、12', '号码〈二〉 号码〈12〉', '噪声 fixed-group-list-unproved-price〈二〉'],
  ['特码：1、12\n2、24', '玩法〈特码〉 号码〈1〉 号码〈12〉 号码〈2〉 号码〈24〉', `${closed('1')} ${closed('2')}`],
  [
    '1.特码12.24\n2.特码13.25',
    '号码〈1〉 玩法〈特码〉 号码〈12〉 号码〈24〉 号码〈2〉 玩法〈特码〉 号码〈13〉 号码〈25〉',
    `${closed('1')} ${closed('2')}`,
  ],
  ['1、特码02', '号码〈1〉 玩法〈特码〉 号码〈02〉', open('1')],
  ['二中二\n1.12\n2.24', '玩法〈二中二〉 号码〈1〉 号码〈12〉 号码〈2〉 号码〈24〉', ''], // two whole groups
  ['1.50\n2.60', '号码〈1〉 金额〈50〉 号码〈2〉 金额〈60〉', ''],
  ['1、12各50 2、24各60', `${ORDER_OF_12} 号码〈2〉 号码〈24〉 金额〈60〉`, `${closed('1')} ${closed('2')}`],
  ['1、12各50 3、24各60', `${ORDER_OF_12} 号码〈3〉 号码〈24〉 金额〈60〉`, ''],
  ['一、二、三', '号码〈一〉 号码〈二〉 号码〈三〉', ''],
])('%j as %s', (message, note, changes) => {
  const tokens = written(note, message)
  const changed = numberedLines(tokens, setUpScan(message)).filter((token) => !tokens.includes(token))
  expect(told(changed)).toBe(changes)
})

// Whatever the number of a line was taken for, it is neither played nor a stake.
test.each([
  ['平特\n1、鼠\n2、牛', '玩法〈平特〉 金额〈1〉 生肖〈鼠〉 金额〈2〉 生肖〈牛〉', `${closed('1')} ${closed('2')}`],
  ['1. 3尾\n2. 5尾', '尾数〈1〉 尾数〈3尾〉 尾数〈2〉 尾数〈5尾〉', `${closed('1')} ${closed('2')}`],
  [
    '1、3尾\n2、5尾',
    '尾数〈1〉 尾数〈3尾〉 尾数〈2〉 尾数〈5尾〉',
    '噪声 fixed-group-list-unproved-price〈1〉 噪声 fixed-group-list-unproved-price〈2〉',
  ],
  ['1.3.5尾\n2.4.6尾', '尾数〈1〉 尾数〈3〉 尾数〈5尾〉 尾数〈2〉 尾数〈4〉 尾数〈6尾〉', ''],
])('%j as %s', (message, note, changes) => {
  // In 1、3尾 the tail starts at 2, right behind the mark, so 1 could be a tail as well and stays
  // open. In 1. 3尾 it starts at 3, and the number closes.
  const tokens = written(note, message)
  const changed = numberedLines(tokens, setUpScan(message)).filter((token) => !tokens.includes(token))
  expect(told(changed)).toBe(changes)
})
