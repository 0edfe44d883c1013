import { longestFirst } from '../numbers/surface-order'
import {
  SEMANTIC_BUSINESS_KNOWLEDGE,
  type SemanticBusinessKnowledgeEntry,
  type SemanticKnowledgeIntent,
  type SemanticKnowledgeKind,
  type SemanticKnowledgeRelation,
} from './business-knowledge'
import type { KnowledgeId } from './knowledge-ids'
import { type SemanticAmbiguityRule, surfacesOf } from './ontology/ontology-entry'

/** A knowledge entry with the one value that it stands for. */
interface SemanticBusinessVocabularyEntry {
  readonly vocabularyId: KnowledgeId
  readonly kind: SemanticKnowledgeKind
  readonly terms: readonly string[]
  readonly businessMeaning: string
  readonly canonicalValue: string
  readonly relatedGameplay: readonly string[]
  readonly relatedIntent: readonly SemanticKnowledgeIntent[]
  readonly relatedPricing: readonly string[]
  readonly relatedGrouping: readonly string[]
  readonly examples: readonly string[]
  readonly negativeExamples: readonly string[]
  readonly ambiguityRules: readonly SemanticAmbiguityRule[]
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
  const { gameplayRelation, selectionRelation, groupingRelation, pricingRelation } = entry
  const relations = [gameplayRelation, selectionRelation, groupingRelation, pricingRelation]
  return {
    vocabularyId: entry.knowledgeId,
    kind: entry.kind,
    terms: surfacesOf(entry),
    businessMeaning: entry.businessMeaning,
    canonicalValue: leadingRelation(entry)?.canonicalValue ?? entry.term,
    relatedGameplay: valuesOf(gameplayRelation),
    relatedIntent: relations.flatMap((relation) => (relation ? [relation.intent] : [])),
    relatedPricing: valuesOf(pricingRelation),
    relatedGrouping: valuesOf(groupingRelation),
    examples: entry.examples,
    negativeExamples: entry.negativeExamples,
    ambiguityRules: entry.ambiguityRules,
  }
}

/** The relation whose value a word of this kind stands for. */
function leadingRelation(entry: SemanticBusinessKnowledgeEntry): SemanticKnowledgeRelation | undefined {
  switch (entry.kind) {
    case 'gameplay':
      return entry.gameplayRelation
    case 'pricing':
      return entry.pricingRelation
    case 'grouping':
    case 'scope':
    case 'structure':
      return entry.groupingRelation
    case 'selection-role':
    case 'attribute-expression':
      return entry.selectionRelation
    default:
      return entry.kind satisfies never
  }
}

function valuesOf(relation: SemanticKnowledgeRelation | undefined): readonly string[] {
  return relation ? [relation.canonicalValue] : []
}
