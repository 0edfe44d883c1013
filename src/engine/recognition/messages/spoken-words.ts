import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { holdsNumeral } from '../../evidence/roles/role-free-residuals'
import { overlaps } from '../../evidence/scan-text'
import { isUnresolvedNoise } from '../../evidence/token-questions'
import { EVERYDAY_NUMBER } from '../../language/everyday-numbers'
import { placesIn } from '../../language/late-pattern'
import { PERSON, THE_GAME } from '../../language/leads'
import { AND } from '../../language/numbers-in-words'
import {
  hasUnresolvedSemanticResidualBusinessRole,
  opensOrderBeforeColon,
} from '../../language/residual-business-roles'
import { isWithin, matching, pattern, type SourceRange } from '../../language/source-text'
import { ASKS_FOR_REPLY, EVERYDAY_WORD, isChat, leavesOrderOpen, numbersOfThings } from '../../language/talk'
import { PLAY_NAME } from '../../language/written-plays'
import { HIGH_STAKE, ONE_TO_NINE, PRICE_WORDS } from '../../language/written-prices'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'

/** What stands between blanks, marks and words of another sort. */
export interface Word extends SourceRange {
  /** Nobody knows it. */
  readonly isStrange: boolean
  readonly said: string
  readonly tokens: readonly SemanticEvidence[]
}

export function wordsOf(text: string, tokens: readonly SemanticEvidence[]): readonly Word[] {
  // 不要这单 is one command.
  const everyday = [...placesIn(text, EVERYDAY), ...numbersOfThings(text)].filter(
    (place) => !tokens.some((token) => token.kind === '撤销' && isWithin(place, token)),
  )
  // The scan reads 不是 by itself.
  const isStrange = (token: SemanticEvidence): boolean =>
    // 别打电话, but 电话28 names a number. 05 17意思二十，46五十 tells a stake.
    ((isTalk(token) || (hasKnowledge(token, CONTACT) && !/^\s*[\d:：]/u.test(text.slice(token.end)))) &&
      !(ENDS_IN_SUM.test(token.raw) && tokens.some((bet) => bet.end === token.start && isSelectionToken(bet)))) ||
    (ASKS.test(text.slice(Math.max(0, token.start - 1), token.end)) && NO_BET_BEHIND.test(text.slice(token.end)))
  const others = tokens.flatMap(withSumApart).filter(
    (token, place, all) =>
      /[\p{L}\p{N}]/u.test(token.raw) &&
      !isNeutral(token) &&
      // 共20块
      !(token.kind === '单位' && all[place - 1]?.kind === '合计') &&
      (isStrange(token) || !overlaps(token, everyday)),
  )
  const pieces: readonly Word[] = [
    ...everyday.map(({ start, end }) => ({ start, end, isStrange: true, said: text.slice(start, end), tokens: [] })),
    ...others.map((token) => {
      const said = isPlayed(token) && token.kind !== '介词' ? ' ' : token.raw
      return { start: token.start, end: token.end, isStrange: isStrange(token), said, tokens: [token] }
    }),
  ].toSorted((a, b) => a.start - b.start)

  const words: OpenWord[] = []
  for (const [place, written] of pieces.entries()) {
    const last = words.at(-1)
    const piece = isPartOfTalk(written, last, pieces[place + 1])
      ? { ...written, isStrange: true, said: text.slice(written.start, written.end) }
      : written
    const isJoined =
      last && (piece.start <= last.end || (!piece.isStrange && RANGE.test(text.slice(last.end - 1, piece.start + 1))))
    if (isJoined && last.isStrange === piece.isStrange) words[words.length - 1] = joined(last, piece)
    else words.push({ ...piece, tokens: [...piece.tokens] })
  }
  return words
}

const CONTACT = 'ontology.annotation.numeric-contact-label'

/** 拿一百出来 is talk around a sum, like 拿100出来. */
function withSumApart(token: SemanticEvidence): readonly SemanticEvidence[] {
  if (!isUnresolvedNoise(token)) return [token]
  let end = token.start
  return token.raw.split(SUM_IN_WORDS).map((raw, place) => {
    const start = end
    end += raw.length
    return { ...token, raw, start, end, ...(place % 2 === 1 && { kind: '金额' }) }
  })
}

