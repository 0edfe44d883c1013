import { lyingWithin } from '../../clauses/clause-message'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { overlaps, shares } from '../../evidence/scan-text'
import { isAmount } from '../../evidence/token-questions'
import { QUOTED_BET } from '../../intake/export-headers'
import { OF_DAILY_LIFE } from '../../language/bare-bets'
import { opensCorrection } from '../../language/corrections'
import { DRAW_SAID } from '../../language/draws'
import { leftOut } from '../../language/groups'
import { placesIn } from '../../language/late-pattern'
import { isLead, PERSON } from '../../language/leads'
import { orderLeaningOf } from '../../language/order-leaning'
import { masked, matching, rangeAround, type SourceRange } from '../../language/source-text'
import { CANCELS, holdsWordOfDailyLife, speaksOfAll, TAKES_BACK } from '../../language/talk'
import { CONDITION } from '../../language/who-and-when'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { TurningRemark } from '../recognition-records'
import { COUNTED, namesBet, namesDrawOrPlay, namesLinkedPlays, plays, THIS_ONE } from './bets-named'
import { namesRow } from './bets-of-persons'

/** A message with its tokens, and with the talk that turns orders. */
interface ReadMessage {
  readonly text: string
  readonly tokens: readonly SemanticEvidence[]
  readonly turningTalk: readonly SourceRange[]
}

/** 鸡不要了, 05改06, 鸡的先留着, 老澳的不要, 二连肖错了 behind orders: what turns a bet around that it names speaks of no other. */
export function remarksOnBets(message: ReadMessage): readonly TurningRemark[] {
  const { text, tokens, turningTalk } = message
  const prices = tokens.filter(isPrice)
  const [price, second] = prices
  if (!price) return []
  const holdsPrice = (place: SourceRange) => tokens.some((token) => isAmount(token) && shares(token, place))
  const joining = placesIn(text, JOINS_IN)
  const quoted = [...placesIn(text, QUOTED_BET), ...placesIn(text, SAME_NUMBERS).filter(holdsPrice), ...joining].map(
    (quote) => ({ ...quote, leavesOrders: true, turnsOrder: joining.includes(quote) || holdsPrice(quote) }),
  )
  // The price in 蛇100那个先别写 and 蛇100改成50 only names the bet.
  const isToldAgain = (token: SemanticEvidence): boolean =>
    NAMES_WITH_PRICE.test(text.slice(token.end)) &&
    prices.indexOf(token) > prices.findIndex(({ raw }) => raw === token.raw)
  // 没有38度 names no number.
  const named = [CONDITION, OF_DAILY_LIFE].flatMap((said) => placesIn(text, said))
  const telling = tokens.filter((token) => !isToldAgain(token) && !overlaps(token, named))
  const leads = placesIn(text, BEGINS_ANEW).map((lead) => ({ ...lead, turnsOrder: false }))
  const phrases = placesIn(text, PHRASE).filter((phrase) => !overlaps(phrase, [...quoted, ...leads]))
  const remarks = phrases.flatMap((written, place): readonly TurningRemark[] => {
    const phrase = behindPrice(written, telling, turningTalk)
    const around = phrases.slice(Math.max(0, place - 1), place + 2)
    const { named, leavesOrders = false } =
      phrase.end <= price.start
        ? { named: betTakenBack(phrase, message) }
        : phrase.start < price.end
          ? {}
          : betTurned(phrase, { ...message, tokens: telling })
    if (!named) {
      const word = lyingWithin(tokens, phrase.start, phrase.end).find(turnsBet)
      const isTold = word && !MAY_KEEP_ALL.test(text.slice(word.start, phrase.end))
      const isTurned = isTold ? !opensCorrection(text.slice(phrase.start)) : overlaps(phrase, turningTalk)
      const isMeant = second && price.end <= phrase.start && isTurned && pointsToOrder(phrase, text, word?.raw)
      return isMeant ? [{ ...withRestOfCorrection(phrase, around, [], message), turnsOrder: true }] : []
    }
    const isKept = /[只留]/u.test(text.slice(phrase.start, named[0]?.start))
    const { start, end } = withRestOfCorrection(phrase, around, named, message)
    const keepsOnly = KEEPS_ONLY.test(masked(text, named).slice(phrase.start, phrase.end))
    const meant = { named: isKept ? withNeighbours(named, tokens) : named, turnsOrder: true }
    // 不对不对，100是菜钱 leaves nothing as it is.
    const isLeft = leavesOrders && start === phrase.start
    return [{ start, end, ...meant, ...(keepsOnly ? { kept: named } : { leavesOrders: isLeft }) }]
  })
  return [...quoted, ...leads, ...remarks]
}

