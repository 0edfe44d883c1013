import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { areDistinct, isPositiveAmount, isPriceMarker } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import {
  resolveSemanticGameplayCapability,
  validateSemanticCapabilitySelectionCount,
} from '../../../gameplay/gameplay-capabilities'
import { mapped } from '../../../language/lists'
import type { SourceRange } from '../../../language/source-text'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import { isDrawNumber, sole } from '../../facts/clause-primitives'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { gameplayAtomicPhysicalLineRanges } from '../../facts/message-facts'
import { soleSelectionKind } from '../pools/shared-system-pool'

/** Lines that must close on their own, with the play that is written on them. */
export interface LineBlock extends SourceRange {
  readonly gameplay?: SemanticEvidence | undefined
}

/** The end of a block, from the first line on that its heading cannot govern. */
export interface ResidualBlock extends SourceRange {
  /** The heading above. */
  readonly gameplay: SemanticEvidence
}

interface BlockPartition {
  readonly blocks: readonly LineBlock[]
  readonly residuals: readonly ResidualBlock[]
}

/** All lines of business in blocks: a closed line, a heading with the lines below it, or lines above their title. */
export function blockPartition(message: ClauseMessage): BlockPartition | undefined {
  const lines = businessLines(message)
  const blocks: LineBlock[] = []
  const residuals: ResidualBlock[] = []
  for (let place = 0; place < lines.length; ) {
    const found = blockFrom({ message, lines, place })
    if (!found) return undefined

    blocks.push(found.block)
    if (found.residual) residuals.push(found.residual)
    place = found.last + 1
  }
  return blocks.length + residuals.length > 1 ? { blocks, residuals } : undefined
}

interface BlockLine extends SourceRange {
  readonly tokens: readonly SemanticEvidence[]
  readonly gameplays: readonly SemanticEvidence[]
  readonly selections: readonly SemanticEvidence[]
  /** Of any value. */
  readonly amounts: readonly SemanticEvidence[]
}

/** The lines with a play, a selection or an amount. */
function businessLines(message: ClauseMessage): readonly BlockLine[] {
  const lines = mapped(gameplayAtomicPhysicalLineRanges(message), ({ start, end }): BlockLine => {
    const tokens = lyingWithin(message.tokens, start, end)
    return {
      start,
      end,
      tokens,
      gameplays: tokens.filter(({ kind }) => kind === '玩法'),
      selections: tokens.filter(isSelectionToken),
      amounts: tokens.filter(({ kind }) => kind === '金额'),
    }
  })
  return lines.filter(({ gameplays, selections, amounts }) => gameplays.length + selections.length + amounts.length > 0)
}

/** A line of the message, from which the next block is taken. */
interface LinePlace {
  readonly message: ClauseMessage
  readonly lines: readonly BlockLine[]
  readonly place: number
}

interface FoundBlock {
  readonly block: LineBlock
  readonly residual?: ResidualBlock | undefined
  /** The place of its last line. */
  readonly last: number
}

function blockFrom(from: LinePlace): FoundBlock | undefined {
  const { lines, place } = from
  const line = lines[place]
  if (!line) return undefined

  const { start, end, gameplays, selections, amounts } = line
  if (gameplays.length === 0) {
    const isClosed = selections.length > 0 && amounts.length === 1
    return isClosed ? { block: { start, end }, last: place } : undefined
  }
  const gameplay = sole(gameplays)
  if (!gameplay) return undefined
  const isClosed = selections.length > 0 && amounts.some(isPositiveAmount)
  return isClosed ? { block: { start, end, gameplay }, last: place } : blockBelowHeading(from, line, gameplay)
}

