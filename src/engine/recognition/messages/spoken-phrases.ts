import { mayTake } from '../../clauses/layouts/ruling-play'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { holdsNumeral } from '../../evidence/roles/role-free-residuals'
import { isSystemMark } from '../../evidence/token-questions'
import { BARE_BET, isBareBet } from '../../language/bare-bets'
import { isLead, PERSON } from '../../language/leads'
import { oncePer } from '../../language/once-per'
import { orderLeaningOf } from '../../language/order-leaning'
import { IF } from '../../language/sums-told'
import { holdsWordOfDailyLife, OTHER_DAY } from '../../language/talk'
import { PLAY_NAME } from '../../language/written-plays'
import { LAST_NUMBER } from '../../numbers/draw-numbers'
import { isPlaceVerb, NAMES_STAKE, type Word } from './spoken-words'

/** What stands between two pauses. */
export type Phrase = readonly Word[]

export const wordingOf = (phrase: Phrase, text: string): string => text.slice(phrase[0]?.start, phrase.at(-1)?.end)

export const tokensOf = (phrase: Phrase): readonly SemanticEvidence[] => phrase.flatMap(({ tokens }) => tokens)

/** In C罗7号 我买7号100 an order begins with 我买, which has gone. */
export const PAUSE = /[，,。！!？?；;~…\r\n]|我[买要来打写押下]/u

/** 想好了，就买这个: a sentence is weighed whole. */
export const FULL_STOP = /[。！!？?；;\r\n]/u

export function cutAt(pause: RegExp, text: string, words: readonly Word[]): readonly Phrase[] {
  const phrases: Word[][] = []
  let end = words[0]?.start ?? 0
  for (const word of words) {
    const last = phrases.at(-1)
    const gap = text.slice(end, word.start)
    const isListed = LISTED.test(text.slice(Math.max(0, (last?.at(-1)?.start ?? 0) - 1), word.end + 2))
    const isApart = pause.test(gap)
      ? !isListed
      : last && isLead(BLANK_OR_PICTURE.exec(gap)?.[1] ?? '?') && isBetBesideTalk(last, word, text)
    if (!last || isApart) phrases.push([])
    phrases.at(-1)?.push(word)
    end = word.end
  }
  return phrases
}

/** Also the end of [捂脸], and what leads to the order behind it */
const BLANK_OR_PICTURE = /^(?:(?:[、\s\]\p{So}\p{Sk}]|\uFE0F|\u200D)+|[:：]\s*)(\p{L}*)$/u

/** 38 100 我去接孩子, 红波各2 跑了15公里, 猪肉15一斤 猪50, 三中三太难了 特码05 17各10: a blank parts talk from a whole bet. But 下期 平特狗100 is one, and so is 要是有小费 我就买05 100. */
function isBetBesideTalk(last: Phrase, word: Word, text: string): boolean {
  const said = wordingOf(last, text)
  // 我也玄学 平特蛇 或 平特马 各20
  if (SETS_CONDITION.test(said) || OFFERS_CHOICE.test(said)) return false
  if (speaksOfOther(word)) return isBareBet(said) || (last.every(({ isStrange }) => !isStrange) && isPriced(last))
  const tellsOfPlay = () => last.at(-1)?.isStrange && last.some(holdsPlay) && !/[或么然也]|还是/u.test(said + word.said)
  if (
    holdsPlay(word) &&
    (isPriced([word]) || tellsOfPlay()) &&
    !last.some(({ tokens }) => tokens.some(leavesRoomForBet))
  )
    return last.some(({ isStrange }) => isStrange) && !ENDS_IN_OTHER_DAY.test(said)
  // 20块紧张啥 16 28各20: the list has a price of its own.
  const tellsSum =
    last.some(({ isStrange }) => isStrange) &&
    last.some(holdsStake) &&
    !last.some(holdsTarget) &&
    !/[各每一昨明前后上下]/u.test(said)
  if (tellsSum && [BARE_BET, PRICED_LIST].some((bet) => bet.test(text.slice(word.start)))) return true
  // In 上班 平特 猴 100 the play rules the 猴, and 下班 36 48 10元 and 运气好来一注05 17各10 play both.
  // 酱油要一瓶，码我要 46各20
  if (
    last.slice(-1).some((before) => holdsTarget(before) || (before.isStrange && isLead(before.said))) ||
    /\D0?\d\d?$/u.test(said.slice(-4))
  )
    return false
  return BARE_BET.test(text.slice(word.start)) && last.some(speaksOfOther) && orderLeaningOf(`${said} ◎`) < 0
}

const PRICED_LIST = /^(?:[0-4]\d[ .、]?){1,20}号?[各每]个?\d/u
const SETS_CONDITION = new RegExp(IF, 'u')
const OFFERS_CHOICE = /(?:或者?|还是|要么)$/u
const ENDS_IN_OTHER_DAY = new RegExp(`${OTHER_DAY}$`, 'u')

/** 语音转的字：08，23，41各10: the 08 belongs to its list, not to the words in front. */
const LISTED = /^[:：]\d\d ?[，,] ?\d\d ?[，,各每]/u

