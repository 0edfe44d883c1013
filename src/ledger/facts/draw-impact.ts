import { freezeOwnedOrder, isRecord } from '../records/frozen-records'
import type { LedgerOrder } from '../records/order-records'
import type { DrawImpactSettings, DrawnNumbers, ImpactScope, WorkspaceState } from '../records/workspace-records'
import { canonicalOrderPlay } from './order-plays'

export interface DrawImpactGroup {
  readonly group: string
  readonly rows: readonly (readonly [play: string, label: string, scope: DrawnNumbers])[]
}

/**
 * The plays for which the user decides, each with its own rule to begin with. Stored settings name them, so no play may
 * ever go. Those that only ask for the special number are not here.
 */
// biome-ignore format: a table
export const DRAW_IMPACT_GROUPS: readonly DrawImpactGroup[] = [
  { group: '平特平尾', rows: [['平特', '平特', 'all'], ['平尾', '平特尾', 'all']] },
  { group: '连肖', rows: [['二连肖', '二连肖', 'all'], ['三连肖', '三连肖', 'all'], ['四连肖', '四连肖', 'all'], ['五连肖', '五连肖', 'all']] },
  { group: '连尾', rows: [['二连尾', '二连尾', 'all'], ['三连尾', '三连尾', 'all'], ['四连尾', '四连尾', 'all'], ['五连尾', '五连尾', 'all']] },
  { group: '连码', rows: [['二中二', '二中二', 'regular'], ['三中三', '三中三', 'regular'], ['三中二', '三中二', 'regular']] },
  { group: '不中', rows: [
    ['五不中', '五不中', 'all'], ['六不中', '六不中', 'all'], ['七不中', '七不中', 'all'], ['八不中', '八不中', 'all'],
    ['九不中', '九不中', 'all'], ['十不中', '十不中', 'all'], ['十一不中', '十一不中', 'all'], ['十二不中', '十二不中', 'all'],
  ] },
  { group: '正码', rows: [['平码', '平码', 'regular'], ['正码特', '正码特', 'all']] },
]

export const DRAW_IMPACT_DEFAULTS: Readonly<Record<string, DrawnNumbers>> = Object.fromEntries(
  DRAW_IMPACT_GROUPS.flatMap(({ rows }) => rows.map(([play, , scope]) => [play, scope])),
)
export const DRAW_IMPACT_KEYS: ReadonlySet<string> = new Set(Object.keys(DRAW_IMPACT_DEFAULTS))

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
  complete.add(freezeOwnedOrder(settings))
  return settings
}

const isComplete = (value: unknown): value is DrawImpactSettings => isRecord(value) && complete.has(value)

function areScopes(value: Readonly<Record<string, unknown>>): value is Readonly<Record<string, DrawnNumbers>> {
  return Object.entries(value).every(
    ([play, scope]) => DRAW_IMPACT_KEYS.has(play) && (scope === 'all' || scope === 'regular'),
  )
}

/** The play whose setting governs a bet type. */
export function drawImpactKey(betType: string): string | null {
  if (DRAW_IMPACT_KEYS.has(betType)) return betType
  if (/^[二三四五]连(?:肖带主肖|尾带零尾)$/.test(betType)) return betType.slice(0, 3)
  return PLAY_OF_VARIANT.get(betType) ?? null
}

const PLAY_OF_VARIANT: ReadonlyMap<string, string> = new Map([
  ['平特带主肖', '平特'],
  ['平特一肖', '平特'],
  ['平特一肖带主肖', '平特'],
  ['平尾零尾', '平尾'],
  ['三中二全中', '三中二'],
  ['连尾', '二连尾'],
])

/** Which drawn numbers count for an order. Whoever has the settings switched off plays by each play's own rule. */
export function drawImpactScope(
  state: WorkspaceState,
  order: LedgerOrder,
  play: string = canonicalOrderPlay(order.gameplay),
): ImpactScope {
  const declarant = state.declarants.find(({ id }) => id === order.declarantId)
  if (declarant?.drawImpactEnabled === false) return undefined

  const key = drawImpactKey(play)
  return key === null ? undefined : parseDrawImpactSettings(state.drawImpactSettings).scopes[key]
}
