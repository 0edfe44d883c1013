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
  readonly canonicalValue: string
}

export const SEMANTIC_BUSINESS_VOCABULARY: readonly SemanticBusinessVocabularyEntry[] =
  SEMANTIC_BUSINESS_KNOWLEDGE.map(vocabularyEntry)

const VOCABULARY_BY_ID: ReadonlyMap<KnowledgeId, SemanticBusinessVocabularyEntry> = new Map(
  SEMANTIC_BUSINESS_VOCABULARY.map((entry) => [entry.vocabularyId, entry]),
)
const KNOWLEDGE_INDEX = knowledgeIndex(SEMANTIC_BUSINESS_KNOWLEDGE)

export function resolveSemanticBusinessKnowledge(
  surface: string,
  kind: SemanticKnowledgeKind,
): SemanticBusinessKnowledgeEntry | undefined {
  return KNOWLEDGE_INDEX.get(kind)?.get(surface)
}

export function resolveSemanticBusinessTerm(
  term: string,
  kind: SemanticKnowledgeKind,
): SemanticBusinessVocabularyEntry | undefined {
  const entry = resolveSemanticBusinessKnowledge(term, kind)
  return entry && VOCABULARY_BY_ID.get(entry.knowledgeId)
}

/** The surfaces of a kind, longest first. */
export function semanticBusinessKnowledgeTerms(kind: SemanticKnowledgeKind): string[] {
  const entries = SEMANTIC_BUSINESS_KNOWLEDGE.filter((entry) => entry.kind === kind)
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

/** Of two entries of a kind with one surface, the later one is found. */
function knowledgeIndex(
  entries: readonly SemanticBusinessKnowledgeEntry[],
): ReadonlyMap<SemanticKnowledgeKind, ReadonlyMap<string, SemanticBusinessKnowledgeEntry>> {
  const index = new Map<SemanticKnowledgeKind, Map<string, SemanticBusinessKnowledgeEntry>>()
  for (const entry of entries) {
    const sameKind = index.get(entry.kind) ?? new Map<string, SemanticBusinessKnowledgeEntry>()
    for (const surface of surfacesOf(entry)) sameKind.set(surface, entry)
    index.set(entry.kind, sameKind)
  }
  return index
}

function vocabularyEntry(entry: SemanticBusinessKnowledgeEntry): SemanticBusinessVocabularyEntry {
  return {
    vocabularyId: entry.knowledgeId,
    kind: entry.kind,
    terms: surfacesOf(entry),
    canonicalValue: leadingValue(entry) ?? entry.term,
  }
}

/** What a word of this kind stands for. */
function leadingValue(entry: SemanticBusinessKnowledgeEntry): string | undefined {
  switch (entry.kind) {
    case 'gameplay':
      return entry.gameplay
    case 'pricing':
      return entry.pricing
    case 'grouping':
    case 'scope':
    case 'structure':
      return entry.grouping
    case 'selection-role':
    case 'attribute-expression':
      return entry.selection
    default:
      return entry.kind satisfies never
  }
}
