import { expect, test } from 'vitest'
import type { WorkspaceState } from '../records/workspace-records'
import { booksForTests, declarantForTests } from '../workspace/books-for-tests'
import { addDeclarant, ensureDeclarant, registeredSenderKeys, renameDeclarant } from './declarants'

const person = (name: string, ...nicknames: string[]) => declarantForTests(name, { id: name, nicknames })

/** 老甲 was 甲 before he was renamed, and accepted 乙. 丙 lost his nickname, but is still shown. */
const workspace = booksForTests([], { declarants: [person('老甲', '甲', '乙'), person('丙'), person('丁', '丁')] })

const lookupOf = ({ declarants }: WorkspaceState) => ({
  byNickname: new Map(declarants.flatMap((declarant) => declarant.nicknames.map((name) => [name, declarant] as const))),
  names: new Set(declarants.map(({ name }) => name)),
})

test.each([
  [' 乙 ', '老甲', 3],
  ['戊', '戊', 4],
  ['constructor', 'constructor', 4],
  ['  ', '未注明', 4],
  [undefined, '未注明', 4],
  ['丙', undefined, undefined], // he is shown by it, but never wrote under it
])('orders of %j are booked for %s', (nickname, holder, people) => {
  for (const lookup of [undefined, lookupOf(workspace)]) {
    const found = ensureDeclarant(workspace, nickname, lookup)
    expect(found?.declarant.name).toBe(holder)
    expect(found?.state.declarants.length).toBe(people)
    // The next order of the same sender finds the same person.
    if (found) expect(ensureDeclarant(found.state, nickname, lookup)).toEqual(found)
  }
})

test.each([
  [' 戊 ', '戊'],
  [' ', '请输入申报人名称'],
  ['乙', '该名称已存在或已被接纳'],
  ['丙', '该名称已存在或已被接纳'],
])('adding %j gives %s', (name, expected) => {
  const answer = addDeclarant(workspace, name)
  if (!answer.ok) {
    expect(answer).toMatchObject({ reason: expected, state: workspace })
    return
  }
  const added = { ...person(expected, expected), id: answer.declarantId }
  expect(answer.state).toEqual({ ...workspace, declarants: [...workspace.declarants, added] })
})

test.each([
  ['老甲', ' 戊 ', '戊'],
  ['老甲', '甲', '甲'],
  ['老甲', '乙', '乙'], // his own nicknames are free to him
  ['丁', '甲', '该名称已存在或已被接纳'],
  ['丁', '丙', '该名称已存在或已被接纳'],
  ['丁', ' ', '请输入申报人名称'],
  ['戊', '己', '申报人不存在'],
])('renaming %s to %j gives %s', (id, name, expected) => {
  const answer = renameDeclarant(workspace, id, name)
  if (!answer.ok) {
    expect(answer).toMatchObject({ reason: expected, state: workspace })
    return
  }
  const declarants = workspace.declarants.map((known) => (known.id === id ? { ...known, name: expected } : known))
  expect(answer).toEqual({ ok: true, state: { ...workspace, declarants } })
})

test('the name that somebody has already changes nothing', () => {
  const answer = renameDeclarant(workspace, '丁', '丁 ')
  expect(answer).toMatchObject({ ok: true, unchanged: true })
  expect(answer.state).toBe(workspace)
})

const declarant = (id: string, ...nicknames: string[]) => declarantForTests(nicknames[0] ?? '', { id, nicknames })

test('a name tells who sends when it is written like one and belongs to one person', () => {
  const declarants = [
    declarant('1', '小明', 'Ａ１　哥', 'A1 哥', '__proto__'),
    declarant('2', '小红', '老王', '\u200B ', '小\n红', '坏\uD800', '长'.repeat(129)),
    declarant('3', '老王', '🐎'.repeat(128)),
  ]
  expect(registeredSenderKeys({ declarants })).toEqual(['A1 哥', '__proto__', '小明', '小红', '🐎'.repeat(128)])
})
