import type { KnowledgeId } from '../../language/knowledge-ids'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import {
  createEvidenceToken,
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type Tokens,
  withMeaning,
} from '../evidence-token'
import { isWithin } from '../recognisers/chinese-numbers'
import { isDrag } from '../recognisers/selection-role-labels'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { hasToken, inTextOrder, tokenIndex } from '../token-index'
import { tokensWithin } from '../token-ranges'

/** 复二三肖, 三中三鼠牛虎: what is selected tells what a system or pool is. */
export function typedZodiacSystems(tokens: Tokens, scan: Scan): Tokens {
  return withTypedPools(withSystemFamilies(tokens, scan), scan)
}

// 复二三肖

type SystemFamily = '肖' | '尾'

const RANK = 'ontology.grouping.typed-system-rank:'
const HEADING = 'ontology.grouping.typed-system-heading:'

/** Each piece of a heading names the linked play of its rank, for signs or for tails. */
function withSystemFamilies(tokens: Tokens, scan: Scan): Tokens {
  const headings = new Map<KnowledgeId, SemanticEvidence[]>()
  for (const token of tokens) {
    const heading = idOf(token, HEADING)
    if (heading) headings.set(heading, [...(headings.get(heading) ?? []), token])
  }

  const named = new Map<SemanticEvidence, SemanticEvidence>()
  for (const pieces of headings.values()) {
    const family = familyOf(sourcesOf(pieces, tokens, scan))
    for (const piece of pieces) {
      const writtenFamily = /[肖尾]$/u.exec(piece.raw)?.[0] ?? family
      const rank = RANK_WORDS.get(idOf(piece, RANK)?.slice(RANK.length))
      if (!family || !rank || writtenFamily !== family) continue
      const play = createEvidenceToken({ ...piece, normalized: `${rank}连${family}` })
      named.set(piece, play)
    }
  }
  return withRewritten(tokens, named)
}

const RANK_WORDS: ReadonlyMap<string | undefined, string> = new Map([
  ['2', '二'],
  ['3', '三'],
  ['4', '四'],
  ['5', '五'],
])

const idOf = (token: SemanticEvidence, family: string): KnowledgeId | undefined =>
  token.knowledgeIds?.find((id) => id.startsWith(family))

/** The selections of a heading, which may stand before or behind it, with its price on either side. */
function sourcesOf(pieces: Tokens, tokens: Tokens, { sourceText }: Scan): Tokens {
  const start = Math.min(...pieces.map((piece) => piece.start))
  const end = Math.max(...pieces.map((piece) => piece.end))
  const others = playsAndRegions(tokens)
  const left = others.findLast((other) => other.end <= start && !pieces.includes(other))?.end ?? 0
  const right = others.find((other) => other.start >= end && !pieces.includes(other))?.start ?? sourceText.length

  const amounts = tokenIndex(tokens).ofKind('金额')
  const [previous, secondLast] = amounts.filter(isWithin({ start: left, end: start })).toReversed()
  const [next, second] = amounts.filter(isWithin({ start: end, end: right }))
  const areSelectedBetween = (from: number, to: number): boolean =>
    (tokenIndex(tokens).after(from, ...SELECTION_KINDS)?.end ?? Number.POSITIVE_INFINITY) <= to
  const selectedBetween = (from: number, to: number): Tokens =>
    tokensWithin(selectionsInOrder(tokens), { start: from, end: to })

  const pricedFrom = secondLast?.end ?? left
  if (previous?.end === start && areSelectedBetween(pricedFrom, previous.start)) return selectedBetween(pricedFrom, end)

  const isBeside = areSelectedBetween(previous?.end ?? left, start) || areSelectedBetween(end, next?.start ?? right)
  const from = previous && isBeside ? previous.end : pricedFrom
  const to = next && (isBeside || areSelectedBetween(from, start)) ? next.end : (second?.start ?? right)
  return selectedBetween(from, to)
}

const playsAndRegions = oncePer((tokens: Tokens) => tokens.filter(({ kind }) => kind === '玩法' || kind === '彩种'))

const selectionsInOrder = oncePer((tokens: Tokens) =>
  tokens.filter(isSelectionToken).toSorted((a, b) => a.start - b.start || a.end - b.end),
)

