import { expect, test } from 'vitest'
import { runSemanticPrimaryRecognition } from './primary-recognition'

function recognised(text: string, options?: Parameters<typeof runSemanticPrimaryRecognition>[1]) {
  const result = runSemanticPrimaryRecognition(text, options)
  if (result.status !== 'completed') throw new Error('The recognition is not disabled')
  return result
}

test('every stage of a text is told in one record', () => {
  const { pipeline, feedback } = recognised('二连肖鼠牛各10\r\n虎兔各20\r共计50')

  expect(pipeline).toMatchObject({
    understood: [
      { sourceMessageId: 'semantic-message-1-0-20-0-9' },
      { sourceMessageId: 'semantic-message-1-0-20-10-20' },
    ],
    contradictoryMessages: [],
    messageHeadings: [{ isBusiness: true }],
    nonBusiness: [],
  })
  expect(feedback).toEqual({ created: false, storage: 'none' })
})

test('a diagnostic run does the same work and says that it decides nothing', () => {
  const formal = recognised('01各10')
  const diagnostic = recognised('01各10', { mode: 'shadow', caseId: 'case-1' })

  expect(JSON.stringify(diagnostic.pipeline)).toBe(JSON.stringify(formal.pipeline))
  expect(formal).toMatchObject({ executionRole: 'formal-authority', testOnly: false, mayAffectRecognitionResult: true })
  expect(diagnostic).toMatchObject({
    caseId: 'case-1',
    executionRole: 'development-diagnostic',
    testOnly: true,
    readOnly: true,
    mayAffectRecognitionResult: false,
  })
})

test('a recognition that is switched off scans nothing', () => {
  const evidenceScanner = () => {
    throw new Error('Nobody should scan')
  }
  expect(runSemanticPrimaryRecognition('01各10', { mode: 'disabled', evidenceScanner })).toMatchObject({
    status: 'disabled',
    reasonCode: 'semantic-primary-recognition-disabled',
    testOnly: true,
  })
})