const NAMES_WITH_PRICE =
  /^[元块]? ?(?:那[个单条注]|[改换变减降→]|加到|[打写报说]?[错重]|不[对要]|应该|是\d|取消|作废|算了|只要)/u

/** 前面那个不要了 above 重新来：06 18各20: what it leads to is an order of its own. */
const ANEW = '我?重新?[发来写报打买]一?[下遍次]?'
const BEGINS_ANEW = matching('gu')`
  ${ANEW}(?<=(?:${CANCELS.source}|不算)[^\n]*\n?\s*${ANEW})
  (?:(?<=\n\s*\S+)[\s:：，,]|[:：]?(?=\s*\n))
`

/** 只要05那个, 留鸡就行, 17就行, 除了05其他都不要, 兔留着其他撤. But 那只狗不要了 and 只要狗不要鸡 take some back. */
const KEEPS_ONLY = matching('u')`
  只[要留写买打](?!\d|.*[改换变])|^就?留|^\s*就(?:[行好够]|可以|\s*吧?$)|[只留除].*(?:其|别的|[都全]).*(?:${CANCELS.source})
`

/** 三中三05 17 29各10，同样这几个号特码也来各20: one more bet, whose numbers nobody has told again. */
const SAME_NUMBERS =
  /(?<=[各每]\s?\d{1,6}[元块]?[\s，,]{1,3})(?:同样)?这[几些]个?[号数]码?(?:[特平]|[二三四]中)[^\d\r\n，,]{0,9}\d+/gu

/** 平特鸡50，老王跟50, 05 17各10，阿强也要10, 05 17各10，要不要加个40？, 05 17各10，送33. But 老王也要12，24各10 holds a list. */
const JOINS_IN = matching('gu')`
  (?<=\d[元块]?[\s，,]{1,3})(?:(?:要不要再?[加来补买]一?个|[送赠][我你的]?)(?:[0-4]\d号?|[${ZODIAC_TEXT}])[?？]?|[两三四五]个都再?加(?:平特|特肖)[${ZODIAC_TEXT}]+\d+[元块]?)(?=\s*$)|
  (?<=(?<!\d)(?<price>\d+)[元块]?[\s，,]{1,3})
  ${PERSON}(?:也[要买打来写跟加]?|跟)[要买打来写]?
  (?:\k<price>(?=[元块]?[，,])|\d+(?=[元块]?\s*(?:$|[。！!\n]|[，,](?! ?\d))))[元块]?
`

/** 46各10（作废）, 最后一个取消, 这行先别写: it names no bet, but its place or its count tells which order it means. */
function pointsToOrder({ start, end }: SourceRange, text: string, word = ''): boolean {
  const said = text.slice(start, end)
  if (namesRow(said, text.slice(0, start))) return true // 老王的改成各20
  if (word === '') return !/\d/u.test(said) && (THIS_ONE.test(said) || COUNTED.test(said))
  return POINTS_TO_ORDER.test(said.replace(word, '')) && !/[没错对]/u.test(said)
}

const POINTS_TO_ORDER =
  /^(?:[这那的都些]|刚才?|[最前后上下以]面?|[一两二三四五六七八九第]|[个单注组行条]|全部|中间|[\s（(【了吧就先】)）掉])*$/u

/** 牛不要了，再写平特虎50, 刚才那单撤了，平特虎50: in front of all prices it may speak of an earlier order. */
function betTakenBack(phrase: SourceRange, { text, tokens, turningTalk }: ReadMessage) {
  const written = text.slice(phrase.start, phrase.end)
  const said = lyingWithin(tokens, phrase.start, phrase.end)
  const named = said.filter(namesBet)
  // 香港演唱会取消了, 老张不买特码
  const besideNames = masked(text, named).slice(phrase.start, phrase.end).replace(CANCELS, '')
  const isOfDailyLife = named.length > 0 && named.every(namesDrawOrPlay) && holdsWordOfDailyLife(besideNames)
  if (!(takesBack(written) || LEAVES.test(written)) || isOfDailyLife) return undefined
  const isTurned = said.some((token) => turnsBet(token) || namesLinkedPlays(token)) || overlaps(phrase, turningTalk)
  const signs = [named.length > 0, EARLIER.test(written), isTurned].filter(Boolean)
  return signs.length > 1 ? named : undefined
}

