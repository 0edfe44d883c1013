import { ANIMAL_PICTURES, ZODIAC_TEXT } from '../numbers/zodiac-table'
import { pattern } from './source-text'
import { UNSEEN } from './unseen-characters'

const PICTURES_OF_SIGNS = '鼠🐀🐁🐭 牛🐂🐃🐄🐮 虎🐅🐯 兔🐇🐰 龙🐉🐲 蛇🐍 马🐎🐴 羊🐏🐐🐑 猴🐒🐵 鸡🐓🐔 狗🐕🐶 猪🐖🐗🐷'
const SIGN_OF_PICTURE: ReadonlyMap<string, string> = new Map(
  PICTURES_OF_SIGNS.split(' ').flatMap(([sign = '', ...pictures]) => pictures.map((picture) => [picture, sign])),
)
const SIGN = `[${ZODIAC_TEXT}${ANIMAL_PICTURES}]\\uFE0F?`
const SIGNS_BEFORE = `(?:${SIGN}[\\s、，,]{0,2}){0,11}`
const SIGNS_BEHIND = `(?:[\\s、，,]{0,2}${SIGN}){0,11}`
const PRICE =
  '(?:各(?!位)|每[个号只]|(?!0)\\d{0,4}[05](?![\\d.:：点分斤%个只头人]|[元块]?红包)|[一二两三五]?[十百](?![一二三四五六七八九]?[个只头人天点分]))'
/** 平特🐔100, 🐷平特50, 🐷🐶各10, 🐷 50: the signs have a play or a price. But 08🐷各10 and 老板🐮 50元买05 are adorned. */
const PLAYED_PICTURE = pattern`
    [${[...SIGN_OF_PICTURE.keys()].join('')}]\uFE0F?
    (?:
      (?<=(?:平特?|特|连)肖?(?:复[式试])?[\s:：]{0,2}${SIGNS_BEFORE})
      |(?<!(?:^|[\s.,，、])\d\d?号?${SIGNS_BEFORE})
       (?:
         (?=${SIGNS_BEHIND}(?:平特|特肖)?${PRICE})
         |(?<![^\P{L}${ZODIAC_TEXT}买来要打写加押下]${SIGNS_BEFORE})(?=${SIGNS_BEHIND}[\s，,]{1,2}${PRICE})
       )
    )
  `
const READ_OTHERWISE = new RegExp(`${UNSEEN.source}|${PLAYED_PICTURE}`, 'gu')

const signIn = (found: string): string => SIGN_OF_PICTURE.get(found.replace('\uFE0F', '')) ?? ''

/** A pasted text without its unseen characters, and with the signs whose pictures are played. */
export const asItIsRead = (pasted: string): string => pasted.replace(READ_OTHERWISE, signIn)

/** What was told about a text as it is read, with each range where it was pasted. */
export function toldOfPastedText(told: unknown, pasted: string): unknown {
  const places = placesOfCharactersRead(pasted)
  const placeOf = (offset: number): number => places[offset] ?? pasted.length

  function inPlace(value: unknown): unknown {
    if (Array.isArray(value)) return value.map(inPlace)
    if (typeof value !== 'object' || value === null) return value
    const record: Record<string, unknown> = Object.fromEntries(
      Object.entries(value).map(([name, member]) => [name, inPlace(member)]),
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
  for (const { 0: found, index } of text.matchAll(READ_OTHERWISE)) {
    while (place < index) places.push(place++)
    if (signIn(found)) places.push(place)
    place = index + found.length
  }
  while (place < text.length) places.push(place++)
  return places
}
