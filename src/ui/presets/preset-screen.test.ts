import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./presets-for-tests')
declare let presets: import('./presets-for-tests').PresetsForTests

const test = chromiumTest('src/ui/presets/presets-for-tests.ts')

const THREE = [
  ['篮', '蓝'],
  ['井', ' '],
  ['莲', '连'],
] as const

const open = (page: Page, given: readonly (readonly [string, string])[] = THREE): Promise<void> =>
  page.evaluate(async (given) => {
    Object.assign(globalThis, { presets: await tested.openPresets(given) })
  }, given)

async function told(page: Page): Promise<string[]> {
  await page.waitForFunction(() => presets.told.some((text) => text !== 'recognised'))
  return page.evaluate(() => presets.told.splice(0))
}

const stored = (page: Page) => page.evaluate(() => presets.stored())
const row = (page: Page, source: string) => page.locator(`[data-preset="${source}"]`)
const rows = async (page: Page) =>
  (await page.locator('#presetList .row').allInnerTexts()).map((text) => text.trim().replace(/\s+/g, '→'))
const question = (page: Page) => page.locator('#presetDeleteCopy').innerText()
const openDialogs = (page: Page) =>
  page.locator('.modal.show').evaluateAll((dialogs) => dialogs.map(({ id }) => id).join())

async function add(page: Page, source: string, target: string): Promise<string[]> {
  await page.fill('#presetSource', source)
  await page.fill('#presetTarget', target)
  await page.click('#addPreset')
  return told(page)
}

async function openMenu(page: Page, source: string, choice: '修改' | '删除'): Promise<void> {
  await row(page, source).click({ button: 'right' })
  await page.click(`#contextMenu >> text=${choice}`)
}

test('only what can replace anything is listed', async ({ page }) => {
  await open(page, [...THREE, [' ', '各'], ['名', ''], ['单', '  ']])
  expect(await rows(page)).toEqual(['篮→蓝', '井→空格', '莲→连'])
  expect(await row(page, '井').getAttribute('aria-label')).toBe('选择 井 到 空格')
})

test('without presets there is nothing to choose', async ({ page }) => {
  await open(page, [])
  expect(await page.locator('#presetList').innerText()).toBe('暂无替换预设')
  expect(await page.locator('#presetSelectionToggle').isDisabled()).toBe(true)
})

test('a new preset counts at once', async ({ page }) => {
  await open(page, [])
  expect(await add(page, '名', '  ')).toEqual(['请填写原内容和替换内容'])
  expect(await add(page, ' 子', '鼠 ')).toEqual(['“子→鼠”预设已停用，不能添加'])
  expect(await page.inputValue('#presetSource')).toBe(' 子')
  expect(await add(page, ' 名 ', ' 各 ')).toEqual(['recognised', '替换预设已添加'])
  expect(await add(page, '井', ' ')).toEqual(['recognised', '替换预设已添加'])
  expect(await stored(page)).toEqual(['名→各', '井→ '])
  expect(await rows(page)).toEqual(['名→各', '井→空格'])
  expect([await page.inputValue('#presetSource'), await page.inputValue('#presetTarget')]).toEqual(['', ''])
})

test('a preset is edited from its menu', async ({ page }) => {
  await open(page)
  await openMenu(page, '井', '修改')
  expect([await page.inputValue('#presetEditSource'), await page.inputValue('#presetEditTarget')]).toEqual(['井', ' '])
  await page.waitForFunction(() => document.activeElement?.id === 'presetEditSource')
  await page.fill('#presetEditSource', '子')
  await page.fill('#presetEditTarget', '鼠')
  await page.click('#savePresetEdit')
  expect(await told(page)).toEqual(['“子→鼠”预设已停用，不能保存'])
  await page.fill('#presetEditSource', ' 仔 ')
  await page.click('#savePresetEdit')
  expect(await told(page)).toEqual(['recognised', '替换预设已保存'])
  expect(await stored(page)).toEqual(['篮→蓝', '仔→鼠', '莲→连'])
  expect(await openDialogs(page)).toBe('')
})

test('a deletion that is cancelled leads to the preset, a second one deletes it', async ({ page }) => {
  await open(page)
  await openMenu(page, '篮', '删除')
  expect(await question(page)).toBe('确认删除“篮 → 蓝”？')
  await page.click('#cancelPresetDelete')
  expect([await openDialogs(page), await page.inputValue('#presetEditSource')]).toEqual(['presetEditModal', '篮'])
  await page.click('#requestPresetDelete')
  await page.click('#confirmPresetDelete')
  expect(await told(page)).toEqual(['recognised', '已删除 1 项替换预设'])
  expect([await openDialogs(page), await stored(page)]).toEqual(['', ['井→ ', '莲→连']])
})

test('several are deleted together, and the selection mode stays', async ({ page }) => {
  await open(page, [...THREE, ['名', '各']])
  // A menu that was left is no reason to open its preset later.
  await row(page, '名').click({ button: 'right' })
  await page.click('#presetSelectionToggle')
  await page.click('#replacement .pick-all')
  await row(page, '名').click()
  expect(await page.locator('#replacement .selection-bar > span').innerText()).toBe('已选 3 项')
  expect(await page.locator('#replacement .pick-all').getAttribute('aria-pressed')).toBe('false')
  await page.click('#replacement .selection-bar > :last-child')
  expect(await question(page)).toBe('确认删除3项替换预设？')
  await page.click('#cancelPresetDelete')
  expect(await openDialogs(page)).toBe('')
  await page.click('#replacement .selection-bar > :last-child')
  await page.click('#confirmPresetDelete')
  expect(await told(page)).toEqual(['recognised', '已删除 3 项替换预设'])
  expect(await rows(page)).toEqual(['名→各'])
  expect(await page.locator('#replacement .selection-bar > span').innerText()).toBe('已选 0 项')
  expect(await page.locator('#presetSelectionToggle').innerText()).toBe('完成')
})

test('while presets are selected, no press opens a menu', async ({ page }) => {
  await open(page)
  const menu = page.locator('#contextMenu')
  await row(page, '篮').click({ delay: 600 })
  expect(await menu.isVisible()).toBe(true)
  await page.click('#presetSelectionToggle')
  await row(page, '篮').click({ delay: 600 })
  await row(page, '井').click({ button: 'right' })
  expect(await menu.isVisible()).toBe(false)
  expect(await page.locator('#presetList [aria-pressed=true]').count()).toBe(1)
})

test('leaving ends the selection', async ({ page }) => {
  await open(page)
  await page.click('#presetSelectionToggle')
  await row(page, '篮').click()
  await page.click('#closeReplacement')
  expect(await page.locator('.screen.active').getAttribute('id')).toBe('settings')
  expect(await page.locator('#replacement.selection-mode, #presetList [aria-pressed=true]').count()).toBe(0)
})

test('what cannot be saved is listed as before, and the dialog stays', async ({ page }) => {
  await open(page)
  await openMenu(page, '篮', '修改')
  await page.evaluate(() => presets.fillDisk())
  await page.fill('#presetEditTarget', '绿')
  await page.click('#savePresetEdit')
  const [reason, ...others] = await told(page)
  expect([reason, others]).toEqual([expect.any(String), ['recognised']])
  expect([await openDialogs(page), await rows(page)]).toEqual(['presetEditModal', ['篮→蓝', '井→空格', '莲→连']])
})
