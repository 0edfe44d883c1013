/**
 * The text with a word of receipt for each sheet that the app itself wrote for the chat, from 申报人: to 最终盈亏:. With the next copy of
 * the chat it comes back, and 平特:50=50×2=100 is no order.
 */
export const withoutSettlementSheets = (text: string): string =>
  text.replace(SHEET, (sheet) => `收到${sheet.slice(2).replace(/./g, ' ')}`)

const SHEET = /申报人[:：].*\r?\n订单金额明细[:：](?:.*\r?\n){1,100}?最终盈亏[:：].*/gu
