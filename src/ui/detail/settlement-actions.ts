import { auditOrderIntegrity } from '../../ledger/integrity/integrity-audit'
import { offerDetailImages } from '../images/image-sharing'
import { showOrderIntegrity } from '../shell/integrity-dialog'
import { pageElement } from '../shell/page-state'
import { captureDetailLongImage } from './detail-images'
import { type DetailScreen, isDetailStale, type SettlementRow } from './detail-state'
import { showShareActions } from './detail-tabs'
import { renderSettlementPane, settlementDisplayText } from './settlement-sheets'

type PaneAction = (screen: DetailScreen, button: HTMLElement) => unknown

/** What a tap inside the settlement pane does. The first that holds the touched element counts. */
const PANE_ACTIONS: readonly (readonly [selector: string, act: PaneAction])[] = [
  ['[data-review-integrity]', ({ page, activeDetailScope }) => showOrderIntegrity(page, activeDetailScope)],
  ['[data-settlement-display]', setDisplay],
  ['[data-water-toggle]', toggleWater],
  ['[data-form-share]', shareForm],
  ['.settlement-copy', copySettlement],
]

/** Copy, water, share: every tap inside the settlement pane. */
export function startSettlementActions(screen: DetailScreen): void {
  pageElement('detailSettlement').addEventListener('click', ({ target }) => {
    if (!(target instanceof Element)) return
    for (const [selector, act] of PANE_ACTIONS) {
      const button = target.closest<HTMLElement>(selector)
      if (!button) continue
      act(screen, button)
      return
    }
  })
}

function setDisplay(screen: DetailScreen, { dataset }: HTMLElement): void {
  const { settlementDisplay } = dataset
  screen.activeSettlementDisplay = settlementDisplay === 'form' ? 'form' : 'regular'
  renderSettlementPane(screen)
  showShareActions(screen)
}

function toggleWater(screen: DetailScreen, { dataset }: HTMLElement): void {
  const { detailProjection, page } = screen
  const { waterKey } = dataset
  if (!detailProjection || waterKey === undefined) return
  if (isDetailStale(screen)) {
    screen.reopen()
    page.showToast('兑奖内容已更新，请再点水钱')
    return
  }

  const { waterExpanded } = detailProjection
  if (!waterExpanded.delete(waterKey)) waterExpanded.add(waterKey)
  const content = pageElement('detailContent')
  const { scrollTop } = content
  renderSettlementPane(screen)
  content.scrollTop = scrollTop
  const toggles = pageElement('detailSettlement').querySelectorAll<HTMLElement>('[data-water-toggle]')
  const toggle = Array.from(toggles).find(({ dataset: { waterKey: key } }) => key === waterKey)
  toggle?.focus({ preventScroll: true })
}

async function shareForm(screen: DetailScreen, button: HTMLElement): Promise<void> {
  const { page } = screen
  if (!isScopeSound(screen)) return
  if (isDetailStale(screen)) {
    screen.reopen()
    page.showToast('兑奖内容已更新，请再点分享')
    return
  }
  const card = button.closest<HTMLElement>('[data-form-declarant]')
  const { formDeclarant, formPricing } = card?.dataset ?? {}
  if (!card || !namedSheet(screen.detailProjection?.settlementRows, formDeclarant, formPricing)) {
    page.showToast(NOTHING_SETTLED)
    return
  }

  const { version } = page.intake.capture()
  button.toggleAttribute('disabled', true)
  try {
    const images = await captureDetailLongImage(screen, card)
    if (page.intake.capture().version !== version) throw new Error('订单已更新，请重新生成图片')
    offerDetailImages(page, images)
  } catch (error) {
    page.showToast(`图片分享未完成：${error instanceof Error ? error.message : error}`)
  } finally {
    button.toggleAttribute('disabled', false)
  }
}

async function copySettlement(screen: DetailScreen, { dataset }: HTMLElement): Promise<void> {
  const { page } = screen
  const { copyDeclarant, copyPricing } = dataset
  if (!isScopeSound(screen)) return
  if (isDetailStale(screen)) screen.reopen()

  const sheets = screen.detailProjection?.settlementRows ?? []
  const rows = copyDeclarant ? [namedSheet(sheets, copyDeclarant, copyPricing)] : sheets
  const text = rows.flatMap((row) => (row ? settlementDisplayText(screen, row) : [])).join('\n\n')
  if (!text) {
    page.showToast(NOTHING_SETTLED)
    return
  }
  try {
    await page.device.clipboard.writeText(text)
    page.showToast('兑奖明细已复制')
  } catch {
    page.showToast('复制未完成，请重试')
  }
}

const NOTHING_SETTLED = '当前兑奖条件尚未满足'

/** Otherwise it shows what needs a look: nothing doubtful leaves the page. */
function isScopeSound({ page, activeSettlementScope, activeDetailScope }: DetailScreen): boolean {
  if (activeSettlementScope && auditOrderIntegrity(page.state, activeSettlementScope).ok) return true
  showOrderIntegrity(page, activeDetailScope)
  return false
}

/** The sheet that a button names by what it carries; whoever uses several odds has several sheets. */
export const namedSheet = (
  rows: readonly SettlementRow[] = [],
  declarantId?: string,
  profileId = '',
): SettlementRow | undefined =>
  rows.find((row) => row.declarantId === declarantId && (row.pricingProfileId ?? '') === profileId)
