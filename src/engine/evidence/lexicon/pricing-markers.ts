import type { PricingBasis } from '../../gameplay/pricing-contracts'
import {
  pricingVocabularyTerms,
  resolveSemanticBusinessTerm,
  selectionRoleVocabularyEntries,
} from '../../language/business-vocabulary'
import { type CompositionPricingAlias, semanticCompositionPricingAliases } from '../../language/composed-pricing'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { languageOntologyEntries, SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY } from '../../language/language-ontology'
import { LatePattern } from '../../language/late-pattern'
import { enter } from '../../language/lists'
import { type LanguageOntologyEntry, surfacesOf } from '../../language/ontology/ontology-entry'
import { anyOf, BLANK, LAYOUT_SPACE, matching, pattern } from '../../language/source-text'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { longestFirst } from '../../numbers/surface-order'
import { isSemanticExplicitPerNumberPricingSurface } from '../roles/per-number-pricing'
import { CONTROLLED_ZODIAC_ALIAS_CHARACTERS, ZODIACS } from './attribute-words'
import { AMOUNT_CHARACTER, AMOUNT_TEXT, UNIT_TEXT } from './written-amounts'

/** What may follow which endings, for `continuations`: it is asked while this file loads. */
const KNOWN_CONTINUATIONS = new Map<string, string>()

// Surfaces.

const COMPOSITION_PRICING_MARKERS = semanticCompositionPricingAliases()

const SOURCE_GROUP_SURFACES = languageOntologyEntries('pricing-basis')
  .filter(({ scannerKind, pricingTarget }) => scannerKind === '介词' && pricingTarget === 'source-groups')
  .flatMap(surfacesOf)

/** What a composed marker means. */
export const COMPOSITION_PRICING_BY_SURFACE: ReadonlyMap<string, CompositionPricingAlias> = new Map(
  COMPOSITION_PRICING_MARKERS.map((alias) => [alias.surface, alias]),
)

/** 各, 每个号, 各组: every price marker, longest first. */
export const EACH_MARKER_SURFACES: readonly string[] = longestFirst(
  new Set([
    ...pricingVocabularyTerms(),
    ...COMPOSITION_PRICING_MARKERS.map(({ surface }) => surface),
    ...SOURCE_GROUP_SURFACES,
  ]),
).filter((surface) => surface !== '//')

/** Those that price each selection. */
export const PER_SELECTION_MARKER_SURFACES: readonly string[] = EACH_MARKER_SURFACES.filter(hasBasis('per-selection'))

const COMPOSED_PER_SELECTION_SURFACES = COMPOSITION_PRICING_MARKERS.filter(
  ({ canonicalValue }) => canonicalValue === 'per-selection',
).map(({ surface }) => surface)

/** 号号: one character twice. */
export const REPEATED_CLASSIFIER_PRICING_SURFACES: readonly string[] = COMPOSED_PER_SELECTION_SURFACES.filter(
  (surface) => /^(.)\1$/u.test(surface),
)

/** 1个号, because 一个号 is a marker. */
const NUMERIC_CLASSIFIER_PRICING_SURFACES: ReadonlySet<string> = new Set(
  COMPOSITION_PRICING_MARKERS.filter(
    ({ surface, canonicalSurface }) => canonicalSurface !== undefined && surface.startsWith('1'),
  ).map(({ surface }) => surface),
)

/** A place word that prices in some places. */
export const CONTROLLED_PLAY_PRICING_SURFACE: string = wordWithId(
  'ontology.pricing.controlled-play.unresolved-operand',
).term

/** 肖 behind a price. */
export const ZODIAC_POST_PRICE_CLASSIFIER = wordWithId('ontology.gameplay.postfix-zodiac-classifier')

function hasBasis(...bases: readonly PricingBasis[]): (surface: string) => boolean {
  const accepted: ReadonlySet<string | undefined> = new Set(bases)
  return (surface) => accepted.has(pricingBasis(surface))
}

/** What a price word prices. */
export function pricingBasis(surface: string): string | undefined {
  return (
    COMPOSITION_PRICING_BY_SURFACE.get(surface)?.canonicalValue ??
    resolveSemanticBusinessTerm(surface, 'pricing')?.canonicalValue
  )
}

/** The one entry of the language with this id. */
export function wordWithId(id: KnowledgeId): LanguageOntologyEntry {
  const entry = SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.find(({ knowledgeId }) => knowledgeId === id)
  if (!entry) throw new Error(`The language lacks ${id}`)
  return entry
}

// Where a surface is no marker.

