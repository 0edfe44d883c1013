import { findSemanticBusinessLanguageTerms, surfacesWithId } from '../language/language-ontology'
import { oncePerText } from '../language/once-per'
import {
  resolveSemanticDirectRegionTerm,
  SEMANTIC_EXPLICIT_PERIOD_PATTERN,
  SEMANTIC_LINKED_ZODIAC_COUNT_HEADING_PATTERN,
} from '../language/region-and-place-surfaces'
import { UNICODE_DECORATION_CHARACTERS } from '../language/source-text'
import { HEADING_VOCABULARY, PRICE_WORDS, surfaceFinder } from './heading-surfaces'
import { FORM_OF_ADDRESS } from './names-like-bets'
import { holdsOnlyKnownParts, holdsOrderStructure } from './order-structure'

// Is this line order text? Each question is about a text as it stands and about nothing else.

export const isBusinessSemanticHeader = oncePerText((value) => {
  const heading = normalizedBusinessHeader(value)
  return isHeadingWithoutPeriod(heading) || isHeadingOfPeriod(heading, MOST_PERIODS_IN_PERIODS)
})

/** Whether selections, relations and amounts make up the text. */
export const hasExplicitEnvelopeBusinessStructure = oncePerText(holdsOrderStructure)

/** 第12期 特码. */
function isHeadingOfPeriod(heading: string, roundsLeft: number): boolean {
  const text = heading.normalize('NFKC')
  const rest = text.replace(PERIODS, ' ')
  if (rest === text || roundsLeft === 0) return false

  const restHeading = normalizedBusinessHeader(rest)
  return (
    holdsOnlyKnownParts(rest) ||
    isComposedSelectionHeader(rest) ||
    isHeadingWithoutPeriod(restHeading) ||
    isHeadingOfPeriod(restHeading, roundsLeft - 1)
  )
}

function isHeadingWithoutPeriod(heading: string): boolean {
  return (
    isNamedHeading(heading) ||
    isPricedHeading(heading) ||
    LINKED_ZODIAC_COUNT_HEADING.test(heading) ||
    findSemanticBusinessLanguageTerms(heading).some((entry) => entry.normalizedValue === 'declared-total') ||
    HEADING_VOCABULARY.composableBoundarySurfaces.some(
      (mark) => heading.startsWith(mark) && isComposedSelectionHeader(heading.slice(mark.length)),
    )
  )
}

const isNamedHeading = (heading: string): boolean =>
  HEADING_VOCABULARY.businessSemanticHeaders.has(heading) ||
  resolveSemanticDirectRegionTerm(heading) !== undefined ||
  isComposedParallelRegionHeader(heading) ||
  isComposedPlay(heading)

/** 三中三各, or 各 alone. */
function isPricedHeading(heading: string): boolean {
  const price = PRICE_WORDS.find((surface) => heading.endsWith(surface))
  if (price === undefined) return false
  const priced = heading.slice(0, -price.length).trim()
  return (
    priced === '' ||
    HEADING_VOCABULARY.composableGameplaySurfaces.includes(priced) ||
    isComposedPlay(priced) ||
    LINKED_ZODIAC_COUNT_HEADING.test(priced)
  )
}

const isComposedPlay = (heading: string): boolean =>
  isComposedSystemCombinationHeader(heading) ||
  (isComposedRegionGameplayHeader(heading) && !FORM_OF_ADDRESS.test(heading)) || // 老肖, 老连
  isComposedGameplayHeader(heading)

const LINKED_ZODIAC_COUNT_HEADING = new RegExp(`^${SEMANTIC_LINKED_ZODIAC_COUNT_HEADING_PATTERN}$`, 'u')
const PERIODS = new RegExp(SEMANTIC_EXPLICIT_PERIOD_PATTERN, 'gu')

/** Without 2期, 1 2期 期 names another period. Somebody could write thousands of them into one line. */
const MOST_PERIODS_IN_PERIODS = 8

/** The heading without the marks at its end and the brackets around it: 【特码】 is no name. */
export function normalizedBusinessHeader(value: string): string {
  return value.trim().replace(MARKS_AT_END, '').replace(IN_BRACKETS, '$1').trim()
}

const IN_BRACKETS = /^[【《[]([^【《[\]》】]*)[\]》】]$/u

