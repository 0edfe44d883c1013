import { longestFirst } from '../numbers/surface-order'
import type { KnowledgeId } from './knowledge-ids'
import { listsByKey } from './lists'
import { AMOUNT_UNIT_WORDS } from './ontology/amount-unit-words'
import { ATTRIBUTE_WORDS } from './ontology/attribute-words'
import { BOUNDARY_WORDS } from './ontology/boundary-words'
import { COMMAND_WORDS } from './ontology/command-words'
import { GAMEPLAY_WORDS } from './ontology/gameplay-words'
import {
  type BoundaryStrength,
  type LanguageOntologyEntry,
  type OntologyCategory,
  type OntologyMatchPolicy,
  surfacesOf,
} from './ontology/ontology-entry'
import { PRICING_WORDS } from './ontology/pricing-words'
import { REGION_WORDS } from './ontology/region-words'
import { RELATION_WORDS } from './ontology/relation-words'
import { SELECTION_WORDS } from './ontology/selection-words'
import { escapeRegexSurface, LINE_BREAK_CHARACTER } from './source-text'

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
  ...REGION_WORDS,
  ...GAMEPLAY_WORDS,
  ...SELECTION_WORDS,
  ...RELATION_WORDS,
  ...PRICING_WORDS,
  ...AMOUNT_UNIT_WORDS,
  ...ATTRIBUTE_WORDS,
  ...COMMAND_WORDS,
  ...BOUNDARY_WORDS,
])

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
export function semanticBoundaryStrength(text: string): BoundaryStrength | undefined {
  return SCAN_BOUNDARIES.find(({ marks }) => marks.test(text))?.strength
}

/** The same for clauses, which only strong marks part. */
export function semanticClauseBoundaryStrength(text: string): BoundaryStrength | undefined {
  return CLAUSE_BOUNDARIES.find(({ marks }) => marks.test(text))?.strength
}

interface Boundary {
  readonly strength: BoundaryStrength | undefined
  readonly marks: RegExp
}

const STRONGEST_FIRST: readonly BoundaryStrength[] = ['strong', 'medium', 'weak']

/** The scan takes U+2028 and U+2029 for mere white space; clauses end there. */
const SCAN_BOUNDARIES = STRONGEST_FIRST.flatMap((strength) =>
  boundaries(
    (entry) => entry.boundaryStrength === strength,
    [
      ['换行', '[\\r\\n]'],
      ['空格', '\\s'],
    ],
  ),
)
const CLAUSE_BOUNDARIES = boundaries(
  (entry) => entry.normalizedValue === 'strong-boundary',
  [['换行', LINE_BREAK_CHARACTER]],
)

/** The marks of each boundary entry. What cannot be written as a word is named by one: 换行, 空格. */
function boundaries(
  belongs: (entry: LanguageOntologyEntry) => boolean,
  named: readonly (readonly [name: string, pattern: string])[],
): Boundary[] {
  const patterns = new Map(named)
  return languageOntologyEntries('boundary-punctuation')
    .filter(belongs)
    .map((entry) => ({
      strength: entry.boundaryStrength,
      marks: new RegExp(
        surfacesOf(entry)
          .map((surface) => patterns.get(surface) ?? escapeRegexSurface(surface))
          .join('|'),
        'u',
      ),
    }))
}

/** Without one of these words the engine must not start: it would misread orders. */
export function completeOntology(entries: readonly LanguageOntologyEntry[]): readonly LanguageOntologyEntry[] {
  const ids = new Set(entries.map((entry) => entry.knowledgeId))
  for (const id of REQUIRED_WORDS) if (!ids.has(id)) throw new Error(`语言本体缺少必需条目：${id}`)
  return entries
}
