import type { Page as Tab } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { Page } from './page-state'

declare const tested: typeof import('./write-actions')

const test = chromiumTest('src/ui/shell/write-actions.ts')

/** A form with a field and a button; what its writes did stands in the title. They wait until `goOn` is called. */
async function addForm(tab: Tab, listener: 'click' | 'submit'): Promise<void> {
  await tab.evaluate((type) => {
    const did: string[] = []
    const say = (text: string) => {
      did.push(text)
      document.title = did.join(' ')
    }
    const waiting = new Promise((goOn) => Object.assign(window, { goOn }))
    const page = {
      store: { storageKey: 'ledger', transact: (run: () => unknown) => waiting.then(run) },
      feedback: { failure: (link: string, code: string) => say(`${link}:${code}`) },
      memory: { failedSaveKeys: new Set() },
    } as unknown as Page
    const field = Object.assign(document.createElement('input'), { id: 'name', value: '甲' })
    const button = Object.assign(document.createElement('button'), { id: 'add', innerText: '新增' })
    const form = document.createElement('form')
    form.append(field, button)
    document.getElementById('entry')?.append(form)

    const add = tested.mutationHandler(page, {
      capture: () => field.value,
      run: (name, { currentTarget }) => {
        if (name === '错') throw new Error(name)
        say(`${currentTarget.localName}:${name}`)
      },
      redraw: () => say(button.disabled ? '忙' : '好'),
    })
    const control = type === 'submit' ? form : button
    control.addEventListener(type, add)
    if (type === 'click') form.addEventListener('submit', (event) => event.preventDefault())
  }, listener)
}

const goOn = (tab: Tab) => tab.evaluate('goOn()')

test('a button writes what stood there at the press, and once', async ({ page }) => {
  await addForm(page, 'click')
  await page.dblclick('#add')
  await page.fill('#name', '乙')
  expect(await page.isDisabled('#add')).toBe(true)

  await goOn(page)
  await expect.poll(() => page.title()).toBe('button:甲 好')
  await page.click('#add')
  await expect.poll(() => page.title()).toBe('button:甲 好 button:乙 好')
})

test('a form is sent once and does not leave the page', async ({ page }) => {
  await addForm(page, 'submit')
  await page.dblclick('#add')
  await page.press('#name', 'Enter')
  await goOn(page)
  await expect.poll(() => page.title()).toBe('form:甲 好')
  expect(page.url()).toBe('http://page.test/page.html')
})

test('a write that fails leaves a notice, and the button can be pressed again', async ({ page }) => {
  await addForm(page, 'click')
  await page.fill('#name', '错')
  await page.click('#add')
  await goOn(page)
  await expect.poll(() => page.title()).toBe('save:write-failed 好')
  expect(await page.textContent('#saveFailureNotice')).toBe('上次操作未完成，请核对订单或设置。')
  expect(await page.isVisible('#saveFailureNotice')).toBe(true)
})