function familyOf(sources: Tokens): SystemFamily | undefined {
  if (sources.length === 0) return undefined
  if (sources.every(({ kind }) => kind === '生肖')) return '肖'
  return sources.every(isTail) ? '尾' : undefined
}

const isTail = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '尾数' || (kind === '属性' && /^(?:尾数\d|\d尾数?)$/u.test(normalized))

// 三中三鼠牛虎, 三肖全中三01 02 03

/** 三中三 over signs is 三连肖, 三肖全中三 over numbers 三中三. */
function withTypedPools(tokens: Tokens, scan: Scan): Tokens {
  if (!hasToken(tokens, '玩法', mayBeMisnamed)) return tokens

  // Plays are found in another order than they stand in, and what counts is which stands next.
  const ordered = inTextOrder(tokens)
  const plays = tokenIndex(ordered).ofKind('玩法')
  const distinct = [
    ...new Map(plays.map((play) => [`${play.start} ${play.end} ${play.normalized}`, play] as const)).values(),
  ]
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const [place, play] of distinct.entries()) {
    if (!mayBeMisnamed(play)) continue
    const local = { start: distinct[place - 1]?.end ?? 0, end: distinct[place + 1]?.start ?? scan.sourceText.length }
    const reading = readingOfPool(play, tokensWithin(ordered, poolOf(play, local, ordered)))
    if (!reading) continue

    for (const sameWord of tokenIndex(plays).on(play)) {
      rewritten.set(sameWord, reading(rewritten.get(sameWord) ?? sameWord))
    }
  }
  return withRewritten(tokens, rewritten)
}

const mayBeMisnamed = ({ normalized, raw }: SemanticEvidence): boolean =>
  normalized === '三中三' || raw.endsWith('全中三')

/** From the price before a play to the price behind it; where nothing is selected behind it, what stands before. */
function poolOf(play: SemanticEvidence, local: SourceRange, tokens: Tokens): SourceRange {
  const amounts = tokenIndex(tokens).ofKind('金额')
  const [previous, secondLast] = amounts.filter(isWithin({ start: local.start, end: play.start })).toReversed()
  const next = amounts.find(isWithin({ start: play.end, end: local.end }))
  const selection = tokenIndex(tokens).after(play.end, ...SELECTION_KINDS)
  return selection && selection.end <= (next?.start ?? local.end)
    ? { start: previous?.end ?? local.start, end: next?.end ?? local.end }
    : { start: secondLast?.end ?? local.start, end: play.end }
}

function readingOfPool(
  play: SemanticEvidence,
  pool: Tokens,
): ((play: SemanticEvidence) => SemanticEvidence) | undefined {
  const selections = pool.filter(isSelectionToken)
  if (selections.length < 3) return undefined

  const areZodiacs = selections.every(({ kind }) => kind === '生肖')
  if (play.normalized === '三中三' && areZodiacs && !pool.some(asksForNumbers)) return asThreeLinkedZodiacs

  const areThreeNumbers = selections.length === 3 && selections.every(({ kind }) => kind === '号码')
  return play.raw.endsWith('全中三') && areThreeNumbers ? asThreeInThree : undefined
}

/** With a drag or a price for each number, the signs stand for their numbers. */
const asksForNumbers = (token: SemanticEvidence): boolean =>
  isDrag(token) ||
  hasKnowledge(token, 'ontology.selection.number-label') ||
  (token.kind === '介词' && NUMBER_PRICE_MARKERS.has(token.raw))

const NUMBER_PRICE_MARKERS: ReadonlySet<string> = new Set(['数各', '号各', '数字各', '号码各'])

const asThreeLinkedZodiacs = (play: SemanticEvidence): SemanticEvidence =>
  withMeaning(
    play,
    {
      normalized: '三连肖',
      knowledgeIds: play.knowledgeIds?.filter(
        (id) => id !== 'gameplay.three-in-three' && id !== 'ontology.gameplay.fixed-combination',
      ),
    },
    'gameplay.linked-3',
    'ontology.gameplay.selection-type-directed-three-linked-zodiac',
  )

const asThreeInThree = (play: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({ ...play, normalized: '三中三' })
