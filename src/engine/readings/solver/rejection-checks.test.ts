import { expect, test } from 'vitest'
import { runSemanticFormalMessagePipeline } from '../message-pipeline'
import { clauseEvidence } from './clause-evidence'
import { clauseFacts } from './clause-facts'
import { contextOf } from './contexts-for-tests'
import { type EnumeratedCandidates, enumerateCandidates } from './rejection-checks'

function readingsOf(note: string): EnumeratedCandidates {
  const message = contextOf([note])
  const [clause = expect.fail('no clause')] = message.scope.clauses
  return enumerateCandidates(clauseFacts(clauseEvidence(clause, message), message), message)
}

const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'
const EACH_NUMBER = '介词〈每个号〉{pricing.per-selection} 金额〈10〉'
const EACH_ITEM = '介词〈每个〉{ontology.pricing.per-selection} 金额〈10〉'
const EACH_GROUP = '介词〈各组〉{pricing.per-source-group} 金额〈10〉'
const DRAG = '噪声〈拖〉{selection-role.drag}'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
const THREE = '号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉'

// Each reading with what speaks against it, the first reason first.
test.each([
  [`玩法〈特码〉 ${THREE} ${EACH}`, '特码 single-selection-list'],
  [`玩法〈三中三〉 ${THREE} ${EACH_GROUP}`, '三中三 fixed-groups'],
  [`玩法〈三中三〉 ${THREE} 噪声〈.〉 号码〈04〉 ${EACH_NUMBER}`, ''], // four numbers make no groups of three
  [`玩法〈三中三〉 ${THREE} ${EACH_NUMBER}`, '三中三 fixed-groups pricing-basis-conflict'],
  [`玩法〈三中三〉 ${THREE} 介词〈每数〉 金额〈10〉`, '三中三 fixed-groups pricing-basis-conflict'],
  [`玩法〈三中三〉 ${THREE} ${EACH_ITEM}`, '三中三 fixed-groups pricing-basis-conflict'],
  [`玩法〈三中三〉 ${THREE} 介词〈一个〉{ontology.pricing.distributive-quantity} 金额〈10〉`, '三中三 fixed-groups'],
  [`玩法〈三中三〉 ${SYSTEM} ${THREE} 号码〈04〉 ${EACH_ITEM}`, '三中三 system-combination'],
  [`玩法〈三中三〉 ${SYSTEM} ${THREE} 号码〈04〉 ${EACH_NUMBER}`, '三中三 system-combination pricing-basis-conflict'],
  [`玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈2〉 ${EACH_GROUP}`, '三中三 fixed-groups duplicate-selection-in-group'],
  [`玩法〈三连尾〉 号码〈113〉 ${EACH_GROUP}`, '三连尾 fixed-groups duplicate-selection-in-group'],
  [`玩法〈三中三〉 ${SYSTEM} ${THREE} ${EACH}`, '三中三 system-combination'],
  [
    `玩法〈二连肖〉 ${SYSTEM} 生肖〈鼠〉 ${DRAG} 生肖〈牛〉 生肖〈虎〉 ${EACH}`,
    '二连肖 system-combination banker-drag-structure-conflict',
  ],
  [`玩法〈三中二全中〉 ${SYSTEM} ${THREE} ${EACH}`, '三中二全中 system-combination gameplay-grouping-unsupported'],
  [`玩法〈二中二〉 号码〈01〉 ${DRAG} 号码〈02〉 ${EACH}`, '二中二 banker-drag'],
  // Nothing tells which side is which.
  [
    `玩法〈二中二〉 号码〈01〉 噪声〈过〉{selection-role.drag} 号码〈02〉 ${EACH}`,
    '二中二 banker-drag banker-boundary-missing drag-boundary-missing',
  ],
  [`玩法〈二中二〉 号码〈01〉 ${DRAG} 号码〈01〉 ${EACH}`, '二中二 banker-drag banker-drag-overlap'],
  [
    `玩法〈二中二〉 玩法〈三中三〉 号码〈01〉 ${DRAG} 号码〈02〉 ${DRAG} 号码〈03〉 ${EACH}`,
    '二中二 system-combination gameplay-conflict banker-drag-structure-conflict, 三中三 system-combination gameplay-conflict',
  ],
  // Three numbers fit only one of the plays, but the other was written too.
  [`玩法〈三中三〉 玩法〈二中二〉 ${THREE} ${EACH}`, '三中三 fixed-groups gameplay-conflict'],
  [`玩法〈特码〉 玩法〈三中三〉 ${THREE} ${EACH}`, '特码 single-selection-list, 三中三 fixed-groups'],
  // What is written behind the comma has a price, but no numbers.
  [
    `玩法〈特码〉 号码〈46〉 号码〈47〉 噪声 ,〈，〉{boundary.weak} 玩法〈三中三〉 ${EACH}`,
    '特码 single-selection-list gameplay-conflict',
  ],
  ['玩法〈特肖〉 生肖〈鼠〉 介词〈各号〉{pricing.per-selection} 金额〈10〉', '特肖 single-selection-list'],
  [
    `玩法〈二中二〉 ${SYSTEM} ${THREE} 介词〈一单〉{pricing.per-order} 金额〈30〉`,
    '二中二 system-combination pricing-basis-conflict',
  ],
  [`号码 01〈1〉 噪声〈-〉 号码〈49〉 ${EACH}`, '号码 single-selection-list unresolved-selection-grouping'],
  [`号码〈12〉 噪声〈～〉 号码〈24〉 ${EACH}`, '号码 single-selection-list unresolved-selection-grouping'],
  [`号码 01〈1〉 噪声〈-〉 号码〈12〉 噪声〈-〉 号码〈24〉 ${EACH}`, '号码 single-selection-list'],
  [
    `噪声〈连肖〉{ontology.gameplay.linked-zodiac-family-title} 生肖〈鼠〉 生肖〈牛〉 ${EACH}`,
    '号码 single-selection-list gameplay-not-uniquely-determined',
  ],
  ['号码〈01〉 介词〈各〉{pricing.per-selection} 金额 2〈02〉', '号码 single-selection-list amount-scope-conflict'],
  [`${THREE} 噪声〈 〉 号码〈10〉 噪声〈\n〉 号码〈04〉 ${EACH}`, '号码 single-selection-list amount-scope-conflict'],
  [`号码〈32〉 介词〈各〉 号码〈10〉 号码〈08〉 ${EACH}`, '号码 single-selection-list amount-scope-conflict'],
  [`号码〈05〉 噪声〈号〉 噪声〈：〉 号码〈12〉 ${EACH}`, '号码 single-selection-list pricing-basis-conflict'],
  [`玩法〈特肖〉 号码〈01〉 ${EACH}`, '特肖 single-selection-list pricing-basis-mismatch'],
  [`玩法〈特码〉 ${EACH}`, '特码 single-selection-list selection-incomplete pricing-basis-mismatch'],
  [`号码〈52〉 ${EACH}`, '号码 single-selection-list invalid-number-selection'],
  [`号码〈01〉 介词〈各〉{pricing.per-selection} 金额〈0〉`, '号码 single-selection-list non-positive-amount'],
  [
    '号码〈01〉',
    '号码 single-selection-list missing-amount pricing-basis-mismatch, 号码 single-selection-list missing-amount',
  ],
  [`号码〈01〉 ${EACH} 撤销〈取消〉`, '号码 single-selection-list cancellation-requires-manual-confirmation'],
])('%s', (note, readings) => {
  const { candidates } = readingsOf(note)
  expect(
    candidates.map(({ gameplay, groupingKind, rejectedBy }) => [gameplay, groupingKind, ...rejectedBy].join(' ')),
  ).toEqual(readings === '' ? [] : readings.split(', '))
})

