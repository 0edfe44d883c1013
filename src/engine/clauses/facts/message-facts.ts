// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import { oncePer } from '../../language/once-per'
import type { ClauseMessage } from '../clause-message'

/** Each of these is worked out once for a message; lists keep its order. */
export const selectionTokens = oncePer((message: ClauseMessage): readonly SemanticEvidence[] => [])

export const gameplayTokens = oncePer((message: ClauseMessage): readonly SemanticEvidence[] => [])

/** The play of the message, when it names exactly one. */
export const onlyGameplay = oncePer((message: ClauseMessage): SemanticEvidence | undefined => undefined)

/** Amounts of any value. */
export const amountTokens = oncePer((message: ClauseMessage): readonly SemanticEvidence[] => [])

/** Amounts above nothing. */
export const positiveAmounts = oncePer((message: ClauseMessage): readonly SemanticEvidence[] => [])

/** Cancels, negations and queries, then modifiers that nobody could read. */
export const controlTokens = oncePer((message: ClauseMessage): readonly SemanticEvidence[] => [])
