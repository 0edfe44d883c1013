import type { GameplayCapability } from '../../gameplay/capability-rules'
import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { countWhile, mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { ONLY_SPACE_OR_PUNCTUATION, type SourceRange, SPACE_BUT_CR_LF } from '../../language/source-text'
import { isLegalNumber } from '../../numbers/draw-numbers'
import {
  APPROVED_ANNOTATION,
  createEvidenceToken,
  hasKnowledge,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { explicitPerSelectionPricingSiblingRanges } from '../finders/selection-ranges'
import { LINKED_ZODIAC_PLAYS } from '../lexicon/gameplay-words'
import { matchAt } from '../lexicon/lexical-preflight'
import { isGroupOf } from '../roles/selection-checks'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { type Captured, captured, capturedIfAny, physicalLayoutLines } from '../scan-text'
import { tokenIndex } from '../token-index'
import { isBlankNoise, isNumberOrAmount, isPositiveAmount, valuesOf } from '../token-questions'
import { tokensWithin } from '../token-ranges'
import { asSelection } from './late-totals-and-tails'

/**
 * 三连肖 above "1. 鼠牛虎" and "2. 兔龙蛇", then 每组10: the numbers of the rows are no selections. Where the price is
 * not proved they stay open, for then they could be.
 */
export function numberedGroupLists(tokens: Tokens, scan: Scan): Tokens {
  if (!MAY_HOLD_ROW.test(scan.sourceText)) return tokens

  // What one play owns ends where the next begins, so no list sees what another one changes.
  const rewritten = playStretches(tokens, scan).flatMap((stretch) => {
    const list = groupList(stretch, tokens, scan)
    return list ? rewrittenTokens(list) : []
  })
  return withRewritten(tokens, new Map(rewritten))
}

type Rewriting = readonly [original: SemanticEvidence, rewritten: SemanticEvidence]

function rewrittenTokens(list: GroupList): readonly Rewriting[] {
  const { rows, follower, ordinalsAreConsecutive } = list
  const fault = ordinalsAreConsecutive ? 'fixed-group-list-unproved-price' : 'fixed-group-list-sequence-conflict'
  const hasSharedPrice = hasSharedListPriceProof(list)
  const rewritten = rows.flatMap((row): readonly Rewriting[] => {
    if (!row.ordinal) return []
    if (!hasSharedPrice && !hasLocalPriceProof(row, list)) return [[row.ordinal, openOrdinal(row.ordinal, fault)]]
    return [[row.ordinal, closedOrdinal(row.ordinal)]]
  })
  // A number behind a list that is complete belongs to the next order.
  return hasSharedPrice && follower?.kind === '金额'
    ? [...rewritten, [follower, createEvidenceToken(asSelection(follower), { knowledgeIds: undefined })]]
    : rewritten
}

// Where a list stands

/** What follows one play, up to the next. */
interface PlayStretch extends SourceRange {
  /** Absent where the message names no play at all. */
  readonly gameplay: SemanticEvidence | undefined
}

function playStretches(tokens: Tokens, { sourceText }: Scan): readonly PlayStretch[] {
  const gameplays = tokenIndex(tokens).ofKind('玩法')
  if (gameplays.length === 0) return [{ gameplay: undefined, start: 0, end: sourceText.length }]
  return mapped(gameplays, (gameplay, place) => ({
    gameplay,
    start: gameplay.end,
    end: gameplays[place + 1]?.start ?? sourceText.length,
  }))
}

/** "1. 鼠牛虎" */
interface NumberedRow extends SourceRange {
  readonly number: Captured
  /** Whether the row may begin with its group: 1.2.3 */
  readonly mayBeGroup: boolean
}

/** Rows stand on lines of their own or, behind a play, one after another. */
function numberedRows(stretch: PlayStretch, scan: Scan): readonly NumberedRow[] {
  const ordinals = stretch.gameplay ? beginningWithin(inlineLayoutOrdinals(scan), stretch) : []
  const candidates =
    ordinals.length >= 2
      ? ordinals.map(({ start }, place) => ({ start, end: ordinals[place + 1]?.start ?? stretch.end }))
      : mapped(beginningWithin(physicalLines(scan), stretch), ({ start, end }) => ({
          start,
          end: Math.min(end, stretch.end),
        }))

  return candidates.flatMap(({ start, end }) => {
    const head = matchAt(scan.sourceText, start, ROW_HEAD)
    if (!head || start + head[0].length > end) return []
    return [
      { start, end, number: captured(head, 'number'), mayBeGroup: /\d/.test(capturedIfAny(head, 'next')?.text ?? '') },
    ]
  })
}

/** Those of some ranges in the order of the text that begin in a stretch. */
const beginningWithin = <Range extends SourceRange>(ranges: readonly Range[], stretch: SourceRange): readonly Range[] =>
  ranges.slice(
    countWhile(ranges, ({ start }) => start < stretch.start),
    countWhile(ranges, ({ start }) => start < stretch.end),
  )

const physicalLines = oncePer(({ sourceText }: Scan) => physicalLayoutLines(sourceText))

const inlineLayoutOrdinals = oncePer(({ sourceText }: Scan) =>
  Array.from(sourceText.matchAll(INLINE_ORDINAL), (match) => captured(match, 'number')),
)

const INLINE_ORDINAL = /(?:^|[\s:：])(?<number>\d{1,3})[.、)]\s+/dg
/** In 1.鼠牛虎 too the number is no selection. 1.01 02 03 may be a group of numbers itself. */
const ROW_HEAD = new RegExp(`${SPACE_BUT_CR_LF}*(?<number>\\d{1,3})[.、)）](?:\\s|(?<next>.))`, 'duy')
/** A list has a second row, which begins behind white space or a colon. */
const MAY_HOLD_ROW = /[\s:：]\d{1,3}[.、)）]/

