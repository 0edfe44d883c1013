import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { surfacesWithId } from '../../language/language-ontology'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import { anyOf } from '../../language/source-text'
import {
  CONSUMED,
  createEvidenceToken,
  cutEvidenceToken,
  hasKnowledge,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  withKnowledge,
} from '../evidence-token'
import { localNumberAmountPairCandidates } from '../finders/local-pairs'
import { isDrawNumber } from '../finders/number-amount-pair'
import { dragRole } from '../recognisers/selection-role-labels'
import { isSemanticRoleFreeOpaqueResidual, semanticRoleFreeOpaqueResidualIds } from '../roles/role-free-residuals'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { tokenIndex } from '../token-index'
import { withPiecesOf } from '../token-list'
import { isBlankNoise } from '../token-questions'
import { tokensWithin } from '../token-ranges'
import { isBlankBetween } from './declared-counts'

export interface BareZodiacAmounts {
  /** Numbers above 49 beside a single zodiac: the final list makes them amounts. */
  readonly residualBareZodiacAmountIds: ReadonlySet<string>
}

/** 三中三 01 02 03号各10, 08号一10: 号 says what stands before it and is no part of the price. */
export function numberLabels(
  tokens: readonly SemanticEvidence[],
  { sourceText }: Scan,
): BareZodiacAmounts & { readonly tokens: readonly SemanticEvidence[] } {
  const labelled = withLabelsOfConnectors(withLabelsOfMarkers(tokens, sourceText), sourceText)
  const index = tokenIndex(labelled)
  const prices = linesOf(labelled.filter(isNumberLabel), labelled).flatMap(
    (line) => priceBehindEqualsSign(line, labelled) ?? [],
  )
  const largeNumbers = index.has('生肖') ? index.ofKind('号码').filter(isAboveDraw) : []
  return {
    tokens: withRewritten(labelled, new Map(prices)),
    residualBareZodiacAmountIds: new Set(
      linesOf(largeNumbers, labelled).flatMap((line) => bareZodiacAmount(line)?.id ?? []),
    ),
  }
}

type Rewriting = readonly [original: SemanticEvidence, rewritten: SemanticEvidence]

/** The lines on which some of the tokens stand. */
const linesOf = (
  some: readonly SemanticEvidence[],
  tokens: readonly SemanticEvidence[],
): readonly (readonly SemanticEvidence[])[] =>
  some.length === 0 ? [] : Array.from(new Set(some.map(({ line }) => line)), (line) => tokenIndex(tokens).onLine(line))

const isAboveDraw = ({ normalized }: SemanticEvidence): boolean => decimalValue(normalized) > 49

const LABEL_SURFACES = surfacesWithId('ontology.selection.number-label')
const LABEL = anyOf(LABEL_SURFACES)
const SOURCE_LABEL = anyOf(['数字', '号码', '號碼', '数', '數', ...LABEL_SURFACES])

/** The first characters of a token as the label of the number before it. */
const asLabel = (token: SemanticEvidence, end: number, sourceText: string): SemanticEvidence =>
  cutEvidenceToken(sourceText, token.id, {
    ...token,
    kind: '噪声',
    end,
    normalized: 'number-label',
    knowledgeIds: ['ontology.selection.number-label'],
    coverage: { classification: 'approved-annotation', reason: 'number-selection-label' },
  })

const isNumberLabel = (token: SemanticEvidence): boolean => hasKnowledge(token, 'ontology.selection.number-label')

// 号各: a label and a marker in one

