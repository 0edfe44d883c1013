import { inStretches } from '../../language/lists'
import { normalizeSemanticBoundaryGlyphs } from '../../language/neutral-connectors'
import { oncePerText } from '../../language/once-per'
import {
  INLINE_SPACE,
  isWithin,
  LINE_BREAK_BUT_LONE_CR,
  LINE_BREAK_CHARACTER_BUT_CR,
  matching,
  type SourceRange,
} from '../../language/source-text'
import { hasKnowledge, idsOf, isSelectionToken, type SemanticEvidence, type Tokens } from '../evidence-token'
import { hasToken, tokenIndex } from '../token-index'
import { isBlankNoise, valuesOf } from '../token-questions'
import { placeBeyond, spanOf } from '../token-ranges'
import { type SemanticSelectionGroupReason, validateSemanticCoreSelectionGroup } from './selection-checks'

export const SEMANTIC_SELECTION_GROUP_FACTS_LOGIC_VERSION = 'semantic-selection-group-facts-logic-v7-windows-r1'

export interface SemanticGroupRangeFacts {
  readonly hasDelimiter: boolean
  readonly balanced: boolean
  readonly unmatchedOpening: boolean
  readonly nested: boolean
  /** Each matched pair with its brackets, in the order in which the pairs close. */
  readonly ranges: readonly SourceRange[]
}

/** Selections that are played together. */
export interface SemanticSelectionGroup {
  readonly groupId: string
  readonly selectionTokenIds: readonly string[]
}

export interface SemanticFixedGroupBuild {
  readonly groups: readonly SemanticSelectionGroup[]
  readonly reasonCodes: readonly SemanticFixedGroupReason[]
}

type SemanticFixedGroupReason = 'group-boundary-unresolved' | 'fixed-group-size-mismatch' | SemanticSelectionGroupReason

/** (01 02)各5: brackets that only decorate a list with its own price. */
export function semanticSelectionSurfaceWrapperTokenIds(evidence: Tokens): ReadonlySet<string> {
  const wrappers = new Set<string>()
  if (!hasToken(evidence, '噪声', isOpening)) return wrappers

  for (const [place, opening] of evidence.entries()) {
    if (!isOpening(opening)) continue
    const previous = evidence[placeBeyond(isBlankNoise, evidence, place - 1, -1)]
    if (previous && (isSelectionToken(previous) || isOpening(previous))) continue

    const closing = closingBeforePrice(evidence, place)
    if (closing) wrappers.add(opening.id).add(closing.id)
  }
  return wrappers
}

/** Brackets, and amounts in them, whose grouping must not be passed over. */
export function semanticConflictingSelectionWrapperTokenIds(evidence: Tokens): ReadonlySet<string> {
  const conflicting = new Set<string>()
  if (!hasToken(evidence, '噪声', isOpening)) return conflicting

  const amounts: PlacedToken[] = []
  let lastGameplay = -1
  let open: OpenBracket[] = []

  for (const [place, token] of evidence.entries()) {
    if (token.kind === '金额') amounts.push({ token, place })
    if (token.kind === '玩法') lastGameplay = place
    if (token.kind !== '噪声') continue

    const innermost = open.at(-1)
    if (isOpening(token)) {
      // Those further out were marked when the innermost one was opened.
      if (innermost) conflicting.add(innermost.token.id)
      // (01 02, then (03 04) on the next line: the first may never close, the second is whole.
      if (innermost?.token.line === token.line) conflicting.add(token.id)
      open.push({ token, amountsBefore: amounts.length })
    } else if (innermost && isClosing(token)) {
      open.pop()
      if (conflicting.has(innermost.token.id)) conflicting.add(token.id)

      const first = amounts[innermost.amountsBefore]
      if (!first || first.place > lastGameplay) continue
      const inside = amounts.splice(innermost.amountsBefore)
      // For the pairs around this one, the first amount stands for all of them.
      amounts.push(first)
      const follower = evidence[placeBeyond(isNoiseOrMarker, evidence, place + 1)]
      const priceBehind = follower?.kind === '金额' ? [follower] : []
      for (const { id } of [innermost.token, token, ...inside.map((amount) => amount.token), ...priceBehind]) {
        conflicting.add(id)
      }
    } else if (innermost && amounts.length > innermost.amountsBefore && SENTENCE_OR_LINE_END.test(token.raw)) {
      open = []
    }
  }
  return conflicting
}

/** Where pairs of brackets lie. A "<" or ">" alone on its line is decoration, and so is a "<" that ends the text. */
export const matchedSemanticGroupRanges = oncePerText(groupRangesIn)