/** 码 in 胆码各10 and 连码各10, 肖 in 连肖各10. */
const PRICE_MARKER_INSIDE_ROLE_GUARD = selectionRoleVocabularyEntries()
  .flatMap(({ terms }) => terms)
  .concat('连码', '连肖')
  .filter((term) => term.length > 1)
  .map((term) => `${term.slice(-1)}(?<=${term})`)
  .join('|')

/** 肖 in 鼠肖每个号10: the marker is 每个号. */
const INSIDE_ZODIAC_GUARD = `肖${compactPricingLexicalPattern(
  shortest(EACH_MARKER_SURFACES.filter(isSemanticExplicitPerNumberPricingSurface), 'beginnings'),
)}`

/** 一个 in 鸡我一个人50 */
const COUNTS_PEOPLE_GUARD = `一个(?<=[${ZODIACS}]我?一个)(?=人|朋友)`

/** 组 in =3组. */
const INSIDE_COUNT_GUARD = `组(?<==${BLANK}*\\d+${BLANK}*组)`

/** 一个 in 每注 一个: another marker stands right before it. In 3个号一个 the 个号 tells what is counted. */
const QUANTITY_PREFIX_AFTER_OPEN_PRICE_GUARD = pattern`
  (?:
    (?<=[\d两三四五六七八九]个[号数码]${LAYOUT_SPACE}?)
    |(?<!
       ${compactPricingLexicalPattern(
         shortest(
           EACH_MARKER_SURFACES.filter((surface) => !/^[一1]/u.test(surface)),
           'endings',
         ),
       )}
       ${LAYOUT_SPACE}*
     )
  )
`

/** 一个 in 十一个. */
const HAN_NUMERIC_ATOM_PREFIX_GUARD = `(?<![${HAN_NUMERALS}])`

/**
 * 鼠1每个10, 鼠一号10: only behind signs and attributes does the 1 count them. Behind numbers, words and marks, on a new
 * line and at the start it is the number 1.
 */
const BEHIND_SELECTED_GROUP = `(?<=[${ZODIACS}${CONTROLLED_ZODIAC_ALIAS_CHARACTERS}大小单双红绿蓝波数尾头禽兽]${LAYOUT_SPACE}*)`

/** 05.06 20元一号: each of them, unless a price of its own follows. */
const BEHIND_PRICE = `(?<=${UNIT_TEXT}${LAYOUT_SPACE}*)(?!一号\\s*[${AMOUNT_CHARACTER}])`

// The guarded marker. Each piece is one unit, whatever stands beside it, and captures nothing.

/** A price marker where it is one: not 码 in 胆码, not 一号 in 01 一号. */
export const EACH_MARKER = selectivePricingMarker(EACH_MARKER_SURFACES)
/** 各10, 每个 10 */
export const MARKED_PRICE = `${EACH_MARKER}\\s*${AMOUNT_TEXT}`

/** The same for a text without a marker that holds 一 or 1: a fraction of the size. */
export const EACH_MARKER_WITHOUT_QUANTITY = selectivePricingMarker(
  EACH_MARKER_SURFACES.filter((surface) => !/[一1]/u.test(surface)),
)

/** Does the text hold a marker with 一 or 1? */
export const QUANTITY_PRICING_SURFACE_PATTERN = new RegExp(
  compactPricingLexicalPattern(
    shortest(
      EACH_MARKER_SURFACES.filter((surface) => /[一1]/u.test(surface)),
      'beginnings',
    ),
  ),
  'du',
)

/** Every marker of a text. But 昨晚香港差一个号 prices nothing. */
export const EACH_MARKER_PATTERN = new LatePattern(`(?<!差了?[一1]?个?)${EACH_MARKER}`, 'gu')

/** A marker at the start of a text. */
export const LEADING_EACH_MARKER_PATTERN = new LatePattern(`^${EACH_MARKER}`, 'du')

/** 各肖 at the start of a text; group `marker`. */
export const ZODIAC_EACH_MARKER_PATTERN = matching('du')`
  ^\s*(?<marker>${anyOf(COMPOSED_PER_SELECTION_SURFACES.filter((surface) => surface.includes('肖')))})
`

/** A marker that prices each selection. */
export const PER_SELECTION_MARKER = `(?:${compactPricingLexicalPattern(PER_SELECTION_MARKER_SURFACES)}(?!组))`

/** 各 每个: several that say the same. Without a limit, 各一个各一个… could be read in endlessly many ways. */
export const EQUIVALENT_PER_SELECTION_MARKER_RUN = `(?:${PER_SELECTION_MARKER}(?:${LAYOUT_SPACE}*${PER_SELECTION_MARKER}){0,4})`

/** A marker that prices each selection or each group. */
export const LINKED_SYSTEM_PRICING_MARKER = compactPricingLexicalPattern([
  ...PER_SELECTION_MARKER_SURFACES,
  ...SOURCE_GROUP_SURFACES,
])

