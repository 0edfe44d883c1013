import { holdsBareBet } from '../language/bare-bets'
import { holdsPricedPicture } from '../language/doubts'
import { DRAW_SAID } from '../language/draws'
import { matching, pattern } from '../language/source-text'
import { asksAboutGame, EARLIER_ORDER, turnsOtherOrder, withoutLeadsAndThanks } from '../language/talk'
import { GIVES_AWAY } from '../language/who-and-when'
import { PLAY_NAME } from '../language/written-plays'
import { SUM } from '../language/written-prices'
import { LEGAL_NUMBER } from '../numbers/draw-numbers'
import { HOLDS_ZODIAC, ZODIAC_TEXT } from '../numbers/zodiac-table'
import { ACKNOWLEDGEMENT_LABEL, isCompleteEmojiReaction, REACTION_LABEL } from './message-metadata'

/** What became of the text that is judged. */
export type ProcessingKind =
  | '无法识别'
  | '图片占位'
  | '撤销指令'
  | '撤销待人工核查'
  | '玩法冲突待人工核查'
  | '彩种关联待人工核查'
  | '聊天消息'
  | '确认消息'
  | '彩种提示'

interface ReviewPolicyInput {
  readonly kind: ProcessingKind
  readonly text: string
  /** The text from which the item came has changed since. */
  readonly staleSourceReference?: boolean
}

type ReviewReasonCode =
  | 'stale-source-reference'
  | 'reaction'
  | 'non-text'
  | 'reply-symbol'
  | 'cancellation'
  | 'gameplay-conflict'
  | 'region-conflict'
  | 'accounting-review-chat'
  | 'planned-or-question-order'
  | 'missing-order-fields'
  | 'system-message'
  | 'ordinary-chat'
  | 'suspected-order'

export interface ReviewSubmissionVerdict {
  /** The user must look at it before the orders are booked. */
  readonly isBlocking: boolean
  readonly reasonCode: ReviewReasonCode
}

/** Does an item block submission? */
export function reviewSubmissionPolicy(
  input: ReviewPolicyInput,
  reactionLabels: readonly string[] = REACTION_LABEL,
): ReviewSubmissionVerdict {
  return REVIEW_RULES.find(({ holds }) => holds(input, reactionLabels)) ?? SUSPECTED_ORDER
}

const SUSPECTED_ORDER: ReviewSubmissionVerdict = { isBlocking: true, reasonCode: 'suspected-order' }

interface ReviewRule extends ReviewSubmissionVerdict {
  readonly holds: (input: ReviewPolicyInput, reactionLabels: readonly string[]) => boolean
}

/** The first rule that holds gives the verdict. */
const REVIEW_RULES: readonly ReviewRule[] = [
  blocks('stale-source-reference', ({ staleSourceReference = false }) => staleSourceReference),
  passes('reaction', ({ text }, labels) => isReaction(text, labels)),
  passes('non-text', ({ kind, text }) => kind === '图片占位' || NON_TEXT_PATTERN.test(text)),
  passes('reply-symbol', ({ text }) => REPLY_SYMBOL_ONLY_PATTERN.test(text)),
  blocks('cancellation', ({ kind, text }) => CANCELLATION_KINDS.has(kind) || CANCELLATION_PATTERN.test(text)),
  blocks('gameplay-conflict', ({ kind }) => kind === '玩法冲突待人工核查'),
  blocks('region-conflict', ({ kind }) => kind === '彩种关联待人工核查'),
  passes(
    'accounting-review-chat',
    ({ text }) => ACCOUNTING_REVIEW_CHAT_PATTERN.test(text) && !hasSuspectedOrderEvidence(text),
  ),
  blocks('planned-or-question-order', ({ text }) => plansOrAsksForOrder(text)),
  blocks('missing-order-fields', ({ text }) => hasSuspectedOrderEvidence(text)),
  passes('system-message', ({ kind }) => CHAT_KINDS.has(kind)),
  passes('system-message', ({ kind, text }) => kind === '无法识别' && isSystemMessage(text)),
  passes('ordinary-chat', ({ kind }) => kind === '无法识别'),
]

function blocks(reasonCode: ReviewReasonCode, holds: ReviewRule['holds']): ReviewRule {
  return { isBlocking: true, reasonCode, holds }
}

function passes(reasonCode: ReviewReasonCode, holds: ReviewRule['holds']): ReviewRule {
  return { isBlocking: false, reasonCode, holds }
}

const CANCELLATION_KINDS: ReadonlySet<ProcessingKind> = new Set(['撤销指令', '撤销待人工核查'])

const CHAT_KINDS: ReadonlySet<ProcessingKind> = new Set(['聊天消息', '确认消息', '彩种提示'])

/** Whether a text without an order speaks of plays, numbers or prices. */
export const hasSuspectedOrderEvidence = (text: string): boolean => tellsOfBet(text) || turnsOtherOrderByTone(text)

