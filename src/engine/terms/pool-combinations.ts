/*
 * Reads an order written with 拖 as a row of pools and makes bets that take one value from each.
 * The drag marks come from the canonical terms; orders in which 拖 parts a banker from its drags
 * are turned away first, then the text is cut at the marks and the selections in each stretch are
 * read as a pool. Undefined means that this reading does not apply, whereas a faulty shape still
 * returns its pools together with reason codes, so check the codes before making bets. Making the
 * bets needs only the pools and keeps to the same limit as the check.
 */
import type { SemanticEvidence } from '../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../evidence/roles/per-number-pricing'
import { validateSemanticCoreSelectionGroup } from '../evidence/roles/selection-checks'
import { sourceFromSemanticEvidence } from '../evidence/roles/selection-sources'
import { tokenIndex } from '../evidence/token-index'
import { tokensWithin } from '../evidence/token-ranges'
import type { GameplayCapability, GameplayFamily } from '../gameplay/capability-rules'
import { oncePer } from '../language/once-per'
import { ANY_LINE_BREAK, type SourceRange } from '../language/source-text'
import type { CanonicalConcept, CanonicalEvidenceTerms } from './canonical-term'
import { resolveSelectionNumbers } from './selection-operands'

/** One value of each pool makes a bet. */
export interface SemanticPoolCombinationFacts {
  readonly pools: readonly SemanticSelectionPool[]
  readonly kind: 'number' | 'tail' | 'zodiac'
  readonly chooseCount: number
  /** Why the shape fails; empty when it is sound. */
  readonly reasonCodes: readonly string[]
}

export interface SemanticSelectionPool {
  readonly sourceTokenIds: readonly string[]
  readonly sourceValues: readonly string[]
  readonly sourceKind: 'zodiac' | 'number' | 'tail' | 'attribute'
  /**
   * What is played, not what is written: 鼠 in a number play gives 07, 19, 31 and 43, so places
   * here need not match those in sourceValues.
   */
  readonly values: readonly string[]
  readonly take: 1
}

/** 三中三 01.02拖03.04拖05: pools in their order; nothing when the order is not written as pools. */
export function resolveSemanticPoolCombinationFacts(
  evidence: readonly SemanticEvidence[],
  selections: readonly SemanticEvidence[],
  terms: CanonicalEvidenceTerms,
  capability?: GameplayCapability,
): SemanticPoolCombinationFacts | undefined {
  const kind = capability && POOL_KINDS.get(capability.family)
  const drags = terms.filter(({ concept }) => concept === 'grouping.drag-boundary').map((term) => term.sourceRange)
  if (!kind || drags.length === 0) return undefined

  // Without either size this is 0, which no count of stretches can equal, so an order read on from
  // here gets a structure conflict.
  const chooseCount = capability.grouping.chooseCount ?? capability.grouping.fixedGroupSize ?? 0
  const sourceText = writtenText(evidence)
  // Has to come before the pools are read: 二中二 01拖02 03 would otherwise pass as two sound pools,
  // 01 and 02,03.
  if (isBankerDrag({ sourceText, drags, selections, capability, chooseCount })) return undefined

  const readings = stretchesBetween(drags, sourceText.length).flatMap((stretch, place) => {
    const members = tokensWithin(selections, stretch)
    // The last pool has no 拖 behind it and may go on over lines.
    const textToDrag = place < drags.length ? sourceText.slice(members[0]?.start, stretch.end) : ''
    // 三连肖鼠牛拖羊虎: all but one pick are bankers, each of them a pool by itself.
    const areBankers =
      place < drags.length &&
      drags.length === 1 &&
      members.length === chooseCount - 1 &&
      !capability.grouping.dragRequiresOrderedPools
    // With three picks, 鼠牛拖羊马 has 3 - 1 = 2 members before its only mark and becomes the pools 鼠,
    // 牛 and 羊,马.
    const written = areBankers ? members.map((member) => [member]) : [members]
    return written.map((pool) => readPool(pool, kind, textToDrag))
  })
  // An empty stretch leaves no pool, only its reason, so the product below skips it: 01拖拖03 counts
  // 1 × 1 and reports just the missing boundary.
  const pools = readings.flatMap(({ pool }) => pool ?? [])
  // Values of all pools together, so a repeat within one pool shows up as an overlap too.
  const values = pools.flatMap((pool) => pool.values)
  const combinationCount = countPoolCombinations(pools)

  const isOtherGrouping = terms.some(({ concept }) => OTHER_GROUPINGS.has(concept))
  const pricesNumbers = hasSemanticExplicitPerNumberPricingRelation(tokenIndex(evidence).ofKind('介词'))
  const reasonCodes = [
    ...when(readings.length !== chooseCount || isOtherGrouping, STRUCTURE_CONFLICT),
    ...when(pricesNumbers, 'pricing-basis-conflict'),
    ...readings.flatMap(({ reasons }) => reasons),
    ...when(new Set(values).size < values.length, 'banker-drag-overlap'),
    ...when(combinationCount === 0 || combinationCount > MAXIMUM_COMBINATIONS, STRUCTURE_CONFLICT),
  ]
  return { pools, kind, chooseCount, reasonCodes: [...new Set(reasonCodes)] }
}

