import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { SemanticKnowledgeKind } from '../../language/business-knowledge'
import { resolveSemanticBusinessTerm } from '../../language/business-vocabulary'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { findSemanticBusinessLanguageTerms, surfacesWithId } from '../../language/language-ontology'
import { oncePer } from '../../language/once-per'
import type { OntologyCategory } from '../../language/ontology/ontology-entry'
import { resolveSemanticDirectRegionTerm } from '../../language/region-and-place-surfaces'
import { SPACE_OR_PUNCTUATION } from '../../language/source-text'
import {
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
  withKnowledgeIds,
} from '../evidence-token'
import { UNRESOLVED_BUSINESS_MODIFIER_PATTERN } from '../lexicon/command-words'
import { ZODIAC_POST_PRICE_CLASSIFIER } from '../lexicon/pricing-markers'
import { chineseAmountValue } from '../lexicon/written-amounts'
import { isSemanticFixedGroupOrdinalConnector } from '../roles/coverage'
import { tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { placeBeyond } from '../token-ranges'

/** What the language and the neighbours say of each token. Later steps know a word by these ids, not by its text. */
export function knowledgeEnrichment(tokens: Tokens): Tokens {
  const idsOfSigns = new Map<string, readonly KnowledgeId[]>()
  return withRepairs(tokens, (token, place) => {
    // A sign is known by its text alone, and there are but twelve.
    const isPlainSign = token.kind === '生肖' && !token.knowledgeIds
    const known = isPlainSign ? idsOfSigns.get(token.raw) : undefined
    const knowledgeIds = known ?? knowledgeOf({ token, place, tokens })
    if (isPlainSign && !known) idsOfSigns.set(token.raw, knowledgeIds)
    return knowledgeIds.length > 0 ? withKnowledgeIds(token, knowledgeIds) : token
  })
}

// A token and what stands beside it

interface Word {
  readonly token: SemanticEvidence
  readonly place: number
  readonly tokens: Tokens
}

/** The nearest tokens that are more than separators. No separator asks, so each is passed over twice at most. */
const neighboursOf = ({ place, tokens }: Word) => ({
  previous: tokens[placeBeyond(isSeparator, tokens, place - 1, -1)],
  next: tokens[placeBeyond(isSeparator, tokens, place + 1)],
})

const isSeparator = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && ONLY_SEPARATORS.test(raw)

const ONLY_SEPARATORS = /^[\s,，、.。;；]*$/u

const hasAmountBefore = ({ tokens }: Word, offset: number): boolean =>
  tokenIndex(tokens).before(offset, '金额') !== undefined

const hasAmountFrom = ({ tokens }: Word, offset: number): boolean =>
  tokenIndex(tokens).after(offset, '金额') !== undefined

const hasPriceFrom = (word: Word, offset: number): boolean =>
  hasAmountFrom(word, offset) && tokenIndex(word.tokens).after(offset, '介词') !== undefined

// Knowledge ids

/** The ids in the order in which later stages cite them. */
function knowledgeOf(word: Word): readonly KnowledgeId[] {
  const { token } = word
  const { kind, knowledgeIds, normalized, raw } = token
  const surface = isPlaceVerb(token) ? '买' : raw.replace(kind === '介词' ? GAP_IN_WORD : BLANKS_AROUND_BREAK, '')
  // 肖 behind a price tells what the signs were; anywhere else it is a play.
  const classifier = ZODIAC_POST_PRICE_CLASSIFIER
  const isClassifier = kind === '噪声' && normalized === classifier.normalizedValue

  const ids: KnowledgeId[] = []
  const cite: Cite = (id) => {
    if (id === undefined || ids.includes(id)) return
    if (isClassifier ? !id.startsWith('gameplay.') : id !== classifier.knowledgeId) ids.push(id)
  }
  if (knowledgeIds) citeOwnIds(knowledgeIds, cite)
  citeMeanings(word, surface, cite)
  citeOntology(word, surface, cite)
  if (kind === '噪声') citeLeftoverRules(word, cite)
  if (kind === '彩种') cite(resolveSemanticDirectRegionTerm(raw)?.knowledgeId)
  citeVocabulary(token, surface, cite)
  return ids
}

/** Adds an id to those of a word, unless it is there already. */
type Cite = (id: KnowledgeId | undefined) => void

function citeOwnIds(knowledgeIds: readonly KnowledgeId[], cite: Cite): void {
  for (const id of knowledgeIds) cite(id)
}

/** 各05 12各50: here a replacement has made 各 of 买, and it prices nothing. */
const isPlaceVerb = ({ kind, normalized, raw }: SemanticEvidence): boolean =>
  kind === '命令' && normalized === 'place-order' && raw === '各'

/** 各 组: people put blanks or dots into a price marker. */
const GAP_IN_WORD = /(?<=\p{Script=Han})[ \t.·]+(?=\p{Script=Han})/gu

/** A line ends where it ends, whatever blanks stand there. */
const BLANKS_AROUND_BREAK = /^[^\S\r\n]+(?=[\r\n]+\s*$)|(?=[^\S\r\n])(?<=^\s*[\r\n])[^\S\r\n]+$/gu

/** 平特 in 平特二连肖 belongs to the linked play and names none of its own. */
const isOwnedPrefix = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '噪声' && (normalized === 'ping-linked-prefix' || normalized === 'ping-linked-tail-prefix')

const termId = (surface: string, kind: SemanticKnowledgeKind): KnowledgeId | undefined =>
  resolveSemanticBusinessTerm(surface, kind)?.vocabularyId

/** 元 is a unit only beside an amount, and a command or a selection what the scan has found to be one. */
function citeMeanings(word: Word, surface: string, cite: Cite): void {
  for (const { category, knowledgeId, normalizedValue } of findSemanticBusinessLanguageTerms(surface.trim())) {
    if (category === 'command' || (category === 'selection-entity' && normalizedValue !== 'quantity-unit')) continue
    if (category !== 'amount-unit' || isBesideAmount(word)) cite(knowledgeId)
  }
}

function isBesideAmount(word: Word): boolean {
  const { previous, next } = neighboursOf(word)
  return previous?.kind === '金额' || next?.kind === '金额'
}

function citeOntology(word: Word, surface: string, cite: Cite): void {
  const { token } = word
  const categories = CATEGORIES_BY_KIND.get(token.kind)
  if (!categories || token.normalized === '平尾') return

  for (const { category, knowledgeId } of findSemanticBusinessLanguageTerms(surface)) {
    if (!categories.includes(category)) continue
    if (knowledgeId === 'ontology.selection.unresolved-tail-label' && isTailLabelOfList(token)) continue
    if (knowledgeId === 'ontology.command.future-order-scheduling' && !isOnPricedLine(word)) continue
    cite(knowledgeId)
  }
}

/** What a word can be, once the scan has told its kind. */
const CATEGORIES_BY_KIND: ReadonlyMap<SemanticEvidenceKind, readonly OntologyCategory[]> = new Map([
  ['彩种', ['region']],
  ['玩法', ['gameplay', 'pricing-basis']],
  ['生肖', ['selection-entity']],
  ['属性', ['attribute']],
  ['介词', ['pricing-basis', 'relation-operator']],
  ['单位', ['amount-unit']],
  ['撤销', ['command']],
  ['命令', ['command']],
  ['噪声', ['boundary-punctuation', 'relation-operator', 'pricing-basis', 'gameplay', 'selection-entity', 'command']],
])

/** 尾 in 1.3.5尾 or 平5尾. */
const isTailLabelOfList = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'structure.compact-ping-tail') ||
  (/^tail-slot-(?:prefix|suffix)$/.test(token.normalized) && hasKnowledge(token, 'structure.compact-multiple-tails'))

