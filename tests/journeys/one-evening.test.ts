import { expect } from 'vitest'
import { journey } from './journey'
import { hear, openScreen, paste, see, seeSheets, submit, typeDraw } from './user-steps'

const CHAT = `阿强 20:01
新澳 特码各10
01.02.03

小美 20:02
香港平特5尾100
老澳三中三 01.02.03.04复式各5

老王 20:03
新澳特码 11.12`

const SHEETS = ['阿强 30-1-470=-441', '小美 120-5-175-3000=-3060', '老王 40-2=38']

journey('a chat is booked, drawn and settled, and all of it is there after a restart', async ({ start }) => {
  const page = await start()
  await paste(page, CHAT)
  await see(page, '#entryTotal', '已识别合计：150元（含待确认）')

  // What is clear is booked; the question stays, and is answered by typing on.
  await submit(page)
  await see(page, '#source', '老王:\n新澳特码 11.12')
  await see(page, '#entryTotal', '已识别合计：0元（含待确认）')
  await see(page, '#pendingCount', '待确认 1 笔')
  await page.click('#nextPending')
  await see(page, '.mark-located', '12')
  await page.keyboard.type('各20')
  await see(page, '#entryTotal', '已识别合计：40元')
  await submit(page)
  await see(page, '#source', '')

  await openScreen(page, '订单')
  await page.locator('.draw-collapsed-bar').click()
  await typeDraw(page, '新澳', '04050607080901')
  await typeDraw(page, '香港', '11121314151617')
  await typeDraw(page, '老澳', '01020320212223')
  await seeSheets(page, SHEETS)
  await page.click('[data-detail-tab="orders"]')
  await page.click('[data-detail-order-mode="original"]')
  const winners = () => page.locator('.detail-original-hit').allTextContents()
  await expect.poll(winners).toEqual(['01', '5', '01', '02', '03'])

  const nextPage = await start()
  await see(nextPage, '#recognized', '暂无订单')
  await openScreen(nextPage, '订单')
  await seeSheets(nextPage, SHEETS)

  // Odds that get a new name have it also where a text waits to be booked.
  await nextPage.click('#closeDeclarantDetail')
  await openScreen(nextPage, '设置')
  await nextPage.click('[data-open-page="pricing-list"]')
  await nextPage.fill('#newPricingName', '低赔')
  await nextPage.getByText('新增配置').click()
  await hear(nextPage, '已新增赔率配置')
  await nextPage.click('[data-back="settings"]:visible')
  await nextPage.click('[data-open-page="declarant-list"]')
  await nextPage.locator('#manageDeclarantList').getByText('阿强').click()
  await nextPage.click('#multiPricingSwitch')
  await hear(nextPage, '多赔率已开启')
  await nextPage.click('#declarantPricingTrigger')
  await nextPage.getByRole('option', { name: '低赔' }).click()
  await hear(nextPage, '赔率选择已保存')
  await nextPage.click('#closeDeclarantSettings')
  await nextPage.click('[data-back="settings"]:visible')
  await openScreen(nextPage, '录单')
  await paste(nextPage, '阿强 21:00\n新澳 特码 01各10')
  await see(nextPage, '#entryTotal', '已识别合计：10元')
  await openScreen(nextPage, '设置')
  await nextPage.click('[data-open-page="pricing-list"]')
  await nextPage.locator('#pricingProfileList').getByText('低赔').click()
  await nextPage.fill('#pricingProfileName', '高赔')
  await nextPage.click('#renamePricingConfirm')
  await hear(nextPage, '配置名称已保存')
  expect(await nextPage.locator('#batchPricing option').allTextContents()).toEqual(['默认赔率', '高赔'])
})
