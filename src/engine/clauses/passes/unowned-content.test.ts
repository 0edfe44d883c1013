import { expect, test } from 'vitest'
import { inShort } from '../messages-for-tests'
import { clausesOf } from './clauses-for-tests'
import { askAboutUnownedContent, releaseSelectionsBeforeTitle, releaseSelectionsBehindPrice } from './unowned-content'

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const ORDER = `号码〈01〉 ${EACH} 金额〈10〉`
const CLOSED = '01 = 10 per-selection'

test('an unknown word is asked about with its price', () => {
  const { message, model } = clausesOf(`${ORDER} 噪声〈，〉 噪声〈猫〉`, '~介词〈各〉 金额〈10〉')
  const asked = askAboutUnownedContent(message, model).clauses.at(-1)?.sourceRange
  expect(message.sourceText.slice(asked?.start, asked?.end)).toBe('猫各10')
})

// What a "~" marks belongs to no clause.
test.each([
  [[ORDER, '~噪声〈 〉 号码〈07〉 噪声〈 〉 号码〈08〉'], `${CLOSED} | ? 07 08 | ! missing-amount〈07 08〉`],
  [[ORDER, '~噪声〈，〉 金额〈20〉'], `${CLOSED} | ?  | ! amount-scope-conflict〈20〉`],
  [[ORDER, '~噪声〈，〉 玩法〈二中二〉'], `${CLOSED} | ? 二中二:  | ! missing-amount〈二中二〉`],
  [[ORDER, '~噪声〈好的〉'], CLOSED],
  [[ORDER, `~噪声〈。〉 ${EACH}`], `${CLOSED} | ?  | ! missing-amount〈各〉`], // its amount is lost
  [[ORDER, `~噪声〈 〉 ${EACH}`], CLOSED], // 10 各
  [['~玩法〈特码〉 噪声〈 〉', '号码〈05〉'], '? 特码: 05'], // one question, not two
  [['~号码〈05〉'], ''], // the message is open as a whole
])('%j', (notes, expected) => {
  const { message, model } = clausesOf(...notes)
  expect(inShort(message, askAboutUnownedContent(message, model))).toBe(expected)
})

test.each([
  [`号码〈34〉 噪声〈，〉 玩法〈特码〉 ${ORDER}`, `特码: ${CLOSED}`],
  [`号码〈34〉 玩法〈特〉 ${ORDER}`, `特: 34 ${CLOSED}`], // nothing parts them
  ['号码〈34〉 噪声〈，〉 玩法〈特码〉 号码〈01〉', '? 特码: 34 01'], // and nothing is booked
  [`号码〈34〉 噪声〈，〉 玩法〈二中二〉 ${ORDER}`, `二中二: ${CLOSED} | ! pricing-basis-conflict〈01〉`],
])('selections before a title: %s', (note, expected) => {
  const { message, model } = clausesOf(note)
  expect(inShort(message, releaseSelectionsBeforeTitle(message, model))).toBe(expected)
})

test.each([
  ['玩法〈平特一肖〉 生肖〈鼠〉 金额〈10〉 生肖〈牛〉', '平特一肖: 鼠 = 10 per-selection'],
  ['玩法〈平特一肖〉 金额〈10〉 生肖〈鼠〉 生肖〈牛〉', '平特一肖: 鼠 牛 = 10 per-selection'],
])('selections behind a price: %s', (note, expected) => {
  const { message, model } = clausesOf(note)
  expect(inShort(message, releaseSelectionsBehindPrice(message, model))).toBe(expected)
})
