import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from './chromium-for-tests'

declare const tested: typeof import('./anchored-menu')

const test = chromiumTest('src/ui/controls/anchored-menu.ts')

/** A row of 60 px in a list that scrolls, beside another one that does too; its menu is open. */
async function openMenu(page: Page, rowTop: number): Promise<void> {
  await page.evaluate((rowTop) => {
    const [list, other] = ['list', 'other'].map((id, index) => {
      const scroller = Object.assign(document.createElement('div'), { id })
      scroller.style.cssText = `position: absolute; top: 0; left: ${index * 300}px; width: 300px; height: 700px; overflow: auto`
      const row = scroller.appendChild(document.createElement('button'))
      row.style.cssText = `display: block; width: 100%; height: 60px; margin: ${rowTop}px 0 2000px`
      document.getElementById('app')?.prepend(scroller)
      return scroller
    })
    const row = list?.firstElementChild
    if (!(row instanceof HTMLElement) || !other) throw new Error('no row')
    document.title = ''
    const action = () => {
      document.title = `删除，菜单${document.querySelector('.context-menu.show') ? '开着' : '已关'}`
    }
    tested.openContextMenu(row, [
      { label: '设置', action: () => {} },
      { label: '删除', danger: true, action },
    ])
  }, rowTop)
}

const isOpen = (page: Page) => page.locator('#contextMenu').isVisible()

// Two items of 48 px, and 8 px free on both sides.
test.for([
  [112, { side: 'above', top: 8 }],
  [111, { side: 'below', top: 179 }],
  [600, { side: 'above', top: 496 }],
] as const)('beside a row at %i px', async ([rowTop, place], { page }) => {
  await openMenu(page, rowTop)
  const menu = await page.locator('#contextMenu').evaluate((menu) => {
    const { top, right } = menu.getBoundingClientRect()
    return { side: menu.getAttribute('data-side'), top, right }
  })
  expect(menu).toEqual({ ...place, right: 300 })
})

test('in an app that is drawn smaller the menu still meets its row', async ({ page }) => {
  await page.evaluate(() => {
    const app = document.getElementById('app')
    if (app) app.style.transform = 'scale(0.5)'
  })
  await openMenu(page, 300)
  const gap = await page.evaluate(() => {
    const [menu, row] = ['#contextMenu', '#list > button'].map((name) => document.querySelector(name))
    return (row?.getBoundingClientRect().top ?? 0) - (menu?.getBoundingClientRect().bottom ?? 0)
  })
  expect(gap).toBeCloseTo(4)
})

test('an item closes the menu before it acts', async ({ page }) => {
  await openMenu(page, 300)
  await page.getByRole('menuitem', { name: '删除' }).click()
  expect(await page.title()).toBe('删除，菜单已关')
})

test.for<[turn: string, stays: boolean, (page: Page) => Promise<unknown>]>([
  ['a press on its row', true, (page) => page.mouse.click(50, 330)],
  ['a press elsewhere', false, (page) => page.mouse.click(50, 500)],
  ['its list scrolls', false, (page) => page.locator('#list').evaluate((list) => list.scrollBy(0, 5))],
  ['another list scrolls', true, (page) => page.locator('#other').evaluate((list) => list.scrollBy(0, 5))],
  ['the keyboard rises', false, (page) => page.setViewportSize({ width: 390, height: 400 })],
])('%s: the menu stays %s', async ([, stays, turn], { page }) => {
  await page.setViewportSize({ width: 390, height: 700 })
  await openMenu(page, 300)
  await turn(page)
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))))
  expect(await isOpen(page)).toBe(stays)
})
