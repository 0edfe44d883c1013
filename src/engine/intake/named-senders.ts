import { inOneWriting } from '../language/one-writing'
import { anyOf } from '../language/source-text'
import { longestFirst } from '../numbers/surface-order'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import type { SentText } from './remarks-on-orders'

/** 龙哥270，陈17收到: whoever names a sender of the same chat plays no 龙 and no 17. 302小王 may call himself 302. */
export function withSendersNamed<Message extends SentText>(envelopes: readonly Message[]): readonly Message[] {
  const names = new Set(envelopes.map(({ nickname }) => inOneWriting(nickname)).filter(mayBeTakenForBet))
  if (names.size === 0) return envelopes

  const rooms = [...names].flatMap(
    (name) => /^\d{3,4}(?=\p{L})/u.exec(name)?.map((room) => `(?<=[我跟是])${room}(?!\\d)`) ?? [],
  )
  const named = new RegExp([anyOf(longestFirst(names)), ...rooms].join('|'), 'gu')
  return envelopes.map((envelope) => {
    const text = envelope.text.replace(named, (name) => name.replace(SIGN_OR_DIGIT, '某'))
    return text === envelope.text ? envelope : { ...envelope, text }
  })
}

/** 龙哥, 陈17. But 老虎, 兔子 and 38号 are played, whoever goes by that name, and 8888 may be a sum. */
const mayBeTakenForBet = (name: string): boolean =>
  /[\p{L}]/u.test(name.replace(SIGN_OR_DIGIT, '')) && name.search(SIGN_OR_DIGIT) >= 0 && !ONE_SIGN.test(name)

const SIGN_OR_DIGIT = new RegExp(`[\\d${ZODIAC_TEXT}]`, 'gu')
const ONE_SIGN = new RegExp(`^(?:[老小]?[${ZODIAC_TEXT}]+[子仔]?|[0-4]?\\d号)$`, 'u')
