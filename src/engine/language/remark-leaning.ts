import { HARMLESS_ALL_THE_SAME, PIECES_BY_CHARACTER, TURNING_ALL_THE_SAME } from './remark-weights'

/**
 * How far a remark leans to leaving the order beside it open, at most 0 for talk that changes nothing. Daily life is endless, and
 * so are its doubts: 没写 leaves an order open, 没电 does not. So every piece of a remark has a weight, counted over the eighty
 * thousand remarks in scripts/remarks.
 */
export function leaningOf(remark: string): number {
  const { weights, remarks } = table()
  const said = saidIn(remark)
  return remarks.get(said) ?? weigh(said, weights)
}

export const weigh = (said: string, weights: ReadonlyMap<string, number>): number =>
  piecesOf(said).reduce((leaning, piece) => leaning + (weights.get(piece) ?? 0), 0)

/**
 * A blank is a pause, an end, or the order that stands in the remark. 对？ asks like 对吗, 千祈咪接 forbids like 别接, and 阿强 is
 * anybody.
 */
export const saidIn = (remark: string): string =>
  ` ${remark.toLowerCase()} `
    .replace(/(?<![吗么没呢])[?？]/gu, '吗')
    .replace(/(?:@?阿\p{Script=Han})+|[妈猫咪]咪/gu, '他')
    .replace(/唔好(?!意思)|[莫勿]要|[咪莫勿甭覅]/gu, '别')
    .replace(/唔/gu, '不')
    .replace(/冇/gu, '没')
    .replace(WEIGHS_NOTHING, ' ')

const WEIGHS_NOTHING = /(?:\P{L}|x0|(?:千万|千祈|拜托)(?=[别不])|可(?=别|不[要能]))+/gu

/** Each character, what stands beside it (不写), and what follows later (不…写). */
export function piecesOf(said: string): readonly string[] {
  const characters = [...said]
  const pieces = new Set<string>()
  for (const [place, first] of characters.entries()) {
    pieces.add(first)
    const behind = characters.slice(place + 1, place + FARTHEST)
    for (const [distance, second] of behind.entries()) {
      if (distance === 0) pieces.add(first + second)
      else if (first !== ' ' && second !== ' ') pieces.add(first + APART + second)
    }
  }
  return [...pieces]
}

const FARTHEST = 20
export const APART = '…'

interface Table {
  readonly weights: ReadonlyMap<string, number>
  readonly remarks: ReadonlyMap<string, number>
}

let made: Table | undefined

/** Made when the first remark is weighed: most messages hold none. */
function table(): Table {
  made ??= {
    weights: new Map(PIECES_BY_CHARACTER.split('\n').flatMap(piecesFrom)),
    remarks: new Map([...told(HARMLESS_ALL_THE_SAME, -CERTAIN), ...told(TURNING_ALL_THE_SAME, CERTAIN)]),
  }
  return made
}

const CERTAIN = 13

const told = (remarks: string, leaning: number): readonly (readonly [remark: string, leaning: number])[] =>
  remarks.split('|').map((remark) => [` ${remark} `, leaning])

/** 不M|写T买S|再P weighs 不, 不写, 不买 and 不…再. */
function piecesFrom(row: string): readonly (readonly [piece: string, weight: number])[] {
  const [own = '', beside = '', later = ''] = row.split('|')
  const first = own.slice(0, -1)
  return [...weighed('', own), ...weighed(first, beside), ...weighed(first + APART, later)]
}

/** Behind each character stands its weight, a letter. */
function weighed(before: string, text: string): readonly (readonly [piece: string, weight: number])[] {
  const signs = [...text]
  return Array.from({ length: signs.length / 2 }, (_, place) => [
    `${before}${signs[place * 2]}`,
    (signs[place * 2 + 1] ?? WEIGHTLESS).charCodeAt(0) - WEIGHTLESS.charCodeAt(0),
  ])
}

/** A to L lean to talk that changes nothing, N to Z to leaving the order open. */
export const WEIGHTLESS = 'M'