/** Whether it says more than a remark that nothing but its wording turns against an order. */
function tellsOfBet(text: string): boolean {
  const surface = text.replace(DASH_DATES, ' ')
  return (
    MULTIPLE_NUMBER_PATTERN.test(surface) ||
    NUMBER_MARKER.test(surface) ||
    ORDER_LANGUAGE_PATTERN.test(surface) ||
    GAMEPLAY_PATTERN.test(surface) ||
    hasZodiacPricing(surface) ||
    holdsPricedPicture(surface) ||
    PRICED_JOINED_NUMBERS.test(surface) ||
    holdsBareBet(surface) ||
    namesOtherOrder(surface)
  )
}

function hasZodiacPricing(text: string): boolean {
  if (!HOLDS_ZODIAC.test(text)) return false
  return EXPLICIT_AMOUNT_PATTERN.test(text) || (ZODIAC_PRICING_MARKER_PATTERN.test(text) && NUMERAL.test(text))
}

const DASH_DATES = /(?<!\d)\d{4}-\d{1,2}-\d{1,2}(?!\d)/gu

const ORDER_LANGUAGE_PATTERN = /订单|下注|下单|各数|数各|各号|号各|各字|字各|每组|一组/u
/** Whether a text speaks of an order that stands elsewhere: it must be booked once more, changed, or for somebody else. */
export const pointsToOtherOrder = (text: string): boolean => namesOtherOrder(text) || turnsOtherOrderByTone(text)

export function namesOtherOrder(text: string): boolean {
  const said = withoutLeadsAndThanks(text)
  return (
    SAME_AS_OTHERS.test(said) ||
    TAKES_BACK.test(said) ||
    ADDS_OR_GIVES_AWAY.test(text) ||
    text.search(EARLIER_ORDER) >= 0
  )
}

const turnsOtherOrderByTone = (text: string): boolean =>
  turnsOtherOrder(text) && !SAYS_DONE.test(text) && !ASKS.test(text) && !asksAboutGame(text)

const ASKS = /[吗么没?？]\s*$|(\p{L})不\1/u

/** 那单不要, 鸡算了, 记错了, 阿珍没写上 */
const TAKES_BACK = matching('u')`
  ^\s*(?:\S{0,8}不[要买算下]|[${ZODIAC_TEXT}]算)了?[\s，,。!！]*$|(?:[写记打报]错|没[录写记登][上进]去?)了?[\s，,。!！]*$
`

/** 已录, 好的，都写好了, 封盘了: a bookkeeper answers. Below his own order nobody says so for nothing. */
const SAYS_DONE = matching('iu')`
  ^(?:(?:收到|好的?|ok)[\s，,]*)?(?:已经?|都|全部?|单子?|帮你|给你|[新老]?澳门?|香?港)*
  (?:[录写记登报上]{1,2}[好下完]?|封盘|收盘|截单|停止?收单?)了?(?:[\s，,]*不[收接]了?)?[\s。!！~～]*$
`

const SAME_ORDER = pattern`
  \s?(?:${PLAY_NAME})?
  (?:
    ${[
      '(?:我也?|也)?[来要买各]?[!！]?(?:[一两]份)?(?:同上|照上|[一同照]样|[跟和同照]\\S{1,10}一样)(?:的?[来要买打写])?的?',
      '\\S{0,8}?(?:[也再跟算]|[样的](?=[来要买打写]))[来要买打跟写下记我]?[一两二三\\d][份注单次遍]',
      pattern`
        \S{0,8}?我(?:老[公婆])?也[来要买打跟是]
        |我?跟(?:单|着?(?![你他她])\S{1,3}?[买打下]?)?
        |同(?![意学事])\S{1,3}|同|(?:照?抄|复制)(?:\S{1,8}的)?
        |\S{1,6}买什么我买什么
        |(?:(?:昨[天晚]|上[期次回])的?(?:那[些单份])?)?照旧
        |(?:我的?也?|[照按])?老(?:样子|规矩)|还[是买打]它
      `,
      `(?:(?:给?我)?也[来要买打写是]?|我?跟|(?:再|(?<=那))来|追加?)\\s?${SUM}[元块蚊]?`,
      '[照按](?:\\S{1,8}的|图片?|[上前]面)[来买打下写录]|[照按]?昨[天晚](?:一样|那[些单份]|的单子?)',
      '\\S{0,8}?(?:[加翻双]倍|[两双]份)|减半|\\S{0,4}一半(?:就[行好])?|(?:两边|两个[彩盘]种?|[新老港澳]{2})(?:一样|都[来要买打])',
    ].join('|')}
  )
`

/** 同上, 今晚照旧, 还是它, 阿芳的我也来一份, 跟阿芳 50, 跟阿芳一样，加倍, 香港一样, 特码同上, and nothing else. */
const SAME_AS_OTHERS = matching('u')`
  ^[\s，,]*(?:今[天晚]|[这本]期)?[那还]?是?${DRAW_SAID}?${SAME_ORDER}(?:[\s，,]+(?:${SAME_ORDER}|${SUM}[元块]?))?[\s了吧，,。.!！]*$
`

