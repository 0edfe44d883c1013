import { saidBeforeColon } from '../src/engine/language/head-leaning'
import { grouped } from '../src/engine/language/lists'
import { saidInMessage } from '../src/engine/language/message-leaning'
import { inOneWriting } from '../src/engine/language/one-writing'
import { saidAroundOrder } from '../src/engine/language/order-leaning'
import { piecesOf, readingsOf, type WeighedTexts, weigh } from '../src/engine/language/weighed-pieces'

/**
 * Each folder of scripts holds a list of texts that change nothing and one of those that do. Beside both stands one whose texts have
 * no near copies.
 */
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

type Weights = ReadonlyMap<string, number>

const ROUNDS = 4
/** Many examples are near copies of each other. Those that are not are learnt so much more often. */
const REPEATS = 7
/** The examples are learnt in an order of their own, or the last ones would tell the most. This prime is longer than any list. */
const STRIDE = 1_000_003
/** How far a text must lean before it teaches little more */
const SOFTNESS = 5
const PACE = 0.5
const LEAST_PULL = 0.5
const CLEARLY = 9
/** What stands in fewer examples tells only of them. */
const FEWEST_EXAMPLES = 3

export function examplesOf(
  low: readonly string[],
  high: readonly string[],
  saidIn: (text: string) => string,
): readonly Example[] {
  // Of a picture or a sign alone nothing is left.
  const saidBy = (lines: readonly string[]) =>
    new Set(lines.map((text) => saidIn(inOneWriting(text))).filter((said) => /[\p{L}\d]/u.test(said)))
  const [lows, highs] = [saidBy(low), saidBy(high)]
  // What is said on both sides tells nothing.
  return [
    ...[...lows].filter((said) => !highs.has(said)).map((said) => ({ said, isHigh: false })),
    ...[...highs].filter((said) => !lows.has(said)).map((said) => ({ said, isHigh: true })),
  ]
}

/**
 * Weights that tell the two sides apart, found by logistic regression over all examples. What they misread is written down as it
 * stands, and so is what they hardly read of the texts that have no near copies.
 */
export function taught(alike: readonly Example[], varied: readonly Example[]): WeighedTexts {
  const told = new Set(varied.map(({ said }) => said))
  const others = alike.filter(({ said }) => !told.has(said))
  const examples = [...others, ...varied]
  const weights = weightsOf(examples, others.length)
  const unclear = examples.filter(({ said, isHigh }, place) => {
    const leaning = weigh(said, weights)
    return (isHigh ? leaning : -leaning) <= (place < others.length ? 0 : CLEARLY)
  })
  console.log(`${examples.length} examples, ${unclear.length} are written down as they stand`)
  const textsOf = (side: boolean): string =>
    unclear.flatMap(({ said, isHigh }) => (isHigh === side ? said : [])).join('|')
  return { piecesByWeight: tableOf(weights), lowAllTheSame: textsOf(false), highAllTheSame: textsOf(true) }
}

/** Each example moves the pieces of its clearest reading, the less the surer it is read already. */
function weightsOf(examples: readonly Example[], firstVaried: number): Weights {
  const pieces = piecesWorthWeighing(examples)
  const placeOf = new Map(pieces.map((piece, place) => [piece, place]))
  const once = examples.map(({ said, isHigh }) => ({
    side: isHigh ? 1 : -1,
    readings: readingsOf(said).map(({ pieces, handicap }) => ({
      handicap,
      places: Int32Array.from(pieces.flatMap((piece) => placeOf.get(piece) ?? [])),
    })),
  }))
  const lessons = [...once, ...Array.from({ length: REPEATS }, () => once.slice(firstVaried)).flat()]
  const scales = pieces.map(() => new Scale())
  for (let round = 0; round < ROUNDS; round++)
    for (const lesson of lessons.keys()) {
      const { side, readings } = at(lessons, (lesson * STRIDE) % lessons.length)
      const weighed = readings.map(({ places, handicap }) => {
        let leaning = -handicap
        for (const place of places) leaning += at(scales, place).weight
        return { places, leaning }
      })
      const { places, leaning } = weighed.reduce((highest, next) => (next.leaning > highest.leaning ? next : highest))
      const error = side / (1 + Math.exp((side * leaning) / SOFTNESS))
      for (const place of places) at(scales, place).move(error)
    }
  return new Map(pieces.map((piece, place) => [piece, Math.round(at(scales, place).weight)]))
}

/** The weight of one piece. The more it was moved, the less it moves, and what tells little stays at 0. */
class Scale {
  weight = 0
  private pull = 0
  private unrest = 0

  move(error: number): void {
    const unrest = this.unrest + error * error
    this.pull += error + ((Math.sqrt(unrest) - Math.sqrt(this.unrest)) / PACE) * this.weight
    this.unrest = unrest
    const clear = Math.max(0, Math.abs(this.pull) - LEAST_PULL)
    this.weight = (Math.sign(this.pull) * clear * PACE) / (1 + Math.sqrt(unrest))
  }
}

const at = <Item>(items: readonly Item[], place: number): Item => items[place] as Item

function piecesWorthWeighing(examples: readonly Example[]): readonly string[] {
  const counts = new Map<string, number>()
  for (const { said } of examples) for (const piece of piecesOf(said)) counts.set(piece, (counts.get(piece) ?? 0) + 1)
  return [...counts].flatMap(([piece, count]) => (count < FEWEST_EXAMPLES || !/[\p{L}\d◎◆◇]/u.test(piece) ? [] : piece))
}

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