const isOnPricedLine = ({ token, tokens }: Word): boolean => pricedLines(tokens).has(token.line)

const pricedLines = oncePer((tokens: Tokens): ReadonlySet<number> => {
  const linesWithSelection = new Set(tokens.filter(isSelectionToken).map(({ line }) => line))
  const amounts = tokenIndex(tokens).ofKind('金额')
  return new Set(amounts.map(({ line }) => line).filter((line) => linesWithSelection.has(line)))
})

function citeVocabulary(token: SemanticEvidence, surface: string, cite: Cite): void {
  const { kind, normalized, raw } = token
  if (kind === '玩法') {
    cite(normalized === '平尾' ? 'gameplay.ping-tail' : termId(raw, 'gameplay'))
    if (/^(?:[五六七八九十]|十[一二])不中$/u.test(normalized)) cite('structure.not-in-fixed-group')
    if (/^[二三四五]连尾$/u.test(normalized)) cite('structure.linked-tail-fixed-group')
  } else if (kind === '介词') {
    cite(termId(surface, 'pricing'))
  } else if (kind === '属性') {
    cite(termId(raw, 'attribute-expression'))
  } else if (kind === '噪声') {
    if (!isOwnedPrefix(token)) cite(termId(raw, 'gameplay'))
    cite(termId(raw, 'pricing'))
    cite(termId(raw, 'selection-role'))
    cite(termId(raw, 'grouping'))
  }
}

// Leftovers

