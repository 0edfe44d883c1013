/*
 * Tests the choice of odds for a declarant in a browser page, with one profile and with several.
 * `open` prepares 甲 with two orders and unfolds the menu. After each choice the tests wait for the
 * toast, then compare the stored main profile, the allowed ones and those of the orders, or what
 * the page shows.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { DeclarantsForTests } from './declarants-for-tests'

declare const tested: typeof import('./declarants-for-tests')

const test = chromiumTest('src/ui/declarants/declarants-for-tests.ts')

const [DEFAULT, REGULAR] = ['default-pricing-profile', 'regular']

/** The settings of 甲, the odds unfolded. Its two orders have different odds where several are allowed. */
async function open(page: Page, isMulti: boolean): Promise<JSHandle<DeclarantsForTests>> {
  const settings = isMulti ? { multiPricingEnabled: true, allowedPricingProfileIds: [DEFAULT, REGULAR] } : {}
  const orders = [{}, { pricingProfileId: isMulti ? REGULAR : DEFAULT }]
  const opened = await page.evaluateHandle(([orders, settings]) => tested.openDeclarants(orders, settings), [
    orders,
    settings,
  ] as const)
  await opened.evaluate(({ port, person }) => port.openManagedPolicy(person('甲')))
  await page.click('#declarantPricingTrigger')
  return opened
}

/**
 * Takes the toasts out as it reads them, so each wait sees only what was said since the last one;
 * with none it gives an empty text.
 */
const lastToast = (opened: JSHandle<DeclarantsForTests>) => opened.evaluate(({ told }) => told.splice(0).join())
const label = (page: Page) => page.textContent('#declarantPricingLabel')

/** The main profile, all that are allowed, and those of the orders. */
const stored = (opened: JSHandle<DeclarantsForTests>) =>
  opened.evaluate(({ stored }) => {
    const { declarants, ledger } = stored()
    const [person] = declarants
    const ordered = ledger.orders.map(({ pricingProfileId }) => pricingProfileId)
    return [person?.pricingProfileId, person?.allowedPricingProfileIds.join(), ordered.join()]
  })

const choose = (page: Page, name: string) => page.getByRole('option', { name }).click()

test('one profile takes the place of the other, and the orders follow', async ({ page }) => {
  const opened = await open(page, false)
  await choose(page, '熟客赔率')
  await expect.poll(() => lastToast(opened)).toBe('赔率选择已保存')
  // Main profile, allowed list and both orders have all moved to the new profile.
  expect(await stored(opened)).toEqual([REGULAR, REGULAR, `${REGULAR},${REGULAR}`])
  // With a single profile the choice is final, so the menu has closed by itself.
  expect([await label(page), await page.isVisible('#declarantPricingOptions')]).toEqual(['熟客赔率', false])
})

test('of several profiles the first that is left becomes the main one, and one stays', async ({ page }) => {
  const opened = await open(page, true)
  expect(await label(page)).toBe('默认赔率、熟客赔率')
  await choose(page, '默认赔率')
  await expect.poll(() => lastToast(opened)).toBe('赔率选择已保存')
  // 默认赔率 was the main profile; once it is taken away, the only one left moves up.
  expect((await stored(opened)).slice(0, 2)).toEqual([REGULAR, REGULAR])
  expect(await page.isVisible('#declarantPricingOptions')).toBe(true)

  // A tap on the last allowed profile would leave none, so it is refused and nothing is saved.
  await choose(page, '熟客赔率')
  await expect.poll(() => lastToast(opened)).toBe('至少保留一个赔率配置')
  await choose(page, '默认赔率')
  await expect.poll(() => lastToast(opened)).toBe('赔率选择已保存')
  // The profile that comes back is put at the end and does not become the main one again.
  expect((await stored(opened)).slice(0, 2)).toEqual([REGULAR, `${REGULAR},${DEFAULT}`])
})

test('without several profiles all orders have the main one', async ({ page }) => {
  const opened = await open(page, true)
  await page.click('#multiPricingSwitch')
  await expect.poll(() => lastToast(opened)).toBe('多赔率已关闭')
  // The second order had the regular odds and now has the main ones, like the first.
  expect(await stored(opened)).toEqual([DEFAULT, DEFAULT, `${DEFAULT},${DEFAULT}`])
  expect(await page.getAttribute('#multiPricingSwitch', 'aria-checked')).toBe('false')

  await page.click('#multiPricingSwitch')
  await expect.poll(() => lastToast(opened)).toBe('多赔率已开启')
  // Switching on again brings nothing back: the allowed list still holds one profile and the
  // orders keep the main one.
  expect(await stored(opened)).toEqual([DEFAULT, DEFAULT, `${DEFAULT},${DEFAULT}`])
})

test('what could not be saved is not shown as chosen', async ({ page }) => {
  const opened = await open(page, false)
  await opened.evaluate(({ fillDisk }) => fillDisk())
  await choose(page, '熟客赔率')
  // Which words the failure has does not matter here; any toast shows that the attempt is over.
  await expect.poll(() => lastToast(opened)).not.toBe('')
  expect(await label(page)).toBe('默认赔率')
  expect((await stored(opened))[0]).toBe(DEFAULT)
})
