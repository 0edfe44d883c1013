import { expect, test } from 'vitest'
import { textOf, told, toldWithKnowledge, written } from '../tokens-for-tests'
import { demoteLinkedZodiacHeadingPrefix, resolveKnownContextualGameplay } from './contextual-gameplay'

const HEADING = '噪声 linked-zodiac-heading-prefix'
const PING = '玩法 平特一肖〈平特〉{gameplay.ping-te-zodiac}'

test.each([
  [
    `${PING} 生肖〈鼠〉 噪声〈,〉 生肖〈牛〉 玩法〈二连肖〉`,
    `${HEADING}〈平特〉{ontology.gameplay.linked-zodiac-heading-prefix}`,
  ],
  [
    `噪声〈平〉{ontology.boundary.weak} 生肖〈鼠〉 噪声〈复式〉{grouping.system-combination} 玩法〈二连肖〉`,
    `${HEADING}〈平〉{ontology.boundary.weak ontology.gameplay.linked-zodiac-heading-prefix}`,
  ],
  [`${PING} 号码〈01〉 玩法〈二连肖〉`, PING],
  [`${PING} 生肖〈鼠〉 噪声〈；〉 玩法〈二连肖〉`, PING], // two orders
  [`${PING} 生肖〈鼠〉 噪声〈和〉 玩法〈二连肖〉`, PING],
  [`${PING} 生肖〈鼠〉 玩法〈特码〉`, PING],
  [`${PING} 生肖〈鼠〉`, PING],
  ...(['ontology.gameplay.compact-ping-unresolved-price', 'structure.compact-ping-zodiac.context-closed'] as const).map(
    (id) => [`玩法〈平〉{${id}} 生肖〈鼠〉 玩法〈二连肖〉`, `玩法〈平〉{${id}}`],
  ),
])('a word before a linked play: %s', (note, expected) =>
  expect(toldWithKnowledge(demoteLinkedZodiacHeadingPrefix(written(note)).slice(0, 1))).toBe(expected),
)

const resolved = (note: string) => {
  const tokens = written(note)
  return resolveKnownContextualGameplay(tokens, textOf(tokens)).filter((token, place) => token !== tokens[place])
}

const PLAY = '玩法 平特一肖〈平〉'
const EACH = '介词〈各〉{pricing.per-selection}'

test.each([
  ['噪声〈平〉 噪声〈 〉 生肖〈虎〉 号码〈500〉', `${PLAY} 金额〈500〉`],
  [`噪声〈平〉 生肖〈猴〉 噪声〈，〉 生肖〈狗〉 ${EACH} 号码〈05〉 单位〈元〉`, `${PLAY} 金额 5〈05〉`],
  ['噪声〈平〉 生肖〈虎〉 号码〈10〉 噪声〈平〉 生肖〈猴〉 号码〈20〉', `${PLAY} 金额〈10〉 ${PLAY} 金额〈20〉`],
  ['玩法〈特码〉 号码〈01〉 金额〈5〉 噪声〈平〉 生肖〈虎〉 号码〈10〉', `${PLAY} 金额〈10〉`],
  ['玩法〈特码〉 噪声〈\n〉 噪声〈平〉 生肖〈虎〉 号码〈10〉 噪声〈\n〉 金额〈5〉', `${PLAY} 金额〈10〉`],
  ['玩法〈特码〉 噪声〈平〉 生肖〈虎〉 号码〈10〉', ''],
  ['噪声〈平〉 号码〈500〉', ''],
  ['噪声〈平〉 噪声〈\n〉 生肖〈虎〉 号码〈10〉', ''],
  ['噪声〈平〉 生肖〈虎〉 噪声〈-〉 号码〈10〉', ''],
  ['噪声〈平〉 生肖〈虎〉 介词〈各组〉{pricing.per-source-group} 号码〈10〉', ''],
  ['噪声〈平〉 生肖〈虎〉 金额〈10〉', ''],
  ['噪声〈平〉 生肖〈虎〉 金额〈10〉{ontology.amount.compact-ping-local-structure}', `${PLAY} 金额〈10〉`],
  ['噪声〈平〉 生肖〈虎〉 号码〈10〉 金额〈20〉', ''],
  ['噪声〈平〉 生肖〈虎〉 号码〈10〉 噪声〈复〉{grouping.system-combination}', ''],
  ['噪声〈平〉 生肖〈虎〉 号码〈10〉 生肖〈猴〉 金额〈20〉', `${PLAY} 金额〈10〉`],
])('平 with zodiacs: %j', (note, expected) => expect(told(resolved(note))).toBe(expected))

const SLIP = '噪声〈今门T〉{ontology.gameplay.ime-incomplete-special-zodiac}'

test.each([
  [`噪声〈 〉 ${SLIP} 生肖〈兔〉 ${EACH} 金额〈10〉 单位〈元〉`, true],
  [`号码〈01〉 噪声〈\n〉 ${SLIP} 生肖〈兔〉 ${EACH} 金额〈10〉`, true],
  [`号码〈01〉 ${SLIP} 生肖〈兔〉 ${EACH} 金额〈10〉`, false],
  [`${SLIP} 生肖〈兔〉 ${EACH} ${EACH} 金额〈10〉`, false],
  [`${SLIP} 号码〈01〉 ${EACH} 金额〈10〉`, false],
  [`${SLIP} 生肖〈兔〉 ${EACH} 噪声〈。〉 金额〈10〉`, false],
])('今门T before zodiacs: %j', (note, isProved) => {
  const id = 'ontology.gameplay.ime-incomplete-special-zodiac'
  expect(toldWithKnowledge(resolved(note))).toBe(isProved ? `噪声〈今门T〉{${id} ${id}.context-closed}` : '')
})

test('play and amount tell what proves them', () => {
  const evidenceTokenIds = ['evidence-1', 'evidence-2', 'evidence-3', 'evidence-4', 'evidence-5']
  expect(resolved(`噪声〈平〉 生肖〈猴〉 ${EACH} 号码〈10〉 单位〈元〉`)).toMatchObject([
    {
      knowledgeIds: ['structure.compact-ping-zodiac', 'structure.compact-ping-zodiac.context-closed'],
      roleHypothesis: { role: 'gameplay', canonicalValue: '平特一肖', evidenceTokenIds },
    },
    {
      knowledgeIds: ['structure.compact-ping-zodiac', 'ontology.amount.compact-ping-local-structure'],
      roleHypothesis: { role: 'amount-value', canonicalValue: '10', evidenceTokenIds },
    },
  ])
})
