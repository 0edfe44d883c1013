import type { PageHooks } from '../platform/bridge/native-platform'
import { handleBack } from './shell/back-key'
import { pressTab } from './shell/navigation'
import type { Page } from './shell/page-state'

/** Back, visible, shared text. */
export function hostCallbacks(page: Page): PageHooks {
  const { entry, draws } = page.ports
  return {
    onBack: () => handleBack(page),
    onVisibility(visible) {
      entry.scheduleClipboardPaste()
      draws.syncVisibility()
      if (!visible) draws.abortRefresh()
    },
    acceptSharedText: entry.acceptSharedText,
  }
}

/** The widths of phones, to look at the page as they show it. */
const PHONE_WIDTHS = ['320', '360', '390', '412']

export function applyWidth(): void {
  const width = addressed('width') ?? ''
  const shell = document.querySelector<HTMLElement>('.preview-shell')
  if (shell && PHONE_WIDTHS.includes(width)) shell.style.maxWidth = `${width}px`
}

/** What the address of the page asks for; nobody uses it on a phone. */
export function applyAddress(page: Page): void {
  const screen = page.primaryScreens.find((name) => name === addressed('page'))
  if (screen) pressTab(page, screen)

  const { detail, orders, declarants } = page.ports
  const person = page.declarants.find(({ id }) => id === addressed('declarant'))
  if (person) detail.openOrderDetailSelection([person.id])
  if (addressed('edit') === '1') orders.setDeclarantEditMode(true)
  if (person && addressed('policy') === '1') declarants.openDeclarantSettings()
}

const addressed = (name: string): string | null => new URLSearchParams(location.search).get(name)
