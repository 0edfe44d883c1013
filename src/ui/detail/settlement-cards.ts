/*
 * Draws settlement sheets as cards of small boxes, and supplies the water and result lines that
 * the regular sheets use too. The layout is worked out first from the pane's width and the font
 * scale; each card then fits its winning texts to the box width and spreads the boxes over
 * balanced columns. Open water is looked up in the projection by a key of mode, person and odds,
 * so drawing changes no state and taps go out through the screen's handlers.
 */
import { html, nothing, type TemplateResult } from 'lit-html'
import { gameplayNameLabel } from '../../ledger/engine-access/engine'
import { amountText } from '../../ledger/facts/amounts'
import { columns } from '../../ledger/settlement/balanced-columns'
import {
  type FormGroup,
  type FormLine,
  project,
  resultText,
  type SheetLine,
  waterBreakdownLines,
  winningLines,
} from '../../ledger/settlement/settlement-form'
import { breakable } from '../controls/line-breaks'
import { pageElement } from '../shell/page-state'
import { type DetailScreen, fontScale, type SettlementDisplay, type SettlementRow } from './detail-state'

/** How many boxes stand side by side, and how their text is measured. */
interface FormLayout {
  readonly columnCount: number
  readonly boxWidth: number
  readonly fontSize: number
  measure(text: string): number
}

export function formSettlementLayout(): FormLayout {
  const scale = fontScale()
  const fontSize = 11 * scale
  const pen = document.createElement('canvas').getContext('2d')
  // The font has to match the one the boxes are drawn in, or the measured widths would not tell
  // where a text fits.
  if (pen) pen.font = `700 ${fontSize}px ${getComputedStyle(document.documentElement).fontFamily}`

  // A pane that is not laid out has a clientWidth of 0, and the app's width then stands in.
  const width = pageElement('detailSettlement').clientWidth || pageElement('app').clientWidth
  // Five on a phone of 390 px, where each is a little narrower.
  const columnCount = Math.max(1, Math.floor((width - CARD_MARGINS + BOX_GAP) / (68 * scale + BOX_GAP)))
  // At a width of 390 and scale 1, (390−32+4)/(68+4) is just above 5, so there are five columns.
  // Each box is then (390−24−32+4)/5−4 = 63.6 px wide. Adding one gap before dividing makes up for
  // the last column, which has none after it.
  return {
    columnCount,
    boxWidth: (width - PANE_MARGINS - CARD_MARGINS + BOX_GAP) / columnCount - BOX_GAP,
    fontSize,
    // Without a canvas context each character counts as one full font size.
    measure: (text) => pen?.measureText(text).width ?? text.length * fontSize,
  }
}

// As the style sheet has them.
const PANE_MARGINS = 24
const CARD_MARGINS = 32
const BOX_GAP = 4
/**
 * Taken off the box width before a text is fitted: 63.6 px leaves 55.6.
 */
const BOX_MARGINS = 8

