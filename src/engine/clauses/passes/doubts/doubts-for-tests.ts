import { clausesOf } from '../clauses-for-tests'
import { type Doubt, tokensOfClause } from './doubt'

export const EACH = '介词〈各〉 金额〈20〉'

/** Which clauses are doubtful, in their order. */
export const doubts = (isDoubtful: Doubt, ...notes: readonly string[]): readonly boolean[] => {
  const { message, model } = clausesOf(...notes)
  return model.clauses.map((clause) => isDoubtful(message, tokensOfClause(message, model, clause)))
}
