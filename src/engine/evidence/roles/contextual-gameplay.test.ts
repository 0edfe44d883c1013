import { expect, test } from 'vitest'
import { toldWithKnowledge, written } from '../tokens-for-tests'
import { demoteLinkedZodiacHeadingPrefix } from './contextual-gameplay'

const HEADING = '噪声 linked-zodiac-heading-prefix'
const PING = '玩法 平特一肖〈平特〉{gameplay.ping-te-zodiac}'

test.each([
  [
    `${PING} 生肖〈鼠〉 噪声〈,〉 生肖〈牛〉 玩法〈二连肖〉`,
    `${HEADING}〈平特〉{ontology.gameplay.linked-zodiac-heading-prefix}`,
  ],
  [
    `噪声〈平〉{ontology.boundary.weak} 生肖〈鼠〉 噪声〈复式〉{grouping.system-combination} 玩法〈二连肖〉`,
    `${HEADING}〈平〉{ontology.boundary.weak ontology.gameplay.linked-zodiac-heading-prefix}`,
  ],
  [`${PING} 号码〈01〉 玩法〈二连肖〉`, PING],
  [`${PING} 生肖〈鼠〉 噪声〈；〉 玩法〈二连肖〉`, PING], // two orders
  [`${PING} 生肖〈鼠〉 噪声〈\n〉 玩法〈二连肖〉 生肖〈牛〉`, PING],
  [`${PING} 生肖〈鼠〉 噪声〈和〉 玩法〈二连肖〉`, PING],
  [`${PING} 生肖〈鼠〉 玩法〈特码〉`, PING],
  [`${PING} 生肖〈鼠〉`, PING],
  ...(['ontology.gameplay.compact-ping-unresolved-price', 'structure.compact-ping-zodiac.context-closed'] as const).map(
    (id) => [`玩法〈平〉{${id}} 生肖〈鼠〉 玩法〈二连肖〉`, `玩法〈平〉{${id}}`],
  ),
])('a word before a linked play: %s', (note, expected) =>
  expect(toldWithKnowledge(demoteLinkedZodiacHeadingPrefix(written(note)).slice(0, 1))).toBe(expected),
)
