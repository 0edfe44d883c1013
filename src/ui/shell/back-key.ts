import { closeContextMenu } from '../controls/anchored-menu'
import { closeAllAuiSelects } from '../controls/choice-menu'
import { closeFlatSelect } from '../controls/flat-select'
import type { Page } from './page-state'

/** The innermost layer closes; false when there is none. */
export function handleBack(page: Page): boolean {
  return (
    press('#vorlikZodiacMask') || // above all else; a tap beside its dialog closes it
    closeFlatSelect() ||
    closeAllAuiSelects() ||
    page.ports.detail.closeOrderGroupActions() ||
    closeContextMenu() ||
    hideDialog() ||
    press('#declarantSettings.show #closeDeclarantSettings') ||
    press('#declarantDetail.show #closeDeclarantDetail') ||
    press('.screen.active :is([data-back], #closeReplacement)')
  )
}

/** Hides the dialog on top. What it prepared stays until the next opening replaces it. */
function hideDialog(): boolean {
  const dialog = [...document.querySelectorAll('.modal.show, .order-edit-modal.show, .draw-edit-modal.show')].at(-1)
  dialog?.classList.remove('show')
  return dialog !== undefined
}

/** True when there is such a button. */
function press(selector: string): boolean {
  const button = document.querySelector<HTMLElement>(selector)
  button?.click()
  return button !== null
}

/** Escape does what the phone's key does. */
export function startBackKey(page: Page): void {
  addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && handleBack(page)) event.preventDefault()
  })
}