/** Every combination of one value from each pool, the last pool varying fastest. */
export function generateSemanticPoolCombinations(
  pools: readonly Pick<SemanticSelectionPool, 'values'>[],
): readonly (readonly string[])[] {
  // Counts before building, so an oversized product is never laid out in memory. No pools would
  // count as 1 and yield one empty bet, hence the separate check.
  if (pools.length === 0 || countPoolCombinations(pools) > MAXIMUM_COMBINATIONS) return []
  return pools.reduce<readonly (readonly string[])[]>(
    (combinations, { values }) => combinations.flatMap((chosen) => values.map((value) => [...chosen, value])),
    [[]],
  )
}

const MAXIMUM_COMBINATIONS = 100_000

const countPoolCombinations = (pools: readonly Pick<SemanticSelectionPool, 'values'>[]): number =>
  pools.reduce((count, { values }) => count * values.length, 1)

const POOL_KINDS: ReadonlyMap<GameplayFamily, SemanticPoolCombinationFacts['kind']> = new Map([
  ['number-combination', 'number'],
  ['linked-tail', 'tail'],
  ['linked-zodiac', 'zodiac'],
])

const OTHER_GROUPINGS: ReadonlySet<CanonicalConcept> = new Set([
  'grouping.banker-boundary',
  'grouping.system-combination',
])

export const STRUCTURE_CONFLICT = 'banker-drag-structure-conflict'

/**
 * Gives none or one reason to spread into a list, so the order of the checks is the order of the
 * codes.
 */
export const when = (holds: boolean, reason: string): readonly string[] => (holds ? [reason] : [])

/** Asked for the same tokens under each play. */
const writtenText = oncePer(sourceFromSemanticEvidence)

// What is no pool

interface DraggedOrder {
  readonly sourceText: string
  /**
   * Must be in text order, since each mark is measured from the end of the one before it.
   */
  readonly drags: readonly SourceRange[]
  readonly selections: readonly SemanticEvidence[]
  readonly capability: GameplayCapability
  readonly chooseCount: number
}

/** Whether each 拖 stands between a banker and its drags. */
function isBankerDrag(order: DraggedOrder): boolean {
  const { drags, capability, chooseCount } = order
  const needsPools = capability.grouping.dragRequiresOrderedPools
  // A single mark in a tail or zodiac play goes on to be read as pools.
  if (drags.length === 1) return capability.family === 'number-combination' && !needsPools
  return chooseCount === 2 ? isListOfPairs(order) : chooseCount > 2 && !needsPools && isRowForEachDrag(order)
}

