import { expect, test } from 'vitest'
import { planBarAmountLabels } from './bar-label-plan'

const labels = (count: number, width: number) => Array.from({ length: count }, () => ({ width, height: 16 }))

// Width of the list, number of bars, width of each label.
test.each([
  [366, 0, 0, { angleDegrees: 0, bandHeight: 16 }],
  [366, 12, 26, { angleDegrees: 0, bandHeight: 16, marginLeft: 0 }],
  [366, 12, 40, { angleDegrees: 45, bandHeight: 44, marginLeft: 0 }],
  [280, 12, 40, { angleDegrees: 75, bandHeight: 48 }],
  [45, 1, 47, { angleDegrees: 45 }], // nothing beside it to touch
])('%i px, %i bars, labels of %i px', (width, count, labelWidth, plan) =>
  expect(planBarAmountLabels(width, labels(count, labelWidth), 4)).toMatchObject(plan),
)

test('labels that would touch even when upright stand one below the other', () => {
  const { angleDegrees, bandHeight, offsets } = planBarAmountLabels(100, labels(8, 40), 4)
  expect(angleDegrees).toBe(88)
  expect(offsets).toEqual(offsets.map((_, index) => (index * bandHeight) / 8))
  expect(bandHeight).toBe(8 * 48)
})

test('tilted labels stay inside the list', () => {
  const width = 200
  const { angleDegrees, marginLeft, marginRight } = planBarAmountLabels(width, labels(4, 90), 4)
  const angle = (angleDegrees * Math.PI) / 180
  const column = (width - marginLeft - marginRight - 12) / 4
  expect(marginLeft + column / 2 - 16 * Math.sin(angle)).toBeGreaterThanOrEqual(0)
  expect(width - marginRight - column / 2 + 90 * Math.cos(angle)).toBeLessThanOrEqual(width)
  expect(marginRight).toBeGreaterThan(0)
})
