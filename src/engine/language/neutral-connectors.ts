import { surfacesWithId } from './language-ontology'
import { escapeRegexSurface, INLINE_SPACE, VISIBLE_DECORATION } from './source-text'

/** Signs with which people calculate, choose, group or end an order. The "-" stands last, as a class needs it. */
const RESERVED_CHARACTERS = '=＝+＋×✕✖*＊÷/／\\|｜−－—–~～()（）[]【】{}｛｝<>＜＞《》「」『』;；.!！?？:：#＃-'

const DISCOURSE_PARTICLE_SURFACES: readonly string[] = surfacesWithId('ontology.annotation.discourse-particle')

/**
 * Part of a pattern: one character or particle that may stand between parts of an order and says nothing.
 * The kinds share no character, so a run of atoms can be read in one way only.
 */
export const SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN = `(?:${[
  INLINE_SPACE,
  `(?![${escapeRegexSurface(RESERVED_CHARACTERS)}])${VISIBLE_DECORATION}`,
  ...DISCOURSE_PARTICLE_SURFACES.map(escapeRegexSurface),
].join('|')})`

const NEUTRAL_CONNECTOR_SURFACE = new RegExp(`^${SEMANTIC_NEUTRAL_CONNECTOR_ATOM_PATTERN}+$`, 'u')
/** Most of them. */
const PLAIN_SEPARATORS = /^[ ,，、]+$/u
const TWO_PERCENT_SIGNS = /[%％][^%％]*[%％]/u

/** Whether a text is made of such atoms only, with one percent sign at most. */
export function isSemanticNeutralConnectorSurface(surface: string): boolean {
  return PLAIN_SEPARATORS.test(surface) || (NEUTRAL_CONNECTOR_SURFACE.test(surface) && !TWO_PERCENT_SIGNS.test(surface))
}

/** Registered brackets and their plain forms. */
const BOUNDARY_GLYPH_ALIASES: ReadonlyMap<string, string> = new Map(
  surfacesWithId('ontology.boundary.group')
    .filter((surface) => surface.length === 1)
    .map((glyph) => [glyph, glyph.normalize('NFKC')] as const)
    .filter(([, plain]) => /[[\]]/u.test(plain)),
)

/** The text with wide square brackets as plain ones. Its length stays, so offsets hold for both texts. */
export function normalizeSemanticBoundaryGlyphs(text: string): string {
  return /[［］]/.test(text) ? text.replace(/[［］]/g, (glyph) => BOUNDARY_GLYPH_ALIASES.get(glyph) ?? glyph) : text
}
