import { expect, test } from 'vitest'
import { AndroidDomainRuntime } from './domain-runtime'

test('a plain setter answers the next workspace itself and raises why it refuses', () => {
  const state = AndroidDomainRuntime.createState()
  const copyOfAResult = { origin: 'manual', signal: undefined, draws: [], results: [] } as const

  expect(AndroidDomainRuntime.applyDrawRefresh(state, copyOfAResult)).toHaveProperty('draws', [])
  expect(() => AndroidDomainRuntime.updateDeclarant(state, 'nobody', { drawImpactEnabled: false })).toThrow(/./)
})
