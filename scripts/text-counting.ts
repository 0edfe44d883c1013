import { grouped } from '../src/engine/language/lists'
import { saidInMessage } from '../src/engine/language/message-leaning'
import { inOneWriting } from '../src/engine/language/one-writing'
import { saidAroundOrder } from '../src/engine/language/order-leaning'
import { HANDICAP, piecesOf, readingsOf, weigh } from '../src/engine/language/weighed-pieces'

interface Example {
  readonly said: string
  readonly isHigh: boolean
  /** Neighbours in their list are alike. */
  readonly place: number
}

/** Each folder of scripts holds a list of texts that change nothing and one of those that do. */
export const FOLDERS = [
  { folder: 'orders', low: 'meant', high: 'open', saidIn: saidAroundOrder },
  { folder: 'messages', low: 'passed-over', high: 'to-read', saidIn: saidInMessage },
  { folder: 'answers', low: 'taken', high: 'refused', saidIn: saidInMessage },
]

type Weights = ReadonlyMap<string, number>

/** More of them would take the engine longer to load than they are worth. */
const MOST_PIECES = 120_000
/** What hardly any example holds says nothing of others. */
const LEAST_EXAMPLES = 3
const ROUNDS = 6
/** The weights are a mean of several counts, each with the examples in another order: a new example hardly moves the others. */
const COUNTS = 2
/** So much of an example is left out each time that it is learned, so that no piece relies on the others. */
const LEFT_OUT = 0.3
const STEP = 0.1
/** The weights are written as whole numbers. */
const UNITS = 4
/** So many neighbours are left out together when the count is tried. */
const THEME_LENGTH = 60

export function examplesOf(
  low: readonly string[],
  high: readonly string[],
  saidIn: (text: string) => string,
): readonly Example[] {
  const examples = (lines: readonly string[], isHigh: boolean): readonly Example[] =>
    lines.map((text, place) => ({ said: saidIn(inOneWriting(text)), isHigh, place }))
  const [lows, highs] = [examples(low, false), examples(high, true)]
  const saidBy = (others: readonly Example[]) => new Set(others.map(({ said }) => said))
  const [ofLows, ofHighs] = [saidBy(lows), saidBy(highs)]
  // What is said on both sides tells nothing.
  return [...lows.filter(({ said }) => !ofHighs.has(said)), ...highs.filter(({ said }) => !ofLows.has(said))]
}

/** How many are read rightly by weights that were counted without them and their neighbours. */
export function sharesReadUnseen(examples: readonly Example[]): readonly string[] {
  const third = ({ place }: Example): number => Math.floor(place / THEME_LENGTH) % 3
  const right = [0, 1, 2].flatMap((part) => {
    const weights = weighed(examples.filter((example) => third(example) !== part))
    return examples.filter((example) => third(example) === part && isReadRightly(example, weights))
  })
  return [false, true].map((isHigh) => {
    const isAlike = (example: Example): boolean => example.isHigh === isHigh
    return `${((100 * right.filter(isAlike).length) / examples.filter(isAlike).length).toFixed(1)} %`
  })
}

const isReadRightly = ({ said, isHigh }: Example, weights: Weights): boolean => weigh(said, weights) > 0 === isHigh

/** Of all pieces those are kept that decide most. */
function weighed(examples: readonly Example[]): Weights {
  const counts = new Map<string, number>()
  for (const { said } of examples) for (const piece of piecesOf(said)) counts.set(piece, (counts.get(piece) ?? 0) + 1)
  const common = [...counts].filter(([, count]) => count >= LEAST_EXAMPLES)
  const weights = learned(
    examples,
    common.map(([piece]) => piece),
  )
  const kept = common
    .map(([piece, count]) => ({ piece, says: Math.abs(weights.get(piece) ?? 0) * Math.sqrt(count) }))
    .sort((a, b) => b.says - a.says)
    .slice(0, MOST_PIECES)
  const final = learned(
    examples,
    kept.map(({ piece }) => piece),
  )
  return new Map([...final].map(([piece, weight]) => [piece, Math.round(weight * UNITS)]))
}

