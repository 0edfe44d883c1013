/*
 * Finds several groups of selections under one play and one price, and refuses with a reason code
 * where groups, play or price do not fit together. The tokens are put in order first, because
 * later steps rely on neighbours and on the end of the last selection. Numbers in brackets are
 * tried before linked signs or tails, and a refusal there is final: only no result at all leads on
 * to the linked reading. Groups are cut by looking at the source text between selections, then
 * checked for equal size and repeated members. Results name tokens by id.
 */
import { hasKnowledge, idsOf, type SemanticEvidence } from '../evidence/evidence-token'
import { byStart, tokenIndex } from '../evidence/token-index'
import { areDistinct, isDrawNumber, mayPriceEach } from '../evidence/token-questions'
import { spanOf, tokensWithin } from '../evidence/token-ranges'
import { decimalValue } from '../gameplay/exact-amounts'
import { sole } from '../language/lists'
import { LINE_BREAK_CHARACTER, type SourceRange } from '../language/source-text'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_SHARED_PARENT_SCOPE_VERSION = 'semantic-shared-parent-scope-v6'

export type SharedParentReasonCode =
  | 'shared-parent-target-missing'
  | 'shared-parent-gameplay-conflict'
  | 'shared-parent-heterogeneous-groups'
  | 'shared-parent-amount-conflict'
  | 'shared-parent-amount-missing'

/** Several groups that share one play and one price, or why they cannot be told apart safely. */
type SemanticSharedParent = ResolvedSharedParent | AmbiguousSharedParent

export interface ResolvedSharedParent {
  readonly state: 'resolved'
  /** Absent where the play follows from the size of the groups. */
  readonly gameplayTokenId?: string
  readonly canonicalGameplay: string
  /**
   * Numbers in brackets are priced per selection, linked groups per group.
   */
  readonly pricingBasis: 'per-source-group' | 'per-selection'
  /**
   * May name a number token instead of an amount: in 二连 鼠牛/虎兔 20 the 20 is the price.
   */
  readonly amountTokenId: string
  readonly unitTokenId?: string
  readonly groups: readonly SemanticSharedParentGroup[]
}

export interface AmbiguousSharedParent {
  readonly state: 'ambiguous'
  readonly evidenceTokenIds: readonly string[]
  readonly reasonCode: SharedParentReasonCode
}

export interface SemanticSharedParentGroup {
  readonly selectionTokenIds: readonly string[]
  /**
   * The noise in front of the group, or its ordinal. Empty where neither stands there.
   */
  readonly boundaryTokenIds: readonly string[]
  /**
   * Covers the selections of the group without its boundary tokens.
   */
  readonly sourceRange: SourceRange
}

/** 二连肖 鼠牛/虎兔各10: groups under one price. */
export function detectSharedParentScope(
  sourceText: string,
  evidence: readonly SemanticEvidence[],
): SemanticSharedParent | undefined {
  const ordered = byStart(evidence)
  return detectBracketedNumberSharedParent(sourceText, ordered) ?? detectLinkedSharedParent(sourceText, ordered)
}

/** [05 06] [07 08] 各号10: numbers in brackets, each with the price. */
function detectBracketedNumberSharedParent(
  sourceText: string,
  ordered: readonly SemanticEvidence[],
): SemanticSharedParent | undefined {
  // A single play, sign, attribute or tail anywhere in the clause rules this reading out.
  if (ordered.some(({ kind }) => NO_NUMBER_LIST.has(kind))) return undefined
  const amount = sole(tokenIndex(ordered).ofKind('金额'))
  const marker = sole(ordered.filter(({ kind, raw }) => kind === '介词' && /^(?:各[数号]|[数号]各)$/.test(raw)))
  // The price must stand behind its marker. An amount of zero gives no reading here, whereas
  // linked groups under a play are refused for it.
  if (!amount || !marker || amount.start < marker.end || !isPositive(amount)) return undefined

  // Numbers behind the marker are not part of the groups.
  const numbers = tokenIndex(ordered)
    .ofKind('号码')
    .filter(({ end }) => end <= marker.start)
  const groups = bracketedGroups(sourceText, numbers, marker.start)
  if (!groups) return undefined

  const areNumberGroups = areEqualGroups(groups, groups[0]?.length) && numbers.every(isDrawNumber)
  // Groups of one are refused as well, so [05] [06] 各号10 does not resolve although its groups are
  // equal.
  if (!areNumberGroups || groups[0]?.length === 1) {
    return ambiguous('shared-parent-heterogeneous-groups', [...numbers, amount])
  }
  return resolved(ordered, amount, {
    canonicalGameplay: '号码',
    pricingBasis: 'per-selection',
    groups: groupsBehindNoise(ordered, groups),
  })
}

