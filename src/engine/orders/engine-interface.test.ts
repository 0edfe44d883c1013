import { expect, test } from 'vitest'
import { AndroidSemanticRecognizer } from './engine-interface'

const D = 'F9E88CF5FDA67E62CA06F60B620AF2D6BA2D3A4804DAE3AE32398CDDA860E8B0'

// The ledger refuses a result whose members or their order differ: it keeps the text of it.
test('a text gives a whole result', () => {
  const result = JSON.parse(AndroidSemanticRecognizer.recognize('张三：特码 01.02各10'))
  expect(Object.keys(result)).toEqual([
    'contractVersion',
    'orders',
    'presentation',
    'pending',
    'rulesVersion',
    'recognitionSignature',
    'engine',
  ])
  expect(result.contractVersion).toBe('android-recognition.v1')
})

test('a table that nobody knows is refused, not replaced by the one in force', () => {
  const refusal = '订单属性依据不可用，未改用当前属性'
  const session = AndroidSemanticRecognizer.createRecognitionSession()
  expect(() => AndroidSemanticRecognizer.recognize('你好', 'number-attributes:2026:OTHER')).toThrow(refusal)
  expect(() => session.recognize('你好', 'number-attributes:2026:OTHER')).toThrow(refusal)
  expect(() => AndroidSemanticRecognizer.numberAttributes(1, 'number-attributes:2026:OTHER')).toThrow(refusal)
})

test('stored orders carry the id of the first table', () => {
  expect(AndroidSemanticRecognizer.attributeContexts().map(({ id }) => id)).toEqual([`number-attributes:2026:${D}`])
})

test('whoever counts messages cannot stop a recognition', () => {
  const session = AndroidSemanticRecognizer.createRecognitionSession({
    onCounts: () => {
      throw new Error('full')
    },
  })
  expect(JSON.parse(session.recognize('你好'))).not.toHaveProperty('error')
})
