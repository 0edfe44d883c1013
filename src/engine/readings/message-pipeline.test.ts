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

test('every bundle has its projection', () => {
  const result = runSemanticFormalMessagePipeline(message)
  expect(result.projections).toHaveLength(result.scoped.scopedBundles.length)
})
