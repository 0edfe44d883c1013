/**
 * The text without what a copied chat only repeats: the sheets that the app itself wrote for it, from 申报人: to 最终盈亏:, and
 * 「小凤：收到」 with its line of dashes above the answer. Whoever quotes an order may mean it. A word of receipt keeps the sender of a
 * sheet from speaking with the next one.
 */
export const withoutRepeatedTexts = (text: string): string =>
  text.replace(SHEET, received).replace(PAYOUT, received).replace(QUOTE, blanks)

const received = (sheet: string): string => `收到${blanks(sheet.slice(2))}`

const blanks = (text: string): string => text.replace(/./g, ' ')

const SHEET = /申报人[:：].*\r?\n订单金额明细[:：](?:.*\r?\n){1,100}?最终盈亏[:：].*/gu
/** A line of a sheet alone: 平特:50+50=100×2=200 */
const PAYOUT = /(?<=^|\n)[^\d\n:：]{2,8}[:：][\d.+]{1,200}=[\d.]{1,12}×[\d.]{1,12}=[\d.]{1,12}(?=\s*(?:\n|$))/gu
const QUOTE = /(?<=^|\n)「[^」\d]{1,300}」\s*\n[\s-]{9,}(?=\n)/gu
