import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./managed-lists-for-tests')
declare let lists: import('./managed-lists-for-tests').ListsForTests

const test = chromiumTest('src/ui/settings/managed-lists-for-tests.ts')

/** Opens the profile 甲, a copy of the default one. */
async function open(page: Page): Promise<void> {
  await page.evaluate(async () => {
    Object.assign(globalThis, { lists: await tested.openLists({}, ['甲', '乙']) })
    lists.show('pricing-list')
  })
  await page.locator('#pricingProfileList .row').filter({ hasText: '甲' }).click()
}

async function told(page: Page): Promise<string[]> {
  await page.waitForFunction(() => lists.told.length > 0)
  return page.evaluate(() => lists.told.splice(0))
}

const field = (page: Page, betType: string, price: '赔率' | '水位') =>
  page.getByLabel(`${betType}${price}`, { exact: true })

const stored = (page: Page, betType: string) =>
  page.evaluate((betType) => {
    const rule = lists.page.store.state.pricingProfiles.profiles[1]?.config.rules[betType]
    return [rule?.odds, rule?.waterPercent]
  }, betType)

test('what is typed is stored, or the field gets back what is', async ({ page }) => {
  await open(page)
  const odds = field(page, '特肖', '赔率')
  const type = async (text: string) => {
    await odds.fill(text)
    await odds.press('Enter')
    return [...(await told(page)), await odds.inputValue(), (await stored(page, '特肖'))[0]]
  }
  expect(await type(' 08 ')).toEqual(['赔率设置已保存', ' 08 ', 8])
  for (const text of ['0', '-1', '1,5', '0x10', '1e999']) {
    expect(await type(text)).toEqual(['请输入有效的赔率或水位', '8', 8])
  }
  expect(await type('')).toEqual(['赔率设置已保存', '', null])
  const row = page.locator('.pricing-rule').filter({ has: odds })
  expect(await row.locator('.pricing-missing').isVisible()).toBe(true)

  await field(page, '特肖', '水位').fill('0')
  await field(page, '特肖', '水位').press('Enter')
  expect([...(await told(page)), ...(await stored(page, '特肖'))]).toEqual(['赔率设置已保存', null, 0])
})

test('a refused save puts the stored odds back', async ({ page }) => {
  await open(page)
  await page.evaluate(() => lists.fillDisk())
  await field(page, '特肖', '赔率').fill('9')
  await field(page, '特肖', '赔率').press('Enter')
  await told(page)
  await expect.poll(() => field(page, '特肖', '赔率').inputValue()).toBe('11')
})

test('water is set for a whole group and leaves half-typed odds alone', async ({ page }) => {
  await open(page)
  await page.click('#savePricingBatch')
  expect(await told(page)).toEqual(['请输入水位百分比'])
  await page.fill('#batchWater', '-1')
  await page.click('#savePricingBatch')
  expect(await told(page)).toEqual(['请输入有效的水位百分比'])

  await page.getByRole('button', { name: '批量水位玩法类型' }).click()
  await page.getByRole('option', { name: '特肖' }).click()
  await page.fill('#batchWater', '2.5')
  await field(page, '特肖带主肖', '赔率').focus()
  await page.keyboard.press('ControlOrMeta+a')
  await page.keyboard.type('9')
  await page.evaluate(() => document.getElementById('savePricingBatch')?.click())
  expect(await told(page)).toEqual(['特肖水位已保存'])
  expect(await stored(page, '特肖带主肖')).toEqual([10, 2.5])
  expect(await stored(page, '平尾')).toEqual([1.75, 3])
  expect(await field(page, '特肖带主肖', '水位').inputValue()).toBe('2.5')
  expect(await field(page, '特肖带主肖', '赔率').inputValue()).toBe('9')
  expect(await page.inputValue('#batchWater')).toBe('')
})

test('a profile gets a new name, but not that of another', async ({ page }) => {
  await open(page)
  const rename = async (name: string) => {
    await page.fill('#pricingProfileName', name)
    await page.press('#pricingProfileName', 'Enter')
    return [...(await told(page)), await page.inputValue('#pricingProfileName')]
  }
  expect(await rename('乙')).toEqual(['配置名称无效或已存在', '甲'])
  expect(await rename(' 熟客 ')).toEqual(['配置名称已保存', '熟客'])
  expect(await page.locator('#pricingPageTitle').innerText()).toBe('熟客')

  await page.fill('#pricingProfileName', '乙')
  await page.click('#renamePricingConfirm')
  await page.waitForFunction(() => !lists.page.store.busy)
  expect(await told(page)).toEqual(['配置名称无效或已存在'])
})