/** Every rule is about a word or a numeral, and most leftovers are marks. */
function citeLeftoverRules(word: Word, cite: Cite): void {
  if (!/[\p{L}\p{N}]/u.test(word.token.raw)) return
  for (const [id, holds] of LEFTOVER_RULES) if (holds(word)) cite(id)
}

/** What a leftover says or does where it stands. */
const LEFTOVER_RULES: readonly (readonly [KnowledgeId, (word: Word) => boolean])[] = [
  [
    'ontology.command.unresolved-business-modifier',
    ({ token }) => UNRESOLVED_BUSINESS_MODIFIER_PATTERN.test(token.raw),
  ],
  ['ontology.command.future-order-scheduling', putsOrderOff],
  ['ontology.amount.unresolved-operand', isUnreadAmount],
  ['ontology.command.place.context-closed', isPlaceVerbOfOrder],
  ['ontology.boundary.ocr-number-separator.context-closed', partsOrders],
  ['ontology.relation.number-chain-ordinal-connector', joinsNumbers],
]

const LATER_DRAWS = surfacesWithId('ontology.command.future-order-scheduling')

/** 01各10下期买 */
function putsOrderOff(word: Word): boolean {
  return LATER_DRAWS.some((surface) => word.token.raw.includes(surface)) && isOnPricedLine(word)
}

/** A numeral that no recogniser could use. */
function isUnreadAmount(word: Word): boolean {
  const { knowledgeIds, raw } = word.token
  return !knowledgeIds?.length && Number.isFinite(chineseAmountValue(raw)) && !partsOrders(word) && !joinsNumbers(word)
}

/** 鼠买10, 买特肖鼠10, and in 鼠10买特肖 too. */
function isPlaceVerbOfOrder(word: Word): boolean {
  if (!/^[买下投打]$/u.test(word.token.raw)) return false

  const { previous, next } = neighboursOf(word)
  const isBehindPlayed = previous !== undefined && (previous.kind === '玩法' || isSelectionToken(previous))
  if (isBehindPlayed && next?.kind === '金额') return true
  return (next?.kind === '玩法' && hasAmountFrom(word, next.end)) || namesPlayOfPricedZodiacs(word)
}

function namesPlayOfPricedZodiacs({ token, place, tokens }: Word): boolean {
  const follower = tokens[placeBeyond(isRegionOrMarks, tokens, place + 1)]
  if (follower?.kind !== '玩法') return false
  if (resolveSemanticGameplayCapability(follower.normalized)?.family !== 'direct-zodiac') return false

  const index = tokenIndex(tokens)
  return (
    index.before(token.start, '玩法', '撤销', '否定', '彩种') === undefined &&
    index.before(token.start, '金额') !== undefined &&
    index.before(token.start, '生肖') !== undefined
  )
}

const ONLY_MARKS = new RegExp(`^${SPACE_OR_PUNCTUATION}+$`, 'u')

const isRegionOrMarks = (token: SemanticEvidence): boolean =>
  token.kind === '彩种' ||
  (token.kind === '噪声' &&
    (ONLY_MARKS.test(token.raw) || hasKnowledge(token, 'ontology.command.place.context-closed')))

/** 01各10元一02各5: text recognition takes a dash for 一. */
function partsOrders(word: Word): boolean {
  if (word.token.raw !== '一') return false
  const { previous, next } = neighboursOf(word)
  return (
    previous?.kind === '单位' &&
    next?.kind === '号码' &&
    hasAmountBefore(word, previous.start) &&
    hasPriceFrom(word, next.end)
  )
}

/** 01一02二03各10 */
function joinsNumbers(word: Word): boolean {
  const { token } = word
  if (!isSemanticFixedGroupOrdinalConnector(token.raw)) return false
  const { previous, next } = neighboursOf(word)
  if (previous?.kind !== '号码') return false
  const isBetweenNumbers = next?.kind === '号码'
  const endsChain = next?.kind === '介词' && (token.raw === '一' || continuesChain(word, previous))
  return (isBetweenNumbers || endsChain) && hasPriceFrom(word, token.end)
}

/** Does another such connector stand before the number, in the same order? */
function continuesChain({ token, tokens }: Word, previous: SemanticEvidence): boolean {
  const orderStart = tokenIndex(tokens).before(token.start, '金额')?.end ?? 0
  const connector = tokenIndex(connectorsOf(tokens)).after(orderStart)
  return connector !== undefined && connector.end <= previous.start
}

const connectorsOf = oncePer((tokens: Tokens) =>
  tokens.filter(({ kind, raw }) => kind === '噪声' && isSemanticFixedGroupOrdinalConnector(raw)),
)