/** 三中三 01 02 03号各10: 号 belongs to the numbers, 各 to the price. */
function withLabelsOfMarkers(tokens: readonly SemanticEvidence[], sourceText: string): readonly SemanticEvidence[] {
  const absorbed = new Set<SemanticEvidence>()
  const pieces = withPiecesOf('介词', tokens, (token) => {
    const each = eachBehindLabel(token, tokens, sourceText)
    if (!each || !labelsLinkedSelection(token, tokens, sourceText)) return undefined

    const classifier = tokenIndex(tokens)
      .startingAt(each.end)
      .find(({ kind, raw }) => kind === '噪声' && /^[数數号號码碼]$/.test(raw))
    const end = classifier?.end ?? each.end
    if (each.token) absorbed.add(each.token)
    if (classifier) absorbed.add(classifier)

    const distributor = cutEvidenceToken(sourceText, `${token.id}-distributor`, {
      ...token,
      start: each.start,
      end,
      line: each.token?.line ?? token.line,
      normalized: sourceText.slice(each.start, end),
      knowledgeIds: ['ontology.pricing.per-selection'],
    })
    return [asLabel(token, Math.min(token.end, each.start), sourceText), distributor]
  })
  return absorbed.size > 0 ? pieces.filter((token) => !absorbed.has(token)) : pieces
}

interface EachMark extends SourceRange {
  /** Where 各 is a token of its own. */
  readonly token?: SemanticEvidence
}

/** The 各 of 号各, 号码.各 or 号 各. */
function eachBehindLabel(
  marker: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): EachMark | undefined {
  if (LABEL_AND_EACH.test(marker.raw)) return { start: marker.end - 1, end: marker.end }
  if (!ONLY_SOURCE_LABEL.test(marker.raw)) return undefined

  const next = tokenIndex(visibleTokens(tokens)).after(marker.end)
  const isEach = next?.raw === '各' && (next.kind === '介词' || next.normalized === 'redundant-per-number-marker')
  return isEach && isBlankBetween(sourceText, marker, next)
    ? { start: next.start, end: next.end, token: next }
    : undefined
}

const LABEL_AND_EACH = new RegExp(`^${SOURCE_LABEL}[\\s.,，、。]*各$`)
const ONLY_SOURCE_LABEL = new RegExp(`^${SOURCE_LABEL}$`)

const visibleTokens = oncePer((tokens: readonly SemanticEvidence[]) => tokens.filter((token) => !isBlankNoise(token)))

/** Whether the label stands behind a selection of the one play between two prices, and that play links numbers. */
function labelsLinkedSelection(
  label: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): boolean {
  const index = tokenIndex(tokens)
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

const familyOf = ({ normalized }: SemanticEvidence) => resolveSemanticGameplayCapability(normalized)?.family

const DRAG_SURFACES: ReadonlySet<string> = new Set(dragRole?.terms)

const combinesNumbers = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'selection-role.drag', 'grouping.system-combination') || DRAG_SURFACES.has(token.raw)

// 号一: a label and a connector in one unknown word

/** 08号一10: what is left of the word without 号 ties the amount to the number. */
function withLabelsOfConnectors(tokens: readonly SemanticEvidence[], sourceText: string): readonly SemanticEvidence[] {
  return withPiecesOf('噪声', tokens, (token) => {
    const label = token.knowledgeIds ? undefined : LABEL_FIRST.exec(token.raw)?.[0]
    if (!label || !tiesAmount(token, label, tokens)) return undefined

    const start = token.start + label.length
    const connector = cutEvidenceToken(sourceText, `${token.id}-operator`, {
      ...token,
      start,
      normalized: sourceText.slice(start, token.end),
    })
    return [asLabel(token, start, sourceText), connector]
  })
}

const LABEL_FIRST = new RegExp(`^${LABEL}(?=[^])`)

function tiesAmount(word: SemanticEvidence, label: string, tokens: readonly SemanticEvidence[]): boolean {
  const index = tokenIndex(tokens)
  const selection = index.endingAt(word.start).at(-1)
  const amount = index.startingAt(word.end).at(-1)
  if (selection?.kind !== '号码' || amount?.kind !== '金额' || amount.line !== selection.line) return false

  const unit = index.startingAt(amount.end).at(-1)
  const withoutLabel = selection.raw + ' '.repeat(label.length) + word.raw.slice(label.length)
  const order = withoutLabel + amount.raw + (unit?.kind === '单位' ? unit.raw : '')
  return localNumberAmountPairCandidates(order).some(
    ({ selectionStart, markerStart, markerEnd }) =>
      selectionStart === 0 && markerStart === selection.raw.length + label.length && markerEnd === withoutLabel.length,
  )
}