test('a reading is signed with its business, and a viable one says what becomes of the clause', () => {
  const { candidates, decisionByCandidateId } = readingsOf(`号码〈01〉 生肖〈鼠〉 ${EACH_NUMBER}`)
  const [reading = expect.fail('no reading')] = candidates

  expect(reading).toMatchObject({
    candidateId:
      'message-constraint:clause-1:新澳门六合彩:号码:single-selection-list:per-selection:expanded-selection:parent-start',
    businessSignature:
      '{"regions":["新澳门六合彩"],"gameplay":"号码","groupingKind":"single-selection-list","pricingBasis":"per-selection","pricingTarget":"expanded-selection","selections":["01","鼠"],"amounts":[10]}',
  })
  expect(decisionByCandidateId.get(reading.candidateId)?.selection).toEqual({
    kind: 'number',
    sourceValues: ['01', '鼠'],
    resolvedValues: ['01', '07', '19', '31', '43'],
    sourceTokenIds: ['evidence-1', 'evidence-2'],
    resolution: 'authoritative-expansion',
  })
})

test('a rejected reading has nothing to say about the clause', () => {
  expect(readingsOf('号码〈01〉').decisionByCandidateId.size).toBe(0)
})

test('复式 that stands between two orders is not forgotten', () => {
  const { solutions } = runSemanticFormalMessagePipeline('01各5 复式 二中二14,12,08,34 100').constraintPlan
  expect(solutions.map(({ state }) => state === 'closed')).toEqual([true, false])
})

test.each(['11胆20 32拖各10 08.45各20', '01.02.03三中三10，04.05特码各10'])(
  '%s: before another list, the first stake looks like a number',
  (text) => {
    const { solutions } = runSemanticFormalMessagePipeline(text).constraintPlan
    expect(solutions.filter(({ state }) => state === 'closed')).toEqual([])
  },
)

// Nothing else speaks against these.
test.each([
  ['二连肖鼠牛虎兔各10', 'selection-extra'],
  ['二中二01 02 03 04各10', 'group-boundary-unresolved'],
  ['5复4鼠牛虎兔各10', 'system-selection-pool-insufficient'],
  ['鼠01各10', 'missing-selection'],
])('%s: %s', (text, reason) => {
  const { solutions } = runSemanticFormalMessagePipeline(text).constraintPlan
  expect(solutions.flatMap(({ candidates }) => candidates.map(({ rejectedBy }) => rejectedBy))).toEqual([[reason]])
})

test('01.02.03各号10三中三: the play behind the price has none for each number', () => {
  const { solutions } = runSemanticFormalMessagePipeline('01.02.03各号10三中三').constraintPlan
  expect(solutions.filter(({ state }) => state === 'closed')).toEqual([])
})

test('a number that does not exist speaks against the clause even where the play takes it for a tail', () => {
  const { solutions } = runSemanticFormalMessagePipeline('平尾零尾 0: 1 × 1二中二0 = 10').constraintPlan
  expect(solutions[0]?.candidates[0]?.rejectedBy).toContain('invalid-number-selection')
})
