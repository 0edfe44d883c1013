import { longestFirst } from '../numbers/surface-order'
import type { KnowledgeId } from './knowledge-ids'
import { listsByKey } from './lists'
import { AMOUNT_UNIT_WORDS } from './ontology/amount-unit-words'
import { ATTRIBUTE_WORDS } from './ontology/attribute-words'
import { BOUNDARY_WORDS } from './ontology/boundary-words'
import { COMMAND_WORDS } from './ontology/command-words'
import { GAMEPLAY_WORDS } from './ontology/gameplay-words'
import {
  type LanguageOntologyEntry,
  type OntologyCategory,
  type OntologyMatchPolicy,
  type OntologyWord,
  surfacesOf,
} from './ontology/ontology-entry'
import { PRICING_WORDS } from './ontology/pricing-words'
import { REGION_WORDS } from './ontology/region-words'
import { RELATION_WORDS } from './ontology/relation-words'
import { SELECTION_WORDS } from './ontology/selection-words'
import { ANY_LINE_BREAK } from './source-text'

/** Words that others find by id and cannot do without. */
const REQUIRED_WORDS: readonly KnowledgeId[] = [
  'ontology.field.unresolved-business-descriptor',
  'ontology.pricing.package-approved',
  'ontology.region.postfix-new-macau',
  'ontology.region.parallel-old-new',
  'ontology.selection.number-label',
  'ontology.command.future-order-scheduling',
  'ontology.pricing.controlled-play.unresolved-operand',
  'ontology.annotation.numeric-draw-provider-label',
  'ontology.annotation.numeric-chat-ratio-label',
  'ontology.annotation.numeric-contact-label',
  'ontology.gameplay.postfix-zodiac-classifier',
]

/** Every word that the engine knows. Where one surface has several meanings, this order is theirs. */
export const SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY = completeOntology([
  ...wordsOf('region', REGION_WORDS),
  ...wordsOf('gameplay', GAMEPLAY_WORDS),
  ...wordsOf('selection-entity', SELECTION_WORDS),
  ...wordsOf('relation-operator', RELATION_WORDS),
  ...wordsOf('pricing-basis', PRICING_WORDS),
  ...wordsOf('amount-unit', AMOUNT_UNIT_WORDS),
  ...wordsOf('attribute', ATTRIBUTE_WORDS),
  ...wordsOf('command', COMMAND_WORDS),
  ...wordsOf('boundary-punctuation', BOUNDARY_WORDS),
])

function wordsOf(category: OntologyCategory, words: readonly OntologyWord[]): readonly LanguageOntologyEntry[] {
  return words.map((word) => ({ normalizedValue: word.term, ...word, category }))
}

const ENTRIES_BY_SURFACE = listsByKey(
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.map((entry) => [surfacesOf(entry), entry] as const),
)
const UNKNOWN_SURFACE: readonly LanguageOntologyEntry[] = []

/** Every meaning of exactly this surface. */
export function findSemanticBusinessLanguageTerms(surface: string): readonly LanguageOntologyEntry[] {
  return ENTRIES_BY_SURFACE.get(surface) ?? UNKNOWN_SURFACE
}

export function resolveSemanticBusinessLanguageTerm(
  surface: string,
  category: OntologyCategory,
): LanguageOntologyEntry | undefined {
  return findSemanticBusinessLanguageTerms(surface).find((entry) => entry.category === category)
}

export function languageOntologyEntries(
  category: OntologyCategory,
  matchPolicy?: OntologyMatchPolicy,
): readonly LanguageOntologyEntry[] {
  return SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.filter(
    (entry) => entry.category === category && (!matchPolicy || entry.matchPolicy === matchPolicy),
  )
}

/** The surfaces of a category, longest first. */
export function semanticBusinessLanguageTerms(category: OntologyCategory, matchPolicy?: OntologyMatchPolicy): string[] {
  return longestFirst(new Set(languageOntologyEntries(category, matchPolicy).flatMap(surfacesOf)))
}

/** Every way to write the word with this id. */
export const surfacesWithId = (id: KnowledgeId): readonly string[] =>
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.filter(({ knowledgeId }) => knowledgeId === id).flatMap(surfacesOf)

/** How strongly a text parts what stands beside it, for the scan. */
export function semanticBoundaryStrength(text: string): 'strong' | 'weak' | undefined {
  if (STRONG_MARK.test(text)) return 'strong'
  return WEAK_MARK.test(text) ? 'weak' : undefined
}

/** The same for clauses, which only strong marks part. The scan takes U+2028 and U+2029 for mere white space; clauses end there. */
export const semanticClauseBoundaryStrength = (text: string): 'strong' | undefined =>
  STRONG_MARK.test(text) || ANY_LINE_BREAK.test(text) ? 'strong' : undefined

const marksWithId = (id: KnowledgeId): string =>
  surfacesWithId(id)
    .filter(({ length }) => length === 1)
    .join('')
const STRONG_MARK = new RegExp(`[${marksWithId('ontology.boundary.strong')}]`, 'u')
const WEAK_MARK = new RegExp(`[\\s${marksWithId('ontology.boundary.weak')}]`, 'u')

/** Without one of these words the engine must not start: it would misread orders. */
export function completeOntology(entries: readonly LanguageOntologyEntry[]): readonly LanguageOntologyEntry[] {
  const ids = new Set(entries.map((entry) => entry.knowledgeId))
  for (const id of REQUIRED_WORDS) if (!ids.has(id)) throw new Error(`语言本体缺少必需条目：${id}`)
  return entries
}
