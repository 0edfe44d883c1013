/*
 * Reduces each knowledge entry to one canonical value and indexes it, once at load, under its kind
 * together with each of its surfaces. Lookups read that index, while the term lists for patterns
 * are gathered from the knowledge table and sorted anew at each call.
 */
import { longestFirst } from '../numbers/surface-order'
import {
  SEMANTIC_BUSINESS_KNOWLEDGE,
  type SemanticBusinessKnowledgeEntry,
  type SemanticKnowledgeKind,
} from './business-knowledge'
import type { KnowledgeId } from './knowledge-ids'
import { surfacesOf } from './ontology/ontology-entry'

/** A knowledge entry with the one value that it stands for. */
interface SemanticBusinessVocabularyEntry {
  readonly vocabularyId: KnowledgeId
  readonly kind: SemanticKnowledgeKind
  readonly terms: readonly string[]
  /**
   * May still hold several values with "|" between them, as for structure.linked-fixed-vs-system,
   * which has only a grouping.
   */
  readonly canonicalValue: string
}

export const SEMANTIC_BUSINESS_VOCABULARY: readonly SemanticBusinessVocabularyEntry[] =
  SEMANTIC_BUSINESS_KNOWLEDGE.map(vocabularyEntry)

/** Of two entries of a kind with one surface, the later one is found. */
const ENTRIES_BY_SURFACE: ReadonlyMap<string, SemanticBusinessVocabularyEntry> = new Map(
  SEMANTIC_BUSINESS_VOCABULARY.flatMap((entry) => entry.terms.map((term) => [`${entry.kind} ${term}`, entry] as const)),
)

/**
 * The match is exact. The kind is part of the key, so 平特 gives 平尾 as a structure and 平特一肖 as a
 * gameplay.
 */
export const resolveSemanticBusinessTerm = (
  term: string,
  kind: SemanticKnowledgeKind,
): SemanticBusinessVocabularyEntry | undefined => ENTRIES_BY_SURFACE.get(`${kind} ${term}`)

/** The surfaces of a kind, longest first. */
export function semanticBusinessKnowledgeTerms(kind: SemanticKnowledgeKind): string[] {
  const entries = SEMANTIC_BUSINESS_KNOWLEDGE.filter((entry) => entry.kind === kind)
  // The set drops a surface that two entries share, such as 平特二连.
  return longestFirst(new Set(entries.flatMap(surfacesOf)))
}

export function gameplayVocabularyTerms(): string[] {
  return semanticBusinessKnowledgeTerms('gameplay')
}

export function pricingVocabularyTerms(): string[] {
  return semanticBusinessKnowledgeTerms('pricing')
}

/** 胆, then 拖. */
export function selectionRoleVocabularyEntries(): readonly SemanticBusinessVocabularyEntry[] {
  return SEMANTIC_BUSINESS_VOCABULARY.filter((entry) => entry.kind === 'selection-role')
}

/**
 * The first field present wins, the term being the last resort: 每组 stands for its pricing,
 * per-source-group, and not for its grouping.
 */
function vocabularyEntry(entry: SemanticBusinessKnowledgeEntry): SemanticBusinessVocabularyEntry {
  return {
    vocabularyId: entry.knowledgeId,
    kind: entry.kind,
    terms: surfacesOf(entry),
    canonicalValue: entry.gameplay ?? entry.pricing ?? entry.selection ?? entry.grouping ?? entry.term,
  }
}
