import type { PricingBasis } from '../gameplay/pricing-contracts'
import type { KnowledgeId } from './knowledge-ids'
import { SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY } from './language-ontology'
import { type LanguageOntologyEntry, type OntologyPricingTarget, surfacesOf } from './ontology/ontology-entry'

export const SEMANTIC_LANGUAGE_COMPOSITION_GRAMMAR_VERSION = 'semantic-language-composition-grammar-v18-windows-r1'

type ComposedPricingTarget = Exclude<OntologyPricingTarget, 'money-unit'>

/** The only bridge between what a pricing word applies to and the bases of the contracts. */
const PRICING_TARGET_TO_CANONICAL: Readonly<Record<ComposedPricingTarget, PricingBasis>> = {
  'selection-items': 'per-selection',
  'source-groups': 'per-source-group',
  'generated-bets': 'per-generated-combination',
  order: 'per-order',
}

/** A price marker put together from registered words: 每一组, 1个号. */
export interface CompositionPricingAlias {
  readonly surface: string
  /** The registered word that it stands for, where it is another spelling of one. */
  readonly canonicalSurface?: string
  readonly canonicalValue: PricingBasis
  readonly knowledgeId: KnowledgeId
}

/** Every composed marker, longest first; always the same list. */
export function semanticCompositionPricingAliases(): readonly CompositionPricingAlias[] {
  return COMPOSITION_PRICING_ALIASES
}

/** A marker that two entries compose stands in the list twice. */
export function buildCompositionPricingAliases(
  entries: readonly LanguageOntologyEntry[],
): readonly CompositionPricingAlias[] {
  const aliases = entries.flatMap((entry) => {
    const { category, matchPolicy, pricingTarget } = entry
    if (category !== 'pricing-basis' || matchPolicy !== 'contextual') return []
    return pricingTarget && pricingTarget !== 'money-unit' ? composedAliases(entry, pricingTarget) : []
  })
  return aliases.sort((a, b) => b.surface.length - a.surface.length)
}

function composedAliases(
  entry: LanguageOntologyEntry,
  pricingTarget: ComposedPricingTarget,
): CompositionPricingAlias[] {
  const registered = new Set(surfacesOf(entry))
  const { distributors, classifiers } = markerParts(registered)
  const composed = new Set(
    classifiers.flatMap((classifier) =>
      distributors.flatMap((distributor) => composedSurfaces(distributor, classifier, registered)),
    ),
  )
  const withDigit = new Map(
    [...registered].filter(isOneOfSomething).map((surface) => [`1${surface.slice(1)}`, surface]),
  )
  const repeated = new Set(pricingTarget === 'selection-items' ? orderedPairs(distributors) : [])

  const canonicalSurface = (surface: string): string | undefined =>
    withDigit.get(surface) ??
    (composed.has(surface) ? withoutRedundantOne(surface, registered) : undefined) ??
    (repeated.has(surface) ? entry.term : undefined)

  const executable = entry.executableCompositionSurfaces ?? []
  return [...new Set([...executable, ...composed, ...withDigit.keys(), ...repeated])].map((surface) => {
    const canonical = canonicalSurface(surface)
    return {
      surface,
      ...(canonical && { canonicalSurface: canonical }),
      canonicalValue: PRICING_TARGET_TO_CANONICAL[pricingTarget],
      knowledgeId: entry.knowledgeId,
    }
  })
}

/** 各号 and 每数 are made of the distributors 各 每 and the classifiers 号 数. */
function markerParts(registered: Iterable<string>): { distributors: string[]; classifiers: string[] } {
  const parts = [...registered].flatMap((surface) => {
    const [, distributor, classifier] = /^([各每])([^一各每0-9]+)$/u.exec(surface) ?? []
    return distributor && classifier ? [{ distributor, classifier }] : []
  })
  return {
    distributors: [...new Set(parts.map(({ distributor }) => distributor))],
    classifiers: [...new Set(parts.map(({ classifier }) => classifier))],
  }
}

/** 每 and 号 make 每号, 一每号, 每一号, 一号每, the same with 个号, and all of them with the digit 1. */
function composedSurfaces(distributor: string, classifier: string, registered: ReadonlySet<string>): string[] {
  const qualified = classifier.startsWith('个') ? [classifier] : [classifier, `个${classifier}`]
  const counted = ['一', '1'].flatMap((one) =>
    qualified.flatMap((counter) => [
      ...(one === '一' && counter.startsWith('个') ? [one + counter] : []),
      one + distributor + counter,
      distributor + one + counter,
      one + counter + distributor,
    ]),
  )
  const plain = distributor + classifier
  return registered.has(plain) ? counted : [plain, ...counted]
}

const isOneOfSomething = (surface: string): boolean => surface.startsWith('一个') && surface.length > 2

const orderedPairs = (distributors: readonly string[]): string[] =>
  distributors.flatMap((first) => distributors.filter((second) => second !== first).map((second) => first + second))

/** 各一号 says no more than 各号. In 各一个 and 一个号各 the 一 belongs to its counter. */
function withoutRedundantOne(surface: string, registered: ReadonlySet<string>): string | undefined {
  if (!/^(?:一各.|各一[^个只]|一[^个只].*各$)/su.test(surface)) return undefined
  const shorter = surface.replace('一', '')
  return shorter !== '各个' && registered.has(shorter) ? shorter : undefined
}

const COMPOSITION_PRICING_ALIASES = buildCompositionPricingAliases(SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY)
