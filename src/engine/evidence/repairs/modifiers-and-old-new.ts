/*
 * Rewrites words around an order so that no part of them passes for a price marker, a number or a
 * play of its own. The token list runs through the steps one after another: pieces of a modifier
 * or a period range are joined, region characters at the opening are cut out of the noise they
 * stick to, and a classifier behind a price becomes noise. Each step takes the list of the one
 * before and returns its input when its quick check finds no candidate. New tokens may be appended
 * out of text order, so a step that needs positions has to sort or use the index.
 */
import { resolveSemanticBusinessTerm } from '../../language/business-vocabulary'
import { placesIn } from '../../language/late-pattern'
import { surfacesOf } from '../../language/ontology/ontology-entry'
import { LINE_BREAK_CHARACTER, SENTENCE_MARK, type SourceRange } from '../../language/source-text'
import {
  createEvidenceToken,
  cutEvidenceToken,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { UNRESOLVED_BUSINESS_MODIFIER_PATTERN } from '../lexicon/command-words'
import { ZODIAC_POST_PRICE_CLASSIFIER } from '../lexicon/pricing-markers'
import { OPENING_REGIONS, resolveSemanticRegionSurface } from '../lexicon/region-words'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { hasToken, inTextOrder, tokenIndex } from '../token-index'
import { isPositiveAmount } from '../token-questions'
import { tokensWithin } from '../token-ranges'

/** 再加, 第12-15期, 老新帮我 01各10, 鼠牛各10肖: words around an order that were read in pieces or not at all. */
export function modifiersAndOldNew(tokens: Tokens, scan: Scan): Tokens {
  // Joining comes first: a range such as 2-3期 is noise afterwards, and its former numbers no
  // longer count as business standing before an opening 老新.
  const whole = withPeriodRanges(withModifiers(tokens, scan), scan)
  return withPostfixClassifiers(withOpeningRegions(whole, scan), scan)
}

// 再加, 第12-15期

/** A part of such a word may look like a price marker, and the order would close without the change that it asks for. */
function withModifiers(tokens: Tokens, { scanText, sourceText }: Scan): Tokens {
  if (!UNRESOLVED_BUSINESS_MODIFIER_PATTERN.test(scanText)) return tokens

  return withWholeWords(tokens, placesIn(scanText, MODIFIER), (word, { id, line }, parts) => {
    // 再加 read as 噪声 and 介词 is joined. A play or an amount among the parts forbids it, and without
    // a marker among them there is no risk to remove. Only id and line are taken over from the
    // first part.
    const hasMarker = parts.some(({ kind }) => kind === '介词')
    const isFree = parts.every(({ kind }) => kind === '介词' || kind === '噪声')
    if (!hasMarker || !isFree || word.end - word.start < 2) return undefined
    return cutEvidenceToken(sourceText, id, {
      ...word,
      line,
      kind: '噪声',
      normalized: 'unresolved-business-modifier',
      knowledgeIds: ['ontology.command.unresolved-business-modifier'],
    })
  })
}

/**
 * Separate from the pattern tested above, because test on a regular expression with the flag g
 * would carry its lastIndex over into the next message.
 */
const MODIFIER = new RegExp(UNRESOLVED_BUSINESS_MODIFIER_PATTERN, 'gu')

/** Nobody can say for which of the draws an order is meant, or whether for all of them. */
function withPeriodRanges(tokens: Tokens, { scanText, sourceText }: Scan): Tokens {
  if (!scanText.includes('期')) return tokens

  // Unlike a modifier, a range swallows parts of whatever kind: in 第12-15期 the number 12 and the
  // period 15期 both vanish into one token from 0 to 7. The word is spread after the first part so
  // that its start and end win.
  return withWholeWords(tokens, placesIn(scanText, PERIOD_RANGE), (word, first) =>
    cutEvidenceToken(sourceText, first.id, {
      ...first,
      ...word,
      kind: '噪声',
      normalized: 'unresolved-period-range',
      knowledgeIds: ['ontology.command.period-range.unresolved'],
    }),
  )
}

/** 买2-3期 too: else the draws 2 and 3 would be played as numbers. */
const PERIOD_RANGE = /(?:第\s*|(?<!\d))\d{1,4}\s*[-—–~至到]\s*\d{1,4}\s*期/gu

/** The list with one token, at its end, for each word that no token reaches out of. */
function withWholeWords(
  tokens: Tokens,
  words: readonly SourceRange[],
  join: (word: SourceRange, first: SemanticEvidence, parts: Tokens) => SemanticEvidence | undefined,
): Tokens {
  if (words.length === 0) return tokens

  const ordered = inTextOrder(tokens)
  // Offsets strictly inside some token. A word that starts or ends on one would cut that token in
  // two, so it is left alone: for ，再 in one token, 再加 starts at its inner offset 1.
  const insideTokens = new Set(tokens.flatMap(offsetsInside))
  const joined = new Set<SemanticEvidence>()
  const whole = words.flatMap((word) => {
    if (insideTokens.has(word.start) || insideTokens.has(word.end)) return []
    // The parts are found by position but put back into list order, so the first part, which lends
    // its id, is the one that comes earliest in the list and not necessarily in the text.
    const parts = tokensWithin(ordered, word).toSorted((a, b) => placeIn(tokens, a) - placeIn(tokens, b))
    const token = parts[0] && join(word, parts[0], parts)
    if (!token) return []
    for (const part of parts) joined.add(part)
    return [token]
  })
  // Parts are removed by identity after all words have been handled, which keeps the positions in
  // the original list valid throughout the loop.
  return [...tokens.filter((token) => !joined.has(token)), ...whole]
}

/**
 * A token from 3 to 6 yields 4 and 5; a token of one character yields nothing.
 */
const offsetsInside = ({ start, end }: SourceRange): readonly number[] =>
  Array.from({ length: Math.max(0, end - start - 1) }, (_, place) => start + 1 + place)

const placeIn = (tokens: Tokens, token: SemanticEvidence): number => tokenIndex(tokens).placeOf(token)

// 老新帮我 01各10

/** Draws that open a message, glued to a word that means nothing. */
function withOpeningRegions(tokens: Tokens, { sourceText }: Scan): Tokens {
  if (!hasToken(tokens, '噪声', ({ raw }) => OPENING_REGIONS.test(raw))) return tokens

  // Noise and regions may precede the opening word, but any other token before it means that the
  // message has already begun.
  const business = tokenIndex(tokens.filter(({ kind }) => kind !== '噪声' && kind !== '彩种'))
  let list = tokens
  for (const token of tokens) {
    if (token.kind !== '噪声' || token.knowledgeIds || business.before(token.start)) continue
    const match = OPENING_REGIONS.exec(token.raw)
    const regions = match && captured(match, 'regions')
    // A bare 老新 has nothing glued to it and stays as it is. For 老新帮我 the regions end at 2 of 4, so
    // 帮我 remains as the rest.
    if (!regions || regions.end === token.raw.length || !opensPricedLine(token, list)) continue

    const restStart = token.start + regions.end
    const normalized = sourceText.slice(restStart, token.end)
    const rest = cutEvidenceToken(sourceText, token.id, { ...token, normalized, start: restStart })
    // The rest is judged in a list where it already replaces the whole token. If it turns out to
    // carry a role, this trial list is dropped and the token keeps its full text.
    const withRest = withRewritten(list, new Map([[token, rest]]))
    if (!isSemanticRoleFreeOpaqueResidual(rest, withRest)) continue

    // One token for each character, with its place as the offset, which holds because 老 and 新 take
    // one code unit each. The place in the id keeps these tokens apart from the rest, which
    // retains the original id.
    const regionTokens = Array.from(regions.text, (character, place) => {
      const start = token.start + regions.start + place
      return cutEvidenceToken(sourceText, `${token.id}-region-${place}`, {
        ...token,
        kind: '彩种',
        normalized: resolveSemanticRegionSurface(character),
        start,
        end: start + 1,
        knowledgeIds: ['ontology.region.parallel-old-new'],
      })
    })
    list = [...withRest, ...regionTokens]
  }
  return list
}

/**
 * Only tokens behind the word on its own line count, so a line break before the order refuses the
 * cut. A second positive amount on the line refuses it too.
 */
function opensPricedLine({ line, end }: SemanticEvidence, tokens: Tokens): boolean {
  const behind = tokenIndex(tokens)
    .onLine(line)
    .filter(({ start }) => start >= end)
  return (
    behind.some(isSelectionToken) &&
    behind.some(({ kind }) => kind === '介词') &&
    behind.filter(isPositiveAmount).length === 1
  )
}

// 鼠牛各10肖

/** 肖 behind the price of signs says what they are, and is no further play. */
function withPostfixClassifiers(tokens: Tokens, { sourceText }: Scan): Tokens {
  if (!tokens.some(mayBeClassifier)) return tokens

  const selections = tokens.filter(isSelectionToken).toSorted((a, b) => a.start - b.start || a.end - b.end)
  const orderEnds = tokens.filter(endsOrder)
  const classifiers = new Map<SemanticEvidence, SemanticEvidence>()

  for (const token of tokens) {
    if (!mayBeClassifier(token)) continue
    const marker = perSelectionMarkerBefore(token, tokens, sourceText)
    if (!marker) continue

    // A 肖 accepted earlier in this loop still has the kind 玩法 in the old list; skipping it here
    // keeps it from counting as the end of an order.
    const boundary = orderEnds.findLast((other) => other.end <= marker.start && !classifiers.has(other))
    // In 01各10牛各10肖 the first price ends at 5 and the second marker starts at 6, so 牛 alone is
    // priced and 01 does not spoil the check. Where no order ended before, the range begins at 0.
    const priced = tokensWithin(selections, { start: boundary?.end ?? 0, end: marker.start })
    // The emptiness test is needed because every holds for an empty list, and 肖 would be accepted
    // with no sign before it.
    if (priced.length === 0 || !priced.every(({ kind }) => kind === '生肖')) continue

    classifiers.set(
      token,
      createEvidenceToken({
        ...token,
        kind: '噪声',
        normalized: ZODIAC_POST_PRICE_CLASSIFIER.normalizedValue,
        knowledgeIds: ['ontology.gameplay.postfix-zodiac-classifier'],
      }),
    )
  }
  return withRewritten(tokens, classifiers)
}

const CLASSIFIER_SURFACES: ReadonlySet<string> = new Set(surfacesOf(ZODIAC_POST_PRICE_CLASSIFIER))

const mayBeClassifier = ({ kind, raw }: SemanticEvidence): boolean =>
  (kind === '噪声' || kind === '玩法') && CLASSIFIER_SURFACES.has(raw)

/** The marker of the price right before a word, where it prices each selection and not each number. */
function perSelectionMarkerBefore(
  token: SemanticEvidence,
  tokens: Tokens,
  sourceText: string,
): SemanticEvidence | undefined {
  // Nothing but white space may lie between the two. In 鼠各10元肖 the unit 元 stands between price and
  // 肖, so the word keeps its old reading.
  const neighbourBefore = (start: number, kind: SemanticEvidenceKind): SemanticEvidence | undefined => {
    const neighbour = tokenIndex(tokens).before(start, kind)
    return neighbour && sourceText.slice(neighbour.end, start).trim() === '' ? neighbour : undefined
  }
  const amount = neighbourBefore(token.start, '金额')
  const marker = amount && neighbourBefore(amount.start, '介词')
  // 各号 prices numbers, so a word behind it does not classify the signs. This is asked before the
  // vocabulary decides whether the marker means each selection.
  if (!marker || /[号数码]/u.test(marker.raw)) return undefined
  return resolveSemanticBusinessTerm(marker.raw, 'pricing')?.canonicalValue === 'per-selection' ? marker : undefined
}

/**
 * Prices, plays and regions end an order by their kind; noise does so just when it contains a line
 * break or a sentence mark.
 */
const endsOrder = ({ kind, raw }: SemanticEvidence): boolean =>
  ORDER_ENDS.has(kind) || (kind === '噪声' && A_HARD_STOP.test(raw))

const ORDER_ENDS: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '玩法', '彩种'])
const A_HARD_STOP = new RegExp(`${LINE_BREAK_CHARACTER}|${SENTENCE_MARK}`, 'u')
