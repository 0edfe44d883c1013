import { type SourceRange, SPACE_BUT_CR_LF } from '../../language/source-text'
import { createEvidenceToken, type SemanticEvidence } from '../evidence-token'
import { matchAt } from '../finders/number-amount-pair'
import { tokensWithin } from '../roles/fixed-group-topology'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured, physicalLayoutLines } from '../scan-text'

/**
 * "1、03 04各20" above "2、05 06各10", and so with 一、 and ①: the numbers of the lines are no selections. One such line alone may be meant
 * either way, so its number stays open.
 */
export function numberedLines(tokens: readonly SemanticEvidence[], { sourceText }: Scan): readonly SemanticEvidence[] {
  const ordinals = physicalLayoutLines(sourceText).flatMap((line) => {
    const inLine = tokensWithin(tokens, line)
    const ordinal = lineOrdinal(line, inLine, sourceText)
    return ordinal || inLine.some(isNumber) ? [ordinal] : []
  })

  const isNumberedThrough =
    ordinals.length > 1 && ordinals.every((ordinal, place) => ordinal && ordinalValue(ordinal.token) === place + 1)
  const rewritten = ordinals.flatMap((ordinal) => {
    if (!ordinal || !(isNumberedThrough || ordinal.isWrittenApart)) return []
    if (!isNumberedThrough || ordinal.mayBeTail) return [[ordinal.token, openOrdinal(ordinal.token)] as const]
    // The bracket of 1）has no partner, and would keep the order open.
    const mark = tokens.find(({ raw, start }) => start === ordinal.token.end && /^[)）]$/u.test(raw))
    return [ordinal.token, ...(mark ? [mark] : [])].map((token) => [token, closedOrdinal(token)] as const)
  })
  return withRewritten(tokens, new Map(rewritten))
}

const ordinalValue = ({ raw }: SemanticEvidence): number => (ORDINALS.indexOf(raw) % 9) + 1
const ORDINALS = '123456789一二三四五六七八九①②③④⑤⑥⑦⑧⑨'

const isNumber = ({ kind }: SemanticEvidence): boolean => kind === '号码'

interface LineOrdinal {
  readonly token: SemanticEvidence
  /** 二、12, and 2、03 04: who writes 03 would write 02, and the list goes on with other marks. */
  readonly isWrittenApart: boolean
  /** 1、3尾 above 2、5尾: the tails 1 and 3, or the tail 3 in the first line? In "1. 3尾" the blank tells. */
  readonly mayBeTail: boolean
}

/** The number at the head of a line, whatever it was taken for: in 平特 above 1、鼠 for a price, in 1、3尾 for a tail. */
function lineOrdinal(
  line: SourceRange,
  inLine: readonly SemanticEvidence[],
  sourceText: string,
): LineOrdinal | undefined {
  const head = matchAt(LINE_HEAD, sourceText, line.start)
  const ordinal = head && captured(head, 'ordinal')
  const token = inLine.find(
    ({ kind, raw, start, end }) =>
      (kind !== '噪声' || /[①-⑨]/u.test(raw)) && start === ordinal?.start && end === ordinal.end,
  )
  if (!head || !token) return undefined

  const mark = captured(head, 'mark').text
  const others = inLine.filter((other) => other !== token && (isNumber(other) || isTail(other)))
  const [first, second] = others
  if (!others.filter(isNumber).every(({ raw }) => /^\d\d$/.test(raw))) return undefined
  // 平尾 1.3 and 1.3.5尾 are tails.
  if (isTail(token) && !(first && /^\d尾/.test(sourceText.slice(first.start, first.start + 2)))) return undefined

  const goesOn = first && second && sourceText.slice(first.end, second.start).trim() === mark
  return {
    token,
    isWrittenApart:
      isNumber(token) &&
      first !== undefined &&
      (/[一二三四五六七八九]/u.test(token.raw) || (first.raw.startsWith('0') && second !== undefined && !goesOn)),
    mayBeTail: isTail(token) && first?.start === token.end + mark.length,
  }
}

const isTail = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '尾数' || (kind === '属性' && normalized.endsWith('尾'))

const LINE_HEAD = new RegExp(`${SPACE_BUT_CR_LF}*[(（]?(?<ordinal>[${ORDINALS}])(?<mark>[.．、)）]|(?<=[①-⑨]))`, 'duy')

const closedOrdinal = (ordinal: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...ordinal,
    kind: '噪声',
    normalized: 'fixed-group-list-ordinal',
    knowledgeIds: ['ontology.annotation.fixed-group-list-ordinal.context-closed'],
    coverage: { classification: 'approved-annotation', reason: 'approved-annotation-surface' },
  })

const openOrdinal = (ordinal: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...ordinal,
    kind: '噪声',
    normalized: 'fixed-group-list-unproved-price',
    knowledgeIds: ['ontology.annotation.fixed-group-list-unproved-price'],
    coverage: { classification: 'diagnostic-pending', reason: 'unknown-business-surface' },
  })
