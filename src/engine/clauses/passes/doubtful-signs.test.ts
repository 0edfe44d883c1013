import { expect, test } from 'vitest'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import { clausesOf } from './clauses-for-tests'
import {
  askAboutMarkersBeforeSigns,
  askAboutSignsBeforePlay,
  askAboutSignsBehindPlay,
  askAboutSignsBesideBareSign,
} from './doubtful-signs'

const EACH = '介词〈各〉 金额〈10〉'
const NUMBER = `噪声〈\n〉 号码〈01〉 ${EACH}`
const SIGN = `噪声〈\n〉 生肖〈虎〉 ${EACH}`
const TAIL = `噪声〈 〉 属性〈5尾〉{ontology.attribute.number-tail} ${EACH}`

// Whether the last clause is asked about.
test.each([
  [[`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, NUMBER, SIGN], true],
  [[`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, NUMBER, NUMBER], false],
  [
    [`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, '噪声〈\n〉 生肖〈虎〉 介词〈各号〉{pricing.per-selection} 金额〈10〉'],
    false,
  ],
  [[`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, `玩法〈特码〉 号码〈01〉 ${EACH}`, SIGN], false],
  [[`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, '~噪声〈\n〉 彩种〈香港〉', SIGN], false],
  [[`生肖〈鼠〉 ${EACH}`, SIGN], false],
  [[`玩法〈平尾〉 尾数〈5〉 ${EACH}`, `噪声〈，〉 生肖〈马〉 ${EACH}`], true],
  [[`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, TAIL], true],
  [[`玩法〈特肖〉 生肖〈鼠〉 ${EACH}`, TAIL], false], // the numbers of the tail
  [[`玩法〈特肖〉 生肖〈鼠〉 ${EACH}`, `噪声〈 〉 属性〈家禽〉 ${EACH}`], true],
])('%j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  const asked = askAboutSignsBehindPlay(message, model).issues.flatMap(({ clauseIds }) => clauseIds)
  expect(asked).toEqual(isAsked ? [model.clauses.at(-1)?.clauseId] : [])
})

// A play that touches the price before it, and ends its part of the text.
test.each([
  ['~玩法〈平特一肖〉 噪声〈，〉', ['clause-1']],
  ['玩法〈平特一肖〉 噪声〈，〉 生肖〈虎〉 金额〈20〉', ['clause-1', 'clause-2']],
  ['玩法〈平特一肖〉 生肖〈虎〉 金额〈20〉', []],
  ['~噪声〈，〉 玩法〈平特一肖〉', []],
])('signs with their price before %s', (behind, asked) => {
  const { message, model } = clausesOf(`生肖〈鼠〉 ${EACH}`, behind)
  expect(askAboutSignsBeforePlay(message, model).issues.flatMap(({ clauseIds }) => clauseIds)).toEqual(asked)
})

// Behind a marker, a sign may stand for itself or for its numbers.
test.each([
  ['介词〈各个〉 生肖〈鼠〉 金额〈100〉', true],
  ['介词〈各〉 生肖〈鼠〉 金额〈100〉', true],
  ['介词〈各号〉 生肖〈鼠〉 金额〈100〉', false],
  ['生肖〈鼠〉 介词〈各个〉 金额〈100〉', false],
  ['介词〈各个〉 号码〈12〉 金额〈100〉', false],
  ['玩法〈平特一肖〉 介词〈各个〉 生肖〈鼠〉 金额〈100〉', false],
])('%s', (note, isAsked) => {
  const { message, model } = clausesOf(note)
  expect(askAboutMarkersBeforeSigns(message, model).issues.length > 0).toBe(isAsked)
})

// 包 covers the sign behind it, and a bare price is for the sign itself.
const COVER = '玩法 特肖〈包〉{ontology.command.direct-zodiac-cover-verb} 生肖〈鼠〉 金额〈100〉'

const BARE = '生肖〈鼠〉 金额〈100〉{ontology.amount.single-zodiac-local-bare}'

test.each([
  [[BARE, `生肖〈兔〉 生肖〈龙〉 ${EACH}`], true],
  [[BARE, `生肖〈兔〉 ${EACH}`], false],
  [[BARE, '生肖〈兔〉 生肖〈龙〉 介词〈各号〉{pricing.per-selection} 金额〈10〉'], false],
  [[`生肖〈鼠〉 ${EACH}`, `生肖〈兔〉 生肖〈龙〉 ${EACH}`], false],
  [[COVER, `生肖〈兔〉 ${EACH}`], true],
  [[COVER, '生肖〈兔〉 金额〈40〉'], false],
])('beside a sign with its price: %j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  const terms = canonicalizeEvidenceTerms(message.tokens)
  const inherited = model.clauses[0]?.gameplayTokenIds ?? []
  const clauses = model.clauses.map((clause) => ({ ...clause, gameplayTokenIds: inherited }))
  const asked = askAboutSignsBesideBareSign({ ...message, terms }, { ...model, clauses }).issues
  expect(asked.flatMap(({ clauseIds }) => clauseIds)).toEqual(isAsked ? [clauses.at(-1)?.clauseId] : [])
})
