// Not built yet.

import type { LanguageOntologyEntry } from './ontology/ontology-entry'

/** Part of a pattern: 第123期, 期 123. A match never starts with a blank. */
export const SEMANTIC_EXPLICIT_PERIOD_PATTERN = '(?!)'

/** Part of a pattern: the heading of linked signs; its one group is the count. */
export const SEMANTIC_LINKED_ZODIAC_COUNT_HEADING_PATTERN = '(?!)()'

/** Part of a pattern: every full name of a draw, blanks between its characters allowed. */
export const SEMANTIC_DIRECT_REGION_PATTERN = '(?!)'

/** The issue number in a text that is nothing else, from 1 to 365. */
export function semanticBarePeriodNumber(raw: string): number | undefined {
  return undefined
}

/** Short names of draws, which count only in their surroundings. */
export function semanticContextualRegionSurfaces(): string[] {
  return []
}

/** Whether a text says that an order holds for several draws. */
export function isSemanticRegionReplicationDeclarationSurface(surface: string): boolean {
  return false
}

/** Whether a text says 同买 or the like: the same is placed for all draws named. */
export function isSemanticParallelRegionPlaceActionSurface(surface: string): boolean {
  return false
}

/** The draw of a full name, whatever its case and blanks. */
export function resolveSemanticDirectRegionTerm(surface: string): LanguageOntologyEntry | undefined {
  return undefined
}

/** 肖 behind a number of signs. */
export function semanticPostfixZodiacClassifier(): LanguageOntologyEntry | undefined {
  return undefined
}

/** Words that place an order, longest first. */
export function semanticPlaceCommandSurfaces(): string[] {
  return []
}