// What a list holds

interface GroupRow extends NumberedRow {
  /** The token of the row number. */
  readonly ordinal: SemanticEvidence | undefined
  readonly group: Tokens
}

interface GroupList {
  readonly tokens: Tokens
  readonly gameplay: SemanticEvidence | undefined
  readonly capability: GameplayCapability
  readonly rows: readonly GroupRow[]
  readonly ordinalsAreConsecutive: boolean
  readonly end: number
  /** A selection behind the price. */
  readonly follower: SemanticEvidence | undefined
  readonly isFollowed: boolean
}

function groupList(stretch: PlayStretch, tokens: Tokens, scan: Scan): GroupList | undefined {
  const { gameplay } = stretch
  const numbered = numberedRows(stretch, scan)
  const firstRow = numbered[0]
  const lastRow = numbered.at(-1)
  if (!firstRow || !lastRow || firstRow === lastRow) return undefined

  const zodiacs = tokensWithin(tokens, firstRow).filter(({ kind }) => kind === '生肖')
  const capability = resolveSemanticGameplayCapability(
    gameplay?.normalized ?? LINKED_ZODIAC_PLAYS.get(zodiacs.length)?.gameplay,
  )
  if (!capability || !takesFixedGroups(capability)) return undefined

  const { follower, successorStart } = whatFollows(lastRow, stretch, tokens, scan)
  const followerStart = successorStart ?? follower?.start
  const end = Math.min(followerStart ?? stretch.end, stretch.end)
  const rows = numbered.map((row) => groupRow({ ...row, end: Math.min(row.end, end) }, tokens))
  if (!standsAlone(rows, stretch, scan)) return undefined

  const list = {
    tokens,
    gameplay,
    capability,
    rows,
    ordinalsAreConsecutive: rows.every(({ number }, place) => decimalValue(number.text) === place + 1),
    end,
    follower,
    isFollowed: followerStart !== undefined || stretch.end < scan.sourceText.length,
  }
  // 01.02.03.04 and 05.06.07.08 are lists of four: no row is numbered 01 or skips to 05.
  const isNumbered = rows.every(
    ({ mayBeGroup, group, number }) =>
      !mayBeGroup || (list.ordinalsAreConsecutive && !number.text.startsWith('0') && isCompleteGroup(group, list)),
  )
  return isNumbered ? list : undefined
}

