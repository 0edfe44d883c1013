import { hasKnowledge, type SemanticEvidence } from '../../../evidence/evidence-token'
import type { ClauseMessage } from '../../clause-message'
import { namedTokens, type SemanticClause } from '../../clause-scope'

/** Whether an order can be meant in another way than it was read. */
export type Doubt = (message: ClauseMessage, clause: ClauseTokens) => boolean

/** The tokens of a clause, looked up once for all doubts about it. */
export interface ClauseTokens {
  readonly gameplays: readonly SemanticEvidence[]
  readonly selections: readonly SemanticEvidence[]
  readonly markers: readonly SemanticEvidence[]
  readonly amounts: readonly SemanticEvidence[]
  /** 复式 */
  readonly modes: readonly SemanticEvidence[]
}

export function tokensOfClause({ tokens }: ClauseMessage, clause: SemanticClause): ClauseTokens {
  const evidence = namedTokens(tokens, clause.evidenceTokenIds)
  return {
    gameplays: namedTokens(tokens, clause.gameplayTokenIds),
    selections: namedTokens(tokens, clause.selectionTokenIds),
    markers: evidence.filter(({ kind }) => kind === '介词'),
    amounts: evidence.filter(({ kind }) => kind === '金额'),
    modes: evidence.filter((token) => hasKnowledge(token, 'grouping.system-combination')),
  }
}

/** 5, 10, 50: an amount that one stakes, written without a leading 0. */
export const isLikeStake = ({ raw }: SemanticEvidence): boolean => /^[1-9]\d*$/.test(raw) && Number(raw) % 5 === 0
