import { HONG_KONG, OLD_MACAU, SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { languageOntologyEntries, surfacesWithId } from '../../language/language-ontology'
import type { Pattern } from '../../language/late-pattern'
import { withoutLeadWords } from '../../language/leads'
import { mayTellOfDailyLife } from '../../language/message-leaning'
import { type LanguageOntologyEntry, surfacesOf } from '../../language/ontology/ontology-entry'
import {
  resolveSemanticDirectRegionTerm,
  SEMANTIC_DIRECT_REGION_PATTERN,
  semanticContextualRegionSurfaces,
} from '../../language/region-and-place-surfaces'
import { anyOf, BLANK, COLON, escapeRegexSurface, matching, type SourceRange } from '../../language/source-text'
import { longestFirst } from '../../numbers/surface-order'
import { wordWithId } from './pricing-markers'

// Pieces of patterns. Each is one unit, whatever stands beside it, and captures nothing.

/** 新澳门, 香港: a region whatever stands around it. Upper case, as HK is registered. */
export const DIRECT_REGION_PATTERN = `(?:${SEMANTIC_DIRECT_REGION_PATTERN})`

/** 新, 澳, 香: a region where the context says so. */
export const CONTEXTUAL_REGION_PATTERN = anyOf(longestFirst([...semanticContextualRegionSurfaces(), '香']))

/** Either of them. */
export const REGION_WORD = `(?:${DIRECT_REGION_PATTERN}|${CONTEXTUAL_REGION_PATTERN})`

/** Every word for a region, whatever stands around it. 照旧 and 真香 name none. */
export const REGION_CANDIDATE_PATTERN = matching('giu')`
  ${DIRECT_REGION_PATTERN}|(?<![照依仍按](?=旧)|[真好太很挺最更蛮](?=[香新老旧]))${CONTEXTUAL_REGION_PATTERN}
`

/** 老马不服老 above 05各10: the last character of what is told names no draw. But that of 这期老 and 小陈要老 does. */
export function isEndOfTalk(text: string, { start, end }: SourceRange): boolean {
  if (end - start > 1) return false
  const [told = ''] = WORDS_BEFORE.exec(text.slice(Math.max(0, start - LONGEST_TALK), start)) ?? []
  return (
    LINE_ENDS.test(text.slice(end, end + LONGEST_TALK)) &&
    /\p{L}{2}/u.test(withoutLeadWords(told)) &&
    mayTellOfDailyLife(told + text.slice(start, end))
  )
}

const LONGEST_TALK = 40
/** Neither a draw, as in 老新, nor a wish, the period or the 份 of 那份老 stands right before the character. */
const WORDS_BEFORE = /\p{L}+(?<![新老旧港澳香巷门买要打写下来报是都期次晚天的份单注个组些])$/u
const LINE_ENDS = /^[^\p{L}\p{N}\r\n]*[\r\n]/u

/** 老新, 新港: two or three regions in one word. */
export const PARALLEL_OLD_NEW_REGION_PATTERN = anyOf(longestFirst(surfacesWithId('ontology.region.parallel-old-new')))
/** The same in front of all else. */
export const OPENING_REGIONS = new RegExp(`^\\s*(?<regions>${PARALLEL_OLD_NEW_REGION_PATTERN})`, 'du')

/** A region that is written as a title. Group `term` of the pattern holds its name. */
export interface OwnedRegionTitle {
  readonly term: LanguageOntologyEntry
  readonly pattern: Pattern
}

/** 门： alone on its line, behind the sender. */
export const STANDALONE_OWNED_REGION_TITLES = ownedRegionTitles('\\n|$')

/** 门：01各10, with order text behind it. */
export const INLINE_OWNED_REGION_TITLES = ownedRegionTitles('\\S')

function ownedRegionTitles(next: string): readonly OwnedRegionTitle[] {
  return languageOntologyEntries('region')
    .filter(({ standaloneAfterSender }) => standaloneAfterSender)
    .map((term) => {
      const title = `(?<term>${escapeRegexSurface(term.term)})${BLANK}*${COLON}`
      return { term, pattern: new RegExp(`(?:^|\\n)${BLANK}*${title}${BLANK}*(?=${next})`, 'dgu') }
    })
}

// Notes around an order.

/** 今晚, 帮我: words before an order that mean nothing. */
export const APPROVED_PREFIX_ANNOTATION_PATTERN = anyOf(
  longestFirst(surfacesWithId('ontology.annotation.approved-business-prefix')),
)

/** 图库: it names a source of draws, and the digits before it are no order. */
export const DRAW_PROVIDER_LABEL = wordWithId('ontology.annotation.numeric-draw-provider-label')

/** Digits with that word behind them. */
export const DRAW_PROVIDER_REFERENCE_PATTERN = matching('dgu')`
  (?<!\d)\d+${anyOf(surfacesOf(DRAW_PROVIDER_LABEL))}
`

/** The one name of a region, however it is written. */
export function resolveSemanticRegionSurface(raw: string): string {
  const name = raw.replace(/六合彩$/u, '')
  return resolveSemanticDirectRegionTerm(name)?.normalizedValue ?? SHORT_NAMES.get(name) ?? SEMANTIC_DEFAULT_REGION
}

const SHORT_NAMES: ReadonlyMap<string, string> = new Map([
  ...['港', '香', '巷'].map((name) => [name, HONG_KONG] as const),
  ...['老', '旧'].map((name) => [name, OLD_MACAU] as const),
])
