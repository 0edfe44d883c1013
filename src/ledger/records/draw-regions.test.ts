import { expect, test } from 'vitest'
import { REGIONS, shortRegionName } from './draw-regions'

test('a draw is called by the short name that people write', () => {
  expect([...REGIONS, '别的彩种'].map(shortRegionName)).toEqual(['新澳', '香港', '老澳', '新澳'])
})
