import { expect, test } from 'vitest'
import { imageParts } from './image-parts'

const rowsOf = (height: number, row: number): number[] =>
  Array.from({ length: Math.floor(height / row) }, (_, index) => (index + 1) * row)

test.each<[height: number, row: number | undefined, tops: number[], scale: number]>([
  [3000, undefined, [0], 3],
  [8000, undefined, [0], 1.96],
  [12_000, undefined, [0, 6000], 2.26], // as one it would fit, but less sharp
  [20_000, undefined, [0, 10_000], 1.6],
  [40_000, undefined, [0, 13_333, 26_667], 1.2],
  [80_000, undefined, [0, 16_000, 32_000, 48_000, 64_000], 1],
  [20_000, 70, [0, 10_010], 1.6],
  [80_000, 70, [0, 13_300, 26_670, 39_970, 53_340, 66_640], 1.2], // five parts would be a few pixels too long
  [20_000, 19_000, [0, 10_000], 1.6], // the only edge is too far from the middle
])('%i px in rows of %s', (height, row, tops, scale) => {
  const cut = imageParts({ width: 390, height }, row ? rowsOf(height, row) : [])
  expect(cut.parts.map(({ top }) => top)).toEqual(tops)
  expect(cut.parts.reduce((sum, part) => sum + part.height, 0)).toBe(height)
  expect(cut.scale).toBeCloseTo(scale, 2)
})
