/*
 * Applies the last token rewrites, drops tokens that repeat or merely wrap a name, and renumbers
 * what is left. finalEvidenceList first offers each token to five candidate rewrites, driven by
 * the token itself, its neighbours or the ids collected in the findings. Two passes over the whole
 * list follow: one removes tails already selected elsewhere, the other widens play and region
 * names over the brackets that enclose them. Renumbering has to be the final step, because the
 * lookups before it still go by the ids that the tokens arrived with.
 */
import { ONLY_INLINE_SPACE, type SourceRange } from '../../language/source-text'
import {
  createEvidenceToken,
  cutEvidenceToken,
  type SemanticEvidence,
  type Tokens,
  withKnowledge,
  withMeaning,
} from '../evidence-token'
import type { Findings } from '../findings'
import type { Scan } from '../scan-setup'
import { tokenIndex } from '../token-index'
import { numberedThrough, without, withRepairs } from '../token-list'
import { isPositiveAmount } from '../token-questions'
import { withinAny } from './declared-counts'

/** Settles what earlier repairs have only marked, and gives the ids that every later stage reads. */
export function finalEvidenceList(tokens: Tokens, scan: Scan, found: Findings): Tokens {
  // The first candidate that returns a token wins, so a token gets at most one of these rewrites.
  // perNumberMarker looks for neighbours in the incoming list, so its answer does not depend on
  // rewrites made in the same pass.
  const settled = withRepairs(
    tokens,
    (token) =>
      perNumberMarker(token, tokens, scan) ??
      labelledMarker(token) ??
      bareAmount(token, found) ??
      postfixOfPingPlay(token) ??
      ambiguousAmount(token, found),
  )
  return numberedThrough(withBracketedNames(withoutSaidTwice(settled, found), scan.sourceText))
}

/** 鼠 肖 各号10: each number of the zodiac, not each zodiac. */
function perNumberMarker(marker: SemanticEvidence, tokens: Tokens, { sourceText }: Scan): SemanticEvidence | undefined {
  if (marker.kind !== '介词' || marker.raw !== '各号') return undefined

  const index = tokenIndex(tokens)
  // A lookup by kind can pass over tokens of other kinds, so the source text between the two
  // ranges must itself be checked for anything but inline space.
  const touch = (before: SourceRange, after: SourceRange): boolean =>
    ONLY_INLINE_SPACE.test(sourceText.slice(before.end, after.start))
  const play = index.before(marker.start, '玩法')
  // Works outwards from the marker: in 鼠 肖 各号10 the 肖 must adjoin 各号 before the sign in front of
  // it is looked up at all.
  const zodiac = play?.raw === '肖' && touch(play, marker) ? index.before(play.start, '生肖') : undefined
  const amount = index.after(marker.end, '金额')
  if (!play || !zodiac || !touch(zodiac, play)) return undefined
  if (!amount || !isPositiveAmount(amount) || !touch(marker, amount)) return undefined
  return createEvidenceToken({ ...marker, normalized: '每号' })
}

/** 数各: the first character says what is priced. */
const labelledMarker = (token: SemanticEvidence): SemanticEvidence | undefined =>
  token.kind === '介词' && /^[数码]\s*各$/.test(token.raw)
    ? withKnowledge(token, 'ontology.selection.number-label')
    : undefined

/** 鼠啊120 */
function bareAmount(token: SemanticEvidence, { residualBareZodiacAmountIds }: Findings): SemanticEvidence | undefined {
  if (!residualBareZodiacAmountIds.has(token.id)) return undefined
  const coverage = { classification: 'consumed', reason: 'single-zodiac-local-bare-amount' } as const
  return withMeaning(token, { kind: '金额', coverage }, 'ontology.amount.single-zodiac-local-bare')
}

/** 平兔肖: the closing 肖 names no play of its own. */
const postfixOfPingPlay = (token: SemanticEvidence): SemanticEvidence | undefined =>
  token.kind === '噪声' && token.normalized === 'direct-zodiac-postfix-owned-by-ping-gameplay'
    ? createEvidenceToken({
        ...token,
        knowledgeIds: token.knowledgeIds?.filter((id) => id !== 'gameplay.special-zodiac'),
      })
    : undefined

/** 各1002-05各10 may price 100 with 1002, or with 10 and go on with 02. */
function ambiguousAmount(
  token: SemanticEvidence,
  { ambiguousCompactAmountIds }: Findings,
): SemanticEvidence | undefined {
  if (!ambiguousCompactAmountIds.has(token.id)) return undefined
  // No new kind is handed over, unlike in bareAmount: the token stays what it was, and only its
  // coverage tells that the reading is open.
  const coverage = { classification: 'diagnostic-pending', reason: 'amount-scope-conflict' } as const
  return withMeaning(token, { coverage }, 'ontology.amount.ambiguous-next-selection-boundary')
}

/** A tail in the name of a play that is selected elsewhere too. */
function withoutSaidTwice(tokens: Tokens, { derivedPingTailGameplays, externalPingTailSelections }: Findings): Tokens {
  if (derivedPingTailGameplays.length === 0) return tokens

  const isInPlayName = withinAny(derivedPingTailGameplays)
  const selectedTails = new Set(externalPingTailSelections.map(({ normalized }) => normalized))
  // A tail inside a play name goes only if the same normalized value is also selected outside;
  // otherwise it is kept.
  return without(tokens, (token) => token.kind === '尾数' && selectedTails.has(token.normalized) && isInPlayName(token))
}

/** 【三中三】, （香港）: the brackets around a name are part of it, and hold no group. */
function withBracketedNames(tokens: Tokens, sourceText: string): Tokens {
  if (!/[)）\]】]/.test(sourceText)) return tokens

  const index = tokenIndex(tokens)
  // At either edge of the text charAt gives an empty string, so the joined pair is too short to
  // match and the name stays as it is.
  const named = [...index.ofKind('玩法'), ...index.ofKind('彩种')].filter(({ start, end }) =>
    BRACKETS.has(sourceText.charAt(start - 1) + sourceText.charAt(end)),
  )
  const wrapped = new Map(
    named.map(({ id, start, end }) => {
      const around = [...index.endingAt(start), ...index.startingAt(end)]
      // Each bracket must be a noise token of its own. A bracket that shares its token with other
      // characters does not count, since removing it would lose them too.
      return [id, around.filter((token) => token.kind === '噪声' && token.end === token.start + 1)]
    }),
  )
  // Only complete pairs count: if one side has no token of its own, both brackets stay.
  const brackets = new Set([...wrapped.values()].filter(({ length }) => length === 2).flat())
  if (brackets.size === 0) return tokens
  // The bracket tokens go before the name takes over their range, so nothing overlaps. With 【三中三】
  // at offset 0, the name grows from 1–4 to 0–5.
  return without(tokens, (token) => brackets.has(token)).map((token) =>
    wrapped.get(token.id)?.length === 2
      ? cutEvidenceToken(sourceText, token.id, { ...token, start: token.start - 1, end: token.end + 1 })
      : token,
  )
}

/**
 * Opening and closing character are joined, so one lookup checks both sides and refuses a mixed
 * pair such as (）.
 */
const BRACKETS: ReadonlySet<string> = new Set(['()', '（）', '[]', '【】'])
