import type { KnowledgeId } from '../knowledge-ids'

export interface LanguageOntologyEntry extends OntologyWord {
  readonly category: OntologyCategory
  readonly normalizedValue: string
}

/** One meaning of a word, with every way to write it. */
export interface OntologyWord {
  readonly knowledgeId: KnowledgeId
  readonly term: string
  readonly aliases: readonly string[]
  /** Left out where the word stands for nothing but itself. */
  readonly normalizedValue?: string
  readonly matchPolicy: OntologyMatchPolicy
  readonly scannerKind?: OntologyScannerKind
  /** Surfaces that may enter a longer word, beyond or instead of the plain ones. */
  readonly executableCompositionSurfaces?: readonly string[]
  readonly standaloneAfterSender?: true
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

/** What a refusal and a price marker are to the scan. */
type OntologyScannerKind = '否定' | '介词'

/** What a pricing word applies to. It is not the `PricingTarget` of the contracts. */
export type OntologyPricingTarget = 'selection-items' | 'source-groups' | 'generated-bets' | 'order' | 'money-unit'

/** A row of a table of words. */
export const word = (
  knowledgeId: KnowledgeId,
  matchPolicy: OntologyMatchPolicy,
  written: string,
  more?: Partial<OntologyWord>,
): OntologyWord => ({ knowledgeId, matchPolicy, ...surfaces(written), ...more })

/** Every way to write a word, the usual one first, with a space between them. */
export function surfaces(written: string): Pick<LanguageOntologyEntry, 'term' | 'aliases'> {
  const [term = '', ...aliases] = written.split(' ')
  return { term, aliases }
}

/** The same as a list. */
export function surfacesOf({ term, aliases }: Pick<LanguageOntologyEntry, 'term' | 'aliases'>): readonly string[] {
  return [term, ...aliases]
}
