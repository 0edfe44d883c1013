import { hanNumeralValue } from '../numbers/han-numerals'
import { ANIMAL_PICTURES, ZODIAC_TEXT } from '../numbers/zodiac-table'
import { UNIT_BUT_MONEY } from './everyday-numbers'
import { TITLE } from './leads'
import { inPlainCharacters } from './plain-characters'
import { pattern } from './source-text'
import { UNSEEN, withoutUnseenCharacters } from './unseen-characters'
import { HIGH_STAKE, NUMERALS, ONE_TO_NINE, PRICE_VERB } from './written-prices'

const PICTURES_OF_SIGNS = '鼠🐀🐁🐭 牛🐂🐃🐄🐮 虎🐅🐯 兔🐇🐰 龙🐉🐲 蛇🐍 马🐎🐴 羊🐏🐐🐑 猴🐒🐵 鸡🐓🐔 狗🐕🐶 猪🐖🐗🐷'
const SIGN_OF_PICTURE: ReadonlyMap<string, string> = new Map(
  PICTURES_OF_SIGNS.split(' ').flatMap(([sign = '', ...pictures]) => pictures.map((picture) => [picture, sign])),
)
/** 牛🐂各10 tells it twice. */
const SIGN_AND_PICTURE = PICTURES_OF_SIGNS.replace(/(\S)(\S+) ?/gu, '|$1[$2]\\uFE0F?')
const SIGN = `[${ZODIAC_TEXT}${ANIMAL_PICTURES}]\\uFE0F?`
const SIGNS_BEFORE = `(?:${SIGN}[\\s、，,]{0,2}){0,11}`
const SIGNS_BEHIND = `(?:[\\s、，,]{0,2}${SIGN}){0,11}`
const PRICE =
  '(?:各(?!位)|每[个号只]|(?!0)\\d{0,4}[05](?![\\d.:：点分斤%个只头人]|[元块]?红包)|[一二两三五]?[十百](?![一二三四五六七八九]?[个只头人天点分]))'
/** 平特🐔100, 🐷平特50, 🐷🐶各10, 🐷 50, 追个🐷，50: the signs have a play or a price. But 08🐷各10 and 老板🐮 50元买05 are adorned. */
const PLAYED_PICTURE = pattern`
    [${[...SIGN_OF_PICTURE.keys()].join('')}]\uFE0F?
    (?:
      (?<=(?:平特?|特|连)肖?(?:复[式试])?[\s:：]{0,2}${SIGNS_BEFORE})
      |(?<!(?:^|[\s.,，、])\d\d?号?${SIGNS_BEFORE})
       (?:
         (?=${SIGNS_BEHIND}(?:\s?(?:平特(?:一?肖)?|特肖|[二三四五2-5]连肖?)(?:复式)?\s?)?${PRICE})
         |(?<![^\P{L}${ZODIAC_TEXT}买来要打写加押下追蹲个条注]${SIGNS_BEFORE})(?=${SIGNS_BEHIND}[\s，,]{1,2}${PRICE})
       )
    )
  `
/** 鸡五十, 各二十, 26号要三十, 再加一百: said or typed, a stake is read alike. But 三十号 and 鸡五十一起转 hold other numbers, and 龙五平特鸡十块 may hold two stakes. */
const STAKE_IN_WORDS = pattern`
    (?<![${NUMERALS}\d第中]|号[${NUMERALS}]{1,6}号|(?:^|\n)[${ZODIAC_TEXT}][${ONE_TO_NINE}][^${NUMERALS}\n]{1,5})
    (?:
      (?<=[=号波数]|${SIGN}|[各每一]个?号?|每[组注]|[${NUMERALS}\d]尾|[\d号]${PRICE_VERB}|再加|也要|[就都]是?|花了)
      |(?<=(?<![${NUMERALS}\d]号?)[，,] ?)(?=${HIGH_STAKE}(?:$|[\s，,。；;！!]))|(?=[${NUMERALS}]{1,6}[元块])
    )
    (?=[${ONE_TO_NINE}两]?[十百千万廿卅卌])[${NUMERALS}]{1,6}
    (?![${NUMERALS}\d]|[元块][半${NUMERALS}\d](?!个)|${UNIT_BUT_MONEY}|\s?(?:[连中]|还有)|(?<![十百千廿卅卌])[^\P{L}元块])
  `