/** A sheet as a card, to be shared as a picture. */
export function formSettlementCard(screen: DetailScreen, row: SettlementRow, layout: FormLayout): TemplateResult {
  const { name, groups, total, water, payouts, profit } = project(row, gameplayNameLabel)
  const boxes = groups.map((group) => {
    const lines = group.wins.flatMap((win) => winLines(win, layout))
    // The line count goes with each box so that the columns can be balanced by height and not
    // merely by number.
    return { ...group, lines, displayLineCount: lines.length }
  })
  // Water comes first, then the payouts, which gives a sum such as 42.5−2−470.
  const deductions = [water, ...payouts.map(({ amount }) => amount)]
  const isOnly = screen.detailProjection?.settlementRows.length === 1
  // All that the text for the chat tells, in the words of the card.
  const lines: Readonly<Record<SheetLine['kind'], unknown>> = {
    name: html`<h3>${name}</h3>`,
    orders: html`
      <div class="form-columns" style=${`grid-template-columns: repeat(${layout.columnCount}, minmax(0, 1fr))`}>
        ${columns(boxes, layout.columnCount).map((column) => html`<div>${column.map(formBox)}</div>`)}
      </div>
      <p>总额:${amountText(total)}</p>`,
    water: waterLine(screen, row, 'form'),
    payout: payouts.map(({ betType, stake, odds, amount }) => {
      const text = `${betType}:${amountText(stake)}×${odds}=${amountText(amount)}`
      return html`<p>${breakable(text)}</p>`
    }),
    result: resultLine(resultText(total, deductions, profit), profit),
  }
  // Object.values keeps the order in which the keys were written, so that order is the order on
  // the card. The Record type demands an entry for every kind of line.
  return html`
    <section class="settlement-sheet">
      ${Object.values(lines)}
      <button class=${isOnly ? 'button next' : 'button'} @click=${screen.on.formShared}>分享表单图片</button>
    </section>`
}

const winLines = ({ amount, betType }: FormGroup['wins'][number], layout: FormLayout): readonly FormLine[] =>
  winningLines(`${amountText(amount)}${betType}`, layout.boxWidth - BOX_MARGINS, layout.measure, layout.fontSize)

/**
 * When a line brings no font size of its own, nothing removes the style attribute and the style
 * sheet decides.
 */
const formBox = ({
  sequence,
  amount,
  lines,
}: FormGroup & { readonly lines: readonly FormLine[] }): TemplateResult => html`
  <div class="form-box" title=${`第${sequence}组，总额${amountText(amount)}`}>
    <span>${sequence}</span><b>${amountText(amount)}</b>
    ${lines.map(
      ({ text, fontSize }) =>
        html`<b class="form-win lost" style=${fontSize ? `font-size: ${fontSize}px` : nothing}>${text}</b>`,
    )}
  </div>`

/** Each sheet opens by itself, and in each mode. */
export const waterKey = (display: SettlementDisplay, row: SettlementRow): string =>
  JSON.stringify([display, row.declarantId, row.pricingProfileId ?? null])

export const waterParts = ({ waterRows }: SettlementRow): readonly string[] =>
  waterBreakdownLines(waterRows, gameplayNameLabel)

/** 水钱 opens what each play brings. */
export function waterLine(
  { detailProjection, on }: DetailScreen,
  row: SettlementRow,
  display: SettlementDisplay,
): TemplateResult {
  // With no parts there is nothing to open, so the word is plain text and not a button.
  const parts = waterParts(row)
  const amount = `:${amountText(row.totalWater)}`
  if (!parts.length) return html`<p>水钱${amount}</p>`
  // The mode is part of the key, so opening water on a card leaves the regular sheet of the same
  // person closed.
  const key = waterKey(display, row)
  const isOpen = detailProjection?.waterExpanded.has(key) ?? false
  return html`
    <p><button class="water-toggle" aria-expanded=${isOpen} @click=${() => on.waterPressed(key)}>水钱</button>${amount}</p>
    ${isOpen ? parts.map((part) => html`<p class="water-part">${breakable(part)}</p>`) : nothing}`
}

/** The sum, with what it comes to at the right. */
export function resultLine(text: string, profit: number): TemplateResult {
  // Cuts after the last equals sign: 42.5-2-470=-430 gives the sum up to the sign and -430 in
  // bold. Without one the index is 0, and the whole text becomes the bold part.
  const end = text.lastIndexOf('=') + 1
  return html`
    <p class="settlement-result">
      <span>${breakable(text.slice(0, end))}</span><b class=${profitClass(profit)}>${text.slice(end)}</b>
    </p>`
}

/**
 * Zero gets no class, and neither does NaN, since both comparisons fail for it.
 */
export function profitClass(profit: number): string {
  if (profit > 0) return 'won'
  return profit < 0 ? 'lost' : ''
}
