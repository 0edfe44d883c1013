/*
 * Feeds measurements and failures to collectors and compares what they keep, save and restore.
 * Timers are fake, so a waiting save runs only when a test moves time on, and a test engine is
 * connected before each test because the collector reads its version on creation. The mocked build
 * edition is one object shared by the whole run.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../ledger/engine-access/engine'
import { engineForTests } from '../ledger/engine-access/engine-for-tests'
import type { KeyValueStorage } from './bridge/host-storage'
import { AndroidDiagnosticFeedback, type MetricValue } from './diagnostic-feedback'

/**
 * Vitest moves vi.mock above the imports, so the object its factory uses has to be hoisted too.
 */
const edition = vi.hoisted(() => ({ edition: 'full', applicationId: 'com.vorlik.app', versionName: '1.7.28' }))
vi.mock('../ledger/records/build-edition', () => ({ AndroidBuildEdition: edition }))

const KEY = 'orvelle-android-diagnostic-feedback-v1'

beforeEach(() => {
  vi.useFakeTimers()
  connectEngine(engineForTests())
})

interface Snapshot {
  readonly environment: object
  readonly samples: { readonly save: readonly object[] }
  readonly failures: object[]
}

function collector(options: Parameters<typeof AndroidDiagnosticFeedback.create>[0] = {}) {
  const feedback = AndroidDiagnosticFeedback.create(options)
  // Reading through copyText shows what survives as JSON, where members that are undefined
  // disappear.
  return { ...feedback, read: (): Snapshot => JSON.parse(feedback.copyText()) }
}

/** As much of a browser's storage as is used. */
function storageWith(text: string | null = null) {
  const setItem = vi.fn<KeyValueStorage['setItem']>()
  // Answers for the one key only, so a collector that read under another name would find nothing.
  return { getItem: (key: string) => (key === KEY ? text : null), setItem, removeItem: () => {} }
}

const saving = { link: 'save', stage: 'persist', milliseconds: 1, orders: 2 } as const

// biome-ignore format: a table
test.each<[object, object]>([
  [{ milliseconds: -5, orders: Number.NaN, characters: '马' }, { milliseconds: 0, orders: 0, characters: 0 }],
  [{ milliseconds: 5e6, orders: 5e7, characters: 1e9 }, { milliseconds: 3_600_000, orders: 10_000_000, characters: 67_108_864 }],
  [{ milliseconds: 0.125, orders: 2.9 }, { milliseconds: 0.13, orders: 2 }],
  [{ queue: 7 }, { queue: 5 }],
  [{ queue: -1, timings: { domainMs: -1, semanticCalls: '马', text: 3 } }, {}],
  [{ timings: { semanticCalls: 2.5, text: 3, domainMs: 12.3456 } }, { timings: { domainMs: 12.35, semanticCalls: 2 } }],
])('%o', (measured, expected) => {
  const { metric, read } = collector()
  // The row's values replace those of the base measurement. Unusable required numbers become 0,
  // while an unusable queue or timing is left out; 0.125 ms is rounded to 0.13 and 2.9 orders are
  // cut to 2.
  metric({ ...saving, ...measured } as MetricValue)
  expect(read().samples.save).toEqual([{ stage: 'persist', milliseconds: 1, orders: 2, characters: 0, ...expected }])
})

test('only known names are kept, and only the latest of them', () => {
  const { metric, failure, read } = collector()
  // Orders 0 to 30 make 31 samples, one more than is kept, so the sample with 0 falls out.
  for (let orders = 0; orders <= 30; orders += 1) metric({ ...saving, orders })
  // The type allows this link, but the collector keeps no list for it.
  metric({ ...saving, link: 'workspace-view' })
  metric({ ...saving, stage: '特码01各10' as never })
  for (let count = 0; count < 100; count += 1) failure('save', 'busy')
  // The 101st failure pushes out the oldest. Its unknown code is replaced, whereas the unknown
  // link below drops the whole entry.
  failure('detail', '特码01各10')
  failure('workspace-view' as never, 'busy')

  const { samples, failures } = read()
  expect(samples.save.map((sample) => 'orders' in sample && sample.orders)).toEqual(
    Array.from({ length: 30 }, (_, index) => index + 1),
  )
  expect(Object.values(samples).flat()).toHaveLength(30)
  expect(failures).toHaveLength(100)
  expect(failures.at(-1)).toEqual({ link: 'detail', stage: 'failure', code: 'operation-failed' })
})

