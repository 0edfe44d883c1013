import { codesWhere, type RowTest } from './attribute-contexts'
import { BASE_NUMBER_ATTRIBUTES, NUMBER_ATTRIBUTES_SOURCE, type NumberAttributeRow } from './number-rows'
import { longestFirst } from './surface-order'

export const NUMBER_ATTRIBUTE_RESOLVER_VERSION = `${NUMBER_ATTRIBUTES_SOURCE.sha256}:number-element-namespaces-v1`

/** Every group name that may be read in a message, longest first. */
export function numberAttributeRecognitionNames(): string[] {
  const names = new Set([
    ...GENERATED_NUMBER_ATTRIBUTE_GROUPS.keys(),
    ...(globalThis.VorlikAnnualContextRuntime?.attributeNames() ?? []),
    ...NUMBER_ELEMENT_RECOGNITION_ALIASES.keys(),
  ])
  return longestFirst([...names].filter(mayStandInText))
}

// 大 and 小 alone say too little in a message.
const mayStandInText = (name: string): boolean => [...name].length > 1 || /^[金木水火土]$/u.test(name)

export function resolveNumbersForCanonicalAttribute(canonicalAttribute: string): readonly string[] | undefined {
  const belongs = membership(NUMBER_ELEMENT_RECOGNITION_ALIASES.get(canonicalAttribute) ?? canonicalAttribute)
  return belongs && codesWhere(belongs)
}

/** Which numbers a name means: by the provider's list, else by the group's. */
function membership(name: string): RowTest | undefined {
  const provided = globalThis.VorlikAnnualContextRuntime?.numbersForAttribute(name)
  if (provided) return isAmong(new Set(provided.map(Number)))
  return GENERATED_NUMBER_ATTRIBUTE_GROUPS.get(name)
}

function isAmong(numbers: ReadonlySet<number>): RowTest {
  return (row) => numbers.has(row.number)
}

/** 金数 is the group 金. */
const NUMBER_ELEMENT_RECOGNITION_ALIASES: ReadonlyMap<string, string> = new Map([
  ['金数', '金'],
  ['木数', '木'],
  ['水数', '水'],
  ['火数', '火'],
  ['土数', '土'],
])

/** The groups that follow from the number itself. */
function namesOfGroupsWith(row: NumberAttributeRow): string[] {
  const { number, numberSize, parity, halfWave, head, digitSum, digitSumTail } = row
  return [
    row.numberElement,
    `${row.waveColor}波`,
    halfWave,
    `合数${row.digitSumParity}`,
    `${numberSize}数`,
    `${row.middleOrBorder}数`,
    numberSize,
    `${String(digitSum).padStart(2, '0')}合`,
    `${head}头`,
    `${GATE_ENDS.findIndex((end) => number <= end) + 1}门`,
    `${row.segment}段`,
    `合${row.digitSumSize}`,
    `尾${row.tailSize}`,
    `${numberSize}${parity}`,
    ...(digitSumTail === 1 ? [] : [`${digitSumTail}合尾`]), // there is no 1合尾
    `${head}头${parity}`,
    ...Object.entries(row.remainders).map(([divisor, remainder]) => `${divisor}余${remainder}`),
  ]
}

/** The last number of each gate. */
const GATE_ENDS = [9, 18, 27, 37, 49]

