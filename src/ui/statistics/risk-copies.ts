/*
 * Copies risk figures and pending hedges as text, and the risk table as a picture. The texts are
 * number=amount pairs that go through one clipboard helper, which tells success or failure by
 * toast. The picture is painted from the live table onto a canvas, row by row, so the table has to
 * be drawn and visible first. It is then offered to the system share, to the clipboard and at last
 * to a layer on the page, until one of them takes it.
 */
import { gameplayNameLabel } from '../../ledger/engine-access/engine'
import { shortRegionName } from '../../ledger/records/draw-regions'
import { showImage } from '../images/image-sharing'
import type { Page } from '../shell/page-state'
import { riskAction, riskData } from './risk-inputs'
import { fmtRisk, fmtRiskLogAmount } from './risk-texts'
import { specialDraft } from './special-hedging'
import type { RiskCopyEvents, StatisticsScreen } from './statistics-state'

/** Texts and the table as picture. */
export function riskCopies(screen: StatisticsScreen): RiskCopyEvents {
  return {
    tableCopied: riskAction(screen, () => () => copyTable(screen)),
    tableImageWanted: riskAction(screen, () => () => shareTableImage(screen)),
    suggestionCopied: riskAction(screen, () => () => copySuggestion(screen)),
    // Runs straight from the click and not through riskAction: it only reads drafts that the
    // screen already holds.
    thresholdHedgesCopied: () => copyThresholdHedges(screen),
  }
}

/**
 * Both members are taken off the page object, so showToast has to work without its `this`.
 */
async function copyText({ device, showToast }: Page, text: string, done: string): Promise<void> {
  try {
    await device.clipboard.writeText(text)
    showToast(done)
  } catch {
    showToast('复制未完成，请重试')
  }
}

async function copyTable(screen: StatisticsScreen): Promise<void> {
  // riskData first applies typing that still waits for a frame. Without special data the list is
  // empty and the toast counts 0.
  const rows = riskData(screen).special?.rows ?? []
  const text = rows.map(({ number, amount }) => `${number}=${fmtRisk(amount)}`).join(' ')
  await copyText(screen.page, text, `已复制${rows.length}条号码金额`)
}

async function copySuggestion(screen: StatisticsScreen): Promise<void> {
  const pairs = specialDraft(screen).changes.map(({ number, amount }) => `${number}=${fmtRiskLogAmount(amount)}`)
  // Tested before the region name is put in front, so the name is never copied alone.
  if (pairs.length) await copyText(screen.page, riskPendingCopyText(screen, pairs), '待抛号码已复制')
  else screen.page.showToast('暂无待抛号码')
}

async function copyThresholdHedges(screen: StatisticsScreen): Promise<void> {
  // Both plays share one list, so each pair begins with the label of its play.
  const pairs = screen.pingPendingDrafts.map(
    ({ play, selection, amount }) => `${gameplayNameLabel(play)}${selection}=${fmtRiskLogAmount(amount)}`,
  )
  if (pairs.length) await copyText(screen.page, riskPendingCopyText(screen, pairs), '待抛内容已复制')
  else screen.page.showToast('暂无待抛内容')
}

/** 新澳，08=574 05=124 */
const riskPendingCopyText = ({ selectedRiskRegion }: StatisticsScreen, pairs: readonly string[]): string =>
  `${shortRegionName(selectedRiskRegion)}，${pairs.join(' ')}`

async function shareTableImage(screen: StatisticsScreen): Promise<void> {
  const { page } = screen
  try {
    // The canvas copies what stands in the DOM, so the screen is drawn again first.
    screen.show()
    const image = currentRiskTableCanvas()
    // Only body rows count for the toast, though the picture holds the heading too.
    const rows = document.querySelectorAll('#specialRiskTable tbody tr').length
    const file = { name: '号码盈亏值.png', title: '号码盈亏值', failure: NO_PNG }
    // A false answer leads to the next way: share, clipboard, then the layer. An error leaves the
    // chain at once and ends in the toast below.
    if (await page.device.shareImage(image, file)) {
      page.showToast('已打开系统分享')
    } else if (await copyImage(image)) page.showToast(`已复制${rows}行表格图片`)
    else showImage(page, image, RISK_IMAGE)
  } catch (error) {
    page.showToast(`图片复制失败：${error instanceof Error ? error.message : error}`)
  }
}

const NO_PNG = 'PNG生成失败'

