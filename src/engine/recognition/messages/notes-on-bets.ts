import { lyingWithin } from '../../clauses/clause-message'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { overlaps } from '../../evidence/scan-text'
import { doubtsIn } from '../../language/doubts'
import { placesIn } from '../../language/late-pattern'
import { orderLeaningOf } from '../../language/order-leaning'
import { masked, matching, type SourceRange } from '../../language/source-text'
import { LAST_NUMBER } from '../../numbers/draw-numbers'
import { selectionSource } from '../../terms/selection-operands'
import { type Word, wordsOf } from './spoken-words'

/** 05（船号）, 08（重点）50, 10 22 34 46（鸡）各12, 平特马50，不是特肖: what only tells more of the bet that it stands behind. */
export function withoutNotes(text: string, tokens: readonly SemanticEvidence[]): string {
  const places = placesIn(text, NOTE)
  const words = places.length > 0 ? wordsOf(text, tokens) : []
  const doubts = places.length > 0 ? doubtsIn(text) : []
  const notes = places.filter((note) => {
    const written = text.slice(note.start, note.end)
    const owned = written.match(/\d\d(?=是)/gu)
    if (owned) return owned.every((bet) => lyingWithin(tokens, 0, note.start).some(({ raw }) => raw === bet))
    const said = lyingWithin(words, note.start, note.end)
    if (said.length > 0 && said.every(({ isStrange }) => isStrange))
      return !/[上前]面|替|为准|.个$/u.test(written) && !overlaps(note, doubts) && orderLeaningOf(`◎，${written}`) <= 0
    const isPriced = OWN_PRICE.test(text.slice(note.end, note.end + LONGEST_PRICE))
    return deniesOther(said, tokens) || (!isPriced && tellsWhoseNumbers(note, written, tokens))
  })
  const order = masked(text, notes)
  const stakes = notes.length > 0 ? (order.match(STAKE_BEHIND_NOTE)?.map(Number) ?? []) : []
  // 08（重点）50 above 22（次重点）30, 05（女儿）20，17（儿子）20: where one number surely has its price, all have.
  const isPriced = stakes.some((stake) => stake > LAST_NUMBER) || new Set(stakes).size < stakes.length
  return isPriced ? order.replace(STAKE_BEHIND_NOTE, (stake) => stake.replace(' ', '买')) : order
}

/** 08是我的，20是我老伴的 below 08 20各10 */
const OWNED = '\\d\\d是(?:[我你他她]|\\p{L}{0,3}[伴婆公妈爸哥姐弟妹嫂儿女友])的'
const NOTE = matching('gu')`
  (?<=[\p{L}\d]\s{0,3})
  (?:
    [（(【](?:[^()（）【】\d\n]|\d[尾头]){1,20}[)）】]
    |[\s，,]
     (?:
       ${OWNED}(?:[，,]${OWNED}){1,9}|不是\p{L}{2,4}
       |(?:[都全就][是买]|凑[个齐成够]{1,2}|(?=\p{L}{1,2}的[四五45]个))(?:\p{L}|\d[尾头个]){1,9}
     )
     (?=[\s，,。；;]|$)
  )
`
/** It has no price: in 05 above 17（生日）100, the 100 may be for both. */
const OPEN_NUMBER = '(?<![^\\s\\d，,、.码港澳] ?|\\d)(?:0\\d|[1-4][1-46-9]|(?<! {2})[1-4][05])号?[\\s，,、.]{1,3}'
const STAKE_BEHIND_NOTE = matching('gmu')`
  (?<=(?:^|[，,、。；;港澳码])\s?(?<!${OPEN_NUMBER})(?:0[1-9]|[1-4]\d)号?)
  [ ]{3,22}(?:[1-9]\d{0,4}[05]|5)(?=[元块米]?\s*(?:$|[，,、。；;]))
`

/** 就买鸡，100 and （鸡）50元 */
const OWN_PRICE = /^(?:[ ，,]{0,2}(?:[买打]|\d+(?! ?[\d.、]))|[ ，,]{1,2}[各每])/u
const LONGEST_PRICE = 10

/** The 3尾 of 03 13 23 33 43（3尾）各10, the 猪 of 08 20 32 44各20，就是猪的那四个, and the 1尾 of 01 11 21 31 41各5，凑个1尾. */
function tellsWhoseNumbers({ start, end }: SourceRange, written: string, tokens: readonly SemanticEvidence[]): boolean {
  const named = lyingWithin(tokens, start, end).filter((token) => token.kind !== '号码' && isSelectionToken(token))
  const numbers = named.flatMap((token) => selectionSource(token)?.expandedValues ?? [])
  const before = lyingWithin(tokens, start - LONGEST_LIST, start).filter(isSelectionToken)
  const listed = before.slice(-numbers.length)
  return (
    numbers.length > 1 &&
    listed.length === numbers.length &&
    listed.every(({ kind, normalized }) => kind === '号码' && numbers.includes(normalized)) &&
    ONLY_NAMES.test(named.reduce((rest, { raw }) => rest.replace(raw, ''), written))
  )
}

const LONGEST_LIST = 200
const ONLY_NAMES =
  /^[\s（(【，,]*(?:[都全就凑][是买部个齐成]?|[属是老])?(?:的?(?:那?[四五45]个)?[号数肖]?码?)[\s)）】]*$/u

/** Of 平特马50，不是特肖 the 特肖 is played nowhere, and 平特 is. */
function deniesOther(said: readonly Word[], tokens: readonly SemanticEvidence[]): boolean {
  const [denial, named, ...others] = said.flatMap((word) => word.tokens)
  if (denial?.kind !== '否定' || !named || !/玩法|彩种/u.test(named.kind) || others.length > 0) return false
  const played = tokens.filter(({ kind, end }) => kind === named.kind && end <= denial.start)
  return played.length > 0 && played.every(({ normalized }) => normalized !== named.normalized)
}