const NO_NUMBER_LIST: ReadonlySet<SemanticEvidence['kind']> = new Set(['玩法', '生肖', '属性', '尾数'])

/** The numbers by the bracket that closes them; nothing when one is in no bracket or a bracket is empty. */
function bracketedGroups(
  sourceText: string,
  numbers: readonly SemanticEvidence[],
  markerStart: number,
): readonly Group[] | undefined {
  // The text is cut at the marker, so a bracket behind it closes no group.
  const closings = Array.from(sourceText.slice(0, markerStart).matchAll(/[\]】]/g), ({ index }) => index)
  // Without a closing bracket this is 0, the start of the text.
  const behindLast = (closings.at(-1) ?? -1) + 1
  // In [05 06][07 08 各数10 one bracket closes behind 06, and 07 is the first number after it. An
  // opening bracket stands between them, so the start of 各数 serves as the second closing.
  const trailing = numbers.find(({ start }) => start >= behindLast)
  // The price closes a last bracket that nobody closed.
  if (trailing && /[[【]/.test(sourceText.slice(behindLast, trailing.start))) closings.push(markerStart)
  if (closings.length < 2) return undefined

  // Each range runs from just behind the previous closing to this one, the first from the start of
  // the text.
  const groups = closings.map((end, place) => tokensWithin(numbers, { start: (closings[place - 1] ?? -1) + 1, end }))
  // The count catches stray numbers: in [05 06][07 08] 09 the last one falls in no range, four are
  // found out of five, and there is no reading.
  return groups.every(({ length }) => length > 0) && groups.flat().length === numbers.length ? groups : undefined
}

/** Groups of signs or tails, and what says that they belong together. */
interface LinkedGroups {
  readonly ordered: readonly SemanticEvidence[]
  readonly selections: readonly SemanticEvidence[]
  /**
   * Source position behind the last selection. Price words and prices are looked for from here on.
   */
  readonly selectionEnd: number
  readonly groups: readonly Group[]
}

/**
 * Not empty in practice: `childGroups` opens a group with its first member, and `bracketedGroups`
 * gives up on an empty one. Code that takes the span of a group relies on this.
 */
type Group = readonly SemanticEvidence[]

function detectLinkedSharedParent(
  sourceText: string,
  ordered: readonly SemanticEvidence[],
): SemanticSharedParent | undefined {
  const gameplays = tokenIndex(ordered).ofKind('玩法')
  const tailGameplay = gameplays.find(({ normalized }) => /^[二三四五]连尾$/.test(normalized))
  // Tails are considered only under a play named as linked tails; otherwise the signs are grouped.
  const tails = tailGameplay ? distinctTails(ordered) : []
  const selections = tails.length > 0 ? tails : tokenIndex(ordered).ofKind('生肖')
  const groups = childGroups(sourceText, selections)
  // At least two groups are needed, one of them with more than one member. 鼠/牛 is two groups of
  // one and goes no further.
  if (groups.length < 2 || groups.every(({ length }) => length === 1)) {
    // The wide slash does not part groups, so 二连尾 1／2 is one group. The slash still leaves its
    // meaning open, hence a refusal instead of silence.
    const isSlashed = tails.length > 0 && groups.length === 1 && /[/／]/.test(sourceText)
    if (!tailGameplay || !isSlashed) return undefined
    return ambiguous('shared-parent-target-missing', [...tails, tailGameplay])
  }

  // One play that is no linked play ends this reading without a refusal. A clause without a play
  // passes, because `every` holds for an empty list.
  if (!gameplays.every(({ normalized }) => linkedGameplay(normalized))) return undefined
  const [gameplay, ...others] = gameplays
  // Also refuses the same linked play named twice, as it counts tokens and not meanings.
  if (others.length > 0) return ambiguous('shared-parent-gameplay-conflict', [...gameplays, ...selections])
  const linked = { ordered, selections, selectionEnd: selections.at(-1)?.end ?? 0, groups }
  // Without a play the groups can only be signs, since tails are read under a tail play alone.
  // That is why `numberedGroups` may name the play 连肖.
  return gameplay ? groupsUnderGameplay(linked, gameplay) : numberedGroups(linked)
}

/** Two readings of one tail count once. */
function distinctTails(ordered: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  const tails = new Map<string, SemanticEvidence>()
  for (const tail of tokenIndex(ordered).ofKind('尾数')) {
    // Position and value together form the key. The same tail written at another place is kept, so
    // that a repeat within a group is still noticed later.
    const place = `${tail.start} ${tail.end} ${tail.normalized}`
    if (!tails.has(place)) tails.set(place, tail)
  }
  return [...tails.values()]
}