const MARKS_AT_END = /(?<![：:，,。.!！])[：:，,。.!！]+$/u

// Headings that several words make up, written together or with decoration between them

const COUNTS = ['二', '三', '2', '3']
/** 三中二 and its like, however the counts are written. */
const SHORT_COMBINATIONS = COUNTS.flatMap((chosen) => COUNTS.map((drawn) => `${chosen}中${drawn}`))

const { composableRegionSurfaces, composableGameplaySurfaces, systemModeHeaderSurfaces } = HEADING_VOCABULARY
const REGION = word(composableRegionSurfaces)
const PLAY = word(composableGameplaySurfaces)
const REGION_OR_PLAY = word([...composableRegionSurfaces, ...composableGameplaySurfaces])
const SELECTION = word(HEADING_VOCABULARY.composableSelectionSurfaces)
const BOUNDARY = word(HEADING_VOCABULARY.composableBoundarySurfaces)
const PARALLEL_REGIONS = word(surfacesWithId('ontology.region.parallel-old-new'))
const SYSTEM_MODE = word(systemModeHeaderSurfaces)
const SYSTEM_PLAY = word([...HEADING_VOCABULARY.businessSemanticHeaders, ...SHORT_COMBINATIONS])

/** 三中三复式 */
export const isComposedSystemCombinationHeader = isMadeOf(
  [some(SYSTEM_MODE), SYSTEM_PLAY, any(SYSTEM_MODE)],
  [SYSTEM_PLAY, some(SYSTEM_MODE)],
)
/** 新澳平特 */
export const isComposedRegionGameplayHeader = isMadeOfCompact(
  [some(REGION), PLAY, any(REGION_OR_PLAY)],
  [some(PLAY), REGION, any(REGION_OR_PLAY)],
)
/** 平特三中三 */
export const isComposedGameplayHeader = isMadeOfCompact([PLAY, some(PLAY)])
/** 鼠牛 */
export const isComposedSelectionHeader = oncePerText(isMadeOfCompact([SELECTION, some(SELECTION)]))
/** 新香 */
export const isComposedParallelRegionHeader = isMadeOfCompact([any(BOUNDARY), PARALLEL_REGIONS], [REGION, some(REGION)])

function compactForm(value: string): string {
  if (value !== latestCompact.value) {
    latestCompact = { value, form: value.normalize('NFKC').replace(UNICODE_DECORATION_CHARACTERS, '') }
  }
  return latestCompact.form
}

/** Several tests in a row ask about one text, which may be a long line. */
let latestCompact = { value: '', form: '' }

/** Reads on from every place that was reached: one text can be cut into words in several ways. */
type Reading = (text: string, places: ReadonlySet<number>) => ReadonlySet<number>

function isMadeOfCompact(...ways: readonly (readonly Reading[])[]): (text: string) => boolean {
  const isMade = isMadeOf(...ways)
  return (text) => isMade(compactForm(text))
}

/** Whether the whole text can be read in one of these ways. */
function isMadeOf(...ways: readonly (readonly Reading[])[]): (text: string) => boolean {
  return (text) => ways.some((way) => readsWhole(way, text))
}

function readsWhole(way: readonly Reading[], text: string): boolean {
  let places = BEGINNING
  for (const read of way) {
    places = read(text, places)
    if (places.size === 0) return false
  }
  return places.has(text.length)
}

const BEGINNING: ReadonlySet<number> = new Set([0])
const NOWHERE: ReadonlySet<number> = new Set()

function word(surfaces: readonly string[]): Reading {
  const surfacesAt = surfaceFinder(surfaces)
  return (text, places) => {
    let ends: Set<number> | undefined
    for (const place of places) {
      for (const surface of surfacesAt(text, place)) ends = (ends ?? new Set<number>()).add(place + surface.length)
    }
    return ends ?? NOWHERE
  }
}

/** The word any number of times, or not at all. */
function any(read: Reading): Reading {
  return (text, places) => {
    if (places.size === 0 || read(text, places).size === 0) return places
    const reached = new Set(places)
    // The walk comes to the places that it adds itself.
    for (const place of reached) for (const end of read(text, new Set([place]))) reached.add(end)
    return reached
  }
}

function some(read: Reading): Reading {
  const more = any(read)
  return (text, places) => more(text, read(text, places))
}
