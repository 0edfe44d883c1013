import { expect, test } from 'vitest'
import { sumsTold } from './sums-told'

const told = (text: string) => sumsTold(text).map(({ start, end }) => text.slice(start, end))

test.each([
  ['05 17各50，已转100', ['已转100']],
  ['上期欠30，05 17各10，一起50', ['上期欠30', '一起50']],
  ['平特鸡50，老婆50', []], // hers
  ['昨天中了200，今天05各100', ['昨天中了200']],
  ['05各100，昨天输了200', ['昨天输了200']],
  ['05各10，昨天中了多少，鸡50', ['昨天中了多少']],
  ['上次欠你的50，平特狗50', ['上次欠你的50']],
  ['如果昨天那单中了，平特虎50', []], // a condition
  ['帮我看下昨天 05.17 中了没', ['帮我看下昨天 05.17 中了没']],
  ['05 17 29，100已转', []], // the price
  ['收到12，24各10', []], // a list
  ['转12，24各10', []],
  ['转20，24各10', ['转20']],
])('%s', (text, sums) => expect(told(text)).toEqual(sums))
