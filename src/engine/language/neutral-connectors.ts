// Not built yet.

/** Part of a pattern: one character that may stand between parts of an order and says nothing. */
export const SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN = '(?!)'

/** Whether a text is made of such characters only. */
export function isSemanticNeutralConnectorSurface(surface: string): boolean {
  return false
}

/** The text with every kind of bracket as its plain form; its length stays. */
export function normalizeSemanticBoundaryGlyphs(text: string): string {
  return text
}