function groupRangesIn(sourceText: string): SemanticGroupRangeFacts {
  if (!/[()（）[\]【】<>《》]/.test(sourceText)) return NO_GROUPS
  const text = normalizeSemanticBoundaryGlyphs(sourceText).replace(STRAY_ANGLES, ' ')
  const open: { readonly glyph: string; readonly start: number }[] = []
  const ranges: SourceRange[] = []
  let hasDelimiter = false
  let nested = false

  for (const { 0: glyph, index } of text.matchAll(GROUP_GLYPHS)) {
    hasDelimiter = true
    if (GROUP_PAIRS.has(glyph)) {
      nested ||= open.length > 0
      open.push({ glyph, start: index })
      continue
    }
    const opening = open.pop()
    if (!opening || GROUP_PAIRS.get(opening.glyph) !== glyph) {
      return { hasDelimiter, balanced: false, unmatchedOpening: opening !== undefined, nested, ranges: [] }
    }
    ranges.push({ start: opening.start, end: index + 1 })
  }
  return { hasDelimiter, balanced: open.length === 0, unmatchedOpening: open.length > 0, nested, ranges }
}

const NO_GROUPS = { hasDelimiter: false, balanced: true, unmatchedOpening: false, nested: false, ranges: [] }

/** The brackets that hold one group each; none when any group has another size. */
export function semanticSelectionContainerRanges(
  sourceText: string,
  selections: Tokens,
  groupSize: number,
): readonly SourceRange[] {
  if (selections.length === 0) return []
  const { balanced, nested, ranges } = matchedSemanticGroupRanges(sourceText)
  if (!balanced || nested) return []

  const inOrder = selections.toSorted((a, b) => a.start - b.start)
  const containers = bracketContents(ranges, inOrder)
  const isComplete =
    containers.length * groupSize === selections.length && containers.every(({ tokens }) => tokens.length === groupSize)
  return isComplete ? containers.map(({ range }) => range) : []
}

/** Cuts numbers into groups of the size that the play asks for, and tells where that fails. */
export function fixedGroupsFromNumberTokens(
  sourceText: string,
  numbers: Tokens,
  groupSize: number,
  parentGroupId?: string,
  boundaryEvidence: Tokens = numbers,
): SemanticFixedGroupBuild {
  // The text of one clause, which nobody asks about again.
  const { balanced, ranges } = groupRangesIn(sourceText)
  const hasConflict = !balanced
  const brackets = hasConflict ? [] : bracketContents(ranges, numbers)
  const lists = hasConflict || brackets.length > 0 ? brackets : [{ tokens: numbers }]
  const ordinals = boundaryEvidence.filter((token) =>
    hasKnowledge(token, 'ontology.relation.number-chain-ordinal-connector'),
  )
  const chunks = lists.flatMap(({ tokens }) => chunksOf(tokens, groupSize, sourceText, ordinals))

  const isBounded = !hasConflict && chunks.every((chunk) => chunk.isBounded)
  const isComplete =
    chunks.length > 0 &&
    chunks.length * groupSize === numbers.length &&
    chunks.every(({ tokens }) => tokens.length === groupSize)
  const reasonCodes: readonly SemanticFixedGroupReason[] = [
    ...(isBounded ? [] : ['group-boundary-unresolved' as const]),
    ...(isComplete ? [] : ['fixed-group-size-mismatch' as const]),
    ...validateSemanticCoreSelectionGroup('number', valuesOf(numbers), 'not-applicable'),
    ...chunks.flatMap(({ tokens }) => validateSemanticCoreSelectionGroup('number', valuesOf(tokens), 'required')),
  ]
  return {
    groups: chunks.map(({ tokens }) => selectionGroup(tokens, parentGroupId)),
    reasonCodes: [...new Set(reasonCodes)],
  }
}

export function validateSemanticFixedGroupCount(
  count: number,
  size: number,
): readonly ('selection-insufficient' | 'selection-extra')[] {
  if (count === size) return []
  return count < size ? ['selection-insufficient'] : ['selection-extra']
}

// Wrappers. Here any closing bracket closes any opening one.

const isOpening = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && /^[（([【《]$/.test(raw)

const isClosing = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && /^[）)\]】》]$/.test(raw)

const SENTENCE_OR_LINE_END = /[;；。\n\r\u2028\u2029]/

const isNoiseOrMarker = ({ kind }: SemanticEvidence): boolean => kind === '噪声' || kind === '介词'

const isListPart = (token: SemanticEvidence): boolean =>
  isSelectionToken(token) || (token.kind === '噪声' && /^[\s.,，、]*$/.test(token.raw))

