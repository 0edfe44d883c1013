import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./settings-for-tests')
declare let settings: import('./settings-for-tests').SettingsForTests

const test = chromiumTest('src/ui/settings/settings-for-tests.ts')

async function open(page: Page): Promise<void> {
  await page.evaluate(async () => {
    Object.assign(globalThis, { settings: await tested.openSettings() })
  })
  await enter(page)
}

const enter = (page: Page) => page.click('#settings >> text=开奖号码影响')
const option = (page: Page, play: string, name: string) =>
  page.getByRole('radiogroup', { name: `${play}影响范围`, exact: true }).getByRole('radio', { name })
const chosen = (page: Page, play: string) => page.locator(`input[name="${play}"]:checked`).getAttribute('value')
const saved = (page: Page, play: string) =>
  page.evaluate((play) => settings.page.store.state.drawImpactSettings.scopes[play], play)
const toast = async (page: Page) => {
  await page.waitForFunction(() => settings.told.length > 0)
  return page.evaluate(() => settings.told.splice(0))
}

test('a choice counts once it is saved', async ({ page }) => {
  await open(page)
  expect([await chosen(page, '平尾'), await chosen(page, '三中三')]).toEqual(['all', 'regular'])
  await option(page, '平特尾', '仅前6个').check()
  expect(await page.locator('.impact-option.selected', { has: page.locator('[name="平尾"]') }).innerText()).toBe(
    '前6个',
  )
  expect(await saved(page, '平尾')).toBe('all')

  await page.click('#saveDrawImpact')
  expect(await toast(page)).toEqual(['开奖号码影响已保存'])
  expect([await saved(page, '平尾'), await saved(page, '三中三')]).toEqual(['regular', 'regular'])
  expect(await page.locator('#settings').isVisible()).toBe(true)
})

test.for(['#cancelDrawImpact', '#draw-impact [data-back]'])('%s forgets the choices', async (way, { page }) => {
  await open(page)
  await option(page, '平特', '仅前6个').check()
  await page.click(way)
  await enter(page)
  expect(await chosen(page, '平特')).toBe('all')
})

test('choices that could not be saved stay, to be saved again', async ({ page }) => {
  await open(page)
  await option(page, '平特', '仅前6个').check()
  await page.evaluate(() => settings.fillDisk(true))
  await page.click('#saveDrawImpact')
  expect(await toast(page)).not.toContain('开奖号码影响已保存')
  expect([await chosen(page, '平特'), await saved(page, '平特')]).toEqual(['regular', 'all'])

  await page.evaluate(() => settings.fillDisk(false))
  await page.click('#saveDrawImpact')
  expect(await toast(page)).toEqual(['开奖号码影响已保存'])
  expect(await saved(page, '平特')).toBe('regular')
})