// Lines with one pair

const roleFreeIds = oncePer((tokens: readonly SemanticEvidence[]) => semanticRoleFreeOpaqueResidualIds(tokens))

/** A play such as 特码, whose name beside a number changes nothing. */
const playsSingleNumbers = (token: SemanticEvidence): boolean =>
  token.kind === '玩法' && familyOf(token) === 'number-single'

/** 08号=10, 08号-60: the number behind the sign is the amount. Behind a dash or slash it must be too large to be drawn. */
function priceBehindEqualsSign(
  line: readonly SemanticEvidence[],
  tokens: readonly SemanticEvidence[],
): readonly Rewriting[] | undefined {
  const [selection, operand, ...otherNumbers] = line.filter(({ kind }) => kind === '号码')
  const signs = decimalValue(operand?.normalized ?? '') > 49 ? /^[=＝\-－—–~～/]$/ : /^[=＝]$/
  const [sign, ...otherSigns] = line.filter(({ kind, raw }) => kind === '噪声' && signs.test(raw.trim()))
  if (!sign || !selection || !operand || otherSigns.length > 0 || otherNumbers.length > 0) return undefined
  if (selection.end > sign.start || sign.end > operand.start) return undefined
  if (!isDrawNumber(decimalValue(selection.normalized)) || !(decimalValue(operand.normalized) > 0)) return undefined
  if (
    line.some((token) => PRICED_OR_REFUSED.has(token.kind) || (token.kind === '玩法' && !playsSingleNumbers(token)))
  ) {
    return undefined
  }

  const path = tokensWithin(line, { start: selection.end, end: operand.start })
  const saysNothing = (token: SemanticEvidence): boolean =>
    isNumberLabel(token) ||
    token.kind === '玩法' ||
    isBlankNoise(token) ||
    (token.kind === '噪声' && roleFreeIds(tokens).has(token.id))
  if (!path.some(isNumberLabel) || !path.every((token) => token === sign || saysNothing(token))) return undefined

  const amount = createEvidenceToken({
    ...operand,
    kind: '金额',
    roleCandidates: [
      {
        role: 'amount-value',
        canonicalValue: operand.normalized,
        confidence: 'explicit',
        relationDirection: 'left-content-right-amount',
      },
    ],
    coverage: CONSUMED,
  })
  const connector = createEvidenceToken({ ...sign, normalized: 'explicit-pricing-connector-candidate' })
  return [
    [sign, withKnowledge(connector, 'ontology.pricing.explicit-connector-candidate')],
    [operand, amount],
  ]
}

const PRICED_OR_REFUSED: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '介词', '撤销', '否定'])

// 鼠啊120, 鼠老板120

/** The number of a line that holds nothing else but one zodiac and words without a meaning. */
function bareZodiacAmount(line: readonly SemanticEvidence[]): SemanticEvidence | undefined {
  const [zodiac, ...otherZodiacs] = line.filter(({ kind }) => kind === '生肖')
  const [number, ...otherNumbers] = line.filter(({ kind }) => kind === '号码')
  if (!zodiac || !number || otherZodiacs.length > 0 || otherNumbers.length > 0) return undefined
  if (!isAboveDraw(number) || number.start < zodiac.end) return undefined

  const words = line.filter(
    (token) =>
      hasKnowledge(token, 'ontology.annotation.discourse-particle') || isSemanticRoleFreeOpaqueResidual(token, line),
  )
  const mayStandBeside = (token: SemanticEvidence): boolean =>
    token.kind === '单位' ||
    (token.kind === '噪声' && token.coverage?.classification === 'approved-annotation') ||
    words.includes(token)
  const isAlone = line.every((token) => token === zodiac || token === number || mayStandBeside(token))
  return words.length > 0 && isAlone ? number : undefined
}
