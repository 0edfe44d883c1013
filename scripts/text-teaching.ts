import { saidBeforeColon } from '../src/engine/language/head-leaning'
import { eachOnce, grouped } from '../src/engine/language/lists'
import { saidInMessage } from '../src/engine/language/message-leaning'
import { inOneWriting } from '../src/engine/language/one-writing'
import { saidAroundOrder } from '../src/engine/language/order-leaning'
import {
  leaningBy,
  piecesOf,
  textsAsTheyStand,
  type WeighedTexts,
  weigh,
  weightsIn,
} from '../src/engine/language/weighed-pieces'

/** Each folder of scripts holds a list of texts that change nothing and one of those that do. */
export const FOLDERS = [
  { folder: 'orders', low: 'meant', high: 'open', saidIn: saidAroundOrder },
  { folder: 'messages', low: 'passed-over', high: 'to-read', saidIn: saidInMessage },
  { folder: 'answers', low: 'taken', high: 'refused', saidIn: saidInMessage },
  { folder: 'heads', low: 'names', high: 'phrases', saidIn: saidBeforeColon },
]

interface Example {
  readonly said: string
  readonly isHigh: boolean
}

type Weights = Map<string, number>

/** A weight that moves for one example can mislead about others. These are taught in the next round, and what is left then is written down as it stands. */
const ROUNDS = 5
/** An example that was taught leans so far to its side that others like it follow. */
const CLEARLY = 4
/** Many pieces move a little, so that none of them decides alone. */
const LONGEST_MOVE = 2
/** A piece that stands in many examples of the other side, too, is left alone. */
const LEAST_CLEARNESS = 0.7
const MOST_PHRASES = 10

export function examplesOf(
  low: readonly string[],
  high: readonly string[],
  saidIn: (text: string) => string,
): readonly Example[] {
  const saidBy = (lines: readonly string[]) => new Set(lines.map((text) => saidIn(inOneWriting(text))))
  const [lows, highs] = [saidBy(low), saidBy(high)]
  // What is said on both sides tells nothing.
  return [
    ...[...lows].filter((said) => !highs.has(said)).map((said) => ({ said, isHigh: false })),
    ...[...highs].filter((said) => !lows.has(said)).map((said) => ({ said, isHigh: true })),
  ]
}

/** Moves the weights just so far that they read the examples that they have misread. */
export function taught(table: WeighedTexts, examples: readonly Example[]): WeighedTexts {
  const leaningOf = leaningBy(table, (said) => said)
  const misread = examples.filter(({ said, isHigh }) => leaningOf(said) > 0 !== isHigh)
  const asTheyStand = new Map([...textsAsTheyStand(table)].map(([said, leaning]) => [said, leaning > 0]))
  for (const { said } of misread) asTheyStand.delete(said)

  const weights = new Map(weightsIn(table))
  let toTeach = misread
  for (let round = 1; round <= ROUNDS && toTeach.length > 0; round++) {
    const clearness = clearnessOfPieces(toTeach, examples)
    const moved = eachOnce(toTeach.flatMap((example) => teach(example, weights, clearness))).map(charactersOf)
    const mayBeMisled = examples.filter(
      ({ said }) =>
        !asTheyStand.has(said) && moved.some((piece) => piece.every((character) => said.includes(character))),
    )
    toTeach = [...new Set([...toTeach, ...mayBeMisled])].filter((example) => !isReadRightly(example, weights))
  }
  for (const { said, isHigh } of toTeach) asTheyStand.set(said, isHigh)
  console.log(`${misread.length} examples were misread, ${toTeach.length} are written down as they stand`)

  const textsOf = (side: boolean): string =>
    [...asTheyStand].flatMap(([said, isHigh]) => (isHigh === side ? said : [])).join('|')
  return { piecesByWeight: tableOf(weights), lowAllTheSame: textsOf(false), highAllTheSame: textsOf(true) }
}

const isReadRightly = ({ said, isHigh }: Example, weights: Weights): boolean =>
  weigh(said, weights).leaning > 0 === isHigh

/** How much more often a piece of these texts stands in examples of the one side than in those of the other, from -1 to 1. */
function clearnessOfPieces(texts: readonly Example[], examples: readonly Example[]): ReadonlyMap<string, number> {
  const counts = new Map(texts.flatMap(({ said }) => piecesOf(said)).map((piece) => [piece, { low: 1, high: 1 }]))
  for (const { said, isHigh } of counts.size > 0 ? examples : [])
    for (const piece of piecesOf(said)) {
      const count = counts.get(piece)
      if (count) count[isHigh ? 'high' : 'low'] += 1
    }
  return new Map([...counts].map(([piece, { low, high }]) => [piece, (high - low) / (high + low)]))
}

/** Moves the clearest pieces of the example, and tells which. */
function teach(example: Example, weights: Weights, clearness: ReadonlyMap<string, number>): readonly string[] {
  const side = example.isHigh ? 1 : -1
  const moved: string[] = []
  // Each phrase of a text can mislead.
  for (let phrase = 0; phrase < MOST_PHRASES && !isReadRightly(example, weights); phrase++) {
    const { pieces, leaning } = weigh(example.said, weights)
    const clearnessOf = (piece: string): number => side * (clearness.get(piece) ?? 0)
    const clearest = pieces
      .filter((piece) => clearnessOf(piece) > LEAST_CLEARNESS && charactersOf(piece).length > 1)
      .sort((a, b) => clearnessOf(b) - clearnessOf(a))
    let missing = CLEARLY - side * leaning
    for (const piece of clearest) {
      const step = Math.min(missing, LONGEST_MOVE)
      if (step <= 0) break
      weights.set(piece, (weights.get(piece) ?? 0) + side * step)
      missing -= step
      moved.push(piece)
    }
  }
  return moved
}

const charactersOf = (piece: string): readonly string[] => piece.match(/[\p{L}\d◎◆◇]/gu) ?? []

function tableOf(weights: Weights): string {
  const rows = grouped(
    [...weights].filter(([, weight]) => weight !== 0),
    ([, weight]) => String(weight),
  )
  return [...rows]
    .map(([weight, pieces]) => [weight, ...pieces.map(([piece]) => piece).sort()].join('|'))
    .sort()
    .join('\n')
}

/** The file that the engine imports. */
export const weightsFile = (folder: string, weights: WeighedTexts): string =>
  `import type { WeighedTexts } from './weighed-pieces'

// Written by \`npm run teach-talk\` from the examples in scripts/${folder}.

export const ${folder.toUpperCase()}: WeighedTexts = {
  piecesByWeight: \`${weights.piecesByWeight}\`,
  lowAllTheSame: '${weights.lowAllTheSame}',
  highAllTheSame: '${weights.highAllTheSame}',
}
`
