import { parseDrawImpactSettings } from '../facts/draw-impact'
import { isRecord } from '../records/frozen-records'
import type { WorkspaceState } from '../records/workspace-records'

/** The first container that is not whole, in words for the user. Nothing is mended, so what was stored can be looked at. */
export function workspaceShapeIssue(state: unknown): string | null {
  const note = isRecord(state) ? reviewNotes.get(state) : undefined
  if (note !== undefined) return `${note}；旧数据未改动，请保留备份并核对`

  const container = damagedContainer(state)
  return container === undefined
    ? null
    : `${container}格式损坏，请保留备份并核对；已停止录单及导入，未自动重建或删除记录`
}

function damagedContainer(state: unknown): string | undefined {
  if (!isRecord(state)) return '保存的数据'
  const { ledger = {}, pricingProfiles = {}, drawImpactSettings } = state
  if (!isRecord(ledger)) return '订单台账'
  if (!isRecord(pricingProfiles)) return '赔率配置注册表'
  if (!areDrawImpactSettings(drawImpactSettings)) return '开奖号码影响设置'

  const { orders, submissionSources } = ledger
  const { profiles } = pricingProfiles
  const { declarants, draws, pending, replacements, riskAdjustments, settlementHistory } = state
  const lists = [
    ['订单台账', orders],
    ['申报人', declarants],
    ['赔率配置', profiles],
    ['原始消息', submissionSources],
    ['开奖结果', draws],
    ['待确认', pending],
    ['替换预设', replacements],
    ['调单记录', riskAdjustments],
    ['兑奖记录', settlementHistory],
  ] as const
  for (const [name, list] of lists) {
    if (list === undefined) continue
    if (!Array.isArray(list)) return `${name}列表`
    const damaged = list.findIndex((entry) => !isRecord(entry))
    if (damaged >= 0) return `${name}第${damaged + 1}条记录`
  }

  const deletedGroups = membersOf(submissionSources, 'deletedSubmissionGroupIds')
  if (!deletedGroups.every(areDistinctTexts)) return '原始消息删除回执'
  const switches = membersOf(declarants, 'drawImpactEnabled')
  return switches.every((value) => typeof value === 'boolean') ? undefined : '申报人开奖号码影响开关'
}

function areDrawImpactSettings(value: unknown): boolean {
  try {
    return parseDrawImpactSettings(value) !== undefined
  } catch {
    return false
  }
}

/** What the records of a list have under a name, where they have it. */
function membersOf(list: unknown, name: string): readonly unknown[] {
  const records: readonly unknown[] = Array.isArray(list) ? list : []
  return records.map((record) => (isRecord(record) ? record[name] : undefined)).filter((value) => value !== undefined)
}

const areDistinctTexts = (value: unknown): boolean =>
  Array.isArray(value) && value.every(isWrittenText) && new Set(value).size === value.length

export const isText = (value: unknown): value is string => typeof value === 'string' && value !== ''

/** A text with more in it than blanks. */
export const isWrittenText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== ''

const reviewNotes = new WeakMap<object, string>()

/** Why stored orders under accepted nicknames need a look. The note stands beside the workspace and is never stored. */
export const acceptedPricingReview = (state: WorkspaceState): string | undefined => reviewNotes.get(state)

export function noteAcceptedPricingReview(state: WorkspaceState, reason: string): WorkspaceState {
  reviewNotes.set(state, reason)
  return state
}
