import type { NumberAttributeRow } from '../../engine/numbers/number-rows'
import { attributeContextAt, attributes } from '../engine-access/engine'
import { currentTimeMs, now } from '../records/clock-and-ids'
import { isRegion, REGIONS, type Region } from '../records/draw-regions'
import { type Outcome, refuse } from '../records/outcome'
import { type Books, type DrawRecord, unlessChanged, type WorkspaceState } from '../records/workspace-records'
import { normalizeState, operation } from '../workspace/workspace-state'
import { drawBusinessDateKey } from './business-date'

export const INVALID_DRAW_NUMBERS = '请填写7个不重复的01至49号码'

/** Seven different numbers from 1 to 49, in the order given; null for anything else. A text such as 07 is a number. */
export function normalizedDrawNumbers(values: unknown): readonly number[] | null {
  const numbers = Array.isArray(values) ? values.map(Number) : []
  return numbers.length === 7 && new Set(numbers).size === 7 && numbers.every(isDrawable) ? numbers : null
}

const isDrawable = (number: number): boolean => Number.isInteger(number) && number >= 1 && number <= 49

/** An issue is a text or a number; whatever else stands in its place is none. */
export const issueText = (issue: unknown): string =>
  typeof issue === 'string' || typeof issue === 'number' ? String(issue).trim() : ''

const drawOperationVersions = new Map<string, number>()
let drawOperationSequence = 0

/** Counts what happens to the draws of a region, so that a fetched draw never undoes something newer. */
export function registerDrawOperation(regions: readonly Region[]): number {
  drawOperationSequence += 1
  for (const region of regions) drawOperationVersions.set(region, drawOperationSequence)
  return drawOperationSequence
}

export const drawOperationVersion = (region: Region): number => drawOperationVersions.get(region) ?? 0

/** The draw of the evening that counts now. */
export function currentDraw(state: WorkspaceState, region: string): DrawRecord | null {
  const evening = drawBusinessDateKey()
  const ofTheEvening = state.draws.filter((draw) => draw.region === region && draw.drawDate === evening)
  for (const draw of ofTheEvening.reverse()) {
    const numbers = normalizedDrawNumbers(draw.numbers)
    if (numbers && issueText(draw.issue)) {
      return unlessChanged(draw, { ...draw, numbers: unlessChanged(draw.numbers, numbers) })
    }
  }
  return null
}

/** Takes a draw in, in place of all that its region had on that evening. */
export function storeDraw(state: Books, draw: DrawRecord): Books {
  return { ...state, draws: [...otherDraws(state, draw), draw] }
}

const otherDraws = ({ draws }: WorkspaceState, { region, drawDate }: DrawRecord): readonly DrawRecord[] =>
  draws.filter((draw) => draw.region !== region || draw.drawDate !== drawDate)

/** Takes numbers that the user has typed. */
export const setDraw = operation(
  (state, region: Region, issue: string, numbers: readonly (number | string)[]): Outcome => {
    if (!isRegion(region)) return refuse(state, '彩种不存在')
    const drawn = normalizedDrawNumbers(numbers)
    if (!drawn) return refuse(state, INVALID_DRAW_NUMBERS)

    registerDrawOperation([region])
    const draw: DrawRecord = {
      id: `${region}-${issue}`,
      region,
      issue,
      drawDate: drawBusinessDateKey(),
      numbers: drawn,
      source: 'Android预览手工编辑',
      refreshOrigin: 'input',
      updatedAt: now(),
    }
    return { ok: true, state: storeDraw(state, draw) }
  },
)

/** Empties the evening of a region, unless its draw is no longer the one that the user saw. */
export const clearDraw = operation((state, region: Region, expectedIssue: string): Outcome => {
  if (!isRegion(region)) return refuse(state, '彩种不存在')
  const draw = currentDraw(state, region)
  if (!draw) return refuse(state, '当前彩种没有可清空的开奖结果')
  if (issueText(draw.issue) !== issueText(expectedIssue)) return refuse(state, '开奖结果已更新，请重新打开编辑')

  registerDrawOperation([region])
  return { ok: true, state: { ...state, draws: otherDraws(state, draw) } }
})

/** A draw as the screens show it. */
export interface DrawRow extends DrawRecord {
  readonly balls: readonly {
    /** Two digits. */
    readonly number: string
    /** By the zodiac table of the draw's own evening. */
    readonly attributes: NumberAttributeRow
  }[]
}

export const drawRows = (state: WorkspaceState): readonly DrawRow[] => normalizeState(state).draws.map(rowOf)

/** The draws of the evening that counts now. */
export function currentDrawRows(state: WorkspaceState): readonly DrawRow[] {
  const normalized = normalizeState(state)
  return REGIONS.flatMap((region) => currentDraw(normalized, region) ?? []).map(rowOf)
}

function rowOf(draw: DrawRecord): DrawRow {
  const { id } = attributeContextAt(drawTimeMs(draw))
  const balls = draw.numbers.map((number) => ({
    number: String(number).padStart(2, '0'),
    attributes: attributes(number, id),
  }))
  return { ...draw, balls }
}

/** Without a date that can be read, now. */
const drawTimeMs = ({ drawDate }: DrawRecord): number => Date.parse(`${drawDate}T21:30:00+08:00`) || currentTimeMs()
