import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from './chromium-for-tests'

declare const tested: typeof import('./choice-menu')

const test = chromiumTest('src/ui/controls/choice-menu.ts')

/** One custom select for each name, 甲 and 乙 to choose from; the page's title tells of every change. */
async function addSelects(page: Page, names: readonly string[], card = ''): Promise<void> {
  await page.evaluate(
    ({ names, card }) => {
      document.title = ''
      for (const name of names) {
        const box = Object.assign(document.createElement('div'), { className: card })
        const custom = Object.assign(document.createElement('div'), { className: 'aui-select' })
        const select = Object.assign(document.createElement('select'), {
          id: name,
          className: 'aui-select-native',
          hidden: true,
        })
        const trigger = Object.assign(document.createElement('button'), {
          id: `${name}Trigger`,
          className: 'aui-select-trigger',
        })
        const menu = Object.assign(document.createElement('div'), {
          id: `${name}Menu`,
          className: 'aui-select-menu',
        })
        select.append(new Option('甲', 'a'), new Option('乙', 'b'))
        trigger.append(Object.assign(document.createElement('span'), { id: `${name}Label` }))
        custom.append(select, trigger, menu)
        box.append(custom)
        document.getElementById('entry')?.append(box)
        box.addEventListener('change', () => {
          document.title += `${select.value}${menu.classList.contains('show') ? '开着' : '已关'}`
        })
        tested.bindAuiSingleSelect({
          select: name,
          trigger: trigger.id,
          label: `${name}Label`,
          menu: menu.id,
        })
      }
    },
    { names, card },
  )
}

const openMenus = (page: Page) =>
  page.locator('.aui-select-trigger[aria-expanded=true] + .show').evaluateAll((menus) => menus.map(({ id }) => id))

test('an option is chosen', async ({ page }) => {
  await addSelects(page, ['mode'])
  expect(await page.locator('#modeLabel').textContent()).toBe('甲')

  await page.click('#modeTrigger')
  await page.getByRole('option', { name: '乙' }).click()
  expect(await page.title()).toBe('b已关')
  expect(await page.locator('#modeLabel').textContent()).toBe('乙')
  expect(await page.locator('.aui-select-option.selected').getAttribute('data-aui-value')).toBe('b')
})

test('without options there is nothing to choose', async ({ page }) => {
  await addSelects(page, ['mode'])
  await page.evaluate(() => {
    const select = document.querySelector<HTMLSelectElement>('#mode')
    select?.replaceChildren()
    if (select) select.disabled = true
    tested.syncAuiSingleSelect({ select: 'mode', trigger: 'modeTrigger', label: 'modeLabel', menu: 'modeMenu' })
  })
  expect(await page.locator('#modeTrigger').textContent()).toBe('请选择')
  expect(await page.locator('#modeTrigger').isDisabled()).toBe(true)
})

test.for([
  ['', ['twoMenu']],
  ['policy-card', ['oneMenu', 'twoMenu']],
] as const)('menus in "%s" that are open together', async ([card, open], { page }) => {
  await addSelects(page, ['one', 'two'], card)
  await page.click('#oneTrigger')
  await page.click('#twoTrigger')
  expect(await openMenus(page)).toEqual(open)

  await page.click('#app', { position: { x: 200, y: 600 } })
  expect(await openMenus(page)).toEqual([])
})