// Groups that follow no rule.
// biome-ignore format: a table
const LISTED_GROUPS: readonly (readonly [name: string, numbers: readonly number[]])[] = [
  ['前落码', [1, 2, 3, 4, 5, 6, 7, 8, 17, 18, 19, 20, 21, 22, 23, 24, 33, 34, 35, 36, 37, 38, 39, 40]],
  ['后落码', [9, 10, 11, 12, 13, 14, 15, 16, 25, 26, 27, 28, 29, 30, 31, 32, 41, 42, 43, 44, 45, 46, 47, 48, 49]],
  ['内围码', [9, 10, 11, 12, 13, 16, 17, 18, 19, 20, 23, 24, 25, 26, 27, 30, 31, 32, 33, 34, 37, 38, 39, 40, 41]],
  ['外围码', [1, 2, 3, 4, 5, 6, 7, 8, 14, 15, 21, 22, 28, 29, 35, 36, 42, 43, 44, 45, 46, 47, 48, 49]],
  ['楼上码', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 25, 26, 27, 28]],
  ['楼下码', [22, 23, 24, 29, 30, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49]],
  ['左边码', [1, 2, 3, 4, 8, 9, 10, 11, 15, 16, 17, 18, 22, 23, 24, 29, 30, 31, 36, 37, 38, 43, 44, 45]],
  ['右边码', [5, 6, 7, 12, 13, 14, 19, 20, 21, 25, 26, 27, 28, 32, 33, 34, 35, 39, 40, 41, 42, 46, 47, 48, 49]],
  ['高码', [1, 4, 7, 9, 10, 12, 17, 18, 19, 25, 26, 27, 28, 29, 30, 34, 35, 36, 37, 39, 44, 45, 47, 48]],
  ['底码', [2, 3, 5, 6, 8, 11, 13, 14, 15, 16, 20, 21, 22, 23, 24, 31, 32, 33, 38, 40, 41, 42, 43, 46, 49]],
  ['天玄码', [1, 4, 7, 9, 10, 11, 14, 17, 19, 20, 21, 24, 27, 29, 30, 31, 34, 37, 39, 40, 41, 44, 47, 49]],
  ['地机码', [2, 3, 5, 6, 8, 12, 13, 15, 16, 18, 22, 23, 25, 26, 28, 32, 33, 35, 36, 38, 42, 43, 45, 46, 48]],
  ['一白', [3, 5, 6, 8, 10, 13, 14, 15, 17, 18, 19, 20, 22, 24, 28, 30, 44, 45, 47, 48]],
  ['二黑', [2, 4, 5, 9, 10, 11, 13, 17, 18, 19, 20, 25, 26, 27, 29, 32, 33, 40, 44, 45, 48]],
  ['三碧', [2, 4, 5, 6, 10, 12, 13, 14, 15, 18, 19, 20, 21, 24, 25, 29, 35, 38, 41, 44, 46, 48]],
  ['四绿', [2, 3, 4, 5, 6, 8, 10, 12, 13, 18, 19, 20, 22, 23, 25, 26, 33, 34, 35, 38, 39, 41, 43, 44, 45]],
  ['五黄', [2, 3, 6, 7, 10, 11, 18, 20, 24, 31, 33, 35, 39, 40, 41, 42, 43, 44, 49]],
  ['六白', [1, 2, 3, 4, 5, 6, 7, 8, 10, 12, 15, 17, 20, 23, 24, 26, 27, 28, 33, 35, 37, 38, 40]],
  ['七赤', [3, 5, 9, 10, 13, 17, 23, 24, 25, 27, 29, 32, 34, 35, 36, 37, 38, 40, 42, 43, 46]],
  ['八白', [1, 3, 4, 7, 8, 9, 10, 15, 17, 18, 23, 26, 27, 30, 31, 37, 40, 41, 44, 47, 48]],
  ['九紫', [1, 3, 4, 11, 12, 13, 14, 17, 18, 19, 22, 23, 24, 26, 27, 33, 35, 40, 42, 44, 47]],
]

const GENERATED_NUMBER_ATTRIBUTE_GROUPS: ReadonlyMap<string, RowTest> = buildNumberGroups()

function buildNumberGroups(): Map<string, RowTest> {
  const groups = new Map<string, Set<number>>()
  for (const row of BASE_NUMBER_ATTRIBUTES) {
    for (const name of namesOfGroupsWith(row)) groups.set(name, (groups.get(name) ?? new Set()).add(row.number))
  }
  for (const [name, numbers] of LISTED_GROUPS) groups.set(name, new Set(numbers))
  return new Map([...groups].map(([name, numbers]) => [name, isAmong(numbers)]))
}
