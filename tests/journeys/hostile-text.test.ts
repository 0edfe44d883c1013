import type { Page } from 'playwright-core'
import { journey } from './journey'
import { hear, openScreen, paste, see, seeSheets, submit, typeDraw } from './user-steps'

/** Names that markup, patterns, templates or plain objects would make something of. */
const NAMES = ['<x-evil>甲</x-evil>', '__proto__', 'constructor', `"'&lt;b&gt;\${1}$&`, '(.*)+[$']

/** Each of them takes a number of his own. The control character in the last name cannot be seen. */
const CHAT = `${[...NAMES, '甲\u0001乙'].map((name, index) => `${name} 20:0${index}\n新澳 特码 0${index + 1}各10`).join('\n\n')}

老王 20:06
<x-evil>新澳特码 11.12</x-evil>`

journey('a chat full of markup stays text on every screen', async ({ start }) => {
  const page = await start()
  await watchForMarkup(page)
  await paste(page, CHAT)
  await see(page, '#entryTotal', '已识别合计：60元（含待确认）')
  await submit(page)
  await hear(page, '已提交6条原单')
  await see(page, '#source', '老王:\n<x-evil>新澳特码 11.12</x-evil>')

  await openScreen(page, '订单')
  await page.locator('.draw-collapsed-bar').click()
  await typeDraw(page, '新澳', '11121314151601')
  await seeSheets(page, SHEETS)
  await page.getByText('表单兑奖').click()
  await page.getByText('分享表单图片').first().click()
  await hear(page, '已打开系统分享')

  const nextPage = await start()
  await watchForMarkup(nextPage)
  await openScreen(nextPage, '订单')
  await seeSheets(nextPage, SHEETS)
})

/** An element made of the chat's text would raise an error, which fails the journey. */
const watchForMarkup = (page: Page): Promise<void> =>
  page.evaluate(() => {
    class LiveMarkup extends HTMLElement {
      connectedCallback(): void {
        throw new Error(`Text became an element: ${this.outerHTML}`)
      }
    }
    customElements.define('x-evil', LiveMarkup)
  })

const SHEETS = [...NAMES, '甲乙'].map((name, index) => `${name} ${index ? '10-0=10' : '10-0-470=-460'}`)
