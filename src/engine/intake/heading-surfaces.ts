// Not built yet.

/** A word of an order, by the part that it plays there. */
export interface EnvelopeBusinessAtom {
  readonly surface: string
  readonly role: 'region' | 'gameplay' | 'selection' | 'pricing' | 'command' | 'annotation'
}

/** The words that make a line a heading or order text. Lists stand longest first. */
export interface HeadingVocabulary {
  readonly businessSemanticHeaders: ReadonlySet<string>
  readonly composableRegionSurfaces: readonly string[]
  readonly composableGameplaySurfaces: readonly string[]
  readonly composableSelectionSurfaces: readonly string[]
  readonly composableBoundarySurfaces: readonly string[]
  readonly envelopeBusinessAtoms: readonly EnvelopeBusinessAtom[]
  readonly envelopeMoneyUnitSurfaces: readonly string[]
  readonly envelopeNumberLabelSurfaces: readonly string[]
  readonly ambiguousGameplayHeadSurfaces: ReadonlySet<string>
  readonly contextualBusinessColonSurfaces: ReadonlySet<string>
  readonly systemModeHeaderSurfaces: readonly string[]
}

/** With `ownedTitlesAreHeadings`, 门 counts too, which otherwise is a region only under a sender. */
export function createHeadingVocabulary(rules: { readonly ownedTitlesAreHeadings: boolean }): HeadingVocabulary {
  return {
    businessSemanticHeaders: new Set(),
    composableRegionSurfaces: [],
    composableGameplaySurfaces: [],
    composableSelectionSurfaces: [],
    composableBoundarySurfaces: [],
    envelopeBusinessAtoms: [],
    envelopeMoneyUnitSurfaces: [],
    envelopeNumberLabelSurfaces: [],
    ambiguousGameplayHeadSurfaces: new Set(),
    contextualBusinessColonSurfaces: new Set(),
    systemModeHeaderSurfaces: [],
  }
}

export const HEADING_VOCABULARY = createHeadingVocabulary({ ownedTitlesAreHeadings: false })