function learned(examples: readonly Example[], known: readonly string[]): Weights {
  const counts = Array.from({ length: COUNTS }, (_, count) => learnedOnce(examples, known, randomNumbers(count)))
  return new Map(
    known.map((piece) => [piece, counts.reduce((sum, weights) => sum + (weights.get(piece) ?? 0), 0) / COUNTS]),
  )
}

/**
 * Logistic regression: each example in turn moves the weights of its pieces, those that were moved often by less. Of its readings
 * those learn most that lean most. The rounds of the second half are averaged.
 */
function learnedOnce(examples: readonly Example[], known: readonly string[], random: () => number): Weights {
  const places = new Map(known.map((piece, place) => [piece, place]))
  const samples = examples.map(({ isHigh, said }) => ({
    turns: isHigh ? 1 : 0,
    readings: readingsOf(said).map((reading) =>
      Int32Array.from(piecesOf(reading).flatMap((piece) => places.get(piece) ?? [])),
    ),
  }))
  const weights = new Float64Array(places.size)
  const moved = new Float64Array(places.size).fill(0.001)
  const sums = new Float64Array(places.size)
  const at = (numbers: Float64Array, place: number): number => numbers[place] ?? 0
  for (let round = 1; round <= ROUNDS; round++) {
    for (const { turns, readings } of shuffled(samples, random)) {
      const heard = readings.map((pieces) => pieces.filter(() => random() >= LEFT_OUT))
      const leanings = heard.map((pieces, reading) =>
        pieces.reduce((sum, place) => sum + at(weights, place), reading === 0 ? 0 : -HANDICAP / UNITS),
      )
      const highest = Math.max(...leanings)
      const parts = leanings.map((leaning) => Math.exp(leaning - highest))
      const all = parts.reduce((sum, part) => sum + part)
      const error = 1 / (1 + Math.exp(-highest) / all) - turns
      for (const [reading, pieces] of heard.entries()) {
        const step = (error * (parts[reading] ?? 0)) / all
        for (const place of pieces) {
          moved[place] = at(moved, place) + step * step
          weights[place] = at(weights, place) - (STEP * step) / Math.sqrt(at(moved, place))
        }
      }
    }
    if (round > ROUNDS / 2) for (const [place, weight] of weights.entries()) sums[place] = at(sums, place) + weight
  }
  return new Map([...places].map(([piece, place]) => [piece, at(sums, place) / (ROUNDS / 2)]))
}

/** The same ones every time, so that the same examples give the same weights. */
function randomNumbers(count: number): () => number {
  let state = 1 + count * 7919
  return () => {
    state = (Math.imul(state, 1103515245) + 12345) >>> 0
    return state / 2 ** 32
  }
}

const shuffled = <Item>(items: readonly Item[], random: () => number): readonly Item[] =>
  items
    .map((item) => ({ item, turn: random() }))
    .sort((a, b) => a.turn - b.turn)
    .map(({ item }) => item)

/** The file that the engine imports. */
export function weightsFile(folder: string, examples: readonly Example[]): string {
  const weights = weighed(examples)
  const heavy = [...weights].filter(([, weight]) => weight !== 0)
  const rows = grouped(heavy, ([, weight]) => String(weight))
  const table = [...rows].map(([weight, pieces]) => [weight, ...pieces.map(([piece]) => piece).sort()].join('|'))
  const misread = (isHigh: boolean): string =>
    examples
      .filter((example) => example.isHigh === isHigh && !isReadRightly(example, weights))
      .map(({ said }) => said)
      .join('|')
  return `import type { WeighedTexts } from './weighed-pieces'

// Written by \`npm run weigh-talk\` from the examples in scripts/${folder}.

export const ${folder.toUpperCase()}: WeighedTexts = {
  piecesByWeight: \`${table.sort().join('\n')}\`,
  lowAllTheSame: '${misread(false)}',
  highAllTheSame: '${misread(true)}',
}
`
}
