import { describe, expect, test } from 'vitest'
import {
  hasDecorativeWechatNicknameIdentity,
  isContextOnlyStandaloneNicknameHead,
  isInlineWechatNicknameCandidate,
  isStandaloneNicknameMessageEvidenceCandidate,
  isStandaloneWechatNicknameHeader,
  isWechatNicknameCandidate,
  standaloneWechatNicknameSurface,
} from './sender-names'

test.each([
  [' 张三 ： ', '张三'],
  ['a:b:', 'a:b'],
  ['12:30:', '12:30'],
  ['1月5日 9:30:', undefined], // a time
  ['１月５日 ９：３０：', undefined],
  ['听好了：', undefined],
  ['张三', undefined],
  ['张三: 好', undefined],
  [' ：', undefined],
  [`${'名'.repeat(128)}:`, '名'.repeat(128)],
  [`${'名'.repeat(129)}:`, undefined],
])('the name on the line %s', (line, name) => expect(standaloneWechatNicknameSurface(line)).toBe(name))

// With its message behind it, and alone on its line.
describe('may be a name', () => {
  test.each([
    ['张三', true, true],
    ['马总', true, true],
    ['😀', true, true],
    ['^_^', true, true],
    ['𠮷'.repeat(24), true, true],
    ['名'.repeat(25), false, true],
    ['名'.repeat(129), false, false],
    ['...', false, true],
    ['8888', false, true],
    ['138****5678', false, true],
    ['01 02', false, false],
    ['05/06.', false, false],
    ['下午3:20', true, false],
    ['\u200B\u3000\u2060', false, false],
    ['张\u0007三', false, false],
    ['特码', false, false],
    ['新澳平特', false, false],
    ['鼠牛', false, false],
    ['特码01', false, false],
    ['张三:特码', false, false],
    ['取消', false, false], // 取消：01各10 takes an order back
    ['三全中', false, false], // a play, if none that is registered
    ['三不中', false, false],
    ['过三关', false, false],
    ['明天买', false, false],
    ['明天的', false, false],
    ['更正', false, false],
    ['港澳各', false, false],
    ['今晚帮我', false, false],
    ['张三：鼠10，老板', false, false],
    ['补单', false, false],
    ['还有三中三', false, false],
    ['鼠拖', false, false],
    ['第一单', false, false],
    ['老板，今晚香港的', false, false],
    ['老澳六合彩', false, false],
    ['香港数', false, false],
    ['老彩', false, false],
    ['香港专区', false, false],
    ['①香港', false, false],
    ['三家', false, false],
    ['包', false, false],
    ['+', false, false],
    ['6月5日 香港', false, false],
    ['6月5日', false, false],
    ['再来港', false, false],
    ['我要', false, false],
    ['你好，08号', false, false],
    ['05=10，17号', false, false],
    ['老板你好 05 17', false, false],
    ['张三：辛苦了，二连尾', false, false],
    ['张三：34:30', true, false],
    ['5号楼王姐', true, true],
    ['香港阿强', true, true],
    ['小加', true, true],
    ['小平', true, true],
    ['小搏', true, true],
    ['张三:特码01', true, false],
    // Whoever took these for names would lose an order, or its region
    ['平3尾各10', false, false],
    ['平3尾10。二连肖', false, false],
    ['平特鸡50 另外', false, false],
    ['阿明 鸡100', false, false],
    ['12-10、老澳', false, false],
    ['12-10老澳', false, false],
    ['香港第2场', false, false],
    ['香港166', false, false],
    ['香港那期', false, false],
    ['二中二小王的', false, false],
    ['10块', false, false],
    ['张三：红波', false, true], // an attribute may be part of a name
  ])('%s: %s, %s', (value, withMessage, alone) => {
    expect(isWechatNicknameCandidate(value)).toBe(withMessage)
    expect(isStandaloneNicknameMessageEvidenceCandidate(value)).toBe(alone)
  })

  test.each([
    ['8888', '20', false],
    ['8888', '二十元', false],
    ['8888', '12：30', false],
    ['８８', '10号20元', true],
    ['8'.repeat(25), '10号20元', false],
    ['张三', '20', true],
    ['我报一下', '10号20元', false],
  ])('%s before %s: %s', (value, body, expected) => expect(isInlineWechatNicknameCandidate(value, body)).toBe(expected))
})

test('signs make a name only when two of them differ and one is no mere mark', () => {
  expect(['^_^', '~~', '...', '.!', '+-', '(=)'].filter(hasDecorativeWechatNicknameIdentity)).toEqual([
    '^_^',
    '+-',
    '(=)',
  ])
})

test('a name, decoration or the owner himself adds nothing to a message; a number does', () => {
  const isContextOnly = (value: string) => isContextOnlyStandaloneNicknameHead(value, '88')
  expect(['李四', '...', '88', '23', '特码'].map(isContextOnly)).toEqual([true, true, true, false, false])
})

test('only a strict name may head a message that is read again', () => {
  expect(['张三:', '8888:', '特码:', '张三'].map(isStandaloneWechatNicknameHeader)).toEqual([true, false, false, false])
})
