/*
 * Decides for each line whether its selections, play and price belong together, and returns it
 * closed or still open. A line first loses a trailing play that heads later lines and is checked
 * for several orders; then it gets its governing play, its price, and last its basis, unit and
 * region. Doubt on the way leaves the line open rather than guessed at. The line below matters for
 * two things: a declared count of combinations, and a price that a group of the same play shares
 * upwards.
 */
import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../../evidence/evidence-token'
import { projectSemanticCapabilityTailSelections } from '../../../evidence/roles/selection-checks'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise, isSystemMark } from '../../../evidence/token-questions'
import type { GameplayCapability } from '../../../gameplay/capability-rules'
import { decimalValue } from '../../../gameplay/exact-amounts'
import { executableCapability, resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { sole } from '../../../language/lists'
import { termsOf } from '../../../terms/canonical-term'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import type { ScopePricingBasis } from '../../clause-scope'
import { amountRelationEnd } from '../../facts/clause-primitives'
import { followingUnit, playsMeant } from '../../facts/clause-tokens'
import type { SemanticTerminalPricing } from '../../facts/content-pricing'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { allowsBasis, resolveCapabilityPricingBasis } from '../../facts/pricing-basis'
import { acceptsSelection, isLocallyOwnedPostfixGameplay, isWholeNumberGroup } from '../../facts/selection-rules'
import { explicitGameplayTerminalPricing } from '../../facts/terminal-pricing'
import {
  type BusinessLine,
  gameplaysOf,
  lastBefore,
  positiveAmountsOf,
  selectionsOf,
  sharedParentOf,
} from './business-lines'
import { gameplayForPricing, groupingContextOf, type LineInMessage, localContentPricing } from './governing-gameplay'
import { localBases } from './line-classes'

/** A line whose selections, play and price belong together. */
export interface ClosedLine extends BusinessLine {
  /** On the line, or inherited from before it. */
  readonly gameplay?: SemanticEvidence
  /** 复式 words that belong to the play. */
  readonly groupingContext: Tokens
  /**
   * The amount can lie outside the range of the line, when the price is borrowed from the group
   * below.
   */
  readonly pricing: SemanticTerminalPricing
  /**
   * Without the token that serves as the amount.
   */
  readonly selections: Tokens
  readonly unit?: SemanticEvidence
  readonly region?: SemanticEvidence
}

/** A play that takes groups, inherited by a line, with its 复式 words. */
interface LineOwner {
  readonly gameplay: SemanticEvidence
  readonly grouping: Tokens
}

/** What became of a line: closed, or still open. */
export interface LineOutcome {
  /** Without a heading at its end, which belongs to later lines. */
  readonly line: BusinessLine
  readonly closed?: ClosedLine
  /**
   * Present when the play comes from above and takes fixed groups, whether or not the line closes.
   * A line with several orders gets none.
   */
  readonly owner?: LineOwner
}

export const closeLines = (message: ClauseMessage, lines: readonly BusinessLine[]): readonly LineOutcome[] =>
  lines.map((written, place) => {
    const next = lines[place + 1]
    // The line below is handed over as written, before a heading is cut from its own end.
    return closeLine({ message, line: withoutForwardHeading(written, next, message), next })
  })

/** 01.02各10。三中三: the play is the heading of the next lines, so the line ends with its price. */
function withoutForwardHeading(
  line: BusinessLine,
  next: BusinessLine | undefined,
  message: ClauseMessage,
): BusinessLine {
  const amounts = tokenIndex(line.tokens).ofKind('金额')
  // A heading has an amount before it and neither a selection nor an amount after it. The first
  // comparison is strict: in 01各10特码 the amount touches the play, so the play stays with the line.
  const heading = gameplaysOf(line).find(
    (gameplay) =>
      !isLocallyOwnedPostfixGameplay(gameplay) &&
      amounts.some(({ end }) => end < gameplay.start) &&
      ![...selectionsOf(line), ...amounts].some(({ start }) => start >= gameplay.end),
  )
  const amount = heading && amounts.findLast(({ end }) => end <= heading.start)
  if (!amount) return line

  const group = selectionsOf(line).filter(({ end }) => end <= heading.start)
  // Numbers that form a whole group of the play are what it names, so it is no heading for the
  // lines below.
  const takesGroup = isWholeNumberGroup(executableCapability(heading.normalized), group)
  // If the next line declares how many combinations are generated, the play stays on this line as
  // well.
  const hasDeclaredPool = next?.tokens.some(
    (token) => token.kind === '期数' && hasKnowledge(token, 'ontology.declaration.generated-combination-count'),
  )
  // The cut falls where the relation of the amount ends, and it needs a weak or strong boundary
  // between there and the play. 01 02各10元，特码 is cut; 01 02各10元特码 stays whole and is played as 特码.
  const end = amountRelationEnd(message.sourceText, message.tokens, amount)
  const isParted = lyingWithin(line.tokens, end, heading.start).some(isBoundary)
  if (takesGroup || hasDeclaredPool || !isParted) return line
  // Range and tokens shrink together, so no token lies past the new end. The play remains among
  // the tokens of the message, where the lines below can still find it as their heading.
  return { range: { start: line.range.start, end }, tokens: line.tokens.filter((token) => token.end <= end) }
}

const isBoundary = (token: SemanticEvidence): boolean =>
  isNoise(token) && hasKnowledge(token, 'ontology.boundary.weak', 'ontology.boundary.strong')

function closeLine(at: LineInMessage): LineOutcome {
  const { message, line } = at
  // This has to come first: the steps below assume at most one play on the line.
  if (hasSeveralOrders(line, message)) return { line }

  const gameplay = gameplayForPricing(at)
  const grouping = groupingContextOf(gameplay, at)
  const ownsGroups = executableCapability(gameplay?.normalized)?.grouping.defaultKind === 'fixed-groups'
  const owner = gameplay && ownsGroups && gameplaysOf(line).length === 0 ? { gameplay, grouping } : undefined
  const open: LineOutcome = { line, ...(owner && { owner }) }

  const sibling = forwardFixedSiblingPricing(at)
  const pricing = gameplay ? pricingUnder(gameplay, grouping, sibling, at) : defaultPricing(at)
  if (!pricing) return open
  // The price may be a token that also counts as a selection, like 100 in 二连尾3尾5尾100, and must
  // then leave the list. Ids are compared because the price may have been found among projected
  // tokens.
  const selections = selectionsOf(line).filter(({ id }) => id !== pricing.amount.id)
  const isSystem = grouping.length > 0 || [...(gameplay ? [gameplay] : []), ...line.tokens].some(isSystemMark)
  if (selections.length === 0 || areOrdersOfTheirOwn(selections, gameplay, at)) return open
  if (!isSystem && holdsUnclearGroups(selections, gameplay, at)) return open

  const { amount } = pricing
  const basis = resolveCapabilityPricingBasis(gameplay, selections, pricing.basis, isSystem) ?? pricing.basis
  // A borrowed price has its unit where it stands.
  const unit = followingUnit(message.tokens, amount, line.range.end)
  const regions = tokenIndex(message.tokens).ofKind('彩种')
  // A region on the line wins, the last one if there are several. Otherwise the last one before
  // the line holds, so 香港 on a line of its own still serves 01.02各10元 below it.
  const region = tokenIndex(line.tokens).ofKind('彩种').at(-1) ?? lastBefore(regions, line.range.start)
  const closed: ClosedLine = {
    groupingContext: grouping,
    pricing: { amount, basis },
    selections,
    ...(gameplay && { gameplay }),
    ...(unit && { unit }),
    ...(region && { region }),
    ...line,
  }
  return { closed, ...open }
}

/** Two plays or prices, a banker, or a unit in front that no amount explains. */
function hasSeveralOrders(line: BusinessLine, { terms }: ClauseMessage): boolean {
  const { start, end } = line.range
  // Without selections no unit can count as standing in front, since nothing ends before minus
  // infinity.
  const contentStart = selectionsOf(line)[0]?.start ?? Number.NEGATIVE_INFINITY
  const index = tokenIndex(line.tokens)
  // A unit is explained when an amount ends exactly where it starts. In 元01各10 none does, so the
  // line stays open.
  return (
    gameplaysOf(line).length > 1 ||
    positiveAmountsOf(line).length > 1 ||
    termsOf(lyingWithin(terms, start, end), 'grouping.banker-boundary', 'grouping.drag-boundary').length > 0 ||
    index
      .ofKind('单位')
      .some((unit) => unit.end <= contentStart && !index.endingAt(unit.start).some(({ kind }) => kind === '金额'))
  )
}

/** 三中三01.02.03, then 三中三04.05.06每组10: the price below holds for the same play above it. */
function forwardFixedSiblingPricing({ message, line, next }: LineInMessage): SemanticTerminalPricing | undefined {
  const own = executableCapability(sole(gameplaysOf(line))?.normalized)
  // A line that has an amount, or merely inherits its play, borrows nothing from below.
  if (!next || own?.grouping.defaultKind !== 'fixed-groups' || positiveAmountsOf(line).length > 0) return undefined

  const sibling = resolveSemanticGameplayCapability(gameplaysOf(next)[0]?.normalized)
  // Both lines must mean the same canonical play and hold exactly one group each. 三中三01.02 borrows
  // nothing, having two numbers of three, and neither does 三中三01.02.03 above 三中二04.05.06每组10元,
  // where the plays differ.
  const isSibling =
    sibling?.canonicalGameplay === own.canonicalGameplay &&
    own.grouping.fixedGroupSize === selectionsOf(line).length &&
    sibling.grouping.fixedGroupSize === selectionsOf(next).length &&
    COMMAS_AND_LINE_END.test(message.sourceText.slice(line.range.end, next.range.start))
  const pricing = isSibling ? explicitGameplayTerminalPricing(next.tokens) : undefined
  // A price on another basis stays with the line that it was written on.
  return pricing?.basis === 'per-source-group' ? pricing : undefined
}

/**
 * The lookahead demands a line end somewhere in the gap; the rest admits white space and commas
 * alone. A full stop between the lines therefore keeps the price from being shared.
 */
const COMMAS_AND_LINE_END = /^(?=.*[\n\u2028\u2029])[\s,，、]*$/su

/** By what the play makes of the line, by the sibling below, or by the only amount and its word. */
function pricingUnder(
  gameplay: SemanticEvidence,
  grouping: Tokens,
  sibling: SemanticTerminalPricing | undefined,
  at: LineInMessage,
): SemanticTerminalPricing | undefined {
  const { line } = at
  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  const isInherited = gameplaysOf(line).length === 0
  // An inherited play is put in front with its 复式 words, so that the price is sought as if the
  // play were written on the line.
  const tokens = isInherited ? [...grouping, gameplay, ...line.tokens] : line.tokens
  const pricing = explicitGameplayTerminalPricing(projectSemanticCapabilityTailSelections(tokens, capability))
  // What the line itself says goes before the price of the group below.
  if (pricing ?? sibling) return pricing ?? sibling

  const written = writtenPricing(at)
  if (!written || !capability) return undefined
  // The plain reading of amount and word is the last resort, and only for a play that takes simple
  // lists and allows that basis. A play without a known capability has already given up above.
  const takesList = capability.grouping.allowedKinds.includes('single-selection-list')
  return takesList && allowsBasis(capability, written.basis) ? written : undefined
}

/**
 * With no play to consult, words decide first and the content of the line second.
 */
const defaultPricing = (at: LineInMessage): SemanticTerminalPricing | undefined =>
  writtenPricing(at) ?? localContentPricing(at.line, at.message)

/** The only amount, and what its word says of it. */
function writtenPricing(at: LineInMessage): SemanticTerminalPricing | undefined {
  const amount = localAmount(at.line)
  const basis = localCanonicalBasis(at)
  // Both parts are needed: an amount without a basis gives no price, nor does a basis beside two
  // amounts.
  return amount && basis && { amount, basis }
}

/**
 * Only finiteness is asked, so an amount of zero counts as well.
 */
const localAmount = ({ tokens }: BusinessLine): SemanticEvidence | undefined =>
  sole(
    tokenIndex(tokens)
      .ofKind('金额')
      .filter(({ normalized }) => Number.isFinite(decimalValue(normalized))),
  )

/** 01.02.二十: such an amount is for each number without a word. */
function localCanonicalBasis({ message, line }: LineInMessage): ScopePricingBasis | undefined {
  const amount = localAmount(line)
  const isTerminal = amount !== undefined && hasKnowledge(amount, 'ontology.amount.local-chinese-terminal')
  // Words that name two different bases leave no sole one, just as no words do; in both cases the
  // mark on the amount decides.
  return sole(localBases(line, message)) ?? (isTerminal ? 'per-selection' : undefined)
}

/** 特肖鼠牛各10: every sign is an order, which another layout takes apart. */
function areOrdersOfTheirOwn(selections: Tokens, gameplay: SemanticEvidence | undefined, at: LineInMessage): boolean {
  // Where no play governs, one that the words of the line imply is tested instead.
  const capability = resolveSemanticGameplayCapability(gameplay?.normalized) ?? impliedCapability(at)
  // Alone, 牛虎各10 below 特肖鼠各10 would lose its play.
  const isInheritedSign = capability?.family === 'direct-zodiac' && gameplay !== undefined && !gameplaysOf(at.line)[0]
  // 特肖鼠各10 closes with its single sign, while 特肖鼠牛各10 stays open. One selection that the play does
  // not accept is enough to keep the line together.
  return (
    selections.length > 1 &&
    !isInheritedSign &&
    localCanonicalBasis(at) === 'per-selection' &&
    capability?.grouping.independentSelectionChildrenAllowed === true &&
    selections.every((selection) => acceptsSelection(capability, selection))
  )
}

/** The play that words of the line mean without naming it. */
function impliedCapability({ message, line }: LineInMessage): GameplayCapability | undefined {
  const meant = playsMeant(line.tokens, lyingWithin(message.terms, line.range.start, line.range.end))
  // Several words may mean the same play, which the set counts once. Two different plays imply
  // none.
  return resolveSemanticGameplayCapability(sole([...new Set(meant.map(({ canonicalValue }) => canonicalValue))]))
}

/** More than one group, where nothing parts them or they share a price like the children of one parent. */
function holdsUnclearGroups(
  selections: Tokens,
  gameplay: SemanticEvidence | undefined,
  { message, line }: LineInMessage,
): boolean {
  const { fixedGroupSize } = executableCapability(gameplay?.normalized)?.grouping ?? {}
  // Up to one full group there is nothing to part: 三中三01.02.03 ends here with three numbers, while
  // six go on to the checks below.
  if (!gameplay || !fixedGroupSize || fixedGroupSize >= selections.length) return false
  // 01.02.03，04.05.06 is parted by its comma, but 01.02.03.04.05.06 shows no border and stays
  // open. Clear borders do not suffice where a shared parent is resolved: 二连肖鼠牛/虎兔10元 stays open
  // too.
  return (
    !resolveFixedGroupSeparatorTopology(message.sourceText, selections, fixedGroupSize, line.tokens) ||
    sharedParentOf(line, message)?.state === 'resolved'
  )
}
