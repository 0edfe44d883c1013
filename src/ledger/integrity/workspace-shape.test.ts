import { expect, test } from 'vitest'
import { createDefaultProfile } from '../facts/pricing'
import type { WorkspaceState } from '../records/workspace-records'
import { noteAcceptedPricingReview, workspaceShapeIssue } from './workspace-shape'

const DAMAGED = '格式损坏，请保留备份并核对；已停止录单及导入，未自动重建或删除记录'

test.each([
  ['null', '保存的数据'],
  ['[]', '保存的数据'],
  ['{"ledger":null}', '订单台账'],
  ['{"pricingProfiles":[]}', '赔率配置注册表'],
  ['{"drawImpactSettings":null}', '开奖号码影响设置'],
  ['{"ledger":{"orders":{}}}', '订单台账列表'],
  ['{"ledger":{"orders":[{},{},null]}}', '订单台账第3条记录'],
  ['{"declarants":[[]],"settlementHistory":5}', '申报人第1条记录'],
  ['{"settlementHistory":5}', '兑奖记录列表'],
  ['{"ledger":{"submissionSources":[{},{"deletedSubmissionGroupIds":["a","a"]}]}}', '原始消息删除回执'],
  ['{"ledger":{"submissionSources":[{"deletedSubmissionGroupIds":[" "]}]}}', '原始消息删除回执'],
  ['{"declarants":[{"drawImpactEnabled":"true"}]}', '申报人开奖号码影响开关'],
])('%s: %s', (stored, container) => expect(workspaceShapeIssue(JSON.parse(stored))).toBe(container + DAMAGED))

test('what is missing is not damaged', () => {
  expect(workspaceShapeIssue({})).toBeNull()
  expect(workspaceShapeIssue({ ledger: {}, pricingProfiles: { profiles: [createDefaultProfile()] } })).toBeNull()
})

test('a workspace that was restored with a doubt is not sound, however whole', () => {
  const workspace = noteAcceptedPricingReview({} as WorkspaceState, '昵称归属待核对')
  expect(workspaceShapeIssue(workspace)).toBe('昵称归属待核对；旧数据未改动，请保留备份并核对')
})
