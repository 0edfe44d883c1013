import { lyingWithin } from '../../clauses/clause-message'
import {
  isPlay,
  mayTake,
  type RulingPlay,
  reachOf,
  type ScannedText,
  takesGroups,
} from '../../clauses/layouts/ruling-play'
import { isLikeStake } from '../../clauses/passes/doubts/doubt'
import { isPairConnector } from '../../clauses/passes/doubts/number-pairs'
import { isSaidOfAll } from '../../clauses/passes/plays-said-of-all'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { declaredTotal, UNIT_TEXT } from '../../evidence/lexicon/written-amounts'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../evidence/token-index'
import { isAmount, isNumber, isPlayOfItsOwn, isSystemMark, isTailAttribute } from '../../evidence/token-questions'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { DRAW_SAID } from '../../language/draws'
import { oncePer } from '../../language/once-per'
import { hasSemanticPotentialOpaqueBusinessRole, opensOrderBeforeColon } from '../../language/residual-business-roles'
import type { SourceRange } from '../../language/source-text'
import type { RuledFromAbove } from '../../readings/message-pipeline'
import {
  areSignsBehindPrice,
  closesOrder,
  endWithDraws,
  isPricedInFront,
  isWhole,
  isWhollyTaken,
  listOf,
  PARTING,
  type Piece,
  partingIn,
} from './priced-pieces'

/** An order beside others, with what it has from them. */
export interface SeparateOrder extends SourceRange, RuledFromAbove {
  /** What belongs to others: the 新澳100 of 平特鸡 新澳100 香港50. */
  readonly without?: SourceRange
}

type Standing = Pick<SeparateOrder, 'title' | 'isPlayInDoubt'>

/** A piece, and what stands above it. */
interface Neighbour {
  readonly piece: Piece
  readonly previous: Piece
  /** What is played, without price and draw, and how it begins. */
  readonly list: Piece
  readonly first: SemanticEvidence
  readonly second: SemanticEvidence | undefined
  /** What is written between the two. */
  readonly gap: string
  /** The last play above, and nothing where it may no longer count. */
  readonly above: RulingPlay | undefined
  readonly play: RulingPlay | undefined
  readonly scanned: ScannedText
}

interface UnderPlay extends Neighbour {
  readonly play: RulingPlay
}

/** Whether a piece is an order of its own, or only a part of the one above; nothing where other rules have to tell. */
type Verdict = Standing | 'is a part' | undefined

const ALONE: Standing = {}
const IN_DOUBT: Standing = { isPlayInDoubt: true }

/** Nothing where the piece is a part of the order above it. */
export function standingOf(
  piece: Piece,
  previous: Piece,
  above: RulingPlay | undefined,
  scanned: ScannedText,
): Standing | undefined {
  const list = listOf(piece)
  const [first, second] = list
  const gap = scanned.text.slice(previous.at(-1)?.end, piece[0]?.start)
  if (!first || !piece.some(isSelectionToken)) {
    // 特码各10 below 三中三 and its rows: the list is missing.
    return first && isPlay(first) && isWhole(previous) && PARTING.test(gap) ? ALONE : undefined
  }
  const play = above?.isLeft && !(PARTING.test(gap) && isResumed(above, list, scanned)) ? undefined : above
  const at = { piece, previous, list, first, second, gap, above, play, scanned }
  const verdict = firstVerdict(RULES, at) ?? (play && firstVerdict(RULES_UNDER_PLAY, { ...at, play }))
  if (play?.isInDoubt && verdict !== ALONE && !list.some(isPlay)) return IN_DOUBT
  return verdict === 'is a part' ? undefined : verdict
}

function firstVerdict<At>(rules: readonly ((at: At) => Verdict)[], at: At): Verdict {
  for (const rule of rules) {
    const verdict = rule(at)
    if (verdict) return verdict
  }
  return undefined
}

/** The first that can tell decides. */
const RULES: readonly ((at: Neighbour) => Verdict)[] = [
  // The 虎 of 05 17各10虎，06 18各10: is it played, too?
  ({ piece, gap }) => (areSignsBehindPrice(piece, gap) ? IN_DOUBT : undefined),
  // 05 17各 above 10，08 19各40: the 10 may be its stake.
  ({ previous, first }) => (previous.at(-1)?.kind === '介词' && isLikeStake(first) ? IN_DOUBT : undefined),
  behindDrawOfEither,
  underOwnDraw,
  behindUnreadWord,
  besideLooseNumber,
  withPlay,
  belowOtherHeading,
  belowPriceOfRows,
  besideNumberAndPrice,
  belowUnknownPlay,
  withoutPlayAbove,
]

