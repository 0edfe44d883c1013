import type { SemanticEvidence, Tokens } from '../../../evidence/evidence-token'
import { isSemanticRoleFreeOpaqueResidual } from '../../../evidence/roles/role-free-residuals'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise, isPending } from '../../../evidence/token-questions'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { mapped, sole } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import { BLANK, LINE_BREAK_BUT_LONE_CR } from '../../../language/source-text'
import { termsOf } from '../../../terms/canonical-term'
import { detectSharedParentScope } from '../../../terms/shared-parent'
import type { ClauseMessage } from '../../clause-message'
import { hasSemanticParagraphBarrier } from '../../facts/clause-tokens'
import { acceptsSelection } from '../../facts/selection-rules'
import {
  type BusinessLine,
  businessLines,
  gameplaysOf,
  isBracketNoise,
  positiveAmountsOf,
  selectionsOf,
} from './business-lines'
import {
  hasLocalRegion,
  hasOnlyWhitespaceBetweenLines,
  isCompatibleNumberPrefixLine,
  isCompatibleNumberPricingHeadingLine,
  isCompatibleNumberPricingOnlyTerminalLine,
  isCompatibleNumberTerminalLine,
  isCompatibleSelectionContinuationLine,
  isCompatibleTailAttributeContinuationLine,
  isLocallyClosableLine,
  isNumberContinuationSurface,
  prefixContinuationLinesAfter,
  runFrom,
  startsWithLocalRegion,
} from './line-classes'

/** Signs that a message with a single priced line is still written line by line. */
export interface PartialClosures {
  readonly hasRegionSeparatedPartialClosure: boolean
  readonly hasTerminalPricedNumberPoolBoundary: boolean
  readonly hasPrefixPricedNumberPoolBoundary: boolean
  readonly closedNumberBesideInterruptedSource: boolean
}

/** Whether the message may be written line by line, and by what signs; nothing when it is not. */
export function entryGate(message: ClauseMessage): PartialClosures | undefined {
  const lines = businessLines(message)
  if (hasLooseBankerOrDrag(message, lines) || lines.some(isListOfOrders)) return undefined

  const closable = lines.filter((line) => isLocallyClosableLine(line, message))
  const only = sole(closable)
  const signs = {
    hasRegionSeparatedPartialClosure: closable.length > 0 && isSeparatedByRegions(lines),
    hasTerminalPricedNumberPoolBoundary: only !== undefined && isPriceOfLinesAbove(only, lines, message),
    hasPrefixPricedNumberPoolBoundary: hasPriceOfLinesBelow(lines, message),
    closedNumberBesideInterruptedSource: only !== undefined && isBesideInterruptedNumbers(only, lines, message),
  }
  const isLineByLine =
    closable.length > 1 ||
    Object.values(signs).includes(true) ||
    (only !== undefined &&
      (hasUnpricedContainerSource(lines, message) || isClosedGameplayThenUnresolvedSibling(only, lines, message)))
  return isLineByLine ? signs : undefined
}

/** 胆 and 拖 count only inside an order that its line completes. */
function hasLooseBankerOrDrag({ terms }: ClauseMessage, lines: readonly BusinessLine[]): boolean {
  const marks = termsOf(terms, 'grouping.banker-boundary', 'grouping.drag-boundary')
  if (marks.length === 0) return false
  const orders = lines.filter(
    (line) => gameplaysOf(line).length > 0 && selectionsOf(line).length > 0 && positiveAmountsOf(line).length > 0,
  )
  return !marks.every(({ sourceRange }) =>
    orders.some(({ range }) => sourceRange.start >= range.start && sourceRange.end <= range.end),
  )
}

/** 红波大数, 特肖鼠牛各10: each selection may be an order of its own, which other layouts know better. */
function isListOfOrders(line: BusinessLine): boolean {
  const selections = selectionsOf(line)
  if (selections.length < 2) return false

  const [gameplay] = gameplaysOf(line)
  if (!gameplay) return selections.every(({ kind }) => kind === '属性')
  const takesSingles = executableCapability(gameplay.normalized)?.grouping.independentSelectionChildrenAllowed
  return takesSingles === true && positiveAmountsOf(line).length > 0
}

/** Every line has a region, at its own start or at the start of the next. */
const isSeparatedByRegions = (lines: readonly BusinessLine[]): boolean =>
  lines.length > 1 && lines.every((line, place) => hasLocalRegion(line) || startsWithLocalRegion(lines[place + 1]))

/** 01.02, then 03.04各10 as the only price. */
function isPriceOfLinesAbove(only: BusinessLine, lines: readonly BusinessLine[], message: ClauseMessage): boolean {
  const above = lines.slice(0, lines.indexOf(only))
  return (
    above.length > 0 &&
    isCompatibleNumberTerminalLine(only, message) &&
    above.every(
      (line) => line.tokens.every(isNumberContinuationSurface) || isCompatibleTailAttributeContinuationLine(line),
    ) &&
    ![...above, only].some(({ tokens }) => tokens.some(isBracketNoise))
  )
}

