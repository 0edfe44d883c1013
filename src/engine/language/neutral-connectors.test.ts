import { expect, test } from 'vitest'
import { isSemanticNeutralConnectorSurface, normalizeSemanticBoundaryGlyphs } from './neutral-connectors'

test.each(['，', '。', '…', '%', '、 ，', '啊', '啊，哦', '"', '@', '🌹', '\u3000'])('%s says nothing', (surface) => {
  expect(isSemanticNeutralConnectorSurface(surface)).toBe(true)
})

test.each(['', '.', '~', '-', '\\', '/', ']', '=', '×', '#', '％，%', '，\n', '\u2028', '1', 'a', '吧', '，吧'])(
  '%j counts',
  (surface) => {
    expect(isSemanticNeutralConnectorSurface(surface)).toBe(false)
  },
)

test('wide square brackets are plain ones, at the same place', () => {
  expect(normalizeSemanticBoundaryGlyphs('［01］【02】（03）')).toBe('[01]【02】（03）')
})
