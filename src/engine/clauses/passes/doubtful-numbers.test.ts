import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import {
  type Doubt,
  holdsAnnouncedPrice,
  holdsCountLikeNumber,
  holdsCountOfGroups,
  holdsGroupOfTitleAbove,
  holdsLeadingPrice,
  holdsMoreThanCounted,
  holdsNumberGluedToPrice,
  holdsNumberInPrice,
  holdsNumberInTwoForms,
  holdsNumberLikeFraction,
  holdsNumberSpokenOf,
  holdsPairBesideTitle,
  holdsPartOfPool,
  holdsPriceBeforeRegion,
  holdsPriceBelowMarker,
  holdsRestOfList,
  holdsRestOfTotal,
  holdsTimeBeforeText,
  tokensOfClause,
} from './doubtful-numbers'

const EACH = '介词〈各〉 金额〈20〉'
const PAIR = '介词〈号〉 金额〈30〉'

/** Which clauses are doubtful, in their order. */
const doubts = (isDoubtful: Doubt, ...notes: readonly string[]): readonly boolean[] => {
  const { message, model } = clausesOf(...notes)
  return model.clauses.map((clause) => isDoubtful(message, tokensOfClause(message, clause)))
}

test.each([
  ['50.24', [true, true]],
  ['50.5', [false, false]],
])('a price of %s before 号30', (amount, expected) => {
  expect(
    doubts(holdsNumberInPrice, `号码〈12〉 介词〈号〉 金额〈${amount}〉`, '~噪声〈号〉', `号码〈30〉 ${PAIR}`),
  ).toEqual(expected)
})

test.each([
  ['里选两个', true],
  ['三个', false],
  ['一个', false], // 一个10 is the price of each
])('01 02 03%s', (count, isDoubtful) => {
  expect(doubts(holdsMoreThanCounted, `号码〈01〉 号码〈02〉 号码〈03〉 噪声〈${count}〉 ${EACH}`)).toEqual([
    isDoubtful,
  ])
})

test('a number may stand behind the point of a price', () => {
  expect(doubts(holdsNumberInPrice, '号码〈12〉 介词〈各〉 金额〈10.13〉 介词〈各〉')).toEqual([true])
  expect(doubts(holdsNumberInPrice, '号码〈12〉 介词〈各〉 金额〈10.5〉 噪声〈各位好〉')).toEqual([false])
})

test.each([
  [`介词〈各〉 号码〈10〉 噪声〈 〉 号码〈01〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 ${EACH}`, false],
  [`介词〈各〉 号码〈10〉 噪声〈\n〉 号码〈01〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 噪声〈.〉 号码〈02〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 噪声〈,〉 号码〈02〉 ${EACH}`, false],
  [`介词〈各〉 号码〈12〉 噪声〈 〉 号码〈01〉 ${EACH}`, false],
  [`号码〈10〉 噪声〈 〉 号码〈01〉 ${EACH}`, false],
])('a price may lead the list: %s', (note, isDoubtful) => expect(doubts(holdsLeadingPrice, note)).toEqual([isDoubtful]))

test.each([
  ['噪声〈\n〉', '噪声〈 〉', [true, true]],
  ['噪声〈\n〉', '噪声〈\n〉', [false, false]],
  ['噪声〈 〉', '噪声〈 〉', [false, false]],
])('各%s10%s03各20: a price or a number below the marker', (before, behind, expected) => {
  const above = `号码〈01〉 介词〈各〉 ${before} 金额〈10〉`
  expect(doubts(holdsPriceBelowMarker, above, `~${behind}`, `号码〈03〉 ${EACH}`)).toEqual(expected)
})

test.each([
  [`号码〈49〉 噪声〈封了〉 噪声〈 〉 号码〈12〉 ${EACH}`, true],
  [`号码〈49〉 噪声〈 〉 噪声〈封了〉 噪声〈 〉 号码〈12〉 ${EACH}`, false],
  [`噪声〈昨晚开〉 号码〈12〉 噪声〈，〉 号码〈24〉 ${EACH}`, true],
  [`噪声〈老板〉 号码〈12〉 噪声〈，〉 号码〈24〉 ${EACH}`, false],
  [`号码〈12〉 ${EACH}`, false],
])('words may speak of the number beside them: %s', (note, isDoubtful) =>
  expect(doubts(holdsNumberSpokenOf, note)).toEqual([isDoubtful]),
)

