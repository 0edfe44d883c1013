/*
 * Splits a price marker that holds or follows the label of the numbers before it, so that the
 * label becomes noise and 各 alone carries the price per selection. After that it looks for lines
 * such as 鼠啊120 and reports the id of the number there, without changing its token. The second
 * step reads the tokens made by the first, so the order of the two matters.
 */
import { decimalValue } from '../../gameplay/exact-amounts'
import { surfacesWithId } from '../../language/language-ontology'
import { anyOf, type SourceRange } from '../../language/source-text'
import { cutEvidenceToken, hasKnowledge, type SemanticEvidence, type Tokens } from '../evidence-token'
import type { Findings } from '../findings'
import { isDrag } from '../recognisers/selection-role-labels'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import type { Scan } from '../scan-setup'
import { isBlankBetween } from '../scan-text'
import { tokenIndex } from '../token-index'
import { withPiecesOf } from '../token-list'
import { familyOf, isSystemMark, visibleTokens } from '../token-questions'
import { tokensWithin } from '../token-ranges'

/** 三中三 01 02 03号各10: 号 says what stands before it and is no part of the price. */
export function numberLabels(tokens: Tokens, { sourceText }: Scan): Partial<Findings> & { readonly tokens: Tokens } {
  const labelled = withLabelsOfMarkers(tokens, sourceText)
  const index = tokenIndex(labelled)
  // Without a zodiac in the message no line is looked at, otherwise just those with a number above
  // 49. The set keeps a line with two such numbers from being examined twice.
  const lines = new Set(
    index.has('生肖')
      ? index
          .ofKind('号码')
          .filter(isAboveDraw)
          .map(({ line }) => line)
      : [],
  )
  return {
    tokens: labelled,
    residualBareZodiacAmountIds: new Set([...lines].flatMap((line) => bareZodiacAmount(index.onLine(line))?.id ?? [])),
  }
}

/**
 * The comparison is strict, since 49 can still be drawn: 49 fails and 50 passes.
 */
const isAboveDraw = ({ normalized }: SemanticEvidence): boolean => decimalValue(normalized) > 49

/** 三中三 01 02 03号各10: 号 belongs to the numbers, 各 to the price. */
function withLabelsOfMarkers(tokens: Tokens, sourceText: string): Tokens {
  // The callback below can replace only the marker itself. Neighbours whose text the new
  // distributor takes over are gathered here and dropped at the end, or the same characters would
  // belong to two tokens.
  const absorbed = new Set<SemanticEvidence>()
  const pieces = withPiecesOf('介词', tokens, (token) => {
    const each = eachBehindLabel(token, tokens, sourceText)
    if (!each || !labelsLinkedSelection(token, tokens, sourceText)) return undefined

    // In 号各号10 the second 号 starts where 各 ends, so the distributor grows to 各号.
    const classifier = tokenIndex(tokens)
      .startingAt(each.end)
      .find(({ kind, raw }) => kind === '噪声' && /^[数号码]$/.test(raw))
    const end = classifier?.end ?? each.end
    if (each.token) absorbed.add(each.token)
    if (classifier) absorbed.add(classifier)

    // The label keeps the id of the marker, so this piece needs a suffix to have one of its own.
    const distributor = cutEvidenceToken(sourceText, `${token.id}-distributor`, {
      ...token,
      start: each.start,
      end,
      line: each.token?.line ?? token.line,
      normalized: sourceText.slice(each.start, end),
      knowledgeIds: ['ontology.pricing.per-selection'],
    })
    // A marker 号各 from 10 to 12 has its 各 at 11, so the label ends at 11. Where 各 is a token of
    // its own the marker ends first, and the label keeps its full length.
    const label = cutEvidenceToken(sourceText, token.id, {
      ...token,
      kind: '噪声',
      end: Math.min(token.end, each.start),
      normalized: 'number-label',
      knowledgeIds: ['ontology.selection.number-label'],
      coverage: { classification: 'approved-annotation', reason: 'number-selection-label' },
    })
    return [label, distributor]
  })
  return absorbed.size > 0 ? pieces.filter((token) => !absorbed.has(token)) : pieces
}

