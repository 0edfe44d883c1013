import { lyingWithin } from '../../clauses/clause-message'
import { DRAG, isPlay, mayTake, type ScannedText, takesGroups } from '../../clauses/layouts/ruling-play'
import { isPairConnector } from '../../clauses/passes/doubts/number-pairs'
import { isSaidOfAll } from '../../clauses/passes/plays-said-of-all'
import { hasKnowledge, isSelectionToken, SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { ZODIACS } from '../../evidence/lexicon/attribute-words'
import { UNIT_TEXT } from '../../evidence/lexicon/written-amounts'
import { tokenIndex } from '../../evidence/token-index'
import { isAmount, isPending } from '../../evidence/token-questions'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { countWhile, lastSoFar, mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { LAST_NUMBER } from '../../numbers/draw-numbers'

/** What one price closes, with all that belongs to it: the play and the draw. */
export type Piece = readonly SemanticEvidence[]

/** 二连尾9.6尾/3.4尾各15 above 特码11.12各200; 鼠50 牛20; 各10：05 17 above 各20：06 18. */
export function pricedPieces(scanned: ScannedText): readonly Piece[] {
  const { text, evidence } = scanned
  const parts = evidence
    .map((token) => asMeant(token, text))
    .filter((token) => IN_PIECES.has(token.kind) || isPlay(token) || DRAG.test(token.raw))
    .filter(({ start }) => !NUMBER_OF_GROUP.test(text.slice(start, start + 5)))
  const pieces: SemanticEvidence[][] = [[]]
  let above: SemanticEvidence | undefined
  for (const [place, token] of parts.entries()) {
    const piece = pieces.at(-1) ?? []
    const part = isPriceOfGroup(token, piece, text) ? { ...token, kind: '金额' as const } : token
    parts[place] = part
    const from = pieces.at(-2)?.at(-1)?.end ?? 0
    if (begins(part, { ...scanned, parts, place, piece, from, above })) pieces.push([part])
    else piece.push(part)
    if (isPlay(part)) above = part
  }
  return pieces
}

// A list without a price may be as long as its message, and each word in it asks.
const lastPlay = lastSoFar(isPlay)
const lastSelection = lastSoFar(isSelectionToken)
const lastAmount = lastSoFar(isAmount)
const lastPrice = lastSoFar(({ kind, raw }: SemanticEvidence) => kind === '金额' || (kind === '合计' && /\d/.test(raw)))
const lastTotal = lastSoFar(({ kind }: SemanticEvidence) => kind === '合计')
const lastSign = lastSoFar(({ kind }: SemanticEvidence) => kind === '生肖')
const openTokens = oncePer((evidence: Piece) => evidence.filter(isPending))

/** 1. 鼠牛虎 */
const NUMBER_OF_GROUP = new RegExp(`^\\d[.、)]\\s?[${ZODIACS}]{2}`, 'u')

const IN_PIECES: ReadonlySet<SemanticEvidence['kind']> = new Set([
  ...(['玩法', '彩种', '介词', '金额', '合计'] as const),
  ...SELECTION_KINDS,
])

/** Nobody draws a 60, but in 05、52、33各20 and 51=10 it is a slip, as is 5头. The 40 of 40 37 on a line of its own is no price. */
function asMeant(token: SemanticEvidence, text: string): SemanticEvidence {
  const { kind, raw, start, end } = token
  if (hasKnowledge(token, 'ontology.attribute.number-head.invalid', 'ontology.attribute.number-tail.invalid'))
    return { ...token, kind: '属性' }
  if (Number(raw) > LAST_NUMBER) {
    const before = MARK_BEFORE.exec(text.slice(Math.max(0, start - 3), start))?.[0]
    const isListed = before && text.startsWith(before, end) && /\d/.test(text.charAt(end + before.length))
    if (isListed) return { ...token, kind: '号码' }
    return kind !== '号码' || /^\s?[各每=号]/u.test(text.slice(end)) ? token : { ...token, kind: '金额' }
  }
  const isNumber = kind === '金额' && OPENS_LIST.test(text.slice(Math.max(0, start - 1), start + 8))
  return isNumber ? { ...token, kind: '号码' } : token
}

const MARK_BEFORE = /[ .,，、]{1,2}$/u
const OPENS_LIST = /^[\r\n。；;][0-4]?\d(?:[ .,，、;；/-]{1,2}[0-4]?\d(?!\d)|\s?[各每])/u

/**
 * 05.17.29三中三10，05 17各10: behind a play that has its selections, the 10 is the price. So is the 20 of 05 17 28三中三50
 * 三中二20, but not the 36 of 05 17各10 二中二，36，30.
 */
function isPriceOfGroup({ kind, raw, start, end, line }: SemanticEvidence, piece: Piece, text: string): boolean {
  const isSecond = lastAmount(piece) !== undefined
  const ending = isSecond ? ENDS_SECOND : ENDS_PHRASE
  const mayBePrice = kind === '号码' && !raw.startsWith('0') && ending.test(text.slice(end - 1, end + 4))
  const play = mayBePrice ? lastPlay(piece) : undefined
  const last = lastSelection(piece)
  if (!play || !last || (isSecond && play.end !== start)) return false

  const between = text.slice(last.end, piece.at(-1)?.end)
  const isBehind = play === piece.at(-1) ? !(isSecond ? STOP : PARTING).test(between) : last.kind === '生肖'
  const isWhole = () => mayTake(play, piece.filter(isSelectionToken)) || /复[式试]/u.test(between)
  return isBehind && line === last.line && isWhole()
}

const ENDS_PHRASE = /^\d\s*(?:[,，。;；\r\n]|$)/u
const ENDS_SECOND = /^[05]\s*(?:[。;；\r\n]|$|[,，]?(?:平特|特[码肖]|[二三四]中))/u

/** A token, and what stands before it. */
interface Place extends ScannedText {
  readonly parts: readonly SemanticEvidence[]
  readonly place: number
  readonly piece: Piece
  /** Where the piece before ends. */
  readonly from: number
  /** The last play before it. */
  readonly above: SemanticEvidence | undefined
}

/** Whether another piece may begin here. */
function begins(token: SemanticEvidence, at: Place): boolean {
  const last = at.piece.at(-1)
  if (!last || token.kind === '合计') return false
  if (isPlay(token)) return opensList(token, last, at)

  const gap = at.text.slice(last.end, token.start)
  const isPriced = lastPrice(at.piece) !== undefined
  // 28 33 below 二中二每组10 and a blank line has its price all the same.
  const isGroupPriced = () =>
    token.kind === last.kind && isPricedInFront(at.piece) && at.piece.some((part) => isPlay(part) && takesGroups(part))
  const isRowPriced =
    (BLANK_LINE.test(gap) && !isGroupPriced()) ||
    (STOP.test(gap) &&
      rowFrom(at.place, at, /。/.test(gap) ? sentenceBeginnings : rowBeginnings).some(
        ({ kind }) => kind === '金额' || kind === '介词',
      ))
  const before = { last, gap, isPriced, isRowPriced }
  if (token.kind === '彩种') {
    // 平特 above 香港鸡50 is no order yet. Nor is 还有50块 in front of it, but that is no part of it.
    const isLoose = at.piece.every(isAmount) && rowFrom(at.place, at).some(isAmount)
    return (
      (isLoose || lastSelection(at.piece) !== undefined) && (isPriced || isRowPriced) && headsOrders(token, last, at)
    )
  }
  return isAmount(token) || token.kind === '介词' ? pricesNext(token, before, at) : opensOwnList(token, before, at)
}

/** What stands before a token. */
interface Before {
  readonly last: SemanticEvidence
  /** What is written between the two. */
  readonly gap: string
  readonly isPriced: boolean
  /** The token begins a row that has a price of its own. */
  readonly isRowPriced: boolean
}

/** A price that stands in front of its list. */
function pricesNext(token: SemanticEvidence, { last, gap, isPriced }: Before, at: Place): boolean {
  const { text, parts, place, piece } = at
  const isComplete = isPriced && lastSelection(piece) !== undefined
  const price = isAmount(token) ? token : parts[place + 1]
  // 25 26 above 各10元：04 15
  if (leadsBehindColon(place, at)) return isComplete || (STOP.test(gap) && isSelectionToken(last))
  if (!isComplete) return false
  // 10元01 02 20元03 04, but not 要2斤。28各20 39各20. In 300块，平特鼠100，平特猪100 the 鼠 has a price of its own.
  const isOwnPrice = /^ ?$/.test(gap) && /^[元块]?[,，、。；;\r\n]/u.test(text.slice(price?.end))
  const mayLead = PARTING.test(gap) || (isPricedInFront(piece) && rowFrom(place, at).at(-1)?.kind !== '金额')
  return !isOwnPrice && mayLead && leadsList(place, at)
}

/** 各20：11 23 */
function leadsBehindColon(place: number, { text, parts }: Place): boolean {
  const price = parts.slice(place, place + 2).find(isAmount)
  return price !== undefined && LEADS.test(text.slice(price.end))
}

/** A selection that goes on with nothing before it. */
function opensOwnList(token: SemanticEvidence, { last, gap, isPriced, isRowPriced }: Before, at: Place): boolean {
  const { text, parts, place, piece, from } = at
  const isBehindPrice = from > 0 && areSignsBehindPrice(piece, text.slice(from, piece[0]?.start))
  if (isBehindPrice && token.kind === '号码' && PARTING.test(gap)) return true
  const isComplete = isPriced && lastSelection(piece) !== undefined
  // 平特狗 above 44，45各8: signs without a price take none from numbers.
  const play = lastPlay(piece)
  if (!isPriced && isRowPriced && play && isSelectionToken(last) && last.kind !== token.kind)
    return !mayTake(play, rowFrom(place, at))
  // 三中三50 above 41 100, and below 05 17 28各10: it has lost its list, and takes none that it cannot play.
  if (play && from > 0 && isPriced && isRowPriced && !isComplete) return !mayTake(play, rowFrom(place, at))
  // 三中三每组5 06 17 28，39 40 41，36 37各100: no group, and with a price of its own. But in 06,17,28,36,37各100 it is one list.
  if (isComplete && /^[,，]/.test(gap) && isSelectionToken(last)) {
    const price = parts.findIndex((other, next) => next > place && isAmount(other))
    const listed = text.slice(piece.findLast((part) => isSelectionToken(part) && part !== last)?.start, last.start)
    // 5块每个10 12，仲有33同24各5蚊: without a play, only a word, of which blanks are left, tells that another list begins.
    const isNew = play
      ? play === piece.find((part) => !isAmount(part)) && !mayTake(play, parts.slice(place, price))
      : /\s{2}/u.test(gap)
    if (price > 0 && isNew && !/[,，；;。\r\n]/.test(listed + text.slice(token.start, parts[price]?.start))) return true
  }
  // Where the price stands first, the next line with a price of its own is another order, and so is that below 05 17各.
  return (
    (isComplete && (ENDS_PIECES.has(last.kind) || closesOrder(last, at))) ||
    (isRowPriced && (isComplete ? !play || !opensWithGroup(play, at) : last.kind === '介词' && token.kind === '号码'))
  )
}

/** 三中三每组10 above 04 05 06，08各20: the 20 is for the 08 alone. */
function opensWithGroup(play: SemanticEvidence, at: Place): boolean {
  const row = rowFrom(at.place, at)
  const comma = row.findIndex(({ start }, place) => /[,，]/.test(at.text.slice(row[place - 1]?.end ?? start, start)))
  const group = row.slice(0, comma)
  return comma > 0 && !group.some(isAmount) && mayTake(play, group) && !mayTake(play, row.slice(comma))
}

const ENDS_PIECES: ReadonlySet<SemanticEvidence['kind']> = new Set(['金额', '合计', '彩种', '介词'])
const LEADS = new RegExp(`^(?:[元块米文]?的?\\s?[:：打]|元[${ZODIACS}][${ZODIACS} 、，,]*(?![^\\r\\n]))`, 'u')
const BLANK_LINE = /\n[ \t]*\n/
/** Of 20元买41。05 06 above 12 34各5, the price of the second sentence may stand on its next line. */
const SENTENCE_END = /[；;。]/u
const STOP = /[\r\n；;]|(?<!\d)。|。(?!\d)/u
export const PARTING = /[\r\n,，。；;][\s,，。；;]*/u

/** The 虎 of 05 17各10虎，06 18各10 and 平特鸡50，虎，06 18各10 is no part of the next list. */
export const areSignsBehindPrice = (piece: Piece, gap: string): boolean =>
  /^[元块]?[\s，,]*$/u.test(gap) && piece.every(({ kind }) => kind === '生肖')

export const listOf = (piece: Piece): Piece =>
  piece.filter(({ kind }) => kind !== '金额' && kind !== '合计' && kind !== '彩种')

export const isWhole = (piece: Piece): boolean => piece.some(isAmount) && piece.some(isSelectionToken)

/** Whether a list is nothing but whole groups of a play. */
export function isWhollyTaken(title: SemanticEvidence, row: Piece): boolean {
  const { fixedGroupSize = 1 } = executableCapability(title.normalized)?.grouping ?? {}
  return mayTake(title, listOf(row)) && row.filter(isSelectionToken).length % fixedGroupSize === 0
}
export const isPricedInFront = (piece: Piece): boolean => piece.findIndex(isAmount) < piece.findIndex(isSelectionToken)

/** Behind a price, a number at least, or 三中三5复式。, a play with a list behind it begins an order. */
function opensList(token: SemanticEvidence, last: SemanticEvidence, at: Place): boolean {
  const { text, evidence, parts, place, piece, from, above } = at
  const next = parts[place + 1]
  const gap = text.slice(last.end, token.start)
  const isTitled = above?.line === token.line
  // 05 06各10特串07 08各20: whose play is it? But in 平特狗50 鼠30平特马200 the 鼠 has one, and 狗各号30 is none of 平特.
  const isOfSigns = !isPlay(last) && lastSign(piece) !== undefined
  const isOfOthers = () => isOfSigns && !mayTake(token, piece)
  const goesOn = () => isOfSigns && /^\S/u.test(text.slice(token.end)) && (isTitled || isOfOthers())
  const mayClose = /^[元块]?$/u.test(gap) && last.kind !== '彩种' && !token.raw.startsWith('包') && !goesOn()
  // 羊特肖50五不中 above its numbers: no sign is played so.
  if (!next || ((mayClose || closesOrder(token, at)) && !isOfOthers())) return false
  // 各50 above 平特 and 鼠牛 is no order yet, but 天地100 is one that nobody can read.
  const isUnread = () => piece[0]?.kind !== '彩种' && lyingWithin(openTokens(evidence), from, last.end).length > 0
  // 平尾815元，平特羊100: nothing more will come to the 平尾.
  const isBare = piece[0] && isPlay(piece[0]) && lastAmount(piece) && PARTING.test(gap)
  if (!lastSelection(piece) && !isBare && !isUnread()) return false
  // 虎兔各100，平特 at the end of its line: a list without a play may have found its own.
  const endsLine = last.line === token.line && next.line > token.line && /^[\s,，]*$/.test(gap)
  // 狗50 特码 above 猪30: for a sign it is 特肖.
  const isTaken = () => mayTake(token, piece) || (isOfSigns && next.kind === '生肖' && token.normalized === '特码')
  if (endsLine && !isTitled && !token.raw.includes('复') && isTaken()) return false

  // 二连肖；05各10 below 鼠牛100: it cannot rule what follows.
  if (/^\s*[。；;]/.test(text.slice(token.end)) && isTaken()) return false

  // 平特猪 above 平特50：鸡兔: that price has a list of its own.
  if (isSelectionToken(last) && PARTING.test(gap) && leadsBehindColon(place + 1, at)) return true

  const total = lastTotal(piece)
  const isPriced = lastAmount(piece) !== undefined || (total !== undefined && total !== piece[0])
  // 三中三01 02 03 above 三中三04 05 06每组10: its numbers are all of a group, so none is a price. Nor is 04 in 复式01 02 03 04.
  const play = lastPlay(piece)
  const isWhole = () => play && takesGroups(play) && (last.raw.startsWith('0') || mayTake(play, piece))
  const isBehindNumber =
    /\d$/.test(last.raw) && !isWhole() && (token.raw.startsWith('包') || !LONE_PRICE.test(text.slice(token.end)))
  // 01 40每组 above 二中二29拖05 34各5: its price never came.
  const isBroken = last.kind === '介词' && STOP.test(gap)
  if (!isPriced && !isBehindNumber && !isBroken && !/。\s*$/.test(gap)) return false
  const list = parts.slice(place + 1).find((other) => !isPlay(other) && other.kind !== '彩种' && other.raw !== '胆拖')
  const isTitle =
    (HEADS.test(text.slice(token.end, next.start)) || (isPriced && STOP.test(gap))) &&
    list !== undefined &&
    isSelectionToken(list) &&
    !(takesGroups(token) && isPriceOfGroup(list, [...piece, token], text))
  // 特码各10 below 三中三 and its rows names no play for the last of them. But 05 17 28三中三50 has a list for both, and the 22
  // of 35-22 above 二中二100 is played.
  const isListBefore = () =>
    piece.findLastIndex(isPlay) > piece.findIndex(isSelectionToken) || piece.some(isPairConnector)
  const isWithoutList =
    isAmount(last) && PARTING.test(gap) && !isListBefore() && !rowFrom(place, at).some(isSelectionToken)
  return isTitle || (isPriced && (isWithoutList || leadsList(place + 1, at)))
}

const HEADS = /[\r\n]|^(?:[\s,，:：】)）(（【买打押下要来-]|复[式试])*$/u
/** 04/10 特串100: with no list behind it, the play is that of the numbers before. */
const LONE_PRICE = new RegExp(`^[^\\S\\n]*[(（]?\\d+\\s*(?:组|${UNIT_TEXT}|[,，。;；)）]|$)`, 'mu')

/** 各10：05 17, or 各10 above 05 17 */
function leadsList(place: number, at: Place): boolean {
  const { text, parts } = at
  let first = place
  while (parts[first]?.kind === '金额' || parts[first]?.kind === '介词') first += 1
  const token = parts[first]
  if (!token || first === place || !(isPlay(token) || isSelectionToken(token))) return false
  // 05 17 28二中二复式各5，三中三复式各5，平特鸡100: each price has its play.
  const before = parts[place - 1]
  if (isPlay(token) && before && isPlay(before) && before.line === parts[place]?.line) return false
  const gap = text.slice(parts[first - 1]?.end, token.start)
  return !STOP.test(gap) || (!/[;；。]/.test(gap) && !rowFrom(first, at).some(isAmount))
}

function rowFrom(place: number, { text, parts }: Place, beginningsOf = rowBeginnings): Piece {
  const beginnings = beginningsOf(parts, text)
  return parts.slice(place, beginnings[countWhile(beginnings, (beginning) => beginning <= place)])
}

const beginningsBehind = (stop: RegExp) =>
  oncePer((parts: Piece, text: string) =>
    [...parts.keys()].filter((place) => {
      const [last, part] = [parts[place - 1], parts[place]]
      return (part?.kind === '彩种' && last?.kind !== '彩种') || stop.test(text.slice(last?.end, part?.start))
    }),
  )
const [sentenceBeginnings, rowBeginnings] = [beginningsBehind(SENTENCE_END), beginningsBehind(STOP)]

/** 香港 above 05各10 or in front of it, but not behind it. */
function headsOrders(
  region: SemanticEvidence,
  last: SemanticEvidence,
  { text, evidence, parts, place }: Place,
): boolean {
  // 新老港 names its draws in one word.
  const behind = parts.findIndex(
    ({ kind, start }, other) => other > place && (kind !== '彩种' || start > (parts[other - 1]?.end ?? 0)),
  )
  const next = parts[behind]
  if (!next) return false
  // But 都是香港 speaks of what stands above.
  if (next.line > region.line) return /[\r\n][^是\r\n]*$/u.test(text.slice(last.end, region.start))
  const before = partingIn(text.slice(last.end, region.start))
  const after = partingIn(text.slice(parts[behind - 1]?.end, next.start))
  if (after > before || (after === before && after > 0)) return false
  return !endWithDraws(region, evidence) || before > 1 || after < Math.min(before, 0)
}

/** 平特虎100，香港 平特猪50，老澳: where a row ends with its draw, each order does. */
export function endWithDraws({ line }: SemanticEvidence, evidence: readonly SemanticEvidence[]): boolean {
  const row = tokenIndex(evidence).onLine(line)
  return row.findLast(isPart)?.kind === '彩种' && row.find(isPart)?.kind !== '彩种'
}

const isPart = ({ kind }: SemanticEvidence): boolean => IN_PIECES.has(kind)

/** How strongly marks part what stands beside them. */
export const partingIn = (marks: string): number => PARTINGS.findLastIndex((parting) => parting.test(marks))
const PARTINGS: readonly RegExp[] = [/\s/u, /[,，、]/u, /[。.;；!！]/u, /[\r\n]/u]

/**
 * 鸡狗各50特肖，特码03 14各20, 鸡各50特肖 above 龙平特20, 06 18各10特码 at the end: behind a price, a play that cannot rule the list
 * below, which has its own, rules what stands before it. 平特二连肖 is one title.
 */
export function closesOrder(play: SemanticEvidence, { text, evidence }: ScannedText): boolean {
  if (play.kind !== '玩法') return false
  if (endsEachOrder(evidence)) return true
  const index = tokenIndex(evidence)
  const price = index.before(play.start, '金额', '玩法', ...SELECTION_KINDS)
  const next = index.after(play.end, '金额', '玩法')
  // 鸡50（平特）狗30（特肖）: in a bracket of its own. But in （平特）鸡50（特肖）狗30 each heads its list.
  const [opening] = index.ofKind('玩法')
  if (/^[（(]/u.test(play.raw) && opening && index.before(opening.start, '金额')) return true
  // 虎50 兔50 都是平特
  if (price && isSaidOfAll(play, text)) return /^\s*(?:$|[\r\n,，。；;])/u.test(text.slice(play.end))
  // 05 17各50, 二中二 and 特码33各10 on lines of their own: another play takes what follows.
  const isFollowedByOther =
    next?.kind === '玩法' && next.normalized !== play.normalized && PARTING.test(text.slice(play.end, next.start))
  const isNear = price?.line === play.line || isFollowedByOther
  if (!price || asMeant(price, text).kind !== '金额' || !isNear) return false

  const gap = text.slice(price.end, play.start)
  const isBehind = /^[元块]?(?:[一每]组)?[\s,，]*$/u.test(gap)
  const isFollowed = isBehind && index.after(play.end, '玩法', ...SELECTION_KINDS) === next
  // Behind a blank, 特串 closes 05 17 60元, but 平特 behind 05 17各10 leads to 鸡50 below.
  const row = index.onLine(price.line).filter(({ end }) => end <= price.start)
  const isPriceOfAll = !row.some((token) => isPlay(token) || token.kind === '介词') && mayTake(play, row)
  // 05 17 29各10 三中三 above 05 17各5 二中二: each row ends with its play.
  const behind = next && index.after(next.end, '玩法', ...SELECTION_KINDS)
  const endsRow = next && next.line > play.line && behind?.kind === '玩法' && behind.line === next.line
  const isNext = /^[元块]?(?:[一每]组)?\s*$/u.test(gap) && (isPriceOfAll || endsRow || !/\s$/.test(gap))
  const endsPhrase = (isNext ? /^\s*[\r\n,，。；;]/u : /^\s*[。；;]/u).test(text.slice(play.end))
  // The 二中二 of 05 17各50 二中二，06 18各50 stands nearer to the first list, and in 05 17各20二中二08各10 it has no other. But
  // 08，19，20块 needs a play.
  const below = lyingWithin(evidence, play.end, next?.start ?? play.end)
  const isNearer =
    (/^[元块]?$/u.test(gap)
      ? below.some(isSelectionToken) && !mayTake(play, below)
      : /^[元块]? +$/u.test(gap) && /^[,，][\d .,，、]+各/u.test(text.slice(play.end))) &&
    mayTake(play, row.slice(row.findLastIndex(isAmount) + 1))
  return isFollowed || (isBehind && endsPhrase) || isNearer
}

/**
 * 05 17各50 二中二，06 18各50 二中二: were the first play for the list behind it, the last would have none. But on a line of
 * its own, below several lists without a play, it may be for them all.
 */
const endsEachOrder = oncePer((evidence: readonly SemanticEvidence[]): boolean => {
  const parts = evidence.filter((token) => isPlay(token) || isAmount(token) || isSelectionToken(token))
  const kinds = mapped(parts, (token, place) => {
    // The 平特 of 05 17各10，平特鸡50，特码 touches its own list.
    const isHeading = parts[place + 1]?.start === token.end && parts[place - 1]?.end !== token.start
    if (isPlay(token)) return isHeading ? 'H' : token.line === parts[place - 1]?.line ? 'P' : 'p'
    return isAmount(token) ? 'A' : 'S'
  })
  return /^(?:(?:S+A)*S+AP|S+Ap)(?:S+A[Pp])+$/.test(kinds.join(''))
})
