import { expect, test } from 'vitest'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import { buildSemanticClauseScopes } from '../scopes-for-tests'
import { clausesOf } from './clauses-for-tests'
import { askAboutDoubtfulOrders } from './doubtful-orders'

const DOTS = '号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉'

// Whether it is asked what an order means.
test.each([
  // A time of day.
  ['号码〈12〉 介词 各〈:〉{structure.number-amount-pair} 金额〈30〉', true],
  ['号码〈12〉 介词 各〈:〉{structure.number-amount-pair} 金额〈100〉', false],
  // Tails that may be a price.
  ['玩法〈平尾〉 尾数〈6〉 噪声〈 〉 尾数〈4〉 尾数〈0〉 噪声〈，〉 尾数〈2〉 介词〈各〉 金额〈15〉', true],
  ['玩法〈平尾〉 尾数〈6〉 尾数〈4〉 尾数〈0〉 噪声〈，〉 尾数〈2〉 介词〈各〉 金额〈15〉', false],
  // A list with a sign of its own before the last number.
  [`${DOTS} 噪声〈-〉 号码〈20〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 噪声〈/〉 号码〈5〉 噪声〈，〉 号码〈08〉 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 噪声〈-〉 号码〈21〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈5〉`, false],
  [`${DOTS} 噪声〈.〉 号码〈20〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈5〉`, false],
  // Behind pairs of their own, a list that the same sign joins.
  [
    '号码〈10〉 噪声〈-〉 号码〈20〉 噪声〈，〉 号码〈17〉 噪声〈-〉 号码〈35〉 噪声〈-〉 号码〈26〉 介词〈各〉 金额〈5〉',
    true,
  ],
  // Lists parted by that sign.
  [`${DOTS} 噪声〈/〉 号码〈10〉 噪声〈.〉 号码〈22〉 介词〈各〉 金额〈5〉`, false],
  [`${DOTS} 噪声〈/〉 号码〈10〉 噪声〈 〉 号码〈12〉 噪声〈/〉 号码〈24〉 介词〈各〉 金额〈5〉`, false],
  [`玩法〈二中二〉 号码〈01〉 噪声〈-〉 号码〈20〉 噪声〈\n〉 介词〈各〉 金额〈5〉`, false],
  // Whoever writes 01 writes 05 too.
  [`${DOTS} 噪声〈.〉 号码〈5〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 噪声〈.〉 号码〈5〉 噪声〈\n〉 号码〈8〉 介词〈各〉 金额〈5〉`, false],
  // A number behind a list with dots.
  [`${DOTS} 噪声〈 〉 号码〈10〉 噪声〈，〉 号码〈04〉 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 噪声〈 〉 号码〈10〉 噪声〈.〉 号码〈04〉 介词〈各〉 金额〈5〉`, false],
  [`${DOTS} 噪声〈 〉 号码〈10〉 介词〈各〉 金额〈5〉`, false],
  ['号码〈01〉 噪声〈-〉 号码〈02〉 噪声〈 〉 号码〈10〉 噪声〈，〉 号码〈04〉 介词〈各〉 金额〈5〉', true],
  // A dot that may be a decimal point.
  ['号码〈12〉 介词〈各〉 噪声〈.〉 金额〈5〉', true],
  ['号码〈12〉 介词 各〈=.〉{structure.number-amount-pair} 金额〈5〉', true],
  ['号码〈12〉 介词〈各〉 噪声〈。〉 金额〈5〉', false],
])('%j', (note, isAsked) => {
  const { message, model } = clausesOf(note)
  expect(askAboutDoubtfulOrders(message, model).issues.length > 0).toBe(isAsked)
})

// Whole messages, for what only a scan can tell.
test.each([
  ['特串11.37 18.43每组5\n30,23,07,25各25', true], // where does a group end?
  ['特串11.37 18.43每组5\n30.23,07.25各25', false],
  ['三中三复式各10\n03.12.25.38=4组\n07.16.29.33', true], // one pool or two?
  ['三中三复式各10\n03.12.25.38=5组', true],
  ['三中三复式各10\n03.12.25.38=4组\n07.16.29.33=4组', false],
  ['鸡平特马100', true], // what is 鸡 for?
  ['05 17 29各15三中三 01 02 03 20元', true], // which of the lists is played so?
  ['05 17 29各15三中三 01 02各20', false],
  ['05 17 29各15，三中三\n01 02 03各20', true],
  ['平特鸡50\n鼠牛虎 兔龙蛇 每组10', true], // three signs for 10, or each of them?
  ['05 17各15二中二 01 02 03各20三中三', false],
  ['平特鸡两注，每注50', true], // the same bet twice?
  ['三中三05 17 29，06 18 30两注，每注10', false],
  ['二连肖鼠牛\n虎兔\n01各10', true], // the price of the number
  ['平特马100', false],
  ['小单包20', true], // no such package is played
  ['红单包20', false],
  ['平特马\n二十：特码07', true], // the price of the 07
  ['平特马\n二十', false],
  ['平尾\n8=50 18=50', true], // a tail, or a number like the 18?
  ['平尾\n8尾=50 18=50', false],
  ['平尾8各50，05 17各10', false],
  ['鸡 12 24各10', true], // the price of the sign?
  ['鸡 05 17各10', false],
  ['05，我买17', true], // nobody stakes 17
  ['05，我买20', false],
  ['05 17 一各10', true], // the number 01?
  ['34 26，都20 22各10', true], // the price of the first two?
  ['绿波各18=20', true], // a number with its own price?
  ['各个鼠100', true], // for each of its numbers?
  ['鼠牛包各100', true],
  ['鼠牛虎兔龙蛇六肖各10', true], // one stake on all six?
  ['特肖龙\n鼠牛虎各数5', true], // does the play hold only the 龙?
  ['3ab 05 17各10', true], // is the 05 a number?
  ['两组05 17各10', true], // groups of which play?
  ['各10 01.02各20', true], // one more number?
  ['三十、08 19', true],
])('%j', (text, isAsked) => {
  const evidence = scanOrderEvidence(text)
  const { issues } = buildSemanticClauseScopes(text, evidence, canonicalizeEvidenceTerms(evidence))
  expect(issues.some(({ code }) => code === 'pricing-basis-conflict')).toBe(isAsked)
})