/** 刚才那单不要了, 他的不要, but not 不要听他的. And 刚才那单 alone may be any. */
const EARLIER = new RegExp(`[刚上前]|那(?:[单注个份]|张单)|(?<![听信学管看])(?:[他她]|${PERSON})们?的`, 'u')

/** 刚才不要的换一个，平特虎50: what follows stands in its place. */
const takesBack = (said: string): boolean => CANCELS.test(said) && !/[错重换改成]|再不中/u.test(said)
/** 狗留着 beside 我的鸡不要了 */
const LEAVES = /留着?[吧哈]?$/u

/** 等下，17改成18 and 17打错了，是18 are one remark each. */
function withRestOfCorrection(
  phrase: SourceRange,
  around: readonly SourceRange[],
  named: readonly SemanticEvidence[],
  { text, tokens }: ReadMessage,
): SourceRange {
  const businessIn = ({ start, end }: SourceRange) =>
    lyingWithin(tokens, start, end).filter(
      (token, place, all) => isSelectionToken(token) && !isPrice(token, place, all),
    )
  const tellsNewBet = businessIn(phrase).at(-1) !== (named.findLast(isSelectionToken) ?? named.at(-1))
  const rest = around.filter((other) => {
    const said = text.slice(other.start, other.end)
    const isReason = TAKES_BACK.test(said) && businessIn(other).length === 0
    if (other.start <= phrase.start) return isReason && other.start < phrase.start
    const isOfBet = isReason && !speaksOfAll(said) && /^[，, ]+$/u.test(text.slice(phrase.end, other.start))
    // 香港平特猪50，老澳不要猪，要狗50: the 狗 is not for 香港.
    const isForDraw = named.some(({ kind }) => kind === '彩种') && /^[就只]?[要买打写][^港澳]*$/u.test(said)
    return isForDraw || (!tellsNewBet && (isOfBet || MOVES_BET.test(said) || opensCorrection(text.slice(other.start))))
  })
  return rangeAround([phrase, ...rest])
}

/** 香港的不买了，放到老澳, 鸡不要了，钱加到狗上 */
const MOVES_BET = /^\p{L}{0,4}[放转挪移调加换改并搬][到去给在]/u

/** 鸡狗各5 除10, 特码08各20 删掉三中三, 鸡50平特 不要了: what turns a bet around stands behind its price, and behind the play that touches it. */
function behindPrice({ start, end }: SourceRange, tokens: readonly SemanticEvidence[], talk: readonly SourceRange[]) {
  const said = lyingWithin(tokens, start, end)
  const isBehind = (told: SourceRange): boolean =>
    said.findLast((token) => token.end <= told.start && /\S/u.test(token.raw) && token.kind !== '单位')?.kind === '金额'
  // 46写成40了吧 40各20才对 speaks of the 46 from its first word on.
  const word = said.findLast(turnsBet) ?? lyingWithin(talk, start, end).slice(0, 1).find(isBehind)
  const price = said.filter(isPrice).findLast((token) => token.end <= (word?.start ?? start))
  const unit = said.find((token) => token.kind === '单位' && token.start === price?.end) ?? price
  const title = said.find((token) => namesDrawOrPlay(token) && token.start === unit?.end)
  return { start: (title ?? unit)?.end ?? start, end }
}

/** 34不好，不写 is one. */
const PHRASE =
  /[^\s，,。！!？?；;~…](?:(?:[^，,。！!？?；;~…\r\n]|(?<=不\p{L})[，,](?=不[写要买打]))*[^\s，,。！!？?；;~…])?/gu

/** 只留狗 speaks of all that is played beside the 狗. */
function withNeighbours(
  named: readonly SemanticEvidence[],
  tokens: readonly SemanticEvidence[],
): readonly SemanticEvidence[] {
  const played = tokens.find((token) => isSelectionToken(token) && named.some((bet) => plays(token, bet)))
  return tokens.filter((token) => isSelectionToken(token) && token.line === played?.line)
}

