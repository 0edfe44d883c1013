import { expect, test } from 'vitest'
import { toldWithKnowledge, written } from '../tokens-for-tests'
import { resolveLinkedZodiacFamilyRunRoles } from './bare-linked-orders'

const TITLE = '噪声〈连肖〉{ontology.gameplay.linked}'

/** The plays that are inferred and the stakes that numbers become. */
function plays(message: string, note: string): string {
  const tokens = resolveLinkedZodiacFamilyRunRoles(written(note, message), message)
  const title = tokens.find(({ raw }) => raw === '连肖')
  expect(title?.normalized).toBe('linked-zodiac-family-title')
  return tokens
    .filter(({ kind }) => kind === '玩法' || kind === '金额')
    .map(({ normalized }) => normalized)
    .join(' ')
}

test.each([
  [
    '连肖\n鼠牛10\n虎、兔 龙 05',
    `${TITLE} 生肖〈鼠〉 生肖〈牛〉 号码〈10〉 生肖〈虎〉 生肖〈兔〉 生肖〈龙〉 号码〈05〉`,
    '二连肖 10 三连肖 5',
  ],
  ['鼠牛10\n连肖 虎兔20', `生肖〈鼠〉 生肖〈牛〉 号码〈10〉 ${TITLE} 生肖〈虎〉 生肖〈兔〉 号码〈20〉`, '二连肖 20'],
  [
    '连肖\n鼠牛10\r\n \t\r\n虎兔20',
    `${TITLE} 生肖〈鼠〉 生肖〈牛〉 号码〈10〉 生肖〈虎〉 生肖〈兔〉 号码〈20〉`,
    '二连肖 10',
  ],
  ['连肖\n　\n虎兔20', `${TITLE} 生肖〈虎〉 生肖〈兔〉 号码〈20〉`, '二连肖 20'], // a wide space is text
  ['连肖\n鼠10', `${TITLE} 生肖〈鼠〉 号码〈10〉`, ''],
  ['连肖\n鼠鼠10', `${TITLE} 生肖〈鼠〉 生肖〈鼠〉 号码〈10〉`, ''],
  ['连肖\n鼠牛虎兔龙蛇10', `${TITLE} 生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉 号码〈10〉`, ''],
  ['连肖\n鼠牛10 20', `${TITLE} 生肖〈鼠〉 生肖〈牛〉 号码〈10〉 号码〈20〉`, ''],
  ['连肖\n鼠10牛', `${TITLE} 生肖〈鼠〉 号码〈10〉 生肖〈牛〉`, ''],
  ['连肖\n鼠牛买10', `${TITLE} 生肖〈鼠〉 生肖〈牛〉 号码〈10〉`, ''],
  ['连肖\n鼠牛0', `${TITLE} 生肖〈鼠〉 生肖〈牛〉 号码〈0〉`, ''],
])('%j', (message, note, expected) => expect(plays(message, note)).toBe(expected))

test('the inferred play stands without text before its first sign', () => {
  const message = '连肖\n鼠牛10'
  const tokens = resolveLinkedZodiacFamilyRunRoles(
    written(`${TITLE} 生肖〈鼠〉 生肖〈牛〉 号码〈10〉`, message),
    message,
  )
  expect(toldWithKnowledge(tokens.slice(1))).toBe(
    '玩法 二连肖〈〉{ontology.gameplay.linked-zodiac-family-run gameplay-catalog:二连肖} 生肖〈鼠〉 生肖〈牛〉 ' +
      '金额〈10〉{ontology.amount.linked-zodiac-family-run}',
  )
  expect(tokens[1]).toMatchObject({ id: 'evidence-inferred-linked-family-evidence-2', line: 2, start: 3, end: 3 })
})
