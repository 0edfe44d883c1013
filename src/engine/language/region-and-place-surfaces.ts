import { longestFirst } from '../numbers/surface-order'
import { languageOntologyEntries, surfacesWithId } from './language-ontology'
import { type LanguageOntologyEntry, surfacesOf } from './ontology/ontology-entry'
import { DECORATION, escapeRegexSurface, INLINE_SPACE, matching, UNICODE_DECORATION_CHARACTERS } from './source-text'

/** 香港期06.18各10, 香港期06 18各10: behind 期 a list begins, and no draw has such a number. */
const NUMBER_OF_LIST = '0\\d(?:[.、/-]\\d|[\\s,，]\\s*\\d\\d[\\s,，各])'

/** Part of a pattern: 第123期, 期 123, but not the 10 of 05各10 above 期32. A match never starts with a blank. */
export const SEMANTIC_EXPLICIT_PERIOD_PATTERN = `(?<!\\d)(?:(?:第\\s*)?\\d{1,4}${INLINE_SPACE}*期|期${INLINE_SPACE}*(?!${NUMBER_OF_LIST})\\d{1,4}(?!\\d))`

/** Part of a pattern: the heading of linked signs; its one group is the count. */
export const SEMANTIC_LINKED_ZODIAC_COUNT_HEADING_PATTERN = '([二三四五])肖中'

/** The issue number in a text that is nothing else, from 1 to 365. */
export function semanticBarePeriodNumber(raw: string): number | undefined {
  if (!/^[0-9０-９]{1,3}$/u.test(raw)) return undefined
  const period = Number(raw.normalize('NFKC'))
  return period >= 1 && period <= 365 ? period : undefined
}

const DIRECT_REGION_BY_SURFACE: ReadonlyMap<string, LanguageOntologyEntry> = new Map(
  languageOntologyEntries('region', 'direct').flatMap((entry) =>
    surfacesOf(entry).map((surface) => [surface.toUpperCase(), entry] as const),
  ),
)

/** Part of a pattern, to be put in a group: every full name of a draw, blanks between its characters allowed. */
export const SEMANTIC_DIRECT_REGION_PATTERN = longestFirst(DIRECT_REGION_BY_SURFACE.keys())
  .map((surface) => [...surface].map(escapeRegexSurface).join(`${INLINE_SPACE}*`))
  .join('|')

/** The draw of a full name, whatever its case and blanks. */
export function resolveSemanticDirectRegionTerm(surface: string): LanguageOntologyEntry | undefined {
  return DIRECT_REGION_BY_SURFACE.get(surface.replace(INLINE_SPACES, '').toUpperCase())
}

const INLINE_SPACES = new RegExp(`${INLINE_SPACE}+`, 'gu')

/** Short names of draws, which count only in their surroundings. */
export function semanticContextualRegionSurfaces(): string[] {
  return languageOntologyEntries('region', 'contextual').flatMap((entry) => entry.executableCompositionSurfaces ?? [])
}

/** Whether a text behind several draws says that each gets one copy of the order: 各1份, 同数, 都. */
export function isSemanticRegionReplicationDeclarationSurface(surface: string): boolean {
  return ONE_COPY_EACH.test(surface.normalize('NFKC'))
}

const ONE_COPY_EACH = matching('u')`
  ^${DECORATION}*(?:各${DECORATION}*[1一壹]${DECORATION}*份|同[数上样]?|都各?)${DECORATION}*$
`

/** Whether a text says 同买 or the like: the same is placed for all draws named. Only its first word counts. */
export function isSemanticParallelRegionPlaceActionSurface(surface: string): boolean {
  const [opening = ''] = FIRST_WORD.exec(surface) ?? []
  const action = opening.normalize('NFKC').split(UNICODE_DECORATION_CHARACTERS).find(Boolean)
  return action !== undefined && SHARED_PLACE_ACTIONS.has(action)
}

/** The text may be all that is left of a long message. A symbol may turn into a letter, so it ends no word here. */
const FIRST_WORD = new RegExp(`^${DECORATION}*[^\\s\\p{P}]+`, 'u')

/** 买, 下 and the like. */
export const PLACE_VERBS = surfacesWithId('ontology.command.place')

/** The same with 押, 搞 and others, which place an order only before a price. */
export const PRICE_VERBS: readonly string[] = languageOntologyEntries('command').flatMap((entry) =>
  entry.knowledgeId === 'ontology.command.place'
    ? [...surfacesOf(entry), ...(entry.executableCompositionSurfaces ?? [])]
    : [],
)

const SHARED_PLACE_ACTIONS: ReadonlySet<string> = new Set(
  ['', '同', '一同', '同时', '一起', '都', '均'].flatMap((together) => PRICE_VERBS.map((verb) => together + verb)),
)

/** Words that place an order, longest first: 下注 before 下. */
export function semanticPlaceCommandSurfaces(): string[] {
  const withObject = PLACE_VERBS.filter((verb) => [...verb].length === 1).map((verb) => `${verb}注`)
  return longestFirst(new Set([...PLACE_VERBS, ...withObject]))
}
