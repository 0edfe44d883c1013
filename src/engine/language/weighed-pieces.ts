/**
 * How far a text leans to one of two sides. Talk is endless, so every piece of a text has a weight, counted over many thousand
 * examples in scripts: 没写 leaves an order open, 没电 does not.
 */
export interface WeighedTexts {
  /** First characters alone, then in each row one with what stands beside it and what follows later. Behind each its weight. */
  readonly piecesByCharacter: string
  /** Texts that their pieces would mislead about. */
  readonly lowAllTheSame: string
  readonly highAllTheSame: string
}

/** The table is made when the first text is weighed: most messages hold no talk. */
export function leaningBy(texts: WeighedTexts, saidIn: (text: string) => string): (text: string) => number {
  let leaning: ((said: string) => number) | undefined
  return (text) => {
    leaning ??= leaningOfSaid(texts)
    return leaning(saidIn(text))
  }
}

function leaningOfSaid({ piecesByCharacter, lowAllTheSame, highAllTheSame }: WeighedTexts): (said: string) => number {
  const weights = new Map(piecesByCharacter.split('\n').flatMap(piecesFrom))
  const texts = new Map([...told(lowAllTheSame, -CERTAIN), ...told(highAllTheSame, CERTAIN)])
  return (said) => texts.get(said) ?? weigh(said, weights)
}

export const weigh = (said: string, weights: ReadonlyMap<string, number>): number =>
  piecesOf(said).reduce((leaning, piece) => leaning + (weights.get(piece) ?? 0), 0)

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

const CERTAIN = 13

const told = (texts: string, leaning: number): readonly (readonly [said: string, leaning: number])[] =>
  texts.split('|').map((text) => [` ${text} `, leaning])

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

/** A to L lean to the low side, N to Z to the high one. */
export const WEIGHTLESS = 'M'