/** 再加20块, 上面是建国的, 帮小李买的, 记小李账上 */
const ADDS_OR_GIVES_AWAY = new RegExp(
  [
    '(?:^\\s*|[再多各])加\\s*\\d|(?:上面|前面|刚才|这[单份])\\S{0,4}[是算](?!谁)\\S{1,6}的\\s*$',
    `[帮代](?!我)\\S{1,6}[买下打写录]的\\s*$|${GIVES_AWAY}`,
  ].join('|'),
  'u',
)
const GAMEPLAY_PATTERN = matching('u')`
  特[码肖]|平特|平码|三中三|二中二|不中|连肖
  |连尾|二连|三连|四连|五连|胆拖|复式|单数|双数
  |波色|半波|[0-4]\s*头|\d\s*尾
  |(?<!\p{L})(?:包[大小单双](?!\p{L})|[大小单双红绿蓝]\s*\d+\s*[米块元斤])
`

const ZODIAC_PRICING_MARKER_PATTERN = /各|每个/u

const NUMERAL = /[\d一二两三四五六七八九十百]/u
const AMOUNT_UNIT_TOKENS = ['米', '块', '元', '斤', '支', '井', '#', '¥', '文', '个']
/** The last digit before the unit is enough. */
const EXPLICIT_AMOUNT_PATTERN = new RegExp(`${NUMERAL.source}\\s*[${AMOUNT_UNIT_TOKENS.join('')}]`, 'u')

const MULTIPLE_NUMBER_PATTERN = new RegExp(`(?<!\\d)${LEGAL_NUMBER}\\s*[./,，、\\-]\\s*${LEGAL_NUMBER}(?!\\d)`, 'u')
/** 50各10, but not 50各位. */
const NUMBER_MARKER = new RegExp(`(?:${LEGAL_NUMBER}|\\d(?!\\s*各位))\\s*[号各]`, 'u')
/** 010203=5, 0102 10块. In 20231226 18:30 nothing is paid. */
const PRICED_JOINED_NUMBERS = matching('u')`
  (?<!\d)(?:0[1-9]|[1-4]\d){2,}(?!\d)(?:\s*[=＝]\s*\d|[\s,，、/.:：-]+\d+\s*[${AMOUNT_UNIT_TOKENS.join('')}])
`

/** A sticker, emoji or blanks alone. */
function isReaction(text: string, labels: readonly string[]): boolean {
  const surface = text.trim()
  if (surface === '') return text !== ''
  return labels.some((label) => surface === `[${label}]`) || isCompleteEmojiReaction(text)
}

const NON_TEXT_PATTERN = /^\s*\[(?:图片|附件|语音|视频|文件)\]\s*$/u
const REPLY_SYMBOL_ONLY_PATTERN = /^[\s,，.。;；:：、!！?？…·~～—_-]+$/u
const CANCELLATION_PATTERN = /这单不要|不要这单|退这个|退这单|撤销|取消订单|不要了/u

const REST_OF_SENTENCE = '[^;；。!！?？\\r\\n]{0,16}'
/** 算多了, 账不对: talk about money that is no order. */
const ACCOUNTING_REVIEW_CHAT_PATTERN = matching('u')`
  算[多少错漏重]|[多少错漏]算|计[多少错漏]|[多少错漏]计
  |(?:核算|对账)${REST_OF_SENTENCE}(?:差|不对|有误|错误|多|少|漏)
  |(?:账|数|金额|总额)${REST_OF_SENTENCE}(?:多了|少了|错了|有误|不对)
`

function plansOrAsksForOrder(text: string): boolean {
  if (!PLANNED_OR_QUESTION_PATTERN.test(text)) return false
  return hasSuspectedOrderEvidence(text) || (EXPLICIT_AMOUNT_PATTERN.test(text) && /\d/u.test(text))
}

const PLANNED_OR_QUESTION_PATTERN = /准备下|打算下注|计划|想下注|是不是|是否|能不能|可以下/u

/** 系统公告, or a reply such as @张三 收到。 */
function isSystemMessage(text: string): boolean {
  return SYSTEM_MESSAGE_PATTERN.test(text) || ACKNOWLEDGEMENT_PATTERN.test(text.trim())
}

const SYSTEM_MESSAGE_PATTERN = /系统公告|系统提示|系统消息|平台通知/u
const ACKNOWLEDGEMENT_PATTERN = matching('iu')`
  ^(?:@[^\s,，:：]+\s*)?[[【]?(?:${ACKNOWLEDGEMENT_LABEL.join('|')})[\]】]?\s*[,，.。!！]*$
`

/** What the list of open items asks of one. */
interface DisplayedPendingItem {
  readonly sourceText?: string
  readonly reasonCode?: string
}

/** Whether the list of open items shows it: stickers and bare marks are left out. */
export function shouldDisplayPending({ sourceText: text = '', reasonCode: itemReason }: DisplayedPendingItem): boolean {
  const staleSourceReference = itemReason === 'stale-source-reference'
  const { reasonCode } = reviewSubmissionPolicy({ kind: '无法识别', text, staleSourceReference }, STICKER_LABELS)
  return reasonCode !== 'reply-symbol' && reasonCode !== 'reaction'
}

/** The stickers that the page leaves out. */
export const STICKER_LABELS: readonly string[] = ['表情', '表情包', '动画表情', '贴纸']
