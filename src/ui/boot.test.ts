import type { BrowserContext, Page } from 'playwright-core'
import { build } from 'vite'
import { beforeAll, expect, vi } from 'vitest'
import { AndroidDomainRuntime as runtime } from '../ledger/domain-runtime'
import type { HostForTests } from '../platform/bridge/host-for-tests'
import { chromiumTest } from './controls/chromium-for-tests'

/** On a phone only. */
declare const host: HostForTests

const KEY = runtime.authority.persistence.storageKey

const test = chromiumTest('src/platform/bridge/host-for-tests.ts')
vi.setConfig({ testTimeout: 30_000, hookTimeout: 30_000 })

/** The page as it is built, but with room for a host. */
const files = new Map<string, string>()
beforeAll(async () => {
  const built = await build({ logLevel: 'error', build: { write: false } })
  for (const file of [built].flat().flatMap((result) => ('output' in result ? result.output : []))) {
    const text = String(file.type === 'chunk' ? file.code : file.source)
    files.set(`/${file.fileName}`, text.replace('</body>', '<script src="/host.js"></script></body>'))
  }
})

const TYPES = new Map([
  ['html', 'text/html'],
  ['css', 'text/css'],
  ['js', 'text/javascript'],
])

async function newBrowser(tab: Page): Promise<BrowserContext> {
  const browser = await tab.context().browser()?.newContext()
  if (!browser) throw new Error('no browser')
  await browser.route('**/*', (route) => {
    const { pathname } = new URL(route.request().url())
    const body = files.get(pathname)
    const contentType = TYPES.get(pathname.replace(/.*\./, '')) ?? ''
    return route.fulfill(body === undefined ? { status: 404 } : { contentType, body })
  })
  return browser
}

async function openPage(browser: BrowserContext, address = ''): Promise<Page> {
  const page = await browser.newPage()
  await page.goto(`http://127.0.0.1:4173/page.html${address}`)
  return page
}

/** The page on a phone that has stored this ledger. Its host lives as long as the page. */
async function openOnPhone(tab: Page, script: string, ledger: string, address?: string): Promise<Page> {
  const body = `${script}
    document.querySelector('.preview-shell').hidden = true
    globalThis.AndroidNativeHost = globalThis.host = tested.hostForTests()
    Object.defineProperty(host, 'page', { get: () => AndroidNativePlatform })
    host.stored.set('${KEY}', ${JSON.stringify(ledger)})`
  const browser = await newBrowser(tab)
  await browser.route('**/host.js', (route) => route.fulfill({ contentType: 'text/javascript', body }))
  const page = await openPage(browser, address)
  await page.waitForFunction(() => host.asked.includes('ready'))
  return page
}

/** The phone's key; tells whether the app closes. */
const pressBack = (page: Page) =>
  page.evaluate(() => {
    host.asked.length = 0
    globalThis.AndroidNativePlatform?.back?.()
    return host.asked.includes('finish')
  })

test('the phone hears that the page is ready, and its key reaches the page', async ({ tab, script }) => {
  const ledger = JSON.stringify(runtime.createState())
  const page = await openOnPhone(tab, script, ledger, '?page=settings&width=412')
  expect(await page.locator('html').getAttribute('data-app-booting')).toBeNull()
  expect(await page.locator('.screen:visible').getAttribute('id')).toBe('settings')
  expect(await page.locator('.preview-shell').evaluate((shell) => shell.style.maxWidth)).toBe('412px')
  expect(await page.locator('#recognized').getAttribute('data-recognition-mode')).toBe('worker')

  await page.evaluate(() => document.getElementById('clearLedgerModal')?.classList.add('show'))
  expect(await pressBack(page)).toBe(false)
  expect(await pressBack(page)).toBe(true)
})

test('the key closes layer after layer, and leads back from page to page', async ({ tab, script }) => {
  const { state } = runtime.addDeclarant(runtime.createState(), '甲')
  const address = `?page=settings&declarant=${state.declarants[0]?.id}&policy=1`
  const page = await openOnPhone(tab, script, runtime.serializeState(state), address)
  const open = () =>
    page.locator('.screen.active, .show, #vorlikZodiacMask').evaluateAll((all) => all.map(({ id }) => id))
  const steps = async (...taps: readonly string[]) => {
    for (const text of taps)
      await page.locator('.screen.active, .overlay.show').last().locator('button', { hasText: text }).first().click()
    const seen = [(await open()).join(' ')]
    while (!(await pressBack(page))) seen.push((await open()).join(' '))
    return seen
  }
  expect(await steps()).toEqual(['settings declarantDetail declarantSettings', 'settings declarantDetail', 'settings'])
  expect(await steps('生肖号码')).toEqual(['settings vorlikZodiacMask', 'settings'])
  expect(await steps('赔率设置', '默认赔率')).toEqual(['pricing', 'pricing-list', 'settings'])
  expect(await steps('文字替换预设')).toEqual(['replacement', 'settings'])
  expect(await steps('申报人设置', '甲', '申报人名称')).toEqual([
    'declarant-list declarantSettings declarantRenameModal',
    ...['declarant-list declarantSettings', 'declarant-list', 'settings'],
  ])
})

test('a damaged ledger stops the page and stays as it is', async ({ tab, script }) => {
  const damaged = JSON.stringify({ ...runtime.createState(), draws: [5] })
  const page = await openOnPhone(tab, script, damaged)
  expect(await page.locator('#orderIntegrityModal').innerText()).toContain('开奖结果第1条记录格式损坏')
  expect(await page.locator('.screen:not([inert]), .nav:not([inert])').count()).toBe(0)
  expect(await page.evaluate((key) => host.stored.get(key), KEY)).toBe(damaged)
  expect(await pressBack(page)).toBe(true)

  expect(await page.evaluate(() => document.activeElement?.textContent?.trim())).toBe('重新检查')
  await Promise.all([page.waitForEvent('load'), page.keyboard.press('Enter')])
})

test('in a browser a second page may read, and says why it may not write', async ({ tab }) => {
  const browser = await newBrowser(tab)
  const first = await openPage(browser)
  await first.waitForSelector('html:not([data-app-booting])')
  const second = await openPage(browser)
  await second.waitForSelector('#toast.show')
  expect(await second.locator('#toast').textContent()).toContain('另一个页面正在使用此数据')
  expect(await second.locator('.nav > button').count()).toBe(4)
})
