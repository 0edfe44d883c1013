import { createEvidenceToken } from '../../evidence/evidence-token'
import { textOf, written } from '../../evidence/tokens-for-tests'
import { buildSemanticMessageUnderstanding } from '../../readings/message-understanding'
import { projectionFailure } from '../../readings/projection/business-structure'
import { buildSemanticFailureDiagnostic } from '../diagnostics/failure-diagnostic'
import type { SemanticDiagnosticRole, SemanticFailureDiagnostic } from '../recognition-records'
import { type AtomicReviewIssue, type ClauseReview, clauseReview, type ReviewCheck } from './review-frames'

/** What is known of the failed clause; its words are parted by blanks. */
interface Failure extends Partial<SemanticFailureDiagnostic> {
  /** The first and the last word of the clause; without them it is the whole message. */
  readonly clause?: string
  /** Words that nobody could place. */
  readonly pending?: string
  readonly understood?: Partial<Record<SemanticDiagnosticRole, string>>
  readonly noise?: string
  readonly plannedMessage?: boolean
}

/** A clause of written tokens, in a message that others stand before. */
export function reviewOf(note: string, failure: Failure = {}): ClauseReview {
  const { clause = '', pending = '', understood = {}, noise = '', plannedMessage = false, ...diagnostic } = failure
  const evidence = written(note).map((token) =>
    wordsOf(pending).includes(token.raw)
      ? createEvidenceToken({ ...token, coverage: { classification: 'diagnostic-pending', reason: 'unknown' } })
      : token,
  )
  const message = { start: BEFORE.length, end: BEFORE.length + textOf(evidence).length }
  const { roleFrame } = buildSemanticMessageUnderstanding({
    sourceMessageId: 'message',
    sourceOffset: message.start,
    evidence,
  })
  const tokensOf = (words: string) => evidence.filter(({ raw }) => wordsOf(words).includes(raw))
  const ownWords = clause === '' ? evidence : tokensOf(clause)
  const outcome = {
    clauseId: 'clause',
    sourceMessageId: 'message',
    sourceMessageGroupId: 'group',
    sourceMessageRange: message,
    sourceRange: { start: message.start + (ownWords[0]?.start ?? 0), end: message.start + (ownWords.at(-1)?.end ?? 0) },
    region: '待确认',
    nickname: '甲',
    projection: projectionFailure('unsupported-structure'),
    failureDiagnostic: {
      ...buildSemanticFailureDiagnostic({ evidence: [] }),
      understoodRoles: ROLES.filter((role) => understood[role]).map((role) => ({
        role,
        state: 'observed',
        normalizedValues: tokensOf(understood[role] ?? '').map(({ normalized }) => normalized),
        evidenceTokenIds: tokensOf(understood[role] ?? '').map(({ id }) => id),
      })),
      reasonCodes: [],
      ...diagnostic,
    },
  }
  const review = clauseReview(
    outcome,
    BEFORE + textOf(evidence),
    new Map(roleFrame.map((frame) => [frame.tokenId, frame])),
    (tokenId) => evidence.find(({ id }) => id === tokenId)?.raw,
    plannedMessage,
    new Set(tokensOf(noise).map(({ start, end }) => `${message.start + start}:${message.start + end}`)),
  )
  if (!review) throw new Error('a diagnostic expected')
  return review
}

const ROLES = ['region', 'gameplay', 'selection', 'grouping', 'pricing', 'command'] as const

const BEFORE = '乙：01各5\n甲：'

const wordsOf = (words: string): readonly string[] => words.split(' ').filter((word) => word !== '')

/** One play that comes into question, and why it cannot be. */
export const playBlockedBy = (value: string, ...blockedBy: readonly string[]) => ({
  candidateInterpretations: [
    { role: 'gameplay', value, missingEvidence: [], blockedBy, evidenceTokenIds: [] },
  ] as const,
})

/** What a check finds: the words in question and the text of the question, or its code where it brings none. */
export const asked = (check: ReviewCheck, review: ClauseReview): string =>
  questions(review, check(review, { independent: [], structural: [] }))

const questions = ({ sourceText }: ClauseReview, issues: readonly AtomicReviewIssue[]): string =>
  issues
    .map(
      ({ sourceStart, sourceEnd, prompt, reasonCode }) =>
        `〈${sourceText.slice(sourceStart, sourceEnd)}〉${prompt ?? reasonCode}`,
    )
    .join(' ')
