// Not built yet.

import type { SourceRange } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'

/** How far one written selection reaches, its tokens, and those among them that nobody knows. */
export function semanticSelectionSourceMembers(
  sourceText: string,
  selections: readonly SemanticEvidence[],
  evidence: readonly SemanticEvidence[],
): {
  readonly members: readonly SemanticEvidence[]
  readonly unknown: readonly SemanticEvidence[]
  readonly sourceRange: SourceRange
} {
  const sourceRange = { start: selections[0]?.start ?? 0, end: selections.at(-1)?.end ?? 0 }
  return { members: selections, unknown: [], sourceRange }
}

/** 鼠牛数 means the numbers of the zodiacs: does this word say so? */
export function isSemanticNumberSourceClassifier(token: SemanticEvidence): boolean {
  return false
}

/** The text that the tokens cover, at their offsets, with blanks between them. */
export function sourceFromSemanticEvidence(evidence: readonly SemanticEvidence[]): string {
  return ''
}
