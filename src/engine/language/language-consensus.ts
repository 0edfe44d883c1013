import type { KnowledgeId } from './knowledge-ids'
import { SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY } from './language-ontology'
import { mapped } from './lists'
import { type LanguageOntologyEntry, type OntologyCategory, surfacesOf } from './ontology/ontology-entry'

export const SEMANTIC_LANGUAGE_CONSENSUS_VERSION = 'semantic-language-consensus-v1'

type LanguageConsensusRole =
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
interface LanguageConsensusCandidate {
  readonly role: LanguageConsensusRole
  readonly canonicalValue: string
  readonly confidence: 'explicit' | 'structural' | 'weak'
  readonly knowledgeId: KnowledgeId
  readonly sourceCategory: OntologyCategory
  readonly governance: 'catalog-approved'
}

/** Every role that the word may take. Which of them holds is for the caller to decide. */
export function resolveSemanticLanguageConsensus(
  surface: string,
  context: LanguageConsensusContext = {},
): LanguageConsensusCandidate[] {
  const meanings = SURFACE_INDEX.get(normalizeSurface(surface)) ?? []
  return mapped(meanings, ({ role, entry }) => ({
    role,
    canonicalValue: entry.normalizedValue,
    confidence: entry.matchPolicy === 'direct' ? 'explicit' : contextualConfidence(role, context),
    knowledgeId: entry.knowledgeId,
    sourceCategory: entry.category,
    governance: 'catalog-approved',
  }))
}

/** 各 between a selection and an amount is a price word; 元 beside an amount is its unit. */
function contextualConfidence(
  role: LanguageConsensusRole,
  { uniqueClosure, leftRole, rightRole }: LanguageConsensusContext,
): 'structural' | 'weak' {
  const isProved =
    uniqueClosure ||
    (role === 'pricing-relation' && leftRole === 'selection' && rightRole === 'amount') ||
    (role === 'money-unit' && (leftRole === 'amount' || rightRole === 'amount'))
  return isProved ? 'structural' : 'weak'
}

/** The role of an entry by its category and value. */
export function roleOf(entry: LanguageOntologyEntry): LanguageConsensusRole | undefined {
  const { category, normalizedValue } = entry
  switch (category) {
    case 'pricing-basis':
      if (normalizedValue === 'declared-total') return 'declared-total'
      return normalizedValue === 'quantity-not-amount' ? 'quantity-declaration' : 'pricing-relation'
    case 'amount-unit':
      return 'money-unit'
    case 'region':
    case 'gameplay':
    case 'attribute':
      return category
    case 'relation-operator':
      return 'connector'
    case 'selection-entity':
      return normalizedValue === 'quantity-unit' ? 'quantity-declaration' : undefined
    case 'boundary-punctuation':
      return normalizedValue.includes('round') ? 'metadata' : 'annotation'
    case 'command':
      return undefined
    default:
      return category satisfies never
  }
}

/** Wide and narrow forms of a word are one. */
function normalizeSurface(surface: string): string {
  return IN_NORMAL_FORM.test(surface) ? surface : surface.normalize('NFKC').trim()
}

/** Visible ASCII and the common Han characters have one form only. */
const IN_NORMAL_FORM = /^[!-~\u4E00-\u9FFF]*$/

interface Meaning {
  readonly role: LanguageConsensusRole
  readonly entry: LanguageOntologyEntry
}

const SURFACE_INDEX = surfaceIndex(SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY)

/** What each surface may mean, every meaning once. */
function surfaceIndex(entries: readonly LanguageOntologyEntry[]): ReadonlyMap<string, readonly Meaning[]> {
  const index = new Map<string, Meaning[]>()
  for (const entry of entries) {
    const role = roleOf(entry)
    if (!role) continue
    for (const surface of surfacesOf(entry).map(normalizeSurface).filter(Boolean)) {
      const known = index.get(surface) ?? []
      const isKnown = known.some(
        (meaning) =>
          meaning.role === role &&
          meaning.entry.normalizedValue === entry.normalizedValue &&
          meaning.entry.knowledgeId === entry.knowledgeId,
      )
      if (!isKnown) index.set(surface, [...known, { role, entry }])
    }
  }
  return index
}
