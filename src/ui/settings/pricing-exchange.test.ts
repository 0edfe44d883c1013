import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./managed-lists-for-tests')
declare let lists: import('./managed-lists-for-tests').ListsForTests

const test = chromiumTest('src/ui/settings/managed-lists-for-tests.ts')

const open = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    Object.assign(globalThis, { lists: await tested.openLists({}, ['甲', '乙']) })
    lists.show('pricing-list')
  })

async function told(page: Page): Promise<string[]> {
  await page.waitForFunction(() => lists.told.length > 0)
  return page.evaluate(() => lists.told.splice(0))
}

const names = (page: Page) => page.locator('#pricingProfileList .managed-name').allInnerTexts()

async function exportProfiles(page: Page, ...names: string[]): Promise<void> {
  await page.click('#openPricingExport')
  for (const name of names) await page.getByRole('checkbox', { name }).click()
}

/** A file with this type of bet beside 特码. */
const chooseFile = (page: Page, betType: string): Promise<void> =>
  page.evaluate((betType) => {
    const rule = { status: 'configured', includesPrincipal: true, odds: 2, waterPercent: 0 }
    const rules = { [betType]: { betType, ...rule }, 特码: { betType: '特码', ...rule } }
    const profiles = [
      { name: '甲', rules },
      { name: '丁', rules },
    ]
    lists.file.text = JSON.stringify({ format: 'vorlik-pricing-profiles', version: 1, profiles })
  }, betType)

test('the chosen profiles are written in the order of the list', async ({ page }) => {
  await open(page)
  await exportProfiles(page)
  expect(await page.locator('#confirmPricingExport').isDisabled()).toBe(true)
  await page.click('#cancelPricingExport')
  await exportProfiles(page, '乙', '甲')
  expect(await page.locator('#pricingExportCount').innerText()).toBe('已选 2 项')
  await page.click('#confirmPricingExport')
  expect(await told(page)).toEqual(['赔率文件已保存'])
  expect(await page.locator('#pricingExportModal').isVisible()).toBe(false)
  const written = await page.evaluate(() =>
    JSON.parse(lists.file.text).profiles.map(({ name }: { name: string }) => name),
  )
  expect(written).toEqual(['甲', '乙'])
})

test('a profile that was renamed since the choice is not written', async ({ page }) => {
  await open(page)
  await exportProfiles(page, '甲')
  await page.evaluate(() => lists.page.adoptDomain(tested.workspaceOf({}, ['乙'])))
  await page.click('#confirmPricingExport')
  expect([...(await told(page)), await page.evaluate(() => lists.file.text)]).toEqual([
    '赔率配置已变化，请重新选择',
    '',
  ])
})

test('a file adds profiles, and bets that nobody knows stand last', async ({ page }) => {
  await open(page)
  await chooseFile(page, 'toString')
  await page.click('#importPricingProfiles')
  expect(await page.locator('#pricingImportPreview').innerText()).toBe(
    '将新增 2 项配置；1 项同名配置会加“导入”后缀。已有赔率、订单和申报人不会更改。',
  )
  await page.click('#confirmPricingImport')
  expect(await told(page)).toEqual(['已导入 2 项赔率配置'])
  expect(await names(page)).toEqual(['默认赔率', '甲', '乙', '甲（导入）', '丁'])
  await page.locator('#pricingProfileList .row').last().click()
  expect(await page.locator('#pricingRuleList').locator('h3, .managed-name').allInnerTexts()).toEqual([
    ...['特码', '特码', '其他', 'toString'],
  ])
})

test('after any change of the books a previewed file is refused', async ({ page }) => {
  await open(page)
  await chooseFile(page, '平码')
  await page.click('#importPricingProfiles')
  await page.evaluate(() => lists.page.adoptDomain(tested.workspaceOf({}, ['丙'])))
  await page.click('#confirmPricingImport')
  expect(await told(page)).toEqual(['数据已更新，请重新选择赔率文件'])
  expect(await page.locator('#pricingImportModal').isVisible()).toBe(false)
})

test('a refused save adds nothing and leaves the question open', async ({ page }) => {
  await open(page)
  await chooseFile(page, '平码')
  await page.click('#importPricingProfiles')
  await page.evaluate(() => lists.fillDisk())
  await page.click('#confirmPricingImport')
  expect(await told(page)).toHaveLength(1)
  expect(await page.locator('#pricingImportModal').isVisible()).toBe(true)
  expect(await page.evaluate(() => lists.page.state.pricingProfiles.profiles.length)).toBe(3)
})

test('the phone hands over files that were asked for before the page was loaded', async ({ page }) => {
  await open(page)
  await page.evaluate(() => {
    lists.late({ ok: true, kind: 'export', value: true })
    lists.late({ ok: true, kind: 'export', value: 'x' })
    lists.late({ ok: false, kind: 'import' })
    lists.late({ ok: true, kind: 'import', value: '{' })
  })
  expect(await told(page)).toEqual([
    '赔率文件已保存',
    '赔率文件结果无效，请重试',
    '赔率文件操作已中断，请重试',
    '赔率配置文件不是有效 JSON',
  ])
})
