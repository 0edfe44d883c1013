import type { ModelPass } from '../clause-message'
import { amountIdsOf, createPriceDoubt, withIssues } from '../clause-scope'
import {
  holdsCountLikeNumber,
  holdsCountOfGroups,
  holdsLineNumber,
  holdsMoreThanCounted,
  holdsRestOfTotal,
} from './doubts/counts-and-totals'
import { type Doubt, tokensOfClause } from './doubts/doubt'
import {
  holdsLineLikePair,
  holdsLineLikePricedList,
  holdsPairBesideTitle,
  holdsPairsInList,
  holdsPartOfGroup,
  isPricedByPair,
} from './doubts/number-pairs'
import {
  holdsAnnouncedPrice,
  holdsDottedPrice,
  holdsNumberGluedToPrice,
  holdsNumberInPrice,
  holdsNumberLikeFraction,
  holdsOddAmount,
  holdsPriceBeforeRegion,
  holdsPriceBelowMarker,
  holdsRestOfList,
} from './doubts/price-bounds'
import {
  holdsLeadingPrice,
  holdsNumberInTwoForms,
  holdsNumberLikePrice,
  holdsPairLine,
  holdsPricedList,
  holdsPriceLikeTails,
  holdsPriceOfOther,
  holdsSpacedPairLine,
  namesLikelyStake,
} from './doubts/prices-in-lists'
import { holdsDateAbove, holdsNumberSpokenOf, holdsTimeBeforeText, holdsTimeOfDay } from './doubts/times-and-words'
import {
  holdsCountLikePlay,
  holdsGroupOfTitleAbove,
  holdsPartOfPool,
  holdsRegionInList,
  holdsStakeBehindTitle,
} from './doubts/titles-and-groups'

/** 16-5 above 48-30元: two numbers of one list, or 16 for 5? What can be meant in two ways is asked about. */
export const askAboutDoubtfulOrders: ModelPass = (message, model) => {
  const doubtful = model.clauses.filter((clause) => {
    const named = clause.relationsLinked && tokensOfClause(message, clause)
    return named && DOUBTS.some((isDoubtful) => isDoubtful(message, named))
  })
  if (doubtful.length === 0) return model

  // What shares its price with such a list is as doubtful.
  const amounts = new Set(doubtful.flatMap((clause) => amountIdsOf(model, clause)))
  const issues = model.clauses
    .filter((clause) => clause.relationsLinked && amountIdsOf(model, clause).some((id) => amounts.has(id)))
    .map((clause) => createPriceDoubt(clause))
  return withIssues(model, issues)
}

/** Why an order may mean something else. Those that many orders cannot raise stand behind a question of their own. */
const DOUBTS: readonly Doubt[] = [
  // 12各1001: where does the price begin and end, and which list is it for?
  where(holdsOddAmount, holdsDottedPrice, holdsNumberInPrice, holdsNumberGluedToPrice, holdsNumberLikeFraction),
  holdsPriceBelowMarker,
  holdsPriceBeforeRegion,
  holdsAnnouncedPrice,
  holdsRestOfList,

  // 01.02.03-5 above 08各20: is the 5 a number of the list, or the price of the others?
  where(
    namesLikelyStake,
    holdsNumberInTwoForms,
    holdsPairLine,
    holdsSpacedPairLine,
    holdsPricedList,
    holdsPriceOfOther,
    holdsNumberLikePrice,
    holdsLeadingPrice,
  ),
  holdsPriceLikeTails,

  // 48-30: a number with its price, or two numbers?
  where(isPricedByPair, holdsPairsInList, holdsPartOfGroup, holdsPairBesideTitle, holdsLineLikePricedList),
  holdsLineLikePair,

  // 3个30元: is the 3 played, or does it count the others?
  holdsLineNumber,
  holdsCountLikeNumber,
  holdsMoreThanCounted,
  holdsCountOfGroups,
  holdsRestOfTotal,

  // 三连尾1.3.5尾各10, then 2.4.6尾各20: does the title rule both?
  holdsGroupOfTitleAbove,
  holdsPartOfPool,
  holdsStakeBehindTitle,
  holdsCountLikePlay,
  holdsRegionInList,

  // 20:15, 12号开奖: a time, a date, or a number that somebody only speaks of?
  holdsTimeOfDay,
  holdsTimeBeforeText,
  holdsDateAbove,
  holdsNumberSpokenOf,
]

/** Doubts that can arise only where the first holds. */
function where(mayArise: Doubt, ...doubts: readonly Doubt[]): Doubt {
  return (message, clause) => mayArise(message, clause) && doubts.some((isDoubtful) => isDoubtful(message, clause))
}
