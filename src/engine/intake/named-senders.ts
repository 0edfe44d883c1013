import { inOneWriting } from '../language/one-writing'
import { anyOf, matching } from '../language/source-text'
import { HAN_NUMERALS } from '../numbers/han-numerals'
import { longestFirst } from '../numbers/surface-order'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import type { SentText } from './remarks-on-orders'

/** 龙哥270，陈17收到: whoever names a sender of the same chat plays no 龙 and no 17. 302小王 may call himself 302. */
export function withSendersNamed<Message extends SentText>(envelopes: readonly Message[]): readonly Message[] {
  const senders = envelopes.map(({ nickname }) => inOneWriting(nickname))
  const names = new Set(senders.filter(mayBeTakenForBet))
  const called = new Set(senders.flatMap((name) => NAMED_BY_SIGN.exec(name) ?? []))
  if (names.size + called.size === 0) return envelopes

  const rooms = [...names].flatMap(
    (name) => /^\d{3,4}(?=\p{L})/u.exec(name)?.map((room) => `(?<=[我跟是])${room}(?!\\d)`) ?? [],
  )
  const calls = `(?<![^\\s，,])${anyOf(called)}${BEFORE_ORDER}`
  const named = new RegExp([anyOf(longestFirst(names)), ...rooms, calls].join('|'), 'gu')
  return envelopes.map((envelope) => {
    const text = envelope.text.replace(named, (name) => name.replace(PART_OF_BET, '某'))
    return text === envelope.text ? envelope : { ...envelope, text }
  })
}

/** 龙哥, 陈17, 小七. But 老虎, 兔子, 38号 and 十三 are played, whoever goes by that name, and 8888 may be a sum. */
const mayBeTakenForBet = (name: string): boolean => name.search(PART_OF_BET) >= 0 && !BET.test(name)

/** 小马，平特虎100 calls 接单小马. But 小马 50 and 小马，虎各50 play the sign. */
const NAMED_BY_SIGN = new RegExp(`[阿小老][${ZODIAC_TEXT}]$`, 'u')
const BEFORE_ORDER = `(?=[，,！!\\s]+(?:(?![各每和跟与及小老${ZODIAC_TEXT}])\\p{L}|\\d\\d[\\s.、，,各]))`

const PART_OF_BET = new RegExp(`[\\d${ZODIAC_TEXT}${HAN_NUMERALS}红蓝绿金双]`, 'gu')
const BET = matching('u')`
  ^(?:.|小[红蓝绿双]|[老小]?[${ZODIAC_TEXT}]+[子仔]?|[0-4]?\d号|(?:\P{L}|[${ZODIAC_TEXT}])+|[${HAN_NUMERALS}]+)$
`
