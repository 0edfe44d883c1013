import { expect, test, vi } from 'vitest'
import { runSemanticFormalMessagePipeline } from './message-pipeline'

const message = '特码01.02各10'

test('tokens that are given are not scanned again, even when there are none', () => {
  const evidenceScanner = vi.fn(() => [[]])
  runSemanticFormalMessagePipeline(message, { evidence: [], evidenceScanner })
  expect(evidenceScanner).not.toHaveBeenCalled()

  runSemanticFormalMessagePipeline(message, { evidenceScanner })
  expect(evidenceScanner.mock.calls).toEqual([[[message]]])
})

test('equal messages differ in nothing but what they are called, so one run serves them all', () => {
  const { understanding: first, ...here } = runSemanticFormalMessagePipeline(message)
  const { understanding: second, ...there } = runSemanticFormalMessagePipeline(message, {
    sourceMessageId: 'message-2',
    sourceOffset: 120,
  })
  expect(there).toEqual(here)
  expect([first.sourceMessageId, second.sourceMessageId]).toEqual(['semantic-message', 'message-2'])
})

test('every bundle has its projection', () => {
  const result = runSemanticFormalMessagePipeline(message)
  expect(result.projections).toHaveLength(result.scoped.scopedBundles.length)
})
