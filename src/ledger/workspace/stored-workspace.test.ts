import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests } from '../engine-access/engine-for-tests'
import { PERSISTENCE, restorePersistedState, restoreState, tryRestoreState } from './stored-workspace'
import { createState, serializeState } from './workspace-state'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const { storageKey } = PERSISTENCE
const [newestLegacyKey = '', , oldestLegacyKey = ''] = PERSISTENCE.legacyStorageKeys
const storageOf = (texts: Record<string, string>) => ({ getItem: (key: string) => texts[key] ?? null })
const text = () => serializeState(createState())

test.each(['', '   ', 'null', '[]', '5', '{', undefined])('%j is no workspace', (stored) => {
  expect(tryRestoreState(stored)).toBeNull()
  expect(restoreState(stored).declarants).toEqual([])
})

test('a damaged workspace comes back as it was stored, its draft included', () => {
  const damaged = { draft: '特码01各10', draws: [5] }
  expect(tryRestoreState(JSON.stringify(damaged))).toEqual(damaged)
})

test('a stored workspace is found under its key, or under an older one', () => {
  const found = (texts: Record<string, string>) => {
    const { sourceKey, migrated, reconciled } = restorePersistedState(storageOf(texts))
    return { sourceKey, migrated, reconciled }
  }

  expect(found({})).toEqual({ sourceKey: null, migrated: false, reconciled: false })
  expect(found({ [storageKey]: text(), [newestLegacyKey]: text() })).toEqual({
    sourceKey: storageKey,
    migrated: false,
    reconciled: false,
  })
  expect(found({ [storageKey]: '[]', [oldestLegacyKey]: text() })).toMatchObject({
    sourceKey: oldestLegacyKey,
    migrated: true,
  })
  expect(restorePersistedState().sourceKey).toBeNull()
})

test('a draft that was stored is dropped, and the text counts as changed', () => {
  const drafted = JSON.stringify({ ...createState(), draft: '特码01各10', draftShareHandoffId: 'h' })
  const { state, reconciled } = restorePersistedState(storageOf({ [storageKey]: drafted }))
  expect(state).toMatchObject({ draft: '', draftShareHandoffId: null })
  expect(reconciled).toBe(true)
})

test('a storage that cannot be read stops the start', () => {
  const getItem = (key: string) => {
    if (key === newestLegacyKey) throw new Error('disk')
    return null
  }
  expect(() => restorePersistedState({ getItem })).toThrow('本机数据读取失败，已停止写入；原始数据未修改')
})
