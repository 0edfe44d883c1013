// Not built yet.

import type { KnowledgeId } from './knowledge-ids'
import type { LanguageOntologyEntry, OntologyCategory } from './ontology/ontology-entry'

export const SEMANTIC_LANGUAGE_CONSENSUS_VERSION = 'semantic-language-consensus-v1'

export type LanguageConsensusRole =
  | 'declared-total'
  | 'quantity-declaration'
  | 'pricing-relation'
  | 'money-unit'
  | 'region'
  | 'gameplay'
  | 'attribute'
  | 'connector'
  | 'metadata'
  | 'annotation'

/** What stands around a word. Only "selection" and "amount" beside it change the answer. */
export interface LanguageConsensusContext {
  readonly uniqueClosure?: boolean | undefined
  readonly leftRole?: string | undefined
  readonly rightRole?: string | undefined
}

/** One role that a word may take. */
export interface LanguageConsensusCandidate {
  readonly role: LanguageConsensusRole
  readonly canonicalValue: string
  readonly confidence: 'explicit' | 'structural' | 'weak'
  readonly knowledgeId: KnowledgeId
  readonly sourceCategory: OntologyCategory
  readonly governance: 'catalog-approved'
}

export function resolveSemanticLanguageConsensus(
  surface: string,
  context?: LanguageConsensusContext,
): LanguageConsensusCandidate[] {
  return []
}

/** The role of an entry by its category and value. */
export function roleOf(entry: LanguageOntologyEntry): LanguageConsensusRole | undefined {
  return undefined
}