/** What the phrase names, where that is played before it. */
function betTurned(phrase: SourceRange, message: ReadMessage): Pick<TurningRemark, 'named' | 'leavesOrders'> {
  const remark = remarkOnBet(phrase, message)
  if (!remark) return {}
  const isLeft = isLeftAsItIs(remark)
  if (!speaksOfPlayed(remark) && !refusesBet(remark, isLeft) && !keepsPlay(remark)) return {}
  // 19 31各50，其他鼠的不要
  return { named: remark.named, leavesOrders: isLeft || /^其[他它余]/u.test(remark.written) }
}

type RemarkOnBet = NonNullable<ReturnType<typeof remarkOnBet>>

/** What a phrase says of a bet that it names and turns. */
function remarkOnBet(phrase: SourceRange, { text, tokens, turningTalk }: ReadMessage) {
  const written = text.slice(phrase.start, phrase.end)
  const said = lyingWithin(tokens, phrase.start, phrase.end)
  // 不要, 改成. There is none where only the wording turns the bet.
  const word = said.findLast(turnsBet)
  // 17是18, 狗羊那个写成狗鸡: the new bet stands behind what turns the old one.
  // But behind the 40各20 of 46写成40了 40各20才对 stands nothing more about the old one.
  const price = said.find(isAmount)
  const turn = word ?? turningTalk.findLast((talk) => shares(phrase, talk) && talk.start < (price ?? phrase).end)
  const namesAll = !word && takesBack(written)
  const before = turn && !namesAll ? said.filter((token) => token.start < turn.start) : said
  const isPlayedAbove = (bet: SemanticEvidence, orItsPrice: boolean): boolean =>
    tokens.some((token) => token.end < phrase.start && (orItsPrice || !isAmount(token)) && plays(token, bet))
  const told = betsTold(written, phrase, said, before, (bet) => isPlayedAbove(bet, false))
  const [named, selections] = [told.filter(namesBet), told.filter(isSelectionToken)]

  const isTurned = turn || (namesAll && named.some(namesLinkedPlays))
  const isPricedBefore = (word || before.some(namesBet) ? before : said).some(isAmount)
  // 鸡是香港的 may tell the draw of all.
  const tellsDraw = selections.length > 0 && TELLS_DRAW.test(written)
  // 平特兔或者虎100 below 特肖兔100 is a bet of its own.
  const isOther = price && turn && /^(?:或者?|还是)$/u.test(text.slice(turn.start, turn.end))
  if (named.length === 0 || !isTurned || isPricedBefore || tellsDraw || isOther) return undefined

  const isNamedFirst = told === before
  const isPlayed = (selections.length > 0 ? selections : named).every((bet) => isPlayedAbove(bet, isNamedFirst))
  // 大单说22，34各10 and 44各10o are bets that nobody can read.
  const tellsNewBet = said.some(
    (token) => token.kind === '介词' || (isSelectionToken(token) && !before.includes(token)),
  )
  const isPriced = price !== undefined
  return { phrase, text, written, word, named, isNamedFirst, isPlayed, isPriced, tellsNewBet }
}

/** 除了25 below 21到30各5, 10改20 below 05 17各10, but not 第一组加10 */
const speaksOfPlayed = ({ word, named, isPlayed }: RemarkOnBet): boolean =>
  isPlayed || (word !== undefined && named.some(isSelectionToken) && EXCEPTS.test(word.raw) && !CHANGE.test(word.raw))

/** 特码先不写 below 05 17各10: the orders tell whether they are meant. But in 改成鸡 and 漏了29 the bet is new. */
function refusesBet(remark: RemarkOnBet, isLeft: boolean): boolean {
  const { written, word, named, isNamedFirst, isPriced, tellsNewBet } = remark
  if (!isPriced && takesBack(written)) return true
  if (!isNamedFirst) return false
  const isRefusedByWord = word && (!named.some(isSelectionToken) || !CHANGE.test(word.raw) || CANCELS.test(written))
  return isRefusedByWord || (!(isPriced || tellsNewBet || isLeft || KEEPS.test(written)) && isOnlyLedTo(remark))
}

/** 只要特码 beside 05 17各10, where nobody has written it */
const keepsPlay = ({ written, named }: RemarkOnBet): boolean =>
  !named.some(isSelectionToken) && named.some(({ kind }) => kind === '玩法') && KEEPS_ONLY.test(written)

