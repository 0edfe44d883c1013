import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { nothingFound } from '../findings'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, toldWithKnowledge, written } from '../tokens-for-tests'
import { attributeSlots } from './attribute-slots'
import { sharedContext } from './shared-context'

const readAttributes = (scan: Scan): void => attributeSlots(scan, { ...nothingFound(), ...sharedContext(scan) })

/** The same where some tokens are known already. */
const readAttributesAfter = (known: string, text: string) =>
  scanWith(text, (scan) => {
    for (const token of written(known, text)) scan.board.append(token)
    readAttributes(scan)
  })

test.each([
  ['红波各5', '属性〈红波〉'],
  ['3 尾各5', '属性 3尾〈3 尾〉'],
  ['三尾各5', '属性 3尾〈三尾〉'],
  ['01 02各 5头', ''], // the amount
  ['平3尾各10', ''], // the tail of a whole order

  ['金各10', '属性〈金〉'],
  ['金额10', ''],
  ['六合彩 01各10', ''],
  ['红色数字各5', '属性 红波〈红色〉'],
  ['包大10', '属性 大数〈大〉'],
  ['包大 各10元 01', '属性 大数〈大〉'],
  ['包大10个', ''],
  ['包大100，05各10', '属性 大数〈大〉'],
  ['包大100。05各10', '属性 大数〈大〉'],
  ['包大10，20 30各5', ''], // 10 may be a number of the list
  ['包单100包大100', '属性 单数〈单〉 属性 大数〈大〉'],
  ['大各号10', '属性 大数〈大〉'],
  ['特码大各10', '属性 大数〈大〉'],
  ['大各10', ''],
  ['大各一个号码10', '属性 大数〈大〉'],
  ['红色', '属性 红波〈红色〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, readAttributes))).toBe(tokens))

test.each([
  ['二中三尾', '玩法〈二中三〉', ''], // 三 belongs to the play
  ['红色 大', '属性 大数〈大〉', ' 属性 红波〈红色〉'],
])('in %j behind %s', (text, known, found) => expect(told(readAttributesAfter(known, text))).toBe(known + found))

test.each([
  ['平特 3尾各10', '玩法 平特一肖〈平特〉', '玩法 平尾〈平特〉{gameplay.ping-tail}'],
  ['平特，平特 3尾100', '玩法 平特一肖〈平特〉 玩法 平特一肖〈平特〉', '玩法 平尾〈平特，平特〉{gameplay.ping-tail}'],
  ['平特：3尾100', '玩法 平特一肖〈平特〉', '玩法 平尾〈平特〉{gameplay.ping-tail}'],
  ['平特：3尾100\n鼠50', '玩法 平特一肖〈平特〉', '玩法 平特一肖〈平特〉'], // it heads the sign, too
  ['平特鼠 平特3尾100', '玩法 平特一肖〈平特〉', '玩法 平特一肖〈平特〉'],
  [
    '平 平3尾各10',
    '玩法 平特一肖〈平〉{ontology.gameplay.compact-ping-local-price-relation}', // it closes 鼠10平
    '玩法 平特一肖〈平〉{ontology.gameplay.compact-ping-local-price-relation}',
  ],
  [
    '平3尾各10',
    '玩法 平尾〈平〉{gameplay.ping-tail structure.compact-ping-tail} 玩法 平码〈平〉',
    '玩法 平尾〈平〉{gameplay.ping-tail}',
  ],
])('the plays before the tails of %j are one', (text, known, plays) => {
  expect(toldWithKnowledge(readAttributesAfter(known, text))).toBe(plays)
})

test.each(['3尾', '各 ', '大', '红色和', '三', ' '])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  scanWith(`红色${piece.repeat(5_000 / piece.length)}红色`, readAttributes)
  expect(cpuMs() - started).toBeLessThan(1000)
})