/** False where the clipboard takes only texts. */
async function copyImage(image: HTMLCanvasElement): Promise<boolean> {
  // Browsers leave out navigator.clipboard on pages without a secure context, hence the optional
  // access.
  if (!('ClipboardItem' in window) || !navigator.clipboard?.write) return false
  // toBlob answers through a callback, with null when encoding fails. That null becomes an error
  // and does not lead on to the layer.
  const png = await new Promise<Blob | null>((encoded) => image.toBlob(encoded, 'image/png'))
  if (!png) throw new Error(NO_PNG)
  await navigator.clipboard.write([new ClipboardItem({ 'image/png': png })])
  return true
}

const RISK_IMAGE = {
  layer: 'riskImageModal',
  imageId: 'riskImage',
  closeId: 'closeRiskImage',
  title: '号码盈亏值',
} as const

/** All rows one under the other, however far the table is scrolled. */
function currentRiskTableCanvas(): HTMLCanvasElement {
  const table = document.querySelector<HTMLTableElement>('#specialRiskTable')
  // A hidden table has an offsetWidth of 0, and all sizes below come from the layout.
  if (!table?.offsetWidth || !table.tBodies[0]?.rows.length) throw new Error('当前列表不可复制')

  const canvas = document.createElement('canvas')
  // A table of 300 by 400 gets a canvas of 600 by 800. Setting the size resets the pen, so it has
  // to come before the scale and the styles.
  canvas.width = table.offsetWidth * SCALE
  canvas.height = table.offsetHeight * SCALE
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('图片生成未完成')

  const tokens = getComputedStyle(document.documentElement)
  // From here on all coordinates are CSS pixels, as the layout gives them.
  pen.scale(SCALE, SCALE)
  pen.textBaseline = 'middle'
  // Painted under everything, since rows without a background of their own are transparent.
  pen.fillStyle = tokens.getPropertyValue('--surface')
  pen.fillRect(0, 0, table.offsetWidth, table.offsetHeight)

  // Positions are added up from row heights and not read from the screen, which makes scrolling
  // irrelevant: heights of 30 and 40 put the third row at 70.
  let top = 0
  for (const row of table.rows) {
    // Keeps the fractions that offsetHeight would round away; over many rows the rounding would
    // add up.
    const height = row.getBoundingClientRect().height
    pen.fillStyle = getComputedStyle(row).backgroundColor
    pen.fillRect(0, top, table.offsetWidth, height)
    for (const cell of row.cells) drawCell(pen, cell, top, height)
    // Painted after the cells, whose bottom lines would otherwise cut through the mark.
    if (row.getAttribute('aria-selected') === 'true') {
      pen.fillStyle = tokens.getPropertyValue('--primary')
      pen.fillRect(0, top, 3, height)
    }
    top += height
  }
  return canvas
}

const SCALE = 2

function drawCell(pen: CanvasRenderingContext2D, cell: HTMLTableCellElement, top: number, height: number): void {
  const style = getComputedStyle(cell)
  const { offsetLeft: left, offsetWidth: width } = cell
  const lineWidth = Number.parseFloat(style.borderBottomWidth)
  pen.fillStyle = style.borderBottomColor
  // The line lies inside the row: with top 30, height 40 and a width of 1 it starts at 69.
  pen.fillRect(left, top + height - lineWidth, width, lineWidth)

  // A profit has its colour on the figure. The short form of the font is empty for figures of one width.
  pen.fillStyle = getComputedStyle(cell.lastElementChild ?? cell).color
  pen.font = `${style.fontStyle} ${style.fontWeight} ${style.fontSize} ${style.fontFamily}`
  const { align, x } = anchorOf(style, left, width)
  pen.textAlign = align
  // The baseline was set to middle by the caller, so half the row height centres the text. A
  // canvas does not fold white space as HTML does, hence the replace.
  pen.fillText((cell.textContent ?? '').replace(/\s+/g, ' ').trim(), x, top + height / 2)
}

/**
 * Gives the point to which the canvas aligns the text. A cell at 100 with a width of 80 and
 * paddings of 8 gives 140 for center, 172 for right and 108 for left. Other values, such as the
 * default start, are treated as left.
 */
function anchorOf({ textAlign, paddingLeft, paddingRight }: CSSStyleDeclaration, left: number, width: number) {
  if (textAlign === 'center') return { align: 'center', x: left + width / 2 } as const
  if (textAlign === 'right') return { align: 'right', x: left + width - Number.parseFloat(paddingRight) } as const
  return { align: 'left', x: left + Number.parseFloat(paddingLeft) } as const
}
