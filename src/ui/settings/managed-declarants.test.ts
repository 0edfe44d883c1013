import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./managed-lists-for-tests')
declare let lists: import('./managed-lists-for-tests').ListsForTests

const test = chromiumTest('src/ui/settings/managed-lists-for-tests.ts')
const DEFAULT = 'default-pricing-profile'

const open = (page: Page, people: readonly string[]): Promise<void> =>
  page.evaluate(
    async (people) => {
      Object.assign(globalThis, { lists: await tested.openLists(Object.fromEntries(people)) })
      lists.show('declarant-list')
    },
    people.map((name) => [name, DEFAULT] as const),
  )

const told = (page: Page): Promise<string[]> => page.evaluate(() => lists.told.splice(0))
const row = (page: Page, name: string) => page.locator(`#manageDeclarantList [data-id="${name}"]`)
const count = (page: Page) => page.locator('#declarant-list .selection-bar > span').innerText()

test('a tap opens the settings of a person, a held finger its menu', async ({ page }) => {
  await open(page, ['Amy', '乙'])
  await row(page, 'Amy').click()
  await row(page, '乙').click({ delay: 600 })
  await page.getByRole('menuitem', { name: '删除' }).click()
  await row(page, '乙').click({ button: 'right' })
  await page.getByRole('menuitem', { name: '设置' }).click()
  expect(await told(page)).toEqual([
    'openManagedPolicy [{"id":"Amy"}]',
    'requestDeclarantDelete [{"id":"乙"},{"managed":true}]',
    'openManagedPolicy [{"id":"乙"}]',
  ])
})

test('whoever the search hides is chosen no more, and no menu opens while one chooses', async ({ page }) => {
  await open(page, ['Amy', '乙'])
  await page.click('#declarant-list .managed-caption > button')
  await row(page, 'Amy').click({ button: 'right' })
  expect(await page.locator('#contextMenu').isVisible()).toBe(false)
  await page.click('#declarant-list .pick-all')
  expect(await count(page)).toBe('已选 2 项')

  await page.fill('#manageDeclarantSearch', ' aMY友 ')
  expect([await count(page), await page.locator('#manageDeclarantList .row').count()]).toEqual(['已选 1 项', 1])
  await page.click('#clearManageDeclarantSearch')
  expect([await count(page), await row(page, '乙').getAttribute('aria-pressed')]).toEqual(['已选 1 项', 'false'])
  await page.click('#declarant-list .selection-bar > :last-child')
  expect(await told(page)).toEqual(['prepareDeclarantDeletion [{"people":["Amy"]}]'])

  await page.evaluate(() => lists.show('settings'))
  await page.evaluate(() => lists.show('declarant-list'))
  expect(await page.locator('#declarant-list .managed-caption > button').innerText()).toBe('选择')
})

test('a search without a result says so and offers nothing to choose', async ({ page }) => {
  await open(page, ['Amy'])
  await page.fill('#manageDeclarantSearch', '没有')
  expect(await page.getByText('暂无申报人').isVisible()).toBe(true)
  expect(await page.locator('#declarant-list .managed-caption > button').isDisabled()).toBe(true)
})

test('a new person is stored and stands in the list; a taken name stays in the field', async ({ page }) => {
  await open(page, ['Amy'])
  const add = async (name: string) => {
    await page.fill('#newDeclarantName', name)
    await page.press('#newDeclarantName', 'Enter')
    await page.waitForFunction(() => lists.told.length > 0)
    return [...(await told(page)), await page.inputValue('#newDeclarantName')]
  }
  expect(await add('<b>丙</b>')).toEqual(['已添加申报人', ''])
  expect(await page.getByRole('button', { name: '<b>丙</b>' }).isVisible()).toBe(true)
  expect(await add('Amy')).toEqual(['该名称已存在或已被接纳', 'Amy'])
  expect(await page.evaluate(() => [...lists.host.stored.values()].join().includes('<b>丙</b>'))).toBe(true)
})
