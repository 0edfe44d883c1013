import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { addDeclarant } from '../../ledger/declarants/declarants'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { serializeState } from '../../ledger/workspace/workspace-state'
import { HostRefusal } from '../../platform/bridge/host-protocol'
import { type PageForTests, pageForTests } from './page-for-tests'
import { pageElement } from './page-state'
import { commit, saveFeedback, saveLocal } from './saving'
import { settingKey } from './user-switches'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => {
  connectEngine(undefined)
  vi.unstubAllGlobals()
})

const names = (page: PageForTests) => page.state.declarants.map(({ name }) => name)
const notice = () => {
  const { hidden, textContent } = pageElement('saveFailureNotice')
  return hidden ? '' : textContent
}

test('a refusal is told and changes nothing, all else is stored', async () => {
  const page = await pageForTests()
  expect(await commit(page, addDeclarant(page.state, ' '))).toBe(false)
  expect(page.told).toEqual(['toast 请输入申报人名称'])

  expect(await commit(page, addDeclarant(page.state, '甲'))).toBe(true)
  expect([names(page), page.store.state.declarants.length]).toEqual([['甲'], 1])
})

test('after a refused save the page is back at what is stored, but for the text typed meanwhile', async () => {
  const page = await pageForTests()
  page.host.stored.set(page.store.storageKey, '{"theirs":true}')
  const saving = commit(page, addDeclarant(page.state, '甲'))
  page.adoptDraft({ draft: '特码01各10' })

  expect(await saving).toBe(false)
  expect([names(page), page.state.draft]).toEqual([[], '特码01各10'])
  expect(page.told.splice(0)).toEqual([
    ...['failure save conflict', 'entry.recognizeNow', 'toast 数据已变化，本次未覆盖保存'],
  ])
  expect(notice()).toBe('')

  await new Promise((goOn) => setTimeout(goOn))
  expect(page.told).toContain('orders.renderDeclarants')
})

test('what someone else has stored is taken up, so that the next save fits', async () => {
  const page = await pageForTests()
  const theirs = addDeclarant(page.state, '乙').state
  page.host.stored.set(page.store.storageKey, serializeState(theirs))
  expect(await commit(page, addDeclarant(page.state, '甲'))).toBe(false)
  expect(names(page)).toEqual(['乙'])
  expect(await commit(page, addDeclarant(page.state, '甲'))).toBe(true)
  expect(page.store.state.declarants.map(({ name }) => name)).toEqual(['乙', '甲'])
  await new Promise((goOn) => setTimeout(goOn))
})

test('a failed save is told until the next one is done, or the page is loaded anew', async () => {
  const page = await pageForTests()
  const saveWhile = async (refusal?: HostRefusal) => {
    page.host.writeRefusal = refusal
    await commit(page, addDeclarant(page.state, `甲${page.state.declarants.length}`))
    return notice()
  }
  expect(await saveWhile(new HostRefusal('storage-full', '空间不足'))).toBe('上次操作未完成，请核对订单或设置。')
  expect(await saveWhile()).toBe('')
  expect(await saveWhile(new HostRefusal('page-outdated', '请刷新页面'))).toBe('请刷新页面')
  expect(await saveWhile()).toBe('请刷新页面')
  await new Promise((goOn) => setTimeout(goOn))
})

const PASTE = settingKey('autoPasteEnabled')

test('quick taps on a switch are stored in their order, and what is stored is not written again', async () => {
  const page = await pageForTests()
  page.host.asked.length = 0
  const taps = (['true', 'false', 'false'] as const).map((value) => saveLocal(page, PASTE, value))
  expect(await Promise.all(taps)).toEqual([true, true, true])
  expect(page.host.stored.get(PASTE)).toBe('false')
  expect(page.host.asked.filter((action) => action === 'storage.set')).toHaveLength(2)
  expect(page.memory.localSaveTails.size).toBe(0)

  page.host.stored.set(PASTE, 'moved in another tab')
  expect(await saveLocal(page, PASTE, 'true')).toBe(true)
})

test('a switch that could not be stored is told until it is', async () => {
  const page = await pageForTests()
  await saveLocal(page, PASTE, 'true')
  page.host.writeRefusal = new HostRefusal('storage-full', '空间不足')
  expect(await saveLocal(page, PASTE, 'false')).toBe(false)
  expect(page.told).toEqual(['failure save storage-full'])
  expect(notice()).toBe('设置保存未完成，请重试。')

  // The failed write may have arrived all the same.
  page.host.writeRefusal = undefined
  page.host.asked.length = 0
  expect(await saveLocal(page, PASTE, 'true')).toBe(true)
  expect(page.host.asked).toContain('storage.set')
  expect(notice()).toBe('')

  page.store.close()
  expect(await saveLocal(page, PASTE, 'false')).toBe(false)
  expect(page.host.stored.get(PASTE)).toBe('true')
})

test('the notice names the ledger before the settings, and never the fold of the board', async () => {
  const page = await pageForTests()
  const after = (key: string, failed: boolean) => {
    saveFeedback(page, key, failed)
    return notice()
  }
  expect(after(settingKey('drawCollapsed'), true)).toBe('')
  expect(after(PASTE, true)).toBe('设置保存未完成，请重试。')
  expect(after(page.store.storageKey, true)).toBe('上次操作未完成，请核对订单或设置。')
  await commit(page, addDeclarant(page.state, '甲'))
  expect(notice()).toBe('设置保存未完成，请重试。')
  expect(after(PASTE, false)).toBe('')
})
