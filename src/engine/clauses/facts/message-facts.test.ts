import { expect, test } from 'vitest'
import { told } from '../../evidence/tokens-for-tests'
import { messageOf } from '../messages-for-tests'
import { controlTokens, onlyGameplay } from './message-facts'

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
