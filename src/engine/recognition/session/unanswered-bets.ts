import { holdsBareBet } from '../../language/bare-bets'
import { inOneWriting } from '../../language/one-writing'
import { masked, type PastedRange } from '../../language/source-text'
import type { SemanticRecognitionPipeline } from '../recognition-records'
import type { ClassifiedMessage } from '../session-records'
import type { LineResolver } from '../source-positions'

/**
 * 龙必须500元: nothing that may be a bet vanishes. What is in no order and no question, and was only taken for talk, is read once
 * more, and where something may be played for a stake, it is asked about.
 */
export function unansweredBets(
  { messageEnvelopes, nonBusiness }: Pick<SemanticRecognitionPipeline, 'messageEnvelopes' | 'nonBusiness'>,
  sourceText: string,
  answered: readonly PastedRange[],
  lineNumber: LineResolver,
): readonly ClassifiedMessage[] {
  // Plans, accounts and attachments are known for what they are.
  const known = nonBusiness.messages.filter(({ reasonCode }) => !TAKEN_FOR_TALK.has(reasonCode))
  const left = masked(inOneWriting(sourceText), [...answered, ...known.map(({ sourceRange }) => sourceRange)], '\n')
  return messageEnvelopes
    .filter(({ ownershipReview }) => !ownershipReview)
    .flatMap(({ envelopeId, nickname, sourceRange }) =>
      Array.from(left.slice(sourceRange.start, sourceRange.end).matchAll(SENTENCE))
        .filter(([said]) => holdsBareBet(said))
        .map(({ index, 0: said }): ClassifiedMessage => {
          const start = sourceRange.start + index
          const end = start + said.length
          const text = sourceText.slice(start, end)
          const line = lineNumber(start)
          return {
            line,
            sourceStart: start,
            sourceEnd: end,
            nickname,
            text,
            kind: '无法识别',
            reviewStatus: '待人工核查',
            reviewReasonCode: 'semantic-ambiguity',
            reviewDetailReasonCodes: ['unanswered-bet'],
            reviewReason: '这段意思不明确',
            issueText: text,
            issueSourceStart: start,
            issueSourceEnd: end,
            businessSourceRange: { start, end, line },
            reviewGroupId: envelopeId,
          }
        }),
    )
}

const TAKEN_FOR_TALK: ReadonlySet<string> = new Set(['ordinary-chat', 'system-message'])
const SENTENCE = /[^\s。！!？?；;](?:[^\r\n。！!？?；;]*[^\s。！!？?；;])?/gu
