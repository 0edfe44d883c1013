import { HARMLESS_ALL_THE_SAME, PIECES_BY_WEIGHT, TURNING_ALL_THE_SAME, WEIGHT_OF_SILENCE } from './remark-weights'

/**
 * How far a remark leans to leaving the order beside it open, at most 0 for talk that changes nothing. Daily life is endless, and
 * so are its doubts: 没写 leaves an order open, 没电 does not. So every piece of a remark has a weight, counted over the twenty
 * thousand remarks in scripts/remarks.
 */
export function leaningOf(remark: string): number {
  const { weights, remarks } = table()
  return (
    remarks.get(saidIn(remark)) ??
    piecesOf(remark).reduce((leaning, piece) => leaning + (weights.get(piece) ?? 0), WEIGHT_OF_SILENCE)
  )
}

/** The characters of a remark, and what stands side by side: two of them and three. */
export function piecesOf(remark: string): readonly string[] {
  const said = saidIn(remark)
  const pieces = new Set<string>()
  for (let place = 0; place < said.length; place++) {
    for (const length of LENGTHS) if (place + length <= said.length) pieces.add(said.slice(place, place + length))
  }
  return [...pieces]
}

const LENGTHS = [1, 2, 3]

/** A blank is a pause, an end, or the order that stands in the remark. */
export const saidIn = (remark: string): string => ` ${remark.replace(/\P{L}+/gu, ' ').trim()} `

interface Table {
  readonly weights: ReadonlyMap<string, number>
  readonly remarks: ReadonlyMap<string, number>
}

let made: Table | undefined

/** Made when the first remark is weighed: most messages hold none. */
function table(): Table {
  made ??= {
    weights: new Map(
      PIECES_BY_WEIGHT.flatMap(([weight, ...rows]) =>
        rows.flatMap((row, index) => inPieces(row, index + 1).map((piece) => [piece, weight] as const)),
      ),
    ),
    remarks: new Map([...told(HARMLESS_ALL_THE_SAME, -CERTAIN), ...told(TURNING_ALL_THE_SAME, CERTAIN)]),
  }
  return made
}

const CERTAIN = 12

const told = (remarks: string, leaning: number): readonly (readonly [remark: string, leaning: number])[] =>
  remarks.split('|').map((remark) => [` ${remark} `, leaning])

const inPieces = (row: string, length: number): readonly string[] =>
  Array.from({ length: row.length / length }, (_, place) => row.slice(place * length, (place + 1) * length))
