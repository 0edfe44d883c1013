/*
 * Turns play names, grouping words and zodiac prices into gameplay and grouping terms. Several
 * passes judge a token by its kind, normalised value or knowledge alone, while eachZodiacMarkers
 * and singleZodiacAmounts start from a marker or an amount and look back to where its own list or
 * order begins. packagePrefixes also reads the earlier terms and must run behind packageGameplays,
 * or one package would be told twice. The two grouping passes share one word search, and the
 * package and tail passes share one lookup of capabilities.
 */
import { hasKnowledge, isSelectionToken, type SemanticEvidence, withKnowledge } from '../evidence/evidence-token'
import { tokenIndex } from '../evidence/token-index'
import { isBlankNoise, isPositiveAmount } from '../evidence/token-questions'
import { placeBeyond, spanOf, tokensWithin } from '../evidence/token-ranges'
import type { GameplayCapability } from '../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../gameplay/gameplay-capabilities'
import { selectionRoleVocabularyEntries, semanticBusinessKnowledgeTerms } from '../language/business-vocabulary'
import type { KnowledgeId } from '../language/knowledge-ids'
import { oncePerLifetime } from '../language/once-per'
import { LINE_BREAK_CHARACTER_BUT_CR, SENTENCE_MARK } from '../language/source-text'
import { longestFirst } from '../numbers/surface-order'
import {
  aliasMatch,
  type CanonicalConcept,
  type FoundTerm,
  knowledgeOf,
  type TermPass,
  termOn,
  tokensOf,
} from './canonical-term'

/** 鼠牛10肖: a classifier behind the price that names the play. */
export const postfixZodiacClassifiers: TermPass = (ordered) =>
  tokensOf(ordered, '噪声')
    .filter((token) => hasKnowledge(token, 'ontology.gameplay.postfix-zodiac-classifier'))
    .map((token) =>
      termOn([token], 'gameplay.special-zodiac', '特肖', {
        knowledgeIds: ['ontology.gameplay.postfix-zodiac-classifier'],
      }),
    )

/**
 * Compared with the raw text. A plain 各 is not in the set, so 鼠牛各10 gets no play from this pass.
 */
const PER_ZODIAC: ReadonlySet<string> = new Set(['各肖', '肖各', '每肖'])

/** 鼠牛各肖10, 鼠牛肖各10. */
export const eachZodiacMarkers: TermPass = (ordered) => {
  const markers = tokensOf(ordered, '介词').filter(({ raw }) => PER_ZODIAC.has(raw))
  if (markers.length === 0) return []

  const index = tokenIndex(ordered)
  // An index of the list ends alone, so that its nearest token before a marker is where the list
  // of that marker begins.
  const listEnds = tokenIndex(ordered.filter(endsZodiacList))
  return markers
    .filter((marker) => {
      // Without an earlier end the list reaches back to the start of the text, offset 0.
      const listStart = listEnds.before(marker.start)?.end ?? 0
      const zodiac = index.before(marker.start, '生肖')
      const otherSelection = index.after(listStart, '号码', '属性', '尾数')
      // The nearest zodiac must lie inside the list, and no other selection may stand between list
      // start and marker. In 01牛各肖10 the number ends at 2, before the marker at 3, so the marker
      // is refused. In 01 5牛肖各10, written without the blank, the amount 5 moves the list start to
      // 3 and 01 no longer counts.
      return zodiac && zodiac.start >= listStart && !(otherSelection && otherSelection.end <= marker.start)
    })
    .map(asSpecialZodiac)
}

/**
 * Noise without one of these marks, such as a comma or a blank, leaves the list open; a marker
 * behind it still belongs to the zodiacs before it.
 */
const endsZodiacList = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '噪声' ? /[;；!！?？]/.test(raw) : ['金额', '玩法', '彩种', '撤销', '否定', '合计'].includes(kind)

/**
 * The id given here replaces the knowledge of the token itself, so a marker and a zodiac yield the
 * same kind of term.
 */
const asSpecialZodiac = (token: SemanticEvidence): FoundTerm =>
  termOn([token], 'gameplay.special-zodiac', '特肖', { knowledgeIds: ['gameplay.special-zodiac'] })

