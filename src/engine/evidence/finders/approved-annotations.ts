// Not built yet.

import type { SemanticEvidence } from '../evidence-token'

/** 第3场, 今晚 before an order. */
export function approvedPrefixAnnotationEvidence(sourceText: string, scanText: string): readonly SemanticEvidence[] {
  return []
}

/** 全部 before an attribute that is priced at once. */
export function approvedAttributeFullSetQuantifierEvidence(
  sourceText: string,
  scanText: string,
): readonly SemanticEvidence[] {
  return []
}

/** Angle brackets around a priced group. */
export function approvedAngleGroupBoundaryEvidence(sourceText: string, scanText: string): readonly SemanticEvidence[] {
  return []
}

/** 的生肖 behind a zodiac. */
export function approvedZodiacSelectionLabelEvidence(
  sourceText: string,
  scanText: string,
): readonly SemanticEvidence[] {
  return []
}

/** Does an order begin here, apart from region names and separators? */
export function isApprovedBusinessPrefixSlot(sourceText: string, scanText: string, start: number): boolean {
  return false
}

/** Does order text follow? */
export function hasFollowingBusinessSurface(scanText: string, end: number): boolean {
  return false
}
