import { frozen, isRecord } from '../records/frozen-records'
import type { LedgerOrder } from '../records/order-records'
import type { DrawImpactSettings, DrawnNumbers, ImpactScope, WorkspaceState } from '../records/workspace-records'
import { findPlay } from './plays'

interface DrawImpactGroup {
  readonly group: string
  readonly rows: readonly (readonly [play: string, label: string, scope: DrawnNumbers])[]
}

/** The plays for which the user decides, each with its own rule to begin with. */
// biome-ignore format: a table
export const DRAW_IMPACT_GROUPS: readonly DrawImpactGroup[] = [
  group('平特平尾', '平特', '平尾'),
  group('连肖', '二连肖', '三连肖', '四连肖', '五连肖'),
  group('连尾', '二连尾', '三连尾', '四连尾', '五连尾'),
  group('连码', '二中二', '三中三', '三中二'),
  group('不中', '五不中', '六不中', '七不中', '八不中', '九不中', '十不中', '十一不中', '十二不中'),
  group('正码', '平码', '正码特'),
]

function group(name: string, ...settings: readonly string[]): DrawImpactGroup {
  const rows = settings.map((setting) => {
    const label = setting === '平尾' ? '平特尾' : setting
    return [setting, label, findPlay(setting)?.drawn === 'regular' ? 'regular' : 'all'] as const
  })
  return { group: name, rows }
}

const DRAW_IMPACT_DEFAULTS: Readonly<Record<string, DrawnNumbers>> = Object.fromEntries(
  DRAW_IMPACT_GROUPS.flatMap(({ rows }) => rows.map(([play, , scope]) => [play, scope])),
)

export const defaultDrawImpactSettings = (): DrawImpactSettings => completeSettings({})

/** Complete settings, whatever plays the stored ones know. Raises on what is no such record. */
export function parseDrawImpactSettings(value: unknown): DrawImpactSettings {
  if (value === undefined) return defaultDrawImpactSettings()
  if (isComplete(value)) return value

  const { version, scopes } = isRecord(value) ? value : {}
  if (version !== 'draw-impact-v1' || !isRecord(scopes)) throw new Error('开奖号码影响设置版本无效')
  if (!areScopes(scopes)) throw new Error('开奖号码影响玩法范围无效')
  return completeSettings(scopes)
}

/** Settings that were made here, so that reading them again changes nothing in a workspace and costs nothing. */
const complete = new WeakSet<object>()

function completeSettings(scopes: Readonly<Record<string, DrawnNumbers>>): DrawImpactSettings {
  const settings: DrawImpactSettings = { version: 'draw-impact-v1', scopes: { ...DRAW_IMPACT_DEFAULTS, ...scopes } }
  complete.add(frozen(settings))
  return settings
}

const isComplete = (value: unknown): value is DrawImpactSettings => isRecord(value) && complete.has(value)

function areScopes(value: Readonly<Record<string, unknown>>): value is Readonly<Record<string, DrawnNumbers>> {
  return Object.entries(value).every(
    ([play, scope]) => Object.hasOwn(DRAW_IMPACT_DEFAULTS, play) && (scope === 'all' || scope === 'regular'),
  )
}

/** Which drawn numbers count for an order. Whoever has the settings switched off plays by each play's own rule. */
export function drawImpactScope(state: WorkspaceState, order: LedgerOrder, play: string = order.gameplay): ImpactScope {
  const declarant = state.declarants.find(({ id }) => id === order.declarantId)
  if (declarant?.drawImpactEnabled === false) return undefined

  const setting = findPlay(play)?.setting
  return setting === undefined ? undefined : parseDrawImpactSettings(state.drawImpactSettings).scopes[setting]
}
