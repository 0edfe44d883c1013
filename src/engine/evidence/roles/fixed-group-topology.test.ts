import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { textOf, written } from '../tokens-for-tests'
import { resolveSemanticFixedNumberGroupTopologyRelations } from './fixed-group-topology'

/** Plays and numbers as tokens of their own, every other character as noise. */
const plainTokens = (text: string): readonly SemanticEvidence[] =>
  written(
    text.replace(/([三二]中[三二]|五不中|特码)|(\d+)|./gs, (raw, play, number) => {
      const kind = play ? '玩法' : number ? '号码' : '噪声'
      return `${kind}〈${raw}〉 `
    }),
  )

/** Each reading as its group and its price, in the order of the message. */
const readings = (tokens: readonly SemanticEvidence[]): string => {
  return resolveSemanticFixedNumberGroupTopologyRelations(textOf(tokens), tokens)
    .map(({ selections, amount, relationDirection }) => {
      const group = selections.map(({ raw }) => raw).join(' ')
      const price = `[${amount.raw}]`
      return relationDirection === 'left-content-right-amount' ? `${group} ${price}` : `${price} ${group}`
    })
    .join(' | ')
}

test.each([
  ['三中三01,02，03 10', '01 02 03 [10]'],
  ['01 02 03三中三10', '01 02 03 [10]'],
  ['特码05\n01 02 03三中三10', '01 02 03 [10]'],
  ['三中三\n01 02 03\n10\n44 45', '01 02 03 [10]'],
  ['三中三\r\n01 02 03\r\n10', '01 02 03 [10]'],
  ['三中三\n01 02 03\n \n10', ''], // a blank line parts orders
  ['三中三 01 02 03 10', ''],
  ['三中三 01 02,03 10', ''],
  ['三中三 10 01,02,03', '[10] 01 02 03'],
  ['三中三\n1-02.03.04\n2-05.06.07', ''], // the lines are numbered
  ['三中三 01 02 03-10', '01 02 03 [10]'],
  ['三中三 01 02 03--10', ''], // may be a range or a minus
  ['三中三 01一02一03 10', '01 02 03 [10]'],
  ['三中三 01和02和03 10', ''],
  ['三中三 01,02,03 10 11', ''],
  ['三中三 01,02,03 0', ''],
  ['三中三 01,02,03；10', ''],
  ['01,02,03 10三中三。', ''],
  ['二中二 01,02 03', '[01] 02 03 | 01 02 [03]'],
  ['二中二 01,02( 03 )', '01 02 [03]'], // the brackets leave one reading
  ['二中二 01,02( 03 】', '[01] 02 03 | 01 02 [03]'],
  ['三中三 01,02,03 10\n二中二 04.05 20', '01 02 03 [10] | [04] 05 20 | 04 05 [20]'],
  ['特码 01,02,03 10', ''],
])('%s', (text, expected) => expect(readings(plainTokens(text))).toBe(expected))

test.each([
  '玩法〈三中三〉 号码〈01〉 噪声〈,〉 号码〈02〉 噪声〈,〉 号码〈03〉 单位〈号〉 号码〈10〉',
  '玩法〈三中三〉 号码〈01〉 噪声〈,〉 号码〈02〉 噪声〈,〉 号码〈03〉 噪声〈 〉 号码〈10〉 生肖〈鼠〉',
  '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 号码〈01〉 噪声〈,〉 号码〈02〉 噪声〈,〉 号码〈03〉 噪声〈 〉 号码〈10〉',
])('other words leave the layout open: %s', (note) => expect(readings(written(note))).toBe(''))
