/*
 * Checks which year's attributes answer a lookup: the bundled ones, or those of a context that a
 * host supplies. The provider of such a context sits in a global, which
 * withCapturedAnnualAttributeContext sets for the length of a task. The tests run tasks inside a
 * context where all numbers are blue, so that its answers are easily told from the bundled ones,
 * and then look at nesting, failure, capture and changed records.
 */
import { afterEach, expect, test } from 'vitest'
import {
  activeAnnualAttributeContextId,
  annualNumberAttributes,
  BUNDLED_ATTRIBUTE_CONTEXT_ID,
  captureAnnualAttributeContext,
  currentMainZodiac,
  getNumberAttributes,
  numbersForZodiac,
  withAnnualAttributeContext,
  withCapturedAnnualAttributeContext,
} from './attribute-contexts'
import { BASE_NUMBER_ATTRIBUTES } from './number-rows'
import type { AnnualAttributeContext, AnnualNumber } from './zodiac-years'

const UNAVAILABLE = '订单引用的年度依据不可用，未改用当前年度'

afterEach(() => {
  // The global outlives a test, so it is cleared here even if an expectation failed halfway.
  globalThis.VorlikAnnualContextRuntime = undefined
})

/** All numbers blue, as a host might supply them: the records can still change. */
function blueContext(): AnnualAttributeContext & { canonical: { numbers: Record<string, AnnualNumber> } } {
  // Every call builds new records, so a test may change or delete them without touching the base
  // rows or another test.
  const numbers = BASE_NUMBER_ATTRIBUTES.map(({ code, zodiac2026, numberElement }) => {
    return [code, { zodiac: zodiac2026, fiveElement: numberElement, waveColor: '蓝' } as const] as const
  })
  const canonical = { year: 2026, canonicalSha256: '', numbers: Object.fromEntries(numbers) }
  // Id and alias differ, so a test can see that a lookup by azure ends at blue.
  return { attributeContextId: 'blue', legacyAliases: ['azure'], canonical }
}

// Whole numbers from 1 to 49 count, also as text with blanks or a zero fraction. Number('') would
// be 0, and length is a property of arrays and strings; neither may find a row.
test.each([
  [7, '07'],
  ['07', '07'],
  [' 7 ', '07'],
  ['7.0', '07'],
  [49, '49'],
  [0, undefined],
  [50, undefined],
  [7.5, undefined],
  ['', undefined],
  ['七', undefined],
  ['07号', undefined],
  ['length', undefined],
])('%j is number %s', (value, code) => expect(getNumberAttributes(value)?.code).toBe(code))

test('signs and their numbers', () => {
  // The numbers of a sign lie twelve apart, and 01 + 4 * 12 = 49 gives this one a fifth.
  expect(numbersForZodiac('马')).toEqual(['01', '13', '25', '37', '49'])
  expect(numbersForZodiac('馬')).toEqual([])
  expect(currentMainZodiac()).toBe('马')
})

test('a task runs under its context, and afterwards all is as before, also when it fails', () => {
  const host = blueContext()
  withCapturedAnnualAttributeContext(host, () => {
    const provider = globalThis.VorlikAnnualContextRuntime
    expect(getNumberAttributes(1)).toMatchObject({ waveColor: '蓝', halfWave: '蓝单', head: 0 })

    // The bundled context can be asked for by its id even while a host's is active, and the task's
    // result is handed back.
    const bundled = withAnnualAttributeContext(BUNDLED_ATTRIBUTE_CONTEXT_ID, () => {
      expect(annualNumberAttributes().filter((row) => row.waveColor === '红')).toHaveLength(17)
      return activeAnnualAttributeContextId()
    })
    expect(bundled).toBe(BUNDLED_ATTRIBUTE_CONTEXT_ID)
    expect(() =>
      withAnnualAttributeContext(BUNDLED_ATTRIBUTE_CONTEXT_ID, () => {
        throw new Error('broken')
      }),
    ).toThrow('broken')

    // The very same provider must be back, although the last task threw.
    expect(globalThis.VorlikAnnualContextRuntime).toBe(provider)
    expect(withAnnualAttributeContext('azure', activeAnnualAttributeContextId)).toBe('blue')
    // An unknown id is refused and does not fall back to the active context.
    expect(() => withAnnualAttributeContext('green', activeAnnualAttributeContextId)).toThrow(UNAVAILABLE)
    expect(annualNumberAttributes().every((row) => row.waveColor === '蓝')).toBe(true)
  })
  expect(globalThis.VorlikAnnualContextRuntime).toBeUndefined()
})

test('without a provider only the bundled context is known', () => {
  expect(withAnnualAttributeContext(undefined, activeAnnualAttributeContextId)).toBe(BUNDLED_ATTRIBUTE_CONTEXT_ID)
  let ran = false
  expect(() =>
    withAnnualAttributeContext('blue', () => {
      ran = true
    }),
  ).toThrow(UNAVAILABLE)
  // The refusal must come before the task starts, not after it has done half its work.
  expect(ran).toBe(false)
  expect(captureAnnualAttributeContext()).toBeNull()
  expect(() => captureAnnualAttributeContext('blue')).toThrow(UNAVAILABLE)
})

test('what a later task must carry', () => {
  const host = blueContext()
  withCapturedAnnualAttributeContext(host, () => {
    // null means that nothing need be carried: the bundled context can be had without a host.
    expect(captureAnnualAttributeContext(BUNDLED_ATTRIBUTE_CONTEXT_ID)).toBeNull()
    expect(captureAnnualAttributeContext()).toBe(host)
    expect(captureAnnualAttributeContext('azure')).toBe(host)
    expect(() => captureAnnualAttributeContext('green')).toThrow(UNAVAILABLE)
  })
})

test('a change in a context shows at once, and only in its row', () => {
  const host = blueContext()
  withCapturedAnnualAttributeContext(host, () => {
    const before = annualNumberAttributes()
    Object.assign(host.canonical.numbers['07'] ?? {}, { zodiac: '猪' })
    const after = annualNumberAttributes()
    // Rows are compared by identity, so the 48 unchanged ones must be the same objects in both
    // answers, and only 07 a new one.
    expect(after.filter((row, index) => row !== before[index])).toMatchObject([{ code: '07', zodiac2026: '猪' }])
  })
})

test('a context that lacks a number answers for none', () => {
  const host = blueContext()
  delete host.canonical.numbers['09']
  withCapturedAnnualAttributeContext(host, () => {
    // Number 1 is asked for, but the error names 09: the whole set must be complete before any
    // number is answered.
    expect(() => getNumberAttributes(1)).toThrow('年度号码属性不完整：09')
  })
})