test.each([
  [[`号码〈01〉 ${EACH}`, '~噪声〈：〉', '号码〈04〉'], true],
  [[`号码〈01〉 ${EACH}`, '~噪声〈：〉', `号码〈04〉 ${EACH}`], false],
  [[`号码〈01〉 ${EACH}`, '~噪声〈：\n〉', '号码〈04〉'], false],
])('a price may announce what follows: %j', (notes, isDoubtful) =>
  expect(doubts(holdsAnnouncedPrice, ...notes)[0]).toBe(isDoubtful),
)

test.each([
  ['1001', '', true],
  ['512', '', true],
  ['108.9', '', true],
  ['1030', '噪声〈/〉 号码〈20〉', true],
  ['1030', '', false],
  ['120', '噪声〈/〉 号码〈20〉', true],
  ['120', '噪声〈/〉 号码〈20〉 介词〈各〉 金额〈5〉', false],
  ['120', '噪声〈，〉 号码〈13〉', false],
  ['1020', '噪声〈、〉 号码〈13〉', true],
  ['520', '噪声〈，〉 号码〈13〉', false],
  ['1000', '', false],
  ['408', '噪声〈、〉 尾数〈4尾〉', true],
  ['400', '噪声〈、〉 尾数〈4尾〉', false],
  ['100', '噪声〈尾〉', true],
  ['1530', '噪声〈 〉 号码〈22〉 噪声〈 〉 号码〈08〉', true],
])('各%s and %j behind it: a number may touch its price', (amount, behind, isDoubtful) =>
  expect(doubts(holdsNumberGluedToPrice, `号码〈12〉 介词〈各〉 金额〈${amount}〉`, `~${behind}`)[0]).toBe(isDoubtful),
)

test.each([
  ['号码〈26〉 介词〈，〉 金额〈27.5〉', true],
  ['号码〈26〉 介词〈各〉 金额〈27.5〉', false],
  ['号码〈26〉 介词〈，〉 金额〈50.5〉', false],
  ['号码〈01〉 介词〈-〉 金额〈2.5〉', false],
  ['号码〈12〉 介词〈-〉 金额〈12.5〉', false],
])('a fraction may be a number with its price: %s', (note, isDoubtful) =>
  expect(doubts(holdsNumberLikeFraction, note)).toEqual([isDoubtful]),
)

test.each([
  [`号码〈20〉 噪声〈:〉 号码〈15〉 噪声〈: 〉 号码〈01〉 ${EACH}`, true],
  [`号码〈20〉 噪声〈:〉 号码〈15〉 噪声〈:〉 号码〈01〉 ${EACH}`, false],
  [`号码〈01〉 噪声〈.〉 号码〈20〉 噪声〈:〉 号码〈15〉 ${EACH}`, false],
  ['生肖〈虎〉 金额〈20〉 噪声〈:〉 噪声〈15〉 噪声〈: 〉 噪声〈好〉', true],
])('a time may stand before the order: %s', (note, isDoubtful) =>
  expect(doubts(holdsTimeBeforeText, note)).toEqual([isDoubtful]),
)

test.each([
  [['生肖〈羊〉 玩法〈平特〉 噪声〈-〉', '~号码〈20〉 彩种〈老澳〉 噪声〈\n〉', `生肖〈牛〉 ${EACH}`], true],
  [['生肖〈羊〉 玩法〈平特〉 噪声〈-〉', '~金额〈20〉 彩种〈老澳〉 噪声〈\n〉', `生肖〈牛〉 ${EACH}`], false],
  [['生肖〈羊〉 玩法〈平特〉 噪声〈-〉', '~号码〈20〉 彩种〈老澳〉'], false],
])('a draw behind a price that looks like a number: %j', (notes, isDoubtful) =>
  expect(doubts(holdsPriceBeforeRegion, ...notes)[0]).toBe(isDoubtful),
)

