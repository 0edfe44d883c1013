import type { SemanticEvidence, Tokens } from '../../../evidence/evidence-token'
import { isSystemMark } from '../../../evidence/token-questions'
import type { ClauseMessage } from '../../clause-message'
import { namedTokens, pricesOf, type SemanticClause, type SemanticClauseScope } from '../../clause-scope'

/** Whether an order can be meant in another way than it was read. */
export type Doubt = (message: ClauseMessage, clause: ClauseTokens) => boolean

/** Doubts that can arise only where the first holds, which many orders cannot raise. */
export function where(mayArise: Doubt, ...doubts: readonly Doubt[]): Doubt {
  return (message, clause) => mayArise(message, clause) && doubts.some((isDoubtful) => isDoubtful(message, clause))
}

/** The tokens of a clause, looked up once for all doubts about it. */
export interface ClauseTokens {
  readonly clause: SemanticClause
  readonly gameplays: Tokens
  readonly selections: Tokens
  readonly markers: Tokens
  readonly amounts: Tokens
  /** The amounts that price it by itself and not in groups. The 20 of 红单20 is still a number. */
  readonly prices: Tokens
  /** 复式 */
  readonly modes: Tokens
}

export function tokensOfClause(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  clause: SemanticClause,
): ClauseTokens {
  const evidence = namedTokens(tokens, clause.evidenceTokenIds)
  return {
    clause,
    gameplays: namedTokens(tokens, clause.gameplayTokenIds),
    selections: namedTokens(tokens, clause.selectionTokenIds),
    markers: evidence.filter(({ kind }) => kind === '介词'),
    amounts: evidence.filter(({ kind }) => kind === '金额'),
    prices: namedTokens(
      tokens,
      pricesOf(model, clause).flatMap((price) => (price.basis === 'per-source-group' ? [] : price.amountSourceTokenId)),
    ),
    modes: evidence.filter(isSystemMark),
  }
}

/** 5, 10, 50: an amount that one stakes, written without a leading 0. */
export const isLikeStake = ({ raw }: SemanticEvidence): boolean => /^[1-9]\d*$/.test(raw) && Number(raw) % 5 === 0