/** 各10：01.02, or 老澳各10 above 01.02 */
function hasPriceOfLinesBelow(lines: readonly BusinessLine[], message: ClauseMessage): boolean {
  const place = lines.findIndex(
    (line) => isCompatibleNumberPrefixLine(line, message) || isCompatibleNumberPricingHeadingLine(line, message),
  )
  const priced = lines[place]
  return (
    priced !== undefined &&
    (isCompatibleNumberPrefixLine(priced, message) || prefixContinuationLinesAfter(place, lines, message).length > 0)
  )
}

/** 01.02各10, then 03 abc 04: nothing but numbers, and a word that means nothing among those without a price. */
const isBesideInterruptedNumbers = (
  only: BusinessLine,
  lines: readonly BusinessLine[],
  { tokens }: ClauseMessage,
): boolean =>
  lines.every(
    (line) =>
      gameplaysOf(line).length === 0 &&
      !hasLocalRegion(line) &&
      selectionsOf(line).every(({ kind }) => kind === '号码'),
  ) &&
  lines.some(
    (line) =>
      line !== only && line.tokens.some((token) => isPending(token) && isSemanticRoleFreeOpaqueResidual(token, tokens)),
  )

const hasUnpricedContainerSource = (lines: readonly BusinessLine[], message: ClauseMessage): boolean =>
  lines.some(
    (line) =>
      selectionsOf(line).length > 0 && line.tokens.some(isBracketNoise) && !isLocallyClosableLine(line, message),
  )

/** 二连肖鼠牛10, then 虎兔 without a price. */
function isClosedGameplayThenUnresolvedSibling(
  only: BusinessLine,
  lines: readonly BusinessLine[],
  { sourceText }: ClauseMessage,
): boolean {
  const [first, ...others] = lines
  const capability = executableCapability(sole(gameplaysOf(only))?.normalized)
  const siblings = mapped(others, selectionsOf).filter(({ length }) => length > 0)
  if (only !== first || !capability || siblings.length === 0) return false

  const isRefused = (selection: SemanticEvidence): boolean => !acceptsSelection(capability, selection)
  const parts =
    capability.family === 'direct-zodiac' ||
    capability.family === 'linked-zodiac' ||
    (capability.family === 'linked-tail' && siblings.some((selections) => selections.every(isRefused)))
  return (
    parts &&
    others.every(({ range }, place) => SINGLE_LINE_END.test(sourceText.slice(lines[place]?.range.end, range.start)))
  )
}

const SINGLE_LINE_END = new RegExp(`^[。.！!?？;；]?${BLANK}*${LINE_BREAK_BUT_LONE_CR}${BLANK}*$`, 'u')

/** The business lines as orders are written on them: lines under one price become one, headings go. */
export const scopedLines = oncePer((message: ClauseMessage): readonly BusinessLine[] => {
  const lines = businessLines(message)
  const scoped: BusinessLine[] = []
  let hasClosedPrecedingBlock = false
  let place = 0
  for (let line = lines[place]; line; line = lines[place]) {
    const next = lines[place + 1]
    if (next && isPricedOnNextLine(line, next, message)) {
      scoped.push(merged([line, next]))
      place += 2
      continue
    }

    const block = pricedBlock(place, lines, message)
    hasClosedPrecedingBlock ||= block !== undefined
    if (block) scoped.push(merged(block))
    // A loose price before the first order belongs to nothing.
    else if (!isPureHeading(line) && (hasClosedPrecedingBlock || selectionsOf(line).length > 0)) scoped.push(line)
    place += block?.length ?? 1
  }
  return scoped
})

/** Lines that follow one another, with one order on them. */
type Block = readonly [BusinessLine, ...BusinessLine[]]

/** The tokens of the line breaks between the lines stay out. */
function merged(lines: Block): BusinessLine {
  const [first] = lines
  const last = lines.at(-1) ?? first
  if (last === first) return first

  return { range: { start: first.range.start, end: last.range.end }, tokens: tokensOf(lines) }
}

const tokensOf = (lines: readonly BusinessLine[]): Tokens =>
  lines.flatMap(({ tokens }) => tokens).sort((a, b) => a.start - b.start || a.end - b.end)

/** 01.02各, then 10元 */
function isPricedOnNextLine(line: BusinessLine, next: BusinessLine, message: ClauseMessage): boolean {
  return (
    isUnpriced(line) &&
    line.tokens.findLast((token) => !isNoise(token))?.kind === '介词' &&
    tokenIndex(next.tokens).ofKind('金额').length === 1 &&
    next.tokens.every(({ kind }) => kind === '金额' || kind === '单位' || kind === '介词' || kind === '噪声') &&
    hasOnlyWhitespaceBetweenLines(line, next, message)
  )
}

