import { expect, test } from 'vitest'
import { told, written } from '../../evidence/tokens-for-tests'
import { clauseMessage } from '../clause-message'
import { messageOf } from '../messages-for-tests'
import { controlTokens, gameplayAtomicPhysicalLineRanges, onlyGameplay } from './message-facts'

// Modifiers stand behind the other controls; one that is both has the place of a control.
test.each([
  [
    '噪声〈再〉{ontology.command.unresolved-business-modifier} 撤销〈不要〉{ontology.command.unresolved-business-modifier} 命令 query〈查〉 否定〈没〉',
    '撤销〈不要〉 命令 query〈查〉 否定〈没〉 噪声〈再〉',
  ],
  ['命令 place-order〈买〉 号码〈01〉', ''],
])('%s', (note, controls) => expect(told(controlTokens(messageOf(note)))).toBe(controls))

test('two plays are not one, not even when they are the same', () => {
  expect(onlyGameplay(messageOf('玩法〈特码〉 号码〈01〉'))?.raw).toBe('特码')
  expect(onlyGameplay(messageOf('玩法〈特码〉 号码〈01〉 玩法〈特码〉'))).toBeUndefined()
})

// Only a play word that begins before a break and ends behind it holds its lines together.
test.each([
  ['', '', ['']],
  ['鼠\r\n牛\r虎\u2028兔', '', ['鼠', '牛', '虎', '兔']],
  ['鼠\n\n牛\n', '', ['鼠', '', '牛', '']],
  ['三中\r\n三 01\n02', '玩法〈三中\r\n三〉', ['三中\r\n三 01', '02']],
  ['\n特码\n01', '玩法〈\n特码\n〉', ['', '特码', '01']],
  ['特码\r\n01', '玩法〈特码\r〉', ['特码', '01']],
  ['10\n元', '金额〈10\n元〉', ['10', '元']],
])('%j', (text, note, lines) => {
  const ranges = gameplayAtomicPhysicalLineRanges(clauseMessage(text, written(note, text), []))
  expect(ranges.map(({ start, end }) => text.slice(start, end))).toEqual(lines)
})
