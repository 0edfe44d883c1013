import { resolveAttributeFromRegistry } from '../numbers/attribute-registry'
import { normalizeSemanticSlotValue } from '../numbers/slot-values'
import { isZodiac } from '../numbers/zodiac-table'
import { holdsBareBet } from './bare-bets'
import { SEMANTIC_BUSINESS_KNOWLEDGE } from './business-knowledge'
import { DRAW_SAID } from './draws'
import type { KnowledgeId } from './knowledge-ids'
import {
  findSemanticBusinessLanguageTerms,
  resolveSemanticBusinessLanguageTerm,
  surfacesWithId,
} from './language-ontology'
import { surfacesOf } from './ontology/ontology-entry'
import { PLACE_VERBS } from './region-and-place-surfaces'
import { PLAY_BY_SOUND } from './written-plays'

/** Whether a leftover names something that no stage has resolved, so that a person must see it. */
export function hasUnresolvedSemanticResidualBusinessRole(surface: string, hasSelectionTarget: boolean): boolean {
  const text = surface.trim()
  if (!HAS_LETTER.test(text)) return false
  return (
    namesUnregisteredTitle(text) ||
    UNRESOLVED_ROLES.some((role) => role.test(text)) ||
    holdsBareBet(text) ||
    (/^[不别勿未免无]/u.test(text) && PLACE_VERBS.some((verb) => text.endsWith(verb))) ||
    (hasSelectionTarget && (text.includes('只要') || text === '去'))
  )
}

/** No role is named by marks and digits alone. */
const HAS_LETTER = /\p{L}/u

/** Plays and draws that are not registered, and pieces of those that are. */
export const namesUnregisteredTitle = (surface: string): boolean =>
  UNREGISTERED_TITLES.some((title) => title.test(surface))

/** 平二中, 对碰, 过三关, 连二, 三拖: not offered here, whether a colon follows or not. */
const OTHER_PLAY = '平[二三四]中?|对[子碰]|过[二三四]?关|连[二三四]|[二三]拖'

const UNREGISTERED_TITLES: readonly RegExp[] = [
  /(?:彩票|\p{L}(?:玩法|彩种|盘口|(?<!六合)彩))$/u, // 三中六玩法, 新彩
  /^(?!(?:今[晚天日]的?|[这本]期|帮?我?[买写下打报要来])*六合彩$).*六合彩$/u, // 台湾六合彩; 今晚六合彩 is any draw
  /^正[一二三四五六1-6]?特?$|^第[一二三四五六七1-7]球$|[码肖尾波拖胆]|不中|^中$|合数?$/u, // 正码, 正一, 合数
  /[一二两三四五六][个码]?全中|[二两三四五六](?:串|粒|中(?:[一二两三四五六]|$))|[贰叁肆伍]中/u, // 三全中, 二串一
  /[任选组中][二两三四五六]$|^[二两三四五六][碰星同]$/u, // 任选二, 中二, 三碰, 二星
  /[二两三四五六七八九十](?:[种钟重终仲众][二两三四五]|不[种钟重]|部中)|^平[待持]?$/u, // 三种三, 五不重: plays misspelt
  new RegExp(`^(?:${OTHER_PLAY}|${PLAY_BY_SOUND})$`, 'iu'),
  /^[一二两三四五六七八九]{2,}$/u, // 二三四连 means three plays, and 六七 beside 12 may be two numbers
  /^[老旧新][奖彩盘区场]$/u, // 老场
  /(?<!还)[不没停]开(?![心玩吧吗])/u, // 香港不开: the orders are for another draw, or for none
  /^[大小单双红蓝绿金木水火土]{2,}$|^[大小单双红蓝绿]+(?:[和跟与及]$|也)/u, // 单双各, 单和01各10, 大也要
  /^包[大小单双红蓝绿合金木水火土]/u, // 包单，包双各100
  /[港澳奥]|新老|老新|[两三](?:个?[边地盘彩]|个都)|(?:^|[两三每]个?)台都?$|每边$/u, // 港澳都要, 三个盘, 各台
]

const UNRESOLVED_ROLES: readonly RegExp[] = [
  // The same order again
  /[0-9零〇一二两三四五六七八九十百千双]\s*[份遍次倍]/u, // 三份, 再来一次
  /^x\s*[0-9]+$/iu, // x2
  /^[^第百千]*[两三四五六七八九十]期/u, // 连买三期; 第五期 is one draw
  /[一同照]样|同上|照上/u, // 香港也一样
  /^\p{L}?[二三四]?十[一二三四五六七八九]?\p{L}?$/u, // 05带十八各10, 十八同二十

  // An order that is left open
  /^[改换调增减新]\p{L}*(?:价|赔率|金额|份)$/u, // 调整金额
  /^日期$/u, // 日期01.02 03各10: the day, or numbers?

  // 奇数，05各10, 红 蓝波各5, 左右肖各5, 前三头各5, 非红波各5, 20以内红波各5: a set, or what leaves a part of it
  /^(?:[红蓝绿左右前后野天地男女阴阳非缺]|[奇偶质]数?|逢|\p{L}*以(?:[内外下]的?|上的))$/u,

  // The rest of an amount
  /^[几来][块元]$/u, // 10几块
  /[另又零]\s*[0-9一二两三四五六七八九十百]+[角毛分元块]?$|[0-9一二两三四五六七八九][角毛分]$/u, // 10零五毛, 100另五十
  /^[kw]$/iu, // 2k, 1w: thousands and ten thousands
]