const isUnpriced = (line: BusinessLine): boolean =>
  selectionsOf(line).length > 0 && tokenIndex(line.tokens).ofKind('金额').length === 0

const isPureHeading = (line: BusinessLine): boolean =>
  gameplaysOf(line).length > 0 && selectionsOf(line).length === 0 && tokenIndex(line.tokens).ofKind('金额').length === 0

/** The lines from the place on that one price closes. */
function pricedBlock(place: number, lines: readonly BusinessLine[], message: ClauseMessage): Block | undefined {
  const line = lines[place]
  if (!line) return undefined
  if (isCompatibleNumberPricingHeadingLine(line, message) || isCompatibleNumberPrefixLine(line, message)) {
    const below = prefixContinuationLinesAfter(place, lines, message)
    if (below.length > 0) return [line, ...below]
  }
  if (isLocallyClosableLine(line, message)) return [line]
  return groupsAboveTitle(line, place, lines, message) ?? listAbovePrice(line, place, lines, message)
}

/** 鼠牛, then 虎兔二连肖10: the play takes the groups above it too. */
function groupsAboveTitle(
  line: BusinessLine,
  place: number,
  lines: readonly BusinessLine[],
  message: ClauseMessage,
): Block | undefined {
  if (!isUnpriced(line) || gameplaysOf(line).length > 0) return undefined
  const between = runFrom(place + 1, lines, (next, previous) => goesOnWithGroups(next, previous, message))
  const terminal = lines[place + 1 + between.length]
  if (!terminal || !isLocallyClosableLine(terminal, message)) return undefined

  const [selection] = selectionsOf(terminal)
  const gameplay = sole(gameplaysOf(terminal))
  if (!selection || !gameplay || gameplay.start < selection.end) return undefined
  if (!executableCapability(gameplay.normalized)?.grouping.allowedKinds.includes('fixed-groups')) return undefined
  if (!hasOnlyWhitespaceBetweenLines(between.at(-1) ?? line, terminal, message)) return undefined

  const block: Block = [line, ...between, terminal]
  // Numbers above the first group change nothing, and there may be thousands.
  const groups = block.slice(block.findIndex(({ tokens }) => tokens.some(isSignOrTail)))
  return detectSharedParentScope(message.sourceText, tokensOf(groups))?.state === 'resolved' ? block : undefined
}

const isSignOrTail = ({ kind }: SemanticEvidence): boolean => kind === '生肖' || kind === '尾数'

const goesOnWithGroups = oncePer(
  (line: BusinessLine, previous: BusinessLine, message: ClauseMessage): boolean =>
    isUnpriced(line) && gameplaysOf(line).length === 0 && hasOnlyWhitespaceBetweenLines(previous, line, message),
)

/** 01.02, then 03.04各10 */
function listAbovePrice(
  line: BusinessLine,
  place: number,
  lines: readonly BusinessLine[],
  message: ClauseMessage,
): Block | undefined {
  if (!isCompatibleSelectionContinuationLine(line, { mayNamePlay: true })) return undefined
  const between = runFrom(place + 1, lines, (next, previous) => goesOnWithSelections(next, previous, message))
  const terminal = lines[place + 1 + between.length]
  const list: Block = [line, ...between]
  const isPriced =
    terminal !== undefined &&
    (isCompatibleNumberTerminalLine(terminal, message) ||
      isCompatibleNumberPricingOnlyTerminalLine(terminal, message)) &&
    hasOnlyWhitespaceBetweenLines(between.at(-1) ?? line, terminal, message) &&
    !changesSourceKind(list, terminal, message)
  return isPriced ? [...list, terminal] : undefined
}

const goesOnWithSelections = oncePer(
  (line: BusinessLine, previous: BusinessLine, message: ClauseMessage): boolean =>
    isCompatibleSelectionContinuationLine(line) &&
    !isLocallyClosableLine(line, message) &&
    hasOnlyWhitespaceBetweenLines(previous, line, message),
)

/** 01.02, then 鼠各号10: a sign alone or in a paragraph of its own is another order. */
function changesSourceKind(list: Block, terminal: BusinessLine, { sourceText }: ClauseMessage): boolean {
  const kinds = new Set(list.flatMap(selectionsOf).map(({ kind }) => kind))
  const selections = selectionsOf(terminal)
  const isParted =
    selections.length === 1 ||
    hasSemanticParagraphBarrier(sourceText.slice(list.at(-1)?.range.end, terminal.range.start))
  return isParted && selections.some(({ kind }) => !kinds.has(kind))
}
