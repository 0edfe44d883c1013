/*
 * Checks how a settled scope becomes what the detail shows: who can be settled, what blocks the
 * others, which outcome each order gets, how sheets split by odds and how gates are worded. The
 * fixtures hold only the fields that the projection reads and are cast to the full types. Most
 * checks flatten a result into a short string, so that a table row tells a whole case.
 */
import { expect, test } from 'vitest'
import type { IntegrityIssue } from '../../ledger/records/integrity-records'
import type { Gate, SettlementDeclarantRow } from '../../ledger/records/settlement-records'
import { emptyShellMemory, type Page } from '../shell/page-state'
import {
  canSettle,
  detailProjection,
  eligibleDeclarants,
  type SettledScope,
  settlementGateText,
  settlementPricingRows,
} from './detail-projection'

/**
 * A null person makes an issue that belongs to nobody, which holds up everybody.
 */
const issue = (orderId: string | null, declarantId: string | null): IntegrityIssue => ({
  ...{ code: 'broken', reason: `${orderId}待核对`, orderId, declarantId, region: null },
  ...{ sourceText: '', orderSourceText: '' },
})

/** 甲 and 乙 with an order each, 甲 settled and 乙 waiting for a draw. */
function settledWith(...issues: IntegrityIssue[]): SettledScope {
  // This gate is there in every case, next to those of the issues. It shows as blocked only while
  // 乙 is eligible and something can be settled.
  const waiting = { code: 'declarant-not-ready', reason: '未开奖', declarantId: '乙' }
  return {
    health: {
      ...{ ok: !issues.length, orderCount: 2, issues },
      invalidOrderIds: issues.map(({ orderId }) => orderId),
      invalidDeclarantIds: issues.map(({ declarantId }) => declarantId),
    },
    settlement: { ok: false, gates: [...issues, waiting], declarants: [] },
    outcomes: ['a', 'b'].map((orderId) => ({ orderId, ok: true, gates: [] })),
    detailRows: ['甲', '乙'].map((name) => ({ id: name, name })) as unknown as SettledScope['detailRows'],
  }
}

// In the second case 甲 drops out and 乙 still settles. In the last one both stay eligible, yet
// nothing settles: the issue names no person, so the sound outcome of b disappears and only the
// reason for a is left.
test.each<[string, IntegrityIssue[], eligible: string, settles: boolean, blocked: string, outcomes: string]>([
  ['all sound', [], '甲乙', true, '乙未开奖', 'a b'],
  ['one of two', [issue('a', '甲')], '乙', true, '乙未开奖', 'a:a待核对 b'],
  ['nobody sound', [issue('a', '甲'), issue('b', '乙')], '', false, '', 'a:a待核对 b:b待核对'],
  ['an order of nobody', [issue('a', null)], '甲乙', false, '', 'a:a待核对'],
])('%s', (_, issues, eligible, settles, blocked, outcomes) => {
  const settled = settledWith(...issues)
  const page = {
    intake: { capture: () => ({ version: 1 }) },
    memory: { ...emptyShellMemory(), view: { version: 1, pricing: { profiles: [] } } },
  } as unknown as Page
  // Of the page only the version and the odds profiles are read, and with no profiles there are no
  // names to look up.
  const shown = detailProjection({ page, activeDetailIds: ['甲', '乙'] }, settled)

  expect([eligibleDeclarants(settled).join(''), canSettle(settled)]).toEqual([eligible, settles])
  expect(shown.settlementBlocked.map(({ name, text }) => name + text).join()).toBe(blocked)
  // A sound order has no gates and stands as its bare id; an unsound one is followed by its
  // reasons, as in "a:a待核对".
  const told = Array.from(shown.outcomes, ([id, { gates }]) => [id, ...gates.map(({ reason }) => reason)].join(':'))
  expect(told.join(' ')).toBe(outcomes)
})

const group = (pricingProfileId: string) => ({ pricingProfileId })
const person = (...profiles: string[]) =>
  ({
    ...{ declarantId: 'a', declarantName: '甲' },
    pricingGroups: profiles.map(group),
  }) as unknown as SettlementDeclarantRow

test('whoever uses several odds has a sheet for each', () => {
  // The first person uses two profiles, and "gone" has no name in the map, so its sheet carries
  // the fallback text. The second uses one and keeps the plain name.
  const rows = settlementPricingRows([person('A', 'gone'), person('A')], new Map([['A', '高赔']]))
  expect(rows.map((row) => [row.declarantId, row.pricingProfileId, row.declarantName])).toEqual([
    ['a', 'A', '甲 · 高赔'],
    ['a', 'gone', '甲 · 赔率配置缺失'],
    ['a', 'A', '甲'],
  ])
})

const missing = (reason: string): Gate => ({ code: 'missing-draw', reason })

// A missing draw is told by its short region name, or without one if no region begins the reason;
// other codes keep their reason. In the last case two issues of one region come to the same words
// and are told once.
test.each<[Gate, string]>([
  [missing('香港六合彩未开奖'), '香港未开奖'],
  [missing('无此彩种'), '未开奖'],
  [{ code: 'odds', reason: '缺少赔率' }, '缺少赔率'],
  [
    {
      ...{ code: 'declarant', reason: '未就绪' },
      issues: [missing('新澳门六合彩a'), missing('新澳门六合彩b'), { code: 'odds', reason: '缺少赔率' }],
    },
    '新澳未开奖；缺少赔率',
  ],
])('%j', (gate, text) => expect(settlementGateText(gate)).toBe(text))