interface EachMark extends SourceRange {
  /** Where 各 is a token of its own. */
  readonly token?: SemanticEvidence
}

/** The 各 of 号各, 号码.各 or 号 各. */
function eachBehindLabel(marker: SemanticEvidence, tokens: Tokens, sourceText: string): EachMark | undefined {
  // The pattern ends in 各, which is one code unit long, so one step back from the end finds it
  // whatever punctuation stands before it.
  if (LABEL_AND_EACH.test(marker.raw)) return { start: marker.end - 1, end: marker.end }
  if (!ONLY_SOURCE_LABEL.test(marker.raw)) return undefined

  const next = tokenIndex(visibleTokens(tokens)).after(marker.end)
  const isEach = next?.raw === '各' && (next.kind === '介词' || next.normalized === 'redundant-per-number-marker')
  return isEach && isBlankBetween(sourceText, marker, next)
    ? { start: next.start, end: next.end, token: next }
    : undefined
}

const SOURCE_LABEL = anyOf(['数字', '号码', '数', ...surfacesWithId('ontology.selection.number-label')])
const LABEL_AND_EACH = new RegExp(`^${SOURCE_LABEL}[\\s.,，、。]*各$`)
const ONLY_SOURCE_LABEL = new RegExp(`^${SOURCE_LABEL}$`)

/** Whether the label stands behind a selection of the one play between two prices, and that play links numbers. */
function labelsLinkedSelection(label: SemanticEvidence, tokens: Tokens, sourceText: string): boolean {
  const index = tokenIndex(tokens)
  // The window runs from the price before the label through the price behind it. In 三中三 01 02
  // 03号各10 04 05 06号各20 the second window starts behind 10 and holds no play, so the second label
  // is left alone.
  const local = tokensWithin(tokens, {
    start: index.before(label.start, '金额')?.end ?? 0,
    end: index.after(label.end, '金额')?.end ?? sourceText.length,
  })
  const [gameplay, ...otherGameplays] = local.filter(({ kind }) => kind === '玩法')
  if (!gameplay || otherGameplays.length > 0 || familyOf(gameplay) !== 'number-combination') return false

  const selection = local.findLast(
    (token) => (token.kind === '号码' || token.kind === '生肖') && isBlankBetween(sourceText, token, label),
  )
  // A zodiac stands for its numbers only where they are combined.
  return selection?.kind === '生肖' ? local.some(combinesNumbers) : selection !== undefined
}

const combinesNumbers = (token: SemanticEvidence): boolean => isSystemMark(token) || isDrag(token)

// 鼠啊120, 鼠老板120

/** The number of a line that holds nothing else but one zodiac and words without a meaning. */
function bareZodiacAmount(line: Tokens): SemanticEvidence | undefined {
  const [zodiac, ...otherZodiacs] = line.filter(({ kind }) => kind === '生肖')
  const [number, ...otherNumbers] = line.filter(({ kind }) => kind === '号码')
  if (!zodiac || !number || otherZodiacs.length > 0 || otherNumbers.length > 0) return undefined
  // 鼠啊120 passes, 120啊鼠 does not: the number has to come after the zodiac.
  if (!isAboveDraw(number) || number.start < zodiac.end) return undefined

  // At least one such word is required, so a plain 鼠120 is not reported.
  const words = line.filter(
    (token) =>
      hasKnowledge(token, 'ontology.annotation.discourse-particle') || isSemanticRoleFreeOpaqueResidual(token, line),
  )
  // Units and approved annotations are tolerated, but they do not count as the required word. A
  // play or an amount on the line rules it out.
  const mayStandBeside = (token: SemanticEvidence): boolean =>
    token.kind === '单位' ||
    (token.kind === '噪声' && token.coverage?.classification === 'approved-annotation') ||
    words.includes(token)
  const isAlone = line.every((token) => token === zodiac || token === number || mayStandBeside(token))
  return words.length > 0 && isAlone ? number : undefined
}
