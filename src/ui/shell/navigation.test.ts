import type { Page as Tab } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { Page, PrimaryScreen, ScreenName } from './page-state'

declare const tested: typeof import('./navigation')
declare const page: Page
/** What the screens were asked to do. */
declare let told: string[]

const test = chromiumTest('src/ui/shell/navigation.ts')

const ALL: readonly PrimaryScreen[] = ['entry', 'orders', 'stats', 'settings']

/** Starts the navigation between screens that only note what they are asked. */
async function start(tab: Tab, primaryScreens = ALL): Promise<void> {
  await tab.evaluate((primaryScreens) => {
    const told: string[] = []
    const port = (screen: string) =>
      new Proxy(
        {},
        {
          get:
            (_, name) =>
            (...given: unknown[]) =>
              told.push([screen, name, ...given].join(' ')),
        },
      )
    const page = {
      primaryScreens,
      section: (name: string) => document.getElementById(name),
      intake: { capture: () => ({ version: 1 }) },
      memory: { view: { version: 1, declarants: [], pricing: { profiles: [] } } },
      ports: new Proxy({}, { get: (_, name) => port(String(name)) }),
    }
    Object.assign(globalThis, { page, told })
    tested.startNavigation(page as unknown as Page)
  }, primaryScreens)
}

/** Does something, and tells what is seen then and what the screens were asked to do. */
async function after(tab: Tab, act: () => Promise<unknown>) {
  await tab.evaluate(() => told.splice(0))
  await act()
  return tab.evaluate(async () => {
    await new Promise((later) => setTimeout(later))
    const named = (selector: string, name: string) =>
      Array.from(document.querySelectorAll(selector), (element) => element.getAttribute(name)).join(' ')
    return {
      screen: named('.screen.active', 'data-screen'),
      tab: named('.nav > [aria-current=page]', 'data-target'),
      hasTabs: document.querySelector('.nav')?.checkVisibility(),
      told,
    }
  })
}

const show = (tab: Tab, name: ScreenName) => tab.evaluate((name) => tested.showScreen(page, name), name)

test('a screen is prepared when it is shown, and what was picked in a list ends with the list', async ({
  page: tab,
}) => {
  await start(tab)
  expect(await after(tab, () => show(tab, 'declarant-list'))).toEqual({
    screen: 'declarant-list',
    tab: 'entry',
    hasTabs: false,
    told: ['settings renderManagedDeclarants'],
  })
  expect(await after(tab, () => show(tab, 'entry'))).toEqual({
    screen: 'entry',
    tab: 'entry',
    hasTabs: true,
    told: [
      'settings setManagementSelectionMode declarant false',
      'entry renderBatchPricing',
      'entry resumeRecognitionRecovery',
    ],
  })
  expect((await after(tab, () => show(tab, 'entry'))).told).toEqual(['entry renderBatchPricing'])
  expect((await after(tab, () => show(tab, 'draw-impact'))).told).toEqual(['settings openDrawImpactEditor'])
})

test('a tab leads away from whatever is open', async ({ page: tab }) => {
  await start(tab)
  const layers = ['declarantDetail', 'declarantSettings', 'orderEditModal', 'drawEditModal', 'orderIntegrityModal']
  await tab.evaluate((layers) => {
    for (const id of layers) document.getElementById(id)?.classList.add('show')
  }, layers)
  // As a user would, but nobody could reach it below the dialogs.
  const press = (name: PrimaryScreen) => tab.locator(`.nav > [data-target=${name}]`).dispatchEvent('click')
  expect(await after(tab, () => press('orders'))).toEqual({
    screen: 'orders',
    tab: 'orders',
    hasTabs: true,
    told: [
      ...['detail leave', 'detail closeOrderGroupActions', 'presets closePresetDialogs'],
      ...['orders renderDeclarants', 'draws renderDrawsFromDomain'],
    ],
  })
  expect(await tab.locator('.show').getAttribute('id')).toBe('orderIntegrityModal')

  expect((await after(tab, () => press('stats'))).told).toContain('statistics renderStats')
  // A recognition that gave up waits until the page is shown again.
  expect((await after(tab, () => press('entry'))).told).not.toContain('entry resumeRecognitionRecovery')
})

test('an overlay hides the tabs for as long as it is open, whatever closes it', async ({ page: tab }) => {
  await start(tab)
  const toggle = () => tab.evaluate(() => document.getElementById('declarantDetail')?.classList.toggle('show'))
  expect(await after(tab, toggle)).toMatchObject({ screen: 'entry', hasTabs: false })
  expect(await after(tab, toggle)).toMatchObject({ screen: 'entry', hasTabs: true })
})

test('a build without statistics has three tabs and no way there', async ({ page: tab }) => {
  await start(tab, ['entry', 'orders', 'settings'])
  expect(await tab.locator('.nav > button').allInnerTexts()).toEqual(['录单', '订单', '设置'])
  expect(await tab.locator('#app').evaluate((app) => app.style.getPropertyValue('--main-nav-count'))).toBe('3')
  expect(await show(tab, 'stats')).toBe(false)
  expect(await after(tab, async () => {})).toMatchObject({ screen: 'entry', tab: 'entry' })
})
