import { expect, test } from 'vitest'
import { sumsTold } from './sums-told'

const told = (text: string) => sumsTold(text).map(({ start, end }) => text.slice(start, end))

test.each([
  ['平特鸡100，100已转', ['100已转']],
  ['05 17各50，已转100', ['已转100']],
  ['上期欠30，05 17各10，一起50', ['上期欠30', '一起50']],
  ['平特鸡50，老婆50', []], // hers
  ['三单60收到', ['三单60收到']],
  ['一共100 转你了', ['一共100 转你了']],
  ['昨天中了200，今天05各100', ['昨天中了200']],
  ['300已转，09 21各20', ['300已转']],
  ['帮我看下昨天 05.17 中了没', ['帮我看下昨天 05.17 中了没']],
  ['05 17 29，100已转', []], // the price
  ['收到12，24各10', []], // a list
])('%s', (text, sums) => expect(told(text)).toEqual(sums))
