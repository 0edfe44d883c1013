// Not built yet.

import type { LanguageOntologyEntry } from '../../language/ontology/ontology-entry'
import { SEMANTIC_DEFAULT_REGION } from '../evidence-token'

/** A region that is written as a title. Group `term` of the pattern holds its name. */
export interface OwnedRegionTitle {
  readonly term: LanguageOntologyEntry
  readonly pattern: RegExp
}

type LabelEntry = Pick<LanguageOntologyEntry, 'term' | 'aliases' | 'normalizedValue' | 'knowledgeId'>

/** 新澳门, 香港: a region whatever stands around it. */
export const DIRECT_REGION_PATTERN: string = '(?!)'

/** 新, 澳, 香: a region where the context says so. */
export const CONTEXTUAL_REGION_PATTERN: string = '(?!)'

/** Does the text hold any word for a region at all? */
export const REGION_CANDIDATE_PATTERN = /(?!)/du

/** 新澳: alone on its line, behind the sender. */
export const STANDALONE_OWNED_REGION_TITLES: readonly OwnedRegionTitle[] = []

/** 新澳: with order text behind it. */
export const INLINE_OWNED_REGION_TITLES: readonly OwnedRegionTitle[] = []

/** 老新, 新港: two or three regions in one word. */
export const PARALLEL_OLD_NEW_REGION_SURFACES: readonly string[] = []

/** The same words, longest first. */
export const PARALLEL_OLD_NEW_REGION_PATTERN: string = '(?!)'

/** 澳门新 behind the price. */
export const POSTFIX_NEW_MACAU_REGION_PATTERN: string = '(?!)'

// Notes around an order.

/** 今晚, 帮我: words before an order that mean nothing. */
export const APPROVED_PREFIX_ANNOTATION_PATTERN: string = '(?!)'

/** 图库: it names a source of draws, and the digits before it are no order. */
export const DRAW_PROVIDER_LABEL: LabelEntry = {
  term: '图库',
  aliases: ['彩库'],
  normalizedValue: 'draw-provider-reference',
  knowledgeId: 'ontology.annotation.numeric-draw-provider-label',
}

/** Digits with that word behind them. */
export const DRAW_PROVIDER_REFERENCE_PATTERN = /(?!)/dgu

/** The one name of a region, however it is written. */
export function resolveSemanticRegionSurface(raw: string): string {
  return SEMANTIC_DEFAULT_REGION
}
