/*
 * Checks the public face of the ledger at the three places where it does more than hand an
 * operation on: wrapped setters that return a workspace or throw, a list of hedges that carries
 * its own refusal, and a table handed out as a copy. Each test calls the runtime object as a
 * caller would and starts from a fresh state.
 */
import { expect, test } from 'vitest'
import { AndroidDomainRuntime } from './domain-runtime'
import type { WorkspaceState } from './records/workspace-records'

test('a plain setter answers the next workspace itself and raises why it refuses', () => {
  const state = AndroidDomainRuntime.createState()
  const copyOfAResult = { origin: 'manual', signal: undefined, draws: [], results: [] } as const

  expect(AndroidDomainRuntime.applyDrawRefresh(state, copyOfAResult)).toHaveProperty('draws', [])
  // The pattern needs at least one character, so an error with an empty message would fail here.
  expect(() => AndroidDomainRuntime.updateDeclarant(state, 'nobody', { drawImpactEnabled: false })).toThrow(/./)
})

test('while an order needs a look, the list of hedges is empty and says why', () => {
  const state = { ...AndroidDomainRuntime.createState(), draws: [null] } as unknown as WorkspaceState
  const hedges = AndroidDomainRuntime.previewPlayThresholdHedges(state, '新澳门六合彩')
  // Spreading copies the elements alone and leaves the marks ok and issues behind; the next line
  // looks at those.
  expect([...hedges]).toEqual([])
  expect(hedges).toMatchObject({ ok: false, issues: [{ code: 'invalid-workspace-shape' }] })
})

test('nobody can change the table of drawn numbers', () => {
  const [group] = AndroidDomainRuntime.drawImpactGroups()
  Object.assign(group ?? {}, { rows: [] })
  expect(AndroidDomainRuntime.drawImpactGroups()[0]?.rows).not.toEqual([])
})