/** 鼠10: one zodiac with its own bare amount is 特肖. */
export const singleZodiacAmounts: TermPass = (ordered) => {
  const amounts = ordered.filter((token) => isZodiacAmount(token) && isPositiveAmount(token))
  if (amounts.length === 0) return []

  const orderEnds = tokenIndex(ordered.filter(endsOrder))
  return amounts.flatMap((amount) => {
    const orderEnd = orderEnds.before(amount.start)?.end ?? 0
    // Both values are offsets, and the later one wins: what lies before the last order end or the
    // last closed price cannot claim this amount.
    const zodiac = zodiacOfAmount(ordered, amount, Math.max(orderEnd, closedPriceEnd(ordered, amount)))
    return zodiac ? [asSpecialZodiac(zodiac)] : []
  })
}

const isZodiacAmount = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.amount.single-zodiac-local-bare')

/** A total stands behind its orders, and may hold the end of their line. */
const endsOrder = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '合计' || (kind === '噪声' && STRONG_MARK_OR_LINE.test(raw))

const STRONG_MARK_OR_LINE = new RegExp(`${SENTENCE_MARK}|${LINE_BREAK_CHARACTER_BUT_CR}`)

/** The only selection between `localStart` and the amount, if it is a zodiac and no word of business stands by. */
function zodiacOfAmount(
  ordered: readonly SemanticEvidence[],
  amount: SemanticEvidence,
  localStart: number,
): SemanticEvidence | undefined {
  // An earlier amount inside the stretch means that its price was not recognised as closed, so it
  // is unclear which amount the zodiac belongs to.
  const previousAmount = tokenIndex(ordered).before(amount.start, '金额')
  if (previousAmount && previousAmount.start >= localStart) return undefined

  const local = tokensWithin(ordered, { start: localStart, end: amount.end })
  const [zodiac, ...others] = local.filter(isSelectionToken)
  // 鼠牛10 fails here, for two zodiacs share the amount; so does a lone number or attribute.
  if (zodiac?.kind !== '生肖' || others.length > 0) return undefined
  // 加鸡50: one more order. Only a marker behind the zodiac prices it.
  const isBusiness = ({ kind, start }: SemanticEvidence): boolean =>
    kind === '玩法' || kind === '撤销' || kind === '否定' || (kind === '介词' && start > zodiac.start)
  return local.some(isBusiness) ? undefined : zodiac
}

/** 鼠10、牛20: where the price before the amount ends, if only a draw stands before the next zodiac; 0 if not. */
function closedPriceEnd(ordered: readonly SemanticEvidence[], amount: SemanticEvidence): number {
  const index = tokenIndex(ordered)
  const price = index.before(amount.start, '金额')
  // 0 adds no limit: the caller takes the larger offset, so the end of the last order decides
  // alone.
  if (!price || !isPositiveAmount(price)) return 0

  const end = locallyOwnedPriceEnd(ordered, price)
  const hasMarker = index.endingAt(price.start).some(({ kind }) => kind === '介词' || kind === '命令')
  // A price counts as closed if a unit or its own play follows it, a marker or command touches it
  // in front, it is itself a bare zodiac amount, or it pays for a package. A plain 鼠10 before 牛20
  // has none of these unless the 10 is marked as a bare zodiac amount.
  if (end === price.end && !hasMarker && !isZodiacAmount(price) && !isPackagePrice(ordered, price)) return 0

  const zodiac = index.after(end, '生肖')
  // The next zodiac must end before the amount; otherwise there is none for this amount behind the
  // closed price.
  if (!zodiac || zodiac.end > amount.start) return 0
  const between = tokensWithin(ordered, { start: end, end: zodiac.start })
  const isHeading = ({ kind, raw }: SemanticEvidence): boolean =>
    kind === '彩种' || (kind === '噪声' && /^[^\p{L}\d]*$/u.test(raw))
  // In 鼠10元，牛20 the unit ends the price at 4, the comma holds neither letter nor digit, and 4 is
  // returned, which leaves 牛 alone with 20. A word such as 改 in between gives 0. With nothing in
  // between the test holds too.
  return between.every(isHeading) ? end : 0
}

/** 包红波100, 大数100: the price of all numbers together. */
function isPackagePrice(ordered: readonly SemanticEvidence[], price: SemanticEvidence): boolean {
  const index = tokenIndex(ordered)
  const attribute = index.endingAt(price.start).find(({ kind }) => kind === '属性')
  if (!attribute) return false
  // Looks one character before the attribute, which finds both a separate 包 and a play such as 包红波
  // that covers the attribute.
  const isNamed = index.startingAt(attribute.start - 1).some(({ raw }) => raw.startsWith('包'))
  // Without 包, a play anywhere earlier in the list rules the package out: 红波10 alone is one,
  // 特码红波10 is not.
  return isNamed || index.before(attribute.start, '玩法') === undefined
}