/** The same, longest first, behind numbers in other writings. */
export const CONTROLLED_NUMBER_SLOT_PRICING_MARKER = anyOf(
  EACH_MARKER_SURFACES.filter(hasBasis('per-selection', 'per-source-group')),
)

/** The surfaces without those that begin or end with another: where they match, that one matches too. */
function shortest(surfaces: readonly string[], side: 'beginnings' | 'endings'): readonly string[] {
  const known = new Set(surfaces)
  return surfaces.filter((surface) => {
    for (let cut = 1; cut < surface.length; cut++) {
      if (known.has(side === 'beginnings' ? surface.slice(0, cut) : surface.slice(cut))) return false
    }
    return true
  })
}

/** The marker with its guards. Where two forms match, the first wins. */
function selectivePricingMarker(surfaces: readonly string[]): string {
  const markers = (belongs: (surface: string) => boolean, guardBefore = '', guardBehind = ''): string[] => {
    const chosen = surfaces.filter(belongs)
    return chosen.length > 0 ? [`${guardBefore}${compactPricingLexicalPattern(chosen)}${guardBehind}`] : []
  }
  const isOneOfEach = (surface: string): boolean => /^[各每][一1]个$/u.test(surface)
  const isNumericClassifier = (surface: string): boolean => NUMERIC_CLASSIFIER_PRICING_SURFACES.has(surface)

  const quantities = [
    ...markers((surface) => surface.startsWith('1') && !isNumericClassifier(surface), BEHIND_SELECTED_GROUP),
    ...markers((surface) => /^一号/u.test(surface), `(?:${BEHIND_SELECTED_GROUP}|${BEHIND_PRICE})`),
    ...markers((surface) => /^一号(?:每|码各)/u.test(surface), '(?<=\\d)'),
    ...markers((surface) => /^一(?!号)/u.test(surface), HAN_NUMERIC_ATOM_PREFIX_GUARD),
  ]
  const forms = [
    ...markers(isOneOfEach, '', `(?=\\s*${AMOUNT_TEXT})`),
    ...markers(isNumericClassifier),
    ...(quantities.length > 0 ? [`(?=[一1])${QUANTITY_PREFIX_AFTER_OPEN_PRICE_GUARD}(?:${quantities.join('|')})`] : []),
    ...markers((surface) => !/^[一1]/u.test(surface) && !isOneOfEach(surface)),
  ]
  const insideOther = [
    INSIDE_ZODIAC_GUARD,
    PRICE_MARKER_INSIDE_ROLE_GUARD,
    INSIDE_COUNT_GUARD,
    COUNTS_PEOPLE_GUARD,
  ].join('|')
  return `(?:(?!${insideOther})(?:${forms.join('|')})(?!组))`
}

/**
 * A piece that matches exactly these surfaces, with blanks or dots between Han characters. It takes
 * the longest surface with which the rest of the pattern matches.
 */
export function compactPricingLexicalPattern(surfaces: readonly string[]): string {
  return surfaces.length > 0 ? `(?:${continuations(surfaces.toSorted(), '')})` : '(?!)'
}

/** What may follow a character: behind 各, 每 and 一个 it is mostly the same, and is worked out once. */
function continuations(endings: readonly string[], previous: '' | 'digit' | 'han'): string {
  const key = `${previous}${endings}`
  const known = KNOWN_CONTINUATIONS.get(key)
  if (known !== undefined) return known

  const endingsByNext = new Map<string, string[]>()
  for (const ending of endings) {
    enter(endingsByNext, ending.charAt(0), ending.slice(1))
  }
  const mayEndHere = endingsByNext.delete('')

  const digits: string[] = []
  const hanByRest = new Map<string, string>()
  endingsByNext.forEach((behind, next) => {
    const isDigit = /\d/.test(next)
    const rest = continuations(behind, isDigit ? 'digit' : 'han')
    if (isDigit) digits.push(`${previous === '' ? '(?<!\\d)' : ''}${next}${rest}`)
    else hanByRest.set(rest, `${hanByRest.get(rest) ?? ''}${next}`)
  })
  const han = Array.from(hanByRest, ([rest, characters]) => `[${characters}]${rest}`)
  const branches = previous === 'han' && han.length > 0 ? [`[ \\t.·]*${oneOf(han)}`, ...digits] : [...han, ...digits]
  if (mayEndHere) branches.push('') // last, so that the longest surface is tried first
  const written = oneOf(branches)
  KNOWN_CONTINUATIONS.set(key, written)
  return written
}

function oneOf(branches: readonly string[]): string {
  return branches.length === 1 ? branches.join() : `(?:${branches.join('|')})`
}
