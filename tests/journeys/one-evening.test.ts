import { journey } from './journey'
import { openScreen, paste, see, seeSheets, submit, typeDraw } from './user-steps'

const CHAT = `阿强 20:01
新澳 特码 01.02.03各10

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
  await see(page, '#pendingCount', '待确认 1 笔')
  await page.locator('#source').press('Control+End')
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

  const nextPage = await start()
  await see(nextPage, '#recognized', '暂无订单')
  await openScreen(nextPage, '订单')
  await seeSheets(nextPage, SHEETS)
})
