import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { canBeDrawn } from '../../numbers/draw-numbers'
import { isZodiac } from '../../numbers/zodiac-table'

/** Whether a play takes these selections. What a check raises is a sentence for the user. */
export type SelectionCheck = (play: string, selections: readonly string[]) => void

/** Each mention is a bet, so a number may stand twice. */
export const requireNumbers: SelectionCheck = (_, selections) =>
  refuseUnless(selections.every(normalizeNumber), '选择号码必须是01–49范围内的号码')

export const requireDistinctNumbers: SelectionCheck = (_, selections) => {
  const numbers = selections.map(normalizeNumber)
  refuseUnless(numbers.every(Boolean) && areDistinct(numbers), '选择号码必须是01–49范围内的不重复号码')
}

export const requireDistinctZodiacs: SelectionCheck = (_, selections) =>
  refuseUnless(selections.every(isZodiac) && areDistinct(selections), '生肖选择项必须是十二生肖中的不重复值')

export const requireDistinctTails: SelectionCheck = (_, selections) => {
  const digits = selections.map((tail) => tail.trim())
  refuseUnless(digits.every((digit) => /^\d$/.test(digit)) && areDistinct(digits), '尾数必须是0–9范围内的不重复数字')
}

/** As many as the play takes at once. Of 特串 the refusal says 该玩法. */
export const groupOf =
  (check: SelectionCheck, unit: '号码' | '生肖' | '尾数', name?: '该玩法'): SelectionCheck =>
  (play, selections) => {
    check(play, selections)
    const size = executableCapability(play)?.grouping.fixedGroupSize
    refuseUnless(selections.length === size, `${name ?? play}必须选择${size}个${unit}`)
  }

/** 7 and 07 are 07; nothing when it is no number from 1 to 49. */
export function normalizeNumber(value: string): string | undefined {
  const digits = value.trim()
  const isNumber = /^\d{1,2}$/.test(digits) && canBeDrawn(Number(digits))
  return isNumber ? digits.padStart(2, '0') : undefined
}

const areDistinct = (values: readonly unknown[]): boolean => new Set(values).size === values.length

function refuseUnless(holds: boolean, refusal: string): void {
  if (!holds) throw new Error(refusal)
}
