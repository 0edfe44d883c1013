import { hasKnowledge, isSelectionToken, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../evidence/roles/per-number-pricing'
import { projectSemanticCapabilityTailSelections } from '../../evidence/roles/selection-checks'
import { tokenIndex } from '../../evidence/token-index'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { COLON_AT_LINE_END } from '../../language/source-text'
import { resolveFixedGroupSeparatorTopology } from '../facts/fixed-group-runs'
import { acceptsSelection, rulesTailsAndSigns } from '../facts/selection-rules'

// Does the play above still rule this list? A list is what one price closes: its selections, and the words around them.

type List = Tokens

/** A text and its tokens. */
export interface ScannedText {
  readonly text: string
  readonly evidence: Tokens
}

/** A play, and how far it reaches. */
export interface RulingPlay {
  readonly title: SemanticEvidence
  readonly list: List
  /** Where its order ends. */
  readonly end: number
  /** With the price behind it, or alone on its line, it rules all that follows. */
  readonly isHeading: boolean
  /** 复式 */
  readonly isSystem: boolean
  /** 平特各50, and its signs below */
  readonly isPricedInFront: boolean
  /** The last play on a line of its own, this one or one above. */
  readonly heading?: SemanticEvidence
  /** The order behind it stands alone. */
  readonly isLeft?: boolean
  /** Another draw has been named since. */
  readonly isInDoubt?: boolean
}

export function playOf(list: List): Pick<RulingPlay, 'title' | 'list' | 'isHeading'> | undefined {
  const title = list.findLast(isPlay)
  if (!title) return undefined

  const place = list.indexOf(title)
  const next = list[place + 1]
  const isAlone = next === undefined || next.kind === '介词'
  const isHeading = isAlone ? !list.slice(0, place).some(isSelectionToken) : next.line > title.line
  return { title, list, isHeading }
}

export const isPlay = ({ kind, raw }: SemanticEvidence): boolean => kind === '玩法' || raw === '包'

/** Whether the play counts for a list below it that names none, or nobody can tell. */
export function reachOf(
  play: RulingPlay,
  list: List,
  { text, evidence }: ScannedText,
): 'rules' | 'has ended' | 'is in doubt' {
  const { title, end, isHeading, isSystem, isPricedInFront } = play
  const between = text.slice(end, list[0]?.start)
  // 06 18每个10 below 二中二05 17每个10 is priced like the group above.
  const isPricedAlike = [play.list, list].every((part) => part.some(({ raw }) => raw === '每个'))
  if (isPricedPerNumber(title, list)) return isPricedAlike ? 'is in doubt' : 'has ended'
  if (COLON_AT_LINE_END.test(between)) return 'has ended'
  // 鼠牛 and 虎兔每组10 below 平特, which has no groups
  if (list.some(({ raw }) => /[组注]/u.test(raw)) && !takesGroups(title)) return isHeading ? 'is in doubt' : 'has ended'
  if (goesOnWithTails(play, list)) return isHeading || takesGroups(title) ? 'rules' : 'is in doubt'
  const selections = list.filter(({ kind }) => kind === list.find(isSelectionToken)?.kind)
  const { fixedGroupSize = 1 } = executableCapability(title.normalized)?.grouping ?? {}
  const isParted = BLANK_LINE.test(between)
  // 平特 is the title of 2尾 as well, and 平特尾 that of 2.
  const first = list.find(isSelectionToken)?.raw ?? ''
  const isTail = title.normalized === '平尾' ? /^\d尾?$/.test(first) : /^平特/.test(title.raw) && first.endsWith('尾')
  const isTaken = mayTake(title, list) || (isSystem && isHeading && selections.length > fixedGroupSize)
  // 三中三 on a line of its own waits for the missing number of 04.05各20.
  const waits = takesGroups(title) && !STOP.test(between) && !isPlainList(play, list)
  if (isHeading && !isPricedInFront && (isTaken || isTail || waits)) return 'rules'
  // 3各100 and 5各50 below 平特, 8各50 behind 平尾3各100, 34买10 below 二连尾12买10: tails, or numbers?
  const mayHoldTails = title.normalized.endsWith('尾') || (isHeading && /^平特/.test(title.raw))
  const row = text.slice(list[0]?.start)
  const areGlued = GLUED_TAILS.test(row) && GLUED_TAILS.test(text.slice(title.end))
  if (!isTaken) return mayHoldTails && (DIGITS.test(row) || areGlued) ? 'is in doubt' : 'has ended'
  // 二中二05.17 10。08 19各20: where only the second says 各, it prices numbers. Nor is （08 19各20） below 二中二05拖17 29各10 a pair.
  const saysEach = takesGroups(title) && list[0]?.kind === '号码' && list.some(({ raw }) => raw === '各')
  const markersAbove = play.list.map(({ kind, raw }) => (kind === '介词' ? raw : '')).join('')
  const isOnlyEach = saysEach && !/[各每组]/u.test(markersAbove)
  const isApart = play.list.some(({ raw }) => DRAG.test(raw))
    ? /[（(]$/.test(between)
    : isOnlyEach && NEXT_SENTENCE.test(between)
  if (saysEach && isApart) return 'has ended'
  // 平尾3尾各10 above 5，6各20: tails, or numbers?
  if (!takesGroups(title) && list[0]?.kind === '尾数' && !/尾/u.test(text.slice(list[0].start, list.at(-1)?.end)))
    return 'is in doubt'

  // 03.04各10 behind 01.02二中二100 or 01 02 03复式二中二各10 stands alone. But 04.05.06各20 below 01.02.03三中三各10 may be the next group.
  const mayGoOn = takesGroups(title) && !isSystem
  const isClosed = title === (mayGoOn ? play.list.at(-1) : play.list.findLast(({ kind }) => kind !== '介词'))
  if (isClosed && list[0]?.kind === '号码') return 'has ended'
  // 平码05各10 above 平码17各20: each row names it for itself.
  const above = tokenIndex(evidence).before(title.start, '玩法')
  const isOfRow = title.line !== list[0]?.line && above?.line === title.line - 1 && above.raw === title.raw
  if (takesNumbers(title) && !takesGroups(title)) return isOfRow && !isHeading ? 'has ended' : 'rules'
  // 三中三每组10: 04 14 24, and 07 18 29各15 behind it may be the next group. Behind more than a comma something new begins,
  // unless it has its price in front, too.
  const goesOn = list[0] && isSelectionToken(list[0]) ? GOES_ON : /^[\s，,。；;]*$/u
  if (isPricedInFront && takesGroups(title) && !goesOn.test(between)) return 'has ended'
  // 平鼠10 牛20 is one line of 平特; on the next line 平 no longer counts.
  const isLineOnly = hasKnowledge(title, 'structure.compact-ping-zodiac.context-closed') && list[0]?.line !== title.line
  if (isClosed || isLineOnly || isPricedInFront || isParted)
    return selections.length % fixedGroupSize === 0 ? 'is in doubt' : 'has ended'

  const isDragged = list.some(({ raw }) => DRAG.test(raw))
  if (isDragged || !takesGroups(title)) return 'rules'
  // 二中二 11 23 50元 or 11 23每组50 above 23 35各10: one more pair, or two numbers?
  const isPricedOtherwise = isOnlyEach || (saysEach && !isSystem && !markersAbove.includes('各'))
  if (selections.length === fixedGroupSize) return isPricedOtherwise ? 'is in doubt' : 'rules'
  // 二中二复式05.17.29各5, then 08 19 30 42各10: the pool has its price, so only a single group goes on.
  if (isSystem && (list[0]?.kind === '号码' || selections.length < fixedGroupSize)) return 'has ended'
  // But 鼠虎牛兔各20 below 二连肖复式鸡狗猪羊各10 may be the next pool, and behind a comma it is.
  if (isSystem) return /^ ?[，,]/u.test(between) ? 'rules' : 'is in doubt'
  return list.some(({ raw }) => raw === '各') &&
    !resolveFixedGroupSeparatorTopology(text, selections, fixedGroupSize, evidence)
    ? 'is in doubt'
    : 'rules'
}

/** Nothing but a comma or, below other rows, a price in front: 10元：05 17 */
const GOES_ON = /^(?:\s?[，,]?|[^。；;]*(?<!\n)\n)[^\S\n]*(?:(?<=\s)\d{1,6}[元块][:：]\s?)?$/u
/** 8各50 and 5、8各50, but not 8 19各50, 8号50 or 3头各10. */
const DIGITS = /^\d(?:[ .,，、]\d)*(?![ .,，、]?\d|[号头段尾])/u
/** 12 */
const GLUED_TAILS = /^[\s:：]*[1-9]{2,4}(?=[，, ]?(?:买|每个|\d+[元块]?\s*(?:$|[\n，,；;])))/u
/** Where talk stood between, there are blanks. */
const BLANK_LINE = /\n\n/u
const STOP = /\n\n|[。；;]/u
const NEXT_SENTENCE = /^[。！!][^\r\n]*$/u

/** 各号: the price is for each number, whatever stands above. 1.2.3一个10元, too, but 鼠牛一个10元 is for each sign. */
function isPricedPerNumber(title: SemanticEvidence, list: List): boolean {
  const isOfSigns = list.some(({ kind }) => kind === '生肖')
  return (
    (takesGroups(title) || !takesNumbers(title)) && hasSemanticExplicitPerNumberPricingRelation(list, false, isOfSigns)
  )
}

/** 三中三, but not 特码. */
export const takesGroups = ({ normalized }: SemanticEvidence): boolean =>
  executableCapability(normalized)?.grouping.defaultKind === 'fixed-groups'

/** 三中三 and 平码 */
const takesNumbers = ({ normalized }: SemanticEvidence): boolean =>
  executableCapability(normalized)?.selection.acceptedKinds.includes('number') ?? false

/** 二连尾12各10 34各20, 35各50 and 18各20 below 平尾. But 05 is a number. */
function goesOnWithTails({ title, list: above }: RulingPlay, list: List): boolean {
  const { family, grouping } = executableCapability(title.normalized) ?? {}
  // Right behind 平尾, the 35 has become two tails.
  const [tail, next] = above.filter(({ kind }) => kind === '尾数')
  const areJoined = title.normalized === '平尾' && tail?.end === next?.start && next !== undefined
  const isGroupOfTails = ({ raw }: SemanticEvidence): boolean =>
    /^[1-9]\d+$/.test(raw) && new Set(raw).size === (areJoined ? raw.length : grouping?.fixedGroupSize)
  const isPricedAlike = list.length === 2 && list.at(-1)?.raw === above.at(-1)?.raw
  const goesOn = areJoined || (family === 'linked-tail' && above.some(isGroupOfTails))
  return goesOn && isPricedAlike && list.some(isGroupOfTails)
}

/**
 * 兔各号10 and 06 18 30 42 11各15 below 三连肖 or 三中三 and its groups: too many, and each of them priced. So is 08=10 where
 * the groups above are whole.
 */
function isPlainList({ title, list: above, isSystem }: RulingPlay, list: List): boolean {
  const { fixedGroupSize = 0 } = executableCapability(title.normalized)?.grouping ?? {}
  const marker = list.find(({ kind }) => kind === '介词')?.raw ?? ''
  const count = list.filter(({ kind }) => kind === '号码').length
  const isBehindGroups =
    /^[各=号-]/u.test(marker) &&
    (isSystem || mayTake(title, above)) &&
    (count === 1 || above.some(({ raw }) => raw.endsWith('组')))
  const isListPriced = /^各/u.test(marker) && (count > fixedGroupSize || /[号数码]/u.test(marker))
  // 金，木各10 below 三中三 is no list of single numbers that lacks one.
  return (isListPriced || isBehindGroups || count === 0) && !mayTake(title, list)
}

/** Whether the play is played with such a list at all. */
export function mayTake(title: SemanticEvidence, list: List): boolean {
  const [first] = list.filter(isSelectionToken)
  const isOfSigns = first?.kind === '生肖' && rulesTailsAndSigns(title)
  // 红波包50: what is packed stands beside the word.
  const capability = executableCapability(isOfSigns ? '平特一肖' : title.normalized)
  if (title.raw === '包' || capability?.family === 'package-attribute') return false
  if (!capability) return true

  const { grouping } = capability
  const isLinked = capability.family.startsWith('linked-') && first?.kind !== '属性'
  if (list.some(({ raw }) => DRAG.test(raw))) return isLinked || grouping.allowedKinds.includes('banker-drag')
  const { fixedGroupSize = 1 } = grouping
  const selections = list.filter(({ kind }) => kind === first?.kind)
  if (first?.kind === '号码') {
    // 10到19 below 二中二 is no pair.
    const isGrouped = selections.length % fixedGroupSize === 0 && !list.some(isRange)
    return takesNumbers(title) && (grouping.defaultKind !== 'fixed-groups' || isGrouped)
  }
  // 兔猪号20: for each of their numbers, whatever stands above. 虎各25 is too little for 二连肖.
  const marker = list.find(({ kind }) => kind === '介词')?.raw
  if (takesNumbers(title) || /[号数码]/u.test(marker ?? '') || (marker && selections.length < fixedGroupSize))
    return false
  return projectSemanticCapabilityTailSelections(selections, capability).every((token) =>
    acceptsSelection(capability, token),
  )
}

const isRange = ({ normalized }: SemanticEvidence): boolean => normalized === 'inclusive-range'
/** 05拖06.07 */
export const DRAG = /[拖托胆]/u