/** But 弄他一百吧 and 小三百 may end with a stake. */
const SUM_IN_WORDS = /(?<=.)([一二两三四五六七八九][百千][一二三四五六七八九十零]*[元块蚊]?钱?)(?=\p{L}{2})/u

/** 下班, 记一下, 这组号码不错: it means nothing by itself. But in 05 06买了 nothing else has a price. */
function isPartOfTalk({ tokens, start, end }: Word, last: Word | undefined, next: Word | undefined): boolean {
  if (!tokens.some((token) => isPlaceVerb(token) || token.raw === '号码')) return false
  const isBought = next?.said === '了' && last?.end === start && last.tokens.slice(-1).some(isSelectionToken)
  return next?.start === end ? next.isStrange && !isBought : last?.isStrange === true && last.end === start
}

/** 30-40, 3、4 */
const RANGE = /^(?:.[-~./比到至].|\d[:：、]\d|\D、\D)$/u

type OpenWord = Word & { readonly tokens: SemanticEvidence[] }

/** The longer word takes over the list of the first: a word may grow over a whole message. */
function joined({ start, end, said, tokens }: OpenWord, next: Word): OpenWord {
  tokens.push(...next.tokens)
  // A word of daily life may stand in a longer one.
  const both = said + next.said.slice(Math.max(0, end - next.start))
  return { start, end: Math.max(end, next.end), isStrange: next.isStrange, said: both, tokens }
}

export const isPlayed = (token: SemanticEvidence): boolean =>
  isSelectionToken(token) || ['介词', '金额', '单位', '玩法', '彩种'].includes(token.kind)

export const isPlaceVerb = ({ kind, knowledgeIds }: SemanticEvidence): boolean =>
  kind === '命令' || (kind === '噪声' && knowledgeIds?.includes('ontology.command.place') === true)

/** The 的 of 香港的 and 一共200 say nothing of what is played. */
const isNeutral = ({ kind, coverage, knowledgeIds }: SemanticEvidence): boolean =>
  kind === '合计' || (kind === '噪声' && coverage?.classification === 'approved-annotation' && !knowledgeIds?.length)

/** 今晚 and 帮我, and what stands behind a sum, are known, but only as talk. */
const isTalk = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.annotation.approved-business-prefix', 'ontology.annotation.declared-subtotal-tail') ||
  isUnknownWord(token)

/** 房租2500, 改天一起打牌: what holds a word of the trade is talk only where all the rest tells so. */
function isUnknownWord(token: SemanticEvidence): boolean {
  const { raw } = token
  if (!/\p{L}/u.test(raw) || READ_BY_OTHERS.test(raw) || ASKS.test(raw)) return false
  if (
    hasKnowledge(
      token,
      'ontology.command.future-order-scheduling',
      'ontology.command.unresolved-business-modifier',
      'ontology.command.trailing-cancel-short',
    )
  )
    return isChat(raw.replace(/说?再加$/u, '')) || (!CHANGES_PART.test(raw) && leavesOrderOpen([raw]))
  if (!isUnresolvedNoise(token) || token.knowledgeIds?.length) return false
  const said = raw.replace(EVERYDAY, '')
  const mayBeBusiness = holdsNumeral({ ...token, raw: said }) || hasUnresolvedSemanticResidualBusinessRole(said, false)
  const isTitle = () => opensOrderBeforeColon(raw.replace(NAME, '')) // 老王连码05 17各10
  return !mayBeBusiness || (isChat(raw) && !isTitle() && !JOINS_NUMBER.test(raw) && !NAMES_STAKE.test(raw))
}

const NAME = new RegExp(`^${PERSON}的?`, 'u')

/** 08 跟二十，嗯，每个十五块 plays the 20, too, and 写上十七二十块 the 17. In 鸡2千多 the 2 is no price. */
const JOINS_NUMBER = new RegExp(
  `^[一二两三四五六七八九]?[百千万][多来个]|[一二三四五六七八九十]号?${AND}$|^${AND}[一二三四五六七八九十]|十[一二三四五六七八九]?[二三四五六七八九]?十[元块]`,
  'u',
)

/** 来一百: the scan finds no sum in it. */
export const NAMES_STAKE = new RegExp(`^${PRICE_WORDS}${HIGH_STAKE}[元块]?$`, 'u')

