import { decimalDigits, hanNumeralValue } from './han-numerals'

/**
 * 零三十三二十三 is 03 13 23: nothing parts the numbers, so they are cut where only one cut gives different ones. 二十三十六 may be
 * 20 36 or 23 16, and 三十三十 30 twice or 33 10. A run may close with its stake: 零七十七五十.
 */
export function onlyCut(run: string, isStake?: (numeral: string) => boolean): readonly string[] | undefined {
  const cuts: (readonly string[])[][] = [[[]]]
  for (let end = 1; end <= run.length; end++) {
    const closes = end === run.length ? isStake : undefined
    const starts = Array.from({ length: Math.min(end, LONGEST_NUMERAL) }, (_, length) => end - length - 1)
    const cutsHere = starts.flatMap((start) => {
      const numeral = run.slice(start, end)
      const before = cuts[start] ?? []
      const fitting = closes
        ? before.filter(() => closes(numeral))
        : before.filter((cut) => isNumber(numeral) && (!cut.includes(numeral) || /^.十$/u.test(numeral)))
      return fitting.map((cut) => [...cut, numeral])
    })
    if (cutsHere.length > MOST_CUTS) return undefined
    cuts.push(cutsHere)
  }
  const [only, ...others] = cuts.at(-1) ?? []
  return others.length === 0 ? only : undefined
}

const isNumber = (numeral: string): boolean =>
  /^(?:[零〇][一二三四五六七八九]|[二三四]?十[一二三四五六七八九]?)$/u.test(numeral)
/** 一百二十五 */
const LONGEST_NUMERAL = 5
const MOST_CUTS = 50

/** The numerals in digits, with a blank between two that touch and in as many characters as before; nothing where there is no room. */
export function digitsApart(numerals: readonly string[]): string | undefined {
  const written = numerals.reduce((before, numeral) => {
    // The 10 is longer than 十, which may also be a sign between two numbers.
    if (numeral === '十') return `${before}拾`
    if (!/^[零〇一二三四五六七八九十]+$/u.test(numeral)) return before + numeral
    const digits = decimalDigits(numeral) ?? String(hanNumeralValue(numeral))
    if (!/\d$/u.test(before)) return before + digits.padEnd(numeral.length)
    // 零五十六 as 5 16
    return /0\d$/u.test(before)
      ? `${before.slice(0, -2)}${before.slice(-1)} ${digits.padEnd(numeral.length)}`
      : `${before} ${String(Number(digits)).padStart(numeral.length - 1)}`
  }, '')
  const isApart = written.length === numerals.join('').length && !/\d拾|拾\d/u.test(written)
  return isApart ? written : undefined
}
