import type { ModelPass } from '../clause-message'
import { withPriceDoubts } from '../clause-scope'
import { PRICE_DOUBTS } from './doubts/bare-prices'
import { COUNT_DOUBTS } from './doubts/counts-and-totals'
import { type Doubt, tokensOfClause } from './doubts/doubt'
import { PAIR_DOUBTS } from './doubts/number-pairs'
import { BOUND_DOUBTS } from './doubts/price-bounds'
import { LIST_DOUBTS } from './doubts/prices-in-lists'
import { WORD_DOUBTS } from './doubts/times-and-words'
import { TITLE_DOUBTS } from './doubts/titles-and-groups'

/** 16-5 above 48-30元: two numbers of one list, or 16 for 5? What can be meant in two ways is asked about. */
export const askAboutDoubtfulOrders: ModelPass = (message, model) => {
  const doubtful = model.clauses.filter((clause) => {
    const named = clause.relationsLinked && tokensOfClause(message, model, clause)
    return named && DOUBTS.some((isDoubtful) => isDoubtful(message, named))
  })
  if (doubtful.length === 0) return model

  return withPriceDoubts(model, doubtful)
}

/** Why an order may mean something else. */
const DOUBTS: readonly Doubt[] = [
  ...PRICE_DOUBTS,
  ...BOUND_DOUBTS,
  ...PAIR_DOUBTS,
  ...LIST_DOUBTS,
  ...COUNT_DOUBTS,
  ...TITLE_DOUBTS,
  ...WORD_DOUBTS,
]
