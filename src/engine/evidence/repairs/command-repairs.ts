import {
  cutEvidenceToken,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
  UNKNOWN_SURFACE,
} from '../evidence-token'
import { PLACE_COMMAND_SURFACES } from '../lexicon/command-words'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import type { Scan } from '../scan-setup'
import { tokenIndex } from '../token-index'
import { withPiecesOf, withRepairs } from '../token-list'

/** 01买, ab12: words that keep an order open. */
export function commandRepairs(tokens: Tokens, { sourceText }: Scan): Tokens {
  return withLettersBeforeNumbers(withGluedPlaceVerbs(tokens, sourceText), sourceText)
}

// Commands

/** 01买了: the fragment behind the number begins with a place word. */
function withGluedPlaceVerbs(tokens: Tokens, sourceText: string): Tokens {
  return withPiecesOf('噪声', tokens, (fragment) => gluedPlaceVerb(fragment, tokens, sourceText))
}

function gluedPlaceVerb(fragment: SemanticEvidence, tokens: Tokens, sourceText: string): Tokens | undefined {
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
function withLettersBeforeNumbers(tokens: Tokens, sourceText: string): Tokens {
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
