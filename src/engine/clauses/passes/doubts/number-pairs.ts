import {
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type Tokens,
} from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { placesIn } from '../../../language/late-pattern'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import type { ClauseMessage } from '../../clause-message'
import { type Doubt, where } from './doubt'

// 48-30, 01/20: a number with its price, or two numbers?

const isPricedByPair: Doubt = (_message, { markers }) => {
  return markers.some(isPairConnector)
}

/** The - of 48-30元 */
export const isPairConnector = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'structure.number-amount-pair') && /^\s*[^\p{L}\s]+\s*$/u.test(token.raw)

/** 各20 above 47-11-08 and 09-26: 09 for 26, or two more numbers, joined like those above? */
export const holdsPairLikeList: Doubt = ({ sourceText, tokens }, { markers }) =>
  markers.some((marker) => isPairConnector(marker) && joinsListAbove(marker, sourceText, tokens))

/** The - of 09-26 below 47-11-08, and of 22-15 below 各10 or 各10：47 */
function joinsListAbove({ raw, start, line }: SemanticEvidence, sourceText: string, tokens: Tokens): boolean {
  const index = tokenIndex(tokens)
  const [number] = index.endingAt(start)
  if (!number || !(Number(index.after(start, '金额')?.raw) <= 49)) return false

  const last = index.before(number.start, '玩法', '金额', ...SELECTION_KINDS)
  const previous = last && index.before(last.start, '玩法', '金额', ...SELECTION_KINDS)
  if (last?.kind === '号码' && previous?.kind === '号码') {
    return last.line < line && sourceText.slice(previous.end, last.start) === raw
  }
  const price = tokenIndex(unpairedAmounts(tokens)).before(number.start)
  const before = price && index.before(price.start, '金额', ...SELECTION_KINDS)
  return raw === '-' && price !== undefined && price.line < line && (before === undefined || before.kind === '金额')
}

const unpairedAmounts = oncePer((tokens: Tokens): Tokens => {
  const index = tokenIndex(tokens)
  return index.ofKind('金额').filter((amount) => !index.endingAt(amount.start).some(isPairConnector))
})

/** 09 10 12 above 07=20: the price of them all, or of the 07? */
const holdsListAbovePair: Doubt = (_message, { markers, selections }) =>
  markers.some(({ raw, start }) => {
    const place = selections.findIndex(({ end }) => end === start)
    const [above, number] = [selections[place - 1], selections[place]]
    return !/\p{L}/u.test(raw) && above !== undefined && number !== undefined && above.line < number.line
  })

/** 40/46100, 21-2550元: 46100 for 40, or 100 for 40 and 46? */
const holdsNumberGluedInPair: Doubt = ({ sourceText }, { amounts }) => {
  return amounts.some(({ start, end }) => GLUED_NUMBER.test(sourceText.slice(Math.max(0, start - 9), end)))
}

const GLUED_NUMBER = /\d\s?[-－—/.,，、]\s?(?:0[1-9]|[1-4]\d)[1-9](?:[05]|\d?00)$/

/** 20-29, 17/28, 10～20, 05 17 above 29, 05 17支10: nobody stakes 29, and ～ joins the ends of a range. */
const holdsNumberAsPrice: Doubt = ({ sourceText }, { selections, amounts }) =>
  amounts.some(({ end }) =>
    NUMBER_AS_PRICE.test(sourceText.slice(Math.max(0, (selections.at(-1)?.end ?? 0) - 1), end + 1)),
  )

const NUMBER_AS_PRICE = /^\d(?:\s?[~～]\s?[1-4]\d|\s*[-－—–/]?\s*[1-4][1-46-9])[^\d元块米文]?$/u

/** tm05 17各10, 3ab 05 17各10: the 05 is one of them, and cannot be read. */
export const holdsNumberInWord: Doubt = ({ sourceText }, { selections: [first] }) => {
  return first !== undefined && NUMBER_IN_WORD.test(sourceText.slice(Math.max(0, first.start - 9), first.start))
}

const NUMBER_IN_WORD = /(?:(?<![a-z\d])|(?<=(?<!\d)\d)(?!x))[a-z]{1,3} ?(?:0\d|[1-4]\d)[ \t.,，、]{1,3}$/iu

/**
 * 05 17 2q各10, 05 一7各10: a slip of the finger may have taken a digit. Whoever writes 05 writes 03 too, so in 05 17 29 3 3 41 a
 * blank may have slipped into 33.
 */
