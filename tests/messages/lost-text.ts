import { isSelectionToken, type SemanticEvidence } from '../../src/engine/evidence/evidence-token'
import { overlaps } from '../../src/engine/evidence/scan-text'
import type { CompletedWireResult } from '../../src/engine/orders/wire-records'
import { analyseMessages } from '../../src/engine/recognition/messages/message-analyses'
import { segmentMessages } from '../../src/engine/recognition/messages/message-segments'
import { messageHeadingFact, walkRegionHeadings } from '../../src/engine/recognition/messages/region-headings'
import type { SemanticMessageAnalysis } from '../../src/engine/recognition/recognition-records'

/** The selections, amounts and plays of a text that are in no order and no question, and not set apart as chat. */
export function lostText(text: string, { pending }: CompletedWireResult): readonly string[] {
  const segments = segmentMessages(text, {})
  const questions = pending
    .flatMap(({ review }) => [review.sourceRange, review.businessSourceRange])
    .map(({ start, end }) => ({ start, end }))
  const openClauses = new Set(pending.map(({ review }) => review.reviewGroupId))
  return analyseMessages(segments, walkRegionHeadings(segments.map(messageHeadingFact))).flatMap((message) => {
    const told = new Set([...bookedTokenIds(message), ...questionedTokenIds(message, openClauses)])
    const isSaidTwice = ({ kind, normalized }: SemanticEvidence): boolean =>
      (kind === '金额' || kind === '玩法') &&
      message.evidence.some((token) => told.has(token.id) && token.kind === kind && token.normalized === normalized)
    // 06.17.38一号50 prices each of them.
    const isOfPriceWord = ({ raw, end }: SemanticEvidence): boolean =>
      raw === '一' && message.analysisText.startsWith('号', end)
    return message.evidence
      .filter((token) => meansBusiness(token) && !told.has(token.id) && !isSaidTwice(token) && !isOfPriceWord(token))
      .filter(({ start, end }) => {
        const place = { start: message.sourceOffset + start, end: message.sourceOffset + end }
        return !overlaps(place, questions)
      })
      .map(({ kind, raw }) => `${kind}〈${raw}〉`)
  })
}

/** A number or a sum that nobody could read may mean business too. */
function meansBusiness(token: SemanticEvidence): boolean {
  if (token.kind === '噪声') return token.coverage?.classification === 'diagnostic-pending' && A_NUMERAL.test(token.raw)
  return (
    (isSelectionToken(token) || token.kind === '金额' || token.kind === '玩法') &&
    token.coverage?.classification !== 'approved-annotation'
  )
}

/** 五十, 百五, 五毛, but neither 星期三 nor the name 千千. */
const A_NUMERAL = /\d|[一二两三四五六七八九][十百千万角毛分元块]|[百千万][一二三四五六七八九元块]/u

/** What the orders are made of. A play may rule several of them. */
function bookedTokenIds({ constraintPlan, scope, evidence }: SemanticMessageAnalysis): readonly string[] {
  const decisions = constraintPlan.solutions.flatMap(({ closedDecision }) => closedDecision ?? [])
  const plays = new Set(evidence.filter(({ kind }) => kind === '玩法').map(({ id }) => id))
  return [
    // The digits of 27 are two tails under 二连尾.
    ...decisions.flatMap(({ selection }) => selection.sourceTokenIds.map((id) => id.replace(/-tail-\d+$/, ''))),
    ...decisions.flatMap(({ pricing }) => pricing.bindings.map(({ amountSourceTokenId }) => amountSourceTokenId)),
    ...decisions.flatMap(({ evidenceTokenIds }) => evidenceTokenIds.filter((id) => plays.has(id))),
    ...(scope.sharedParent?.gameplayTokenId ? [scope.sharedParent.gameplayTokenId] : []),
  ]
}

function questionedTokenIds(
  { scope, sourceOffset }: SemanticMessageAnalysis,
  openClauses: ReadonlySet<string | undefined>,
): readonly string[] {
  return scope.clauses
    .filter(({ clauseId }) => openClauses.has(`${sourceOffset}-${clauseId}`))
    .flatMap(({ evidenceTokenIds, gameplayTokenIds }) => [...evidenceTokenIds, ...gameplayTokenIds])
}
