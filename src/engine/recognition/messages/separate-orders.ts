import { lyingWithin } from '../../clauses/clause-message'
import { isControl } from '../../clauses/facts/message-facts'
import {
  isPlay,
  mayTake,
  playOf,
  type RulingPlay,
  type ScannedText,
  takesGroups,
} from '../../clauses/layouts/ruling-play'
import { regionOfSomeOrders } from '../../clauses/passes/changed-orders'
import { isSaidOfAll } from '../../clauses/passes/plays-said-of-all'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { isAmount, isRegion, isSystemMark } from '../../evidence/token-questions'
import { DRAW_SAID } from '../../language/draws'
import { matchesIn } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import { masked, type SourceRange } from '../../language/source-text'
import { PLAY_NAME } from '../../language/written-plays'
import { SUM } from '../../language/written-prices'
import { joinsNextNumbers } from '../../readings/solver/rejection-checks'
import type { SemanticMessageSegment } from '../recognition-records'
import { underRegions } from './draws-around-orders'
import { isPricedInFront, isWhole, isWhollyTaken, listOf, PARTING, type Piece, pricedPieces } from './priced-pieces'
import { ORDER_END, type SeparateOrder, standingOf } from './standing-of-orders'

/**
 * 二连尾9.6尾/3.4尾各15, and below it 特码11.12各200 or 05.06.07各10: a piece with a play of its own, or one that the play
 * above does not rule, means beside others what it means alone. Nothing where a word may speak of several orders.
 */
