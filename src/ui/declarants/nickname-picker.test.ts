import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./declarants-for-tests')
declare let opened: import('./declarants-for-tests').DeclarantsForTests

const test = chromiumTest('src/ui/declarants/declarants-for-tests.ts')

/** Opens the panel and ticks these nicknames. */
async function tick(page: Page, people: Record<string, string[]>, nicknames: string[]): Promise<void> {
  await page.evaluate(async (people) => {
    Object.assign(globalThis, { opened: await tested.openPeople(people) })
  }, people)
  await page.click('#nicknameAcceptTrigger')
  for (const name of nicknames) await page.getByRole('option', { name, exact: true }).click()
}

/** Everybody as `甲=甲,乙`, with the number of messages. */
const everybody = (page: Page) =>
  page.evaluate(() =>
    opened.page.declarants.map(({ name, nicknames, orders }) => `${name}=${nicknames} ${orders}`).join(' '),
  )

const label = (page: Page) => page.locator('#nicknameAcceptLabel').innerText()
const accept = (page: Page) => page.locator('#acceptNickname')

test.for<[people: Record<string, string[]>, ticked: string[], toast: string, after: string]>([
  [{ 甲: ['甲'], 乙: ['乙'] }, ['乙'], '“乙”的订单已归入甲', '甲=甲,乙 2'],
  [{ 甲: ['甲'], 乙: ['乙'], 丙: ['丙'] }, ['丙', '乙'], '2 个昵称的订单已归入甲', '甲=甲,丙,乙 3'],
  [{ 甲: ['甲', '乙'] }, ['乙'], '已更新昵称接纳', '甲=甲 1 乙=乙 0'],
])('%j, pressed %j: %s', async ([people, ticked, toast, after], { page }) => {
  await tick(page, people, ticked)
  await accept(page).click()
  await expect.poll(() => page.evaluate(() => opened.told)).toEqual([toast])
  expect(await everybody(page)).toBe(after)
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
  await tick(page, { 甲: ['甲'], 乙: ['乙'], 丙: ['丙'] }, [])
  await page.evaluate(() => {
    const { page, port, person } = opened
    const declarants = page.state.declarants.map((one) => ({ ...one, nicknames: [...one.nicknames, '丁'] }))
    page.adoptDomain({ ...page.state, declarants })
    port.openManagedPolicy(person('甲'))
  })
  await page.click('#nicknameAcceptTrigger')
  expect([await label(page), await page.locator('#nicknameAcceptOptions').innerText()]).toEqual([
    '暂无昵称',
    '暂无昵称',
  ])
  expect(await accept(page).isDisabled()).toBe(true)
})

test('after a refused save the ticks stay, to be confirmed again', async ({ page }) => {
  await tick(page, { 甲: ['甲'], 乙: ['乙'] }, ['乙'])
  await page.evaluate(() => opened.fillDisk())
  await accept(page).click()
  await expect
    .poll(() => page.evaluate(() => opened.told))
    .toEqual(['本机存储不可写，本次未保存，请检查存储空间或权限后重试'])
  expect(await everybody(page)).toBe('甲=甲 1 乙=乙 1')
  await expect.poll(() => accept(page).isEnabled()).toBe(true)
  expect(await label(page)).toBe('已选 1 个')
})
