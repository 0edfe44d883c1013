import { html, render } from 'lit-html'
import { elementImage } from '../images/element-image'
import { type ImagePart, imageParts } from '../images/image-parts'
import { offerDetailImages, showShareFailure } from '../images/image-sharing'
import { detailPricingOrdersMarkup } from './detail-orders'
import { type DetailScreen, isDetailStale } from './detail-state'

/** The detail or a card as pictures, from top to bottom; with `fullOrders` every order is on them. */
async function captureDetailLongImage(
  screen: DetailScreen,
  source: HTMLElement,
  fullOrders: boolean,
): Promise<readonly HTMLCanvasElement[]> {
  const width = Math.ceil(source.getBoundingClientRect().width)
  const clone = source.cloneNode(true) as HTMLElement
  if (fullOrders) showAllOrders(screen, clone)
  layOutAtFullLength(clone, width)
  document.body.append(clone)
  try {
    await document.fonts.ready
    const { top, height } = clone.getBoundingClientRect()
    if (!width || !height) throw new Error('当前没有可分享的内容')

    const rows = Array.from(clone.querySelectorAll('.detail-order'), (row) => {
      const box = row.getBoundingClientRect()
      return { top: box.top - top, bottom: box.bottom - top, height: box.height }
    })
    const edges = rows.map(({ bottom }) => Math.round(bottom))
    const { parts, scale } = imageParts({ width, height: Math.ceil(height) }, edges)
    const images: HTMLCanvasElement[] = []
    for (const part of parts) {
      if (images.length) await new Promise((done) => setTimeout(done)) // the page stays responsive
      images.push(await partImage(withRowsOf(part, clone, rows), { ...part, width }, scale))
    }
    return images
  } finally {
    clone.remove()
  }
}

/** The pane on screen mounts only the rows near the view. */
function showAllOrders(screen: DetailScreen, clone: HTMLElement): void {
  const { detailProjection, activeDetailPeople } = screen
  const pane = clone.querySelector<HTMLElement>('#detailOrders')
  if (!pane || !detailProjection || !activeDetailPeople.length) return
  const { outcomes, single } = detailProjection
  pane.replaceChildren()
  const people = activeDetailPeople.map((person) => {
    const orders = detailPricingOrdersMarkup(screen, person, outcomes)
    return single ? orders : html`<section class="detail-person"><h3>${person.name}</h3>${orders}</section>`
  })
  render(html`${people}`, pane)
}

function layOutAtFullLength(clone: HTMLElement, width: number): void {
  // The label of a water line is a button, but belongs to the text.
  for (const toggle of clone.querySelectorAll('.water-toggle')) toggle.replaceWith(toggle.textContent ?? '')
  for (const element of clone.querySelectorAll(NOT_IN_PICTURES)) element.remove()

  const fullLength = { height: 'auto', maxHeight: 'none', overflow: 'visible' }
  for (const element of clone.querySelectorAll<HTMLElement>('.detail-content, .detail-pane')) {
    Object.assign(element.style, fullLength, { flex: 'none' })
  }
  // The header above the name and the button beside it are gone, and with them its distance from the edges.
  for (const identity of clone.querySelectorAll<HTMLElement>('.detail-identity')) identity.style.padding = '12px'
  // In a picture there is no edge to stick to.
  for (const bar of clone.querySelectorAll<HTMLElement>('.settlement-all')) bar.style.position = 'static'
  Object.assign(clone.style, fullLength, {
    display: 'block',
    position: 'fixed',
    inset: '0 auto auto 0',
    zIndex: '-1',
    margin: '0',
    width: `${width}px`,
    background: '#fff',
    textRendering: 'geometricPrecision', // or letters are wider in the picture, and the last rows fall out of it
  })
}

const NOT_IN_PICTURES =
  '.header, [role="tablist"], .detail-tools, #detailShareActions, .detail-pane:not(.active), button'

interface RowPlace {
  readonly top: number
  readonly bottom: number
  readonly height: number
}

/** A copy with mere room for the rows of other parts, since each picture lays out all that it is given. */
function withRowsOf(part: ImagePart, clone: HTMLElement, places: readonly RowPlace[]): HTMLElement {
  const copy = clone.cloneNode(true) as HTMLElement
  const rooms = new Map<Element, number>()
  Array.from(copy.querySelectorAll('.detail-order')).forEach((row, index) => {
    const place = places[index]
    if (!place || (place.bottom > part.top && place.top < part.top + part.height)) return
    const before = row.previousElementSibling
    const room = before && rooms.has(before) ? before : document.createElement('div')
    rooms.set(room, (rooms.get(room) ?? 0) + place.height)
    if (room === before) row.remove()
    else row.replaceWith(room)
  })
  for (const [room, height] of rooms) room.setAttribute('style', `height: ${height}px`)
  return copy
}

type PartImage = (...part: Parameters<typeof elementImage>) => Promise<HTMLCanvasElement>

/** Where memory is short, a less sharp picture may still succeed. */
const partImage: PartImage = (element, part, scale) =>
  soundImage(element, part, scale).catch(() => soundImage(element, part, Math.min(scale, 1)))

const soundImage: PartImage = async (element, part, scale) => {
  const image = await elementImage(element, part, scale).catch(() => undefined)
  const png = image && (await new Promise<Blob | null>((encoded) => image.toBlob(encoded, 'image/png')))
  if (!image || !png?.size) throw new Error('图片生成失败，请关闭其他应用后重试')
  return image
}

/** 分享表单图片 below the detail. */
export async function shareDetail(screen: DetailScreen, { currentTarget }: Event): Promise<void> {
  const { page, detailProjection, activeDetailTab } = screen
  if (!detailProjection) return
  if (isDetailStale(screen)) {
    screen.reopen()
    page.showToast('订单已更新，请再点分享')
    return
  }
  screen.show()
  await shareInPictures(
    screen,
    currentTarget as HTMLElement,
    page.section('declarantDetail'),
    activeDetailTab === 'orders',
  )
}

/** The button rests meanwhile. */
export async function shareInPictures(
  screen: DetailScreen,
  button: HTMLElement,
  source: HTMLElement,
  fullOrders = false,
): Promise<void> {
  const { page } = screen
  const { version } = page.intake.capture()
  button.toggleAttribute('disabled', true)
  try {
    const images = await captureDetailLongImage(screen, source, fullOrders)
    if (page.intake.capture().version !== version) throw new Error('订单已更新，请重新生成图片')
    offerDetailImages(page, images)
  } catch (error) {
    showShareFailure(page, error)
  } finally {
    button.toggleAttribute('disabled', false)
  }
}
