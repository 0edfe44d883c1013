import { piecesOf, saidIn } from '../src/engine/language/remark-leaning'

interface Remark {
  readonly text: string
  readonly turnsOrder: boolean
  /** Neighbours in their list are alike. */
  readonly place: number
  readonly pieces: readonly string[]
}

/** The weight of each piece, and under '' what a remark weighs before its first one. */
type Weights = ReadonlyMap<string, number>

/** More of them would take the engine longer to load than they are worth. */
const MOST_PIECES = 8000
/** What one remark alone holds says nothing of others. */
const LEAST_REMARKS = 2
const ROUNDS = 20
/** So much of a remark is left out each time that it is learned, so that no piece relies on the others. */
const LEFT_OUT = 0.3
const STEP = 0.3
/** The weights are written as whole numbers. */
const UNITS = 4
/** So many neighbours are left out together when the count is tried. */
const THEME_LENGTH = 60

export function remarksOf(harmless: readonly string[], turning: readonly string[]): readonly Remark[] {
  const remarks = (lines: readonly string[], turnsOrder: boolean): readonly Remark[] =>
    lines.map((text, place) => ({ text, turnsOrder, place, pieces: piecesOf(text) }))
  return [...remarks(harmless, false), ...remarks(turning, true)]
}

/** How many are read rightly by weights that were counted without them and their neighbours. */
export function shareReadUnseen(remarks: readonly Remark[]): Readonly<Record<'harmless' | 'turning', string>> {
  const third = ({ place }: Remark): number => Math.floor(place / THEME_LENGTH) % 3
  const right = [0, 1, 2].flatMap((part) => {
    const weights = weighed(remarks.filter((remark) => third(remark) !== part))
    return remarks.filter((remark) => third(remark) === part && isReadRightly(remark, weights))
  })
  const share = (turnsOrder: boolean): string => {
    const isAlike = (remark: Remark): boolean => remark.turnsOrder === turnsOrder
    return `${((100 * right.filter(isAlike).length) / remarks.filter(isAlike).length).toFixed(1)} %`
  }
  return { harmless: share(false), turning: share(true) }
}

const isReadRightly = ({ pieces, turnsOrder }: Remark, weights: Weights): boolean =>
  ['', ...pieces].reduce((sum, piece) => sum + (weights.get(piece) ?? 0), 0) > 0 === turnsOrder

/** Of all pieces those are kept that decide most. */
function weighed(remarks: readonly Remark[]): Weights {
  const counts = new Map<string, number>()
  for (const piece of remarks.flatMap(({ pieces }) => pieces)) counts.set(piece, (counts.get(piece) ?? 0) + 1)
  const common = [...counts].filter(([, count]) => count >= LEAST_REMARKS)
  const weights = learned(
    remarks,
    common.map(([piece]) => piece),
  )
  const kept = common
    .map(([piece, count]) => ({ piece, says: Math.abs(weights.get(piece) ?? 0) * Math.sqrt(count) }))
    .sort((a, b) => b.says - a.says)
    .slice(0, MOST_PIECES)
  const final = learned(
    remarks,
    kept.map(({ piece }) => piece),
  )
  return new Map([...final].map(([piece, weight]) => [piece, Math.round(weight * UNITS)]))
}

/**
 * Logistic regression: each remark in turn moves the weights of its pieces, those that were moved often by less. The rounds of
 * the second half are averaged.
 */
function learned(remarks: readonly Remark[], known: readonly string[]): Weights {
  const places = new Map(['', ...known].map((piece, place) => [piece, place]))
  const samples = remarks.map(({ turnsOrder, pieces }) => ({
    turns: turnsOrder ? 1 : 0,
    heard: ['', ...pieces].flatMap((piece) => places.get(piece) ?? []),
  }))
  const weights = new Float64Array(places.size)
  const moved = new Float64Array(places.size).fill(0.001)
  const sums = new Float64Array(places.size)
  const at = (numbers: Float64Array, place: number): number => numbers[place] ?? 0
  const random = randomNumbers()
  for (let round = 1; round <= ROUNDS; round++) {
    for (const { turns, heard } of shuffled(samples, random)) {
      const learnedNow = heard.filter((place) => place === 0 || random() >= LEFT_OUT)
      const sum = learnedNow.reduce((total, place) => total + at(weights, place), 0)
      const error = 1 / (1 + Math.exp(-sum)) - turns
      for (const place of learnedNow) {
        moved[place] = at(moved, place) + error * error
        weights[place] = at(weights, place) - (STEP * error) / Math.sqrt(at(moved, place))
      }
    }
    if (round > ROUNDS / 2) for (const [place, weight] of weights.entries()) sums[place] = at(sums, place) + weight
  }
  return new Map([...places].map(([piece, place]) => [piece, at(sums, place) / (ROUNDS / 2)]))
}

/** The same ones every time, so that the same remarks give the same weights. */
function randomNumbers(): () => number {
  let state = 1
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
export function weightsFile(remarks: readonly Remark[]): string {
  const weights = weighed(remarks)
  const rows = new Map<number, string[]>()
  for (const [piece, weight] of weights) {
    if (piece === '' || weight === 0) continue
    const row = rows.get(weight) ?? ['', '', '']
    row[piece.length - 1] += piece
    rows.set(weight, row)
  }
  const table = [...rows]
    .sort(([a], [b]) => b - a)
    .map(([weight, pieces]) => `  [${[weight, ...pieces.map((row) => `'${row}'`)].join(', ')}],`)
  const misread = (turnsOrder: boolean): string =>
    remarks
      .filter((remark) => remark.turnsOrder === turnsOrder && !isReadRightly(remark, weights))
      .map(({ text }) => saidIn(text).trim())
      .join('|')
  return `// Written by \`npm run weigh-remarks\` from the remarks in scripts/remarks.

/** All pieces of a weight: those of one character, of two and of three. */
// biome-ignore format: a table
export const PIECES_BY_WEIGHT: readonly (readonly [weight: number, ...pieces: string[]])[] = [
${table.join('\n')}
]

/** What a remark weighs before its first piece. */
export const WEIGHT_OF_SILENCE = ${weights.get('')}

/** Remarks that their pieces would mislead about. */
// biome-ignore format: a table
export const HARMLESS_ALL_THE_SAME = '${misread(false)}'
// biome-ignore format: a table
export const TURNING_ALL_THE_SAME = '${misread(true)}'
`
}
