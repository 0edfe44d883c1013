import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise, isPending } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { executableCapability, resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { COLON_AT_LINE_END, LINE_END_BUT_CR } from '../../../language/source-text'
import { isPricingTerm } from '../../../terms/canonical-term'
import { type ClauseBuilders, type ClauseMessage, cut, lyingWithin } from '../../clause-message'
import { namedTokens, type SemanticClauseScope } from '../../clause-scope'
import { isDrawNumber } from '../../facts/clause-primitives'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { amountTokens, gameplayTokens, positiveAmounts, selectionTokens } from '../../facts/message-facts'
import { canonicalScopePricingBasis } from '../../facts/selection-rules'
import { isClosedModel } from '../../nested-models'
import { acceptsSelection, type BusinessLine, gameplaysOf, isOneGroup } from '../line-local/business-lines'
import { allowsBasis } from '../line-local/governing-gameplay'
import { termsOf } from '../pools/shared-system-pool'
import { hasPerNumberMarker } from '../splits/segment-flags'
import { isGroupingTerm } from '../splits/segment-handoffs'
import type { IndependentLineBlockLayout } from './priced-line-cuts'

/** A message whose lines are read one after the other. */
interface PricedLineScene {
  readonly layout: IndependentLineBlockLayout
  readonly build: ClauseBuilders
}

/** What a line says when it is read alone. */
export interface BuiltLine {
  readonly line: BusinessLine
  /** The line as a message of its own. */
  readonly local: ClauseMessage
  readonly model: SemanticClauseScope
  /** The play from above under which it was read. */
  readonly localisedGameplay: SemanticEvidence | undefined
  /** 50各10: a number that cannot be drawn, and no play. */
  readonly invalidDefaultNumberSibling: boolean
  /** 01.02各组10: a price for groups, and no play that has one. */
  readonly unsupportedGroupPricingWithoutGameplay: boolean
  /** 01.02.03三中三各号10: the play takes the numbers together, the price counts them one by one. */
  readonly postfixNumberPriceConflict: boolean
  /** Nothing in it is open. */
  readonly locallyClosed: boolean
}

/** Reads a line as a message of its own, under an earlier play where it goes on with that. */
export function buildLine(scene: PricedLineScene, line: BusinessLine, previous: BuiltLine | undefined): BuiltLine {
  const { layout, build } = scene
  const local = cut(layout.message, line.range)
  const hasNoGameplay = gameplayTokens(local).length === 0
  const { contextualGameplay, lent } = hasNoGameplay ? headingAbove(scene, line, local, previous) : NO_HEADING
  const isUnderOnePlay = lent.length > 0 || gameplayTokens(local).length === 1
  const model = isUnderOnePlay
    ? build.internal(cut(layout.message, line.range, { lent }))
    : build.base({ ...local, allowCapabilityAtomicGraph: false })

  const invalidDefaultNumberSibling = hasNoGameplay && lent.length === 0 && selectsImpossibleNumber(local, model)
  const unsupportedGroupPricingWithoutGameplay =
    hasNoGameplay && namesPriceOfGroups(local) && !isPricedByGroup(contextualGameplay)
  return {
    line,
    local,
    model,
    localisedGameplay: lent.at(-1),
    invalidDefaultNumberSibling,
    unsupportedGroupPricingWithoutGameplay,
    postfixNumberPriceConflict: hasPostfixNumberPriceConflict(local),
    locallyClosed:
      !invalidDefaultNumberSibling && !unsupportedGroupPricingWithoutGameplay && isClosedModel(local, model),
  }
}

const selectsImpossibleNumber = ({ tokens }: ClauseMessage, { clauses }: SemanticClauseScope): boolean =>
  namedTokens(
    tokens,
    clauses.flatMap(({ selectionTokenIds }) => selectionTokenIds),
  ).some((token) => token.kind === '号码' && !isDrawNumber(token))

const namesPriceOfGroups = ({ tokens }: ClauseMessage): boolean =>
  tokenIndex(tokens)
    .ofKind('介词')
    .some(({ raw }) => /[组注]/.test(raw))

const isPricedByGroup = (gameplay: SemanticEvidence | undefined): boolean =>
  resolveSemanticGameplayCapability(gameplay?.normalized)?.pricing.allowedBases.includes('per-source-group') ?? false

function hasPostfixNumberPriceConflict(local: ClauseMessage): boolean {
  const [selection] = selectionTokens(local)
  return (
    selection !== undefined &&
    positiveAmounts(local).length > 0 &&
    hasPerNumberMarker(local) &&
    gameplayTokens(local).some(
      ({ start, normalized }) =>
        selection.end <= start && resolveSemanticGameplayCapability(normalized)?.family === 'number-combination',
    )
  )
}

// The play of a line that names none

interface Heading {
  /** The play above that could be meant. */
  readonly contextualGameplay: SemanticEvidence | undefined
  /** That play, behind its 复式, where the line is read under it. */
  readonly lent: readonly SemanticEvidence[]
}

const NO_HEADING: Heading = { contextualGameplay: undefined, lent: [] }

function headingAbove(
  { layout }: PricedLineScene,
  line: BusinessLine,
  local: ClauseMessage,
  previous: BuiltLine | undefined,
): Heading {
  const { message, leadingContextLine } = layout
  const inheritedGameplay = playOfGroupsAbove(message, line, local, previous)
  // It stands nearer than the one above all lines.
  const contextualGameplay = inheritedGameplay ?? (leadingContextLine && gameplaysOf(leadingContextLine)[0])
  const capability = executableCapability(contextualGameplay?.normalized)
  if (!contextualGameplay || !capability) return { contextualGameplay, lent: [] }

  const isPool = isPoolUnderTitle(message, line, contextualGameplay, capability)
  const systemMode = isPool ? leadingSystemMode(layout) : undefined
  const isLocalised =
    systemMode !== undefined ||
    inheritedGameplay !== undefined ||
    isFirstUnderTitle(message, line, contextualGameplay, capability) ||
    (capability.family === 'linked-zodiac' && tokenIndex(local.tokens).ofKind('生肖').length > 0)
  const lent = systemMode ? [systemMode, contextualGameplay] : [contextualGameplay]
  return { contextualGameplay, lent: isLocalised ? lent : [] }
}

/** 三中三, and 05.11.17.23各5 on the next line: the title rules what stands up to its first price, be it too much or too little. */
function isFirstUnderTitle(
  { tokens }: ClauseMessage,
  { range }: BusinessLine,
  gameplay: SemanticEvidence,
  capability: GameplayCapability,
): boolean {
  const hasPriceBetween = lyingWithin(tokens, gameplay.end, range.start).some(({ kind }) => kind === '金额')
  return (
    capability.grouping.fixedGroupSize !== undefined &&
    !hasPriceBetween &&
    holdsOnlySelectionsOf(capability, lyingWithin(tokens, gameplay.end, range.end))
  )
}

const holdsOnlySelectionsOf = (capability: GameplayCapability, tokens: readonly SemanticEvidence[]): boolean =>
  tokens.filter(isSelectionToken).every((selection) => acceptsSelection(capability, selection))

/** 三中三复式, and 05.11.17.23各5 on the next line: since the title all that was selected may be played in groups. */
function isPoolUnderTitle(
  { tokens }: ClauseMessage,
  { range }: BusinessLine,
  gameplay: SemanticEvidence,
  capability: GameplayCapability,
): boolean {
  const { fixedGroupSize } = capability.grouping
  const pool = lyingWithin(tokens, range.start, range.end).filter(isSelectionToken)
  return (
    fixedGroupSize !== undefined &&
    pool.length >= fixedGroupSize &&
    holdsOnlySelectionsOf(capability, lyingWithin(tokens, gameplay.end, range.end))
  )
}

/** 三中三复式 alone on the first line: its 复式. */
function leadingSystemMode({ leadingContextLine }: IndependentLineBlockLayout): SemanticEvidence | undefined {
  const [gameplay] = leadingContextLine ? gameplaysOf(leadingContextLine) : []
  const { grouping } = resolveSemanticGameplayCapability(gameplay?.normalized) ?? {}
  return grouping?.allowedKinds.includes('system-combination')
    ? leadingContextLine?.tokens.find((token) => isNoise(token) && hasKnowledge(token, 'grouping.system-combination'))
    : undefined
}

/** 三中三01.02.03每组10, then 04.05.06每组20: the last play before the line, where the line is one more of its groups. */
function playOfGroupsAbove(
  message: ClauseMessage,
  { range }: BusinessLine,
  local: ClauseMessage,
  previous: BuiltLine | undefined,
): SemanticEvidence | undefined {
  const gameplay = tokenIndex(message.tokens).before(range.start, '玩法')
  const capability = executableCapability(gameplay?.normalized)
  if (!capability?.grouping.allowedKinds.includes('fixed-groups')) return undefined

  const price = tokenIndex(message.tokens).before(range.start, '金额')
  const sincePrice = price && message.sourceText.slice(price.end, range.start)
  const isPricedGroupBelow = (): boolean =>
    capability.family === 'number-combination' &&
    sincePrice !== undefined &&
    !previous?.postfixNumberPriceConflict &&
    selectionTokens(local).every(({ kind }) => kind === '号码') &&
    local.terms.filter(isPricingTerm).every(({ canonicalValue }) => {
      const basis = canonicalScopePricingBasis(canonicalValue)
      return !basis || allowsBasis(capability, basis)
    }) &&
    LINE_END_BUT_CR.test(sincePrice) &&
    !/[。；;]/.test(sincePrice)

  const goesOn =
    termsOf(local.terms, 'pricing.per-source-group').length > 0 ||
    local.tokens.some((token) => hasKnowledge(token, 'ontology.amount.fixed-zodiac-terminal-bare')) ||
    isUnpricedRunOfGroups(local, capability.grouping) ||
    isPricedGroupBelow() ||
    (price !== undefined && gameplay !== undefined && gameplay.end <= price.start && isOneMoreGroup(local, capability))
  const isClosedTitle = sincePrice !== undefined && goesOn && COLON_AT_LINE_END.test(sincePrice)
  return goesOn && !isClosedTitle ? gameplay : undefined
}

/** 三中三01.02.03各10，04.05.06各20: a comma parts the groups of a play no more than the end of a line does. */
const isOneMoreGroup = (local: ClauseMessage, capability: GameplayCapability): boolean =>
  mayGoOn(local) && isOneGroup(capability, selectionTokens(local))

/** No region opens the line, and no 每个号 counts its numbers. */
function mayGoOn(local: ClauseMessage): boolean {
  const [first] = selectionTokens(local)
  const opensWithRegion = first && tokenIndex(local.tokens).before(first.start, '彩种') !== undefined
  return !opensWithRegion && !hasPerNumberMarker(local)
}

/** 鼠牛 虎兔: groups that wait for a price further down. */
function isUnpricedRunOfGroups(
  local: ClauseMessage,
  { defaultKind, fixedGroupSize }: GameplayCapability['grouping'],
): boolean {
  if (defaultKind !== 'fixed-groups' || !fixedGroupSize || amountTokens(local).length > 0) return false
  if (tokenIndex(local.tokens).ofKind('彩种').length > 0 || local.terms.some(isGroupingTerm)) return false

  const { sourceText, tokens } = local
  const run = resolveFixedGroupSeparatorTopology(sourceText, selectionTokens(local), fixedGroupSize, tokens)
  return run !== undefined && run.groups.length > 1
}

// A line that is two

/** 20元特码01各10 behind a closed line: the price in front belongs to nothing, so it must not spoil the order. */
export function isolateUnownedPriceBeforeHeading(
  { tokens, terms }: ClauseMessage,
  line: BusinessLine,
): readonly [price: BusinessLine, order: BusinessLine] | undefined {
  const { start, end } = line.range
  const [heading] = gameplaysOf(line)
  if (!heading) return undefined

  const before = lyingWithin(tokens, start, heading.start)
  const isLonePrice =
    before.some(({ kind }) => kind === '金额') &&
    before.every((token) => token.kind === '金额' || token.kind === '单位' || (isNoise(token) && !isPending(token))) &&
    !lyingWithin(terms, start, heading.start).some((term) => isPricingTerm(term) || isGroupingTerm(term))
  if (!isLonePrice) return undefined
  return [
    { range: { start, end: heading.start }, tokens: before },
    { range: { start: heading.start, end }, tokens: lyingWithin(tokens, heading.start, end) },
  ]
}
