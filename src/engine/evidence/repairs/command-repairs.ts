import { decimalText } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { ANY_LINE_BREAK, isWithin, LINE_BREAK_CHARACTER, type SourceRange } from '../../language/source-text'
import {
  createEvidenceToken,
  cutEvidenceToken,
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
} from '../evidence-token'

import { PLACE_COMMAND_SURFACES, TRAILING_CANCEL_COMMAND_PATTERN } from '../lexicon/command-words'
import { matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { chineseAmountValue } from '../lexicon/written-amounts'
import { capabilitySelectionKind, isPositiveAmount } from '../roles/coverage-diagnostics'
import { tokensWithin } from '../roles/fixed-group-topology'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import type { Scan } from '../scan-setup'
import { physicalLayoutLines } from '../scan-text'
import { hasToken, inTextOrder, tokenIndex } from '../token-index'
import { withPiecesOf, withRepairs } from '../token-list'
import { isPerSelectionMarker } from '../token-questions'
import { APPROVED_ANNOTATION, UNKNOWN_SURFACE } from './marker-repairs'

/** 01各10撤, 01买, ab12, 各十组: words that keep an order open, and a count that is its price. */
export function commandRepairs(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  const { sourceText } = scan
  let repaired = withTrailingCancels(tokens, scan)
  repaired = withGluedPlaceVerbs(repaired, sourceText)
  repaired = withPlaceVerbsBehindNumbers(repaired, sourceText)
  repaired = withLettersBeforeNumbers(repaired, sourceText)
  return withPriceOfEachGroup(repaired, sourceText)
}

// Commands

/** 01各10撤。: where no token holds the word, it still may cancel the order. */
function withTrailingCancels(
  tokens: readonly SemanticEvidence[],
  { sourceText, scanText }: Scan,
): readonly SemanticEvidence[] {
  const gaps = textWithoutToken(tokens, sourceText.length)
  if (gaps.length === 0) return tokens

  const cancels = matchAllWithLexicalPreflight(scanText, TRAILING_CANCEL)
    .map(({ index, 0: word }) => ({ start: index, end: index + word.length }))
    .filter((word) => gaps.some((gap) => isWithin(word, gap)))
    .map((word) =>
      cutEvidenceToken(sourceText, `trailing-cancel-${word.start}`, {
        ...word,
        kind: '噪声',
        normalized: 'unresolved-trailing-command',
        knowledgeIds: ['ontology.command.trailing-cancel-short'],
        coverage: UNKNOWN_SURFACE,
      }),
    )
  return inTextOrder(cancels.length > 0 ? [...tokens, ...cancels] : tokens)
}

const TRAILING_CANCEL = new RegExp(`${TRAILING_CANCEL_COMMAND_PATTERN}(?=\\s*(?:[，,。.;；!！?？]|$))`, 'gu')

function textWithoutToken(tokens: readonly SemanticEvidence[], length: number): readonly SourceRange[] {
  const gaps: SourceRange[] = []
  let covered = 0
  for (const { start, end } of tokens) {
    if (start > covered) gaps.push({ start: covered, end: start })
    covered = Math.max(covered, end)
  }
  if (length > covered) gaps.push({ start: covered, end: length })
  return gaps
}

/** 01买了: the fragment behind the number begins with a place word. */
function withGluedPlaceVerbs(tokens: readonly SemanticEvidence[], sourceText: string): readonly SemanticEvidence[] {
  return withPiecesOf('噪声', tokens, (fragment) => gluedPlaceVerb(fragment, tokens, sourceText))
}

function gluedPlaceVerb(
  fragment: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] | undefined {
  if (fragment.knowledgeIds || fragment.raw.length < 2) return undefined
  const previous = tokens[tokenIndex(tokens).placeOf(fragment) - 1]
  if (!previous || !isSelectionToken(previous) || previous.end !== fragment.start) return undefined
  const verb = PLACE_COMMAND_SURFACES.find(
    (surface) => fragment.raw.startsWith(surface) && surface.length < fragment.raw.length,
  )
  if (verb === undefined) return undefined

  const end = fragment.start + verb.length
  const residual = cutEvidenceToken(sourceText, `${fragment.id}-residual`, {
    ...fragment,
    start: end,
    normalized: fragment.raw.slice(verb.length),
  })
  if (!isSemanticRoleFreeOpaqueResidual(residual, tokens)) return undefined

  const command = cutEvidenceToken(sourceText, fragment.id, {
    ...fragment,
    end,
    normalized: 'place-order',
    knowledgeIds: ['ontology.command.place'],
    coverage: UNKNOWN_SURFACE,
  })
  return [command, residual]
}

/** 01买 02各10: what is bought is the number before the word, so the word takes its text in. */
function withPlaceVerbsBehindNumbers(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  if (!tokens.some(isPlaceVerb)) return tokens

  const lastSelection = tokens.findLast(isSelectionToken)
  const lastPrice = tokens.findLast(isPositiveAmount)
  if (!lastSelection || !lastPrice) return tokens

  const endsThere = (offset: number): boolean => /^[\s。；;]/.test(sourceText.charAt(offset))
  return withRepairs(tokens, (command, place) => {
    const number = tokens[place - 1]
    if (number?.kind !== '号码' || number.end !== command.start) return undefined
    if (!isPlaceVerb(command)) return undefined
    if (lastSelection.start < command.end || lastPrice.start < command.end) return undefined

    const residual = tokens[place + 1]
    const isLaidOut =
      endsThere(command.end) ||
      (residual?.start === command.end && endsThere(residual.end) && isSemanticRoleFreeOpaqueResidual(residual, tokens))
    return isLaidOut ? cutEvidenceToken(sourceText, command.id, { ...command, start: number.start }) : undefined
  })
}

const isPlaceVerb = (token: SemanticEvidence): boolean => hasKnowledge(token, 'ontology.command.place')

/** ab12: perhaps a code, perhaps the number 12. */
function withLettersBeforeNumbers(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  if (!/\p{Script=Latin}/u.test(sourceText)) return tokens

  const joined = new Set<SemanticEvidence>()
  const repaired = withRepairs(tokens, (letters, place) => {
    const number = tokens[place + 1]
    if (letters.kind !== '噪声' || letters.knowledgeIds || !isLatinPrefix(letters.raw)) return undefined
    if (number?.kind !== '号码' || number.start !== letters.end || number.knowledgeIds) return undefined

    joined.add(number)
    const normalized = sourceText.slice(letters.start, number.end)
    return cutEvidenceToken(sourceText, letters.id, {
      ...letters,
      end: number.end,
      normalized,
      coverage: UNKNOWN_SURFACE,
    })
  })
  return joined.size === 0 ? tokens : repaired.filter((token) => !joined.has(token))
}

/** l and I are often misread digits. */
const isLatinPrefix = (surface: string): boolean => /^\p{Script=Latin}+$/u.test(surface) && !/^[lI]+$/.test(surface)

// A count as price

/** Groups line by line, then 三中三各十组: ten for each group. */
function withPriceOfEachGroup(tokens: readonly SemanticEvidence[], sourceText: string): readonly SemanticEvidence[] {
  if (!hasToken(tokens, '噪声', ({ raw }) => raw.endsWith('组'))) return tokens

  for (const [place, quantity] of tokens.entries()) {
    const price = groupPriceIn(quantity, tokens[place - 1], tokens, sourceText)
    if (!price) continue

    return tokens.flatMap((token) => {
      if (token === price.gameplay) return [price.isPlayedWithZodiacs ? asLinkedZodiacPlay(token) : token]
      return token === quantity ? amountAndUnit(quantity, price.value, sourceText) : [token]
    })
  }
  return tokens
}

interface GroupPrice {
  readonly value: number
  readonly gameplay: SemanticEvidence
  readonly isPlayedWithZodiacs: boolean
}

function groupPriceIn(
  quantity: SemanticEvidence,
  marker: SemanticEvidence | undefined,
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): GroupPrice | undefined {
  if (quantity.kind !== '噪声' || quantity.coverage?.classification !== 'diagnostic-pending') return undefined
  if (!GROUP_COUNT.test(quantity.raw) || marker?.end !== quantity.start || !isPerSelectionMarker(marker)) {
    return undefined
  }
  const value = chineseAmountValue(quantity.raw.slice(0, -1))
  if (!(value > 0 && Number.isFinite(value))) return undefined

  const index = tokenIndex(tokens)
  const gameplay = index.before(marker.start, '玩法')
  if (!gameplay || index.before(quantity.start, '金额')) return undefined
  const kind = kindOfGroupLines(gameplay, tokens, sourceText)
  return kind && { value, gameplay, isPlayedWithZodiacs: kind === '生肖' }
}

const GROUP_COUNT = new RegExp(`^(?:(?!${LINE_BREAK_CHARACTER}).)+组$`, 'su')

/** What the groups before a play are made of; nothing unless each line holds exactly one. */
function kindOfGroupLines(
  gameplay: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): SemanticEvidence['kind'] | undefined {
  const capability = resolveSemanticGameplayCapability(gameplay.normalized)
  const size = capability?.grouping.fixedGroupSize
  if (capability?.support !== 'executable' || size === undefined) return undefined
  if (!capability.grouping.allowedKinds.includes('fixed-groups') || ANY_LINE_BREAK.test(gameplay.raw)) return undefined

  const selections = tokens.filter((token) => isSelectionToken(token) && token.end <= gameplay.start)
  const [first] = selections
  const kind = first && capabilitySelectionKind(first, capability)
  if (!kind || !capability.selection.acceptedKinds.includes(kind)) return undefined
  if (selections.length < 2 * size || selections.some((selection) => selection.kind !== first.kind)) return undefined

  const groups = physicalLayoutLines(sourceText)
    .filter(({ start }) => start <= gameplay.start)
    .map(({ start, end }) => tokensWithin(selections, { start, end: Math.min(end, gameplay.start) }))
    .filter((group) => group.length > 0)
  const isGroup = (group: readonly SemanticEvidence[]): boolean =>
    group.length === size && new Set(group.map(({ normalized }) => normalized)).size === size
  return groups.length >= 2 && groups.every(isGroup) && groups.flat().length === selections.length
    ? first.kind
    : undefined
}

function amountAndUnit(quantity: SemanticEvidence, value: number, sourceText: string): readonly SemanticEvidence[] {
  const end = quantity.end - 1
  return [
    cutEvidenceToken(sourceText, quantity.id, {
      ...quantity,
      kind: '金额',
      end,
      normalized: decimalText(value),
      knowledgeIds: undefined,
      coverage: { classification: 'consumed', reason: 'recognized-business-evidence' },
    }),
    cutEvidenceToken(sourceText, `${quantity.id}-group-unit`, {
      ...quantity,
      start: end,
      normalized: 'source-group-unit',
      knowledgeIds: ['ontology.annotation.context-closed'],
      coverage: APPROVED_ANNOTATION,
    }),
  ]
}

/** 三中三 with signs in place of numbers means 三连肖. */
function asLinkedZodiacPlay(gameplay: SemanticEvidence): SemanticEvidence {
  if (gameplay.normalized !== '三中三') return gameplay

  const ids = (gameplay.knowledgeIds ?? []).filter((id) => !NUMBER_PLAY_IDS.has(id))
  const linked = ['gameplay.linked-3', 'ontology.gameplay.selection-type-directed-three-linked-zodiac'] as const
  return createEvidenceToken({ ...gameplay, normalized: '三连肖', knowledgeIds: [...new Set([...ids, ...linked])] })
}

const NUMBER_PLAY_IDS: ReadonlySet<KnowledgeId> = new Set([
  'gameplay.three-in-three',
  'ontology.gameplay.fixed-combination',
])
