/*
 * Finds a play by its exact name and judges the written selections by the kind that the play
 * takes. Each kind lists its conditions with their messages, and a shared helper keeps the
 * messages of those that fail, so several errors can be told at once. An unknown play gets one
 * message, and its selections are not looked at.
 */
import { isZodiac } from '../numbers/zodiac-table'
import { type GameplayCatalogEntry, getGameplayCatalogEntry } from './gameplay-catalog'

/** Why a play does not take these selections; nothing where it does. */
export function validateGameplaySelections(betType: string, selections: readonly string[]): readonly string[] {
  const entry = getGameplayCatalogEntry(betType)
  if (!entry) return ['玩法不在当前词典中']
  if (entry.status === 'ignored') return ['该玩法已按用户要求忽略']

  const written = selections.map((selection) => selection.trim())
  switch (entry.selectionKind) {
    case 'six-unique-zodiacs':
      return failing([
        [written.length === 6, '六肖中特必须选择6个生肖'],
        [areDistinct(written), '六肖中特生肖不得重复'],
        [written.every(isZodiac), '六肖中特选择项必须是生肖'],
      ])
    case 'two-unique-numbers':
    case 'number-set':
    case 'exact-number-set':
    case 'not-in-numbers':
      // An empty list passes the range and the duplicate check, so the count check alone reports
      // it.
      return failing([
        numberCountCheck(entry, written.length),
        [written.every((number) => /^(?:0?[1-9]|[1-4]\d)$/.test(number)), '号码必须在01–49范围内'],
        [areDistinct(written.map((number) => number.padStart(2, '0'))), '号码不得重复'],
      ])
    case 'tail-set':
    case 'linked-tails': {
      // 平尾 takes any number of them.
      const { name, expectedSelectionCount = written.length } = entry
      // Where no count is expected, the last check compares the length with itself and holds.
      return failing([
        [written.length > 0, '至少需要1个尾数'],
        [written.every((digit) => /^\d$/.test(digit)), '尾数必须是0–9'],
        [areDistinct(written), '尾数不得重复'],
        [written.length === expectedSelectionCount, `${name}必须选择${expectedSelectionCount}个尾数`],
      ])
    }
    case 'special-property':
      return []
    case 'pending':
    case 'same-as-base':
      return ['该玩法的选择结构仍待确认']
    default:
      return entry.selectionKind satisfies never
  }
}

/** What must hold, and what is said where it does not. */
type Check = readonly [holds: boolean, error: string]

const failing = (checks: readonly Check[]): readonly string[] =>
  checks.filter(([holds]) => !holds).map(([, error]) => error)

function numberCountCheck({ name, selectionKind, expectedSelectionCount }: GameplayCatalogEntry, count: number): Check {
  if (selectionKind === 'two-unique-numbers') return [count === 2, '该玩法必须选择2个号码']
  if (selectionKind === 'number-set') return [count > 0, '该玩法至少需要1个号码']
  // The message uses the name from the catalog, so 5不中 with four numbers is answered with
  // 五不中必须选择5个号码.
  return [count === expectedSelectionCount, `${name}必须选择${expectedSelectionCount}个号码`]
}

/**
 * Compares the texts as they stand, so callers must first bring different spellings of one value
 * to one form.
 */
const areDistinct = (selections: readonly string[]): boolean => new Set(selections).size === selections.length