/** 鼠10元平: the end of a price with the unit and the play that belong to it. */
function locallyOwnedPriceEnd(ordered: readonly SemanticEvidence[], previousAmount: SemanticEvidence): number {
  const index = tokenIndex(ordered)
  // The unit must touch the amount; a blank between them leaves the price ending at the amount.
  const unit = index.startingAt(previousAmount.end).find(({ kind }) => kind === '单位')
  const { end } = unit ?? previousAmount
  const next = index.after(end)
  // Blanks before the play are skipped, but they are included in the end when the play is owned.
  const follower = next && ordered[placeBeyond(isBlankNoise, ordered, index.placeOf(next))]
  const isOwned =
    follower?.kind === '玩法' && hasKnowledge(follower, 'ontology.gameplay.compact-ping-local-price-relation')
  // Without that knowledge the play stays outside the price, where it blocks the next zodiac:
  // 鼠10平牛20 then yields nothing for 牛.
  return isOwned ? follower.end : end
}

/** 特肖, 平特一肖. */
export const directZodiacGameplays: TermPass = (ordered) =>
  tokensOf(ordered, '玩法').flatMap((gameplay) => {
    // Looks up the normalised name, so 平肖 read as 平特一肖 is found although its raw text differs.
    const family = DIRECT_ZODIAC_FAMILIES.get(gameplay.normalized)
    return family ? [termOn([withKnowledge(gameplay, family)], family, gameplay.normalized)] : []
  })

/**
 * The value type demands a name that is both a concept and a knowledge id, because the pass uses
 * it as both.
 */
const DIRECT_ZODIAC_FAMILIES = new Map<string, CanonicalConcept & KnowledgeId>([
  ['特肖', 'gameplay.special-zodiac'],
  ['平特一肖', 'gameplay.ping-te-zodiac'],
])

/** 复式, 复试, 复. */
export const systemCombinationSurfaces: TermPass = (ordered) => termsOfWords(ordered, SYSTEM_COMBINATION_ALIASES)

/** 胆, 拖, 托, 串. */
export const selectionRoleSurfaces: TermPass = (ordered) => termsOfWords(ordered, SELECTION_ROLE_ALIASES)

/** A word that tells how selections are grouped. */
interface GroupingAlias extends Pick<FoundTerm, 'concept' | 'canonicalValue'> {
  readonly surface: string
  readonly knowledgeId: KnowledgeId
}

// 复制 is what input methods make of 复式.
const SYSTEM_COMBINATION_ALIASES = longestFirst([...semanticBusinessKnowledgeTerms('grouping'), '复制']).map(
  (surface): GroupingAlias => ({
    surface,
    concept: 'grouping.system-combination',
    canonicalValue: 'system-combination',
    knowledgeId: 'grouping.system-combination',
  }),
)

/**
 * Sorting by falling length is what lets 胆码 win over 胆, since the search takes the first word that
 * fits. A role other than banker becomes a drag boundary.
 */
const SELECTION_ROLE_ALIASES = selectionRoleVocabularyEntries()
  .flatMap(({ terms, canonicalValue, vocabularyId }) =>
    terms.map(
      (surface): GroupingAlias => ({
        surface,
        concept: canonicalValue === 'banker' ? 'grouping.banker-boundary' : 'grouping.drag-boundary',
        canonicalValue,
        knowledgeId: vocabularyId,
      }),
    ),
  )
  .sort((a, b) => b.surface.length - a.surface.length)

/** A term for the longest word at each place; the search goes on behind it. */
function termsOfWords(ordered: readonly SemanticEvidence[], aliases: readonly GroupingAlias[]): readonly FoundTerm[] {
  const found: FoundTerm[] = []
  const initials = initialsOf(aliases)
  // A place in the token list, not a text offset: the first token not yet used by a word.
  let readUpTo = 0
  // Tokens that cannot begin a word are dropped first, which spares them the comparison with all
  // aliases. The full list is still needed below, as a word may run on into tokens left out here.
  for (const token of ordered.filter(({ raw }) => initials.includes(raw.charAt(0)))) {
    const place = tokenIndex(ordered).placeOf(token)
    // The token already belongs to a word found before it; reading it again would report a part of
    // that word as a second term.
    if (place < readUpTo) continue
    for (const { surface, concept, canonicalValue, knowledgeId } of aliases) {
      const tokens = aliasMatch(ordered, place, surface)
      if (!tokens) continue
      found.push(termOn(tokens, concept, canonicalValue, { knowledgeIds: [knowledgeId] }))
      // For 三中三, 复, 式, 01, 复 the word 复式 takes places 1 and 2 and sets this to 3; the last 复, at
      // place 4, is then matched by itself.
      readUpTo = place + tokens.length
      break
    }
  }
  return found
}

