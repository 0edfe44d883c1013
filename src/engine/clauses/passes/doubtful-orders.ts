import type { ModelPass } from '../clause-message'
import { withPriceDoubts } from '../clause-scope'
import {
  holdsBarePrice,
  holdsMarkerBeforeSign,
  holdsNumberAbove,
  holdsNumberBehindSign,
  holdsPackagePricedEach,
  holdsPackageWithMarker,
  holdsSignOfNumbers,
  holdsSignSaidTwice,
  takesPriceOfOther,
} from './doubts/bare-prices'
import {
  holdsCountLikeNumber,
  holdsCountOfGroups,
  holdsGroupsWithoutPlay,
  holdsMoreBets,
  holdsOtherCounts,
  holdsSumInList,
  holdsWrongCount,
} from './doubts/counts-and-totals'
import { type Doubt, tokensOfClause } from './doubts/doubt'
import {
  holdsBrokenNumber,
  holdsListAbovePair,
  holdsNumberAsPrice,
  holdsNumberBehindLabel,
  holdsNumberGluedInPair,
  holdsNumberInWord,
  holdsOneBehindList,
  holdsPairBesideTitle,
  holdsPairLikeList,
  isPricedByPair,
} from './doubts/number-pairs'
import {
  holdsDottedPrice,
  holdsNumberGluedToPrice,
  holdsNumberInPrice,
  holdsNumberLikeFraction,
  holdsOddAmount,
  holdsPairBehindMarker,
  holdsPriceBeforeRegion,
  holdsWordInPrice,
} from './doubts/price-bounds'
import {
  holdsLeadingPrice,
  holdsNumberBehindAll,
  holdsNumberBought,
  holdsNumberLikePrice,
  holdsNumeralBeforeNumber,
  holdsPairsInRow,
  holdsPricedList,
  holdsPriceLikeTails,
  holdsTailLikeNumber,
  namesLikelyStake,
} from './doubts/prices-in-lists'
import { holdsBound, holdsNumberSpokenOf, holdsTimeBeforeText, holdsTimeOfDay } from './doubts/times-and-words'
import {
  holdsChainOfGroups,
  holdsCountLikePlay,
  holdsGroupsBelowPlay,
  holdsLabelBelowPlay,
  holdsListBeforeTitled,
  holdsNumbersBelowPlay,
  holdsPoolsInRow,
  holdsSignsBelowPlay,
  holdsTitleBehindOthers,
  holdsTitleBetweenLists,
  holdsTitleInList,
} from './doubts/titles-and-groups'

/** 16-5 above 48-30元: two numbers of one list, or 16 for 5? What can be meant in two ways is asked about. */
export const askAboutDoubtfulOrders: ModelPass = (message, model) => {
  const doubtful = model.clauses.filter((clause) => {
    const named = clause.relationsLinked && tokensOfClause(message, model, clause)
    return named && DOUBTS.some((isDoubtful) => isDoubtful(message, named))
  })
  if (doubtful.length === 0) return model

  return withPriceDoubts(model, doubtful)
}

/** Why an order may mean something else. Those that many orders cannot raise stand behind a question of their own. */
const DOUBTS: readonly Doubt[] = [
  // 特码红波100: for the bet as a whole, or for each of its numbers?
  holdsBarePrice,
  holdsPackagePricedEach,
  holdsPackageWithMarker,
  holdsMarkerBeforeSign,
  holdsSignSaidTwice,
  holdsSignOfNumbers,
  holdsNumberBehindSign,
  holdsNumberAbove,
  holdsCountLikePlay,

  // 12各1001: where does the price begin and end, and which list is it for?
  where(holdsOddAmount, holdsDottedPrice, holdsNumberInPrice, holdsNumberGluedToPrice, holdsNumberLikeFraction),
  holdsWordInPrice,
  holdsPriceBeforeRegion,
  holdsPairBehindMarker,
  takesPriceOfOther,

  // 01.02.03-5 above 08各20: is the 5 a number of the list, or the price of the others?
  holdsPairsInRow,
  holdsNumberBought,
  where(namesLikelyStake, holdsPricedList, holdsNumberLikePrice, holdsLeadingPrice, holdsNumberBehindAll),
  holdsListAbovePair,
  holdsNumberAsPrice,
  where(isPricedByPair, holdsPairLikeList, holdsNumberGluedInPair, holdsPairBesideTitle),
  holdsNumberBehindLabel,
  holdsNumberInWord,
  holdsBrokenNumber,
  holdsOneBehindList,
  holdsNumeralBeforeNumber,
  holdsPriceLikeTails,
  holdsTailLikeNumber,

  // 3个30元: is the 3 played, or does it count the others?
  holdsCountLikeNumber,
  holdsWrongCount,
  holdsGroupsWithoutPlay,
  holdsMoreBets,
  holdsCountOfGroups,
  holdsOtherCounts,
  holdsSumInList,

  // 马10，虎平特10: which of them does the title rule?
  holdsSignsBelowPlay,
  holdsNumbersBelowPlay,
  holdsGroupsBelowPlay,
  holdsChainOfGroups,
  holdsPoolsInRow,
  holdsTitleInList,
  holdsTitleBehindOthers,
  holdsTitleBetweenLists,
  holdsListBeforeTitled,
  holdsLabelBelowPlay,

  // 20:15, 12号开奖: a time, a date, or a number that somebody only speaks of?
  holdsTimeOfDay,
  holdsTimeBeforeText,
  holdsNumberSpokenOf,
  holdsBound,
]

/** Doubts that can arise only where the first holds. */
function where(mayArise: Doubt, ...doubts: readonly Doubt[]): Doubt {
  return (message, clause) => mayArise(message, clause) && doubts.some((isDoubtful) => isDoubtful(message, clause))
}