/** The same for a piece below a play that is more than 特码. */
const RULES_UNDER_PLAY: readonly ((at: UnderPlay) => Verdict)[] = [
  // 41 100 below 05 17 28各10 and 三中三50: that play has lost its list.
  ({ previous, list, play }) => (previous.some(isSelectionToken) || mayTake(play.title, list) ? undefined : ALONE),
  belowPlayBehindList,
  belowPairWithoutPrice,
  inNumberTable,
  withPriceInFront,
  withoutPrice,
  withPriceOfNumbers,
  ofTails,
  withinReach,
]

/** 平特鸡50，香港，平特狗50, 01各10老澳，香港 above 02各5: whose draw is it? */
function behindDrawOfEither({ previous, gap, scanned: { text, evidence } }: Neighbour): Verdict {
  const [draw, before] = previous.toReversed()
  if (draw?.kind !== '彩种') return undefined
  const parting = partingIn(text.slice(before?.end, draw.start))
  const mayHead = parting === partingIn(gap) && !endWithDraws(draw, evidence)
  return parting > 0 && (before?.kind === '彩种' || mayHead) ? 'is a part' : undefined
}

/**
 * 新澳平特鸡100，香港鸡100: is the same played there? But 香港鸡狗各10 and 香港05 17各10 name more, or price numbers. A play that heads its
 * lines or stands in front of the first draw rules the rows of each.
 */
function underOwnDraw({ piece, previous, list, first, gap, play, scanned }: Neighbour): Verdict {
  if (piece[0]?.kind !== '彩种') return undefined
  if (!play || list.some(isPlay)) return ALONE
  const [shapeAbove = '', shape = ''] = [previous, piece].map((part) =>
    part.map((token) => (isSelectionToken(token) ? token.kind : /^[各每]/u.test(token.raw) ? token.raw : '')).join(''),
  )
  const isUsual = /^(?:[特平号]码|特肖)$/u.test(play.title.normalized)
  const headsDraws = DRAW_NEXT.test(scanned.text.slice(play.title.end, first.start))
  // 新澳11 22 33各10 below 香港, 三中三 and 05 06 07=50 prices numbers.
  const isPricedAlike = !takesGroups(play.title) || /[各每]/u.test(shapeAbove) === /[各每]/u.test(shape)
  const isRuled = headsDraws || (play.isHeading && isPricedAlike)
  const mayRule = isRuled && isWhole(piece) && !(isUsual && gap.includes('\n\n'))
  const reach = mayRule ? reachOf({ ...play, end: first.start }, list, scanned) : 'has ended'
  if (reach !== 'has ended') return reach === 'rules' ? { title: titleOf(play, piece) } : IN_DOUBT
  return !isUsual && shapeAbove === shape && mayTake(play.title, list) ? IN_DOUBT : ALONE
}

const DRAW_NEXT = new RegExp(`^[\\s:：]{0,4}${DRAW_SAID}`, 'u')

/**
 * 五不中01 02 03 04 05 50 老新 and a word: what nobody can read may belong to either. The 20块 of 三中三05.17.29，20块平特猪 is
 * for either, too.
 */
function behindUnreadWord({ previous, gap, scanned: { text } }: Neighbour): Verdict {
  const end = previous.at(-1)?.end ?? 0
  const mayLead = isPricedInFront(previous) || PRICE_BEHIND_COMMA.test(text.slice(Math.max(0, end - 12), end))
  const words = mayLead ? gap : gap.replace(ORDER_END, '')
  const isUnread = !/平特$/.test(gap) && !PARTING.test(gap) && hasSemanticPotentialOpaqueBusinessRole(words.trim())
  return isUnread ? 'is a part' : undefined
}

const PRICE_BEHIND_COMMA = /[,，]\s*\d+$/u
/** The o of 各2o 平特鼠100 may be a zero. */
export const ORDER_END = new RegExp(`^(?:${UNIT_TEXT}|[a-z]+(?=\\s))?[)）=]?`, 'iu')

/** 三连肖复式 鼠牛虎43 兔各10: the 43 may stand in the middle of the list. 2个20: nobody knows whether the 2 is played. */
function besideLooseNumber({ first, scanned: { text } }: Neighbour): Verdict {
  const isLoose =
    NUMBER_IN_SYSTEM.test(text.slice(Math.max(0, first.start - 60), first.start)) || COUNT.test(text.slice(first.start))
  return isLoose ? 'is a part' : undefined
}

