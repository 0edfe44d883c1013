/*
 * Checks in a real browser that the detail turns into pictures and that these reach the phone.
 * Each test opens the detail with a number of orders and a fake device that collects the canvases,
 * then presses the share buttons. Results are read from the messages told to the user and from the
 * pixels themselves. The winning order comes last, so red near the bottom shows that the end of
 * the content was drawn.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./detail-for-tests')
declare const detail: import('./detail-for-tests').DetailForTests
declare const shared: HTMLCanvasElement[]

const test = chromiumTest('src/ui/detail/detail-for-tests.ts')

/** 甲 with so many orders, of which the last one won. The phone takes every picture. */
const open = (page: Page, count: number, tab: 'orders' | 'settlement'): Promise<void> =>
  page.evaluate(
    async ([count, tab]) => {
      const won = { selections: ['07'], sourceText: '特码07各10', sourceGroupText: '特码07各10' }
      // U+0001 is not allowed in XML and a lone surrogate is not well-formed Unicode, so the
      // pictures must also succeed with text that cannot be serialized as it stands.
      const strange = { sourceText: '特码01各10\u0001\uD800', sourceGroupText: '特码01各10\u0001\uD800' }
      const orders = [...Array.from({ length: count - 1 }, () => strange), won]
      // The array made global is the one that `shareImage` fills, so later calls into the page see
      // the pictures.
      const shared: HTMLCanvasElement[] = []
      Object.assign(globalThis, { shared, detail: await tested.openDetailPage(orders) })
      // `push` returns the new length, which is above 0, so the phone reports success.
      const shareImage = async (image: HTMLCanvasElement) => shared.push(image) > 0
      Object.assign(detail.page.device, { isNative: true, shareImage })
      detail.port.openOrderDetailSelection(['declarant-甲'], tab)
    },
    [count, tab] as const,
  )

/**
 * Takes the messages out of the list, so the next call waits for a new one instead of reading an
 * old one again.
 */
const toast = async (page: Page): Promise<string> => {
  await page.waitForFunction(() => detail.told.length)
  return page.evaluate(() => detail.told.splice(0).join())
}

/** Where the last picture has its lowest red, from 0 at the top to 1. */
const lowestRed = (page: Page): Promise<number> =>
  page.evaluate(() => {
    const image = shared.at(-1)
    const pixels = image?.getContext('2d')?.getImageData(0, 0, image.width, image.height).data ?? []
    // Walks backwards over pixels of four bytes, so the first hit is the lowest. In a picture of
    // 100 by 200 there are 80000 bytes, and a hit at byte 64000 is in row 160, which gives 0.8.
    for (let at = pixels.length - 4; at > 0; at -= 4) {
      if (Number(pixels[at]) > 180 && Number(pixels[at + 1]) < 60 && Number(pixels[at + 2]) < 60)
        return at / pixels.length
    }
    return 0
  })

test('a short detail is shared at once, as sharp as can be', async ({ page }) => {
  await open(page, 3, 'settlement')
  await page.click('#shareDetailImage')
  expect(await toast(page)).toBe('已打开系统分享')
  expect(await page.evaluate(() => shared.map(({ width }) => width))).toEqual([1170])
  expect(await lowestRed(page)).toBeGreaterThan(0.8)
  expect(await page.locator('#declarantDetail').count()).toBe(1)

  await page.click('text=表单兑奖')
  await page.click('.settlement-sheet >> text=分享表单图片')
  expect(await toast(page)).toBe('已打开系统分享')
  expect(await lowestRed(page)).toBeGreaterThan(0.8)
  // Lines are as high as on the page, so the frame of the card ends where the picture does.
  const bottom = await page.evaluate(() => {
    const card = shared.at(-1)
    // A strip one pixel wide and six high from the middle of the bottom edge. A value below 240
    // means that something darker than the white ground, the frame, is in it.
    return Array.from(card?.getContext('2d')?.getImageData(card.width / 2, card.height - 6, 1, 6).data ?? [])
  })
  expect(Math.min(...bottom)).toBeLessThan(240)
})

test('a long list is shared whole, picture by picture', async ({ page }) => {
  await open(page, 400, 'orders')
  await page.click('#shareDetailImage')
  await page.locator('#detailSharePageLabel').waitFor()
  expect(await page.innerText('#detailSharePageLabel')).toBe('第 1 / 2 张')
  expect(await page.isDisabled('#detailSharePrevious')).toBe(true)
  await page.click('#detailShareNext')
  expect(await page.isDisabled('#detailShareNext')).toBe(true)
  await page.click('#shareDetailPage')
  expect(await toast(page)).toBe('已打开系统分享')
  expect(await lowestRed(page)).toBeGreaterThan(0.99)

  // The booking changes the version while the pictures are open, so sharing them must be refused.
  await page.evaluate(() => detail.book([{}]))
  await page.click('#shareDetailPage')
  expect(await toast(page)).toBe('图片分享未完成：订单已更新，请重新生成图片')
  await page.evaluate(() => document.getElementById('detailShareModal')?.classList.remove('show'))
  expect(await page.locator('#detailSharePreview').count()).toBe(0)
  // The detail still holds the projection from before the booking. The first press therefore works
  // it out anew and asks for another press.
  await page.click('#shareDetailImage')
  expect(await toast(page)).toBe('订单已更新，请再点分享')
})

test('a refusal of the phone is told, and a browser shows what it cannot share', async ({ page }) => {
  await open(page, 1, 'settlement')
  const answer = (code: string) =>
    page.evaluate((refusal) => {
      // An empty refusal stands for a device that answers false without an error, and then the
      // picture is shown on the page.
      const shareImage = refusal ? () => Promise.reject(new Error(refusal)) : async () => false
      Object.assign(detail.page.device, { shareImage })
    }, code)
  await answer('没有可用的应用')
  await page.click('#shareDetailImage')
  expect(await toast(page)).toBe('图片分享未完成：没有可用的应用')
  await answer('')
  await page.click('#shareDetailImage')
  await page.locator('#formImage').waitFor()
  await page.click('#closeFormImage')
  expect(await page.locator('#formImage').count()).toBe(0)
})
