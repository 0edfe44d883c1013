/*
 * Checks recognition from its entry down to the tasks left for later: which zodiac table a reading
 * uses, that a failing listener does no harm, and when a task gives an answer. The first three
 * tests pass chat text to recognize, while the last builds a task by hand to choose the proof that
 * its closer look returns. Tests that need the table of another year install it themselves.
 */
import { afterEach, expect, test } from 'vitest'
import {
  BUNDLED_ATTRIBUTE_CONTEXT_ID,
  captureAnnualAttributeContext,
  currentMainZodiac,
} from '../numbers/attribute-contexts'
import { installZodiacYears } from '../numbers/zodiac-years'
import { recognised } from '../recognition/results-for-tests'
import { createSemanticPendingDiagnosticContextIndex } from '../recognition/review/review-items'
import type { DeferredDiagnosticTask } from '../recognition/session-records'
import { deferredDiagnosticTask, recognize } from './recognition-entry'

// The runtime is global, so without this reset it would carry over from one test into the next.
afterEach(() => {
  globalThis.VorlikAnnualContextRuntime = undefined
})

const idOfYear = (year: number): string => BUNDLED_ATTRIBUTE_CONTEXT_ID.replace('bundled', `number-attributes:${year}`)

test('session and orders name the zodiac table that they were read by', () => {
  const idsOf = (contextId?: string) => {
    const { attributeContextId, orders } = recognize(
      '小莫：马各10',
      undefined,
      contextId ? { attributeContextId: contextId } : {},
    )
    return [attributeContextId, ...orders.map((order) => `${order.attributeContextId} ${order.selections}`)]
  }
  const bundled = BUNDLED_ATTRIBUTE_CONTEXT_ID
  // 马 is the main zodiac here and has five numbers, from 01 in steps of twelve to 49. In the 2027
  // table it starts at 02 and has four.
  expect(idsOf()).toEqual([bundled, `${bundled} 01,13,25,37,49`])

  installZodiacYears()
  expect(idsOf(idOfYear(2027))).toEqual([idOfYear(2027), `${idOfYear(2027)} 02,14,26,38`])
})

test('whoever listens cannot stop a recognition', () => {
  const engineTrace = () => {
    throw new Error('full')
  }
  expect(recognize('小莫：特码 01各10', undefined, { engineTrace }).orders).toHaveLength(1)
})

test('each message with an open clause gives a task', () => {
  const tasks: DeferredDiagnosticTask[] = []
  const text = '小莫：特码 01各10\n老王：特码 01.02'
  recognize(text, undefined, { onPendingDiagnosticTask: (task) => tasks.push(task) })
  expect(tasks.map(({ sourceRange }) => text.slice(sourceRange.start, sourceRange.end))).toEqual(['特码 01.02'])
})

test('a task looks once, by the zodiac table of its message, and tells only what it could prove', () => {
  installZodiacYears()
  const sourceText = '小莫：特码 01.02'
  // The head 小莫： fills offsets 0 to 2, so the clause runs from 3 to 11.
  const sourceRange = { start: 3, end: sourceText.length }
  const result = recognised(sourceText)
  const [clause] = result.pipeline.clauses
  const context = clause && createSemanticPendingDiagnosticContextIndex(result).get(clause.sourceMessageId)
  if (!clause?.failureDiagnostic || !context) throw new Error('The clause is closed')

  const { failureDiagnostic, sourceMessageId } = clause
  const mainZodiacs: string[] = []
  const taskWith = (exclusionProof: NonNullable<typeof failureDiagnostic.exclusionProof>) =>
    deferredDiagnosticTask({
      task: {
        sourceMessageId,
        sourceRange,
        refine: () => {
          // Notes which table is in force at the moment of the closer look.
          mainZodiacs.push(currentMainZodiac())
          return [{ ...clause, failureDiagnostic: { ...failureDiagnostic, exclusionProof } }]
        },
      },
      context,
      sourceText,
      orders: [],
      lineNumber: () => 1,
      attributes: captureAnnualAttributeContext(idOfYear(2027)),
    })

  // An empty proof gives no answer, yet refine has run and noted its first 羊.
  expect(taskWith([]).run()).toBeUndefined()
  const task = taskWith([{ sourceRange: { start: 0, end: 2 }, prompt: '' }])
  expect(task.run()).toMatchObject({ sourceRange })
  // A second run no longer calls refine, which is why the list below has two entries and not
  // three.
  expect(task.run()).toBeUndefined()
  expect(mainZodiacs).toEqual(['羊', '羊'])
  expect(currentMainZodiac()).toBe('马')
})
