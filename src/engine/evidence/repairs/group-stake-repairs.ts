/*
 * Turns bare numbers into amounts where their position shows that they price groups of selections.
 * The entry function needs exactly one play with a fixed group size, then passes the token list
 * through three repairs, one for each way of writing the price. Each repair works on the list the
 * previous one returned, and hands it back unchanged when its layout does not fit. Source offsets
 * link the regular expression matches to the tokens, so the repairs replace tokens without moving
 * them.
 */
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { rangeOf } from '../../language/late-pattern'
import { isBlank, LINE_BREAK_CHARACTER } from '../../language/source-text'
import { isSelectionToken, type SemanticEvidence, type Tokens, withKnowledge } from '../evidence-token'
import { textOutside } from '../finders/number-amount-pair'
import { GROUP_PAIRS } from '../roles/bracket-groups'
import { takesSelection } from '../roles/coverage-diagnostics'
import { isGroupOf } from '../roles/selection-checks'
import { asAmount, withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { isNumber, valuesOf } from '../token-questions'
import { tokensWithin } from '../token-ranges'
import { isBarePrice } from './system-stake-repairs'

/** 三中三 (01.02.03)10 (04.05.06)20: bare numbers that price bracketed groups. Only one play may take groups. */
export function groupStakeRepairs(tokens: Tokens, { sourceText }: Scan): Tokens {
  if (!/[（(【[]/.test(sourceText)) return tokens

  // Plays without a usable group size fall out here, so they do not count as a second play.
  const [play, ...otherPlays] = tokenIndex(tokens)
    .ofKind('玩法')
    .flatMap((token) => groupPlay(token) ?? [])
  if (!play || otherPlays.length > 0) return tokens

  const repairs = [withPriceBehindPlay, withBracketedPrices, withStakesBehindGroups]
  return repairs.reduce((repaired, repair) => repair(repaired, play, sourceText), tokens)
}

/** A play that takes groups of so many selections. */
interface GroupPlay {
  readonly gameplay: SemanticEvidence
  readonly capability: GameplayCapability
  /**
   * At least 2, since groupPlay refuses anything smaller: 3 for 三中三, 2 for 二连肖.
   */
  readonly groupSize: number
}

type Repair = (tokens: Tokens, play: GroupPlay, sourceText: string) => Tokens

function groupPlay(gameplay: SemanticEvidence): GroupPlay | undefined {
  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  const groupSize = capability?.grouping.fixedGroupSize ?? 0
  // A play that resolves to no capability fails the first test too, because undefined is not
  // 'executable'.
  if (capability?.support !== 'executable' || groupSize < 2) return undefined
  return { gameplay, capability, groupSize }
}

const takesNumbers = ({ capability }: GroupPlay): boolean => capability.selection.acceptedKinds.includes('number')

/** Exactly the numbers of one group, each of them once. */
const isNumberGroup = (numbers: Tokens, { groupSize }: GroupPlay): boolean =>
  numbers.length === groupSize && isGroupOf('number', valuesOf(numbers), 'required')

/** （01.02.03）（04.05.06）三中三10: a message of groups, with the play and one price behind them. */
const withPriceBehindPlay: Repair = (tokens, play, sourceText) => {
  const { start, end } = play.gameplay
  const lineLength = sourceText.slice(end).search(LINE_END)
  const behind = tokensWithin(tokens, { start: end, end: end + lineLength })
  // Units are passed over only while looking for a single price; the blank check below still
  // refuses 10元, as 元 is text outside the price.
  const [price, ...others] = behind.filter(({ kind }) => kind !== '噪声' && kind !== '单位')
  if (!price || others.length > 0 || !isBarePrice(price) || !takesNumbers(play)) return tokens
  if (!isBlank(textOutside([price], sourceText, { start: end, end: end + lineLength }))) return tokens

  // The slice begins at 0, so offsets of the matches are also offsets in the whole text.
  const groups = Array.from(sourceText.slice(0, start).matchAll(BRACKETED), (match) => ({
    ...rangeOf(match),
    isClosed: GROUP_PAIRS.get(match[0].charAt(0)) === match[0].at(-1),
  }))
  const isGroup = (group: (typeof groups)[number]): boolean =>
    group.isClosed &&
    isNumberGroup(tokensWithin(tokens, { start: group.start + 1, end: group.end - 1 }).filter(isNumber), play)
  // Everything before the play must be groups and blanks, so a single word such as 好 in front
  // stops the repair.
  if (groups.length < 2 || !isBlank(textOutside(groups, sourceText, { start: 0, end: start }))) return tokens
  if (!groups.every(isGroup)) return tokens

  return withRewritten(
    tokens,
    new Map([[price, withKnowledge(asAmount(price), 'ontology.amount.postfix-sealed-fixed-source')]]),
  )
}

/**
 * The $ alternative matches at the end of the text, so search never returns -1 and the last line
 * needs no special case.
 */
const LINE_END = new RegExp(`${LINE_BREAK_CHARACTER}|$`)
/**
 * Matches innermost, non-empty brackets only. An empty pair is therefore left over as text between
 * groups, which fails the blank check.
 */
const BRACKETED = /[（(【[][^（）()【】[\]]+[）)】\]]/g

/** 三中三 01.02.03（10）04.05.06（20）: either every bracket holds the price of the group before it, or none does. */
const withBracketedPrices: Repair = (tokens, play, sourceText) => {
  const prices = tokens.filter(
    (token) =>
      isNumber(token) &&
      /^\d+(?:\.\d+)?$/.test(token.raw) &&
      /[（(【]/.test(sourceText.charAt(token.start - 1)) &&
      /[）)】]/.test(sourceText.charAt(token.end)),
  )
  const areGroupPrices = prices.every((price, place) => {
    // A group starts behind the closing bracket of the previous price, hence the + 1; the - 1
    // cancels it for the first group, which starts right at the end of the play. In
    // 三中三01.02.03（10）04 the groups start at 3 and 15.
    const start = (prices[place - 1]?.end ?? play.gameplay.end - 1) + 1
    const group = tokensWithin(tokens, { start, end: price.start }).filter(isSelectionToken)
    const isClosed = GROUP_PAIRS.get(sourceText.charAt(price.start - 1)) === sourceText.charAt(price.end)
    return isClosed && decimalValue(price.normalized) > 0 && isGroupOfPlay(play, group)
  })
  // every is true for an empty list, so the length has to be tested as well.
  if (prices.length === 0 || !areGroupPrices) return tokens

  const starts = new Set(prices.map(({ start }) => start))
  const ends = new Set(prices.map(({ end }) => end))
  const isPrice = new Set(prices)
  return withRepairs(tokens, (token) => {
    if (isPrice.has(token)) {
      return asAmount(token, { knowledgeIds: ['ontology.amount.repeated-fixed-group-parenthesized'] })
    }
    const isWrapper =
      token.kind === '噪声' && /^[（(【）)】]$/.test(token.raw) && (starts.has(token.end) || ends.has(token.start))
    return isWrapper ? withKnowledge(token, 'ontology.boundary.amount-wrapper.context-closed') : undefined
  })
}

/**
 * Kind and value together tell selections apart: 鼠 鼠 yields one distinct entry where 二连肖 needs
 * two, and is refused.
 */
const isGroupOfPlay = ({ capability, groupSize }: GroupPlay, group: Tokens): boolean =>
  group.length === groupSize &&
  new Set(group.map(({ kind, normalized }) => `${kind} ${normalized}`)).size === groupSize &&
  group.every((selection) => takesSelection(capability, selection))

/** 三中三 (01.02.03)10 (04.05.06)20 */
const withStakesBehindGroups: Repair = (tokens, play, sourceText) => {
  if (!takesNumbers(play)) return tokens

  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const match of sourceText.matchAll(GROUP_WITH_STAKE)) {
    const written = captured(match, 'stake')
    // The number token must cover exactly the matched digits. One that an earlier repair made an
    // amount is no longer found here.
    const stake = tokenIndex(tokens).on(written).find(isNumber)
    // Written as a negated comparison so that a value that cannot be compared is skipped along
    // with zero. Skipping one match leaves the other groups their stakes, unlike the bracketed
    // prices, which stand or fall together.
    if (match.index < play.gameplay.end || !stake || !(decimalValue(stake.normalized) > 0)) continue
    if (GROUP_PAIRS.get(captured(match, 'opening').text) !== captured(match, 'closing').text) continue

    const { start, end } = captured(match, 'group')
    const group = tokensWithin(tokens, { start, end })
    // Anything but numbers and noise disqualifies the group, so a sign among the numbers is not
    // silently ignored.
    if (!group.every((token) => isNumber(token) || token.kind === '噪声')) continue
    if (!isNumberGroup(group.filter(isNumber), play)) continue
    rewritten.set(stake, withKnowledge(asAmount(stake), 'ontology.amount.sealed-fixed-source-group-stake'))
  }
  return withRewritten(tokens, rewritten)
}

/**
 * The stake must follow the closing bracket directly. The d flag records the offsets of the named
 * parts, which are needed to find their tokens.
 */
const GROUP_WITH_STAKE = /(?<opening>[(（])(?<group>[^()（）]*)(?<closing>[)）])(?<stake>\d+(?:\.\d+)?)/dg
