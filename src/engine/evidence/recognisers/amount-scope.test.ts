import { expect, test } from 'vitest'
import { hasKnowledge } from '../evidence-token'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import { told, written } from '../tokens-for-tests'
import { amountScope, followUpAmounts } from './amount-scope'
import { sharedContext } from './shared-context'

/** What the amounts of a message become of which some tokens are known. */
const amounts = (text: string, known: string) =>
  scanWith(text, (scan) => {
    for (const token of written(known, text)) scan.board.append(token)
    amountScope(scan)
  }).filter(({ kind }) => kind === '金额')

test.each([
  ['鼠各5ab2', '介词〈各〉 金额〈5〉', '金额 invalid-amount〈5ab2〉'],
  ['鼠各5x*2，牛', '介词〈各〉 金额〈5〉', '金额 invalid-amount〈5x*2，牛〉'],
  ['鼠各1k', '介词〈各〉 金额〈1〉', '金额 invalid-amount〈1k〉'],
  ['鼠各1l 牛', '介词〈各〉 金额〈1〉', '金额 invalid-amount〈1l〉'],
  ['鼠各5块5', '介词〈各〉 金额〈5〉', '金额 invalid-amount〈5块5〉'],
  ['鼠各5元五角，牛', '介词〈各〉 金额〈5〉', '金额 invalid-amount〈5元五角〉'],
  ['鼠各5元5.6各1', '介词〈各〉 金额〈5〉', '金额〈5〉'],
  ['鼠各5块另五十', '介词〈各〉 金额〈5〉', '金额 invalid-amount〈5块另五十〉'],
  ['鼠各58毛8', '介词〈各〉 金额〈58〉', '金额 invalid-amount〈58毛8〉'],
  ['鼠各20期，牛', '介词〈各〉 金额〈20〉', '金额 invalid-amount〈20期〉'],
  ['鼠各5另06各1', '介词〈各〉 金额〈5〉', '金额〈5〉'],
  ['鼠各5 ab2', '介词〈各〉 金额〈5〉', '金额〈5〉'],
  ['鼠各5ab', '介词〈各〉 金额〈5〉', '金额〈5〉'],

  ['鼠各1,000', '介词〈各〉 金额 1000〈1,000〉', '金额 1000〈1,000〉'],
  ['鼠各1,00元', '介词〈各〉 金额〈1〉', '金额〈1,00〉'],
  ['鼠各1,00的', '介词〈各〉 金额〈1〉', '金额〈1〉'],
  ['鼠各1，00', '介词〈各〉 金额〈1〉', '金额〈1，00〉'],
  ['19=15，24各', '金额〈15〉{ontology.amount.equals-operand} 介词〈各〉', '金额〈15〉'], // 24 is the next number
  ['鼠各1，00各', '介词〈各〉 金额〈1〉 介词〈各〉', '金额〈1，00〉'],
  ['鼠1,00', '金额〈1〉', '金额〈1〉'], // no price word owns it
  ['鼠=1，00', '金额〈1〉{ontology.amount.equals-operand}', '金额〈1，00〉'],
  ['01=10，04.05.06=20', '金额〈10〉{ontology.amount.equals-operand}', '金额〈10〉'],
  ['01=10,04 05 06=20', '金额〈10〉{ontology.amount.equals-operand}', '金额〈10〉'],
  ['鼠各5,01,02各3', '介词〈各〉 金额〈5〉 介词〈各〉 金额〈3〉', '金额〈5〉 金额〈3〉'],
  ['鼠各1,00元', '介词〈各〉 金额〈1〉 玩法〈00〉', '金额〈1〉'],
])('%s with %s', (text, known, tokens) => expect(told(amounts(text, known))).toBe(tokens))

test.each([
  ['鼠各5ab2', 'malformed-mixed-amount'],
  ['鼠各1,00', 'invalid-thousands-grouping'],
])('%s keeps its order open', (text, reason) => {
  const [amount] = amounts(text, `介词〈各〉 金额〈${text.charAt(2)}〉`)
  expect(amount?.coverage).toMatchObject({ classification: 'diagnostic-pending', reason })
})

/** The second amounts of a message of which some tokens are known. */
const followUps = (text: string, known: string) =>
  told(
    scanWith(text, (scan) => {
      for (const token of written(known, text)) scan.board.append(token)
      followUpAmounts(scan, nothingFound(sharedContext(scan)))
    }).filter((token) => hasKnowledge(token, 'ontology.amount.competing-unpriced-followup')),
  )

test.each([
  ['鼠各5 10', '', '金额〈10〉'],
  ['鼠各5，10元；', '', '金额〈10〉'],
  ['鼠各5 10abc', '', '金额〈10〉'],
  ['鼠各5，10，特码01', '玩法〈特码〉', '金额〈10〉'],
  ['鼠各5，10，01', '', ''],
  ['鼠各5\n10', '', ''],
  ['鼠各5 1,000', '', '金额 1000〈1,000〉'],
  ['鼠各5 10', '噪声〈10〉', ''], // read already

  // Numbers, as they may be played
  ['鼠各5 05', '', ''],
  ['鼠各5 05元', '', '金额 5〈05〉'],
  ['鼠各5 01.02', '', ''],
  ['鼠各5 10\n/50', '介词〈/〉{structure.number-amount-pair}', ''],
  ['鼠各5 10\n11.12各5', '介词〈各〉 金额〈5〉', ''],
  ['鼠各5 10。11。12各5', '介词〈各〉 金额〈5〉', ''],
  ['鼠各5 10\n11.72各5', '介词〈各〉 金额〈5〉', '金额〈10〉'],
  ['鼠各5 100\n11.12各5', '介词〈各〉 金额〈5〉', '金额〈100〉'],
])('%j with %j', (text, known, tokens) => expect(followUps(text, `介词〈各〉 金额〈5〉 ${known}`)).toBe(tokens))

test.each([
  ['各号5 10', '介词〈各号〉 金额〈5〉', ''], // the price opens its line, so 10 is played
  ['01各号5 10', '介词〈各号〉 金额〈5〉', '金额〈10〉'],
  ['各号5 50', '介词〈各号〉 金额〈5〉', '金额〈50〉'],
  ['平尾3尾5 10', '金额〈5〉', '金额〈10〉'],
  ['鼠5 10', '金额〈5〉', ''], // no price word
])('%s with %s', (text, known, tokens) => expect(followUps(text, known)).toBe(tokens))
