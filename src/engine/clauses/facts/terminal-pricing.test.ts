import { expect, test } from 'vitest'
import { createEvidenceToken } from '../../evidence/evidence-token'
import { written } from '../../evidence/tokens-for-tests'
import { explicitGameplayTerminalPricing } from './terminal-pricing'

/** 号码〈01 02 03〉 stands for the numbers one by one. */
const tokensOf = (note: string) =>
  written(
    note.replace(/(号码|生肖|尾数)〈([^〉]* [^〉]*)〉/g, (_, kind: string, values: string) =>
      values
        .split(' ')
        .map((value) => `${kind}〈${value}〉`)
        .join(' '),
    ),
  )

const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
const AND = '介词〈和〉{ontology.relation.parallel}'

// The play tells which number is the price and what it pays for.
test.each([
  ['玩法〈平尾〉 尾数〈3〉 金额〈10〉', '10 per-clause'],
  ['玩法〈平尾〉 玩法〈特码〉 尾数〈3〉 金额〈10〉', '10 per-clause'],
  ['玩法〈平码〉 号码〈01 02〉 金额〈10〉', '10 per-selection'],
  ['玩法〈平码〉 号码〈01 02〉 金额〈10〉 金额〈5〉', ''],
  // linked plays
  ['玩法〈二连肖〉 生肖〈鼠 牛〉 号码〈20〉', '20 per-source-group'],
  [`玩法〈二连肖〉 ${SYSTEM} 生肖〈鼠 牛 虎〉 号码〈20〉`, '20 per-generated-combination'],
  ['玩法〈二连肖〉 金额〈10〉', ''],
  ['玩法〈二连尾〉 尾数〈1 2〉 号码〈20〉', '20 per-source-group'],
  ['玩法〈二连尾〉 尾数〈1 2 3〉 号码〈20〉', ''],
  // single signs
  ['玩法〈特肖〉 生肖〈鼠〉 号码〈30〉', '30 per-selection'],
  ['玩法〈特肖〉 生肖〈鼠 牛〉 号码〈30〉', '30 per-selection'],
  ['玩法〈平特一肖〉 生肖〈鼠 牛〉 号码〈30〉', ''],
  ['玩法〈平特一肖〉 生肖〈鼠 牛〉 号码〈100〉', '100 per-selection'],
  // combinations of numbers
  ['玩法〈三中三〉 号码〈01 02 03 100〉', '100 per-source-group'],
  ['玩法〈三中三〉 号码〈01 02 03 50〉', ''],
  ['号码〈20〉 玩法〈三中三〉 号码〈01 02 03〉', '20 per-source-group'],
  ['号码〈01 02 03〉 玩法〈三中三〉 号码〈20〉', '20 per-source-group'],
  ['玩法〈三中三〉 号码〈01 02 03 04 100〉', ''],
  ['玩法〈三中三〉 号码〈01 02 03 04〉 金额〈100〉', '100 per-generated-combination'],
  ['玩法〈特串〉 号码〈01 02 03〉 金额〈100〉', ''],
  // 不中
  ['玩法〈五不中〉 号码〈01 02 03 04 05〉 金额〈10〉', '10 per-source-group'],
  ['玩法〈五不中〉 号码〈01 02 03 04〉 金额〈10〉', ''],
  [`玩法〈五不中〉 生肖〈鼠〉 ${AND} 号码〈02 03〉 号码〈20〉`, ''],
  // whole colours and six signs
  ['玩法〈六肖中特〉{ontology.gameplay.six-zodiac-attribute-package} 属性〈家禽〉 金额〈10〉', '10 per-source-group'],
  // what stands around the price
  ['玩法〈二连肖〉 生肖〈鼠 牛〉 噪声〈-〉 金额〈10〉', ''],
  ['玩法〈二连肖〉 生肖〈鼠 牛〉 金额〈10〉 单位〈元〉 彩种〈香港〉 噪声〈。〉', '10 per-source-group'],
  ['玩法〈二连肖〉 金额〈10〉 生肖〈鼠 牛〉', ''],
  ['生肖〈鼠 牛〉 金额〈10〉', ''],
])('%s: %s', (note, expected) => {
  const pricing = explicitGameplayTerminalPricing(tokensOf(note))
  expect(pricing ? `${pricing.amount.raw} ${pricing.basis}` : '').toBe(expected)
})

test('包红波 buys the whole colour', () => {
  const tokens = written('玩法〈包红波〉 属性〈红波〉 号码〈20〉', '包红波20')
  expect(explicitGameplayTerminalPricing(tokens)).toMatchObject({ amount: { raw: '20' }, basis: 'per-clause' })
})

test('an amount may be known to price what follows it', () => {
  const tokens = tokensOf('玩法〈二连肖〉 金额〈10〉 生肖〈鼠 牛〉').map((token) =>
    token.kind === '金额'
      ? createEvidenceToken({
          ...token,
          roleCandidates: [
            {
              role: 'amount-value',
              canonicalValue: '10',
              confidence: 'structural',
              relationDirection: 'left-amount-right-content',
            },
          ],
        })
      : token,
  )
  expect(explicitGameplayTerminalPricing(tokens)?.basis).toBe('per-source-group')
})