const ENDS_IN_SUM = new RegExp(`[${ONE_TO_NINE}两]?[十百][${ONE_TO_NINE}]?[元块]?$`, 'u')

/** 18改成29 speaks of what stands beside it. */
const CHANGES_PART = /^(?:修?[改换][成为]?|减半)$/u

const READ_BY_OTHERS = matching('u')`
  ^
  (?:
    都是?|同[数上样]|[其当]中|应该?是|还有|然后
    |那个|另外|加上?|外加?|以及|包括|包含|[金木水火土]{2,5}
    |[含连]|连同|一起|[再还][要来买打下写]
  )
  $
  |^[二两三四五六七八九十][注份]$|^也[要来买打是](?!你)
  |^(?:其[他它余]|剩[下余])的?$|^(?:[以上下前后][上下面]|[这那几个些单条组注码号]|我的?|今[天晚])*[全都]部?是$
  |(?:准备|打算|计划)再?(?:下|$)|想下注|^[两三]个?(?:[边盘彩]|地方?)(?:都.*)?$
  |(?:明[天晚]|下一?期)的(?:.{0,2}[买写报打下]|$)
`
/** 05各10，能不能写 and 能不能这样买：05各10 ask about an order, but 能不能下05各10 asks for one. */
export const ASKS = /是不是|能不能(?!赊)|是否[下买打]|可以下/u
const NO_BET_BEHIND = /^[^\d，,。！!？?；;:：\r\n]*(?:[，,。！!？?；;:：\r\n]|$)/u

const BEGINS_BET = `(?:${PLAY_NAME}|\\d\\d|[一两二三四五六七八九\\d](?:[注组]|个[号数码，,:：])|[${ZODIAC_TEXT}]+[各\\d])`
/** Words in which each character is one of the trade, forms of address, places, stickers, counts. */
const EVERYDAY = new RegExp(
  [
    EVERYDAY_WORD,
    EVERYDAY_NUMBER,
    '\\[(?:\\d{3}|猪头)\\]|(?<!\\d)@(?!\\d)[^\\s:：，,]+',
    // 狗狗很乖, but not 狗狗各10
    `(?<pet>[${ZODIAC_TEXT}])\\k<pet>(?=[^\\P{L}各每也都要来买打押写加${ZODIAC_TEXT}${HAN_NUMERALS}])`,
    pattern`
      ${THE_GAME}
      |(?:加一|[订下收加补跟新录报急接截这一上])单(?![双大小数各\d])|(?<=了一?[个笔张])大单(?!各)
      |(?:第|[一总]?共|(?<![^\n])(?=\d+[单笔][:：]?\n))\s?[\d一二两三四五六七八九]{1,2}[单笔样]
    `,
    // But 在香港买平特鸡50 and 放在香港 05各10 name the draw.
    `(?:(?<![放记买打下押收报加算挂改])(?:到|(?<![现写])在)|[去从住])[了过趟]?(?:香港|澳门)(?!(?:[买打下押写来要整搞弄]|(?<=(?<![^\\s，,。])在..) ?)${BEGINS_BET})|(?<![写改换转打买放加])[离回返归靠抵进飞][了过趟往]?(?:香?港|澳门)|楼下(?!码)`,
    // 香港的表妹来了, 香港天气好, 老澳门街, 我是老澳门人, 香港话我不会说. But 香港话平特鸡50 may be 香港的话.
    `(?:香港|老?澳门)(?:街|天气|机场|酒店|人(?![买打押下写来要])|(?<=[说讲学听]..)话|话(?=\\p{L}{0,4}[说讲懂])|(?:今[天晚日])?(?:挂|[下落]大?雨|[刮打]大?风)|的?${PERSON}(?=(?:[们都也要今天晚刚]|一家)*(?:过?来[了玩看住]|回[来去国]|打电话|结婚)))`,
    pattern`
      [${ZODIAC_TEXT}肖]
      (?:[哥姐总叔姨嫂爷婶伯董兄女]|[妈爸]{1,2}(?![妈爸\s]?\d)|(?<=[龙虎马牛])少(?=[\s，,]|$)|老板|师傅|老师|经理|女士|先生)
      (?!\d(?!\d(?:[ .,，、]{1,2}\d\d)*[各每]))
    `,
    ASKS_FOR_REPLY,
  ].join('|'),
  'gu',
)
