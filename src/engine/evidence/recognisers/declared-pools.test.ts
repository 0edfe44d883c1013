import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { declaredPools } from './declared-pools'

test.each([
  ['6复3', '玩法 三连肖〈6复3〉'],
  ['十二复五连肖', '玩法 五连肖〈十二复五连肖〉'],
  ['各 6复3', ''], // a price
  ['6复式', ''],
  ['五肖复式三连', '玩法 三连肖〈五肖复式三连〉'],
  ['三中二复44.37', ''], // the numbers of the play
  ['二连肖复44', ''],
  ['特肖鼠10\n复二三肖', ''], // the price of the line above

  ['三中三复式01.02.03.04各10 共4组40', '金额〈10〉 期数 4〈共4〉 噪声〈组〉 合计〈40〉'],
  ['三中三复式01.02.03.04各10 共4组四十元。', '金额〈10〉 期数 4〈共4〉 噪声〈组〉 合计〈四十〉'],
  ['三连肖复式鼠牛虎兔各10 共4组40', '金额〈10〉 期数 4〈共4〉 噪声〈组〉 合计〈40〉'],
  ['三中三01.02.03各10 共1组10', ''], // no pool
  ['五不中复式01.02.03.04.05.06各10 共6组60', ''], // not played as a pool
  ['复式3中3各10 共4组40', ''], // the digits belong to the play
  ['三中三复式01.02.03.04 共4组40', ''],
  ['三中三复式01.02.03.04；各10 共4组40', ''],
])('%s', (text, tokens) => expect(told(scanWith(text, declaredPools))).toBe(tokens))

test('the size of the pool is kept with the play', () =>
  expect(toldWithKnowledge(scanWith('6复3连', declaredPools))).toBe(
    '玩法 三连肖〈6复3连〉{gameplay.linked-3 grouping.system-combination ontology.grouping.declared-system-pool-size:6}',
  ))
