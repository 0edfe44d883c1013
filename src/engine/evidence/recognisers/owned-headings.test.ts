import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { ownedHeadings } from './owned-headings'

test.each([
  [' x0: 鼠10', '噪声 ignored-non-business-prefix〈x0〉'],
  ['X0，鼠10', '噪声 ignored-non-business-prefix〈X0〉'],
  ['X0鼠10', ''],
  ['鼠10\nX0，牛10', ''],

  ['澳特：平特一肖 鼠10', '彩种 新澳门六合彩〈澳特〉'],
  ['鼠10\n 澳特: 鼠牛3连10', '彩种 新澳门六合彩〈澳特〉'],
  ['澳特：鼠马各号10\n平特鼠10', ''], // the play of another line
  ['新澳特：平特一肖 鼠10', ''],

  ['门：', '彩种 新澳门六合彩〈门〉'],
  ['鼠10\n门：01各10', '彩种 新澳门六合彩〈门〉'],
  ['香港门：01各10', ''],

  ['复制 鼠牛虎 复制', '噪声 复式〈复制〉 噪声 复式〈复制〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, ownedHeadings))).toBe(tokens))

test('a heading keeps what its word means', () =>
  expect(toldWithKnowledge(scanWith('门：', ownedHeadings))).toBe(
    '彩种 新澳门六合彩〈门〉{ontology.region.new-macau-standalone-door}',
  ))