/** 01拖02，03拖04 */
const isListOfPairs = ({ sourceText, drags }: DraggedOrder): boolean =>
  drags.every(({ start }, place) => {
    // The first mark has nothing to be parted from. In 01拖02拖03 no sign stands between the marks,
    // so it is no list of pairs.
    const previous = drags[place - 1]
    return !previous || /[,，、。;；~～\r\n\u2028\u2029]/.test(sourceText.slice(previous.end, start))
  })

/** 鼠牛拖羊 on one line and 马猴拖鸡 on the next: all but one pick are bankers. */
const isRowForEachDrag = ({ sourceText, drags, selections, chooseCount }: DraggedOrder): boolean =>
  drags.every(({ start }, place) => {
    // For 鼠牛拖羊⏎马猴拖鸡 the text between the marks splits into 羊 and 马猴; the second row then starts
    // two characters before its mark and holds 3 - 1 = 2 selections. Two marks on one line leave a
    // single piece, which rules rows out.
    const linesToDrag = sourceText.slice(drags[place - 1]?.end ?? 0, start).split(ANY_LINE_BREAK)
    const lineStart = start - (linesToDrag.at(-1) ?? '').length
    const isFirstOfLine = place === 0 || linesToDrag.length > 1
    return isFirstOfLine && tokensWithin(selections, { start: lineStart, end: start }).length === chooseCount - 1
  })

// Pools

/** What stands before, between and behind the marks. */
const stretchesBetween = (drags: readonly SourceRange[], textEnd: number): readonly SourceRange[] =>
  [...drags, { start: textEnd }].map(({ start }, place) => ({ start: drags[place - 1]?.end ?? 0, end: start }))

interface PoolReading {
  readonly pool?: SemanticSelectionPool
  readonly reasons: readonly string[]
}

function readPool(
  members: readonly SemanticEvidence[],
  kind: SemanticPoolCombinationFacts['kind'],
  textToDrag: string,
): PoolReading {
  if (members.length === 0) return { reasons: ['drag-boundary-missing'] }

  const readings = members.map((member) => readMember(member, kind))
  const values = readings.flatMap((reading) => reading.values)
  const pool: SemanticSelectionPool = {
    sourceTokenIds: members.map(({ id }) => id),
    sourceValues: members.map(({ normalized }) => normalized),
    sourceKind: sourceKindOf(members, kind),
    values,
    take: 1,
  }
  // A pool with reasons is still returned. A member that could not be read adds no values, but its
  // id stays among the sources.
  const reasons = [
    ...when(ANY_LINE_BREAK.test(textToDrag), STRUCTURE_CONFLICT),
    ...readings.flatMap(({ reason }) => reason ?? []),
    ...validateSemanticCoreSelectionGroup(kind, values, 'required'),
  ]
  return { pool, reasons }
}

interface MemberReading {
  readonly values: readonly string[]
  readonly reason?: string
}

/** A sign or an attribute stands for its numbers where numbers are played. */
function readMember(member: SemanticEvidence, kind: SemanticPoolCombinationFacts['kind']): MemberReading {
  if (member.kind === PLAIN_MEMBERS[kind]) return { values: [member.normalized] }
  if (kind !== 'number') return { values: [], reason: STRUCTURE_CONFLICT }

  // A failure leaves no values; if the whole pool ends up empty, the combination count is 0 and a
  // structure conflict follows.
  const numbers = resolveSelectionNumbers(member)
  return numbers.ok ? { values: numbers.expandedValues } : { values: [], reason: 'invalid-number-selection' }
}

const PLAIN_MEMBERS = { number: '号码', tail: '尾数', zodiac: '生肖' } as const

function sourceKindOf(
  members: readonly SemanticEvidence[],
  kind: SemanticPoolCombinationFacts['kind'],
): SemanticSelectionPool['sourceKind'] {
  // Goes by the written kinds, not the play: 鼠 with 01 is mixed and becomes an attribute. An empty
  // list would pass as zodiac, but readPool returns before that.
  if (members.every((member) => member.kind === '生肖')) return 'zodiac'
  if (members.every((member) => member.kind === '号码')) return 'number'
  return kind === 'tail' ? 'tail' : 'attribute'
}
