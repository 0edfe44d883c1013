/*
 * Tests how a message that names a draw or a play becomes a heading, and which orders that heading
 * rules or puts in doubt. The first tables feed a text and its tokens to the readers of single
 * messages. The others hand ready-made facts to walkRegionHeadings, which returns for each message
 * what it finds in force, before its own heading counts. An order in doubt shows there as a
 * heading for one order with an empty list of regions.
 */
import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import type { MessageHeadingFact, RegionHeading } from '../recognition-records'
import {
  contextualRegionHeading,
  doubtfulHeading,
  type HeadingsInForce,
  playsOf,
  remarkBelowOrders,
  walkRegionHeadings,
} from './region-headings'

// The last column is the persistence followed by the regions. More than one region makes a heading
// for the next order only, as 港老新 does with three. 老老 gives two names but one region, and that
// mismatch rejects it.
test.each([
  ['香港六合彩！', '彩种〈香港六合彩〉 噪声〈！〉', 'same-nickname 香港六合彩'],
  ['新', '', 'next-business-message 新澳门六合彩'],
  ['港老新：', '', 'next-business-message 香港六合彩 老澳门六合彩 新澳门六合彩'],
  [
    '老，新',
    '彩种 老澳门六合彩〈老〉 噪声〈，〉 彩种 新澳门六合彩〈新〉',
    'next-business-message 老澳门六合彩 新澳门六合彩',
  ],
  ['老老', '', undefined],
  // Without a heading, the next order would be booked for another draw.
  ['港', '', 'same-nickname 香港六合彩'],
  ['澳门：', '', 'same-nickname 新澳门六合彩'],
  ['港澳', '', 'next-business-message 香港六合彩 新澳门六合彩'],
  ['今晚港👇', '', 'same-nickname 香港六合彩'],
  ['第155期 香港', '期数〈第155期〉 噪声〈 〉 彩种 香港六合彩〈香港〉', 'same-nickname 香港六合彩'],
  ['香港 老澳', '彩种〈香港〉 彩种〈老澳〉', 'next-business-message 香港六合彩 老澳门六合彩'],
  ['香港01', '彩种〈香港〉 号码〈01〉', undefined],
  ['：', '噪声〈：〉', undefined],
])('%s', (text, tokens, told) => {
  const heading = contextualRegionHeading(text, written(tokens, text))
  expect(heading && [heading.persistence, ...heading.regions].join(' ')).toBe(told)
  if (heading) expect(heading.body).toBe(text)
})

// An empty list is a remark whose orders are uncertain, undefined is no heading at all. 另外老澳 keeps
// its draw because 另外, left once the draw is taken out, leads on to what follows.
test.each([
  ['这是香港的', '噪声〈这是〉 彩种〈香港〉 噪声〈的〉', []],
  ['不好意思 是香港的', '噪声〈不好意思〉 噪声〈是〉 彩种〈香港〉 噪声〈的〉', []],
  ['香港01', '彩种〈香港〉 号码〈01〉', undefined],
  ['先打香港', '噪声〈先打〉 彩种〈香港〉', []],
  ['香港开了吗', '彩种〈香港〉 噪声〈开了吗〉', undefined],
  ['另外老澳', '噪声〈另外〉 彩种〈老澳〉', ['老澳门六合彩']],
])('%s: the draw of what follows, if it is clear', (text, tokens, regions) => {
  expect(doubtfulHeading(text, written(tokens, text))?.regions).toEqual(regions)
})

const heading = (persistence: RegionHeading['persistence'], ...regions: readonly string[]): RegionHeading => ({
  body: regions.join(''),
  regions,
  persistence,
})

/**
 * An order unless told otherwise, so that tests of runs need name only the sender.
 */
const message = (nickname: string, said: Partial<MessageHeadingFact> = {}): MessageHeadingFact => ({
  sourceRange: { start: 0, end: 0 },
  nickname,
  isBusiness: true,
  ...said,
})

const chat = (nickname: string, said?: RegionHeading) =>
  message(nickname, { isBusiness: false, ...(said && { heading: said }) })

/**
 * The heading for one order goes before the lasting one. An empty string means either that nothing
 * is in force or that the order is in doubt, as both join to nothing.
 */
const inForce = ({ once, persistent }: HeadingsInForce): string => (once ?? persistent)?.regions.join('') ?? ''

