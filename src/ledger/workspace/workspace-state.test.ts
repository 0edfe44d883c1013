import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { Declarant } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { createState, hasForeignLedger, normalizeState, operation, serializeState } from './workspace-state'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const declarant: Declarant = {
  id: 'declarant-甲',
  name: '甲',
  nicknames: ['甲'],
  pricingProfileId: 'default-pricing-profile',
  multiPricingEnabled: false,
  allowedPricingProfileIds: ['default-pricing-profile'],
  bareZodiacOrderMode: 'expanded-numbers',
}

const submitted = { submissionOrderId: 'o', submissionGroupId: 'g', submissionFactKey: 'k' }

/** One order of 甲 under 乙, whom 甲 accepted; messages with and without a reason to be kept. */
function workspaceOf(members: Partial<WorkspaceState> = {}, orderMembers: object = {}): WorkspaceState {
  const order = {
    ...bookedOrderForTests({ nickname: '乙' }),
    ...submitted,
    submissionSourceId: 'booked',
    ...orderMembers,
  }
  const sources = [
    { id: 'booked', originalText: '乙：特码01各10' },
    { id: 'in the editor', originalText: '' },
    { id: 'deleted', originalText: '', deletedSubmissionGroupIds: ['g'] },
    { id: 'forgotten', originalText: '' },
  ]
  const stored = {
    ...createState(),
    ledger: { contractVersion: 'android-ledger-facts.v1', orders: [order], submissionSources: sources },
    declarants: [
      { ...declarant, nicknames: ['甲', '乙'] },
      { ...declarant, id: 'empty', name: '乙', nicknames: ['乙'] },
    ],
  }
  return { ...stored, ...members } as unknown as WorkspaceState
}

const continuation = { version: 'android-draft-continuation.v1', sourceId: 'in the editor' }
const withLeftovers = { draftContinuation: continuation } as unknown as Partial<WorkspaceState>
const sourcesOf = ({ ledger }: WorkspaceState) => ledger.submissionSources.map(({ id }) => id)

test('a sound ledger is tidied, and the tidy one is left as it is', () => {
  const tidied = normalizeState(workspaceOf(withLeftovers))

  expect(tidied.declarants.map(({ name }) => name)).toEqual(['甲'])
  expect(sourcesOf(tidied)).toEqual(['booked', 'in the editor', 'deleted'])
  expect(normalizeState(tidied)).toBe(tidied)
})

test('an operation leaves damaged books as they are, and says why', () => {
  const damaged = workspaceOf({ draws: null } as unknown as Partial<WorkspaceState>)
  const withoutPeople = operation((books) => ({ ok: true, state: { ...books, declarants: [] } }))
  expect(withoutPeople(damaged)).toMatchObject({ ok: false, reason: expect.stringContaining('开奖结果列表格式损坏') })
  expect(withoutPeople(damaged).state).toBe(damaged)
  expect(withoutPeople(workspaceOf()).ok).toBe(true)
})

test('in a damaged ledger nobody and nothing is dropped', () => {
  const damaged = workspaceOf({}, { amount: 0 })
  const { ledger, declarants } = normalizeState(damaged)

  expect(ledger).toBe(damaged.ledger)
  expect(declarants).toBe(damaged.declarants)
})

test.each([
  [{ orders: [{}] }, true],
  [{ orders: [], contractVersion: 'android-ledger-facts.v0' }, true],
  [{ orders: [] }, false],
  [undefined, false],
])('a ledger %j of another form is not touched: %s', (ledger, isForeign) => {
  const stored = { ledger, draws: 'none' } as unknown as WorkspaceState
  expect(hasForeignLedger(stored)).toBe(isForeign)
  if (isForeign) expect(normalizeState(stored)).toBe(stored)
  else expect(normalizeState(stored)).toMatchObject({ draws: [], ledger: createState().ledger })
})

test('what is missing is filled in, and what nobody knows is kept', () => {
  const stored = JSON.parse(`{"later":1,"version":"android-preview-state.v1","pricingProfiles":{"profiles":[]},
    "drawImpactSettings":{"version":"draw-impact-v1","scopes":{"平特":"regular"}},"__proto__":{"polluted":true}}`)
  const state = normalizeState(stored)

  expect(state.version).toBe('android-preview-state.v1')
  expect(state.pricingProfiles.profiles.map(({ name }) => name)).toEqual(['默认赔率'])
  expect(state.drawImpactSettings.scopes).toMatchObject({ 平特: 'regular', 平尾: 'all' })
  expect(Object.keys(state)).toEqual([...Object.keys(createState()), 'later', '__proto__'])
  expect('polluted' in state).toBe(false)

  const unknownPlay = { drawImpactSettings: { version: 'draw-impact-v1', scopes: { 特码: 'all' } } }
  expect(() => normalizeState(unknownPlay)).toThrow('开奖号码影响玩法范围无效')
})

test('the stored text holds no draft; a damaged workspace is written as it is', () => {
  const drafted = { draft: '特码01各10', draftCheckpointId: 'c', ...withLeftovers }
  const stored = JSON.parse(serializeState(workspaceOf(drafted)))
  expect(stored).toMatchObject({ draft: '', draftContinuation: null, draftCheckpointId: null })
  expect(sourcesOf(stored)).toEqual(['booked', 'deleted'])
  expect(serializeState(stored)).toBe(JSON.stringify(stored))

  const damaged = { ...workspaceOf(drafted), draws: null } as unknown as WorkspaceState
  expect(serializeState(damaged)).toBe(JSON.stringify(damaged))
})
