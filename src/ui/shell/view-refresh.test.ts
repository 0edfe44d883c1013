import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { addDeclarant } from '../../ledger/declarants/declarants'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import type { WorkspaceView, WorkspaceViewSelectors } from '../../ledger/views/workspace-view'
import { createState } from '../../ledger/workspace/workspace-state'
import { currentWorkspaceView } from './current-view'
import { pageForTests } from './page-for-tests'
import type { OpenDetail } from './page-state'
import { refreshDomainViews, refreshDomainViewsInBackground } from './view-refresh'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => {
  connectEngine(undefined)
  vi.unstubAllGlobals()
})

test('a screen is drawn anew when that has changed of which it is drawn, behind the entry screen only when asked', async () => {
  const page = await pageForTests()
  page.adoptDomain(addDeclarant(page.state, '甲').state)
  page.section('entry').classList.add('active')
  refreshDomainViews(page, { activeOnly: true })
  expect(page.told).toEqual([])
  expect(page.declarants.map(({ name }) => name)).toEqual(['甲'])

  refreshDomainViews(page)
  expect(page.told.splice(0)).toEqual([
    ...['entry.recognizeNow', 'entry.renderBatchPricing', 'declarants.renderDeclarantSettings'],
    ...['orders.renderDeclarants', 'statistics.renderStats'],
    ...['settings.renderManagedDeclarants', 'settings.renderPricingProfile'],
  ])
  refreshDomainViews(page)
  expect(page.told).toEqual([])
})

test('an open detail is worked out anew only when it shows an older business', async () => {
  const books = addDeclarant(createState(), '甲').state
  const ids = books.declarants.map(({ id }) => id)
  const open: OpenDetail = { ids, tab: 'orders', version: 1, hasScopeOfItsOwn: false }
  const page = await pageForTests(books, { detail: { openDetail: () => open } })
  const reopens = (refreshDetail?: boolean) => {
    page.told.length = 0
    refreshDomainViews(page, refreshDetail === undefined ? {} : { refreshDetail })
    return page.told.includes('detail.openOrderDetailSelection')
  }
  expect(reopens()).toBe(false)
  page.adoptDomain(addDeclarant(page.state, '乙').state)
  expect([reopens(), reopens(false)]).toEqual([true, false])
  page.adoptDomain({ ...page.state, declarants: [] })
  expect([reopens(), page.told.includes('detail.closeDetail')]).toEqual([false, true])
})

test('the view of the worker is shown unless the page has moved on, or there is none', async () => {
  const page = await pageForTests()
  const fromWorker = { ...currentWorkspaceView(page), gameplays: [{ value: '特码', label: '来自工作线程' }] }
  const refreshWhile = async (
    answer: () => Promise<WorkspaceView>,
    selection: () => WorkspaceViewSelectors | undefined = () => undefined,
  ) => {
    const recognition = { ...page.recognition, projectWorkspaceView: answer }
    const shown = await refreshDomainViewsInBackground(Object.assign(page, { recognition }), {}, selection)
    return shown.gameplays[0]?.label ?? '来自页面'
  }

  expect(await refreshWhile(async () => fromWorker)).toBe('来自工作线程')
  expect(await refreshWhile(() => Promise.reject(new Error('busy')))).toBe('来自页面')
  const typedMeanwhile = async () => {
    page.adoptDraft({ draft: '特码01各10' })
    return fromWorker
  }
  expect(await refreshWhile(typedMeanwhile)).toBe('来自页面')

  const selections: WorkspaceViewSelectors[] = [{ detail: { scope: {} } }] // then the detail is closed
  expect(
    await refreshWhile(
      async () => fromWorker,
      () => selections.pop(),
    ),
  ).toBe('来自页面')
})
