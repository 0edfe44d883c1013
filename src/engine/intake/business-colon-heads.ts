import { LINKED_CHINESE_COUNT } from '../language/business-knowledge'
import {
  languageOntologyEntries,
  resolveSemanticBusinessLanguageTerm,
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY,
} from '../language/language-ontology'
import { surfacesOf } from '../language/ontology/ontology-entry'
import { HAN_NUMERALS } from '../numbers/han-numerals'
import { hasExplicitEnvelopeBusinessStructure, isBusinessSemanticHeader } from './business-headings'
import { HEADING_VOCABULARY } from './heading-surfaces'
import { isNameLikeBet } from './names-like-bets'

const { ambiguousGameplayHeadSurfaces, contextualBusinessColonSurfaces } = HEADING_VOCABULARY

/** 5门, 3特码: a word of the trade with a number before it. */
export function isNumberedBusinessHead(value: string): boolean {
  const word = NUMBER_AND_WORD.exec(value.trimEnd())?.[1]
  return word !== undefined && isBusinessWord(word) && !isNameLikeBet(value)
}

/** 数, 号, 尾: one word of the trade and nothing else. */
const isBusinessWord = (word: string): boolean => BUSINESS_WORDS.has(word.normalize('NFKC'))

const NUMBER_AND_WORD = new RegExp(`^[0-9０-９${HAN_NUMERALS}]+\\s*(\\S.*)$`, 'u')

const BUSINESS_WORDS: ReadonlySet<string> = new Set(
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.filter(({ category }) => !['command', 'boundary-punctuation'].includes(category))
    .flatMap(surfacesOf)
    .map((surface) => surface.normalize('NFKC')),
)

/** 特码号: a play and the word for a number, which may be a name all the same. */
export function isComposedAmbiguousBusinessHead(value: string): boolean {
  const surface = value.normalize('NFKC').replace(/\s+/gu, '')
  return (
    NUMBER_LABELS.some(
      (label) => surface.endsWith(label) && ambiguousGameplayHeadSurfaces.has(surface.slice(0, -label.length)),
    ) && !isBusinessSemanticHeader(value)
  )
}

const NUMBER_LABELS = HEADING_VOCABULARY.envelopeNumberLabelSurfaces.map((label) => label.normalize('NFKC'))

/** 门（新澳）: owned when the region in brackets is the same one, ambiguous when it is another. */
export function qualifiedOwnedRegionHead(value: string): 'owned' | 'ambiguous' | undefined {
  const [, title = '', qualifier = ''] = /^([^(]+)\((.+)\)$/u.exec(value.normalize('NFKC')) ?? []
  const region = resolveSemanticBusinessLanguageTerm(title.trim(), 'region')
  if (!region?.standaloneAfterSender) return undefined
  const qualifiedRegion = resolveSemanticBusinessLanguageTerm(qualifier.trim(), 'region')
  if (!qualifiedRegion) return undefined

  const isSameRegion =
    qualifiedRegion.normalizedValue === region.normalizedValue ||
    isFirstCharacterOfRegion(qualifier.trim(), region.normalizedValue)
  return isSameRegion ? 'owned' : 'ambiguous'
}

function isFirstCharacterOfRegion(character: string, region: string): boolean {
  return languageOntologyEntries('region', 'direct')
    .filter(({ normalizedValue }) => normalizedValue === region)
    .flatMap(surfacesOf)
    .some((surface) => [...surface][0] === character)
}

/** 门（新澳）, 5门, 特码号: a heading that a sender may well put over his orders, or somebody's name. */
export const mayHeadOrders = (value: string): boolean =>
  qualifiedOwnedRegionHead(value) !== undefined ||
  isNumberedBusinessHead(value) ||
  isComposedAmbiguousBusinessHead(value)

/** 门: a region, but only as a title in the message of a sender. */
export function isOwnedRegionTitle(surface: string): boolean {
  return resolveSemanticBusinessLanguageTerm(surface, 'region')?.standaloneAfterSender ?? false
}

/** 特, 澳: a word that is a title only before a colon. */
export function isContextualBusinessTitle(surface: string): boolean {
  return contextualBusinessColonSurfaces.has(surface.normalize('NFKC'))
}

export interface ContextualBusinessColonHead {
  /** A known title, not only one that looks like it. */
  readonly registered: boolean
  /** What stands behind the colon on the same line. */
  readonly body?: string
}

/** 特: 10号20元 may be a play with its order or a sender with his. */
export function contextualBusinessColonHead(line: string): ContextualBusinessColonHead | undefined {
  const colon = line.search(/[:：]/u)
  if (colon < 0) return undefined
  const title = line.slice(0, colon).trim().normalize('NFKC')
  const body = line.slice(colon + 1).trim()
  const head = title === '' ? undefined : headOfTitle(title, body)
  return head && !isBusinessSemanticHeader(title) ? head : undefined
}

function headOfTitle(title: string, body: string): ContextualBusinessColonHead | undefined {
  if (body === '') return isContextualBusinessTitle(title) ? { registered: true } : undefined
  if (isContextualBusinessTitle(title) || isOwnedRegionTitle(title) || isLinkedZodiacCount(title, body)) {
    return { registered: true, body }
  }
  const isProvenByBody =
    isComposedAmbiguousBusinessHead(title) && hasExplicitEnvelopeBusinessStructure(`${title}：${body}`)
  return isProvenByBody ? { registered: false, body } : undefined
}

/** 三: 鼠牛虎 heads three linked signs. */
function isLinkedZodiacCount(title: string, body: string): boolean {
  return (
    LINKED_ZODIAC_COUNTS.has(title) &&
    HEADING_VOCABULARY.composableSelectionSurfaces.some((selection) => body.startsWith(selection))
  )
}

/** 3 and 三 of 三连肖. */
const LINKED_ZODIAC_COUNTS: ReadonlySet<string> = new Set(Object.entries(LINKED_CHINESE_COUNT).flat())