test('one save a second after the first change, and none once it is closed', () => {
  const storage = storageWith()
  const { metric, failure, snapshot, close } = collector({ storage })
  metric(saving)
  vi.advanceTimersByTime(900)
  // A change at 900 ms does not put off the save due at 1,000 ms, which then contains both
  // changes.
  failure('save', 'busy')
  vi.advanceTimersByTime(100)
  expect(storage.setItem.mock.calls).toEqual([[KEY, JSON.stringify(snapshot())]])

  metric(saving)
  vi.advanceTimersByTime(500)
  // Stops the save that has 500 ms left to wait; the measurement after it is ignored.
  close()
  metric(saving)
  vi.runAllTimers()
  expect(storage.setItem).toHaveBeenCalledTimes(1)
})

test('a storage that refuses is no matter', async () => {
  const setItemAsync = vi.fn().mockRejectedValue(new Error('full'))
  // Thrown while the collector is being created, which must succeed all the same.
  const getItem = () => {
    throw new Error('gone')
  }
  const { metric } = collector({ storage: { ...storageWith(), getItem, setItemAsync } })
  metric(saving)
  await vi.runAllTimersAsync()
  // The failed save has cleared its waiting mark, so this change can ask for another.
  metric(saving)
  await vi.runAllTimersAsync()
  expect(setItemAsync).toHaveBeenCalledTimes(2)
})

test('a new page goes on where the last one ended', () => {
  const before = collector({ environment: { deviceModel: 'old' } })
  before.metric(saving)
  before.failure('submit', 'conflict')
  const saved = before.read()
  const damaged = {
    ...saved,
    samples: { ...saved.samples, save: [null, { stage: '马' }, ...saved.samples.save] },
  }

  // The null and the unknown stage are skipped one by one, and the sound sample behind them is
  // still taken up.
  const { samples, failures, environment } = collector({ storage: storageWith(JSON.stringify(damaged)) }).read()
  expect({ samples, failures }).toEqual({ samples: saved.samples, failures: saved.failures })
  // The environment describes the present page and is never taken from the saved text.
  expect(environment).not.toHaveProperty('deviceModel')

  const foreign = collector({ storage: storageWith(JSON.stringify({ ...saved, format: 'v2' })) }).read()
  expect(foreign.failures).toEqual([])
})

test('the host says where it was measured, in short and known words', () => {
  // Each of these passes its check; 99 is the highest exit count allowed.
  const sound = { androidSdk: 34, webViewVersion: '98.0.4758 (x)', applicationVersion: '1.8', rendererExitCount: 99 }
  // The added facts each fail: a slash in the model, a kind not on the list, a number in place of
  // a boolean, and a version without a character.
  const environment = {
    ...sound,
    deviceModel: 'a/b',
    rendererExitKind: 'oom',
    rendererExitLowMemory: 1,
    versionCode: '',
  }
  expect(collector({ environment }).read().environment).toEqual({
    applicationId: 'com.vorlik.app',
    engineVersion: '1.0',
    measurementVersion: 'intake-phases.v1',
    ...sound,
  })
})

test.each([
  ['lite', 'com.vorlik.lite', '1.7.28-test', '1.7.28-test'],
  ['lite', 'com.vorlik.app', '1.7.28-test', 'unavailable'],
  ['full', 'com.vorlik.app', '1.7.28', 'unavailable'],
])('edition %s of %s, %s', (name, applicationId, versionName, applicationVersion) => {
  // Changes the shared object beyond this test; the last row puts back the values it had at the
  // start.
  Object.assign(edition, { edition: name, applicationId, versionName })
  expect(collector().read().environment).toMatchObject({ applicationId, applicationVersion })
})
