import { expect, test, vi } from 'vitest'
import { frozen } from '../../src/engine/numbers/frozen'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import { runSemanticFormalMessagePipelines } from '../../src/engine/readings/message-pipeline'
import messages from './messages.json'

vi.mock(import('../../src/engine/readings/message-pipeline'), { spy: true })

// Equal messages share one result of the pipeline. Freezing it costs too much in the product, so it is done here.
test('nobody changes what the pipeline has found', { timeout: 300_000 }, async () => {
  const { runSemanticFormalMessagePipelines: run } = await vi.importActual<
    typeof import('../../src/engine/readings/message-pipeline')
  >('../../src/engine/readings/message-pipeline')
  const answers = (): readonly string[] => messages.map(({ text }) => AndroidSemanticRecognizer.recognize(text))
  const unguarded = answers()

  vi.mocked(runSemanticFormalMessagePipelines)
    .mockClear()
    .mockImplementation((group) => frozen(run(group)))
  expect(answers()).toEqual(unguarded)
  expect(runSemanticFormalMessagePipelines).toHaveBeenCalled()
})
