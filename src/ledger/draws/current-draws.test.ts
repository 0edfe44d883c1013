import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { CONTEXT_FOR_TESTS, engineForTests } from '../engine-access/engine-for-tests'
import type { DrawRecord, WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { clearDraw, currentDraw, drawOperationVersion, drawRows, normalizedDrawNumbers, setDraw } from './current-draws'

const [MACAU, HONG_KONG] = ['新澳门六合彩', '香港六合彩'] as const

beforeEach(() => {
  vi.setSystemTime('2026-10-17T21:35:00+08:00')
})

const draw = (members: Partial<DrawRecord> = {}): DrawRecord => ({
  id: `${MACAU}-290`,
  region: MACAU,
  issue: '290',
  drawDate: '2026-10-17',
  numbers: [1, 2, 3, 4, 5, 6, 7],
  source: '',
  refreshOrigin: 'automatic',
  updatedAt: '',
  ...members,
})

const workspace = (...draws: DrawRecord[]): WorkspaceState => ({ ...createState(), draws })

test.each([
  [
    ['01', '02', '03', '04', '05', '49', '07'],
    [1, 2, 3, 4, 5, 49, 7],
  ],
  [[1, 2, 3, 4, 5, 6], null],
  [[1, 2, 3, 4, 5, 6, 7, 8], null],
  [[1, 2, 3, 4, 5, 6, 6], null],
  [[1, 2, 3, 4, 5, 6, ''], null],
  [[1, 2, 3, 4, 5, 6, 50], null],
  [[1, 2, 3, 4, 5, 6, 7.5], null],
  [undefined, null],
])('%j are the numbers %j', (values, numbers) => expect(normalizedDrawNumbers(values)).toEqual(numbers))

test.each([
  ['the last one', [draw(), draw({ issue: '291' })], '291'],
  ['the last whole one', [draw(), draw({ issue: '291', numbers: [1, 2, 3, 4, 5, 6] })], '290'],
  ['none of yesterday', [draw({ drawDate: '2026-10-16' })], undefined],
  ['none of another region', [draw({ region: HONG_KONG })], undefined],
  ['none without an issue', [draw({ issue: '  ' })], undefined],
])('%s counts', (_, draws, issue) => expect(currentDraw(workspace(...draws), MACAU)?.issue).toBe(issue))

test('a draw counts until the next evening begins', () => {
  const state = workspace(draw())
  vi.setSystemTime('2026-10-18T21:29:59.999+08:00')
  expect(currentDraw(state, MACAU)).toBe(state.draws[0])
  vi.setSystemTime('2026-10-18T21:30:00+08:00')
  expect(currentDraw(state, MACAU)).toBeNull()
})

test('a typed draw takes the place of all that its region had that evening', () => {
  const others = [draw({ drawDate: '2026-10-16' }), draw({ region: HONG_KONG })]
  const state = workspace(draw(), ...others, draw({ numbers: [] }))
  const typed = setDraw(state, MACAU, '20261017', ['08', '09', '10', '11', '12', '13', '01'])
  expect(typed.state.draws).toEqual([
    ...others,
    {
      id: '新澳门六合彩-20261017',
      region: MACAU,
      issue: '20261017',
      drawDate: '2026-10-17',
      numbers: [8, 9, 10, 11, 12, 13, 1],
      source: 'Android预览手工编辑',
      refreshOrigin: 'input',
      updatedAt: '2026-10-17T13:35:00.000Z',
    },
  ])

  const cleared = clearDraw(typed.state, MACAU, '20261017')
  expect([cleared.ok, cleared.state.draws]).toEqual([true, others])
})

test('what is refused changes nothing and overtakes no refresh', () => {
  const state = workspace(draw())
  const before = drawOperationVersion(MACAU)
  const numbers = [1, 2, 3, 4, 5, 6, 7]
  // @ts-expect-error
  const unknownRegion = setDraw(state, 'constructor', '290', numbers)
  const answers = [
    unknownRegion,
    setDraw(state, MACAU, '290', ['00', ...numbers.slice(1)]),
    clearDraw(state, HONG_KONG, '290'),
    clearDraw(state, MACAU, '289'),
  ]
  expect(answers.map((answer) => answer.ok || answer.reason)).toEqual([
    '彩种不存在',
    '请填写7个不重复的01至49号码',
    '当前彩种没有可清空的开奖结果',
    '开奖结果已更新，请重新打开编辑',
  ])
  for (const answer of answers) expect(answer.state).toEqual(state)
  expect(drawOperationVersion(MACAU)).toBe(before)
})

afterEach(() => connectEngine(undefined))

// In 2027 the lunar year begins on 6 February. The clock of the tests stands in 2026.
test.each([
  ['2027-02-05', '马'],
  ['2027-02-06', '羊'],
  ['unknown', '马'],
])('the 13 of %s is a %s', (drawDate, zodiac) => {
  const engine = engineForTests()
  const [context] = engine.attributeContexts()
  if (!context) throw new Error('no context')
  connectEngine({
    ...engine,
    attributeContextAt: (time) => ({
      ...context,
      id: Number(time) < Date.parse('2027-02-06T00:00+08:00') ? CONTEXT_FOR_TESTS : '2027',
    }),
    numberAttributes: (number, id) => {
      const row = engine.numberAttributes(number)
      return row && id === '2027' ? { ...row, zodiac2026: '羊' } : row
    },
  })

  const [row] = drawRows({ ...createState(), draws: [{ drawDate, numbers: [13, 7] } as unknown as DrawRecord] })
  expect(row?.balls.map(({ number }) => number)).toEqual(['13', '07'])
  expect(row?.balls[0]?.attributes.zodiac2026).toBe(zodiac)
})