const NUMBER_IN_SYSTEM = /复式[\s:：]*[^\d\s]+\s?[1-4][1-46-9]\s*$/u
const COUNT = /^[1-9]个\s?\d/u
/** 复式 above 三中三 11 22 33 44各10 and 二中二 11 22 33各20 */
const POOLS_BELOW = /^\s*复[式试][:：]?\s*\n/u

/** A piece that names its play is an order of its own, unless the play is said of those above, too. */
function withPlay({ piece, previous, list, first, second, gap, play, scanned }: Neighbour): Verdict {
  const title = list.findLast(isPlay)
  if (!title) return undefined
  // 13-34 above 20-13 and 二中二各20: the first may be a group as well.
  const connector = previous.find(isPairConnector)
  const isGroup = connector && scanned.text.slice(first.end, second?.start) === connector.raw
  // 虎50 兔50 都是平特 speaks of them all. But below 二中二 and its list, the 三中三 of 复式05 17 29 is for that row.
  const isSaid =
    !(play && lyingWithin(scanned.evidence, first.start, title.start).some(isSystemMark)) &&
    title === piece.at(-1) &&
    mayTake(title, listOf(previous)) &&
    title === list.find(isPlay) &&
    piece.some(isAmount) &&
    (isSaidOfAll(title, scanned.text) ||
      (!previous.some(isPlay) && (piece.find(isAmount)?.line !== title.line || !/[\n。；;]/u.test(gap))) ||
      !closesOrder(title, scanned))
  if ((title.raw || play?.title.raw) === '' || isGroup || isSaid) return 'is a part'
  return takesGroups(title) && POOLS_BELOW.test(scanned.text) ? { title: '复式' } : ALONE
}

/**
 * 狗100 below 平特, 鸡100 and 特码05各10: does it go back to the heading? But 特肖：牛50 heads the 羊50 on its line and below, and
 * 牛羊20 below 二连肖鸡狗20 is the next pair.
 */
function belowOtherHeading({ piece, first, above, scanned: { text } }: Neighbour): Verdict {
  if (!above?.heading || above.heading.normalized === above.title.normalized) return undefined
  const isHeaded = takesGroups(above.title) || /^[:：]/.test(text.slice(above.title.end))
  const isRuled = above.title.line === first.line || (isHeaded && isWhollyTaken(above.title, piece))
  return first.kind === '生肖' && !isRuled && isWhollyTaken(above.heading, piece) ? IN_DOUBT : undefined
}

/** 三中三每组5元 above 01-13-25 and 04-16-52: the rows have their price, so the 52 is a slip. */
function belowPriceOfRows({ piece, previous, play, scanned }: Neighbour): Verdict {
  const priced = play?.isPricedInFront ? play.list : previous
  return isPricedInFront(priced) && isJoinedAlike(priced, piece, scanned) ? IN_DOUBT : undefined
}

/** 04-52 below 01-13: the mark before the price is the one that joins the selections above. */
function isJoinedAlike(above: Piece, piece: Piece, { text }: ScannedText): boolean {
  const markBefore = (list: Piece, place: number): string =>
    text.slice(list.slice(0, place).findLast(isSelectionToken)?.end, list[place]?.start)
  const mark = markBefore(above, above.length - 1)
  return /^[-.。/、，,]$/u.test(mark) && mark === markBefore(piece, piece.findIndex(isAmount))
}

/** 19 20 and 33 100 are numbers and prices only beside each other. */
function besideNumberAndPrice({ piece, previous }: Neighbour): Verdict {
  const isBare = (part: Piece): boolean => part.some(({ kind, raw }) => kind === '介词' && raw.trim() === '')
  return isBare(previous) && isBare(piece) ? 'is a part' : undefined
}

/** 二全中 above 05 17各20 and 08 19各20, 三全中05 17 29各10 above 08 19 31各20, 连肖 兔蛇各10 above 鸡牛各100. But the 17 below is no such group, nor has 08 19 31各号20 the price of one. */
function belowUnknownPlay({ piece, list, first, above, scanned: { evidence } }: Neighbour): Verdict {
  const heading = unknownPlaysIn(evidence).findLast(({ end }) => end <= first.start)
  if (!heading || (above && above.title.start > heading.start) || hasSemanticExplicitPerNumberPricingRelation(piece))
    return undefined
  const ownLine = tokenIndex(evidence).onLine(heading.line)
  const ownPrice = ownLine.find((token) => token.start > heading.start && isAmount(token))
  const selected = list.find(isSelectionToken)?.kind
  const isAlike = ({ kind }: SemanticEvidence): boolean => kind === selected
  const ownList = ownLine.filter((token) => isAlike(token) && token.start < (ownPrice?.start ?? 0))
  const size =
    ownList.length ||
    tokenIndex(evidence)
      .onLine(heading.line + 1)
      .filter(isAlike).length
  return !ownPrice || (size > 1 && list.filter(isAlike).length === size) ? IN_DOUBT : undefined
}

