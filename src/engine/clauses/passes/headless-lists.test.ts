/*
 * Runs the pass over clauses written in a short notation and compares the numbers of the clauses
 * that its issues name, in the order of the issues. A blank expectation means that no clause is
 * asked about.
 */
import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutHeadlessLists } from './headless-lists'

const PRICE = '介词〈各〉 金额〈10〉'
const THREE = '号码〈01〉 号码〈02〉 号码〈03〉'

// Which clauses are asked about, by their number.
test.each([
  [['玩法〈三中三〉 号码〈04〉 号码〈05〉 号码〈06〉', `${THREE} ${PRICE}`], '2'],
  [[`玩法〈特肖〉 生肖〈鼠〉 ${PRICE}`, '玩法〈三中三〉', `${THREE} ${PRICE}`], '3'],
  [[`号码〈04〉 号码〈05〉 ${PRICE} 玩法〈三中三〉`, `${THREE} ${PRICE}`], '1 2'],
  [[`${THREE} ${PRICE} 玩法〈三中三〉`, `${THREE} ${PRICE}`], ''],
  [[`${THREE} ${PRICE} 噪声〈。〉 玩法〈三中三〉`, `${THREE} ${PRICE}`], '1 2'],
  [[`玩法〈三中三〉 ${THREE} ${PRICE}`, `${THREE} ${PRICE}`], ''],
  [['玩法〈三中三〉', `噪声〈\n〉 ${THREE} ${PRICE}`, `噪声〈\n〉 ${THREE} ${PRICE}`], '2 3'],
  [['玩法〈特码〉', `${THREE} ${PRICE}`], ''],
])('%j', (notes, asked) => {
  const { message, model } = clausesOf(...notes)
  const { issues } = askAboutHeadlessLists(message, model)
  // An issue here names one clause, so its id without the prefix is its number: issues for
  // clause-1 and clause-2 read '1 2'.
  expect(issues.map(({ clauseIds }) => clauseIds.join().replace('clause-', '')).join(' ')).toBe(asked)
})
