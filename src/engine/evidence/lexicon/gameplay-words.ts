import {
  resolveSemanticGameplayCapability,
  semanticGameplayCapabilityTerms,
} from '../../gameplay/gameplay-capabilities'
import { gameplayVocabularyTerms, resolveSemanticBusinessTerm } from '../../language/business-vocabulary'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern } from '../../language/late-pattern'
import { BEFORE_NUMBERS } from '../../language/leads'
import { anyOf, escapeRegexSurface, matching } from '../../language/source-text'
import { longestFirst } from '../../numbers/surface-order'
import { ZODIACS } from './attribute-words'
import { matchAllWithLexicalPreflight } from './lexical-preflight'

/** Every word for a play, longest first. 肖 alone is none: it also counts zodiacs. */
export const GAMEPLAY_VOCABULARY_TERMS: readonly string[] = longestFirst(
  new Set([...semanticGameplayCapabilityTerms(), ...gameplayVocabularyTerms()].filter((term) => term !== '肖')),
)

/** The play that groups of so many zodiacs tell without its name. */
export const LINKED_ZODIAC_PLAYS: ReadonlyMap<number, { gameplay: string; knowledgeId: KnowledgeId }> = new Map([
  [2, { gameplay: '二连肖', knowledgeId: 'gameplay.linked-2' }],
  [3, { gameplay: '三连肖', knowledgeId: 'gameplay.linked-3' }],
  [4, { gameplay: '四连肖', knowledgeId: 'gameplay.linked-4' }],
  [5, { gameplay: '五连肖', knowledgeId: 'gameplay.linked-5' }],
])

// Pieces of patterns. Each is one unit, whatever stands beside it, and captures nothing.

/** One of them; 2中2 not inside 12中2. */
export const GAMEPLAY_VOCABULARY_PATTERN = gameplayVocabularyPattern()

function gameplayVocabularyPattern(): string {
  const beginsWithDigit = (term: string): boolean => /^\d/.test(term)
  const numeric = anyOf(GAMEPLAY_VOCABULARY_TERMS.filter(beginsWithDigit))
  const others = anyOf(GAMEPLAY_VOCABULARY_TERMS.filter((term) => !beginsWithDigit(term)))
  const numericEnd = `(?=$|\\P{L}|[${ZODIACS}复胆拖托每各买下])`
  return `(?:(?<!\\d)${numeric}${numericEnd}|${others})`
}

/** 平特, 平肖, 一肖: the words for 平特一肖. */
export const PING_TE_ZODIAC_PATTERN = anyOf(
  GAMEPLAY_VOCABULARY_TERMS.filter(
    (term) => resolveSemanticBusinessTerm(term, 'gameplay')?.vocabularyId === 'gameplay.ping-te-zodiac',
  ),
)

/** 特肖, 平特一肖, 肖: plays on single zodiacs. */
export const DIRECT_ZODIAC_GAMEPLAY_PATTERN = anyOf([
  ...GAMEPLAY_VOCABULARY_TERMS.filter((term) => resolveSemanticGameplayCapability(term)?.family === 'direct-zodiac'),
  '肖',
])

/** A play where it is written in one piece; 肖 only before a price marker. */
export const GAMEPLAY_EVIDENCE_PATTERN = matching('dgu')`
  ${GAMEPLAY_VOCABULARY_PATTERN}|(?<!连)肖(?=\s*(?:各|每[号个]|[数号码]各))
  |[二两三四五2-5]连[尾肖]?|普通号码|号码
  |(?<=[买写下打报落投抄搞整补来的][个点]?|(?<!\p{L}))码(?=${BEFORE_NUMBERS})
  |(?<=[港澳门]|(?<!\p{L}))平(?=\s*[:\n]\s*[${ZODIACS}])
  |生肖|特
`

/** 三 中 三: the same with white space inside. */
export const FRAGMENTED_GAMEPLAY_PATTERN = new LatePattern(
  () => GAMEPLAY_VOCABULARY_TERMS.map((term) => Array.from(term, escapeRegexSurface).join('\\s*')).join('|'),
  'dgu',
)

/** Whether white space parts two characters that are neighbours in the name of a play: most texts need no more. */
export const mayHoldFragmentedGameplay = (text: string): boolean =>
  matchAllWithLexicalPreflight(text, PARTED_CHARACTERS).some(([, before, behind]) =>
    NEIGHBOURS_IN_NAMES.has(`${before}${behind}`),
  )

const PARTED_CHARACTERS = /(\S)\s+(?=(\S))/gu

const NEIGHBOURS_IN_NAMES: ReadonlySet<string> = new Set(
  GAMEPLAY_VOCABULARY_TERMS.flatMap((term) => Array.from(term, (_, place) => term.slice(place, place + 2))),
)

/** The one name of a play, however it is written. */
export function gameplayValue(raw: string): string {
  return (
    resolveSemanticGameplayCapability(raw)?.canonicalGameplay ??
    resolveSemanticBusinessTerm(raw, 'gameplay')?.canonicalValue ??
    UNREGISTERED_PLAYS.get(raw) ??
    '生肖'
  )
}

/** What the pattern above finds beyond the vocabulary. */
const UNREGISTERED_PLAYS: ReadonlyMap<string, string> = new Map([
  ['两连', '二连肖'],
  ['两连肖', '二连肖'],
  ['特', '特码'],
  ['普通号码', '号码'],
  ['号码', '号码'],
  ['码', '号码'], // 写码 08 33各5
  ['平', '平特一肖'], // 平：兔60 羊40
])