/** 来个虎嘛，平特，五十, 平特照旧，狗100: a play and what is played belong together. */
export function phrasesIn(text: string, words: readonly Word[]): readonly Phrase[] {
  const phrases: Phrase[] = []
  for (const phrase of cutAt(PAUSE, text, words)) {
    const before = phrases.at(-1) ?? []
    const gap = text.slice(before.at(-1)?.end, phrase[0]?.start)
    const isOpen = !/[\r\n]/u.test(gap) && before.some(holdsTarget)
    const isRest =
      holdsOrder(phrase) &&
      !(asksForTerms(phrase) && (FULL_STOP.test(gap) || !mayBePlayOf(phrase, before))) &&
      ![holdsSelection, holdsPlay].some((holds) => before.some(holds) && phrase.some(holds))
    // 阿伯我也买19，5块, 阿伯我也跟19，5块, 老赵47，50块
    const said = before[0]?.said ?? ''
    const isAsked = (isPriced(before) && !phrase.some(holdsTarget)) || /跟$/u.test(said) || ENDS_IN_PERSON.test(said)
    const isPrice = isAsked && !before.some(holdsStake) && phrase.every(holdsStake)
    if (isOpen && (isRest || isPrice)) phrases[phrases.length - 1] = [...before, ...phrase]
    else phrases.push(phrase)
  }
  return phrases
}

/** 三中三几倍, 三中三怎么买, 三中三四个号多少钱, 还能买三中三吗. But 香港还收吗 may want the same there. */
export const asksForTerms = (phrase: Phrase): boolean => {
  const said = phrase.map((word) => word.said).join('')
  if (/怎么[买玩赔算]|[什啥]么?意思|多少钱/u.test(said)) return !phrase.some(holdsSelection)
  return /(?:多少|几)倍|赔率?是?[多几]/u.test(said) || (/[收能][^收能]*吗/u.test(said) && phrase.some(holdsPlay))
}

/** 三中三准备好了 above 05 17 28 50元, 老王 三中三 above 05 17各10, 老李 特码. But no number is 平特. */
export function mayBePlayOf(phrase: Phrase, order: Phrase, text = ''): boolean {
  if (order.some(holdsPlay)) return false
  const list = tokensOf(order)
  const plays = tokensOf(phrase).filter((token) => token.kind === '玩法' || isSystemMark(token))
  const others = phrase.filter(({ tokens }) => !tokens.some((token) => plays.includes(token)))
  const isHeading = !phrase.some(({ said }) => /[不没]/u.test(said))
  const isNamed = isHeading && others.every((word) => isOnlyDraws(word) || ENDS_IN_PERSON.test(word.said))
  const isLast = isHeading && others.at(-1) !== phrase.at(-1)
  const isOther = ({ raw }: SemanticEvidence) =>
    raw === '特码'
      ? OTHER_PLAY.test(text.slice(0, phrase[0]?.start))
      : raw !== '平特' || !list.some(({ kind }) => kind === '号码')
  return plays.some((play) => isNamed || (isOther(play) && (isLast || (play.kind === '玩法' && mayTake(play, list)))))
}

const OTHER_PLAY = new RegExp(`(?!特码)${PLAY_NAME}`, 'u')

export const ENDS_IN_PERSON = new RegExp(`${PERSON}(?:只?[要买]|说|的是?)?$`, 'u')

export const isOnlyDraws = ({ isStrange, tokens }: Word): boolean =>
  !isStrange && tokens.every(({ kind }) => kind === '彩种')

export const asTalk = (word: Word): Word => ({ ...word, isStrange: true })

export const touches = (word: Word, other: Word | undefined): boolean =>
  other?.end === word.start || other?.start === word.end

// What a phrase holds

/** Something to play, to pay or to take back. */
export const holdsTrade = ({ said, tokens }: Word): boolean =>
  NAMES_STAKE.test(said) ||
  tokens.some((token) => isSelectionToken(token) || ['金额', '玩法', '彩种', '撤销', '否定'].includes(token.kind))

/** A play, or something with its price. */
export const holdsOrder = (phrase: Phrase): boolean => isPriced(phrase) || phrase.some(holdsPlay)

export const holdsPlay = ({ tokens }: Word): boolean => tokens.some(({ kind }) => kind === '玩法')

export function isPriced(phrase: Phrase): boolean {
  const tokens = tokensOf(phrase.filter(({ isStrange }) => !isStrange))
  const marker = tokens.findIndex(leadsToPrice)
  return (
    // In 05 17各拿10块 the price is yet to come behind 各.
    (marker >= 0 && tokens.slice(marker).some(namesSum)) ||
    (tokens.some(isSum) && tokens.some((token) => token.kind === '玩法' || isSelectionToken(token))) ||
    // 兔10晚点转你, 红波5下班转
    tokens.some(({ kind }, place) => kind === '号码' && /生肖|属性/u.test(tokens[place - 1]?.kind ?? ''))
  )
}

const namesSum = (token: SemanticEvidence): boolean => /\d/u.test(token.raw) || isSum(token)

const holdsStake = ({ tokens }: Word): boolean => tokens.some(isStake)

export const isStake = (token: SemanticEvidence): boolean => isSum(token) || Number(token.raw) > LAST_NUMBER

/** The 一 of 28一斤 is none. */
export const isSum = ({ kind, raw }: SemanticEvidence): boolean => kind === '金额' && raw !== '一'

export const leadsToPrice = (token: SemanticEvidence): boolean =>
  (token.kind === '介词' && token.normalized !== 'inclusive-range') || isPlaceVerb(token)

export const holdsTarget = ({ isStrange, tokens }: Word): boolean =>
  !isStrange &&
  tokens.some((token) => token.kind === '玩法' || (isSelectionToken(token) && !(Number(token.raw) > LAST_NUMBER)))

export const holdsSelection = ({ isStrange, tokens }: Word): boolean => !isStrange && tokens.some(isSelectionToken)

export const speaksOfOther = oncePer(
  ({ isStrange, said }: Word): boolean => isStrange && !isLead(said) && holdsWordOfDailyLife(said),
)

/** A price, a number, or a word that takes something back. */
export const leavesRoomForBet = (token: SemanticEvidence): boolean =>
  ['金额', '介词', '号码', '撤销'].includes(token.kind) || holdsNumeral(token) || /\d/u.test(token.raw)
