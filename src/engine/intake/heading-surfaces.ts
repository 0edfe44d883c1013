import { SEMANTIC_GAMEPLAY_CAPABILITIES } from '../gameplay/gameplay-capabilities'
import { SEMANTIC_BUSINESS_KNOWLEDGE } from '../language/business-knowledge'
import {
  languageOntologyEntries,
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY,
  surfacesWithId,
} from '../language/language-ontology'
import { grouped } from '../language/lists'
import { type LanguageOntologyEntry, type OntologyCategory, surfacesOf } from '../language/ontology/ontology-entry'
import { longestFirst } from '../numbers/surface-order'

/** A word of an order, by the part that it plays there. */
export interface EnvelopeBusinessAtom {
  readonly surface: string
  readonly role: 'region' | 'gameplay' | 'selection' | 'pricing' | 'command' | 'annotation'
}

/** The words that make a line a heading or order text. Lists stand longest first. */
function createHeadingVocabulary() {
  // 门 is a region only under a sender.
  const words = SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.filter((entry) => !entry.standaloneAfterSender)
  const wordsIn = (category: OntologyCategory) => words.filter((entry) => entry.category === category)
  const surfacesIn = (category: OntologyCategory) => wordsIn(category).flatMap(surfacesOf)
  const compositionSurfacesIn = (category: OntologyCategory) => wordsIn(category).flatMap(compositionSurfacesOf)

  const directSelections = languageOntologyEntries('selection-entity', 'direct').flatMap(surfacesOf)
  const composableRegionSurfaces = longestFirst(normalized(surfacesIn('region')))
  const composableGameplaySurfaces = longestFirst(
    normalized([...GAMEPLAY_NAMES, ...surfacesIn('gameplay'), ...compositionSurfacesIn('gameplay')]),
  )
  return {
    businessSemanticHeaders: distinct([
      ...GAMEPLAY_NAMES,
      ...surfacesIn('region'),
      ...surfacesIn('gameplay'),
      ...surfacesIn('attribute'),
      ...directSelections,
    ]),
    composableRegionSurfaces,
    composableGameplaySurfaces,
    composableSelectionSurfaces: longestFirst(normalized(directSelections)),
    composableBoundarySurfaces: longestFirst(normalized(surfacesIn('boundary-punctuation'))),
    // A surface that plays several parts stands here with each; the first one counts.
    envelopeBusinessAtoms: [
      ...composableRegionSurfaces.map((surface) => ({ surface, role: 'region' as const })),
      ...composableGameplaySurfaces.map((surface) => ({ surface, role: 'gameplay' as const })),
      ...words.flatMap(atomsOf),
    ].sort((a, b) => b.surface.length - a.surface.length),
    envelopeMoneyUnitSurfaces: longestFirst(surfacesIn('amount-unit')),
    envelopeNumberLabelSurfaces: surfacesWithId('ontology.selection.number-label'),
    ambiguousGameplayHeadSurfaces: normalized([
      ...composableGameplaySurfaces,
      ...SEMANTIC_BUSINESS_KNOWLEDGE.flatMap((entry) => (entry.gameplay ? entry.aliases : [])),
    ]),
    contextualBusinessColonSurfaces: normalized([
      ...compositionSurfacesIn('gameplay'),
      ...compositionSurfacesIn('region'),
    ]),
    systemModeHeaderSurfaces: longestFirst(surfacesWithId('ontology.gameplay.system-mode')),
  }
}

/** Every name of every play, whether it can be booked or not. */
const GAMEPLAY_NAMES: readonly string[] = [
  ...SEMANTIC_BUSINESS_KNOWLEDGE.filter((entry) => entry.kind === 'gameplay').flatMap(surfacesOf),
  ...SEMANTIC_GAMEPLAY_CAPABILITIES.flatMap(({ catalogName, canonicalGameplay, aliases }) => [
    catalogName,
    canonicalGameplay,
    ...aliases,
  ]),
]

/** The part that the words of a category play. Regions and plays are collected by themselves. */
const ROLES: Readonly<Record<OntologyCategory, EnvelopeBusinessAtom['role'] | undefined>> = {
  region: undefined,
  gameplay: undefined,
  attribute: 'selection',
  'selection-entity': 'selection',
  'pricing-basis': 'pricing',
  command: 'command',
  'amount-unit': 'annotation',
  'relation-operator': 'annotation',
  'boundary-punctuation': 'annotation',
}

function atomsOf(entry: LanguageOntologyEntry): readonly EnvelopeBusinessAtom[] {
  const role = ROLES[entry.category]
  if (!role) return []
  return Array.from(normalized([...surfacesOf(entry), ...compositionSurfacesOf(entry)]), (surface) => ({
    surface,
    role,
  })).filter(({ surface }) => role !== 'pricing' || !/\d/u.test(surface))
}

function compositionSurfacesOf(entry: LanguageOntologyEntry): readonly string[] {
  return entry.executableCompositionSurfaces ?? []
}

function normalized(surfaces: readonly string[]): ReadonlySet<string> {
  return distinct(surfaces.map((surface) => surface.normalize('NFKC')))
}

function distinct(surfaces: readonly string[]): ReadonlySet<string> {
  return new Set(surfaces.map((surface) => surface.trim()).filter(Boolean))
}

export const HEADING_VOCABULARY = createHeadingVocabulary()

/** 各, 每个号 */
export const PRICE_WORDS: readonly string[] = HEADING_VOCABULARY.envelopeBusinessAtoms
  .filter(({ role }) => role === 'pricing')
  .map(({ surface }) => surface)

/** The surfaces that stand at a place of a text, in the order of their list. */
type SurfaceFinder = (text: string, place: number) => readonly string[]

/** Looks only at surfaces that begin with the right character, for a text is asked at every place. */
export function surfaceFinder(surfaces: Iterable<string>): SurfaceFinder {
  let byFirstUnit: ReadonlyMap<string, readonly string[]> | undefined
  return (text, place) => {
    byFirstUnit ??= listsByFirstUnit(surfaces)
    return byFirstUnit.get(text.charAt(place))?.filter((surface) => text.startsWith(surface, place)) ?? NOWHERE
  }
}

const listsByFirstUnit = (surfaces: Iterable<string>): ReadonlyMap<string, readonly string[]> =>
  grouped(surfaces, (surface) => surface.charAt(0))

const NOWHERE: readonly string[] = []