test('a heading holds for its sender, a pair of draws for one order only', () => {
  const messages = [
    chat('甲', heading('next-business-message', '老', '新')),
    chat('甲'),
    message('甲'),
    message('甲'),
    chat('甲', heading('same-nickname', '港')),
    message('甲'),
    chat('甲', heading('next-business-message', '新')),
    message('甲'),
    message('甲'),
    message('乙'),
    message('甲'),
  ]
  // Chat leaves 老新 standing and the first order spends it. 新 later covers 港 for one order, after
  // which 港 holds again, and it survives the order of 乙 because 甲 had ordered under it.
  expect(walkRegionHeadings(messages).map(inForce)).toEqual(
    ['', '老新', '老新', '', '', '港', '港', '新', '港', '', '港'], //
  )
})

// Looking back from the remark, the order of 乙 next to it is skipped, two of 甲 are taken, and the
// next one of 乙 ends the run, so the first of 甲 stays clear. 新澳的 changes nothing, since orders
// without a heading go by that draw already.
test.each([
  ['香港的', '彩种 香港六合彩〈香港〉 噪声〈的〉', [false, false, true, true, false]],
  ['新澳的', '彩种 新澳门六合彩〈新澳〉 噪声〈的〉', [false, false, false, false, false]],
  ['以上都是香港的', '噪声〈以上都是〉 彩种 香港六合彩〈香港〉 噪声〈的〉', [false, false, true, true, false]],
  [
    '上面香港，下面老澳',
    '噪声〈上面〉 彩种 香港六合彩〈香港〉 噪声〈，下面〉 彩种 老澳门六合彩〈老澳〉',
    [false, false, true, true, false],
  ],
  ['今晚港澳都要', '', [false, false, true, true, false]], // for which nothing was scanned
  ['忘了说是香港', '', [false, false, true, true, false]],
  ['我在香港', '', [false, false, false, false, false]],
  ['以下香港', '噪声〈以下〉 彩种 香港六合彩〈香港〉', [false, false, false, false, false]],
])('%s and the orders that its sender last sent in a row', (text, tokens, areInDoubt) => {
  const said = doubtfulHeading(text, written(tokens, text))
  const orders = ['甲', '乙', '甲', '甲', '乙'].map((nickname) => message(nickname))
  const headings = walkRegionHeadings([...orders, message('甲', { ...(said && { heading: said }) })])
  expect(headings.slice(0, -1).map(({ once }) => once?.regions.length === 0)).toEqual(areInDoubt)
})

// A count reaches beyond the message only if it exceeds the amounts before it: 两条 is 2 against one
// amount in the fourth row, but 2 against 2 in the last.
test.each([
  ['02各10\n以上都是香港', '号码〈02〉 金额〈10〉 噪声〈以上都是〉 彩种 香港六合彩〈香港〉', true],
  ['02各10\n香港', '号码〈02〉 金额〈10〉 彩种 香港六合彩〈香港〉', false],
  ['以上都是香港', '噪声〈以上都是〉 彩种 香港六合彩〈香港〉', false], // a message of its own
  ['02各10，两条都香港', '号码〈02〉 金额〈10〉 噪声〈两条都〉 彩种 香港六合彩〈香港〉', true],
  ['02 10 03 10 两条都香港', '金额〈10〉 金额〈10〉 噪声〈两条都〉 彩种 香港六合彩〈香港〉', false], // both are here
])('%j may speak of other messages: %s', (text, tokens, isRemark) => {
  expect(remarkBelowOrders(text, written(tokens, text)) !== undefined).toBe(isRemark)
})

test('以上都是香港 below an order puts those of its sender in doubt, and below the last message all', () => {
  const remark = { ...heading('same-nickname'), body: '以上都是香港', regionsOfEarlierOrders: ['香港六合彩'] }
  const areInDoubt = (...messages: readonly MessageHeadingFact[]) =>
    walkRegionHeadings(messages).map(({ once }) => once !== undefined)

  const last = message('甲', { closingRemark: remark })
  // As the last message, the remark reaches every order above. With one more message below it,
  // only the run of its own sender is left in doubt.
  expect(areInDoubt(message('乙'), message('甲'), last)).toEqual([true, true, false])
  expect(areInDoubt(message('乙'), message('甲'), last, message('乙'))).toEqual([false, true, false, false])
})

