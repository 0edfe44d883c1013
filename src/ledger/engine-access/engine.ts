import type { NumberAttributeRow } from '../../engine/numbers/number-rows'
import type { Zodiac } from '../../engine/numbers/zodiac-table'
import type {
  AttributeContext,
  FormalOrder,
  GameplayNameParts,
  SemanticRecognizer,
} from '../../engine/orders/wire-records'
import { intakeClock } from '../records/clock-and-ids'
import { intakeScope } from './intake-scope'

/*
 * The engine's place. The ledger never imports the engine: it is put here once it has loaded, and tests put a stand-in.
 */

let connected: SemanticRecognizer | undefined

export function connectEngine(engine: SemanticRecognizer | undefined): void {
  connected = engine
}

/** The engine, or nothing before it has loaded. */
export const connectedEngine = (): SemanticRecognizer | undefined => connected

/** The engine, for what cannot go on without it. */
export function loadedEngine(): SemanticRecognizer {
  if (!connected) throw new Error('Android Semantic制品未加载')
  return connected
}

export const gameplayNameParts = (play: unknown): GameplayNameParts | null =>
  namingEngine().gameplayNameParts(playText(play))

export const gameplayNameLabel = (play: unknown): string => namingEngine().gameplayNameLabel(playText(play))

export const gameplayFilterIdentity = (play: unknown): string => namingEngine().gameplayFilterIdentity(playText(play))

export const gameplayDisplayPrefix = (prefix: string, play: unknown): string =>
  namingEngine().gameplayDisplayPrefix(prefix, playText(play))

function namingEngine(): SemanticRecognizer {
  if (!connected) throw new Error('Android共享玩法命名接口未加载，请同步当前离线Semantic制品')
  return connected
}

const playText = (play: unknown): string => String(play ?? '')

/** All that a number is, by the zodiac table of an order; without an id by the one in force. */
export function attributes(number: number | string, contextId?: string): NumberAttributeRow {
  const row = loadedEngine().numberAttributes(number, contextId)
  if (!row) throw new Error(`没有号码${number}的属性`)
  return row
}

export const attributeContexts = (): readonly AttributeContext[] => connected?.attributeContexts() ?? []

export const attributeContextAt = (timeMs: number): AttributeContext => loadedEngine().attributeContextAt(timeMs)

/** Can the zodiac table of this id be had? Past years and removed tables of the user are not listed, yet known. */
export function knownContext(id: unknown, contexts: readonly AttributeContext[] = attributeContexts()): id is string {
  if (typeof id !== 'string') return false
  return contexts.some((context) => context.id === id) || (id.startsWith('number-attributes:') && canBeRebuilt(id))
}

function canBeRebuilt(id: string): boolean {
  try {
    return connected?.numberAttributes(1, id) !== undefined
  } catch {
    return false
  }
}

/** The engine's verdict on an order, as JSON text of a `FormalOrderAudit`. What it raises goes on to the caller. */
export function checkedFormal(order: FormalOrder): string {
  const { activeIntakeTiming: timing } = intakeScope()
  const startMs = intakeClock()
  try {
    return loadedEngine().auditFormalOrder(JSON.stringify(order))
  } finally {
    if (timing) {
      timing.formalAuditCalls++
      timing.formalAuditMs += intakeClock() - startMs
    }
  }
}

/** By zodiac table. An id never means another table, so what was counted once stays true. */
const mainZodiacByContext = new Map<string, Zodiac>()

/** The sign that owns five numbers under the order's own zodiac table. Raises when there is none. */
export function mainZodiacForOrder({ attributeContextId }: Pick<FormalOrder, 'attributeContextId'>): Zodiac {
  const known = mainZodiacByContext.get(attributeContextId)
  if (known) return known

  const zodiac = findMainZodiac(attributeContextId)
  if (!zodiac) throw new Error('订单年度主肖无法确定')

  // An order without an id goes by the table in force, which changes with the year.
  if (attributeContextId) mainZodiacByContext.set(attributeContextId, zodiac)
  return zodiac
}

function findMainZodiac(contextId: string): Zodiac | undefined {
  const owned = new Map<Zodiac, number>()
  for (let number = 1; number <= 49; number++) {
    const zodiac = attributes(number, contextId).zodiac2026
    owned.set(zodiac, (owned.get(zodiac) ?? 0) + 1)
  }
  return [...owned].find(([, count]) => count === 5)?.[0]
}
