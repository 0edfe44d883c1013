import { expect, test } from 'vitest'
import { remarksIn, withoutOpeningTalk } from './talk'

// What is left of the message, and what turns it around.
test.each([
  ['老板好，平特鸡100，谢谢！', '平特鸡100', ''],
  ['05 16各10，尾款晚点转你', '05 16各10', ''], // 尾 is part of a word
  ['转你500了\n二连肖鼠猪50', '\n二连肖鼠猪50', ''],
  ['05 16各十块，转了三十', '05 16各十块', ''],
  ['05 16各10\n共收120\n9:25封盘', '05 16各10\n\n', ''],
  ['帮我买香港 05 16各10', '香港 05 16各10', ''],
  ['05 16一起买100', '05 16一起买100', ''], // tells what the stake is for
  ['平特鸡100，别写错了', '平特鸡100', ''], // a mistake that nobody has made
  ['平特鸡100，写错了', '平特鸡100', '写错了'],
  ['05 16各10，其他玩法', '05 16各10，其他玩法', ''], // unknown, but of the trade
  ['虎50 兔50 都是平特', '虎50 兔50 都是平特', ''],
  ['平特鸡100，还没吃饭', '平特鸡100', ''], // a word of doubt, but about the evening
  ['平特鸡100，还没想好', '平特鸡100', '还没想好'],
  ['平特鸡100，没钱先不买了', '平特鸡100', '没钱先不买了'], // about money, and about the order
  ['平特鸡100，付了只是问问', '平特鸡100', '付了只是问问'],
  ['平特鸡100，在开会这单先停', '平特鸡100', '在开会这单先停'],
  ['平特鸡100，吃饭了先睡', '平特鸡100', ''],
  ['平特鸡100，手机快没电这注不作数', '平特鸡100', '手机快没电这注不作数'],
  ['平特鸡100，付款前帮我核实一下', '平特鸡100', '付款前帮我核实一下'],
  ['平特鸡100，加班到现在还没想好', '平特鸡100', '加班到现在还没想好'],
  ['平特鸡100，等会儿我再发正确的', '平特鸡100', '等会儿我再发正确的'], // no word binds it, but it leans to orders
  ['平特鸡100，最近没见你发朋友圈', '平特鸡100', ''],
  ['昨晚平特羊中了，平特鸡100', '平特鸡100', ''], // another evening
  ['平特鸡100，先去买菜', '平特鸡100', ''], // bought, but no order
  ['平特鸡100，再不中我要哭了', '平特鸡100', ''], // not played
  ['转账05.17各10', '转账05.17各10', ''], // 05 is no sum
  ['老新好久不见，平特鸡100', '平特鸡100', ''], // a person, not two draws
  ['阿虎在这里，平特鸡100', '平特鸡100', ''],
  ['平特鸡100，没收到钱', '平特鸡100', ''],
  ['平特鸡100，收不了', '平特鸡100', '收不了'],
  ['平特鸡100\n我属虎的', '平特鸡100\n', ''],
  ['平特鸡100\n还有虎', '平特鸡100\n还有虎', ''], // no word holds the sign: it is one more bet
  ['平特鸡100\n兔子也要', '平特鸡100\n兔子也要', ''],
  ['平特鸡100\n狗也要谢谢', '平特鸡100\n狗也要谢谢', ''],
  ['平特鸡100\n🐷也要', '平特鸡100\n', '🐷也要'],
  ['平特鸡100，写香港', '平特鸡100，写香港', ''],
  ['平特鸡100，香港几点开', '平特鸡100', '香港几点开'], // no order for that draw
  ['今天38度，05 16各10', '05 16各10', ''], // 38 is no number that is played
  ['05 16只买10', '05 16只买10', ''],
  ['老婆说38，05 16各10', '05 16各10', '老婆说38'],
  ['我生日23，05 16各10', '05 16各10', '我生日23'],
  ['买鸡回来，平特狗100', '平特狗100', '买鸡回来'], // dinner, or one more sign
  ['先给我来 05 16各10', '05 16各10', ''],
  ['平特鸡100，我在香港', '平特鸡100', ''],
  ['平特鸡100，香港发财', '平特鸡100', '香港发财'], // a wish for a draw, or the draw that is played?
  ['平特鸡100，香港的谢谢', '平特鸡100，香港的谢谢', ''],
  ['平特鸡100 🐷', '平特鸡100', ''],
  ['平特鸡100 🐷各50', '平特鸡100', '🐷各50'], // one more bet
  ['平特鸡还是狗100', '平特鸡狗100', '还是'],
  ['05 17各10左右', '05 17各10', '左右'],
  ['第1单：05 16各10，一共1单', '05 16各10', ''],
  ['平特鸡100对吧', '平特鸡100', '对吧'],
  ['平特鸡100 对？谢谢', '平特鸡100', '对'],
  ['平特鸡100\n换成狗', '平特鸡100\n狗', '换成'],
  ['还是平特鸡100', '平特鸡100', ''], // nothing stands before it that it could replace
])('%j', (text, left, turning) => {
  const remarks = remarksIn(text)
  const isSaid = (place: number): boolean => remarks.some(({ start, end }) => start <= place && place < end)
  expect([...text].filter((_, place) => !isSaid(place)).join('')).toBe(left)
  expect(remarks.flatMap(({ start, end, turnsOrder }) => (turnsOrder ? text.slice(start, end) : [])).join()).toBe(
    turning,
  )
})

test('a heading is read without the talk that opens it', () => {
  expect(withoutOpeningTalk('老板在吗，特肖')).toBe('特肖')
})