/** (01 02)各5 */
function closingBeforePrice(evidence: Tokens, opening: number): SemanticEvidence | undefined {
  const end = placeBeyond(isListPart, evidence, opening + 1)
  const closing = evidence[end]
  if (!closing || !isClosing(closing) || !evidence.slice(opening + 1, end).some(isSelectionToken)) return undefined

  const markerPlace = placeBeyond(isBlankNoise, evidence, end + 1)
  const marker = evidence[markerPlace]
  const amount = evidence[placeBeyond(isBlankNoise, evidence, markerPlace + 1)]
  const isPriced = marker && marker.kind === '介词' && amount?.kind === '金额'
  return isPriced ? closing : undefined
}

interface PlacedToken {
  readonly token: SemanticEvidence
  readonly place: number
}

interface OpenBracket {
  readonly token: SemanticEvidence
  readonly amountsBefore: number
}

// Group ranges. Here a bracket is closed by its own partner only.

/** Each opening bracket with the one that closes it. */
export const GROUP_PAIRS: ReadonlyMap<string, string> = new Map(
  ['()', '（）', '[]', '【】', '<>', '《》'].map((pair) => [pair.charAt(0), pair.charAt(1)]),
)
const GROUP_GLYPHS = /[()（）[\]【】<>《》]/g

// The bracket comes first: a pattern that looks back from every character is slow on long blanks.
const STRAY_ANGLES = matching('gu')`
  [<>]
  (?<=(?:^|${LINE_BREAK_CHARACTER_BUT_CR})${INLINE_SPACE}*.)
  (?=${INLINE_SPACE}*(?:${LINE_BREAK_BUT_LONE_CR}|$))
  |<(?=\s*$)
`

interface BracketContent {
  readonly range: SourceRange
  readonly tokens: Tokens
}

/** The pairs that hold tokens, each with what it holds. Both lists follow the text, and no pair stands in another. */
function bracketContents(ranges: readonly SourceRange[], tokens: Tokens): readonly BracketContent[] {
  let place = 0
  return ranges.flatMap((range) => {
    const held: SemanticEvidence[] = []
    for (let token = tokens[place]; token && token.start < range.end; token = tokens[place]) {
      if (token.start > range.start) held.push(token)
      place += 1
    }
    return held.length > 0 ? [{ range, tokens: held }] : []
  })
}

// Fixed groups

/** As many numbers as one group takes, or what is left of them. */
interface Chunk {
  readonly tokens: Tokens
  /** Whether the message itself parts it from the numbers before it. */
  readonly isBounded: boolean
}

function chunksOf(numbers: Tokens, groupSize: number, sourceText: string, ordinals: Tokens): readonly Chunk[] {
  const isDivisible = numbers.length % groupSize === 0
  return inStretches(numbers, groupSize).map((tokens, place, chunks) => {
    const previous = chunks[place - 1]
    return { tokens, isBounded: isDivisible && (!previous || areParted([previous, tokens], sourceText, ordinals)) }
  })
}

function areParted(groups: readonly [Tokens, Tokens], sourceText: string, ordinals: Tokens): boolean {
  const [previous, next] = groups
  const gap = sourceText.slice(spanOf(previous).end, spanOf(next).start)
  if (/[\n,，、;；]/.test(gap)) return true
  // 05-17 08-29: so does a blank where marks join their own numbers.
  if (gap.trim() === '' && groups.every((numbers) => areJoinedByMarks(numbers, sourceText))) return true

  // 01一02.03一04 and 01.02一03.04: a stop or 一 parts groups only where their own numbers are joined in another way.
  if (groups.every((numbers) => isOrdinalChain(numbers, ordinals))) return /[.。]/.test(gap)
  const isInside = (ordinal: SemanticEvidence): boolean => groups.some((numbers) => isWithin(ordinal, spanOf(numbers)))
  return /^\s*[一二]\s*$/u.test(gap) && !ordinals.some(isInside)
}

const areJoinedByMarks = (numbers: Tokens, sourceText: string): boolean =>
  numbers.every(({ start }, index) => {
    const previous = numbers[index - 1]
    return !previous || sourceText.slice(previous.end, start).trim() !== ''
  })

const isOrdinalChain = (numbers: Tokens, ordinals: Tokens): boolean =>
  numbers.every((number, index) => {
    const previous = numbers[index - 1]
    const connector = previous && tokenIndex(ordinals).after(previous.end)
    return !previous || (connector !== undefined && connector.end <= number.start)
  })

const selectionGroup = (tokens: Tokens, parentGroupId: string | undefined): SemanticSelectionGroup => {
  const selectionTokenIds = idsOf(tokens)
  const place = { parentGroupId, ...spanOf(tokens), selectionTokenIds }
  return { groupId: `intent-group:${JSON.stringify(place)}`, selectionTokenIds }
}
