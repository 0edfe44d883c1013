import { html, nothing, render, type TemplateResult } from 'lit-html'
import { closeContextMenu } from '../controls/anchored-menu'
import { closeAllAuiSelects } from '../controls/choice-menu'
import { sketchIcon } from '../controls/icons'
import { syncDomainDeclarants } from './listed-declarants'
import { type LayerName, type Page, type PrimaryScreen, pageElement, type ScreenName } from './page-state'

const SCREENS: readonly ScreenName[] = [
  ...(['entry', 'orders', 'stats', 'settings'] as const),
  ...(['replacement', 'draw-impact', 'declarant-list', 'pricing-list', 'pricing'] as const),
]

/** False when the build has no such screen. */
export function showScreen(page: Page, name: ScreenName): false | undefined {
  if (name === 'stats' && !page.primaryScreens.includes(name)) return false

  const previous = activeScreen(page)
  if (previous !== name) leaveScreen(page, previous)
  activateScreen(page, name)
  if (isPrimary(page, name)) selectPrimaryTab(page, name)
  closeContextMenu()
  prepareScreen(page, name, previous)
  return undefined
}

const activeScreen = (page: Page): ScreenName | undefined =>
  SCREENS.find((name) => page.section(name).classList.contains('active'))

function activateScreen(page: Page, active: ScreenName): void {
  for (const name of SCREENS) page.section(name).classList.toggle('active', name === active)
}

const isPrimary = ({ primaryScreens }: Page, name: ScreenName | undefined): name is PrimaryScreen =>
  primaryScreens.some((screen) => screen === name)

/** What was picked in a list is forgotten with the list. */
function leaveScreen({ ports }: Page, name: ScreenName | undefined): void {
  if (name === 'declarant-list') ports.settings.setManagementSelectionMode('declarant', false)
  if (name === 'pricing-list') ports.settings.setManagementSelectionMode('pricing', false)
}

function prepareScreen({ ports }: Page, name: ScreenName, previous: ScreenName | undefined): void {
  if (name === 'entry') {
    ports.entry.renderBatchPricing()
    if (previous !== name) ports.entry.resumeRecognitionRecovery()
  }
  if (name === 'declarant-list') ports.settings.renderManagedDeclarants()
  if (name === 'pricing-list') ports.settings.renderPricingProfileList()
  if (name === 'draw-impact') ports.settings.openDrawImpactEditor()
}

/** Draws the bottom navigation with this tab as the active one. */
export function selectPrimaryTab(page: Page, name: PrimaryScreen): void {
  const nav = document.querySelector<HTMLElement>('.nav')
  const tabs = page.primaryScreens.map((screen) => tab(screen, screen === name, () => pressTab(page, screen)))
  if (nav) render(tabs, nav)
}

const TABS = {
  entry: { label: '录单', icon: 'intake' },
  orders: { label: '订单', icon: 'orders' },
  stats: { label: '统计', icon: 'stats' },
  settings: { label: '设置', icon: 'settings' },
} as const

function tab(name: PrimaryScreen, isActive: boolean, press: () => void): TemplateResult {
  const { label, icon } = TABS[name]
  return html`
    <button
      class=${isActive ? 'active' : ''}
      data-target=${name}
      aria-current=${isActive ? 'page' : nothing}
      @click=${press}
    >
      ${sketchIcon(`${icon}-${isActive ? 'filled' : 'outline'}`)}${label}
    </button>`
}

/** Leaves the overlays that cover the screens. Dialogs stay: something may be typed in them. */
export function leaveOverlays(page: Page): void {
  const { detail } = page.ports
  detail.leave()
  detail.closeOrderGroupActions()
  for (const name of OVERLAYS) page.section(name).classList.remove('show')
  closeAllAuiSelects()
}

/** A tab leads away from whatever is open, and shows its screen as it was left. */
export function pressTab(page: Page, name: PrimaryScreen): void {
  const { presets, orders, draws, statistics } = page.ports
  leaveOverlays(page)
  presets.closePresetDialogs()
  for (const dialog of LEFT_BY_TABS) page.section(dialog).classList.remove('show')
  selectPrimaryTab(page, name)
  activateScreen(page, name)

  if (name === 'orders') {
    syncDomainDeclarants(page)
    orders.renderDeclarants()
    draws.renderDrawsFromDomain() // a new evening may have begun, and last night's numbers are not tonight's
  }
  if (name === 'stats') statistics.renderStats()
}

const LEFT_BY_TABS: readonly LayerName[] = [
  ...(['orderEditModal', 'orderDeleteModal', 'pricingDeleteModal'] as const),
  ...(['declarantRenameModal', 'declarantDeleteModal', 'drawEditModal'] as const),
]

/** On a secondary page there is no bottom navigation. */
function syncSecondaryPage(page: Page): void {
  const isCovered = OVERLAYS.some((name) => page.section(name).classList.contains('show'))
  pageElement('app').classList.toggle('secondary-page', isCovered || !isPrimary(page, activeScreen(page)))
}

const OVERLAYS = ['declarantDetail', 'declarantSettings'] as const

/** The button at the head of a page that leads back. */
export const backButton = (page: Page, name: ScreenName, label: string): TemplateResult => html`
  <button class="icon" data-back=${name} aria-label=${label} @click=${() => showScreen(page, name)}>
    ${sketchIcon('back')}
  </button>`

/** The bottom navigation, which makes way for the pages that lie above the screens. */
export function startNavigation(page: Page): void {
  pageElement('app').style.setProperty('--main-nav-count', String(page.primaryScreens.length))
  selectPrimaryTab(page, 'entry')

  // Not every overlay closes by a click: the back key closes it, too, and so does a deletion once it is saved.
  const watch = new MutationObserver(() => syncSecondaryPage(page))
  for (const name of [...SCREENS, ...OVERLAYS]) watch.observe(page.section(name), { attributeFilter: ['class'] })
  syncSecondaryPage(page)
}
