/*
 * Checks adding, editing and deleting replacement presets against a workspace that holds one
 * disabled preset. Every case starts from that same workspace, so the functions must return new
 * states and leave it as it is.
 */
import { expect, test } from 'vitest'
import type { ReplacementPreset } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { addReplacement, deleteReplacement, updateReplacement } from './user-presets'

const preset: ReplacementPreset = { id: 'p', source: '名', target: '各', enabled: false }
const workspace = { ...createState(), replacements: [preset] }

test.each([
  ['p', ' 买 ', ' 各 ', '买→各'],
  ['p', '井', ' ', '井→ '], // a single blank is a replacement
  ['p', '井', '  ', '请填写原内容和替换内容'],
  ['p', ' ', '各', '请填写原内容和替换内容'],
  ['p', ' 子', '鼠 ', '“子→鼠”预设已停用，不能保存'],
  ['p', '子', '兔', '子→兔'],
  ['gone', '买', '各', '替换预设不存在'],
])('edit %s: %j→%j gives %s', (id, source, target, expected) => {
  const answer = updateReplacement(workspace, id, source, target)
  // The workspace has a single preset, so the first one is the edited one, or the untouched one
  // after a refusal.
  const [edited] = answer.state.replacements
  expect(answer.ok ? `${edited?.source}→${edited?.target}` : answer.reason).toBe(expected)
  // Holds for both outcomes: an edit changes the texts but neither the id nor the disabled flag.
  expect(edited).toMatchObject({ id: 'p', enabled: false })
})

test('a preset is added as it was typed, but never the one that was withdrawn', () => {
  const { replacements } = addReplacement(workspace, '买', ' ').state
  expect(replacements).toEqual([
    preset,
    { id: expect.stringMatching(/^replacement-/), source: '买', target: ' ', enabled: true },
  ])
  expect(addReplacement(workspace, '子', '鼠')).toMatchObject({ ok: false, reason: '“子→鼠”预设已停用，不能添加' })
})

test('a preset is deleted by its id', () => {
  expect(deleteReplacement(workspace, 'p').state.replacements).toEqual([])
  // An unknown id is no failure; the very same state object comes back.
  expect(deleteReplacement(workspace, 'gone').state).toBe(workspace)
})
