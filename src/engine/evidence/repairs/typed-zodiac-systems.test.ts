import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, toldWithKnowledge, written } from '../tokens-for-tests'
import { typedZodiacSystems } from './typed-zodiac-systems'

const repaired = (note: string) => {
  const tokens = written(note)
  return typedZodiacSystems(tokens, setUpScan(textOf(tokens)))
}

const THREE_SIGNS = '生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉'
const PER_GROUP = '单位〈元〉 噪声〈/组〉'

test.each([
  [`玩法〈二连肖〉 ${THREE_SIGNS} 号码 04〈4〉 噪声〈肖复式〉 介词〈各〉 金额〈10〉 ${PER_GROUP}`, false],
  [
    `玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 生肖〈鼠〉 号码 03〈3〉 噪声〈肖复式〉 介词〈各〉 金额〈10〉 ${PER_GROUP}`,
    false,
  ],
  [`玩法〈平特一肖〉 ${THREE_SIGNS} 号码 03〈3〉 噪声〈肖复式〉 介词〈各〉 金额〈10〉 ${PER_GROUP}`, false],
  [`玩法〈二连肖〉 ${THREE_SIGNS} 号码 03〈3〉 噪声〈肖复式〉 介词〈各〉 金额〈10〉 单位〈元〉`, false],
  [`玩法〈二连肖〉 ${THREE_SIGNS} 号码 03〈3〉 噪声〈肖复式〉 介词〈各〉 金额〈10〉 金额〈20〉 ${PER_GROUP}`, false],
])('%j: the number counts the signs: %j', (note, isCount) =>
  expect(told(repaired(note))).toBe(
    isCount
      ? note.replace('号码 03〈3〉', '噪声 validated-selection-count〈3〉').replace('介词〈各〉', '介词 各组〈各〉')
      : note,
  ),
)

const piece = (raw: string, rank: number, heading = 0) =>
  `玩法〈${raw}〉{grouping.system-combination ontology.grouping.typed-system-rank:${rank} ontology.grouping.typed-system-heading:${heading}}`
const HEADING = `${piece('复二', 2)} ${piece('三肖', 3)}`

test.each([
  [`${THREE_SIGNS} ${HEADING} 介词〈各〉 金额〈10〉`, '二连肖〈复二〉 三连肖〈三肖〉'],
  [`${HEADING} ${THREE_SIGNS} 介词〈各〉 金额〈10〉`, '二连肖〈复二〉 三连肖〈三肖〉'],
  // 三肖 is no play for tails.
  [`尾数〈1〉 属性〈3尾〉 ${HEADING} 介词〈各〉 金额〈10〉`, '二连尾〈复二〉 〈三肖〉'],
  [`生肖〈鼠〉 号码〈01〉 ${HEADING} 介词〈各〉 金额〈10〉`, '〈复二〉 〈三肖〉'],
  // What belongs to another price or play does not count.
  [`号码〈01〉 介词〈各〉 金额〈5〉 ${THREE_SIGNS} ${HEADING} 介词〈各〉 金额〈10〉`, '二连肖〈复二〉 三连肖〈三肖〉'],
  [`${THREE_SIGNS} 金额〈10〉 ${HEADING} 号码〈01〉 介词〈各〉 金额〈5〉`, '二连肖〈复二〉 三连肖〈三肖〉'],
  [`${HEADING} ${THREE_SIGNS} 金额〈10〉 玩法〈特码〉 号码〈01〉 金额〈5〉`, '二连肖〈复二〉 三连肖〈三肖〉 〈特码〉'],
])('%j', (note, plays) =>
  expect(
    repaired(note)
      .filter(({ kind }) => kind === '玩法')
      .map(({ raw, normalized }) => `${normalized === raw ? '' : normalized}〈${raw}〉`)
      .join(' '),
  ).toBe(plays),
)

test.each([
  [`玩法〈三中三〉 ${THREE_SIGNS} 介词〈各〉 金额〈10〉`, '三连肖'],
  ['玩法〈三中三〉 生肖〈鼠〉 生肖〈牛〉 介词〈各〉 金额〈10〉', '三中三'],
  [`玩法〈三中三〉 ${THREE_SIGNS} 介词〈数各〉 金额〈10〉`, '三中三'],
  ['玩法〈三中三〉 生肖〈鼠〉 噪声〈拖〉 生肖〈牛〉 生肖〈虎〉 介词〈各〉 金额〈10〉', '三中三'],
  ['号码〈01〉 介词〈各〉 金额〈5〉 生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 金额〈10〉 玩法〈三中三〉', '三连肖'],
  ['玩法 三连肖〈三肖全中三〉 号码〈01〉 号码〈02〉 号码〈03〉 金额〈10〉', '三中三'],
  ['玩法 三连肖〈三肖全中三〉 号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 金额〈10〉', '三连肖'],
  [`玩法 三连肖〈三肖全中三〉 ${THREE_SIGNS} 金额〈10〉`, '三连肖'],
])('%j is played as %s', (note, play) =>
  expect(repaired(note).find(({ kind }) => kind === '玩法')?.normalized).toBe(play),
)

test('a pool of signs takes the ids of numbers from its play', () =>
  expect(
    toldWithKnowledge(
      repaired(`玩法〈三中三〉{gameplay.three-in-three ontology.gameplay.basic} ${THREE_SIGNS} 金额〈10〉`),
    ),
  ).toContain(
    '{ontology.gameplay.basic gameplay.linked-3 ontology.gameplay.selection-type-directed-three-linked-zodiac}',
  ))
