import { existsSync, renameSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import Database from 'better-sqlite3'
import type { Route } from 'playwright-core'
import { expect } from 'vitest'
import { PERSISTENCE } from '../../src/ledger/workspace/stored-workspace'
import { journey, setClock, WORKER_SCRIPT } from './journey'
import { hear, openScreen, paste, see, seeSheets, submit, typeDraw } from './user-steps'

journey('whatever fails, the page says so and keeps the text', async ({ start, host, errors }) => {
  const page = await start()
  const context = page.context()
  await paste(page, '阿强 20:01\n新澳 特码 01.02各10')
  await see(page, '#entryTotal', '已识别合计：20元')

  // The worker dies, and no other one can be had.
  const refuse = (route: Route): Promise<void> => route.abort()
  await context.route(WORKER_SCRIPT, refuse)
  for (const worker of page.workers()) await worker.evaluate(() => void setTimeout(() => self.reportError('gone')))
  await page.locator('#source').press('Control+End')
  await page.keyboard.type('，03各5')
  await see(page, '#entryTotal', '识别未完成，原文已保留')
  await submit(page)
  await see(page, '#recognized', '提交未完成，原文已保留；请核对订单后再操作。')
  await context.unroute(WORKER_SCRIPT, refuse)

  // The books take nothing in.
  const books = new Database(host.database)
  books.exec(FULL)
  await submit(page)
  await hear(page, '本机存储不可写，本次未保存，请检查存储空间或权限后重试')
  await see(page, '#saveFailureNotice', '上次操作未完成，请核对订单或设置。')
  await see(page, '#entryTotal', '已识别合计：25元')
  books.exec('DROP TRIGGER full')
  books.close()
  await expect.poll(() => errors.splice(0).join('')).toContain('disk full')

  // A second page books something meanwhile.
  const secondPage = await context.newPage()
  await secondPage.goto('/')
  await paste(secondPage, '小美 20:02\n新澳 特码 04各7')
  await see(secondPage, '#entryTotal', '已识别合计：7元')
  await submit(secondPage)
  await hear(secondPage, '已提交1条原单')
  await page.bringToFront()
  await submit(page)
  await hear(page, '数据已变化，已载入最新数据，请再试一次')
  await see(page, '#source', '阿强 20:01\n新澳 特码 01.02各10，03各5')
  await submit(page)
  await hear(page, '已提交1条原单')

  // The host starts anew under the open page, and a chat is shared while another one is not booked yet.
  const order = '老王 20:03\n新澳 特码 05各3'
  const sharedOrder = '阿梅 20:04\n新澳 特码 06各4'
  const sharedFile = join(dirname(host.database), 'shared', 'chat.txt')
  await paste(page, order)
  await see(page, '#entryTotal', '已识别合计：3元')
  await host.start()
  await submit(page)
  await see(page, '#saveFailureNotice', '本机服务已重新启动，请刷新页面')
  writeFileSync(sharedFile, sharedOrder)
  await page.reload()
  await hear(page, '收到分享内容，提交或清空原文后自动录入')
  await see(page, '#source', order)
  await submit(page)
  await see(page, '#source', sharedOrder)
  await see(page, '#entryTotal', '已识别合计：4元')
  expect(existsSync(sharedFile)).toBe(true)
  await page.waitForTimeout(1200) // until then the taps could be meant for the text before
  await submit(page)
  await expect.poll(() => existsSync(sharedFile)).toBe(false)
  await page.locator('#submitMain').click() // one tap too many
  await hear(page, '已提交1条原单')

  // Somebody moves the books away, and back again.
  await paste(page, '小李 20:04\n新澳 特码 06各2')
  await see(page, '#entryTotal', '已识别合计：2元')
  renameSync(host.database, `${host.database}.away`)
  await submit(page)
  await hear(page, '数据文件已被移动或替换，本次未保存；请重新启动本机服务后刷新页面')
  renameSync(`${host.database}.away`, host.database)

  const nextPage = await start()
  await openScreen(nextPage, '订单')
  const people = ['小\n小美\n共1笔\n¥7', '阿\n阿强\n共1笔\n¥25', '老\n老王\n共1笔\n¥3', '阿\n阿梅\n共1笔\n¥4']
  await see(nextPage, '#declarantList', people.join('\n'))
})

const FULL = `CREATE TRIGGER full BEFORE UPDATE ON entries WHEN new.key = '${PERSISTENCE.storageKey}'
  BEGIN SELECT RAISE(ABORT, 'disk full'); END`

journey('a new evening and a new lunar year begin under an open page', async ({ start }) => {
  const page = await start('2027-02-05T21:20')
  await paste(page, '阿强 21:20\n新澳 马各10')
  await see(page, '#entryTotal', '已识别合计：50元')
  await submit(page)
  await openScreen(page, '订单')
  await page.locator('.draw-collapsed-bar').click()
  await typeDraw(page, '新澳', '02030405060701')

  // At 21:30 the draw of the day before counts no longer.
  await openScreen(page, '录单')
  await setClock(page.context(), '2027-02-05T21:30')
  await openScreen(page, '订单')
  await page.locator('.draw-collapsed-bar').click()
  await typeDraw(page, '新澳', '02030405060713')

  // What was begun in the old year is read by its numbers to the end, and booked after midnight.
  await openScreen(page, '录单')
  await paste(page, '小美 23:59\n新澳 马各10')
  await see(page, '#entryTotal', '已识别合计：50元')
  await setClock(page.context(), '2027-02-06T00:01')
  await page.locator('#source').press('Control+End')
  await page.keyboard.type('，鼠各10')
  await see(page, '#entryTotal', '已识别合计：90元')
  await submit(page)
  await paste(page, '老王 00:01\n新澳 马各10')
  await see(page, '#entryTotal', '已识别合计：40元')
  await submit(page)

  await openScreen(page, '订单')
  await seeSheets(page, SHEETS)
  const nextPage = await start('2027-02-06T21:29')
  await openScreen(nextPage, '订单')
  await seeSheets(nextPage, SHEETS)
})

/** 13 was drawn: 马 in the old year, 羊 in the new one. */
const SHEETS = ['阿强 50-2-470=-422', '小美 90-4-470=-384', '老王 40-2=38']
