/*
 * Types into the draw editor as a user would and checks the fields, the focus, the messages and
 * what is stored. The cases cover entering a new draw, refusing impossible numbers, clearing a
 * draw and editing on the next evening. All of them start from an editor that is already open, and
 * nothing counts as stored before the save button was pressed.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import { drawForTests } from './board-for-tests'

declare const tested: typeof import('./board-for-tests')

const test = chromiumTest('src/ui/draws/board-for-tests.ts')
const EVENING = new Date('2026-10-17T13:40:00Z')

/** The editor of 新澳, with its draw or without one. */
async function open(page: Page, draws = [drawForTests('新澳门六合彩')]) {
  await stopClock(page, EVENING)
  const board = await page.evaluateHandle((draws) => tested.openBoard(draws), draws)
  // With no draw the board is folded and has no visible row to open the editor from.
  if (draws.length === 0) await page.locator('.draw-collapsed-bar').click()
  await page.locator('.draw-row:visible').first().dispatchEvent('contextmenu')
  return board
}

async function save(page: Page): Promise<void> {
  await page.locator('#saveDrawEdit').click()
  // The clock stands still, so the save needs this push before its outcome can be read.
  await page.clock.runFor(100)
}

/**
 * The fields are told apart by their labels, 平码1 to 平码6 and 特码.
 */
const focused = (page: Page) => page.evaluate(() => document.activeElement?.getAttribute('aria-label'))
const values = (page: Page) =>
  page.locator('#drawEditModal input').evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value))

test('typing leads from number to number, and what was typed is stored under the evening', async ({ page }) => {
  const board = await open(page, [])
  // A single 7 could be finished, but the focus waits; Enter makes it 07 and goes on.
  await page.keyboard.type('7')
  expect(await focused(page)).toBe('平码1')
  await page.keyboard.press('Enter')
  // The x is dropped. 50 fills the field but is above 49, so the focus does not move on.
  await page.keyboard.type('x50')
  expect([await focused(page), (await values(page)).slice(0, 2)]).toEqual(['平码2', ['07', '50']])
  await page.keyboard.press('Backspace')
  await page.keyboard.press('Backspace')
  // Splits into 08, 11, 12, 13 and a lone 1: four full numbers lead from 平码2 to 平码6, where the 1
  // waits for Enter.
  await page.keyboard.type('081112131')
  expect(await focused(page)).toBe('平码6')
  await page.keyboard.press('Enter')
  await page.keyboard.type('9')
  // 特码 is the last field, so Enter leaves the focus there.
  await page.keyboard.press('Enter')
  expect(await focused(page)).toBe('特码')
  await save(page)
  const [draw] = await board.evaluate(({ stored }) => stored())
  // A draw typed by hand takes its issue from the date, and the row shows the last three digits of
  // it, 017.
  expect(draw).toMatchObject({ issue: '20261017', numbers: [7, 8, 11, 12, 13, 1, 9], refreshOrigin: 'input' })
  expect(await board.evaluate(({ told }) => told)).toEqual(['新澳开奖结果已保存'])
  expect(await page.locator('.draw-row:visible .draw-name').first().textContent()).toBe('新澳017期')
  expect(await page.locator('#drawEditModal').isVisible()).toBe(false)
})

test('numbers that cannot be drawn are refused, and the editor keeps them', async ({ page }) => {
  const board = await open(page)
  expect(await values(page)).toEqual(['05', '35', '18', '41', '09', '27', '22'])
  // 35 is already the second number, and a blank leaves only six. Both are refused with the same
  // text, and the stored 5 stays.
  for (const wrong of ['35', '']) {
    await page.getByLabel('平码1').fill(wrong)
    await save(page)
    expect((await values(page))[0]).toBe(wrong)
  }
  const outcome = await board.evaluate(({ told, stored }) => [told, stored()[0]?.numbers[0]])
  expect(outcome).toEqual([['请填写7个不重复的01至49号码', '请填写7个不重复的01至49号码'], 5])
})

test('seven blanks clear the draw, whose row stays to be typed again', async ({ page }) => {
  const board = await open(page)
  await page.locator('#clearDrawEdit').click()
  // Clearing only empties the fields; the draw is still stored until the save.
  expect([await focused(page), await board.evaluate(({ stored }) => stored().length)]).toEqual(['平码1', 1])
  await save(page)
  expect(await board.evaluate(({ told, stored }) => [told, stored()])).toEqual([['新澳开奖结果已清空'], []])
  expect(await page.locator('.draw-row:visible').count()).toBe(1)

  // The row is empty now, so a plain tap opens the editor. Saving seven blanks again finds no draw
  // to remove and says so.
  await page.locator('.draw-row:visible').click()
  await save(page)
  expect(await board.evaluate(({ told }) => told.at(-1))).toBe('当前彩种没有可清空的开奖结果')
})

test('a board left open since last night asks for the draw of tonight', async ({ page }) => {
  const board = await open(page)
  await page.locator('#cancelDrawEdit').click()
  // Nearly a day later, while the page was never loaded anew.
  await page.clock.setFixedTime(new Date('2026-10-18T13:35:00Z'))
  await page.locator('.draw-row:visible').dispatchEvent('contextmenu')
  // The draw of the 17th is still stored but is not offered for editing, or tonight's numbers
  // would overwrite it.
  expect(await values(page)).toEqual(['', '', '', '', '', '', ''])
  for (const [place, field] of (await page.locator('#drawEditModal input').all()).entries()) {
    await field.fill(String(place + 1))
  }
  await save(page)
  // The new draw stands beside the old one, under the issue of its own date.
  expect((await board.evaluate(({ stored }) => stored())).map(({ issue }) => issue)).toEqual(['2026289', '20261018'])
})
