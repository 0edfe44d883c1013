import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./settings-for-tests')
declare let settings: import('./settings-for-tests').SettingsForTests

const test = chromiumTest('src/ui/settings/settings-for-tests.ts')

const open = (page: Page, stored: Readonly<Record<string, string>> = {}): Promise<void> =>
  page.evaluate(async (stored) => {
    Object.assign(globalThis, { settings: await tested.openSettings(stored) })
  }, stored)

async function told(page: Page): Promise<string[]> {
  await page.waitForFunction(() => settings.told.some((text) => /已/.test(text)))
  return page.evaluate(() => settings.told.splice(0))
}

const states = (page: Page) =>
  page.getByRole('switch').evaluateAll((rows) => rows.map((row) => `${row.textContent?.trim()} ${row.ariaChecked}`))

test('each switch is stored, and takes effect at once', async ({ page }) => {
  await open(page, { 'orvelle-android-draw-auto-collapse': 'false' })
  expect(await states(page)).toEqual(['录单自动粘贴 true', '自动刷新开奖 false', '开奖区自动折叠 false'])

  const effects = [
    ['settingsAutoPaste', ['自动粘贴已关闭']],
    ['settingsAutoPaste', ['paste', '自动粘贴已开启']],
    ['settingsDrawAutoRefresh', ['refresh true', '已保存']],
    ['settingsDrawCollapse', ['collapse', '已保存']],
  ] as const
  for (const [id, effect] of effects) {
    await page.click(`#${id}`)
    expect(await told(page)).toEqual(effect)
  }
  expect(await states(page)).toEqual(['录单自动粘贴 true', '自动刷新开奖 true', '开奖区自动折叠 true'])
  const stored = await page.evaluate(() => [...settings.host.stored].filter(([, text]) => text === 'true'))
  expect(stored.map(([key]) => key).sort()).toEqual([
    'orvelle-android-draw-auto-collapse',
    'orvelle-android-draw-auto-refresh-v1',
    'orvelle-android-preview-autopaste-v1',
  ])
})

test('two quick taps switch once', async ({ page }) => {
  await open(page)
  await page.evaluate(() => {
    const row = document.querySelector<HTMLElement>('#settingsDrawAutoRefresh')
    row?.click()
    row?.click()
  })
  await told(page)
  expect((await states(page))[1]).toBe('自动刷新开奖 true')
})

test('what cannot be stored does not switch', async ({ page }) => {
  await open(page)
  await page.evaluate(() => settings.fillDisk(true))
  await page.click('#settingsDrawAutoRefresh')
  await page.locator('#saveFailureNotice').waitFor()
  expect((await states(page))[1]).toBe('自动刷新开奖 false')
  expect(await page.evaluate(() => settings.told)).toEqual([])
})

test('the lock asks the picture service for its settings, where there is one', async ({ page }) => {
  await open(page)
  await page.click('#visionSettings')
  await page.evaluate(() => {
    const VorlikVision = { settings: () => settings.told.push('已打开') }
    Object.assign(globalThis, { VorlikVision })
  })
  await page.click('#visionSettings')
  expect(await told(page)).toEqual(['已打开'])
})

test.for([
  ['文字替换预设', 'replacement'],
  ['申报人设置', 'declarant-list'],
  ['赔率设置', 'pricing-list'],
  ['开奖号码影响', 'draw-impact'],
] as const)('%s leads on, to a page without tabs', async ([label, screen], { page }) => {
  await open(page)
  await page.click(`#settings >> text=${label}`)
  expect(await page.locator('.screen.active').getAttribute('id')).toBe(screen)
  await expect.poll(() => page.locator('.nav').isVisible()).toBe(false)
})
