import type { KnowledgeId } from '../knowledge-ids'

/** One meaning of a word, with every way to write it. */
export interface LanguageOntologyEntry {
  readonly knowledgeId: KnowledgeId
  readonly category: OntologyCategory
  readonly term: string
  readonly aliases: readonly string[]
  readonly normalizedValue: string
  readonly intentRelations: readonly OntologyIntentRelation[]
  readonly matchPolicy: OntologyMatchPolicy
  readonly scannerKind?: OntologyScannerKind
  /** Surfaces that may enter a longer word, beyond or instead of the plain ones. */
  readonly executableCompositionSurfaces?: readonly string[]
  readonly standaloneAfterSender?: true
  readonly boundaryStrength?: BoundaryStrength
  readonly pricingTarget?: OntologyPricingTarget
}

export type OntologyCategory =
  | 'region'
  | 'gameplay'
  | 'selection-entity'
  | 'relation-operator'
  | 'pricing-basis'
  | 'amount-unit'
  | 'command'
  | 'boundary-punctuation'
  | 'attribute'

/** direct: a match counts by itself. contextual: where the surroundings prove it. metadata-only: never by itself. */
export type OntologyMatchPolicy = 'direct' | 'contextual' | 'metadata-only'

/** The kinds of token that a word can become by itself. */
type OntologyScannerKind = '彩种' | '玩法' | '生肖' | '噪声' | '否定' | '介词'

export type BoundaryStrength = 'weak' | 'medium' | 'strong'

/** What a pricing word applies to. It is not the `PricingTarget` of the contracts. */
export type OntologyPricingTarget = 'selection-items' | 'source-groups' | 'generated-bets' | 'order' | 'money-unit'

interface OntologyIntentRelation {
  readonly intent: 'RegionIntent' | 'GameplayIntent' | 'SelectionIntent' | 'GroupingIntent'
  readonly relation: string
  readonly canonicalValue: string
}

/** What a table of words writes down: lists that stay empty may be left out. */
type OntologyTerm = Omit<LanguageOntologyEntry, OntologyList> & Partial<Pick<LanguageOntologyEntry, OntologyList>>

type OntologyList = 'aliases' | 'intentRelations'

const NO_LISTS: Pick<LanguageOntologyEntry, OntologyList> = {
  aliases: [],
  intentRelations: [],
}

export const ontologyTerm = (literal: OntologyTerm): LanguageOntologyEntry => ({ ...NO_LISTS, ...literal })

/** Every way to write a word, the usual one first, with a space between them. */
export function surfaces(written: string): Pick<LanguageOntologyEntry, 'term' | 'aliases'> {
  const [term = '', ...aliases] = written.split(' ')
  return { term, aliases }
}

/** The same as a list. */
export function surfacesOf({ term, aliases }: Pick<LanguageOntologyEntry, 'term' | 'aliases'>): readonly string[] {
  return [term, ...aliases]
}