test.each([
  ['3', '30', true],
  ['03', '30', false],
  ['13', '40', true], // the total is right
  ['13', '30', false],
])('12.24各20，%s个%s: the number, or how many there are?', (number, amount, isDoubtful) => {
  const list = `号码〈12〉 噪声〈.〉 号码〈24〉 ${EACH}`
  const notes = [list, '~噪声〈，〉', `号码〈${number}〉 介词〈个〉 金额〈${amount}〉`]
  expect(doubts(holdsCountLikeNumber, ...notes)).toEqual([false, isDoubtful])
})

test.each([
  [holdsNumberInTwoForms, [`号码 01〈1〉 噪声〈 〉 号码〈01〉 ${EACH}`], true],
  [holdsNumberInTwoForms, [`号码〈01〉 噪声〈 〉 号码〈01〉 ${EACH}`], false],
  [holdsRestOfTotal, ['~噪声〈共80045〉 噪声〈.〉', `号码〈19〉 ${EACH}`], true],
  [holdsRestOfTotal, ['~噪声〈共80045〉 噪声〈，〉', `号码〈19〉 ${EACH}`], false],
] as const)('%o: %j', (isDoubtful, notes, expected) => expect(doubts(isDoubtful, ...notes)).toEqual([expected]))

test.each([
  [`玩法〈三中三〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈 〉 号码〈4〉 噪声〈组〉 金额〈20〉`, true],
  [`玩法〈三中三〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈14〉 噪声〈组〉 金额〈20〉`, false], // the price of the group
  [`玩法〈三中三〉 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈 〉 期数〈4〉 噪声〈组〉 金额〈20〉`, false], // known as a count
])('a number may count the groups: %s', (note, isDoubtful) =>
  expect(doubts(holdsCountOfGroups, note)).toEqual([isDoubtful]),
)

const TAILS = `属性 2尾〈2〉 噪声〈.〉 属性 4尾〈4尾〉 ${EACH}`

test.each([
  [['玩法〈二连尾〉 尾数〈1〉 尾数〈3〉 金额〈10〉', TAILS], true],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', TAILS], false],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `生肖〈虎〉 生肖〈兔〉 ${EACH}`], true],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `生肖〈虎〉 ${EACH}`], false],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `彩种〈香港〉 生肖〈虎〉 生肖〈兔〉 ${EACH}`], false],
])('the title above may rule a group: %j', (notes, isDoubtful) =>
  expect(doubts(holdsGroupOfTitleAbove, ...notes).at(-1)).toBe(isDoubtful),
)

test.each([
  ['玩法〈三连肖〉 噪声〈复式〉{grouping.system-combination}', true],
  ['玩法〈三连肖〉', false],
])('%s heads one pool, read as two groups', (title, isDoubtful) => {
  const { message, model } = clausesOf(
    `~${title}`,
    '生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉',
    '生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉',
  )
  const gameplays = message.tokens.filter(({ kind }) => kind === '玩法')
  const clauses = model.clauses.map((clause) => ({ ...tokensOfClause(message, clause), gameplays }))
  expect(clauses.map((clause) => holdsPartOfPool(message, clause))).toEqual([isDoubtful, isDoubtful])
})

const PAIRED = '号码〈17〉 介词〈-〉 金额〈48〉'

test.each([
  [[PAIRED, '~噪声〈\n〉 玩法〈二中二〉 金额〈50〉'], true],
  [[PAIRED, '~噪声〈\n〉 玩法〈二中二〉 号码〈05〉 号码〈06〉 金额〈50〉'], false],
  [[PAIRED, '~噪声〈\n〉 玩法〈三中三〉 金额〈50〉'], false],
  [['~玩法〈特串〉 介词〈各〉 金额〈5〉 噪声〈\n〉', PAIRED], true],
])('a pair beside a play of two numbers: %j', (notes, isDoubtful) =>
  expect(doubts(holdsPairBesideTitle, ...notes)).toEqual([isDoubtful]),
)

test('06 behind 三中三01,02,03=15,04,05 is the rest of a list', () => {
  const amount = '金额〈15,04,05〉{ontology.amount.invalid-thousands-grouping}'
  expect(doubts(holdsRestOfList, `号码〈03〉 介词〈=〉 ${amount}`, '~噪声〈,〉', `号码〈06〉 ${EACH}`)).toEqual([
    false,
    true,
  ])
})
