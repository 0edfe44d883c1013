import { expect, test } from 'vitest'
import { textOf, written } from '../../../evidence/tokens-for-tests'
import type { ClauseMessage } from '../../clause-message'
import { closedClause, messageOf, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { independentLineBlocks } from './priced-line-cuts'
import { type BuiltLine, buildLine, isolateUnownedPriceBeforeHeading } from './priced-line-models'
import { signalsOf } from './priced-line-signals'

const NESTED = nestedBuilds(closedClause)

/** Each line as a message of its own, read by the inner builder; every answer is one closed clause. */
function builtLines(message: ClauseMessage): readonly BuiltLine[] {
  const layout = independentLineBlocks(message)
  const scene = { layout, signals: signalsOf(layout), build: NESTED }
  const built: BuiltLine[] = []
  for (const line of layout.businessLines) built.push(buildLine(scene, line, built.at(-1)))
  return built
}

const playsAbove = (message: ClauseMessage): string =>
  builtLines(message)
    .map(({ localisedGameplay }) => localisedGameplay?.raw ?? '-')
    .join(' ')

// A line without a play is read under the one above where it goes on with it.
test.each([
  ['二连肖\n鼠牛各10\n虎兔各20', '二连肖 二连肖'],
  ['二连肖\n鼠牛各10\n01各20', '二连肖 -'],
  ['特码\n01各10\n02各20', '- -'],
  ['三中三\n05.11各5\n马各10', '三中三 -'], // the first price below a title is its price, with too few numbers too
  ['三中三复式\n05.11.17.23各5\n06.12.18.24各5\n马各10', '三中三 三中三 -'],
  ['特码\n01各10\n三中三02.03.04各20', '- -'],
  ['二连肖\n鼠牛各10\n三中三01.02.03各10\n04.05.06各20', '二连肖 - 三中三'],

  ['三中三01.02.03每组10，04.05.06每组20', '- 三中三'],
  ['三中三01.02.03每组10\n04.05.06 20元', '- 三中三'],
  // Just one more group is read so whatever parts it from the one above.
  ['三中三01.02.03各10，04.05.06各20', '- 三中三'],
  ['三中三01.02.03各10；04.05.06各20', '- 三中三'],
  ['三中三01.02.03每组10。\n04.05.06 20元', '- 三中三'],
  ['特肖鼠各10\n\n牛各20', '- -'], // a blank line ends it
  ['特肖鼠各10，牛一个号20', '- -'],
  ['三中三01.02.03各10，04.05各20', '- -'],
  ['三中三01.02.03各10，04.05.06一个号20', '- -'],
  ['三中三01.02.03各10，老澳04.05.06各20', '- -'],
  ['01.02.03各10三中三\n04.05.06各20', '- -'], // the play closed what stands before it
  ['三中三01.02.03每组10甲：\n04.05.06每组20', '- -'], // under a title that nobody knows
  ['特码01各10\n04.05.06每组20', '- -'],
  ['三中三01.02.03每组10\n04.05.06/07.08.09', '- 三中三'], // groups that wait for their price
  ['三中三01.02.03每组10，04.05.06/07.08.09', '- 三中三'],
  ['三中三01.02.03每组10，老澳04.05.06/07.08.09', '- -'],
  ['三中三01.02.03每组10，04.05.06.07.08.09', '- -'],
  ['01.02.03三中三一个号10\n04.05.06 20元', '- -'], // the play above is in conflict itself
])('%j', (text, plays) => expect(playsAbove(orderOf(text))).toBe(plays))

test('复式 above the lines holds for those that count combinations', () => {
  const { local, model, localisedGameplay } =
    builtLines(
      messageOf(
        '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 噪声〈\n〉 号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 ' +
          '金额〈10〉 期数 4〈共4组〉{ontology.declaration.generated-combination-count} 噪声〈\n〉 号码〈05〉 金额〈10〉',
      ),
    )[0] ?? {}
  expect(localisedGameplay?.raw).toBe('三中三')
  expect(local?.sourceText).toBe('0102030410共4组')
  // Both were lent, without a place in the line.
  expect(model?.clauses[0]?.evidenceTokenIds.slice(0, 3)).toEqual(['evidence-2', 'evidence-1', 'evidence-4'])
})

test.each([
  ['01各10\n02各10', 'closed closed'],
  ['01各10\n50各10', 'closed number'],
  ['特码01各10\n特码50各10', 'closed closed'], // the play will judge it
  ['01各10\n02.03每组10', 'closed group'],
  ['三中三01.02.03每组10\n04.05.06每组10', 'closed closed'],
  ['01各10\n02各10 20元', 'closed open'], // the builder left an amount alone
])('%j', (text, states) => {
  const stateOf = (built: BuiltLine): string => {
    if (built.locallyClosed) return 'closed'
    if (built.invalidDefaultNumberSibling) return 'number'
    return built.unsupportedGroupPricingWithoutGameplay ? 'group' : 'open'
  }
  expect(builtLines(orderOf(text)).map(stateOf).join(' ')).toBe(states)
})

// A price that belongs to nothing is parted from the order behind it.
test.each([
  ['金额〈10〉 单位〈元〉 噪声〈 〉 玩法〈特码〉 号码〈01〉', '10元  | 特码01'],
  ['金额〈10〉 介词〈各〉{pricing.per-selection} 玩法〈特码〉 号码〈01〉', undefined],
  ['号码〈01〉 金额〈10〉 玩法〈特码〉 号码〈01〉', undefined],
  ['单位〈元〉 玩法〈特码〉 号码〈01〉', undefined],
  ['金额〈10〉 噪声〈复式〉{grouping.system-combination} 玩法〈三中三〉 号码〈01〉', undefined],
  ['金额〈10〉 号码〈01〉', undefined],
])('%s', (note, parts) => {
  const message = messageOf(note)
  const line = { range: { start: 0, end: textOf(written(note)).length }, tokens: message.tokens }
  const isolated = isolateUnownedPriceBeforeHeading(message, line)
  expect(isolated?.map(({ range }) => message.sourceText.slice(range.start, range.end)).join(' | ')).toBe(parts)
})