/** The old bet: what is denied or mistaken, else what stands before the word that turns it. */
function betsTold(
  written: string,
  { start }: SourceRange,
  said: readonly SemanticEvidence[],
  before: readonly SemanticEvidence[],
  isPlayed: (bet: SemanticEvidence) => boolean,
): readonly SemanticEvidence[] {
  // 不是22是23, 是23不是22. But 15不是10是30 denies the price of the 15.
  const { index = 0, 0: denial = '' } = /不是[^是]*/u.exec(written) ?? {}
  const denied = lyingWithin(said, start + index, start + index + denial.length).filter(
    (bet) => isSelectionToken(bet) && (isPlayed(bet) || !before.some(isPlayed)),
  )
  const mistaken = MISTAKES.test(written) ? said.filter((bet) => isSelectionToken(bet) && isPlayed(bet)) : []
  const told = [denied, mistaken, before.some(namesBet) ? before : []].find(({ length }) => length > 0)
  // The 200 of 要不要加到200 is a stake.
  return told ?? said.filter(({ raw }, place) => !(/^\d/u.test(raw) && said[place - 1]?.raw === '到'))
}

/** 帮我把鸡 leads to what is said of the 鸡. But 马上到 names no 马. */
function isOnlyLedTo({ phrase: { start, end }, text, written, named }: RemarkOnBet): boolean {
  const besideNames = masked(text, named).slice(start, end)
  const isInDailyWord = holdsWordOfDailyLife(written) && !holdsWordOfDailyLife(besideNames)
  return !isInDailyWord && isLead(text.slice(start, named[0]?.start))
}

/** 46写成40了 speaks of whichever of them is played. */
const MISTAKES = /[写打报说看听记搞弄]成 ?(?:\d+|.)了/u
/** 17算了，鸡留着; 包红波100还是200我问一下他 */
const KEEPS = /^还是|留着?$|要$/u
const KEPT_BESIDE = new RegExp(`(?:${CANCELS.source})[^\\n，,]*[，,]\\s*$`, 'u')
const TELLS_DRAW = new RegExp(`是${DRAW_SAID}`, 'u')

/** 羊不要了，兔留着, 龙那个取消，虎照旧: the second phrase is turned only by the first. 另外 24 买多少 is one more bet. */
function isLeftAsItIs({ phrase: { start, end }, text, written, word, named, isPriced }: RemarkOnBet): boolean {
  if (KEEPS.test(written) && KEPT_BESIDE.test(text.slice(Math.max(0, start - 60), start))) return true
  if (word || isPriced) return false
  if (named.some(namesLinkedPlays)) return !takesBack(written)
  if (/^另外.*多少/u.test(written)) return true
  if (TELLS_PRICE.test(text.slice(start, end + 9))) return false
  const [first = leftOut(), last = first] = [named[0], named.at(-1)]
  return orderLeaningOf(`${text.slice(start, first.start)}◎${text.slice(last.end, end)}`) <= 0
}

/** 05 17各10，是5，不是50, and 30那个少买点，10块就够, 23那个加到30 */
const TELLS_PRICE = /^是[^，,\n]+[，,] ?不是|^[^，,\n]*(?:[多少减][买打写下来]?一?[点些]|[加提升涨降减]到|那[个注]\d)/u

/** The 20 of 平特蛇20作废 is read as a number. */
const isPrice = (token: SemanticEvidence, place: number, all: readonly SemanticEvidence[]): boolean =>
  isAmount(token) || (all[place - 1]?.kind === '生肖' && /^[1-9]/u.test(token.raw))

/** 改到, but not 送货改到明天 or 不改. */
const turnsBet = ({ kind, raw }: SemanticEvidence): boolean =>
  !/不[改换变]/u.test(raw) &&
  (kind === '撤销' ||
    kind === '否定' ||
    (kind === '噪声' && (EXCEPTS.test(raw) || (CHANGE.test(raw) && !holdsWordOfDailyLife(raw.replace('应', ''))))))

export const EXCEPTS =
  /^(?:[都全但各]部?是?|每个?|的?[那这][个单注组])?(?:除(?![夕草])|例外|减(?!肥)|扣(?!了?\d*分)|剔|排除|去[除掉]|去$|撇(?!撇)|丢|拿[走掉]|不[含包带]|没有|[缺漏少]了?(?:一?个)?(?!\p{L}))/u
const CHANGE = /[改换变按]|到$|^我?[只留]|^(?:不对|应该是?|应为)$/u
/** 只要这些, 只是玩玩. But 只要这个, 只要前两条 and 只买一单 leave others out. */
const MAY_KEEP_ALL = /^我?只(?!.*(?:[一第前后]|这[行组注个]))/u
