import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { told } from '../tokens-for-tests'
import { localPriceForms } from './local-price-forms'

test.each([
  ['鼠个10', '介词 各〈个〉 金额〈10〉'],
  ['鼠个10牛', ''],

  ['08号特码10', '金额〈10〉'],
  ['08号特码10。09各5', '金额〈10〉'], // 10 is no number of the next order
  ['08号平码10', ''],
  ['08号特10', ''], // 特 alone is read elsewhere

  ['1-3头各5', '属性 1头〈1〉 噪声 attribute-pool-joiner〈-〉'],
  ['1-5头各5', ''],

  ['01.02.03数,10斤', '介词 各数〈数〉 金额〈10〉'],
  ['01.02.03数,10', ''],
  ['03数,10斤', ''],

  ['08.五十', '介词 各〈.〉 金额 50〈五十〉'],
  ['08。五十', '介词 各〈。〉 金额 50〈五十〉'],
  ['08.五十.', ''],
  ['08.五五', ''],

  ['平鼠肖各10', '玩法 平特一肖〈平〉 介词〈肖各〉'],
  ['平鼠肖', '玩法 平特一肖〈平〉 噪声 direct-zodiac-postfix-owned-by-ping-gameplay〈肖〉'],
  ['平特鼠肖各10', '介词〈肖各〉'],
  ['平特鼠特肖', ''],
])('%s', (text, tokens) => expect(told(scanWith(text, localPriceForms))).toBe(tokens))
