/*
 * Runs short texts through recognition and compares the joined questions with the expected words
 * and reasons. Since `questions` strings them together as 〈words〉reason, a row fails on a wrong
 * wording, a wrong order or a missing question alike. `codesOf` calls the collector directly on a
 * prepared clause instead, so that a test can set the fault and plan flags itself.
 */
import { expect, test } from 'vitest'
import { recognised } from '../results-for-tests'
import { createSemanticSourceLineResolver } from '../source-positions'
import { atomicReviewIssues } from './issue-collection'
import { pendingClassified } from './review-items'
import { reviewOf } from './reviews-for-tests'

/** The questions about a text: the words in question and what is asked. */
const questions = (text: string): string =>
  pendingClassified(recognised(text), text, [], createSemanticSourceLineResolver(text))
    .map(({ issueText, reviewReason }) => `〈${issueText}〉${reviewReason}`)
    .join(' ')

// Equal wording does not merge questions: in 05.05.06 both 05 are asked about, because their
// places differ.
test.each([
  // What is sure whatever else is wrong
  ['三中三50拖51.52各10', '〈50〉50不在01至49内 〈51〉51不在01至49内 〈52〉52不在01至49内'],
  ['特码7头各10', '〈7头〉7头不存在'],
  ['01.02各0元', '〈0元〉金额要大于0'],
  ['01各1000001', '〈1000001〉单价超过100万元'],
  ['01.02各1,00', '〈1,00〉金额写法不清'],
  ['三中三05.05.06各10先停', '〈05〉05重复 〈05〉05重复 〈先停〉确认是否暂停'],
  ['撤销', '〈撤销〉没说清要撤哪笔'],
  // How the parts fit together
  ['二中二05拖05.06各10', '〈05〉‘拖’前后都有05 〈05〉‘拖’前后都有05'],
  ['三中三胆05拖06.07各10', '〈05拖06.07〉需分成三组'],
  ['三中三01拖02拖03拖04各10', '〈01拖02拖03拖04〉分组不清'],
  ['01.02各10改20元', '〈改20元〉这句要求改价'],
  ['01.02\n03.04\n各10各20', '〈02〉后面的金额有两个，需确认 〈10〉这笔写了两个金额 〈20〉这笔写了两个金额'],
  ['二连肖鼠牛虎各10', '〈鼠牛虎〉每组2个生肖，这里有3个'],
  ['平特猫各10', '〈猫〉猫不是生肖'],
  ['六肖中特大数各10', '〈大数〉这个属性无法确定唯一生肖集合'],
  [
    '三中三01.02.03，04.05.06',
    '〈01〉没写金额 〈02〉没写金额 〈03〉没写金额 〈04〉没写金额 〈05〉没写金额 〈06〉没写金额',
  ],
  ['05.06.07', '〈05〉没写金额 〈06〉没写金额 〈07〉没写金额'],
  ['05。06', '〈05〉没写金额 〈06〉没写金额'],
  // Nothing is sure
  ['123456各10', '〈123456〉“123456”金额与号码未隔开'],
  ['特碰05 18 每组50', '〈特碰〉“特碰”玩法暂不支持'],
  ['二中二特串三中三05.06各10', '〈二中二〉这笔写了3种玩法 〈特串〉这笔写了3种玩法 〈三中三〉这笔写了3种玩法'],
  ['香港05各10澳门', '〈香港05各10澳门〉这笔彩种不明确'],
])('%s', (text, asked) => expect(questions(text)).toBe(asked))

/** The codes of what is asked about 0各0. */
function codesOf(isSoftwareFault: boolean, isPlanned: boolean, ...reasonCodes: readonly string[]) {
  const exclusionProof = [{ sourceRange: { start: 1, end: 2 }, prompt: '这些字符需确认' }]
  const note = '号码〈01〉 介词〈各〉 金额〈0〉'
  const { clause, sourceText, frameByTokenId, surfaceOfToken } = reviewOf(note, { exclusionProof, reasonCodes })
  return atomicReviewIssues(
    clause,
    sourceText,
    frameByTokenId,
    surfaceOfToken,
    isSoftwareFault,
    isPlanned,
    new Set(),
  ).map(({ reasonCode }) => reasonCode)
}

// The amount 0 gives the checks something to find as soon as the proof is set aside.
test('proved exclusions are all there is to ask, but for plans and an open price', () => {
  expect(codesOf(false, false)).toEqual(['unconsumed-number-text'])
  expect(codesOf(false, true)).toEqual(['non-positive-amount'])
  expect(codesOf(false, false, 'pricing-basis-conflict')).toEqual(['non-positive-amount'])
  // The fault is answered before the proof is looked at, so neither the proof nor the amount is
  // asked about.
  expect(codesOf(true, false)).toEqual(['software-contract-error'])
})

test('more questions about one order than anybody answers are one', () => {
  // The values run from 10 to 49 and then start over, so none is out of range and all share one
  // reason.
  const numbers = (count: number): string => Array.from({ length: count }, (_, index) => 10 + (index % 40)).join('.')
  // 200 is the limit itself and still asked singly; 201 is the first count that folds into one
  // question over the whole text.
  expect(questions(numbers(200)).split(' ')).toHaveLength(200)
  expect(questions(numbers(201))).toBe(`〈${numbers(201)}〉没写金额`)
})
