/*
 * Hands finished canvases to the user. A single one goes straight to the share call of the device;
 * several open a dialog that shows one at a time and shares the one on view. If the device answers
 * that nothing was shared, the picture appears in a dialog of its own, to be saved by a long
 * press. Both dialogs are drawn with lit-html and opened through the same function, which empties
 * them again when they close.
 */
import { html, nothing, render } from 'lit-html'
import type { Page } from '../shell/page-state'

/** Pictures made of one state of the workspace. */
interface Offer {
  readonly images: readonly HTMLCanvasElement[]
  readonly version: number
}

/** Shares one image at once, or opens the dialog to leaf through several. Tells the user when that fails. */
export function offerDetailImages(page: Page, images: readonly HTMLCanvasElement[]): void {
  const [first, ...others] = images
  if (!first) return
  if (!others.length) {
    // The function returns without waiting for the share, so a rejection has to be caught here to
    // reach the user as a toast.
    shareDetailCanvas(page, first).catch((error) => showShareFailure(page, error))
    return
  }
  // The version is read once, on opening, and travels with the offer through every turn of the
  // page.
  renderShareImagePreview(page, { images, version: page.intake.capture().version }, 0)
  open(page.section('detailShareModal'))
}

export function showShareFailure(page: Page, error: unknown): void {
  page.showToast(`图片分享未完成：${error instanceof Error ? error.message : error}`)
}

async function shareDetailCanvas(page: Page, image: HTMLCanvasElement): Promise<void> {
  const file = { name: '订单表单.png', title: '订单表单', failure: '图片生成失败' }
  const isShared = await page.device.shareImage(image, file)
  if (!isShared) showImage(page, image, FORM_IMAGE)
  else if (page.device.isNative) page.showToast('已打开系统分享')
}

const FORM_IMAGE: ImageDialog = {
  layer: 'formImageModal',
  imageId: 'formImage',
  closeId: 'closeFormImage',
  title: '表单兑奖',
}

/**
 * Draws the whole dialog anew for one index. An index without an image changes nothing, so the
 * picture on view stays.
 */
function renderShareImagePreview(page: Page, offer: Offer, index: number): void {
  const { images } = offer
  const image = images[index]
  if (!image) return
  const dialog = page.section('detailShareModal')
  const turnTo = (next: number) => () => renderShareImagePreview(page, offer, next)
  // currentTarget is read while the click is being handled, because the browser resets it to null
  // afterwards.
  const share = ({ currentTarget }: Event) => shareOffered(page, offer, image, currentTarget as HTMLButtonElement)
  render(
    html`
      <div class="dialog">
        <h2>订单表单图片</h2>
        <p>内容较长，已保留清晰度分为两张，请分别分享。</p>
        <img class="share-image" id="detailSharePreview" alt="" src=${image.toDataURL('image/png')} />
        <div class="share-pages">
          <button class="word" id="detailSharePrevious" ?disabled=${index === 0} @click=${turnTo(index - 1)}>上一张</button>
          <span id="detailSharePageLabel">第 ${index + 1} / ${images.length} 张</span>
          <button
            class="word"
            id="detailShareNext"
            ?disabled=${index === images.length - 1}
            @click=${turnTo(index + 1)}
          >下一张</button>
        </div>
        <div class="dialog-buttons">
          <button class="button" id="closeDetailShare" @click=${() => dialog.classList.remove('show')}>关闭</button>
          <button class="button next" id="shareDetailPage" @click=${share}>分享这张图片</button>
        </div>
      </div>`,
    dialog,
  )
}

async function shareOffered(
  page: Page,
  { version }: Offer,
  image: HTMLCanvasElement,
  button: HTMLButtonElement,
): Promise<void> {
  // Disabled until the share has ended, so a second tap cannot start another; the finally block
  // enables it again after a failure too.
  button.disabled = true
  try {
    // An offer made at version 7 is refused once the workspace is at 8. Thrown inside the try, the
    // refusal ends in the same toast as a failed share.
    if (page.intake.capture().version !== version) throw new Error('订单已更新，请重新生成图片')
    await shareDetailCanvas(page, image)
  } catch (error) {
    showShareFailure(page, error)
  } finally {
    button.disabled = false
  }
}

interface ImageDialog {
  readonly layer: 'formImageModal' | 'riskImageModal'
  readonly imageId: string
  readonly closeId: string
  readonly title: string
}

/** For a browser that cannot share files. */
export function showImage(page: Page, image: HTMLCanvasElement, { layer, imageId, closeId, title }: ImageDialog): void {
  const dialog = page.section(layer)
  render(
    html`
      <div class="dialog">
        <h2>${title}</h2>
        <p>长按图片保存或分享</p>
        <img class="share-image" id=${imageId} alt=${title} src=${image.toDataURL('image/png')} />
        <div class="dialog-buttons">
          <button class="button" id=${closeId} @click=${() => dialog.classList.remove('show')}>关闭</button>
        </div>
      </div>`,
    dialog,
  )
  open(dialog)
}

/** Pictures are large: whichever way their dialog closes, it lets go of them. */
function open(dialog: HTMLElement): void {
  dialog.classList.add('show')
  // Runs on later changes of the class attribute; one that leaves "show" in place is passed over.
  const watch = new MutationObserver(() => {
    if (dialog.classList.contains('show')) return
    render(nothing, dialog)
    // The next opening creates its own observer, so this one must end or they would pile up on the
    // element.
    watch.disconnect()
  })
  watch.observe(dialog, { attributeFilter: ['class'] })
}
