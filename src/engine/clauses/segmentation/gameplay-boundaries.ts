import {
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../../evidence/evidence-token'
import { resolveSemanticCapabilityTerminalAmountRelations } from '../../evidence/roles/not-in-amounts'
import { tokenIndex } from '../../evidence/token-index'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { ANY_LINE_BREAK, BLANK, LINE_BREAK_BUT_LONE_CR } from '../../language/source-text'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import type { ClauseBoundaryKind } from '../clause-scope'
import { hasClosedBusinessSide, isAboveDraw } from '../facts/clause-primitives'
import { isStrongMark } from '../facts/clause-tokens'
import { explicitGameplayTerminalPricing } from '../facts/terminal-pricing'

/** Where a segment begins. */
export interface SegmentBoundary {
  readonly start: number
  readonly kind: ClauseBoundaryKind
  /** What parts it from the text before it. */
  readonly tokens: Tokens
}

/** 特码01各10，鼠牛二连肖各5: a boundary for each play but the first; one without tokens tells that nothing parts them. */
export function gameplayBoundaries(message: ClauseMessage): readonly SegmentBoundary[] {
  const gameplays = tokenIndex(message.tokens).ofKind('玩法')
  return gameplays.flatMap((right, place) => {
    const left = gameplays[place - 1]
    if (!left) return []

    const start = gameplays[place - 2]?.end ?? 0
    const end = gameplays[place + 1]?.start ?? message.sourceText.length
    const { tokens, ...boundary } = boundaryBetween({ message, left, right, start, end })
    const isPeriod = tokens.some(({ raw }) => raw.includes('。'))
    return [{ kind: isPeriod ? 'gameplay-switch-period' : 'gameplay-switch-strong-boundary', tokens, ...boundary }]
  })
}

/** Whether some plays of the message cannot be told apart. */
export const gameplayConflict = (boundaries: readonly SegmentBoundary[]): boolean =>
  boundaries.some(({ tokens }) => tokens.length === 0)

/** Two plays that follow one another, and the text up to their neighbours. */
interface GameplaySwitch {
  readonly message: ClauseMessage
  readonly left: SemanticEvidence
  readonly right: SemanticEvidence
  readonly start: number
  readonly end: number
}

type UnnamedBoundary = Omit<SegmentBoundary, 'kind'>

function boundaryBetween(plays: GameplaySwitch): UnnamedBoundary {
  const { message, left, right } = plays
  if (isListHeadingAboveGroups(plays)) return { start: right.start, tokens: [] }
  if (isHeadingAboveOtherPlay(plays)) {
    return { start: right.start, tokens: lyingWithin(message.tokens, left.end, right.start) }
  }
  return boundaryAtSeparators(plays)
}

/** 特码, and 三中三01.02.03各5 on the next line: the upper play has no list, and may be meant for the lower one. */
function isListHeadingAboveGroups({ message, left, right, start }: GameplaySwitch): boolean {
  const above = resolveSemanticGameplayCapability(left.normalized)
  const below = resolveSemanticGameplayCapability(right.normalized)
  if (above?.grouping.defaultKind !== 'single-selection-list' || !below?.grouping.fixedGroupSize) return false
  return (
    above.selection.acceptedKinds.some((kind) => below.selection.acceptedKinds.includes(kind)) &&
    lyingWithin(message.tokens, start, right.start).every(({ kind }) => HEADING_KINDS.has(kind)) &&
    !lyingWithin(message.tokens, left.end, right.start).some(({ kind }) => kind === '彩种') &&
    BLANKS_AND_ONE_LINE_BREAK.test(message.sourceText.slice(left.end, right.start))
  )
}

/** What a heading is made of. */
export const HEADING_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['彩种', '玩法', '噪声'])

const BLANKS_AND_ONE_LINE_BREAK = new RegExp(`^${BLANK}*(?:${LINE_BREAK_BUT_LONE_CR}${BLANK}*)?$`, 'u')

/** 三中三, and 二中二01.02各5 on a line below it. */
const isHeadingAboveOtherPlay = ({ message, left, right }: GameplaySwitch): boolean =>
  left.normalized !== right.normalized &&
  ANY_LINE_BREAK.test(message.sourceText.slice(left.end, right.start)) &&
  lyingWithin(message.tokens, left.end, right.start).every(
    ({ kind, raw }) => kind === '噪声' && SPACE_AND_PUNCTUATION.test(raw),
  )

const SPACE_AND_PUNCTUATION = /^[\s\p{P}]*$/u

