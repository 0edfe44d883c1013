import { isZodiac } from '../numbers/zodiac-table'
import { type GameplayCatalogEntry, getGameplayCatalogEntry } from './gameplay-catalog'

interface GameplaySelectionValidation {
  readonly valid: boolean
  readonly normalizedSelections: readonly string[]
  readonly errors: readonly string[]
}

/** Whether a play takes these selections, and how they are written properly. */
export function validateGameplaySelections(
  betType: string,
  selections: readonly string[],
): GameplaySelectionValidation {
  const entry = getGameplayCatalogEntry(betType)
  if (!entry) return refused(selections, '玩法不在当前词典中')
  if (entry.status === 'ignored') return refused(selections, '该玩法已按用户要求忽略')

  switch (entry.selectionKind) {
    case 'six-unique-zodiacs':
      return sixZodiacs(selections)
    case 'two-unique-numbers':
    case 'number-set':
    case 'exact-number-set':
    case 'not-in-numbers':
      return numbers(entry, selections)
    case 'tail-set':
    case 'linked-tails':
      return tails(entry, selections)
    case 'special-property':
      return { valid: true, normalizedSelections: [], errors: [] }
    case 'pending':
    case 'same-as-base':
      return refused(selections, '该玩法的选择结构仍待确认')
    default:
      return entry.selectionKind satisfies never
  }
}

function sixZodiacs(selections: readonly string[]): GameplaySelectionValidation {
  const zodiacs = selections.map((selection) => selection.trim())
  return checked(zodiacs, [
    [zodiacs.length === 6, '六肖中特必须选择6个生肖'],
    [areDistinct(zodiacs), '六肖中特生肖不得重复'],
    [zodiacs.every(isZodiac), '六肖中特选择项必须是生肖'],
  ])
}

function numbers(entry: GameplayCatalogEntry, selections: readonly string[]): GameplaySelectionValidation {
  const { normalized, invalid } = normalizedNumbers(selections)
  return checked(normalized, [
    numberCountCheck(entry, normalized.length),
    [invalid.length === 0, '号码必须在01–49范围内'],
    [areDistinct(normalized), '号码不得重复'],
  ])
}

function numberCountCheck({ name, selectionKind, expectedSelectionCount }: GameplayCatalogEntry, count: number): Check {
  if (selectionKind === 'two-unique-numbers') return [count === 2, '该玩法必须选择2个号码']
  if (selectionKind === 'number-set') return [count > 0, '该玩法至少需要1个号码']
  return [count === expectedSelectionCount, `${name}必须选择${expectedSelectionCount}个号码`]
}

function tails(entry: GameplayCatalogEntry, selections: readonly string[]): GameplaySelectionValidation {
  // 平尾 takes any number of them.
  const { name, expectedSelectionCount = selections.length } = entry
  const digits = selections.map((selection) => selection.trim())
  return checked(digits, [
    [digits.length > 0, '至少需要1个尾数'],
    [digits.every((digit) => /^\d$/.test(digit)), '尾数必须是0–9'],
    [areDistinct(digits), '尾数不得重复'],
    [digits.length === expectedSelectionCount, `${name}必须选择${expectedSelectionCount}个尾数`],
  ])
}

/** Number codes in ascending order, 7 as 07, and those among them that are no number from 01 to 49. */
function normalizedNumbers(selections: readonly string[]): { normalized: string[]; invalid: string[] } {
  const normalized = selections
    .map((selection) => selection.trim())
    .map((number) => (/^\d$/.test(number) ? `0${number}` : number))
    .sort()
  return { normalized, invalid: normalized.filter((number) => !/^(?:0[1-9]|[1-4]\d)$/.test(number)) }
}

const areDistinct = (selections: readonly string[]): boolean => new Set(selections).size === selections.length

/** What must hold, and what is said where it does not. */
type Check = readonly [holds: boolean, error: string]

function checked(normalizedSelections: readonly string[], checks: readonly Check[]): GameplaySelectionValidation {
  const errors = checks.filter(([holds]) => !holds).map(([, error]) => error)
  return { valid: errors.length === 0, normalizedSelections, errors }
}

const refused = (selections: readonly string[], error: string): GameplaySelectionValidation => ({
  valid: false,
  normalizedSelections: [...selections],
  errors: [error],
})
