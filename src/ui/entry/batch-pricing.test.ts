/*
 * Checks when the choice of odds for a whole text is offered and what it lists. `open` enters one
 * order each for two people, with the profiles that each may use, and waits for both messages. The
 * tests then read the options: none, those of one person without a name, or those of several
 * people with names and ticks.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import { orderForTests } from '../../ledger/engine-access/engine-for-tests'
import { createDefaultProfile } from '../../ledger/facts/pricing'
import { booksForTests, declarantForTests } from '../../ledger/workspace/books-for-tests'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { EntryForTests } from './entry-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

const TEXT = '特码01各10\n特码02各10'
const orders = [orderForTests(), orderForTests({ id: 'second', groupId: 'message-1', nickname: '小乙', start: 9 })]

/** 甲 and 乙, who writes as 小乙, are in the text; these are the profiles allowed for each. */
async function open(
  page: Page,
  allowed: { readonly 甲: string[]; readonly 乙: string[] },
): Promise<JSHandle<EntryForTests>> {
  const { pricingProfiles } = booksForTests()
  const profile = createDefaultProfile()
  // The books hold these two profiles and no others, so any other id in `allowed` leads nowhere.
  const profiles = [profile, { ...profile, id: 'low', name: '低赔' }]
  // Both are known by their name and by 小 before it. That is how the order written by 小乙 finds the
  // declarant 乙.
  const declarants = Object.entries(allowed).map(([name, allowedPricingProfileIds]) =>
    declarantForTests(name, { nicknames: [name, `小${name}`], multiPricingEnabled: true, allowedPricingProfileIds }),
  )
  const entry = await page.evaluateHandle(([answers, members]) => tested.openEntry(answers, members), [
    { [TEXT]: { orders } },
    { declarants, pricingProfiles: { ...pricingProfiles, profiles } },
  ] as const)
  await page.locator('#source').fill(TEXT)
  // The clock is not stopped in these tests, so recognition takes real time and has to be waited
  // for.
  await expect.poll(() => page.locator('.message-block').count()).toBe(2)
  return entry
}

/**
 * Text is read from the option elements whether or not they can be seen, so an empty list means
 * that there are none.
 */
const options = (page: Page) => page.locator('#batchPricing option').allTextContents()

const BOTH = ['default-pricing-profile', 'low']

test('who has but one profile left is not asked', async ({ page }) => {
  // 甲 may use two ids, but 'deleted' is not in the books. That leaves one profile, as for 乙, and
  // so nothing to ask.
  await open(page, { 甲: ['default-pricing-profile', 'deleted'], 乙: ['low'] })
  expect(await options(page)).toEqual([])
  expect(await page.locator('.batch-pricing').isVisible()).toBe(false)
})

test('one person chooses among his profiles', async ({ page }) => {
  await open(page, { 甲: BOTH, 乙: ['low'] })
  // 乙 has a single profile and is left out. With one person choosing, the options need no name in
  // front.
  expect(await options(page)).toEqual(['默认赔率', '低赔'])
})

test('of several people each has a choice of his own', async ({ page }) => {
  await open(page, { 甲: BOTH, 乙: BOTH })
  expect(await options(page)).toEqual(['甲 · 默认赔率 ✓', '甲 · 低赔', '乙 · 默认赔率 ✓', '乙 · 低赔'])

  await page.click('.batch-pricing .flat-select-trigger')
  await page.click('[role=option]:has-text("乙 · 低赔")')
  // The tick moves within the options of 乙, while 甲 keeps the default odds: one list holds a
  // separate choice for each.
  expect(await options(page)).toEqual(['甲 · 默认赔率 ✓', '甲 · 低赔', '乙 · 默认赔率', '乙 · 低赔 ✓'])
  expect(await page.locator('.batch-pricing .flat-select-trigger').innerText()).toBe('乙 · 低赔 ✓')
})

test('for leftovers there is nothing to choose: they have the odds of their message', async ({ page }) => {
  const entry = await open(page, { 甲: BOTH, 乙: BOTH })
  // The whole text is marked as retained, though both people could choose. The draft is changed
  // directly, so the choice has to be rendered by hand.
  await entry.evaluate(({ page, port }, retained) => {
    page.adoptDraft({ draftContinuation: { retained } as never })
    port.renderBatchPricing()
  }, TEXT)
  expect(await page.locator('.batch-pricing').isVisible()).toBe(false)
})
