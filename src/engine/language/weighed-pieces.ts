import { eachOnce } from './lists'
import { oncePerText } from './once-per'

/**
 * How far a text leans to one of two sides. Talk is endless, so every piece of a text has a weight, counted over many thousand
 * examples in scripts: 没写 leaves an order open, 没电 does not.
 */
export interface WeighedTexts {
  /** In each row a weight and all pieces that have it. */
  readonly piecesByWeight: string
  /** Texts that their pieces would mislead about. */
  readonly lowAllTheSame: string
  readonly highAllTheSame: string
}

/** The table is made when the first text is weighed: most messages hold no talk. */
export function leaningBy(texts: WeighedTexts, saidIn: (text: string) => string): (text: string) => number {
  let leaning: ((said: string) => number) | undefined
  return oncePerText((text) => {
    const said = saidIn(text)
    if (!SAYS_ANYTHING.test(said)) return 0
    leaning ??= leaningOfSaid(texts)
    return leaning(said)
  })
}

/** But not ◆ alone. */
const SAYS_ANYTHING = /[\p{L}\d]/u

function leaningOfSaid(table: WeighedTexts): (said: string) => number {
  const weights = weightsIn(table)
  const texts = textsAsTheyStand(table)
  return (said) => texts.get(said) ?? weigh(said, weights)
}

const weightsIn = ({ piecesByWeight }: WeighedTexts): ReadonlyMap<string, number> =>
  new Map(
    piecesByWeight.split('\n').flatMap((row) => {
      const [weight, ...pieces] = row.split('|')
      return pieces.map((piece) => [piece, Number(weight)] as const)
    }),
  )

/** One phrase is enough: 明天找你喝茶，先别写，谢谢 refuses, however friendly the rest of it is. But it must say so more clearly than the whole. */
export const weigh = (said: string, weights: ReadonlyMap<string, number>): number =>
  Math.max(
    ...readingsOf(said).map(({ pieces, handicap }) =>
      pieces.reduce((leaning, piece) => leaning + (weights.get(piece) ?? 0), -handicap),
    ),
  )

/** A text or one of its phrases, in pieces */
interface Reading {
  readonly pieces: readonly string[]
  readonly handicap: number
}

export const readingsOf = (said: string): readonly Reading[] =>
  eachOnce([said, said.replace(POLITE, '')]).flatMap((text) =>
    [text, ...phrasesOf(text)].map((reading, place) => ({
      pieces: piecesOf(reading),
      handicap: place === 0 ? 0 : HANDICAP,
    })),
  )

/** 删了，谢谢老板 and 鸡爆了，不好意思 say what they would say without it. But below the order of another, an apology tells that he is refused. */
const POLITE =
  /(?<=[\p{L}\d])，(?:多?谢谢?|感谢|辛苦|麻烦|拜托|(?<!◇.{1,30})(?:不好意思|抱歉|对不[起住]))(?:[了你您啦啊哈哦]|大家|各位|老板娘?|支持|理解)*(?=，| $)/gu

/** A phrase alone weighs so much less than the whole text. */
const HANDICAP = 8

/** Each phrase of a text with the mark that stands for an order */
function phrasesOf(said: string): readonly string[] {
  const phrases = said.trim().split('，')
  const order = phrases.findIndex((phrase) => phrase.includes('◎'))
  const [mark = ''] = said.match(/[◆◇]/u) ?? []
  const alone = phrases.map((phrase, place) => {
    if (order < 0) return place === 0 ? phrase : mark + phrase
    if (phrase.includes('◎')) return phrase
    return place < order ? `${phrase}，◎` : `◎，${phrase}`
  })
  return eachOnce(alone.filter((phrase) => phrase !== '◎').map((phrase) => ` ${phrase} `)).filter(
    (phrase) => phrase !== said,
  )
}

/** Up to four characters in a row (不写), and any two with others between them (不…写). */
export function piecesOf(said: string): readonly string[] {
  const characters = [...said]
  const pieces = new Set<string>()
  for (const [place, first] of characters.entries()) {
    for (let length = 1; length <= LONGEST; length++) pieces.add(characters.slice(place, place + length).join(''))
    if (!SAYS_SOMETHING.test(first)) continue
    for (const second of characters.slice(place + 2, place + FARTHEST))
      if (SAYS_SOMETHING.test(second)) pieces.add(`${first}…${second}`)
  }
  return [...pieces]
}

const LONGEST = 4
const FARTHEST = 10
const SAYS_SOMETHING = /[^ ，]/u

const CERTAIN = 13

const textsAsTheyStand = ({ lowAllTheSame, highAllTheSame }: WeighedTexts): ReadonlyMap<string, number> =>
  new Map([
    ...lowAllTheSame.split('|').map((text) => [text, -CERTAIN] as const),
    ...highAllTheSame.split('|').map((text) => [text, CERTAIN] as const),
  ])

/** 对？ asks like 对吗, 阿强 is anybody, and a pause is written as a comma, whatever else parts two words as a blank. */
export const inPlainWords = (text: string): string =>
  ` ${text
    .toLowerCase()
    .replace(/(?<![吗么没呢?？])(?=[?？])/gu, '吗')
    .replace(/@?阿\p{Script=Han}/gu, '他')
    .replace(/^[^\p{L}\d◎◆◇]+|(?<=[\p{L}\d◎◆◇])[^\p{L}\d◎◆◇]+$/gu, '')
    .replace(/[^\p{L}\d◎◆◇]+/gu, (between) => (/[，,。.！!?？；;：:\n]/u.test(between) ? '，' : ' '))} `
