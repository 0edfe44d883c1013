// Not built yet.

import type { SemanticEvidence } from '../evidence/evidence-token'
import type { TermPass } from './canonical-term'

/** 红大: the single attributes of each attribute token, and their intersection where there are two. */
export const attributeAtoms: TermPass = () => []

/** 红波的大数: an operator between two neighbouring attributes. */
export const operatorsBetweenAttributes: TermPass = () => []

/** 鼠的红波: numbers that are both. */
export const zodiacAttributeIntersections: TermPass = () => []

/** 红波大数: touching attributes of different families intersect. */
export const touchingAttributes: TermPass = () => []

/** The single attributes that an attribute token names. */
export function atomicAttributesForToken(token: SemanticEvidence): readonly string[] {
  return []
}