function childGroups(sourceText: string, selections: readonly SemanticEvidence[]): readonly Group[] {
  const groups: SemanticEvidence[][] = []
  let previous: SemanticEvidence | undefined
  for (const selection of selections) {
    const group = groups.at(-1)
    // Compares with the previous selection alone: 鼠牛/虎兔 opens a group at 鼠, adds 牛, opens another
    // at 虎 because of the slash, and adds 兔.
    if (!group || !previous || separatedAsChildGroup(sourceText, previous, selection)) groups.push([selection])
    else group.push(selection)
    previous = selection
  }
  return groups
}

/** 、 and the wide slash part the members of a group, not the groups. */
const separatedAsChildGroup = (sourceText: string, previous: SemanticEvidence, current: SemanticEvidence): boolean =>
  GROUP_SEPARATOR.test(sourceText.slice(previous.end, current.start))

/**
 * One separator anywhere between two selections is enough, whatever else stands there.
 */
const GROUP_SEPARATOR = new RegExp(`${LINE_BREAK_CHARACTER}|[/:：,，]`, 'u')

/** The play that a linked name means, and how many selections make a group. */
function linkedGameplay(name: string): { readonly canonicalGameplay: string; readonly groupSize: number } | undefined {
  // The whole name must match. 二连 has no target and is taken as 二连肖 with groups of 2, while 二连尾
  // keeps its tails.
  const { count = '', target = '肖' } = /^(?<count>[二三四五])连(?<target>[肖尾])?$/.exec(name)?.groups ?? {}
  // The place in the list is the size, so 三 gives 3. A name that is not found gives -1 and thus no
  // play.
  const groupSize = GROUP_SIZES.indexOf(count)
  return groupSize < 0 ? undefined : { canonicalGameplay: `${count}连${target}`, groupSize }
}

/** Each at the place of its value. */
const GROUP_SIZES: readonly (string | undefined)[] = [undefined, undefined, '二', '三', '四', '五']

/** "1. 鼠牛 2. 虎兔 每组10": the size of the numbered groups tells the play. */
function numberedGroups(linked: LinkedGroups): SemanticSharedParent | undefined {
  const { ordered, selections, selectionEnd, groups } = linked
  const size = groups[0]?.length ?? 0
  // Undefined for a size below 2 or above 5, for which there is no linked play.
  const count = GROUP_SIZES[size]
  const amount = sole(tokenIndex(ordered).ofKind('金额'))
  const markers = tokenIndex(ordered)
    .ofKind('介词')
    .filter(({ start }) => start >= selectionEnd)
  // Must come before the refusals below: 各号 prices numbers, so the clause is no shared parent at
  // all, not a doubtful one.
  if (markers.some(isPricePerNumber)) return undefined
  // These cases give no reading instead of a refusal, since without a play little yet says that
  // the signs belong together.
  if (!count || groups.some(({ length }) => length !== size) || !amount || amount.start < selectionEnd) return undefined

  const ordinals = ordered.filter((token) =>
    hasKnowledge(token, 'ontology.annotation.fixed-group-list-ordinal.context-closed'),
  )
  // The marker must lie between the last selection and the amount to speak for that amount.
  const groupPrices = markers.filter(
    (token) =>
      token.end <= amount.start && hasKnowledge(token, 'pricing.per-source-group', 'ontology.pricing.per-source-group'),
  )
  // Asks for one ordinal per group, exactly one price per group and no sign twice within a group.
  // With a plain 各 in place of 每组, the numbered groups are refused.
  if (ordinals.length !== groups.length || groupPrices.length !== 1 || !areEqualGroups(groups, size)) {
    return ambiguous('shared-parent-target-missing', [...selections, amount])
  }
  return resolved(ordered, amount, {
    canonicalGameplay: `${count}连肖`,
    pricingBasis: 'per-source-group',
    groups: groups.map((group) => {
      // Takes the nearest ordinal in front of the group, so the second group gets 2. and not 1.
      const ordinal = tokenIndex(ordinals).before(spanOf(group).start)
      return sharedParentGroup(group, ordinal ? [ordinal] : [])
    }),
  })
}

/** 各号: a price for the numbers behind the signs, not for the groups. */
const isPricePerNumber = (token: SemanticEvidence): boolean => /[数号码]/.test(token.raw) && pricesEachSelection(token)

/** Does this word of relation say that each selection has the price? */
const pricesEachSelection = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.pricing.per-selection') || mayPriceEach(token)

