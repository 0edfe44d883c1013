import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./order-editing-for-tests')
declare const editing: import('./order-editing-for-tests').EditingForTests

const test = chromiumTest('src/ui/detail/order-editing-for-tests.ts')

const CHAT = '甲:\n01各10\n02各5\n\n乙:\n03各5'

/** Opens the editor for the first row. */
async function open(page: Page, action: 'edit' | 'insert', chat = CHAT): Promise<void> {
  await page.evaluate(async (chat) => {
    Object.defineProperty(globalThis, 'editing', { value: await tested.openEditing(chat), configurable: true })
  }, chat)
  await choose(page, action)
}

async function choose(page: Page, action: 'edit' | 'insert'): Promise<void> {
  await page.locator('.detail-order').first().press('Enter')
  await page.click(`#${action}OrderGroup`)
}

const save = async (page: Page, text: string): Promise<void> => {
  await page.fill('#orderEditText', text)
  await page.click('#saveOrderEdit')
}

/** Once the command has ended: what is stored, what was told, whether the editor is still open, and its reason. */
async function outcome(page: Page) {
  await page.locator('#saveOrderEdit:not([data-mutation-busy])').waitFor({ state: 'attached' })
  return page.evaluate(() => ({
    stored: editing.storedInWords(),
    toasts: editing.told,
    isOpen: editing.page.section('orderEditModal').classList.contains('show'),
    reason: document.getElementById('orderEditFeedback')?.textContent,
  }))
}

const rows = async (page: Page): Promise<string[]> => page.locator('.detail-text').allInnerTexts()

test('a message is typed anew', async ({ page }) => {
  await open(page, 'edit')
  expect(await page.inputValue('#orderEditText')).toBe('01各10\n02各5')
  expect((await page.locator('#orderEditModal').innerText()).split(/\n+/)).toEqual([
    ...['修改原单', '保存后自动识别本原单的2笔订单；删除部分内容请修改此完整原单。', '取消', '保存修改'],
  ])
  await save(page, '04各1\n05各2\n06各3')
  const stored = '甲1 04各1, 甲1 05各2, 甲1 06各3, 乙2 03各5'
  expect(await outcome(page)).toEqual({ stored, toasts: ['原单已修改'], isOpen: false, reason: '' })
  expect(await rows(page)).toEqual(['04各1', '05各2', '06各3', '03各5'])

  await choose(page, 'edit')
  await save(page, '04各1\n05各2\n06各3')
  expect(await outcome(page)).toMatchObject({ stored, toasts: ['原单已修改', '原单已修改'], isOpen: false })
})

test.for([
  ['before', '甲1 07各7, 甲2 01各10, 甲2 02各5, 乙3 03各5'],
  ['after', '甲1 01各10, 甲1 02各5, 甲2 07各7, 乙3 03各5'],
])('a message is inserted %s another one', async ([position = '', stored], { page }) => {
  await open(page, 'insert')
  expect(await page.inputValue('#orderInsertPosition')).toBe('after')
  await page.selectOption('#orderInsertPosition', position, { force: true })
  await save(page, '甲:\n07各7')
  expect(await outcome(page)).toEqual({ stored, toasts: ['订单已插入'], isOpen: false, reason: '' })
  expect((await rows(page)).toSorted()).toEqual(['01各10', '02各5', '03各5', '07各7'])
})

test('what is refused stays in the editor, with the reason', async ({ page }) => {
  await open(page, 'insert')
  const refused = { stored: '甲1 01各10, 甲1 02各5, 乙2 03各5', toasts: [], isOpen: true }
  await save(page, ' ')
  expect(await outcome(page)).toEqual({ ...refused, reason: '插入内容不能为空' })
  await save(page, '乙:\n07各7')
  expect(await outcome(page)).toEqual({ ...refused, reason: '新原单的昵称归属与所选申报人不同' })
  await page.evaluate(() => editing.page.recognition.destroy())
  await save(page, '甲:\n07各7')
  expect(await outcome(page)).toEqual({ ...refused, reason: '处理未完成，请重试' })
  expect(await page.inputValue('#orderEditText')).toBe('甲:\n07各7')
})

test('someone else has written meanwhile: nothing is overwritten, and the next try is saved', async ({ page }) => {
  await open(page, 'edit')
  await page.evaluate(() => editing.submitElsewhere('丙:\n09各9'))
  await save(page, '04各1')
  const stored = '甲1 01各10, 甲1 02各5, 乙2 03各5, 丙3 09各9'
  const reason = '数据已变化，已载入最新数据，请再试一次'
  expect(await outcome(page)).toEqual({ stored, toasts: [], isOpen: true, reason })
  await page.click('#saveOrderEdit')
  expect(await outcome(page)).toMatchObject({ stored: '甲1 04各1, 乙2 03各5, 丙3 09各9', toasts: ['原单已修改'] })
})

