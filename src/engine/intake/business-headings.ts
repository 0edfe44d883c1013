import {
  findSemanticBusinessLanguageTerms,
  resolveSemanticBusinessLanguageTerm,
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY,
} from '../language/language-ontology'
import { LatePattern } from '../language/late-pattern'
import { surfacesOf } from '../language/ontology/ontology-entry'
import {
  resolveSemanticDirectRegionTerm,
  SEMANTIC_EXPLICIT_PERIOD_PATTERN,
  SEMANTIC_LINKED_ZODIAC_COUNT_HEADING_PATTERN,
} from '../language/region-and-place-surfaces'
import { UNICODE_DECORATION_CHARACTERS } from '../language/source-text'
import { HEADING_VOCABULARY, type HeadingVocabulary, surfaceFinder } from './heading-surfaces'
import { createOrderStructure, type HeadingRules, NUMBER_OR_RANGE, type OrderStructure } from './order-structure'

/** Is this line order text? Each question is about a text as it stands and about nothing else. */
export interface HeadingTests extends ComposedHeadingTests, OrderStructure {
  isBusinessSemanticHeader(value: string): boolean
}

/** Headings that several words make up, written together or with decoration between them. */
interface ComposedHeadingTests {
  /** 鼠牛 */
  isComposedSelectionHeader(value: string): boolean
  /** 三中三复式 */
  isComposedSystemCombinationHeader(value: string): boolean
  /** 新澳平特 */
  isComposedRegionGameplayHeader(value: string): boolean
  /** 平特三中三 */
  isComposedGameplayHeader(value: string): boolean
  /** 新香 */
  isComposedParallelRegionHeader(value: string): boolean
}

/** The tests over a vocabulary, with answers of their own to remember. */
export function createHeadingTests(vocabulary: HeadingVocabulary, rules: HeadingRules): HeadingTests {
  const structure = createOrderStructure(vocabulary, rules)
  const composed = createComposedHeadingTests(vocabulary)
  const pricingSurfaces = vocabulary.envelopeBusinessAtoms
    .filter(({ role }) => role === 'pricing')
    .map(({ surface }) => surface)

  function isBusinessSemanticHeaderUncached(value: string): boolean {
    const heading = normalizedBusinessHeader(value)
    if (rules.strict) return isNamedHeading(heading)
    return isHeadingWithoutPeriod(heading) || isHeadingOfPeriod(heading, MOST_PERIODS_IN_PERIODS)
  }

  /** 第12期 特码. */
  function isHeadingOfPeriod(heading: string, roundsLeft: number): boolean {
    const text = heading.normalize('NFKC')
    const rest = text.replace(PERIODS, ' ')
    if (rest === text || roundsLeft === 0) return false

    const restHeading = normalizedBusinessHeader(rest)
    return (
      structure.holdsOnlyKnownParts(rest) ||
      composed.isComposedSelectionHeader(rest) ||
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
      vocabulary.composableBoundarySurfaces.some(
        (mark) => heading.startsWith(mark) && composed.isComposedSelectionHeader(heading.slice(mark.length)),
      )
    )
  }

  function isNamedHeading(heading: string): boolean {
    return (
      vocabulary.businessSemanticHeaders.has(heading) ||
      resolveSemanticDirectRegionTerm(heading) !== undefined ||
      composed.isComposedParallelRegionHeader(heading) ||
      isComposedPlay(heading)
    )
  }

  /** 三中三各, or 各 alone. */
  function isPricedHeading(heading: string): boolean {
    const price = pricingSurfaces.find((surface) => heading.endsWith(surface))
    if (price === undefined) return false
    const priced = heading.slice(0, -price.length).trim()
    return (
      priced === '' ||
      vocabulary.composableGameplaySurfaces.includes(priced) ||
      isComposedPlay(priced) ||
      LINKED_ZODIAC_COUNT_HEADING.test(priced)
    )
  }

  function isComposedPlay(heading: string): boolean {
    return (
      composed.isComposedSystemCombinationHeader(heading) ||
      composed.isComposedRegionGameplayHeader(heading) ||
      composed.isComposedGameplayHeader(heading)
    )
  }

  const isRememberedHeader = boundedEnvelopePredicate(isBusinessSemanticHeaderUncached)

  return {
    ...structure,
    ...composed,
    isBusinessSemanticHeader: (value) =>
      !FOREIGN_LETTER.test(value) && !endsInAmount(value) && isRememberedHeader(value),
    hasExplicitEnvelopeBusinessStructure: boundedEnvelopePredicate(structure.hasExplicitEnvelopeBusinessStructure),
    isComposedSelectionHeader: boundedEnvelopePredicate(composed.isComposedSelectionHeader),
  }
}

