import type { Page as Tab } from 'playwright-core'
import { expect } from 'vitest'
import { bookedOrderForTests } from '../../ledger/engine-access/engine-for-tests'
import { auditOrderIntegrity } from '../../ledger/integrity/integrity-audit'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { createState } from '../../ledger/workspace/workspace-state'
import { chromiumTest } from '../controls/chromium-for-tests'
import { viewText } from '../controls/view-for-tests'
import { orderIntegrityNotice } from './integrity-dialog'
import type { Page } from './page-state'

declare const tested: typeof import('./integrity-dialog')

const test = chromiumTest('src/ui/shell/integrity-dialog.ts')

/** No engine is connected, so every order has at least one thing wrong with it. */
function workspaceWith(...orders: readonly Partial<LedgerOrder>[]): WorkspaceState {
  const state = createState()
  const declarants = [{ id: 'id-甲', name: '甲', nicknames: ['甲'], pricingProfileId: 'default-pricing-profile' }]
  const booked = orders.map((order, index) =>
    bookedOrderForTests({ id: `order-${index}`, declarantId: 'id-甲', ...order }),
  )
  return { ...state, declarants, ledger: { ...state.ledger, orders: booked } } as unknown as WorkspaceState
}

const LOST = { status: 'lost' as LedgerOrder['status'] }
const STRANGER = { declarantId: 'nobody', sourceText: '<b>特码02各10</b>' }

/** Refreshes with one workspace after the other, on the same page; its title tells what detail was opened. */
async function pageIn(tab: Tab) {
  const page = await tab.evaluateHandle(() => {
    const openOrderDetailSelection = (...given: unknown[]) => {
      document.title = JSON.stringify(given)
    }
    return {
      memory: { lastIntegrityNotice: '' },
      section: (id: string) => document.getElementById(id),
      ports: { detail: { openOrderDetailSelection } },
    } as unknown as Page
  })
  return (workspace: WorkspaceState) =>
    page.evaluate((page, state) => {
      tested.refreshOrderIntegrity(Object.assign(page, { state }))
      return new Promise((goOn) => setTimeout(goOn))
    }, workspace)
}

test('each order that needs a look is named with all that is wrong, and can be opened', async ({ page: tab }) => {
  const refresh = await pageIn(tab)
  await refresh(workspaceWith(LOST, STRANGER))
  const blocks = await tab.locator('#orderIntegrityList > section').allInnerTexts()
  expect(blocks.map((text) => text.split(/\n+/))).toEqual([
    ['甲', '特码01各10', '正式投注事实契约无法验证；订单状态无法确定', '查看订单'],
    ['申报人待核对', '<b>特码02各10</b>', '正式投注事实契约无法验证；订单申报人归属缺失或不唯一'],
  ])
  expect(await tab.evaluate(() => document.activeElement?.id)).toBe('closeOrderIntegrity')

  await tab.click('text=查看订单')
  expect(JSON.parse(await tab.title())).toEqual([
    ['id-甲'],
    'orders',
    false,
    { orderIds: ['order-0'], declarantIds: ['id-甲'] },
  ])
  expect(await tab.isVisible('#orderIntegrityModal')).toBe(false)
})

test('a closed dialog opens again only for other issues, and closes when all is well', async ({ page: tab }) => {
  const refresh = await pageIn(tab)
  const isOpenAfter = async (workspace: WorkspaceState) => {
    await refresh(workspace)
    return tab.isVisible('#orderIntegrityModal')
  }
  expect(await isOpenAfter(workspaceWith(LOST))).toBe(true)
  await tab.click('text=关闭')
  expect(await isOpenAfter(workspaceWith(LOST))).toBe(false)
  expect(await isOpenAfter(workspaceWith(LOST, STRANGER))).toBe(true)
  expect(await isOpenAfter(workspaceWith())).toBe(false)
  expect(await isOpenAfter(workspaceWith(LOST, STRANGER))).toBe(true)
})

test.each([
  [workspaceWith(), ' hidden', '订单数据待核对'],
  [workspaceWith(LOST, STRANGER), '', '待核对2笔'],
  [{ ...workspaceWith(), declarants: null } as unknown as WorkspaceState, '', '订单数据待核对'],
])('the notice counts the orders: %#', (workspace, hidden, text) => {
  const page = { memory: { orderIntegrity: auditOrderIntegrity(workspace) } } as Page
  expect(viewText(orderIntegrityNotice(page))).toBe(`<button id="orderIntegrityNotice"${hidden}>${text}</button>`)
})