const takesFixedGroups = ({ support, grouping, selection }: GameplayCapability): boolean =>
  support === 'executable' &&
  (grouping.fixedGroupSize ?? 0) > 0 &&
  grouping.allowedKinds.includes('fixed-groups') &&
  (selection.acceptedKinds.includes('zodiac') || selection.acceptedKinds.includes('number'))

function groupRow(row: NumberedRow, tokens: Tokens): GroupRow {
  const ordinal = tokenIndex(tokens).on(row.number).find(isNumberOrAmount)
  const group = tokensWithin(tokens, row).filter(
    (token) => (token.kind === '生肖' || token.kind === '号码') && token !== ordinal,
  )
  return { ...row, ordinal, group }
}

/** Nothing but blanks between the rows, and hardly more before them. */
function standsAlone(rows: readonly GroupRow[], stretch: PlayStretch, { sourceText }: Scan): boolean {
  return rows.every(({ start }, place) => {
    const previous = rows[place - 1]
    return previous
      ? sourceText.slice(previous.end, start).trim() === ''
      : /^[\s:：·•・‧]*$/.test(sourceText.slice(stretch.start, start))
  })
}

// What stands behind a list

interface Following {
  readonly follower?: SemanticEvidence | undefined
  /** Where the next priced list begins. */
  readonly successorStart?: number | undefined
}

/** What the first price behind the last row number leaves to other orders. */
function whatFollows(
  lastRow: NumberedRow,
  stretch: PlayStretch,
  tokens: Tokens,
  { sourceText, scanText }: Scan,
): Following {
  const price = tokenIndex(tokens).after(lastRow.number.end, '金额')
  if (!price || price.end > stretch.end) return {}

  const next = tokenIndex(withoutFillers(tokens)).after(price.end)
  const successor = explicitPerSelectionPricingSiblingRanges(scanText).find(
    ({ start }) => start >= price.end && (!next || start < next.end),
  )
  const isFollower = next && mayBeSelection(next) && /[\s,，;；]/.test(sourceText.slice(price.end, next.start))
  return { follower: isFollower ? next : undefined, successorStart: successor?.start }
}

const withoutFillers = oncePer((tokens: Tokens) =>
  tokens.filter(
    ({ kind, coverage }) =>
      kind !== '彩种' && kind !== '单位' && !(kind === '噪声' && coverage?.classification === 'approved-annotation'),
  ),
)

const mayBeSelection = (token: SemanticEvidence): boolean =>
  token.kind === '生肖' ||
  token.kind === '号码' ||
  (token.kind === '金额' &&
    hasKnowledge(token, 'ontology.amount.competing-unpriced-followup') &&
    isLegalNumber(token.raw))

// Which price proves the list

/** One price behind complete groups, and nothing else that could mean business. */
function hasSharedListPriceProof(list: GroupList): boolean {
  const { tokens, rows, ordinalsAreConsecutive, end, isFollowed } = list
  const lastGroupEnd = rows.at(-1)?.group.at(-1)?.end
  if (lastGroupEnd === undefined || !ordinalsAreConsecutive) return false
  if (!rows.every(({ ordinal, group }) => ordinal && isCompleteGroup(group, list))) return false

  const tail = tokensWithin(tokens, { start: lastGroupEnd, end })
  const [amount, ...otherAmounts] = tail.filter(isPositiveAmount)
  if (!amount || otherAmounts.length > 0) return false
  const [marker, ...otherMarkers] = tail.filter((token) => token.kind === '介词' && token.end <= amount.start)
  if (!marker || otherMarkers.length > 0 || !isCompatibleGroupPriceMarker(marker, list)) return false

  const owned = new Set([amount, ...rows.flatMap(({ ordinal, group }) => (ordinal ? [ordinal, ...group] : group))])
  const isOwnOrRelation = (token: SemanticEvidence): boolean => owned.has(token) || BESIDE_SELECTIONS.has(token.kind)
  // 每组30，共90
  const goesOn = isFollowed || tail.some(({ kind }) => kind === '合计')
  const mayEndList = (token: SemanticEvidence): boolean =>
    isBlankNoise(token) || (goesOn && token.start >= amount.end && isApprovedMark(token))
  return (
    tokensWithin(tokens, { start: rows[0]?.start ?? 0, end }).every(
      (token) => isOwnOrRelation(token) || token.kind === '噪声',
    ) && tail.every((token) => isOwnOrRelation(token) || mayEndList(token))
  )
}

