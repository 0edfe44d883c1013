import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { addDeclarant } from '../../ledger/declarants/declarants'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { currentWorkspaceView, type DisplayReceipt, releaseWorkspaceView, signatureOf } from './current-view'
import { pageForTests } from './page-for-tests'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => {
  connectEngine(undefined)
  vi.unstubAllGlobals()
})

test('all screens share one view until the business changes', async () => {
  const page = await pageForTests()
  const view = currentWorkspaceView(page)
  page.adoptDraft({ draft: '特码01各10' })
  expect(currentWorkspaceView(page)).toBe(view)

  page.adoptDomain(addDeclarant(page.state, '甲').state)
  const next = currentWorkspaceView(page)
  expect(next.declarants.map(({ name }) => name)).toEqual(['甲'])
  expect(currentWorkspaceView(page, true)).not.toBe(next)

  releaseWorkspaceView(page)
  expect(page.memory.view).toBeUndefined()
})

test('a view of the worker is shown only where it fits', async () => {
  const page = await pageForTests()
  const selection = { list: { query: '甲', options: {} } }
  const projection = { ...currentWorkspaceView(page), gameplays: [{ value: '特码', label: '来自工作线程' }] }
  const { state, version } = page.intake.capture()
  const receipt: DisplayReceipt = { state, version, signature: signatureOf(selection), projection }
  const labelWith = (asked: typeof selection | undefined) =>
    currentWorkspaceView(page, true, asked, receipt).gameplays[0]?.label

  expect(labelWith(selection)).toBe('来自工作线程')
  expect(page.memory.view?.listSignature).toBe(signatureOf(selection.list))
  expect(labelWith(undefined)).toBeUndefined()
  expect(page.memory.view).not.toHaveProperty('listSignature')
  page.adoptDraft({ draft: '特码01各10' })
  expect(labelWith(selection)).toBeUndefined()
})