export const holdsBrokenNumber: Doubt = ({ sourceText }, { selections }) => {
  const first = selections.find(({ kind }) => kind === '号码')
  if (!first) return false
  const last = selections.at(-1)
  const list = sourceText.slice(Math.max(0, first.start - 2), (last?.end ?? 0) + 1)
  return DIGIT_MISTYPED.test(list) || BLANK_IN_NUMBER.test(list)
}

const DIGIT_MISTYPED = /(?<=^|[\s.,，、])(?:\d(?![hilo])[a-z](?=[\s.,，、]|$)|[一二三四]\d(?!\d))/iu
const BLANK_IN_NUMBER = /^\D{0,2}(?=.*(?<!\d)0\d)(?=(?:\d\d?\D+){4})(?:\d\d {1,3})*[1-4] \d(?!\d)(?: {1,3}\d\d)*\D?$/u

/** 05号17 29各10, 13号 20 35号 21号各10: does one stake 17 or 20, or are they numbers like the others? 05号20 is priced. */
export const holdsNumberBehindLabel: Doubt = ({ sourceText, tokens }, { amounts }) => {
  return amounts.some(
    ({ start, end }) =>
      NUMBER_BEHIND_LABEL.test(sourceText.slice(start - 2, end + 1)) &&
      tokenIndex(tokens).after(end, '单位', '金额', ...SELECTION_KINDS)?.kind === '号码' &&
      !PRICED_ALIKE.test(sourceText.slice(end, end + 16)),
  )
}

const NUMBER_BEHIND_LABEL = /号(?:[^\S\r\n]?[1-4][1-46-9](?!\d)|[^\S\r\n][1-4][05][^\S\r\n])/u

/** 13号 12 35号 10: each has its own. */
const PRICED_ALIKE = /^[\s,，]+\d\d?号\s?\d+(?!\d|\s?[号各每])/u

/** 05 17 一各10, 三、一每个10: does 一 lead to the price, or is it the number 01? In 12，一各5 it does. */
export const holdsOneBehindList: Doubt = ({ sourceText }, { selections }) => {
  const end = selections.at(-1)?.end ?? 0
  const oneBehindList = selections.length > 1 ? /^[\s,，.、]{1,3}一\s?[各每]/u : /^[\s、]{1,3}一\s?[各每]/u
  return oneBehindList.test(sourceText.slice(end, end + 6))
}

/** 17-48 above 二中二50元, 特串各5 above 11/31，21/25: 17 for 48, or the groups of the play? */
export const holdsPairBesideTitle: Doubt = (message, { gameplays, selections }) => {
  const [number] = selections
  if (gameplays.length > 0 || !number || selections.length > 1) return false
  return pairsBesideTitles(message).some(({ start, end }) => start <= number.start && number.end <= end)
}

const pairsBesideTitles = oncePer(({ sourceText, tokens }: ClauseMessage): readonly SourceRange[] => {
  const index = tokenIndex(tokens)
  const titles = index.ofKind('玩法').filter(({ normalized }) => {
    const capability = executableCapability(normalized)
    return capability?.family === 'number-combination' && capability.grouping.fixedGroupSize === 2
  })
  if (titles.length === 0) return []

  return placesIn(sourceText, PAIRS).filter(({ start, end }) => {
    const above = index.before(start, '玩法', ...SELECTION_KINDS)
    const below = index.after(end, '玩法', '金额', ...SELECTION_KINDS)
    const next = below && index.after(below.end, '介词', '金额', ...SELECTION_KINDS)
    // 二中二05.06 has numbers of its own.
    const closesList = next !== undefined && (!isSelectionToken(next) || Number(next.raw) > 49)
    return titles.some((title) => title === above || (title === below && closesList))
  })
})

const PAIRS = /(?<!\d)\d{1,2}([-－—/+*])\d{1,2}(?!\d)(?:[\s,，、;；。]+\d{1,2}\1\d{1,2}(?!\d))*/gu

export const PAIR_DOUBTS: readonly Doubt[] = [
  holdsListAbovePair,
  holdsNumberAsPrice,
  where(isPricedByPair, holdsPairLikeList, holdsNumberGluedInPair, holdsPairBesideTitle),
  holdsNumberBehindLabel,
  holdsNumberInWord,
  holdsBrokenNumber,
  holdsOneBehindList,
]
