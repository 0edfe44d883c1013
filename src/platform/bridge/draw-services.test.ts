import { expect, test } from 'vitest'
import { DRAW_URLS } from './draw-services'

// Without settings nothing leaves the device: the name .invalid is never found.
test('four addresses, none of them real until the build names the services', () => {
  expect([...DRAW_URLS].map((url) => new URL(url).host)).toEqual(Array(4).fill('draws.invalid'))
})
