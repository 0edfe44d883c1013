// Not built yet.

/** An order against a draw. What an evaluator raises is a sentence for the user. */

export type Draw = readonly (string | number)[]

/** "regular" leaves the special number out. */
export type DrawScope = 'regular' | 'all'

/** 特码. */
export function evaluateTeMa(selection: string, draw: Draw): Win<{ selection: string; specialNumber: string }> {
  return { win: false, selection, specialNumber: '' }
}

/** 平码. */
export function evaluatePingMa(
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'regular',
): Win<{ matched: readonly string[]; pingMaNumbers: readonly string[]; specialNumber: string }> {
  return { win: false, matched: [], pingMaNumbers: [], specialNumber: '' }
}

/** 正码特. */
export function evaluateZhengMaTe(
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ matched: readonly string[]; drawNumbers: readonly string[] }> {
  return { win: false, matched: [], drawNumbers: [] }
}

/** 特串. */
export function evaluateTeChuan(
  selections: readonly string[],
  draw: Draw,
): Win<{
  selections: readonly string[]
  specialMatches: readonly string[]
  pingMaMatches: readonly string[]
  specialNumber: string
  pingMaNumbers: readonly string[]
}> {
  return { win: false, selections, specialMatches: [], pingMaMatches: [], specialNumber: '', pingMaNumbers: [] }
}

/** 平特. */
export function evaluatePingTeZodiacs(
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ matched: readonly string[]; drawZodiacs: readonly string[] }> {
  return { win: false, matched: [], drawZodiacs: [] }
}

/** 特肖. */
export function evaluateSpecialZodiacs(
  selections: readonly string[],
  draw: Draw,
): Win<{ matched: readonly string[]; specialZodiac: string; specialNumber: string }> {
  return { win: false, matched: [], specialZodiac: '', specialNumber: '' }
}

/** 六肖中特. */
export function evaluateSixZodiacSpecial(
  selections: readonly string[],
  draw: Draw,
): Win<{ zodiacs: readonly string[]; specialZodiac: string; specialNumber: string }> {
  return { win: false, zodiacs: selections, specialZodiac: '', specialNumber: '' }
}

/** 二连肖 to 五连肖. */
export function evaluateLinkedZodiacs(
  betType: string,
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ zodiacs: readonly string[]; missing: readonly string[] }> {
  return { win: false, zodiacs: selections, missing: [] }
}

/** 波色, 包红波. */
export function evaluateWaveColor(color: string, draw: Draw): Win<{ actual: string; specialNumber: string }> {
  return { win: false, actual: '', specialNumber: '' }
}

/** 包红单. */
export function evaluateHalfWave(
  betType: string,
  draw: Draw,
): Win<{ actualColor: string; actualAttribute: string; specialNumber: string }> {
  return { win: false, actualColor: '', actualAttribute: '', specialNumber: '' }
}

/** 二中二, 三中三, 三中二. */
export function evaluatePingMaCombination(
  betType: string,
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'regular',
): Win<{ outcome: '全中' | '中二' | '中奖' | '未中奖'; matched: readonly string[] }> {
  return { win: false, outcome: '未中奖', matched: [] }
}

/** 平尾. */
export function evaluateTail(
  tail: string,
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ tail: string; matched: readonly string[] }> {
  return { win: false, tail, matched: [] }
}

/** 连尾. */
export function evaluateLinkedTails(
  betType: string,
  tails: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ tails: readonly string[]; missing: readonly string[] }> {
  return { win: false, tails, missing: [] }
}

/** 五不中 to 十二不中. */
export function evaluateNotIn(
  betType: string,
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ hits: readonly string[] }> {
  return { win: false, hits: [] }
}

type Win<Details> = Readonly<{ win: boolean } & Details>
