import { isWithin, type SourceRange } from '../../language/source-text'
import { cutEvidenceToken, isSelectionToken, type SemanticEvidence, UNKNOWN_SURFACE } from '../evidence-token'
import { PLACE_COMMAND_SURFACES, TRAILING_CANCEL_COMMAND_PATTERN } from '../lexicon/command-words'
import { matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import type { Scan } from '../scan-setup'
import { inTextOrder, tokenIndex } from '../token-index'
import { withPiecesOf, withRepairs } from '../token-list'

/** 01各10撤, 01买, ab12: words that keep an order open. */
export function commandRepairs(tokens: readonly SemanticEvidence[], scan: Scan): readonly SemanticEvidence[] {
  const { sourceText } = scan
  let repaired = withTrailingCancels(tokens, scan)
  repaired = withGluedPlaceVerbs(repaired, sourceText)
  return withLettersBeforeNumbers(repaired, sourceText)
}

// Commands

/** 01各10撤。: where no token holds the word, it still may cancel the order. */
function withTrailingCancels(
  tokens: readonly SemanticEvidence[],
  { sourceText, scanText }: Scan,
): readonly SemanticEvidence[] {
  const gaps = textWithoutToken(tokens)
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

function textWithoutToken(tokens: readonly SemanticEvidence[]): readonly SourceRange[] {
  const gaps: SourceRange[] = []
  let covered = 0
  for (const { start, end } of tokens) {
    if (start > covered) gaps.push({ start: covered, end: start })
    covered = Math.max(covered, end)
  }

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
  if (!previous || !isSelectionToken(previous)) return undefined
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
    if (number?.kind !== '号码' || number.knowledgeIds) return undefined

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
