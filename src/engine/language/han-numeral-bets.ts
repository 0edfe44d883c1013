import { ZODIAC_TEXT } from '../numbers/zodiac-table'

/** 十二号二十块, 十二二十块, 三七五十, 小三百: bets without 各, which could pass for chat. */
export const holdsBetInHanNumerals = (text: string): boolean =>
  text.search(HAN_NUMERAL_BET) >= 0 || WORD_AND_STAKE.test(text)

const DIGIT = '[一二三四五六七八九]'
const NUMBER = `(?:[二三四]?十${DIGIT}?|${DIGIT})`
const AMOUNT = '[\\d一二两三四五六七八九十百千]+'
const END = '\\s*(?:$|[,，.。;；、])'

/** The number of such a bet. 三月十二号 is a date, and 十二号三点 a time. */
export const HAN_NUMERAL_BET = new RegExp(
  `(?<![月零一二三四五六七八九十百千])(?:${[
    `${NUMBER}(?=\\s*号\\s*${AMOUNT}(?:\\s*[米块元斤支文]|${END}))`,
    // Two tens in a row, 十二二十, are no single number.
    `[二三四]?十${DIGIT}{0,2}[十百]${DIGIT}?(?=\\s*[米块元斤支文]|${END})`,
  ].join('|')})`,
  'gmu',
)

/** 三七五十, 九二十块, 一十七号五十 */
const NUMBER_AND_STAKE = `(?:一十|[一二三四])?${DIGIT}号?\\s?${DIGIT}[十百千]${DIGIT}?`
/** 小三百, 单包1000, 马来一百, 来五百马: a sign or an attribute, its stake and nothing else. 红包一百 is a gift. */
const SIGN_OR_ATTRIBUTE = `(?!红包)[${ZODIAC_TEXT}大小单双红绿蓝]{1,3}`
const STAKE = '(?:[一二两三四五六七八九]?[十百千万][一二三四五六七八九十百千零]{0,6}|\\d{2,6})'
const WORD_AND_STAKE = new RegExp(
  `(?:^|[\\s,，.。;；、])(?:${NUMBER_AND_STAKE}[元块]?钱?|${SIGN_OR_ATTRIBUTE}[包来买]?${STAKE}[元块]?钱?|[来买]?${STAKE}[元块]?的?${SIGN_OR_ATTRIBUTE})${END}`,
  'mu',
)
