import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { type SourceRange, SPACE_BUT_CR_LF } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'
import { matchAt } from '../finders/number-amount-pair'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured, physicalLayoutLines } from '../scan-text'
import { tokenIndex } from '../token-index'
import { isNumber } from '../token-questions'
import { tokensWithin } from '../token-ranges'
import { closedOrdinal, openOrdinal } from './numbered-group-lists'

/**
 * "1、03 04各20" above "2、05 06各10", and so with 一、, ① and a blank: the numbers of the lines are no selections. One such
 * line alone, or a few among others, may be meant either way, so their numbers stay open.
 */
export function numberedLines(tokens: readonly SemanticEvidence[], { sourceText }: Scan): readonly SemanticEvidence[] {
  if (!MAY_NUMBER_LINE.test(sourceText)) return tokens
  const ordinals = numberedStretches(tokens, sourceText).flatMap((line) => {
    const inLine = tokensWithin(tokens, line)
    const ordinal = lineOrdinal(line, inLine, tokens, sourceText)
    return ordinal || inLine.some(isNumber) ? [ordinal] : []
  })

  const values = ordinals.map((ordinal) => ordinal && ordinalValue(ordinal.token))
  const counted = new Set(ordinals.filter((_, place) => isCounted(values, place)))
  const isNumberedThrough = counted.size === ordinals.length
  const mayBeLists =
    [...counted].some((line) => line?.mayOpenList) &&
    ![...counted].some((line) => line?.isUnlikeList) &&
    !(isNumberedThrough && counted.size > 2 && new Set([...counted].map((line) => line?.signsToNext)).size > 1)
  const isInDoubt = (ordinal: LineOrdinal): boolean =>
    ordinal.isWrittenApart || (counted.size > 0 && !mayBeLists && (counted.has(ordinal) || !ordinal.mayOpenList))

  const rewritten = ordinals.flatMap((ordinal) => {
    if (!ordinal || !(isNumberedThrough || isInDoubt(ordinal))) return []
    const isOpen = !isNumberedThrough || mayBeLists || ordinal.mayBeTail
    if (isOpen) return [[ordinal.token, openOrdinal(ordinal.token, 'fixed-group-list-unproved-price')] as const]
    // The bracket of 1）has no partner, and would keep the order open.
    const mark = tokens.find(({ raw, start }) => start === ordinal.token.end && /^[)）]$/u.test(raw))
    return [ordinal.token, ...(mark ? [mark] : [])].map((token) => [token, closedOrdinal(token)] as const)
  })
  return withRewritten(tokens, new Map(rewritten))
}

/** The lines. 1、12各10 2、24各10 is two of them. */
const numberedStretches = (tokens: readonly SemanticEvidence[], sourceText: string): readonly SourceRange[] =>
  physicalLayoutLines(sourceText).flatMap(({ start, end }) => {
    const starts = tokensWithin(tokens, { start, end }).flatMap((token) => {
      const gap = token.kind === '金额' ? matchAt(GAP_BEFORE_ORDINAL, sourceText, token.end) : undefined
      return gap ? [token.end + gap[0].length] : []
    })
    return [start, ...starts].map((from, place) => ({ start: from, end: starts[place] ?? end }))
  })

/** Is the line one of several that count up from 1? */
function isCounted(values: readonly (number | undefined)[], place: number): boolean {
  const value = values[place]
  if (value === 1) return values[place + 1] === 2
  return value !== undefined && values[place - 1] === value - 1 && values[place - value + 1] === 1
}

const ordinalValue = ({ raw }: SemanticEvidence): number => Number(raw) || (NUMERALS.indexOf(raw) % 10) + 1
const NUMERALS = '一二三四五六七八九十①②③④⑤⑥⑦⑧⑨⑩'

interface LineOrdinal {
  readonly token: SemanticEvidence
  /** 二、12, 1、特码：02, 1、05, 1. 05.17 and 2、03 04: who writes 03 would write 02, and the list goes on with other marks. */
  readonly isWrittenApart: boolean
  /** 1.13.25 and 1.13: just so one writes a list of numbers. */
  readonly mayOpenList: boolean
  /** 1）13, 1.05 and 1.13 25: so one does not, and then the other lines are numbered too. */
  readonly isUnlikeList: boolean
  /** 1、3尾 above 2、5尾: the tails 1 and 3, or the tail 3 in the first line? In "1. 3尾" the blank tells. */
  readonly mayBeTail: boolean
  /**
   * How many signs on the next number is. In 1.13.25, 2.14.26 and 3.15.27 it is always as many, so that these may be
   * lists, one for each sign. Others hardly begin with 1, 2 and 3 by chance.
   */
  readonly signsToNext: number
}

