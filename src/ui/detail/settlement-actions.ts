/*
 * Carries out what the user taps in the settlement pane: switching the mode, opening water,
 * sharing a card and copying text. The handlers share the screen object, whose projection is what
 * was drawn, while the ledger may have moved on since. Copying and sharing therefore audit the
 * orders first and test for staleness second. A stale copy goes on with the reopened projection,
 * whereas stale water and sharing stop and ask for another tap.
 */
import { auditOrderIntegrity } from '../../ledger/integrity/integrity-audit'
import { showOrderIntegrity } from '../shell/integrity-dialog'
import { pageElement } from '../shell/page-state'
import { shareInPictures } from './detail-images'
import {
  type DetailScreen,
  isDetailStale,
  type SettlementDisplay,
  type SettlementEvents,
  type SettlementRow,
} from './detail-state'
import { showShareActions } from './detail-tabs'
import { renderSettlementPane, settlementDisplayText } from './settlement-sheets'

/** Copy, water, share: what the buttons of the settlement pane do. */
export const settlementEvents = (screen: DetailScreen): SettlementEvents => ({
  displayChosen: (display) => setDisplay(screen, display),
  waterPressed: (key) => toggleWater(screen, key),
  // The event's currentTarget is cleared once dispatch ends, so it is read here, before anything
  // asynchronous.
  formShared: ({ currentTarget }) => shareForm(screen, currentTarget as HTMLElement),
  copied: (row) => copySettlement(screen, row),
  integrityReviewed: () => showOrderIntegrity(screen.page, screen.activeDetailScope),
})

function setDisplay(screen: DetailScreen, display: SettlementDisplay): void {
  // Set before drawing, because the pane reads the mode from the screen.
  screen.activeSettlementDisplay = display
  renderSettlementPane(screen)
  showShareActions(screen)
}

function toggleWater(screen: DetailScreen, key: string): void {
  const { detailProjection, page } = screen
  if (!detailProjection) return
  if (isDetailStale(screen)) {
    screen.reopen()
    page.showToast('兑奖内容已更新，请再点水钱')
    return
  }

  const { waterExpanded } = detailProjection
  // Set.delete tells whether the key was there, so one call closes open water and otherwise falls
  // through to opening it.
  if (!waterExpanded.delete(key)) waterExpanded.add(key)
  const content = pageElement('detailContent')
  const { scrollTop } = content
  renderSettlementPane(screen)
  content.scrollTop = scrollTop
}

async function shareForm(screen: DetailScreen, button: HTMLElement): Promise<void> {
  const { page } = screen
  const card = button.closest<HTMLElement>('.settlement-sheet')
  if (!card || !isScopeSound(screen)) return
  if (isDetailStale(screen)) {
    screen.reopen()
    page.showToast('兑奖内容已更新，请再点分享')
    return
  }
  await shareInPictures(screen, button, card)
}

/** Copies a sheet, or all of them, as the ledger is now. */
async function copySettlement(screen: DetailScreen, row?: SettlementRow): Promise<void> {
  const { page } = screen
  if (!isScopeSound(screen)) return
  // The projection is read only after this call, so the text comes from the reopened one.
  if (isDetailStale(screen)) screen.reopen()

  const sheets = screen.detailProjection?.settlementRows ?? []
  // The row may stem from the projection before reopening, so it is matched by its ids and not by
  // identity. A sheet that has gone leaves no match, hence an empty text and the toast below.
  const copied = row ? sheets.filter((sheet) => isSameSheet(sheet, row)) : sheets
  const text = copied.map((sheet) => settlementDisplayText(screen, sheet)).join('\n\n')
  if (!text) {
    page.showToast('当前兑奖条件尚未满足')
    return
  }
  try {
    await page.device.clipboard.writeText(text)
    page.showToast('兑奖明细已复制')
  } catch {
    page.showToast('复制未完成，请重试')
  }
}

/** Whoever uses several odds has several sheets. */
const isSameSheet = (one: SettlementRow, other: SettlementRow): boolean =>
  one.declarantId === other.declarantId && one.pricingProfileId === other.pricingProfileId

/** Otherwise it shows what needs a look: nothing doubtful leaves the page. */
function isScopeSound({ page, activeSettlementScope, activeDetailScope }: DetailScreen): boolean {
  // Without a settlement scope nothing can be audited, and that counts as unsound.
  if (activeSettlementScope && auditOrderIntegrity(page.state, activeSettlementScope).ok) return true
  showOrderIntegrity(page, activeDetailScope)
  return false
}
