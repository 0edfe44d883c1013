import { expect, test } from 'vitest'
import { createEvidenceToken, isSelectionToken } from '../../../evidence/evidence-token'
import { type ClauseMessage, withTokens } from '../../clause-message'
import { messageOf, nestedBuilds } from '../../messages-for-tests'
import { genericClauseSegmentation } from '../../segmentation/generic-segmentation'
import { orderOf } from '../../segmentation/orders-for-tests'
import { closedPrefixCut } from './closed-prefix-cut'

/** The message with "|" where it is cut first, or "+" where the rest goes on with the play before it. */
function firstCut(message: ClauseMessage): string | undefined {
  const { sourceText, tokens } = message
  for (const first of tokens.filter((token) => token.kind === '玩法' || isSelectionToken(token))) {
    const found = closedPrefixCut(message, nestedBuilds(genericClauseSegmentation), first)
    if (found === 'never') return undefined
    if (found === 'later') continue
    return `${sourceText.slice(0, found.start)}${found.inheritsGameplay ? '+' : '|'}${sourceText.slice(found.start)}`
  }
  return undefined
}

test.each([
  ['特码01各10，三中三02.03.04每组20', '特码01各10，|三中三02.03.04每组20'],
  ['特码01各10三中三02.03.04每组20', undefined], // nothing parts them
  ['特码01各10\n\n三中三02.03.04每组20', undefined],
  ['特码01各10，老澳三中三02.03.04每组20', undefined],
  ['三中三02.03.04 20，特码01各10', undefined], // a bare number that can be drawn is no amount
  ['特肖鼠 20，特码01各10', '特肖鼠 20，|特码01各10'], // but it is one behind a zodiac

  // Without a play, a price word must show that the order is complete. What follows may have no play either.
  ['01各10，02', '01各10，|02'],
  ['01 10元，02', undefined],
  ['01各10，02 02', undefined],
  ['01各10，三中三02.03.04每组20', undefined],

  // Groups go on under their play, which knows how many belong together.
  ['三中三01.02.03每组10，04.05.06', '三中三01.02.03每组10，+04.05.06'],
  ['三中三01.02.03每组10 04.05.06', undefined],
  ['三中三01.02.03每组10，04.05.06每组20', undefined],
  ['三中三01.02.03各10，04.05.06各20，07各30', undefined],
  ['三中三01.02.03各10，04各20，05.06.07各30', undefined],
  ['三中三01.02.03各10，04各20，05各30', '三中三01.02.03各10，|04各20，05各30'],
  ['三中三01.02.03每组10，04.05.06.07每组20', '三中三01.02.03每组10，|04.05.06.07每组20'],
  ['二连肖鼠牛每组10，虎', undefined],
  ['二连肖鼠牛每组10，01', '二连肖鼠牛每组10，|01'],
  ['二连肖鼠牛每组10，51', undefined],

  // Lists of one play with their prices belong together.
  ['特码01各10，02各20，03各30', undefined],
  ['特码01各10，02', undefined],
])('%j', (text, expected) => expect(firstCut(orderOf(text))).toBe(expected))

test('the number of the next group parts it from the priced one', () => {
  const ordinal = (text: string): string =>
    `噪声〈${text}〉{ontology.annotation.fixed-group-list-ordinal.context-closed}`
  const price = (amount: number): string => `介词〈每组〉{ontology.pricing.per-source-group} 金额〈${amount}〉`
  const message = messageOf(
    `玩法〈二连肖〉 ${ordinal('①')} 生肖〈鼠〉 生肖〈牛〉 ${price(10)} ${ordinal('②')} 生肖〈虎〉 生肖〈兔〉 ${price(20)}`,
  )
  const coverage = { classification: 'approved-annotation', reason: 'a test' } as const
  const tokens = message.tokens.map((token) => createEvidenceToken({ ...token, coverage }))
  expect(firstCut(withTokens(message, tokens))).toBe('二连肖①鼠牛每组10②+虎兔每组20')
})