/**
 * The joined string serves as a set of characters; repeats in it do no harm.
 */
const initialsOf = oncePerLifetime((aliases: readonly GroupingAlias[]): string =>
  aliases.map(({ surface }) => surface.charAt(0)).join(''),
)

/** 包 plays with the attribute that they take whole. */
export const packageGameplays: TermPass = (ordered) =>
  gameplaysWithCapability(ordered).flatMap(({ gameplay, capability }) => {
    if (capability.family !== 'package-attribute') return []
    // The play has start and end and so serves as the range. The attribute is a token of its own
    // that overlaps the play.
    const attribute = tokensWithin(ordered, gameplay).find(({ kind }) => kind === '属性')
    if (!attribute) return []
    // The term rests on both tokens, but its range is that of the play. packagePrefixes compares
    // this range to recognise the same package.
    return [
      termOn([gameplay, attribute], 'gameplay.package', capability.canonicalGameplay, {
        knowledgeIds: knowledgeOf([withKnowledge(gameplay, 'gameplay.package-property')]),
        sourceRange: spanOf([gameplay]),
      }),
    ]
  })

/** 包红波: 包 directly before an attribute. */
export const packagePrefixes: TermPass = (ordered, terms) => {
  const packages = terms.filter(({ concept }) => concept === 'gameplay.package')
  return ordered.flatMap((word, place) => {
    if (word.raw !== '包' || hasKnowledge(word, 'ontology.gameplay.six-zodiac-attribute-package')) return []
    const attribute = ordered[place + 1]
    // Only the very next token counts, and it must touch 包: a blank between 包 and 红 prevents the
    // term.
    if (attribute?.kind !== '属性' || attribute.start !== word.end) return []
    // An earlier package from the start of 包 to the end of the attribute is this same play,
    // already told.
    if (packages.some(({ sourceRange: { start, end } }) => start === word.start && end === attribute.end)) return []

    const knowledgeIds = ['gameplay.package-property'] as const
    // The value uses the normalised attribute, so 包红 becomes 包红波.
    return [termOn([word, attribute], 'gameplay.package', `包${attribute.normalized}`, { knowledgeIds })]
  })
}

/** 平尾, 二连尾. */
export const tailGameplays: TermPass = (ordered) =>
  gameplaysWithCapability(ordered).flatMap(({ gameplay, capability: { family, canonicalGameplay } }) =>
    family === 'ping-tail' || family === 'linked-tail'
      ? [termOn([withKnowledge(gameplay, TAIL_KNOWLEDGE[family])], `gameplay.${family}`, canonicalGameplay)]
      : [],
  )

/**
 * The keys are the capability families, which also complete the concept name; a further tail
 * family needs an entry here and a concept of the same name.
 */
const TAIL_KNOWLEDGE = {
  'ping-tail': 'gameplay.ping-tail',
  'linked-tail': 'structure.linked-tail-fixed-group',
} as const

function gameplaysWithCapability(
  ordered: readonly SemanticEvidence[],
): readonly { readonly gameplay: SemanticEvidence; readonly capability: GameplayCapability }[] {
  return tokensOf(ordered, '玩法').flatMap((gameplay) => {
    // Resolved by the normalised name; a play without a capability is dropped and gives neither a
    // package nor a tail term.
    const capability = resolveSemanticGameplayCapability(gameplay.normalized)
    return capability ? [{ gameplay, capability }] : []
  })
}

/** 五不中 to 十二不中. */
export const notInGameplays: TermPass = (ordered) =>
  tokensOf(ordered, '玩法')
    .filter(({ normalized }) => /^(?:[五六七八九十]|十[一二])不中$/.test(normalized))
    .map((gameplay) =>
      termOn([gameplay], 'gameplay.not-in-fixed', gameplay.normalized, {
        knowledgeIds: ['structure.not-in-fixed-group'],
      }),
    )
