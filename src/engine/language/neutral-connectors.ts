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
const TWO_PERCENT_SIGNS = /[%％][^%％]*[%％]/u

/** Whether a text is made of such atoms only, with one percent sign at most. */
export function isSemanticNeutralConnectorSurface(surface: string): boolean {
  return NEUTRAL_CONNECTOR_SURFACE.test(surface) && !TWO_PERCENT_SIGNS.test(surface)
}

/** The text with wide square brackets as plain ones. Its length stays, so offsets hold for both texts. */
export const normalizeSemanticBoundaryGlyphs = (text: string): string =>
  text.replaceAll('［', '[').replaceAll('］', ']')