const unknownPlaysIn = oncePer((evidence: readonly SemanticEvidence[]) =>
  evidence.filter((token, place) => isUnknownPlay(token) || isPlayOfItsOwn(evidence[place - 1], token)),
)
const isUnknownPlay = ({ kind, raw, normalized }: SemanticEvidence): boolean =>
  normalized === 'linked-zodiac-family-title' ||
  (kind === '噪声' && /^(?!胆拖)../u.test(raw) && opensOrderBeforeColon(raw))

/** Below 特码, or no play at all, what is parted from the order above stands alone. */
function withoutPlayAbove({ piece, previous, first, gap, play }: Neighbour): Verdict {
  const isPlain = play?.title.normalized === '特码' || play?.title.normalized === '号码'
  if (first.kind === '号码' && (isPlain || (!play && areEachPriced(previous, piece) && /^\s/.test(gap)))) return ALONE
  if (play && !isPlain) return undefined
  return PARTING.test(gap) || (isPricedInFront(previous) && piece[0]?.kind === '介词') ? ALONE : 'is a part'
}

const areEachPriced = (...pieces: readonly Piece[]): boolean =>
  pieces.every((piece) => isWhole(piece) && piece.some(({ raw }) => raw.startsWith('各')))

/** 05 06 07各10，三中三 above 05.17.29各20 may head that list as well, and 05 17 50元 二中二 above 08 19 30元 closes the first of two pairs. */
function belowPlayBehindList({ previous, first, list, play, scanned }: UnderPlay): Verdict {
  const isBehind = previous.at(-1) === play.title && previous.find(isPlay) === play.title
  if (!isBehind || first.kind === '生肖') return undefined
  const isTaken = mayTake(play.title, list)
  if (closesOrder(play.title, scanned))
    return isTaken && takesGroups(play.title) && !list.some(({ kind }) => kind === '介词') ? IN_DOUBT : ALONE
  return isTaken ? 'is a part' : undefined
}

/** 二中二05/18 22/31: a pair that is no group has no price yet. Nor may the 28 of 二中二 05 17/28 19/20 be one. */
function belowPairWithoutPrice({ piece, previous, list, gap, play: { title } }: UnderPlay): Verdict {
  if (!previous.includes(title) || !previous.some(isPairConnector)) return undefined
  const isGroupCut = !PARTING.test(gap) && piece.some(isPairConnector) && !mayTake(title, list)
  return isGroupCut || !mayTake(title, listOf(previous)) ? 'is a part' : undefined
}

/** Behind 平尾5尾100, the 8 of 8=50 18=50 is no tail. Below 平尾 alone nobody knows. */
function inNumberTable({ previous, first, play, scanned: { text } }: UnderPlay): Verdict {
  const opens = play.isHeading ? previous.find(isSelectionToken) : first
  if (!NUMBER_TABLE.test(text.slice(opens?.start))) return undefined
  return play.isHeading ? 'is a part' : ALONE
}

const NUMBER_TABLE = /^\d=[^\p{L}\r\n]*\s[1-4]\d=/u

/** 三中三各10：05 17 29 above 各20：06 18 30 goes on. */
function withPriceInFront({ piece, play, scanned }: UnderPlay): Verdict {
  if (!isWhole(piece) || !isPricedInFront(piece)) return undefined
  return reachOf(play, piece, scanned) === 'has ended' ? ALONE : { title: titleOf(play, piece) }
}

function withoutPrice({ piece, previous, list, play }: UnderPlay): Verdict {
  if (isWhole(piece) || !mayTake(play.title, list)) return undefined
  return isWhole(previous) && takesGroups(play.title) ? { title: titleOf(play, piece) } : 'is a part'
}

/** 三中三 above 11 23 35各15，共45, or 二中二复式 13 37 41每组50 above 13 37各10, or 平特4尾100 above 4尾各5: now each number is played. */
function withPriceOfNumbers({ piece, previous, list, play }: UnderPlay): Verdict {
  if (play.isHeading) return undefined
  if (takesGroups(play.title) && isTotalledAsNumbers(piece)) return ALONE
  if (!isEachOf(previous, piece, play.isSystem)) return undefined
  // 鸡各50 below 平特鸡50 may be the same bet once more.
  const [above = 0, price = 0] = [previous, piece].map((part) => Number(part.find(isAmount)?.normalized))
  if (piece.some(isNumber) || (price < above && !takesGroups(play.title))) return ALONE
  return mayTake(play.title, list) ? IN_DOUBT : undefined
}

