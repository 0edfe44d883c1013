/*
 * Checks without a browser how people are split into sheets by their odds, and how the reasons
 * that hold somebody back are put into words.
 */
import { expect, test } from 'vitest'
import type { Gate, SettlementDeclarantRow } from '../../ledger/records/settlement-records'
import { settlementGateText, settlementPricingRows } from './settlement-rows'

/**
 * Water is 1 in a group and 2 for the person, so the expected lines tell whose figures a sheet
 * took.
 */
const group = (pricingProfileId: string) => ({ pricingProfileId, copyLines: ['申报人:甲', '水钱:1'] })
const person = (...profiles: string[]) =>
  ({
    ...{ declarantId: 'a', declarantName: '甲', copyLines: ['申报人:甲', '水钱:2'] },
    pricingGroups: profiles.map(group),
  }) as unknown as SettlementDeclarantRow

// The person with two odds gets the group lines under a longer heading; the one with a single odds
// keeps the personal lines and a plain heading.
test('whoever uses several odds has a sheet for each', () => {
  const rows = settlementPricingRows([person('A', 'gone'), person('A')], new Map([['A', '高赔']]))
  expect(
    rows.map(({ declarantId, pricingProfileId, copyLines }) => [declarantId, pricingProfileId, ...copyLines]),
  ).toEqual([
    ['a', 'A', '申报人:甲 · 高赔', '水钱:1'],
    ['a', 'gone', '申报人:甲 · 赔率配置缺失', '水钱:1'],
    ['a', 'A', '申报人:甲', '水钱:2'],
  ])
})

const missing = (reason: string): Gate => ({ code: 'missing-draw', reason })

// The last case has two issues that read alike once the region is shortened, and they must be told
// once.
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