test('while one types, the detail is worked out anew and the entry screen has its text read', async ({ page }) => {
  await open(page, 'edit')
  await page.evaluate(() => {
    const { page, port } = editing
    port.openOrderDetailSelection(port.openDetail()?.ids ?? [], 'orders', true)
    Object.assign(page, { recognition: { ...page.recognition, isBusy: () => true } })
  })
  await save(page, '04各1')
  expect(await outcome(page)).toMatchObject({ stored: '甲1 04各1, 乙2 03各5', toasts: ['原单已修改'] })
  expect(await page.evaluate(() => editing.entry.readings)).toBe(1)
})

test('cancelled while the worker reads: nothing is saved', async ({ page }) => {
  await open(page, 'edit')
  await page.evaluate(() => {
    const { recognition } = editing.page
    const prepare = recognition.prepareOrderMutation
    const prepareOrderMutation: typeof prepare = async (...request) => {
      const answer = await prepare(...request)
      document.getElementById('cancelOrderEdit')?.click()
      return answer
    }
    Object.assign(editing.page, { recognition: { ...recognition, prepareOrderMutation } })
  })
  await save(page, '04各1')
  expect(await outcome(page)).toMatchObject({ stored: '甲1 01各10, 甲1 02各5, 乙2 03各5', toasts: [], isOpen: false })
})

test('cancelled while it is written: the change stands, the detail is left alone', async ({ page }) => {
  await open(page, 'edit')
  await page.evaluate(() => {
    const { store } = editing.page
    const savePrepared: typeof store.savePrepared = (...write) => {
      const saved = store.savePrepared(...write)
      document.getElementById('cancelOrderEdit')?.click()
      editing.entry.revision += 1
      editing.page.adoptDraft({ draft: '正在输入' })
      return saved
    }
    const proxy = new Proxy(store, {
      get: (own, name) => (name === 'savePrepared' ? savePrepared : Reflect.get(own, name)),
    })
    Object.assign(editing.page, { store: proxy })
  })
  await save(page, '04各1')
  expect(await outcome(page)).toMatchObject({ stored: '甲1 04各1, 乙2 03各5', toasts: [], isOpen: false })
  expect(await rows(page)).toEqual(['01各10', '02各5', '03各5'])
  const typed = () => editing.page.state.draft + editing.entry.readings
  expect(await page.evaluate(typed)).toBe('正在输入1')
})

/** Until the rows lie still: a menu closes when they are scrolled. */
const frames = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    for (let count = 0; count < 5; count += 1) await new Promise((painted) => requestAnimationFrame(painted))
  })

test('after a change the user is where he was, after an insertion at the new order', async ({ page }) => {
  const lines = Array.from({ length: 200 }, (_, index) => `${String((index % 49) + 1).padStart(2, '0')}各${index + 1}`)
  await open(page, 'edit', `甲:\n01各10\n\n乙:\n${lines.join('\n')}`)
  await page.click('#cancelOrderEdit')
  const isInView = (text: string) =>
    page.locator('.detail-order', { hasText: text }).evaluateAll((rows) => {
      const view = document.getElementById('detailContent')?.getBoundingClientRect()
      const isInside = ({ top, bottom }: DOMRect) =>
        view !== undefined && (top + bottom) / 2 > view.top && (top + bottom) / 2 < view.bottom
      return rows.some((row) => isInside(row.getBoundingClientRect()))
    })
  await page.locator('#detailContent').evaluate((content) => content.scrollTo(0, 3000))
  await page.locator('.detail-order', { hasText: '各70' }).scrollIntoViewIfNeeded()
  await frames(page)
  await page.locator('.detail-order', { hasText: '各70' }).press('Enter')
  await page.click('#editOrderGroup')
  await save(page, lines.join('\n').replace('各70', '各7100'))
  expect(await outcome(page)).toMatchObject({ toasts: ['原单已修改'] })
  await expect.poll(() => isInView('各7100')).toBe(true)

  await frames(page)
  await page.locator('.detail-order', { hasText: '各7100' }).press('Enter')
  await page.click('#insertOrderGroup')
  await save(page, '乙:\n49各999')
  expect(await outcome(page)).toMatchObject({ toasts: ['原单已修改', '订单已插入'] })
  await expect.poll(() => isInView('各999')).toBe(true)
})
