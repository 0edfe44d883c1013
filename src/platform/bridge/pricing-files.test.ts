/*
 * Sends odds files through a fake host and checks who gets each result. startFiles makes the files
 * object host.page, so answers come back through receivePricingFile; a test may also call that
 * itself to choose their order.
 */
import { expect, test, vi } from 'vitest'
import { createHostCalls } from './host-calls'
import { hostForTests } from './host-for-tests'
import type { RecoveredPricingFile } from './host-protocol'
import { createPricingFiles } from './pricing-files'

function startFiles() {
  const host = hostForTests()
  const files = createPricingFiles(createHostCalls(host))
  host.page = files
  return { host, files }
}

test('the user chooses a file, or none', async () => {
  const { host, files } = startFiles()
  // No file is set yet, which the fake host reports as a cancelled choice.
  await expect(files.importPricingFile()).rejects.toMatchObject({ code: 'pricing-file-cancelled' })
  host.pricingFile = '{}'
  expect(await files.importPricingFile()).toBe('{}')
})

test('each file goes to the one who asked for it', async () => {
  const { host, files } = startFiles()
  host.pricingFile = ''
  // Both requests stay open, so the calls below decide when and how each is settled.
  host.silent = true
  const asked = Promise.allSettled([files.importPricingFile(), files.exportPricingFile('{}')])
  // Ids count up in the order of asking, so pricing-3 was never given out and must leave both
  // requests waiting.
  files.receivePricingFile({ id: 'pricing-3', ok: true, value: 'nobody’s' })
  files.receivePricingFile({ id: 'pricing-2', ok: false, reason: '未保存' })
  files.receivePricingFile({ id: 'pricing-1', ok: true, value: 'chosen' })
  expect(await asked).toEqual([
    { status: 'fulfilled', value: 'chosen' },
    { status: 'rejected', reason: expect.objectContaining({ message: '未保存', code: 'native-service-failed' }) },
  ])
})

test('a file has at most a megabyte, counted in UTF-8', async () => {
  const { host, files } = startFiles()
  // The character takes three bytes: 349,525 times 3 is 1,048,575, and the digit makes it
  // 1,048,576, exactly the limit.
  const largest = `${'赔'.repeat(349_525)}1`
  expect(await files.exportPricingFile(largest)).toBe(true)
  await expect(files.exportPricingFile(`${largest}2`)).rejects.toThrow('赔率配置文件超过 1 MB')
  expect(host.savedPricingFiles).toEqual([largest])
})

test('of what came for an earlier page, the last waits for a handler', () => {
  const { files } = startFiles()
  const recovered = (value: string): RecoveredPricingFile => ({ recovered: true, ok: true, kind: 'import', value })
  files.receivePricingFile(recovered('first'))
  // Replaces the first result, as only one is held.
  files.receivePricingFile(recovered('second'))

  // @ts-expect-error
  expect(() => files.setPricingFileRecoveryHandler(undefined)).toThrow('赔率文件恢复处理器无效')
  const handler = vi.fn()
  files.setPricingFileRecoveryHandler(handler)
  // The held result was handed over by the call above, so setting the handler again delivers
  // nothing.
  files.setPricingFileRecoveryHandler(handler)
  files.receivePricingFile(recovered('third'))
  expect(handler.mock.calls).toEqual([[recovered('second')], [recovered('third')]])
})
