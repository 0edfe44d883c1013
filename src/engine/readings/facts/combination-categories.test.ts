import { expect, test } from 'vitest'
import { deriveGeneratedCombinationBetTypes } from './combination-categories'

// In June 2026 the main zodiac is 马. What the order is called decides for none of its combinations.
test.each([
  ['三连肖带主肖', '鼠牛虎 马牛虎', '三连肖 三连肖带主肖'],
  ['二连肖', '鼠马 鼠牛', '二连肖带主肖 二连肖'],
  ['连尾', '05 12', '二连尾带零尾 连尾'],
  ['二连尾带零尾', '12', '连尾'],
  ['四连尾', '0123 1234', '四连尾带零尾 四连尾'],
  ['五连肖', '', ''],
])('%s: %s', (gameplay, combinations, categories) =>
  expect(
    deriveGeneratedCombinationBetTypes(
      gameplay,
      words(combinations).map((combination) => [...combination]),
    ),
  ).toEqual(words(categories)),
)

test.each(['二连尾', '平二连肖', '平尾', '特肖', '特码', '三中三', '六连肖', 'constructor'])(
  '%s has one category for all',
  (gameplay) => expect(deriveGeneratedCombinationBetTypes(gameplay, [['马', '0']])).toBeUndefined(),
)

const words = (text: string): readonly string[] => text.split(' ').filter((word) => word !== '')