/** 三中三 alone on its line, then 01.02.03每组10 and further groups. */
function blockBelowHeading(from: LinePlace, heading: BlockLine, gameplay: SemanticEvidence): FoundBlock | undefined {
  const { message, lines, place } = from
  const [firstSelection] = heading.selections
  if (firstSelection && gameplay.end > firstSelection.start) return undefined

  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  const next = lines.findIndex((line, at) => at > place && !isBelowHeading(from, line, at, capability))
  const below = lines.slice(place + 1, next < 0 ? lines.length : next)
  const foreign = capability ? below.findIndex((line) => isUngovernable(line, message, capability)) : -1
  // The heading needs a line of its own.
  const ownCount = foreign < 0 ? below.length : foreign
  const end = below[ownCount - 1]?.end
  if (end === undefined) return undefined

  const residual = below[ownCount]
  return {
    block: { start: heading.start, end, gameplay },
    residual: residual && { start: residual.start, end: below.at(-1)?.end ?? residual.end, gameplay },
    last: place + below.length,
  }
}

/** Whether a line goes on with the block of a heading. The line before it does, or is the heading. */
function isBelowHeading(
  { message, lines, place }: LinePlace,
  next: BlockLine,
  nextPlace: number,
  capability: GameplayCapability | undefined,
): boolean {
  const heading = lines[place]
  const line = lines[nextPlace - 1]
  if (!heading || !line || next.gameplays.length > 0) return false
  if (line.amounts.length === 0) return true

  // Behind a price, only groups go on: each brings its price, or the heading has told one for all.
  const isClosedGroup = line === heading || line.selections.length > 0
  if (heading.selections.length > 0 || !isClosedGroup || next.selections.length === 0) return false
  if (capability?.support !== 'executable' || !capability.grouping.allowedKinds.includes('fixed-groups')) return false
  if (lyingWithin(message.tokens, line.end, next.end).some(({ kind }) => kind === '彩种')) return false

  const hasGroupPrice = ({ start, end }: BlockLine): boolean =>
    lyingWithin(message.terms, start, end).some(
      ({ concept }) =>
        concept === 'pricing.per-source-group' ||
        (concept === 'pricing.per-selection' && capability.grouping.defaultKind === 'fixed-groups'),
    )
  if (next.amounts.length > 0) return hasGroupPrice(next)
  return line === heading && heading.amounts.some(isPositiveAmount) && hasGroupPrice(heading)
}

/** A line with a price that cannot be an order of the play above it. */
function isUngovernable(line: BlockLine, message: ClauseMessage, capability: GameplayCapability): boolean {
  const { tokens, selections, amounts } = line
  const prices = amounts.filter(isPositiveAmount)
  if (selections.length === 0 || (prices.length === 0 && !tokens.some(isPriceMarker))) return false

  const kind = soleSelectionKind(selections)
  const groups = sourceGroups(line, message, capability)
  return (
    prices.length !== 1 ||
    !kind ||
    !capability.selection.acceptedKinds.includes(kind) ||
    !selections.every((token) => token.kind !== '号码' || isDrawNumber(token)) ||
    !groups?.every(areDistinct) ||
    !hasRightCount(line, groups, capability)
  )
}

/** The groups of a line that holds several; nothing where they cannot be told apart. */
function sourceGroups(
  { selections }: BlockLine,
  { sourceText, tokens }: ClauseMessage,
  { grouping: { fixedGroupSize } }: GameplayCapability,
): readonly (readonly SemanticEvidence[])[] | undefined {
  if (!fixedGroupSize || selections.length <= fixedGroupSize) return [selections]
  return resolveFixedGroupSeparatorTopology(sourceText, selections, fixedGroupSize, tokens)?.groups
}

function hasRightCount(
  { tokens, selections }: BlockLine,
  groups: readonly (readonly SemanticEvidence[])[],
  capability: GameplayCapability,
): boolean {
  const { fixedGroupSize, allowedKinds } = capability.grouping
  const isSystem = tokens.some((token) => hasKnowledge(token, 'grouping.system-combination'))
  const groupingKind = isSystem ? 'system-combination' : 'fixed-groups'
  if (!allowedKinds.includes(groupingKind)) return true

  const areWhole = fixedGroupSize !== undefined && groups.every(({ length }) => length === fixedGroupSize)
  const count = areWhole ? fixedGroupSize : selections.length
  return validateSemanticCapabilitySelectionCount(capability, count, groupingKind).ok
}