/** 正码: 01各10, 港澳各: 01各10, 香港专区: 01各10. The word before the colon belongs to the order and is no sender. */
export const opensOrderBeforeColon = (word: string): boolean => UNREGISTERED_PLAY.test(word) || NAMES_DRAWS.test(word)

const NAMES_DRAWS =
  /^[新老旧香港澳门]+各$|六合彩票?$|^[两三]家|(?:香港|[新老]澳门?)的?\p{Script=Han}{0,3}[区场盘版栏][)）】]?$/u

const UNREGISTERED_PLAY = new RegExp(
  `^${DRAW_SAID}?(?:${[
    OTHER_PLAY,
    '平|包|尾|[+＋]|正(?:[码特]|[码特]?[一二三四五六1-6]特?)|[双两]?连[码肖尾二三四]|独胆|胆拖|合肖|[二三]?[肖尾]碰|(?:[一二三四]肖|[二两三四2-4])?不中|特别?号|特[A-D]|[A-D]盘',
    '波色|半波|七色波|[头尾合]数|五行|单双|大小|[双两]面|家野', // these only say what kind of selection follows
    '(?:任选?|[选组中])[二两三四五六2-6]', // 任选二, 中2
    '[老旧新][奖彩盘区场]', // 老彩: a draw
    PLAY_BY_SOUND,
    '[二两三四五六2-6](?:[个码]?全中?|肖?中特?|中[一二两三四五六1-6]|尾|串[一1]?|粒任?中?|[碰星同平空])|[五六七八九5-9][空躲避杀]|[全任]中', // 三全中, 二串一, 五空
  ].join('|')})$`,
  'iu',
)

/**
 * Whether a text without a role could mean business, between the texts of its neighbours.
 * The ids are those that the text carries already; without them every word counts for itself.
 */
export function hasSemanticPotentialOpaqueBusinessRole(
  surface: string,
  beforeRaw = '',
  afterRaw = '',
  contextualKnowledgeIds?: readonly KnowledgeId[],
): boolean {
  // Most leftovers are commas and dots, which no neighbour completes.
  if (PUNCTUATION.test(surface)) return isBusinessWord(surface, contextualKnowledgeIds)
  return (
    (NUMBER_AT_END.test(surface) && /^[.．、]$/u.test(afterRaw)) ||
    isBusinessWord(surface, contextualKnowledgeIds) ||
    surface === '澳门新的' ||
    (/^[0-9０-９]+$/u.test(beforeRaw) && GROUP_ENDING.test(surface)) ||
    (isZodiac(afterRaw) && /^平./su.test(surface)) ||
    resolveAttributeFromRegistry(surface).ok ||
    describesAttribute(surface, beforeRaw, afterRaw) ||
    VALUE_SLOTS.some((slot) => normalizeSemanticSlotValue(slot, surface)) ||
    [beforeRaw + surface, surface + afterRaw].some((joined) => DIGIT_AND_LETTER_O.test(joined)) ||
    PACKAGE_WORDS.some((word) => surface.includes(word))
  )
}

const PUNCTUATION = /^\p{P}+$/u
/** A12.24各10: the 12 is likely one more number of the list. */
const NUMBER_AT_END = /^\p{L}+\d\d$/u

const VALUE_SLOTS = ['zodiac', 'attribute', 'amount'] as const

/** 8段, 3字头 and 30多的 name groups of numbers, and 3全中 a play: they are not the numbers 08, 03 and 30. */
const GROUP_ENDING = /^(?:(?:[尾合段门字]|开头|[多几][的个])\p{L}*|全中)$/u

/** Text recognition takes the digit 0 for a letter. */
const DIGIT_AND_LETTER_O = /^(?:[0-9０-９][OoＯｏ]|[OoＯｏ][0-9０-９])$/u

/** 明天 puts an order off only where its surroundings have proved it. */
function isBusinessWord(surface: string, contextualKnowledgeIds: readonly KnowledgeId[] | undefined): boolean {
  return (
    KNOWLEDGE_SURFACES.has(surface) ||
    findSemanticBusinessLanguageTerms(surface).some(
      ({ category, knowledgeId }) =>
        category !== 'boundary-punctuation' &&
        !knowledgeId.startsWith('ontology.annotation.') &&
        (knowledgeId !== 'ontology.command.future-order-scheduling' ||
          !contextualKnowledgeIds ||
          contextualKnowledgeIds.includes(knowledgeId)),
    )
  )
}

/** 红波 的号 */
function describesAttribute(surface: string, beforeRaw: string, afterRaw: string): boolean {
  return (
    /^的\p{L}+$/u.test(surface) &&
    (/^[数号波尾肖]/u.test(afterRaw) || /(?:[数号波尾肖]|属性)$/u.test(surface)) &&
    resolveSemanticBusinessLanguageTerm(beforeRaw, 'attribute') !== undefined
  )
}

const KNOWLEDGE_SURFACES: ReadonlySet<string> = new Set(SEMANTIC_BUSINESS_KNOWLEDGE.flatMap(surfacesOf))
const PACKAGE_WORDS = surfacesWithId('ontology.pricing.package-approved')
