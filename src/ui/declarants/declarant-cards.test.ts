/*
 * Tests the settings of a declarant in a browser page: renaming, the draw switch, the handling of
 * bare zodiacs, and where closing leads. Each test opens its own page through `open`, acts by
 * clicks and keys or through the `port`, and then compares the toasts, the page and the stored
 * records. Saves end later than the click, so the toasts are polled before the rest is read.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { DeclarantsForTests } from './declarants-for-tests'

declare const tested: typeof import('./declarants-for-tests')

const test = chromiumTest('src/ui/declarants/declarants-for-tests.ts')

/** The settings of 甲, opened from the list of all declarants. */
async function open(page: Page): Promise<JSHandle<DeclarantsForTests>> {
  const opened = await page.evaluateHandle(() => tested.openDeclarants())
  await opened.evaluate(({ port, person }) => port.openManagedPolicy(person('甲')))
  return opened
}

/**
 * Read without being emptied, so a test expects the whole list of toasts since the page was
 * opened.
 */
const toasts = (opened: JSHandle<DeclarantsForTests>) => opened.evaluate(({ told }) => told)
const stored = (opened: JSHandle<DeclarantsForTests>) => opened.evaluate(({ stored }) => stored().declarants[0])

// In turn: a new name, trimmed; the old name with blanks around it, which closes the dialog
// without a toast; and a name already taken, which leaves the dialog open.
test.for<[typed: string, toast: string[], title: string, isOpen: boolean]>([
  [' 海哥 ', ['名称已修改'], '海哥设置', false],
  [' 甲 ', [], '甲设置', false],
  ['乙友', ['该名称已存在或已被接纳'], '甲设置', true],
])('renamed to "%s": %j', async ([typed, toast, title, isOpen], { page }) => {
  const opened = await open(page)
  await page.click('#renameDeclarantTrigger')
  await page.fill('#declarantRenameInput', typed)
  await page.press('#declarantRenameInput', 'Enter')
  await expect.poll(() => page.isEnabled('#saveDeclarantRename')).toBe(true)
  expect(await toasts(opened)).toEqual(toast)
  expect(await page.textContent('#declarantSettingsTitle')).toBe(title)
  expect(await page.isVisible('#declarantRenameModal')).toBe(isOpen)
  // The nicknames stay as they were, so 甲 is still one of them after the new name 海哥. The expected
  // name is the title without its ending.
  expect(await stored(opened)).toMatchObject({ name: title.replace('设置', ''), nicknames: ['甲', '甲友'] })
})

test('the draw counts until it is switched off', async ({ page }) => {
  const opened = await open(page)
  const drawImpact = page.locator('#declarantDrawImpactSwitch')
  expect(await drawImpact.getAttribute('aria-checked')).toBe('true')
  await drawImpact.click()
  await expect.poll(() => toasts(opened)).toEqual(['开奖号码影响已关闭'])
  expect(await drawImpact.getAttribute('aria-checked')).toBe('false')
  expect(await stored(opened)).toMatchObject({ drawImpactEnabled: false })
})

test('a change that is saved late does not take the page back from whoever was opened since', async ({ page }) => {
  const opened = await open(page)
  // All in one step of the page: the click starts the save, and before it can end the settings are
  // hidden and 乙 is selected.
  await opened.evaluate(({ page, person }) => {
    document.getElementById('declarantDrawImpactSwitch')?.click()
    page.section('declarantSettings').classList.remove('show')
    page.selectedDeclarant = person('乙')
  })
  await expect.poll(() => toasts(opened)).toEqual(['开奖号码影响已关闭'])
  expect(await stored(opened)).toMatchObject({ name: '甲', drawImpactEnabled: false })
  expect(await opened.evaluate(({ page }) => page.selectedDeclarant?.name)).toBe('乙')
})

test('what bare zodiacs mean is kept for each person', async ({ page }) => {
  const opened = await open(page)
  await page.click('#bareZodiacTrigger')
  await page.getByRole('option', { name: '人工核对' }).click()
  await expect.poll(() => toasts(opened)).toEqual(['默认处理已设为人工核对'])
  expect(await stored(opened)).toMatchObject({ bareZodiacOrderMode: 'pending' })

  const labelOf = async (name: string) => {
    await opened.evaluate(({ port, person }, name) => port.openManagedPolicy(person(name)), name)
    return page.textContent('#bareZodiacLabel')
  }
  // 乙 is opened first and still has the default, then 甲 shows its own choice again.
  expect([await labelOf('乙'), await labelOf('甲')]).toEqual(['按各数', '人工核对'])
})

test('the settings close to where they were opened', async ({ page }) => {
  const opened = await open(page)
  await page.click('#closeDeclarantSettings')
  expect(await page.locator('.screen.active').getAttribute('id')).toBe('declarant-list')

  // A tab leads away without closing them.
  await opened.evaluate(({ port, person, page }) => {
    // Opened from the list and then hidden without a close, so the way back to the list is still
    // remembered.
    port.openManagedPolicy(person('甲'))
    page.section('declarantSettings').classList.remove('show')
  })
  await opened.evaluate((opened) => {
    // Stands for an open order detail. Opening the settings over it must forget the list, or the
    // close would lead there.
    opened.detail = { ids: ['declarant-甲'], tab: 'orders', version: 1, hasScopeOfItsOwn: false }
    opened.port.openDeclarantSettings()
  })
  await page.click('#closeDeclarantSettings')
  expect(await opened.evaluate(({ reopened }) => reopened)).toEqual([]) // nothing was changed

  // This time the switch changes the workspace while the settings are open, so the close has to
  // open the detail anew.
  await opened.evaluate(({ port }) => port.openDeclarantSettings())
  await page.click('#declarantDrawImpactSwitch')
  await expect.poll(() => toasts(opened)).toEqual(['开奖号码影响已关闭'])
  await page.click('#closeDeclarantSettings')
  const reopened = 'declarant-甲 orders true' // by the change, and once more with the orders that it may have brought
  expect(await opened.evaluate(({ reopened }) => reopened)).toEqual([reopened, reopened])
})