function groupsUnderGameplay(linked: LinkedGroups, gameplay: SemanticEvidence): SemanticSharedParent | undefined {
  const { ordered, selections, selectionEnd, groups } = linked
  const play = linkedGameplay(gameplay.normalized)
  // Satisfies the type checker: `detectLinkedSharedParent` has already matched the name of each
  // play.
  if (!play) return undefined
  // Lists the play first, then the selections, then the amounts that caused the refusal.
  const refused = (code: SharedParentReasonCode, ...amounts: readonly SemanticEvidence[]): AmbiguousSharedParent =>
    ambiguous(code, [gameplay, ...selections, ...amounts])

  // Checked before the price, so a clause with both faults is reported for its groups.
  if (!areEqualGroups(groups, play.groupSize)) return refused('shared-parent-heterogeneous-groups')
  // Counts amounts in the whole clause, including those in front of the groups.
  const amounts = tokenIndex(ordered).ofKind('金额')
  if (amounts.length > 1) return refused('shared-parent-amount-conflict', ...amounts)

  // An amount token anywhere keeps a plain number from being the price. With 金额 10 before the
  // groups and 号码 20 behind them, neither is taken and the amount counts as missing.
  const behind = ordered.filter(({ start }) => start >= selectionEnd)
  // One number behind the groups is their price. Of several, as in 05.18.22, none is.
  const amount = amounts.length > 0 ? behind.find(({ kind }) => kind === '金额') : sole(behind.filter(isPlainNumber))
  if (!amount || !isPositive(amount)) return refused('shared-parent-amount-missing')
  return resolved(ordered, amount, {
    gameplayTokenId: gameplay.id,
    canonicalGameplay: play.canonicalGameplay,
    pricingBasis: 'per-source-group',
    groups: groupsBehindNoise(ordered, groups),
  })
}

/**
 * A raw text of zero passes here and is refused afterwards by `isPositive`.
 */
const isPlainNumber = ({ kind, raw }: SemanticEvidence): boolean => kind === '号码' && decimalValue(raw) >= 0

const isPositive = ({ normalized }: SemanticEvidence): boolean => {
  const value = decimalValue(normalized)
  // The finite check keeps out an endless value, which would pass the comparison with zero.
  return Number.isFinite(value) && value > 0
}

/** Groups of this size, none with a selection twice. */
const areEqualGroups = (groups: readonly Group[], size: number | undefined): boolean =>
  groups.every((group) => group.length === size && areDistinct(group))

function groupsBehindNoise(
  ordered: readonly SemanticEvidence[],
  groups: readonly Group[],
): readonly SemanticSharedParentGroup[] {
  return groups.map((group, place) => {
    // The search starts behind the last member of the previous group, or at the start of the text
    // for the first group.
    const start = groups[place - 1]?.at(-1)?.end ?? 0
    return sharedParentGroup(group, boundaryTokens(ordered, start, spanOf(group).start))
  })
}

/**
 * Keeps noise alone, so a play or another token standing before a group is not reported as its
 * boundary.
 */
const boundaryTokens = (
  ordered: readonly SemanticEvidence[],
  start: number,
  end: number,
): readonly SemanticEvidence[] => tokensWithin(ordered, { start, end }).filter(({ kind }) => kind === '噪声')

const sharedParentGroup = (group: Group, boundary: readonly SemanticEvidence[]): SemanticSharedParentGroup => ({
  selectionTokenIds: idsOf(group),
  boundaryTokenIds: idsOf(boundary),
  sourceRange: spanOf(group),
})

function resolved(
  ordered: readonly SemanticEvidence[],
  amount: SemanticEvidence,
  members: Pick<ResolvedSharedParent, 'gameplayTokenId' | 'canonicalGameplay' | 'pricingBasis' | 'groups'>,
): ResolvedSharedParent {
  // The unit must start exactly where the amount ends. Otherwise the result simply has no unit.
  const unit = tokenIndex(ordered)
    .startingAt(amount.end)
    .find(({ kind }) => kind === '单位')
  return {
    state: 'resolved',
    ...members,
    amountTokenId: amount.id,
    ...(unit && { unitTokenId: unit.id }),
  }
}

/**
 * Keeps the evidence in the order given, which need not be that of the text: with 二连尾 1／2 the
 * tails come before the play.
 */
const ambiguous = (
  reasonCode: SharedParentReasonCode,
  evidence: readonly SemanticEvidence[],
): AmbiguousSharedParent => ({ state: 'ambiguous', evidenceTokenIds: idsOf(evidence), reasonCode })
