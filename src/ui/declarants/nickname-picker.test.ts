import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./picker-for-tests')
declare let picker: import('./picker-for-tests').PickerForTests

const test = chromiumTest('src/ui/declarants/picker-for-tests.ts')

/** Opens the panel and ticks these nicknames. */
async function tick(page: Page, people: Record<string, string[]>, nicknames: string[]): Promise<void> {
  await page.evaluate((people) => {
    Object.assign(globalThis, { picker: tested.openPicker(people) })
  }, people)
  await page.click('#nicknameAcceptTrigger')
  for (const name of nicknames) await page.getByRole('option', { name, exact: true }).click()
}

const label = (page: Page) => page.locator('#nicknameAcceptLabel').innerText()
const accept = (page: Page) => page.locator('#acceptNickname')

test.for<[people: Record<string, string[]>, ticked: string[], toast: string, after: string]>([
  [{ 甲: ['甲'], 乙: ['乙'] }, ['乙'], '“乙”的订单已归入甲', '甲=甲,乙 2'],
  [{ 甲: ['甲'], 乙: ['乙'], 丙: ['丙'] }, ['丙', '乙'], '2 个昵称的订单已归入甲', '甲=甲,丙,乙 3'],
  [{ 甲: ['甲', '乙'] }, ['乙'], '已更新昵称接纳', '甲=甲 1 乙=乙 0'],
])('%j, pressed %j: %s', async ([people, ticked, toast, after], { page }) => {
  await tick(page, people, ticked)
  await accept(page).click()
  await expect.poll(() => page.evaluate(() => picker.toasts)).toEqual([toast])
  expect(await page.evaluate(() => picker.people())).toBe(after)
  expect(await page.locator('#nicknameAcceptPanel').isVisible()).toBe(false)
  await expect.poll(() => accept(page).isDisabled()).toBe(true)
})

test('there is something to confirm only while the ticks differ', async ({ page }) => {
  await tick(page, { 甲: ['甲'], 乙: ['乙'] }, ['乙'])
  expect([await label(page), await accept(page).isEnabled()]).toEqual(['已选 1 个', true])
  await page.getByRole('option', { name: '乙' }).click()
  expect([await label(page), await accept(page).isEnabled()]).toEqual(['选择昵称', false])
})

test('where two people claim a nickname, none is offered', async ({ page }) => {
  await tick(page, { 甲: ['甲'], 乙: ['乙', '丁'], 丙: ['丙', '丁'] }, [])
  expect([await label(page), await page.locator('#nicknameAcceptOptions').innerText()]).toEqual([
    '暂无昵称',
    '暂无昵称',
  ])
  expect(await accept(page).isDisabled()).toBe(true)
})

test('after a refused save the ticks stay, to be confirmed again', async ({ page }) => {
  await tick(page, { 甲: ['甲'], 乙: ['乙'] }, ['乙'])
  await page.evaluate(() => {
    picker.refusal = '存储已满'
  })
  await accept(page).click()
  await expect.poll(() => page.evaluate(() => picker.toasts)).toEqual(['存储已满'])
  expect(await page.evaluate(() => picker.people())).toBe('甲=甲 1 乙=乙 1')
  await expect.poll(() => accept(page).isEnabled()).toBe(true)
  expect(await label(page)).toBe('已选 1 个')
})
