import {
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { executableCapability } from '../../../gameplay/gameplay-capabilities'
import { mapped, sole } from '../../../language/lists'
import { oncePer } from '../../../language/once-per'
import { textsBetween } from '../../facts/clause-tokens'
import { type Doubt, isLikeStake, where } from './doubt'

// Whether a number that was read as part of a list is the price of what stands before or behind it.

/** 01.02.10: the 10 may be a price. */
const namesLikelyStake: Doubt = (_message, { selections }) => {
  return selections.length > 1 && selections.some(mayBeStake)
}

/** 33 20，44 50: is the 20 played, or the price of the 33? */
const holdsPairsInRow: Doubt = ({ sourceText }, { selections, amounts }) =>
  PAIRS_IN_ROW.test(sourceText.slice(selections[0]?.start, amounts.at(-1)?.end))

const PAIRS_IN_ROW = /^(?:\d\d [1-4][05][，,；;。] ?)+\d\d[ =]\d+$/

/** 肉价28，买17: nobody stakes 17. */
const holdsNumberBought: Doubt = ({ sourceText }, { selections, amounts }) =>
  NUMBER_BOUGHT.test(sourceText.slice(selections[0]?.start, amounts.at(-1)?.end))

const NUMBER_BOUGHT = /^\d\d(?:[，,] ?我?|我)买[1-4][1-46-9]$/

/** 三中三复式01.02.03.04 10，05.06各5: dots join the numbers, and a blank parts the 10 from them. */
const holdsNumberLikePrice: Doubt = ({ sourceText }, { selections }) => {
  const between = textsBetween(sourceText, selections)
  const gap = between.findIndex((text) => !JOINT.test(text))
  const number = selections[gap + 1]
  if (gap < 1 || !number || !isLikeStake(number)) return false
  return BLANKS.test(between[gap] ?? '') && PARTED.test(sourceText.slice(number.end))
}

const BLANKS = /^[^\S\r\n]+$/
const JOINT = /^\s*[-.．、]\s*$/
/** In 01.02.03 10 各5 the 10 goes on with the list. */
const PARTED = /^(?!\s*[各每一=])[\s，,。；;]/

/** 01.02.03-5 above 08各20, 01.02.03.20=60: four numbers of the list, or three for 5 or 20 each? Their own signs are the dots. */
const holdsPricedList: Doubt = ({ sourceText, tokens }, { gameplays, selections, markers, amounts: [sum] }) => {
  // 二中二 01-10 above 02-20各5 is a whole group, and none without its 10.
  if (executableCapability(sole(gameplays)?.normalized)?.grouping.fixedGroupSize === selections.length) return false
  const others = selections.length - 1
  const isSum = others > 1 && Number(selections.at(-1)?.normalized) * others === Number(sum?.normalized)
  if (isSum && markers.at(-1)?.raw === '=') return true

  const signs = mapped(selections, ({ start, line }, place) => {
    const previous = selections[place - 1]
    return previous?.line === line ? sourceText.slice(previous.end, start).trim() : undefined
  })
  // The 20 of 10-20 11-30. But 17-35-26 is a list.
  const endsPair = (sign = '', place: number): boolean =>
    STAKE_SIGN.test(sign) && sign !== signs[place - 1] && sign !== signs[place + 1]
  // 05-17 28-30各5: nobody stakes 17.
  const partNumbers = new Set(
    selections.flatMap((number, place) => (endsPair(signs[place], place) && !mayBeStake(number) ? signs[place] : [])),
  )
  const isOddDigit = selections.filter(isDigit).length === 1 && writesZeros(tokens)
  return selections.some((number, place) => {
    const sign = signs[place]
    if (sign === undefined || isPricedRightBehind(tokens, number)) return false
    if (isOddDigit && isDigit(number) && signs[place + 1] === undefined) return true
    const [before, behind] = [signs[place - 1], signs[place + 1]]
    // 01.02.03/10.11.12各5: the list goes on behind the 10.
    const partsLists = before === behind && /^[^\s,，]$/.test(behind ?? '')
    return endsPair(sign, place) && !partNumbers.has(sign) && !partsLists && mayBeStake(number)
  })
}

/** Whoever writes 01 writes 05 too. */
const writesZeros = oncePer((tokens: Tokens): boolean =>
  tokens.some(({ kind, raw }) => kind === '号码' && raw.startsWith('0')),
)

const isPricedRightBehind = (tokens: Tokens, { end }: SemanticEvidence): boolean =>
  PRICE_KINDS.has(tokenIndex(tokens).after(end, ...SELECTION_KINDS, '玩法', '介词', '金额')?.kind)

const PRICE_KINDS: ReadonlySet<SemanticEvidenceKind | undefined> = new Set(['介词', '金额'])

const STAKE_SIGN = /^(?:[-－—–~～]{1,2}|[/:：=＝+＋*×xX#＃])$/

/** 各10 01.02各20 03.04, 各10，01.02各20: a number played, or the price of the list behind it? */
export const holdsLeadingPrice: Doubt = ({ sourceText, tokens }, { selections }) => {
  const [first, second, third] = selections
  if (!first || !second || !mayBeStake(first)) return false

  const joint = sourceText.slice(first.end, second.start).trim()
  const isApart = joint === '' || (third !== undefined && joint !== sourceText.slice(second.end, third.start).trim())
  return (
    isApart &&
    tokenIndex(tokens)
      .endingAt(first.start)
      .some(({ raw }) => /^[各每]/u.test(raw))
  )
}

/** 34 26，都20 22各10: the price of the numbers before it, or one more number? */
export const holdsNumberBehindAll: Doubt = ({ sourceText }, { selections }) =>
  selections.some(
    (number, place) =>
      place > 0 &&
      mayBeStake(number) &&
      /(?:[都均]|统统|一律)是?\s?$/u.test(sourceText.slice(number.start - 4, number.start)),
  )

/** 五、七每10: a price in front touches its list or has a word, so the 五 is a number too. In 三十 01.02 it is the price. */
export const holdsNumeralBeforeNumber: Doubt = ({ sourceText }, { selections: [first], markers, prices }) => {
  const isApart = ({ raw, end }: SemanticEvidence): boolean =>
    !/\d/.test(raw) && /^\s*[^\s元块米]/u.test(sourceText.slice(end, first?.start))
  return (
    markers.length === 0 && first?.kind === '号码' && prices.some((price) => price.end <= first.start && isApart(price))
  )
}

/** 平特尾6 40，2尾各15, 平尾8 18各50: the tails 4 and 0, or the price of the 6, or a number? */
const holdsPriceLikeTails: Doubt = ({ sourceText }, { selections }) => {
  return selections.some(
    ({ kind, end }) => kind === '尾数' && TAIL_AND_NUMBER.test(sourceText.slice(Math.max(0, end - 6), end)),
  )
}

const TAIL_AND_NUMBER = /(?:^|\D)\d[ \u3000]+[1-9]\d$/

/** 平尾 above 8=50 18=50: the tail 8, or a number priced like the 18? */
const holdsTailLikeNumber: Doubt = (
  { sourceText, tokens },
  { selections: [tail], markers: [marker], amounts: [price] },
) => {
  if (tail?.kind !== '尾数' || !marker || !price || sourceText.slice(tail.start, price.start).includes('尾'))
    return false

  const index = tokenIndex(tokens)
  return index
    .ofKind('号码')
    .some(
      ({ raw, start, end }) =>
        start > price.end &&
        /^[1-4]\d$/.test(raw) &&
        index.before(start, '玩法', '金额', ...SELECTION_KINDS)?.kind === '金额' &&
        index.startingAt(end).some((other) => other.raw === marker.raw),
    )
}

const isDigit = ({ raw }: SemanticEvidence): boolean => /^[1-9]$/.test(raw)

/** 3, 10: written like a price. */
const mayBeStake = (selection: SemanticEvidence): boolean => isDigit(selection) || isLikeStake(selection)

export const LIST_DOUBTS: readonly Doubt[] = [
  holdsPairsInRow,
  holdsNumberBought,
  where(namesLikelyStake, holdsPricedList, holdsNumberLikePrice, holdsLeadingPrice, holdsNumberBehindAll),
  holdsNumeralBeforeNumber,
  holdsPriceLikeTails,
  holdsTailLikeNumber,
]
