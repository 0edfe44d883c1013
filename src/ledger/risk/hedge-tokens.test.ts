import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { HedgeChange } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'
import { updatePricing } from '../settings/pricing-profiles'
import { createState } from '../workspace/workspace-state'
import { fittingHedgeDraft, hedgeBasis, stampHedgeChanges, withdrawHedgeDrafts } from './hedge-tokens'

const REGION = '新澳门六合彩'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const empty = createState()
const order = bookedOrderForTests({ id: 'a' })
const workspace: WorkspaceState = { ...empty, ledger: { ...empty.ledger, orders: [order] } }
const withOrder = (members: object) => ({ ledger: { ...workspace.ledger, orders: [{ ...order, ...members }] } })

const changes: readonly HedgeChange[] = [
  { play: '平特', selection: '马', amount: 5 },
  { play: '平特', selection: '牛', amount: 6 },
  { play: '平尾', selection: '3', amount: 7 },
]
const stamped = () => stampHedgeChanges(workspace, REGION, changes)
const fits = ([first]: readonly HedgeChange[], confirmed = changes, state = workspace) =>
  fittingHedgeDraft(first?.draftToken ?? '', hedgeBasis(state, REGION), confirmed) !== undefined

test.each<[string, object, boolean]>([
  ['the same workspace, read anew', JSON.parse(JSON.stringify(workspace)), true],
  ['other text in the editor', { draft: '特码01各10' }, true],
  ['an edited order', withOrder({ amount: 11 }), false],
  ['other odds', updatePricing(workspace, 'default-pricing-profile', '特肖', 'odds', 9).state, false],
  ['a limit of another region', { riskLimits: { 香港六合彩: 5 } }, false],
  ['a threshold', { playThresholds: { [REGION]: { pingTe: 5, pingTail: 0 } } }, false],
  ['rounding', { pendingHedgeRounding: 10 }, false],
  ['a hedge', { riskAdjustments: [{ id: 'old', region: REGION, family: 'special', changes: [] }] }, false],
])('a suggestion after %s', (_, difference, isGood) => {
  expect(fits(stamped(), changes, { ...workspace, ...difference })).toBe(isGood)
})

test.each<[string, readonly HedgeChange[], boolean]>([
  ['one play', changes.slice(0, 2), true],
  ['the other', changes.slice(2), true],
  ['a part of a play', changes.slice(0, 1), false],
  ['another amount', changes.map((change) => ({ ...change, amount: 1 })), false],
])('%s of a suggestion for both', (_, confirmed, isGood) => expect(fits(stamped(), confirmed)).toBe(isGood))

test('only the last suggestions are kept, until they are taken back', () => {
  const suggestions = Array.from({ length: 257 }, stamped)
  expect(suggestions.map((suggestion) => fits(suggestion))).toEqual([false, ...Array(256).fill(true)])
  withdrawHedgeDrafts(suggestions.flat().map(({ draftToken }) => draftToken))
  expect(suggestions.some((suggestion) => fits(suggestion))).toBe(false)
})
