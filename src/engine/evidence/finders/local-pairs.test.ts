import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import { localNumberAmountPairCandidates } from './local-pairs'

/** 12〈/〉5斤: number, connector, amount and unit; a "?" where only the place of the pair proves it. */
const pairsOf = (text: string, tokens = '') =>
  localNumberAmountPairCandidates(text, written(tokens, text))
    .map(({ number, connector, amount, unit, relationConfidence }) => {
      const price = `${amount.text}${unit?.text ?? ''}${relationConfidence ? '?' : ''}`
      return `${number.text}〈${connector.text}〉${price}`
    })
    .join(' ')

test.each([
  ['05号10 06-号10 07.号 10', '05〈号〉10 06〈-号〉10 07〈.号〉10'],
  ['12号5号', ''], // 5 is the next number
  ['12号 5各10', ''],
  ['12号 5\n各10 03 04', '12〈号〉5'], // the price below is that of the list behind it
  ['23号一组', ''],
  ['05号,10 06号,10元', '06〈号,〉10元'],
  ['05号一10元 06号 x10 07号/60 08号~60', '05〈一〉10元 06〈x〉10 07〈/〉60 08〈号~〉60'],
  ['05号一百 06号/20 07号~20', '05〈号〉一百'], // 一 belongs to the amount, and 20 may be played
  ['12.80', '12〈.〉80?'],
  ['12.80斤', '12〈.〉80斤?'],
  ['12.5', ''],
  ['12.五斤', '12〈.〉五斤'],
  ['1.2.80', ''],
  ['12.80 13', ''],
  ['12/5 13/60 14/5斤', '13〈/〉60 14〈/〉5斤'],
  ['12-5 13-60 14-五 15-5个', '13〈-〉60 14〈-〉五 15〈-〉5个'],
  ['12--5 13//5 14→5 15.=5', '12〈--〉5 13〈//〉5 14〈→〉5 15〈.=〉5'],
  ['12井5 13#60', '13〈#〉60'],
  ['01.02.03--50', ''],
  ['01.02.03-50', '03〈-〉50'],
  ['01.02.03-50 04', ''], // the list goes on
  ['12=5=6', '5〈=〉6'],
  ['3+12=15', ''],
  ['各12=5', ''],
  ['12x负5 60x5 55/5斤 55/5', '12〈x〉负5 60〈x〉5 55〈/〉5斤'], // told, though no bet: the user shall learn why
  ['12一百', ''],
])('%s', (text, pairs) => expect(pairsOf(text)).toBe(pairs))

test.each([
  ['牛 60x5 12x5', '生肖〈牛〉', '12〈x〉5'],
  ['特码12.80', '玩法〈特码〉', '12〈.〉80?'],
  ['三中三12.80', '玩法〈三中三〉', ''],
  ['三中三;12.80', '玩法〈三中三〉', '12〈.〉80?'],
])('%s beside %s', (text, tokens, pairs) => expect(pairsOf(text, tokens)).toBe(pairs))

// 一 connects where one pair of the run has a unit.
test.each([
  ['12一5', '', ''],
  ['12一5 13一6', '', ''],
  ['13一6、12一5斤', '', '13〈一〉6 12〈一〉5斤'],
  ['12一5斤 13一6 牛 14一7', '', '12〈一〉5斤 13〈一〉6'],
  ['12一5斤 特码13一6', '玩法〈特码〉', '12〈一〉5斤 13〈一〉6'],
  ['12一5斤 13一6', '金额〈6〉', '12〈一〉5斤'],
])('%s beside %s', (text, tokens, pairs) => expect(pairsOf(text, tokens)).toBe(pairs))