/** A letter that no heading holds. Most names and messages have one near their beginning, and many are long. */
const FOREIGN_LETTER = new LatePattern(foreignLetter, '')

function foreignLetter(): string {
  const surfaces = [
    ...SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.flatMap((entry) => [
      ...surfacesOf(entry),
      ...(entry.executableCompositionSurfaces ?? []),
    ]),
    ...HEADING_VOCABULARY.businessSemanticHeaders,
    SEMANTIC_EXPLICIT_PERIOD_PATTERN,
    SEMANTIC_LINKED_ZODIAC_COUNT_HEADING_PATTERN,
    NUMBER_OR_RANGE.source,
  ]
    .join('')
    .normalize('NFKC')
  const letters = new Set(
    `${surfaces}${surfaces.toLowerCase()}${surfaces.toUpperCase()}`.match(/[A-Za-z\u4E00-\u9FFF]/g),
  )
  return `(?![${[...letters].join('')}])[A-Za-z\\u4E00-\\u9FFF]`
}

/** 05.06各10: most lines of orders do. A heading ends in one digit at most, as 3中3 does, or has a period before it. */
const endsInAmount = (value: string): boolean => /\d\d$/.test(value) && !value.includes('期')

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

function createComposedHeadingTests(vocabulary: HeadingVocabulary): ComposedHeadingTests {
  const region = word(vocabulary.composableRegionSurfaces)
  const play = word(vocabulary.composableGameplaySurfaces)
  const regionOrPlay = word([...vocabulary.composableRegionSurfaces, ...vocabulary.composableGameplaySurfaces])
  const selection = word(vocabulary.composableSelectionSurfaces)
  const boundary = word(vocabulary.composableBoundarySurfaces)
  const parallelRegions = word(vocabulary.composableRegionSurfaces.filter(isParallelRegion))
  const systemMode = word(vocabulary.systemModeHeaderSurfaces)
  const systemPlay = word([...vocabulary.businessSemanticHeaders, ...SHORT_COMBINATIONS])

  const isSystemCombination = isMadeOf([some(systemMode), systemPlay, any(systemMode)], [systemPlay, some(systemMode)])
  const isRegionAndPlay = isMadeOf([some(region), play, any(regionOrPlay)], [some(play), region, any(regionOrPlay)])
  const isSeveralPlays = isMadeOf([play, some(play)])
  const isSeveralSelections = isMadeOf([selection, some(selection)])
  const isSeveralRegions = isMadeOf([any(boundary), parallelRegions], [region, some(region)])
  return {
    isComposedSystemCombinationHeader: isSystemCombination,
    isComposedRegionGameplayHeader: (value) => isRegionAndPlay(compactForm(value)),
    isComposedGameplayHeader: (value) => isSeveralPlays(compactForm(value)),
    isComposedSelectionHeader: (value) => isSeveralSelections(compactForm(value)),
    isComposedParallelRegionHeader: (value) => isSeveralRegions(compactForm(value)),
  }
}

const COUNTS = ['二', '三', '2', '3']
/** 三中二 and its like, however the counts are written. */
const SHORT_COMBINATIONS = COUNTS.flatMap((chosen) => COUNTS.map((drawn) => `${chosen}中${drawn}`))

function isParallelRegion(surface: string): boolean {
  const entry = resolveSemanticBusinessLanguageTerm(surface, 'region')
  return entry?.knowledgeId === 'ontology.region.parallel-old-new'
}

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

/** The predicate with its latest answers remembered. */
export function boundedEnvelopePredicate(predicate: (value: string) => boolean): (value: string) => boolean {
  const answers = new Map<string, boolean>()
  return (value) => {
    if (value.length > LONGEST_REMEMBERED) return predicate(value)

    const known = answers.get(value)
    const answer = known ?? predicate(value)
    // Whoever is asked moves to the end, so the first text is the one that nobody has asked about for longest.
    answers.delete(value)
    if (answers.size >= MOST_REMEMBERED) {
      const [oldest = value] = answers.keys()
      answers.delete(oldest)
    }
    answers.set(value, answer)
    return answer
  }
}

const LONGEST_REMEMBERED = 256
const MOST_REMEMBERED = 256

export const HEADING_TESTS = createHeadingTests(HEADING_VOCABULARY, { strict: false })

export const {
  isBusinessSemanticHeader,
  hasExplicitEnvelopeBusinessStructure,
  isComposedSelectionHeader,
  isComposedSystemCombinationHeader,
  isComposedRegionGameplayHeader,
  isComposedGameplayHeader,
  isComposedParallelRegionHeader,
  holdsOnlyKnownParts,
  hasTightNumberLabelPriceRelation,
  punctuatedInlineContainsPricedBusiness,
} = HEADING_TESTS
