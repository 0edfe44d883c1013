/*
 * Tests the toast in a browser page whose clock is stopped, so that its times can be checked to
 * the millisecond.
 */
import { expect } from 'vitest'
import { chromiumTest, stopClock } from './chromium-for-tests'

declare const tested: typeof import('./toast')

const test = chromiumTest('src/ui/controls/toast.ts')

test('a line shows for 1.5 s, the same one is not said twice, another one takes its place', async ({ page }) => {
  await stopClock(page)
  const said = await page.evaluateHandle(() => {
    const element = document.getElementById('toast')
    if (!element) throw new Error('no toast')
    return { say: tested.createToast(element), element }
  })
  // Without a message it says `undefined`, which the toast drops, so that such a call only looks.
  const after = async (ms: number, message?: unknown) => {
    await page.clock.runFor(ms)
    return said.evaluate(({ say, element }, text) => {
      say(text)
      return element.classList.contains('show') ? element.textContent : null
    }, message)
  }

  expect(await after(0, ' \n')).toBeNull()
  expect(await after(0, ' 已保存 ')).toBe('已保存')
  expect(await after(1000, '已保存')).toBe('已保存')
  // 1499 ms after the first saying: the repeat at 1000 ms did not start the time anew.
  expect(await after(499)).toBe('已保存')
  expect(await after(1)).toBeNull()

  expect(await after(0, '已保存')).toBe('已保存')
  expect(await after(1000, '原单已修改')).toBe('原单已修改')
  expect(await after(1499)).toBe('原单已修改')
  expect(await after(1)).toBeNull()

  const sentence = '请先清空原文，避免覆盖未提交内容'
  await after(0, sentence)
  // 16 characters at 150 ms each make 2400 ms, more than the least time of 1500.
  expect([await after(2399), await after(1)]).toEqual([sentence, null])
})