export function separateOrders({
  analysisText: text,
  evidence,
}: Pick<SemanticMessageSegment, 'analysisText' | 'evidence'>): readonly SeparateOrder[] {
  // 不要, 查询: nobody knows yet which orders are meant.
  if (evidence.some(isControl)) return []
  const scanned = { text, evidence }
  const sharing = [betInDraws, drawsAbovePrice, rowsBelowPrice, rowsAbovePrice, rowsAbovePlay].flatMap((rowsOf) =>
    rowsOf(scanned),
  )
  const added = { start: startOfAddedDraw(text), end: text.length }
  const parallel = sharing.length === 0 && added.start < added.end ? [added] : sharing
  const [{ start: end } = { start: 0 }] = parallel
  if (end > 0) return [...ordersWithin({ start: 0, end }, scanned), ...parallel]
  if (parallel.length > 0) return parallel
  // Alone, the 24-25 above 22-23 would be a price.
  if (regionOfSomeOrders(text, evidence) || joinsNextNumbers(text)) return []

  const wrappers = evidence.filter(
    ({ kind, coverage }) => kind === '噪声' && coverage?.reason === 'conflicting-selection-wrapper',
  )
  const orders: SeparateOrder[] = []
  let order: Omit<SeparateOrder, 'end'> = { start: 0 }
  let play: RulingPlay | undefined
  let previous: Piece | undefined
  const pieces = pricedPieces(scanned)
  for (const piece of pieces) {
    // (01各5 平特02各5): a bracket around several orders holds them together.
    const wrapper = wrappers.findLast(({ line, start }) => line === piece[0]?.line && start < piece[0].start)
    const isWrapped =
      wrapper !== undefined && wrapper.start < (previous?.at(-1)?.start ?? 0) && /[（([【《]/u.test(wrapper.raw)
    const standing = previous && !isWrapped ? standingOf(piece, previous, play, scanned) : undefined
    if (previous && standing) {
      const gap = gapBetween(previous, piece, text)
      orders.push({ ...order, end: gap.start })
      order = { ...standing, start: gap.end }
      if (play && standing.title !== undefined) play = { ...play, end: piece.at(-1)?.end ?? play.end }
      else if (piece[0]?.kind === '彩种')
        play = play && standing.isPlayInDoubt ? { ...play, isInDoubt: true } : undefined
      else if (play && !standing.isPlayInDoubt) play = { ...play, isLeft: true }
    }
    const named = playOf(listOf(piece))
    if (named) {
      const isSystem = lyingWithin(evidence, previous?.at(-1)?.end ?? 0, piece.at(-1)?.end ?? 0).some(isSystemMark)
      const end = piece.at(-1)?.end ?? 0
      const heading = named.isHeading && previous?.at(-1)?.line !== named.title.line ? named.title : play?.heading
      const isPriceInFront = isPricedInFront(piece.slice(piece.indexOf(named.title)))
      play = { ...named, end, isSystem, isPricedInFront: isPriceInFront, ...(heading && { heading }) }
    }
    previous = piece
  }
  const parts = pieces.flat()
  const all = [...orders, { ...order, end: text.length }].flatMap((each) =>
    // 鼠牛虎兔，复式，二连每组10、三四连各5 is read whole.
    lyingWithin(evidence, each.start, each.end).some(isSystemMark) ? [each] : inEachPlay(each, parts),
  )
  return all.length > 1 ? underRegions(all, evidence, text) : []
}

/** 05 17 29 三中三50元，三中二20，特码各10: one list in several plays. */
function inEachPlay(order: SeparateOrder, parts: Piece): readonly SeparateOrder[] {
  const own = lyingWithin(parts, order.start, order.end).filter(({ kind }) => kind !== '彩种' && kind !== '介词')
  const list = own.filter(isSelectionToken)
  const [play, ...others] = own.filter(isPlay)
  const priced = own.slice(list.length, own.at(-1)?.kind === '合计' ? -1 : undefined)
  const isPlayed = (title: SemanticEvidence, place: number): boolean => {
    const amount = priced[place * 2 + 1] ?? title
    return (
      title === priced[place * 2] &&
      isAmount(amount) &&
      title.line === play?.line &&
      mayTake(title, list) &&
      // 鸡狗平特50，特肖100: a play for each sign?
      (list.length === 1 || takesGroups(title) || lyingWithin(parts, title.end, amount.start).length > 0)
    )
  }
  if (!play || others.length === 0 || priced.length !== others.length * 2 + 2 || ![play, ...others].every(isPlayed))
    return [order]
  return [play, ...others].map((title, place) => ({
    ...order,
    end: others[place]?.start ?? order.end,
    ...(place > 0 && { without: { start: play.start, end: title.start } }),
  }))
}

/** 每组10： above 三中三 01 02 03 and 二中二 05 06: one price for several plays. */
function rowsBelowPrice({ text, evidence }: ScannedText): readonly SeparateOrder[] {
  const [price, ...others] = evidence.filter((token) => isAmount(token) || isSelectionToken(token))
  const plays = evidence.filter(isPlay)
  const [{ start = 0 } = {}] = plays
  const isHeading =
    plays.length > 1 && price && isAmount(price) && !others.some(isAmount) && HEADS.test(text.slice(price.end, start))
  const rows = mapped(isHeading ? plays : [], (play, place) => {
    const end = plays[place + 1]?.start ?? text.length
    const row = lyingWithin(evidence, play.end, end)
    const isWhole = mayTake(play, row.filter(isSelectionToken)) && !row.some(isRegion)
    return { start: 0, end, without: { start, end: play.start }, isWhole }
  })
  return rows.every(({ isWhole }) => isWhole) ? rows : []
}

/** 二中二05 17，33特码，各10, 平特鼠、二连肖鼠猴 各50: the same behind them. */
function rowsAbovePrice({ text, evidence }: ScannedText): readonly SeparateOrder[] {
  const parts = evidence.filter(({ kind }) => kind !== '噪声' && kind !== '单位')
  const [last, marker, price] = parts.slice(-3)
  const isShared = marker?.kind === '介词' && price && isAmount(price) && parts.filter(isAmount).length === 1
  if (!last || !isShared || !/[,， ]/u.test(text.slice(last.end, marker.start))) return []
  const rows = matchesIn(text.slice(0, last.end), ROW).map(({ index: start, 0: { length } }) => {
    const row = lyingWithin(parts, start, start + length)
    const [play, other] = row.filter((token) => !isSelectionToken(token))
    const isWhole = play && isPlay(play) && !other && row.length > 1 && mayTake(play, row)
    return { start, end: text.length, without: { start: start + length, end: marker.start }, isWhole }
  })
  return rows.length > 1 && rows.every(({ isWhole }) => isWhole) ? rows : []
}

const HEADS = /^[元块]?[:：\s]*[:：\n]/u
const ROW = new RegExp(`(?:[^,，、]|、(?!${PLAY_NAME}))+`, 'gu')

/** 老澳 07 19 above 香港 08 20 and 各5: one price for the rows of all draws. */
function drawsAbovePrice({ text, evidence }: ScannedText): readonly SeparateOrder[] {
  const [first, ...others] = evidence.filter(isRegion)
  const [price, secondPrice] = others.length > 0 ? evidence.filter(isAmount) : []
  const marker = evidence.findLast(({ kind, end }) => kind === '介词' && price && end <= price.start)
  if (!first || !price || secondPrice || !marker) return []

  const [title, ...opening] = lyingWithin(evidence, 0, first.start).filter(({ kind }) => kind !== '噪声')
  const isHeaded = opening.length === 0 && (!title || isPlay(title))
  const rows = [first, ...others].map((draw, place) => {
    const next = others[place]
    const without = { start: next?.start ?? marker.start, end: marker.start }
    const row = lyingWithin(evidence, draw.end, without.start).filter(({ kind }) => kind !== '噪声')
    const headed = place > 0 ? { start: draw.start, ...(title && { title: title.raw }) } : { start: 0 }
    const isRow = row.length > 0 && row.every(isSelectionToken) && marker.line > draw.line
    return { ...headed, end: next ? price.end : text.length, without, isRow }
  })
  return isHeaded && rows.every(({ isRow }) => isRow) ? rows : []
}

/** 08 19各10, 05 17各20 and 都是二中二: the play of all rows above that name none. */
function rowsAbovePlay({ text, evidence }: ScannedText): readonly SeparateOrder[] {
  const titles = evidence.filter((token) => isSaidOfAll(token, text))
  const title = titles.at(-1)
  if (!title) return []
  if (titles.length > MOST_TITLES) return [{ start: 0, end: text.length, isPlayInDoubt: true }]
  const rows = pricedPieces({ text: text.slice(0, title.start), evidence: lyingWithin(evidence, 0, title.start) })
  const isTaken = (row: Piece): boolean => title.raw.includes('复') || isWhollyTaken(title, row)
  // 鼠20，05各10，虎50 兔50 都是平特: behind the numbers something new has begun.
  const isApart = (row: Piece): boolean =>
    takesGroups(title)
      ? title.normalized.endsWith('肖') && row.find(isSelectionToken)?.kind === '号码'
      : row.some(isPlay) || !isTaken(row)
  // 鸡50，05 20，都是平特: said of a number, it leaves them all in doubt.
  const isForOther = rows.slice(-1).some((row) => !row.some(isPlay) && !isTaken(row))
  const begin = isForOther ? 0 : rows.findLastIndex(isApart) + 1
  const untitled = rows.slice(begin).filter((row) => !row.some(isPlay))
  if (untitled.length === 0 || !(isForOther || rows.slice(begin).every(isWhole))) return []
  // 特肖虎50 兔50 都是平特, 特肖： above them: which of them? But below 特肖虎50 alone, 兔50 and 龙50 are all that is meant.
  const isOther = (row: Piece): boolean => {
    const play = row.find((token) => isPlay(token) && token.normalized !== title.normalized)
    if (!play || !isTaken(row)) return false
    return untitled.length === 1 || play.line === untitled[0]?.[0]?.line || /^\s*[\n:：]/u.test(text.slice(play.end))
  }
  const isPlayInDoubt = !untitled.every(isTaken) || rows.slice(Math.max(0, begin - 1)).some(isOther)
  const below = lyingWithin(evidence, title.end, text.length)
  const isLastWord = !below.some(isSelectionToken)
  // 兔50 below 都是平特: that, too?
  const mayGoOn = pricedPieces({ text, evidence: below }).some((row) => !row.some(isPlay) && isTaken(row))
  const rest = { start: title.end, end: text.length }
  const ordersBelow = mayGoOn
    ? [{ ...rest, isPlayInDoubt: true }]
    : ordersWithin(rest, { text: masked(text, [{ start: 0, end: title.end }]), evidence })
  const endOf = (place: number): number => rows[place]?.at(-1)?.end ?? 0
  const without = { start: endOf(rows.length - 1), end: title.end }
  const first = begin - (isPlayInDoubt && begin > 0 ? 1 : 0)
  const above = first > 0 ? ordersWithin({ start: 0, end: endOf(first - 1) }, { text, evidence }) : []
  const orders = mapped(rows.slice(first), (row, place): SeparateOrder => {
    const end = isLastWord && row === rows.at(-1) ? rest.end : endOf(first + place)
    const order = { start: endOf(first + place - 1), end, without }
    if (isPlayInDoubt) return untitled.includes(row) || isOther(row) ? { ...order, isPlayInDoubt } : order
    return untitled.includes(row) ? { ...order, title: title.raw } : order
  })
  return underRegions([...above, ...orders, ...(isLastWord ? [] : ordersBelow)], evidence, text)
}

/** For each of them, all that stands above is read once more. */
const MOST_TITLES = 9

function ordersWithin(range: SourceRange, { text, evidence }: ScannedText): readonly SeparateOrder[] {
  const { start, end } = range
  const orders = separateOrders({ analysisText: text.slice(0, end), evidence: lyingWithin(evidence, start, end) })
  return orders.length > 0 ? mapped(orders, (order) => ({ ...order, start: Math.max(start, order.start) })) : [range]
}

/** 老澳也来一份 on a line of its own wants one more: the orders above it stay as they are. */
export function startOfAddedDraw(text: string): number {
  const start = text.search(ADDED_DRAW)
  return start < 0 ? text.length : start
}

const ADDED_DRAW = new RegExp(
  `(?<=\\S\\s{0,3}\\n)${DRAW_SAID}[:： ]{0,2}\\n?(?:也(?!是)|[都全部]*[一同照]样|[号数]?码?同上|照[旧抄])[^\\d\\n]*$`,
)

/** 平特鸡 新澳100 香港50, 新澳05 17各10，老澳一样: one bet in several draws. */
function betInDraws({ text, evidence }: ScannedText): readonly SeparateOrder[] {
  // 平特鸡 香港50 老澳80 below other orders is a bet of its own, but in 平特鸡, 香港50 and 老澳80 the last line needs the first.
  const line = text.trimEnd().lastIndexOf('\n') + 1
  const above = lyingWithin(evidence, 0, line)
  const [opening] = lyingWithin(evidence, line, text.length).filter(
    (token) => isRegion(token) || isSelectionToken(token),
  )
  const isApart = opening && !isRegion(opening) && above.some((token) => isAmount(token) || isRegion(token))
  const start = isApart ? line : 0
  const own = lyingWithin(evidence, start, text.length)
  const draws = own.filter(isRegion)
  const [first, second] = draws
  if (!first || !second || draws.length > DRAWS_OF_AN_EVENING) return []
  const isOneBet = text.slice(0, first.start).trim() === '' && evidence.filter(isAmount).length === 1
  if (isOneBet && SAME_BET.test(text.slice(second.end)))
    return [
      { start: 0, end: second.start },
      { start: 0, end: second.end, without: first },
    ]

  const ends = draws.map((_, place) => draws[place + 1]?.start ?? text.length)
  const bet = lyingWithin(own, start, first.start)
  const isBet =
    bet.some(isSelectionToken) && !bet.some(isAmount) && (start === 0 || bet.some(isPlay) || !above.some(isPlay))
  return isBet && draws.every((draw, place) => STAKE_ALONE.test(text.slice(draw.end, ends[place])))
    ? mapped(draws, (draw, place) => ({
        start,
        end: ends[place] ?? draw.start,
        without: { start: first.start, end: draw.start },
      }))
    : []
}

const DRAWS_OF_AN_EVENING = 3
const SAME_BET = /^也?[一同]样[\s。]*$/u
const STAKE_ALONE = new RegExp(`^\\s?(?:[各每]个?|一注)?${SUM}[元块米]?[\\s，,、。]*$`, 'u')

/** What stands between two orders: 05（10） ends with its bracket, and words behind it belong to the next. */
function gapBetween(previous: Piece, [first]: Piece, text: string): SourceRange {
  const from = previous.at(-1)?.end ?? 0
  const end = from + (ORDER_END.exec(text.slice(from, first?.start))?.[0].length ?? 0)
  const gap = text.slice(end, first?.start)
  const { index, 0: marks } = PARTING.exec(gap) ?? /^\s*/.exec(gap) ?? { index: 0, 0: '' }
  return { start: end + index, end: end + index + marks.length }
}
