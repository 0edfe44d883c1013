import { expect, test } from 'vitest'
import { createEvidenceToken } from '../../../evidence/evidence-token'
import type { ClauseMessage } from '../../clause-message'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { closeLines } from './line-closing'
import { scopedLines } from './scoped-lines'

/** The play of every line that closes. */
const playsOf = (message: ClauseMessage): readonly string[] =>
  closeLines(message, scopedLines(message)).map(({ closed }) => (closed ? (closed.gameplay?.raw ?? 'none') : 'open'))

test.each([
  ['特码\n01.02各10\n03各20', ['特码', '特码']],
  ['特码\n香港01各10\n02各5', ['none', 'none']], // a region begins something new
  ['特码01.02各10\n03各20', ['特码', '特码']],
  ['特肖鼠10元\n牛20元', ['特肖', '特肖']],
  ['特码01各15\n特肖鼠各35\n牛各25\n虎兔各5', ['特码', '特肖', '特肖', '特肖']],
  ['二连肖鼠牛10元\n虎兔20元', ['二连肖', '二连肖']],
  ['二连肖鼠牛10元\n虎20元', ['二连肖', '二连肖']], // half a group, not the numbers of the sign
  ['三中三01.02.03每组10\n04.05.06各20', ['三中三', '三中三']], // a whole group below a group
  ['01.02各10\n03各20\n特码\n04各5', ['none', 'none', '特码']],
  ['复三中三\n01.02.03.04各5', ['三中三']],
])('%j: %j', (text, plays) => expect(playsOf(orderOf(text))).toEqual(plays))

const EACH = '介词〈各〉{pricing.per-selection}'
const LINE = `号码〈01〉 ${EACH} 金额〈10〉`

// What may stand between a heading and the lines that it governs.
test.each([
  [`玩法〈特码〉 噪声〈\n\n〉 ${LINE}`, '特码'],
  [`玩法〈特码〉 噪声〈：〉{ontology.boundary.colon} 噪声〈\n\n〉 ${LINE}`, '特码'],
  [`彩种〈香港〉 玩法〈特码〉 噪声〈\n\n〉 ${LINE}`, '特码'],
  [`噪声〈【〉 玩法〈特码〉 噪声〈】〉 噪声〈\n\n〉 ${LINE}`, '特码'],
  [`玩法〈平〉{ontology.gameplay.compact-ping-local-price-relation} 噪声〈\n〉 ${LINE}`, 'none'],
  [`玩法〈包红波〉 噪声〈\n〉 ${LINE}`, 'none'],
  [`玩法〈特码〉 噪声〈\n〉 噪声〈包〉 属性〈大数〉 ${EACH} 金额〈100〉`, 'none'], // a play in two words
])('%j: %s', (note, play) => {
  const message = messageOf(note)
  const coverage = { classification: 'approved-annotation', reason: 'approved-annotation-surface' } as const
  const tokens = message.tokens.map((token) => createEvidenceToken({ ...token, coverage }))
  expect(playsOf({ ...message, tokens })).toEqual([play])
})
