import { expect, test } from 'vitest'
import { GAMEPLAY_CATALOG, getGameplayCatalogEntry } from './gameplay-catalog'

test.each([
  ['两连尾', '连尾'],
  ['2肖', '二连肖'],
  ['6肖中特', '六肖中特'],
  ['特别', '特码'],
  ['12不中', '十二不中'],
  ['半波红单', '包红单'],
  ['包大號', '包大数'], // as 大號 is written for 大数
  ['包小号', '包小数'],
  ['平特', undefined], // a label, not a name of the books
  [' 特码', undefined],
  ['constructor', undefined],
])('"%s" is the play %s', (name, play) => expect(getGameplayCatalogEntry(name)?.name).toBe(play))

test('no name or alias denotes two plays', () => {
  const names = GAMEPLAY_CATALOG.flatMap((entry) => [entry.name, ...(entry.aliases ?? [])])
  expect(new Set(names).size).toBe(names.length)
})