test('whoever ordered nothing himself may name the draw of all orders before', () => {
  const ofAll = {
    body: '以上都是香港的',
    regions: [],
    regionsOfEarlierOrders: ['港'],
    persistence: 'same-nickname',
  } as const
  // 丙 has no orders of his own to point back to, so 以上 and 都 in the body widen the remark to all
  // senders. The body holds more than a draw, which keeps it from being read as a heading for what
  // follows.
  const headings = walkRegionHeadings([
    message('甲'),
    message('乙'),
    message('丙', { isBusiness: false, heading: ofAll }),
  ])
  expect(headings.map(({ once }) => once?.regions)).toEqual([[], [], undefined])
})

test('a draw under which its sender ordered nothing puts his orders around it in doubt', () => {
  const hongKong = chat('甲', heading('same-nickname', '港'))
  // Unlike inForce, this tells the two empty cases apart: 新 stands for no heading at all, an empty
  // string for an order in doubt.
  const regionsOf = (...messages: readonly MessageHeadingFact[]) =>
    walkRegionHeadings(messages).map(({ once, persistent }) => (once ?? persistent)?.regions.join('') ?? '新')

  expect(regionsOf(message('甲'), hongKong)).toEqual(['', '新'])
  expect(regionsOf(message('甲'), hongKong, message('甲'))).toEqual(['新', '新', '港'])
  // Somebody else wrote before 甲 ordered, so his heading ended with his run and only casts doubt
  // on the order that follows.
  expect(regionsOf(hongKong, chat('乙'), message('甲'))).toEqual(['新', '新', ''])
})

test('a play alone rules the orders after it, else the one before it, until the next play', () => {
  const play = message('甲', { plays: { body: '三中三' } })
  const areInDoubt = (...messages: readonly MessageHeadingFact[]) =>
    walkRegionHeadings(messages).map((headings) => headings.play !== undefined)

  const next = message('甲', { plays: 'of orders' })
  // The message with a play of its own still finds the old one, as it is dropped only for those
  // after it.
  expect(areInDoubt(play, message('甲'), next, message('甲'))).toEqual([false, true, true, false])
  // With no later order of 甲, the play goes back to the nearest one alone, not to his whole run.
  expect(areInDoubt(message('甲'), message('甲'), play, message('乙'))).toEqual([false, true, false, false])
})

// 怎么买 is talk about the game, so 三中三 beside it is no heading, yet the message still counts as
// naming a play.
test.each([
  ['三中三', '玩法〈三中三〉', { body: '三中三' }],
  ['香港三中三', '彩种〈香港〉 玩法〈三中三〉', { body: '香港三中三' }],
  ['三中三怎么买', '玩法〈三中三〉 噪声〈怎么买〉', 'of orders'],
  ['特码', '玩法〈特码〉', 'of orders'], // what is played anyway
  ['三中三01', '玩法〈三中三〉 号码〈01〉', 'of orders'],
  ['01', '号码〈01〉', undefined],
])('%s names a play: %j', (text, tokens, plays) => expect(playsOf(text, written(tokens, text))).toEqual(plays))

// A lasting heading must drop the unspent one for a single order, or 新 would still go first and
// rule the order meant for 港.
test('of two headings before one order the later holds', () => {
  const once = heading('next-business-message', '新')
  const messages = [chat('甲', once), chat('甲', heading('same-nickname', '港')), message('甲')]
  expect(walkRegionHeadings(messages).map(inForce)).toEqual(['', '新', '港'])
})

test('a draw above all senders puts the orders under it in doubt, and rules them in a list parted by draws', () => {
  const above = { isBusiness: false, isWithoutSender: true, heading: heading('same-nickname', '港') }
  const headings = walkRegionHeadings([message('待确认', above), message('甲'), message('乙')])
  expect(headings.map(({ once }) => once?.regions)).toEqual([undefined, [], []])

  // With headsList the draw is handed on as a lasting heading, so both senders get 港 itself
  // instead of an empty list.
  const ofList = walkRegionHeadings([message('待确认', { ...above, headsList: true }), message('甲'), message('乙')])
  expect(ofList.map(inForce)).toEqual(['', '港', '港'])
})

// Both messages carry the same nickname, so isWithoutSender alone decides. Without it the message
// counts as another speaker, who ends the run of 甲 before he has ordered under 港.
test('order text without a sender does not end the run of the sender around it', () => {
  const lost = message('待确认', { isBusiness: false, isWithoutSender: true })
  const disputed = message('待确认', { isBusiness: false })
  const walk = (between: MessageHeadingFact) =>
    walkRegionHeadings([chat('甲', heading('same-nickname', '港')), between, message('甲')]).map(inForce)

  expect(walk(lost).at(-1)).toBe('港')
  expect(walk(disputed).at(-1)).toBe('')
})
