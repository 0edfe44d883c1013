import { type SourceRange, SPACE_BUT_CR_LF } from '../../language/source-text'
import { createEvidenceToken, type SemanticEvidence } from '../evidence-token'
import { matchAt } from '../finders/number-amount-pair'
import { tokensWithin } from '../roles/fixed-group-topology'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured, physicalLayoutLines } from '../scan-text'

/**
 * "1、03 04各20" above "2、05 06各10": the numbers of the lines are no selections. One such line alone may be meant
 * either way, so its number stays open.
 */
export function numberedLines(tokens: readonly SemanticEvidence[], { sourceText }: Scan): readonly SemanticEvidence[] {
  const lines = physicalLayoutLines(sourceText)
    .map((line) => ({ line, numbers: tokensWithin(tokens, line).filter(({ kind }) => kind === '号码') }))
    .filter(({ numbers }) => numbers.length > 0)
  const ordinals = lines.map(({ line, numbers }) => lineOrdinal(line, numbers, sourceText))

  const isNumberedThrough =
    ordinals.length > 1 && ordinals.every((ordinal, place) => ordinal?.token.raw === String(place + 1))
  const rewritten = ordinals.flatMap((ordinal) => {
    if (!ordinal || !(isNumberedThrough || ordinal.isWrittenApart)) return []
    if (!isNumberedThrough) return [[ordinal.token, openOrdinal(ordinal.token)] as const]
    // The bracket of 1）has no partner, and would keep the order open.
    const mark = tokens.find(({ raw, start }) => start === ordinal.token.end && /^[)）]$/u.test(raw))
    return [ordinal.token, ...(mark ? [mark] : [])].map((token) => [token, closedOrdinal(token)] as const)
  })
  return withRewritten(tokens, new Map(rewritten))
}

interface LineOrdinal {
  readonly token: SemanticEvidence
  /** 2、03 04: who writes 03 would write 02, and the list goes on with other marks. */
  readonly isWrittenApart: boolean
}

function lineOrdinal(
  line: SourceRange,
  [token, ...numbers]: readonly SemanticEvidence[],
  sourceText: string,
): LineOrdinal | undefined {
  const head = matchAt(LINE_HEAD, sourceText, line.start)
  const isHead = head && token && captured(head, 'ordinal').start === token.start
  if (!isHead || !numbers.every(({ raw }) => /^\d\d$/.test(raw))) return undefined

  const [first, second] = numbers
  const isWrittenApart =
    first?.raw.startsWith('0') === true &&
    second !== undefined &&
    sourceText.slice(first.end, second.start).trim() !== captured(head, 'mark').text
  return { token, isWrittenApart }
}

const LINE_HEAD = new RegExp(`${SPACE_BUT_CR_LF}*[(（]?(?<ordinal>[1-9])(?<mark>[.．、)）])`, 'duy')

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
