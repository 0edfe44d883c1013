/*
 * Covers two results of the same call: the token list, in which a label is cut from the front of a
 * price marker, and the set of ids for large numbers beside a lone zodiac. The scan is built from
 * the text of the tokens handed in, so notes and text cannot drift apart.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken, type SemanticEvidence } from '../evidence-token'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { numberLabels } from './number-labels'

const labelled = (tokens: readonly SemanticEvidence[]) => numberLabels(tokens, setUpScan(textOf(tokens)))

/** What the repairs put in the place of some tokens. */
const changes = (tokens: readonly SemanticEvidence[]): string =>
  told(labelled(tokens).tokens.filter((token) => !tokens.includes(token)))

const LABEL = '噪声 number-label〈号〉'

// The cut happens under 三中三, yet not under 特码 or where two plays compete. A zodiac among the
// selections forbids it too, unless 复式 or 拖 shows that signs and numbers are combined.
test.each([
  ['玩法〈三中三〉 号码〈03〉 介词〈号各〉 金额〈10〉', `${LABEL} 介词〈各〉`],
  ['玩法〈三中三〉 号码〈03〉 介词〈号.各〉 金额〈10〉', '噪声 number-label〈号.〉 介词〈各〉'],
  ['玩法〈三中三〉 号码〈03〉 介词〈号〉 噪声〈 〉 介词〈各〉 噪声〈数〉 金额〈10〉', `${LABEL} 介词〈各数〉`],
  ['玩法〈特码〉 号码〈03〉 介词〈号各〉 金额〈10〉', ''],
  ['玩法〈三中三〉 玩法〈二中二〉 号码〈03〉 介词〈号各〉 金额〈10〉', ''],
  ['玩法〈三中三〉 生肖〈鼠〉 介词〈号各〉 金额〈10〉', ''],
  [
    '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 生肖〈鼠〉 介词〈号各〉 金额〈10〉',
    `${LABEL} 介词〈各〉`,
  ],
  ['玩法〈三中三〉 号码〈03〉 噪声〈拖〉 生肖〈鼠〉 介词〈号各〉 金额〈10〉', `${LABEL} 介词〈各〉`],
])('a marker that begins with a label: %s', (note, expected) => expect(changes(written(note))).toBe(expected))

// 各 and 数 merge into one marker that stands right behind the label, so in the list the space comes
// after it. Ids must stay unique although one 介词 has become two tokens.
test('the marker that took in its neighbours stands for them', () => {
  const note = '玩法〈三中三〉 号码〈03〉 介词〈号〉 噪声〈 〉 介词〈各〉 噪声〈数〉 金额〈10〉'
  const { tokens } = labelled(written(note))
  expect(told(tokens)).toBe(`玩法〈三中三〉 号码〈03〉 ${LABEL} 介词〈各数〉 噪声〈 〉 金额〈10〉`)
  expect(new Set(tokens.map(({ id }) => id)).size).toBe(tokens.length)
})

// A large number counts when one zodiac and a word come before it on its line; 20, a second zodiac
// or the reverse order do not qualify. Lines are counted separately.
test.each([
  ['生肖〈鼠〉 噪声〈啊〉 号码〈120〉', 1],
  ['生肖〈鼠〉 噪声〈啊〉 号码〈120〉 噪声〈\n〉 生肖〈牛〉 噪声〈啊〉 号码〈130〉', 2],
  ['生肖〈鼠〉 噪声〈啊〉{ontology.annotation.discourse-particle} 号码〈120〉', 1],
  ['生肖〈鼠〉 噪声〈啊〉 号码〈20〉', 0],
  ['生肖〈鼠〉 号码〈120〉', 0],
  ['生肖〈鼠〉 生肖〈牛〉 噪声〈啊〉 号码〈120〉', 0],
  ['号码〈120〉 噪声〈啊〉 生肖〈鼠〉', 0],
])('large numbers beside one zodiac: %j', (note, count) => {
  const tokens = written(note).map((token) =>
    token.raw === '\n'
      ? createEvidenceToken({ ...token, coverage: { classification: 'approved-annotation', reason: 'line' } })
      : token,
  )
  // A missing set would give undefined and fail against 0, so the rows with 0 also require that
  // the set is returned when it is empty.
  expect(labelled(tokens).residualBareZodiacAmountIds?.size).toBe(count)
})
