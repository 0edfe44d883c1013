import { expect, test } from 'vitest'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { businessLines } from './business-lines'
import {
  isCompatibleNumberPrefixLine,
  isCompatibleNumberPricingHeadingLine,
  isCompatibleNumberPricingOnlyTerminalLine,
  isCompatibleNumberTerminalLine,
  isCompatibleSelectionContinuationLine,
  isLocallyClosableLine,
} from './line-classes'

// What a line can be for the lines around it.
test.each([
  ['01.02', 'list'],
  ['特码01.02', 'first list'],
  ['01.02特码', ''], // the play stands behind
  ['三中三01.02', ''], // a play of groups takes no plain list
  ['01.50', ''], // 50 is no number of the draw
  ['(01.02)', ''],
  ['01@02', 'list'],
  ['1.2.3尾', 'list'],
  ['鼠牛', 'list'],
  ['01.02各10', 'price above'],
  ['01.02各10香港', 'price above'],
  ['香港01.02各10', ''],
  ['鼠各10', ''], // the sign has the price, not its numbers
  ['鼠一个号10元', 'price above'],
  ['各10元', 'price above'],
  ['老澳各10', 'price below'],
  ['各10老澳', ''],
  ['各10：01.02', 'price below'],
  ['特码各10：01.02', 'price below'],
  ['三中三各10：01.02', ''],
  ['每组10：01.02', ''],
  ['各10：鼠牛', ''],
])('%s: %s', (text, expected) => {
  const message = orderOf(text)
  const classes = businessLines(message).flatMap((line) => {
    if (isCompatibleSelectionContinuationLine(line)) return 'list'
    if (isCompatibleSelectionContinuationLine(line, { mayNamePlay: true })) return 'first list'
    if (isCompatibleNumberPrefixLine(line, message)) return 'price below'
    if (isCompatibleNumberPricingHeadingLine(line, message)) return 'price below'
    if (isCompatibleNumberTerminalLine(line, message)) return 'price above'
    return isCompatibleNumberPricingOnlyTerminalLine(line, message) ? 'price above' : []
  })
  expect(classes.join()).toBe(expected)
})

const TAILS = '尾数 3〈3尾〉 尾数 5〈5尾〉 噪声〈 〉 号码〈100〉'

// Without an amount, only a tail play tells which number is the price.
test.each([
  [`玩法〈二连尾〉 ${TAILS}`, true],
  [`玩法〈二连尾〉 噪声〈\n〉 ${TAILS}`, true],
  [`玩法〈二连尾〉 噪声〈\n\n〉 ${TAILS}`, false],
  [`玩法〈特码〉 噪声〈\n〉 ${TAILS}`, false],
  ['号码〈01〉 介词〈各〉 金额〈0〉', true], // a price of nothing is a price
  ['介词〈各〉 金额〈10〉', false],
])('has a price of its own: %j', (note, expected) => {
  const message = messageOf(note)
  const line = businessLines(message).at(-1)
  expect(line && isLocallyClosableLine(line, message)).toBe(expected)
})