const BESIDE_SELECTIONS: ReadonlySet<SemanticEvidenceKind> = new Set(['彩种', '介词', '单位', '合计'])

/** "1. 鼠牛虎每组10": the row has its own price. */
function hasLocalPriceProof({ ordinal, group, end }: GroupRow, list: GroupList): boolean {
  const first = group[0]
  const last = group.at(-1)
  if (!list.gameplay || !list.ordinalsAreConsecutive || !ordinal) return false
  if (!first || !last || !isCompleteGroup(group, list)) return false

  const local = tokensWithin(list.tokens, { start: first.start, end })
  const [amount, ...otherAmounts] = local.filter(({ kind }) => kind === '金额')
  const [marker, ...otherMarkers] = local.filter(({ kind }) => kind === '介词')
  if (!amount || !marker || otherAmounts.length > 0 || otherMarkers.length > 0) return false

  return (
    isPositiveAmount(amount) &&
    isCompatibleGroupPriceMarker(marker, list) &&
    marker.start >= last.end &&
    marker.end <= amount.start &&
    local.every((token) => group.includes(token) || BESIDE_GROUP.has(token.kind) || isApprovedMark(token))
  )
}

const BESIDE_GROUP: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '介词', '单位', '彩种'])

/** As many different selections as the play takes, all of the kind with which the list begins. */
function isCompleteGroup(group: Tokens, { capability, rows }: GroupList): boolean {
  const kind = rows[0]?.group[0]?.kind
  return (
    group.length === capability.grouping.fixedGroupSize &&
    group.every((token) => token.kind === kind) &&
    isGroupOf(kind === '生肖' ? 'zodiac' : 'number', valuesOf(group), 'required')
  )
}

function isCompatibleGroupPriceMarker(marker: SemanticEvidence, { gameplay }: GroupList): boolean {
  if (hasKnowledge(marker, 'ontology.pricing.per-source-group', 'pricing.per-source-group')) return true
  if (!gameplay) return false
  return hasKnowledge(
    marker,
    'ontology.pricing.per-generated-combination',
    'pricing.per-generated-combination',
    // 三连肖 鼠牛虎各10: each group is meant, for a single selection is no bet of this play.
    'ontology.pricing.per-selection',
    'pricing.per-selection',
  )
}

const isApprovedMark = ({ kind, raw, coverage }: SemanticEvidence): boolean =>
  kind === '噪声' && coverage?.classification === 'approved-annotation' && ONLY_SPACE_OR_PUNCTUATION.test(raw)

// The tokens in their new form

/** The number of a row, and marks around it, say nothing of the order. */
const closedOrdinal = (ordinal: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...ordinal,
    kind: '噪声',
    normalized: 'fixed-group-list-ordinal',
    knowledgeIds: ['ontology.annotation.fixed-group-list-ordinal.context-closed'],
    coverage: APPROVED_ANNOTATION,
  })

/** It may be a number of the order. */
const openOrdinal = (
  ordinal: SemanticEvidence,
  fault: 'fixed-group-list-unproved-price' | 'fixed-group-list-sequence-conflict',
): SemanticEvidence =>
  createEvidenceToken({
    ...ordinal,
    kind: '噪声',
    normalized: fault,
    knowledgeIds: [`ontology.annotation.${fault}`],
    coverage: { classification: 'diagnostic-pending', reason: 'unknown-business-surface' },
  })
