import { expect, test } from 'vitest'
import { gameplayBoundaries, gameplayConflict } from './gameplay-boundaries'
import { orderOf } from './orders-for-tests'

// Where the order of each further play begins, and what parts it; 〈〉 where nothing does.
test.each([
  ['特码01各10，三中三02 03 04各5', '三中三02 03 04各5〈，〉'],
  ['特码01各10\n02 03 04三中三各5', '三中三各5〈\n〉'],
  ['特码01各10，02，03，04三中三各5', '02，03，04三中三各5〈，，，〉'],
  ['特码01，三中三02 03 04各5', '三中三02 03 04各5〈〉'],
  ['01特码各10，三中三02 03 04各5', '三中三02 03 04各5〈，〉'],
  ['特码。三中三', '三中三〈。〉'],
  ['特码 三中三', '三中三〈〉'],
  ['特码01各10，三中三', '三中三〈〉'],
  // regions
  ['特码01 香港三中三02 03 04各5', '香港三中三02 03 04各5〈香港〉'],
  ['特码01 香港特码02各5', '特码02各5〈〉'],
  // groups that their play closes without a price
  ['特码01各10，鼠牛二连肖', '鼠牛二连肖〈，〉'],
  ['特码01各10，平鼠、牛二连肖', '平鼠、牛二连肖〈，〉'],
  ['特码01各10，鼠牛虎二连肖', '二连肖〈〉'],
  ['鼠牛二连肖，特码01各10', '特码01各10〈，〉'],
  ['特码01各10，平鼠牛二连肖，特码02各10', '平鼠牛二连肖，特码02各10〈，〉 特码02各10〈，〉'],
  ['鼠牛虎二连肖，特码01各10', '特码01各10〈〉'],
  // a price that only the play proves
  ['特码01各10，三中三02 03 04 100', '三中三02 03 04 100〈，〉'],
  // headings
  ['特码\n三中三01 02 03各5', '三中三01 02 03各5〈〉'],
  ['特码 \r 三中三01 02 03各5', '三中三01 02 03各5〈 \r 〉'],
  ['特码：\n三中三01 02 03各5', '三中三01 02 03各5〈：\n〉'],
  ['三中三\n特码01各5', '特码01各5〈\n〉'],
  ['01各5，特码\n三中三01 02 03各5', '三中三01 02 03各5〈\n〉'],
])('%j: %j', (text, expected) => {
  const boundaries = gameplayBoundaries(orderOf(text))
  const told = boundaries.map(({ start, tokens }) => `${text.slice(start)}〈${tokens.map(({ raw }) => raw).join('')}〉`)
  expect(told.join(' ')).toBe(expected)
  expect(gameplayConflict(boundaries)).toBe(expected.includes('〈〉'))
})

test('only a full stop makes a period', () =>
  expect(gameplayBoundaries(orderOf('特码。三中三；\n平码')).map(({ kind }) => kind)).toEqual([
    'gameplay-switch-period',
    'gameplay-switch-strong-boundary',
  ]))