function isTotalledAsNumbers(piece: Piece): boolean {
  const [amount, total] = [piece.find(isAmount), piece.find(({ kind }) => kind === '合计')]
  const count = piece.filter(isNumber).length
  return count > 1 && total !== undefined && declaredTotal(total) === count * Number(amount?.normalized)
}

function isEachOf(above: Piece, piece: Piece, isSystem: boolean): boolean {
  const [listAbove = [], list = []] = [above, piece].map((part) =>
    part.flatMap((token) => (isSelectionToken(token) ? token.normalized.replace('尾', '') : [])),
  )
  const isEach = ({ raw }: SemanticEvidence): boolean => raw.startsWith('各')
  const isSame = (isSystem && piece.some(isNumber)) || list.length === listAbove.length
  const isPart = isSame && list.length > 0 && list.every((bet) => listAbove.includes(bet))
  return isPart && piece.some(isEach) && !above.some(isEach)
}

/** 平特鼠50 3尾50: as numbers they would cost 各50. So may one tail, or those with another price than 平特鼠牛各50. */
function ofTails({ piece, previous, list, gap, play }: UnderPlay): Verdict {
  const tails = list.filter((token) => isTailAttribute(token) || /^\d$/.test(token.raw))
  const areAlone =
    tails.some(isTailAttribute) &&
    list.every((token) => tails.includes(token) || /^(?:各|每个)$/u.test(token.raw)) &&
    !gap.includes('\n\n')
  if (!areAlone || !isWhole(piece) || !/^平特/.test(play.title.raw)) return undefined

  const isNear = !/[\n。；;]/u.test(gap)
  const isAlike = arePricedAlike(previous, piece)
  if (play.isHeading || list.length === tails.length || (isNear && isAlike && tails.length > 1))
    return { title: '平特' }
  return isNear || isAlike ? IN_DOUBT : undefined
}

const arePricedAlike = (above: Piece, piece: Piece): boolean =>
  piece.find(isAmount)?.normalized === above.find(isAmount)?.normalized

/** What no other rule knows is told by how far the play reaches. */
function withinReach({ piece, previous, list, second, gap, play, scanned }: UnderPlay): Verdict {
  const reach = reachOf(play, list, scanned)
  if (reach === 'has ended') {
    // 二中二05 17各10，08 19 30各10: three by mistake?
    const isListed =
      areEachPriced(previous, piece) && /^[,，]/u.test(gap) && previous.some(isNumber) && second?.kind === '号码'
    return isListed && arePricedAlike(previous, piece) && takesGroups(play.title) ? IN_DOUBT : ALONE
  }
  // 鼠牛, 虎兔10 and 龙蛇各20: the 10 may be for its own row alone.
  if (play.isHeading && mayBePricedInPart(previous)) return 'is a part'
  if (!isWhole(piece) || !isWhole(previous) || play.title.raw === '') return 'is a part'
  // 鼠100, 虎 and 兔50: the 虎 may have lost its own price.
  return reach === 'rules' && !mayBePricedInPart(piece) ? { title: titleOf(play, piece) } : IN_DOUBT
}

/** 虎 above 兔10: on its line, the price touches only the last of them. */
function mayBePricedInPart(piece: Piece): boolean {
  const [first, last] = [piece.find(isSelectionToken), piece.findLast(isSelectionToken)]
  return (
    first?.line !== last?.line &&
    last?.line === piece.find(isAmount)?.line &&
    !piece.some(({ kind }) => kind === '介词')
  )
}

/** 平特鸡50, 05 17各10 and 兔50: the 兔 goes back to 平特. Numbers go back only to a title on a line of its own. */
const isResumed = (play: RulingPlay, list: Piece, scanned: ScannedText): boolean =>
  (play.isHeading || !list.some(isNumber)) && reachOf(play, list, scanned) !== 'has ended'

/** As it is written, but a single group does without 复式. */
function titleOf({ title, isSystem }: RulingPlay, piece: Piece): string {
  const { fixedGroupSize } = executableCapability(title.normalized)?.grouping ?? {}
  const isGroup = piece.filter(isSelectionToken).length === fixedGroupSize
  return (isSystem && !isGroup ? '复式' : '') + title.raw.replace(/复[式试]?/u, '')
}
