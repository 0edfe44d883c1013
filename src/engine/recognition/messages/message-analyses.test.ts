import { expect, test } from 'vitest'
import { analysed, segmentsOf } from './analyses-for-tests'

const regions = (...notes: readonly string[]): readonly string[] =>
  analysed(segmentsOf(...notes)).map(({ scoped }) => scoped.scopedBundles.map(({ bundle }) => bundle.region).join(' '))

test('equal messages under equal headings are one piece of work, told for two places', () => {
  const [first, second, underHeading] = analysed([
    ...segmentsOf('甲：01各10', '乙：01各10'),
    ...segmentsOf('丙：新', '丙：01各10').map((segment, place) => ({
      ...segment,
      sourceMessageId: `later-${place}`,
      ...(place === 0 && { nonBusinessReasonCode: 'system-message' as const }),
    })),
  ])

  expect(second?.scope).toBe(first?.scope)
  expect(second?.reusableCoreKey).toBe(first?.reusableCoreKey)
  expect(second?.understanding.sourceMessageId).toBe('message-2')
  expect(second?.understanding.roleFrame[0]?.sourceRange).toEqual({ start: 6, end: 8 })
  expect(underHeading?.inheritedRegions).toEqual(['新澳门六合彩'])
  expect(underHeading?.scope).not.toBe(first?.scope)
  expect(underHeading).not.toHaveProperty('reusableCoreKey')
})

test('a heading is lent to messages that name no draw themselves', () => {
  const [title, ...orders] = segmentsOf('甲：香港', '甲：01各10', '甲：老澳01各10')
  if (!title) throw new Error('There is a title')
  const messages = [{ ...title, nonBusinessReasonCode: 'system-message' as const }, ...orders]

  expect(analysed(messages).map(({ inheritedRegions }) => inheritedRegions)).toEqual([['香港六合彩'], undefined])
  expect(regions('01各10')).toEqual(['新澳门六合彩'])
})

// The tokens have to fit the clauses also where the chat around an equal order was cut into other tokens.
test('the tokens of a repeated message are those that its clauses name', () => {
  const [first, second] = segmentsOf('甲：01各10', '乙：01各10')
  if (!first || !second) throw new Error('There are two messages')
  const renamed = { ...second, evidence: second.evidence.map((token) => ({ ...token, id: `other-${token.id}` })) }

  const [, analysis] = analysed([first, renamed])
  const ids = new Set(analysis?.evidence.map(({ id }) => id))
  expect(analysis?.scope.clauses[0]?.evidenceTokenIds.every((id) => ids.has(id))).toBe(true)
})

test('clauses that stay open are told behind those that closed, a message without any as one failure', () => {
  const [open, empty] = analysed(segmentsOf('二连肖鼠，三中三05.06.07各5', '呵呵'))

  expect(open?.projections.map((projection) => projection.ok || projection.reasonCodes)).toEqual([
    true,
    ['pricing-incomplete'],
  ])
  expect(empty?.projections.map((projection) => projection.ok || projection.reasonCodes)).toEqual([
    ['unsupported-structure'],
  ])
})

// A total stays with the order before it.
test.each([
  ['包红波500\n二中二复式05.17.29，02.14.26各5 共30元', ['包红波500', '二中二复式05.17.29，02.14.26各5 共30元']],
  ['三中三复式03.11.24.38.46各2共10组20。平特鸡100', ['三中三复式03.11.24.38.46各2共10组20', '平特鸡100']],
  ['平特鸡100，包红波50 共150', ['平特鸡100', '包红波50 共150']],
  ['05各20。08各30 共30\n平特鸡100', ['05各20', '08各30 共30', '平特鸡100']],
  ['平特鸡100，平特狗50 共150\n包红波50\n一共200', ['平特鸡100', '平特狗50 共150', '包红波50\n一共200']],
  ['包红波50，鼠牛各10 共70', ['包红波50', '鼠牛各10 共70']],
])('%s', (text, orders) => expect(analysed(segmentsOf(text)).map((analysis) => analysis.text)).toEqual(orders))

test('a list goes on below a line that nobody can read', () => {
  const orders = analysed(segmentsOf('二中二05.18各20\n小三百\n07.09各10')).flatMap(({ projections }) =>
    projections.map((projection) => projection.ok && projection.structure.gameplay),
  )
  expect(orders).toEqual(['二中二', '二中二', false])
})