/** Strong marks part at the play itself; others where the order of the play begins, which may be before it. */
function boundaryAtSeparators(plays: GameplaySwitch): UnnamedBoundary {
  const { message, left, right } = plays
  const between = lyingWithin(message.tokens, left.end, right.start)
  const separators = between.filter((token) => token.kind === '彩种' || isSeparator(token))
  const partings = separators.flatMap((separator) => partingAt(separator, plays) ?? [])

  const strong = partings.map(({ separator }) => separator).filter(isStrongMark)
  if (strong.length > 0) return { start: right.start, tokens: strong }
  return {
    start: partings.reduce((earliest, { start }) => Math.min(earliest, start), right.start),
    tokens: partings.map(({ separator }) => separator),
  }
}

/** Noise that may part two orders. */
export const isSeparator = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && (isStrongMark(token) || /^[\s,，;；]+$/.test(token.raw))

/** A separator between two orders, and where the later one begins. */
interface Parting {
  readonly separator: SemanticEvidence
  readonly start: number
}

function partingAt(separator: SemanticEvidence, plays: GameplaySwitch): Parting | undefined {
  const { left, right } = plays
  if (separator.raw.includes('。')) return { separator, start: right.start }

  const isRegionSwitch = separator.kind === '彩种' && left.normalized !== right.normalized
  const opening = isRegionSwitch ? { start: separator.start } : openingBehind(separator, plays)
  const isParted =
    isRegionSwitch || isStrongMark(separator) || isGroupOfLeftPlay(plays) || isClosedBefore(separator, plays)
  return isParted && isOrderFrom(opening, plays) ? { separator, start: opening.start } : undefined
}

/** Where the order of the right play begins: at the 平 of its signs, at its first selection, or at itself. */
interface Opening {
  readonly start: number
  readonly prefix?: SemanticEvidence | undefined
}

function openingBehind({ end }: SemanticEvidence, { message, right }: GameplaySwitch): Opening {
  const { sourceText, tokens } = message
  const selection = tokenIndex(tokens).after(end, ...SELECTION_KINDS)
  if (!selection || selection.end > right.start) return { start: right.start }

  const prefix = lyingWithin(tokens, end, selection.start).find(
    (token) =>
      isLinkedPrefix(token) &&
      LIST_MARKS.test(sourceText.slice(end, token.start)) &&
      sourceText.slice(token.end, selection.start).trim() === '',
  )
  return { start: prefix?.start ?? selection.start, prefix }
}

/** 平 in 平鼠牛二连肖. */
const isLinkedPrefix = ({ normalized }: SemanticEvidence): boolean => normalized === 'linked-zodiac-heading-prefix'

const LIST_MARKS = /^[\s,，、]*$/

/** The right play has an order of its own: priced, or a group that it closes. */
function isOrderFrom({ start, prefix }: Opening, { message, right, end }: GameplaySwitch): boolean {
  const { tokens } = message
  return (
    hasClosedBusinessSide(tokens, start, end) ||
    isGroupOf(right, lyingWithin(tokens, start, right.start), (token) => token === prefix) ||
    explicitGameplayTerminalPricing(lyingWithin(tokens, start, end)) !== undefined
  )
}

/** The order of the left play is closed in front of the separator. Its selections may stand before it. */
function isClosedBefore({ start }: SemanticEvidence, { message, left }: GameplaySwitch): boolean {
  const { tokens } = message
  const selection = tokenIndex(tokens).before(left.start, ...SELECTION_KINDS)
  if (hasClosedBusinessSide(tokens, left.start, start)) return true
  if (selection && hasClosedBusinessSide(tokens, selection.start, start)) return true

  // 五不中 01 02 03 04 05 100: where no amount was read, only a number above 49 can be one.
  const order = lyingWithin(tokens, left.start, start)
  return order.some(isAboveDraw) && resolveSemanticCapabilityTerminalAmountRelations(order).length === 1
}

/** 鼠牛二连肖，…: the left play closes the group behind the last price. */
function isGroupOfLeftPlay({ message, left, start }: GameplaySwitch): boolean {
  const before = lyingWithin(message.tokens, start, left.start)
  const priceEnd = before.findLast(({ kind }) => kind === '金额')?.end ?? start
  return isGroupOf(
    left,
    before.filter((token) => token.start >= priceEnd),
    isLinkedPrefix,
  )
}

/** 鼠牛二连肖: as many signs as the play takes, in a plain list. */
function isGroupOf(
  gameplay: SemanticEvidence,
  tokens: Tokens,
  isPrefix: (token: SemanticEvidence) => boolean,
): boolean {
  const { family, grouping } = resolveSemanticGameplayCapability(gameplay.normalized) ?? {}
  if (family !== 'linked-zodiac') return false
  const others = tokens.filter(({ kind }) => kind !== '生肖')
  return (
    tokens.length - others.length === grouping?.fixedGroupSize &&
    others.every((token) => token.kind === '噪声' && (LIST_MARKS.test(token.raw) || isPrefix(token)))
  )
}