/** The number at the head of a line, whatever it was taken for: in 平特 above 1、鼠 for a price, in 1、3尾 for a tail. */
function lineOrdinal(
  line: SourceRange,
  inLine: readonly SemanticEvidence[],
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): LineOrdinal | undefined {
  const heading = headingEnd(inLine)
  const head = matchAt(LINE_HEAD, sourceText, heading ?? line.start)
  const ordinal = head && captured(head, 'ordinal')
  const token = inLine.find(
    ({ kind, raw, start, end }) =>
      (kind !== '噪声' || /[①-⑩]/u.test(raw)) && start === ordinal?.start && end === ordinal.end,
  )
  if (!head || !token) return undefined

  const mark = captured(head, 'mark').text
  const isSpaced = mark !== '' && mark.trim() === ''
  const others = inLine.filter((other) => other !== token && (isNumber(other) || isTail(other)))
  const [first, second] = others
  if (!others.filter(isNumber).every(({ raw }) => /^\d\d$/.test(raw))) return undefined
  // 1.11.21 above 2.12.22: the numbers that end alike. But nobody writes 1、01 11 for one number.
  if (second && others.every(({ raw }) => raw.endsWith(token.raw) && !raw.startsWith('0'))) return undefined
  // 1 13 25 above 2 14 26, and 1.13.25.37.49: the numbers of one sign.
  const isOneSign = second !== undefined && others.every(({ raw }) => (Number(raw) - Number(token.raw)) % 12 === 0)
  if (isOneSign && (isSpaced || others.length === (token.raw === '1' ? 4 : 3))) return undefined
  // 平尾 1.3 and 1.3.5尾 are tails.
  if (isTail(token) && !(first && /^\d尾/.test(sourceText.slice(first.start, first.start + 2)))) return undefined
  // 1.50 is a number with its price.
  if (matchAt(DIGIT, sourceText, head.index + head[0].length) && !first) return undefined
  // 1 10 may be one too.
  if (isSpaced && !second && inLine.every(({ kind }) => kind === '号码' || kind === '噪声')) return undefined

  const goesOn = second !== undefined && sourceText.slice(first?.end, others.at(-1)?.start).includes(mark)
  const isHan = /\p{Script=Han}/u.test(token.raw)
  // 1.特码12.24: a title begins the line.
  const isTitled = inLine.some(
    (other) => isHeading(other) && other.start >= token.end && other.end <= (first?.start ?? 0),
  )
  const isUnlikeList =
    isTitled ||
    !/^\d+[.．、,，\s]$/.test(token.raw + mark) ||
    others.some(({ raw }) => raw.startsWith('0')) ||
    (second ? !goesOn : !first)
  if (!isUnlikeList && fillsGroups(token, others.length + 1, tokens)) return undefined
  return {
    token,
    isWrittenApart:
      !isSpaced &&
      isNumber(token) &&
      ordinalValue(token) < 10 &&
      first !== undefined &&
      (isHan ||
        isTitled ||
        /^\s*[(（]/.test(head[0]) ||
        first.raw === `0${token.raw}` ||
        (first.raw.startsWith('0') &&
          (second
            ? sourceText.slice(first.end, second.start) !== sourceText.slice(token.end, first.start)
            : heading === undefined && !fillsGroups(token, 2, tokens)))),
    mayOpenList: goesOn || (mark !== '、' && first?.start === token.end + 1),
    isUnlikeList,
    mayBeTail: isTail(token) && first?.start === token.end + mark.length,
    signsToNext: (Number(first?.raw) - ordinalValue(token)) % 12,
  }
}

/** 香港特码：1、12: the first line may stand behind its heading. */
function headingEnd(inLine: readonly SemanticEvidence[]): number | undefined {
  const content = inLine.findIndex((token) => !isHeading(token) && (token.kind !== '噪声' || /\p{N}/u.test(token.raw)))
  return inLine.slice(0, Math.max(content, 0)).findLast(isHeading)?.end
}

const isHeading = ({ kind }: SemanticEvidence): boolean => kind === '玩法' || kind === '彩种'

/** Under 二中二, 1.12 is a whole group, and none without its 1. */
function fillsGroups({ start }: SemanticEvidence, count: number, tokens: readonly SemanticEvidence[]): boolean {
  const { grouping } = resolveSemanticGameplayCapability(tokenIndex(tokens).before(start, '玩法')?.normalized) ?? {}
  const size = grouping?.fixedGroupSize ?? grouping?.chooseCount
  return size !== undefined && count % size === 0
}

const isTail = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '尾数' || (kind === '属性' && normalized.endsWith('尾'))

const ORDINAL = `(?<ordinal>[1-9]\\d?|[${NUMERALS}])(?<mark>[.．、,，:：)）]|(?<=[①-⑩])|${SPACE_BUT_CR_LF}+(?=\\S))`
const LINE_HEAD = new RegExp(`(?:${SPACE_BUT_CR_LF}|[:：])*[(（]?${ORDINAL}`, 'duy')
const GAP_BEFORE_ORDINAL = /[元块]?[,，;；。\p{Zs}\t]+(?=[(（]?[1-9]\d?[.．、)）]|[①-⑩])/duy
const MAY_NUMBER_LINE = /(?<!\d)[1-9一二三四五六七八九][.．、,，:：)）]|[①-⑨]|[\r\n][^\S\r\n]*2[^\S\r\n]/u
const DIGIT = /\d/y
