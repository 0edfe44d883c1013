import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./managed-lists-for-tests')
declare let lists: import('./managed-lists-for-tests').ListsForTests

const test = chromiumTest('src/ui/settings/managed-lists-for-tests.ts')

const open = (page: Page, profiles: readonly string[], people: Readonly<Record<string, string>> = {}): Promise<void> =>
  page.evaluate(
    async ([profiles, people]) => {
      Object.assign(globalThis, { lists: await tested.openLists(people, profiles) })
      lists.show('pricing-list')
    },
    [profiles, people] as const,
  )

async function told(page: Page): Promise<string[]> {
  await page.waitForFunction(() => lists.told.length > 0)
  return page.evaluate(() => lists.told.splice(0))
}

const row = (page: Page, name: string) => page.locator('#pricingProfileList .row').filter({ hasText: name })
const names = (page: Page) => page.locator('#pricingProfileList .managed-name').allInnerTexts()

test('with the default profile alone there is nothing to choose', async ({ page }) => {
  await open(page, [])
  expect(await page.locator('#pricing-list .managed-caption > button').isDisabled()).toBe(true)
})

test('profiles in use are spared, the others go together', async ({ page }) => {
  await open(page, ['甲', '乙', '丙'], { 老王: '乙' })
  await page.click('#pricing-list .managed-caption > button')
  expect(await page.locator('#pricingProfileList small').allInnerTexts()).toEqual(['默认', '使用中'])
  expect(await row(page, '乙').isDisabled()).toBe(true)
  await page.click('#pricing-list .pick-all')
  await page.click('#pricing-list .selection-bar > :last-child')
  expect(await page.locator('#pricingDeleteModal p').innerText()).toBe('确认删除2项赔率配置？')
  await page.click('#confirmPricingDelete')
  expect(await told(page)).toEqual(['已删除2项配置'])
  expect(await names(page)).toEqual(['默认赔率', '乙'])
  expect(await page.locator('#pricing-list .selection-bar').isVisible()).toBe(false)
})

test('one profile that came into use keeps all that were to go with it', async ({ page }) => {
  await open(page, ['甲', '乙'])
  await page.click('#pricing-list .managed-caption > button')
  await page.click('#pricing-list .pick-all')
  await page.click('#pricing-list .selection-bar > :last-child')
  await page.evaluate(() => {
    const { page } = lists
    const [declarant] = tested.workspaceOf({ 老王: '乙' }, []).declarants
    if (declarant) page.adoptDomain({ ...page.state, declarants: [declarant] })
  })
  await page.click('#confirmPricingDelete')
  expect(await told(page)).toEqual(['配置正在使用'])
  await page.click('#confirmPricingDelete')
  expect(await told(page)).toEqual(['删除预览已失效'])
  expect(await names(page)).toEqual(['默认赔率', '甲', '乙'])
})

test('an open profile is deleted by its name, the default one never', async ({ page }) => {
  await open(page, ['甲'])
  await row(page, '甲').click()
  await page.click('#deletePricingProfile')
  expect(await page.locator('#pricingDeleteModal p').innerText()).toBe('确认删除“甲”？')
  await page.click('#confirmPricingDelete')
  expect(await told(page)).toEqual(['已删除“甲”'])
  expect(await page.locator('#pricingPageTitle').innerText()).toBe('默认赔率')
  for (const id of ['pricingProfileName', 'renamePricingConfirm', 'deletePricingProfile']) {
    expect(await page.locator(`#${id}`).isDisabled()).toBe(true)
  }
})

test('a new profile gets a free name and is the one that opens', async ({ page }) => {
  await open(page, ['甲'])
  await page.click('text=新增配置')
  expect(await told(page)).toEqual(['请输入配置名称'])
  await page.fill('#newPricingName', ' 甲 ')
  await page.click('text=新增配置')
  expect(await told(page)).toEqual(['已新增赔率配置'])
  expect(await names(page)).toEqual(['默认赔率', '甲', '甲2'])
  expect([await page.inputValue('#newPricingName'), await page.inputValue('#pricingProfileName')]).toEqual(['', '甲2'])
})
