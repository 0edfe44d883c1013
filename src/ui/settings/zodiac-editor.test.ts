import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./zodiac-editor')

const test = chromiumTest('src/ui/settings/zodiac-editor.ts')
const KEY = 'vorlik.zodiac.custom'

/** On the first day of the 马 year, or at another time. */
async function open(page: Page, time = '2026-02-17T00:00:00'): Promise<void> {
  await page.evaluate((time) => {
    const { getTime } = new Date(time)
    Date.now = () => getTime.call(new Date(time))
    tested.openZodiacEditor(() => location.reload())
  }, time)
}

const field = (page: Page, zodiac: string) => page.getByLabel(zodiac, { exact: true })
const stored = (page: Page) => page.evaluate((key) => localStorage.getItem(key), KEY)
const source = (page: Page) => page.locator('#vorlikZodiacMask b').innerText()

async function press(page: Page, name: string): Promise<void> {
  const reloaded = page.waitForEvent('load')
  await page.getByRole('button', { name }).click()
  await reloaded
}

test('the table of the lunar year, until the user stores another', async ({ page }) => {
  await open(page, '2026-02-16T23:59:59')
  expect(await field(page, '蛇').inputValue()).toBe('1,13,25,37,49')
  await open(page)
  expect([await source(page), await field(page, '马').inputValue()]).toEqual(['自动（按农历年）', '1,13,25,37,49'])

  await field(page, '马').fill('02、14；26 38')
  await field(page, '蛇').fill('01,13,25,37,49')
  await press(page, '保存')
  expect(await stored(page)).toMatch(/^\{"鼠":\[7,19,31,43\],.*"蛇":\[1,13,25,37,49\],"马":\[2,14,26,38\],/)
  await open(page)
  expect([await source(page), await field(page, '马').inputValue()]).toEqual(['自定义', '2,14,26,38'])

  await press(page, '恢复自动')
  expect(await stored(page)).toBeNull()
})

test('what is wrong is told, and nothing stored', async ({ page }) => {
  await open(page)
  const faults = [
    [' ', '鼠 没填'],
    ['9'.repeat(400), '鼠 里有非数字内容'],
    ['无', '鼠 需要 4 或 5 个号码'],
    ['0,12,24,36', '鼠 里有无效号码：0'],
    ['7,19,31,7', '号码 7 重复了'],
  ] as const
  for (const [text, fault] of faults) {
    await field(page, '鼠').fill(text)
    await page.getByRole('button', { name: '保存' }).click()
    expect(await page.getByRole('alert').innerText()).toBe(fault)
  }
  await field(page, '鼠').fill('7,19,31,43')
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new Error('已满')
    }
  })
  await page.getByRole('button', { name: '保存' }).click()
  expect(await page.getByRole('alert').innerText()).toBe('保存失败：已满')
  expect(await stored(page)).toBeNull()
})

test('the keys open it, a tap beside the card closes it', async ({ page }) => {
  await page.evaluate(() => tested.startZodiacShortcut(() => {}))
  await page.keyboard.press('Control+Alt+Z')
  await page.locator('#vorlikZodiacMask').click({ position: { x: 3, y: 3 } })
  expect(await page.locator('#vorlikZodiacMask').count()).toBe(0)
})
