import { expect, test } from 'vitest'
import { consumeDestructivePlan, createDestructivePlan } from './two-step-plans'

const found = { profileId: 'p', profileName: '甲', affectedDeclarants: 1 }

test('a token serves once, and only for its own kind', () => {
  const { token, ...plan } = createDestructivePlan('delete-pricing', found)
  expect(plan).toEqual({ ok: true, kind: 'delete-pricing', ...found })
  expect(token).toMatch(/^plan-\d+-[0-9a-z]{7}$/)

  expect(consumeDestructivePlan(token, 'clear-ledger')).toBeUndefined()
  expect(consumeDestructivePlan(token, 'delete-pricing')).toEqual(found)
  expect(consumeDestructivePlan(token, 'delete-pricing')).toBeUndefined()
})

test('what is done to a preview afterwards does not change the plan', () => {
  const orders = {
    orders: [],
    submissionSources: [],
    rejected: 0,
    issues: [{ code: 'c', reason: 'r', orderId: null, sourceText: '' }],
  }
  const preview = createDestructivePlan('import-orders', orders)
  orders.issues.length = 0
  Object.assign(preview.issues[0] ?? {}, { reason: 'another' })
  expect(consumeDestructivePlan(preview.token, 'import-orders')?.issues).toMatchObject([{ reason: 'r' }])
})

test('previews that hold the ledger do not pile up, and a hundred odds profiles can go at once', () => {
  const counts = { orderCount: 0, sourceCount: 0, riskAdjustmentCount: 0, settlementCount: 0, hasRecords: false }
  const ledgers = Array.from({ length: 65 }, () => createDestructivePlan('clear-ledger', { ...counts, snapshot: '{}' }))
  const profiles = Array.from({ length: 100 }, () => createDestructivePlan('delete-pricing', found))

  const isKept = ledgers.map(({ token }) => consumeDestructivePlan(token, 'clear-ledger') !== undefined)
  expect(isKept).toEqual([false, ...Array.from({ length: 64 }, () => true)])
  expect(profiles.every(({ token }) => consumeDestructivePlan(token, 'delete-pricing'))).toBe(true)
})
