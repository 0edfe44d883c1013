// Not built yet.

import type { CompositionPricingAlias } from '../../language/composed-pricing'
import type { LanguageOntologyEntry } from '../../language/ontology/ontology-entry'

type LabelEntry = Pick<LanguageOntologyEntry, 'term' | 'aliases' | 'normalizedValue' | 'knowledgeId'>

// Surfaces.

/** 各, 每个号, 各组: every price marker, longest first. */
export const EACH_MARKER_SURFACES: readonly string[] = []

/** Those that price each selection. */
export const PER_SELECTION_MARKER_SURFACES: readonly string[] = []

/** 个个: one character twice. */
export const REPEATED_CLASSIFIER_PRICING_SURFACES: readonly string[] = []

/** What a composed marker means. */
export const COMPOSITION_PRICING_BY_SURFACE: ReadonlyMap<string, CompositionPricingAlias> = new Map()

/** A place word that prices in some places. */
export const CONTROLLED_PLAY_PRICING_SURFACE: string = '打'

/** 肖 behind a price. */
export const ZODIAC_POST_PRICE_CLASSIFIER: LabelEntry = {
  term: '肖',
  aliases: ['生肖'],
  normalizedValue: '生肖分类',
  knowledgeId: 'ontology.gameplay.postfix-zodiac-classifier',
}

// The guarded marker. As a piece it has no group of its own.

/** A price marker where it is one: not 码 in 胆码, not 一号 in 01 一号. */
export const EACH_MARKER: string = '(?!)'

/** The same for a text without a marker that begins with 一 or 1. */
export const EACH_MARKER_WITHOUT_QUANTITY: string = '(?!)'

/** Does the text hold a marker that begins with 一 or 1? */
export const QUANTITY_PRICING_SURFACE_PATTERN = /(?!)/du

/** Every marker of a text. */
export const EACH_MARKER_PATTERN = /(?!)/dgu

/** A marker at the start of a text. */
export const LEADING_EACH_MARKER_PATTERN = /(?!)/du

/** 各肖 at the start of a text; group `marker`. */
export const ZODIAC_EACH_MARKER_PATTERN = /(?!)/du

/** A marker that prices each selection. */
export const PER_SELECTION_MARKER: string = '(?!)'

/** 各 每个: several that say the same. */
export const EQUIVALENT_PER_SELECTION_MARKER_RUN: string = '(?!)'

/** A marker that prices each selection or each group. */
export const LINKED_SYSTEM_PRICING_MARKER: string = '(?!)'

/** The same, longest first, behind numbers in other writings. */
export const CONTROLLED_NUMBER_SLOT_PRICING_MARKER: string = '(?!)'

/** A piece that matches exactly these surfaces, with blanks or dots between Han characters. */
export function compactPricingLexicalPattern(surfaces: readonly string[]): string {
  return '(?!)'
}