const JOINT = '[\\s.,，、和-]{1,2}'
/** 05 廿三各10. But among numbers in words, 十五 廿三各十, it is the 二十三, and 廿三哥 is somebody. */
const TENS_ALONE = `(?<![${NUMERALS}]号?${JOINT}|[${NUMERALS}\\d阿老小])[廿卅卌][${ONE_TO_NINE}1-9]?(?![${NUMERALS}\\d]|(?!总)${TITLE}|号?${JOINT}[${NUMERALS}])`
const READ_OTHERWISE = new RegExp(
  `${UNSEEN.source}${SIGN_AND_PICTURE}|${PLAYED_PICTURE}|(?<stake>${STAKE_IN_WORDS}|${TENS_ALONE})|(?<![${NUMERALS}阿老小])[廿卅卌](?![${ONE_TO_NINE}]?[廿卅卌])`,
  'gu',
)

const TENS: ReadonlyMap<string, string> = new Map([
  ['廿', '二十'],
  ['卅', '三十'],
  ['卌', '四十'],
])

const readAs = (found: string, stake?: string): string =>
  stake
    ? `${hanNumeralValue(stake.replace(/[廿卅卌]/gu, (tens) => TENS.get(tens) ?? '')) || stake}`
    : (TENS.get(found) ?? SIGN_OF_PICTURE.get([...found.replace('\uFE0F', '')].at(-1) ?? '') ?? '')

/** A pasted text in plain characters, without the unseen ones, with stakes in digits and the signs whose pictures are played. */
export const asItIsRead = (pasted: string): string => inPlainCharacters(pasted).replace(READ_OTHERWISE, readAs)

/** What is told in the words of the text: whose name it was, 張總, and what is asked about. */
const WORDS_OF_TEXT = new Set(['nickname', 'text', 'beforeIssue', 'issueText', 'afterIssue', 'sourceGroupText'])

/** What was told about a text as it is read, in its own characters and with each range where it was pasted. */
export function toldOfPastedText(told: unknown, pasted: string): unknown {
  const places = placesOfCharactersRead(pasted)
  const placeOf = (offset: number): number => places[offset] ?? pasted.length
  const read = asItIsRead(pasted)
  /** Ａｂｃ and Abc may be two people: whoever has ordered stands right above. */
  function asWritten(said: string, place: number): string {
    const above = read.lastIndexOf(said, place)
    const start = above < 0 ? read.indexOf(said) : above
    return start < 0 ? said : withoutUnseenCharacters(pasted.slice(placeOf(start), placeOf(start + said.length)))
  }

  function inPlace(value: unknown, around = 0): unknown {
    if (Array.isArray(value)) return value.map((item) => inPlace(item, around))
    if (typeof value !== 'object' || value === null) return value
    const place = 'start' in value && typeof value.start === 'number' ? value.start : around
    const record: Record<string, unknown> = Object.fromEntries(
      Object.entries(value).map(([name, member]) => [
        name,
        typeof member === 'string' && WORDS_OF_TEXT.has(name) ? asWritten(member, place) : inPlace(member, place),
      ]),
    )
    const { start, end, sourceText } = record
    if (typeof start !== 'number' || typeof end !== 'number') return record
    const range = { start: placeOf(start), end: placeOf(end) }
    return {
      ...record,
      ...range,
      ...(sourceText !== undefined && { sourceText: pasted.slice(range.start, range.end) }),
    }
  }

  return inPlace(told)
}

function placesOfCharactersRead(text: string): readonly number[] {
  const places: number[] = []
  let place = 0
  for (const { 0: found, 1: stake, index } of inPlainCharacters(text).matchAll(READ_OTHERWISE)) {
    while (place < index) places.push(place++)
    for (const at of readAs(found, stake).split('').keys()) places.push(place + Math.min(at, found.length - 1))
    place = index + found.length
  }
  while (place < text.length) places.push(place++)
  return places
}
