import { closeContextMenu } from '../controls/anchored-menu'
import { closeAllAuiSelects } from '../controls/choice-menu'
import { closeFlatSelect } from '../controls/flat-select'
import type { Page } from './page-state'

/** The innermost layer closes; false when there is none. */
export function handleBack(page: Page): boolean {
  const { settings, detail, declarants } = page.ports
  return (
    settings.closeZodiacEditor() ||
    closeFlatSelect() ||
    closeAllAuiSelects() ||
    detail.closeOrderGroupActions() ||
    closeContextMenu() ||
    hideDialog() ||
    declarants.closeDeclarantSettings() ||
    detail.closeDetail() ||
    pressBackButton()
  )
}

/** Hides the dialog on top. What it prepared stays until the next opening replaces it. */
function hideDialog(): boolean {
  const dialog = [...document.querySelectorAll('.modal.show, .order-edit-modal.show, .draw-edit-modal.show')].at(-1)
  dialog?.classList.remove('show')
  return dialog !== undefined
}

/** False on the primary screens, which have none. */
function pressBackButton(): boolean {
  const button = document.querySelector<HTMLElement>('.screen.active :is([data-back], #closeReplacement)')
  button?.click()
  return button !== null
}

/** Escape does what the phone's key does. */
export function startBackKey(page: Page): void {
  addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && handleBack(page)) event.preventDefault()
  })
}
