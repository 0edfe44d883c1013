/*
 * Keeps the latest times and failure codes in memory, reduced to known names and bounded numbers,
 * and saves them a second after a change if there is a storage. New and restored entries take the
 * same way through metric and failure, so nothing gets round the checks. Samples are limited for
 * each link, failures over all links together. The environment is worked out once, on creation,
 * and closing ends the recording and a save that is still waiting.
 */
import { connectedEngine } from '../ledger/engine-access/engine'
import { AndroidBuildEdition, type BuildEdition } from '../ledger/records/build-edition'
import type { HostEnvironment } from './bridge/host-protocol'
import type { KeyValueStorage } from './bridge/host-storage'

/**
 * The type is derived from this list, and so are the sample lists and what is restored; a name
 * added here takes part in all of them.
 */
const LINKS = ['recognition', 'submit', 'order-mutation', 'risk-rounding', 'detail', 'save'] as const
const STAGES = ['request', 'compute', 'complete', 'persist', 'projection', 'failure'] as const

export type MetricLink = (typeof LINKS)[number]

type MetricStage = (typeof STAGES)[number]

/** A measurement. Whatever has another link or stage is dropped. */
export interface MetricValue {
  readonly link: MetricLink | 'workspace-view'
  readonly stage: MetricStage
  readonly milliseconds: number
  readonly orders: number
  readonly characters?: number
  readonly queue?: number
  readonly timings?: Readonly<Record<string, number | undefined>>
}

/** Times and failure codes, never texts. It raises nothing. */
export interface DiagnosticCollector {
  metric(value: MetricValue): void
  failure(link: MetricLink, code: string): void
  snapshot(): object
  copyText(): string
  close(): void
}

interface Sample {
  readonly stage: MetricStage
  readonly milliseconds: number
  readonly orders: number
  readonly characters: number
  /**
   * Left out when there was nothing usable, as are the timings; the required numbers become 0
   * instead.
   */
  readonly queue?: number
  readonly timings?: Readonly<Record<string, number | undefined>>
}

interface Failure {
  readonly link: MetricLink
  readonly stage: 'failure'
  readonly code: string
}

const STORAGE_KEY = 'orvelle-android-diagnostic-feedback-v1'
/**
 * Restoring accepts only this exact text, so changing it leaves earlier saves unread.
 */
const FORMAT = 'vorlik-diagnostic-feedback.v1'
const MOST_SAMPLES = 30
const MOST_FAILURES = 100
const SAVE_AFTER_MS = 1_000

/**
 * create relies on constants declared further down, so it can be called only once the whole module
 * has been evaluated.
 */
export const AndroidDiagnosticFeedback = Object.freeze({ create })

function create(options: {
  readonly storage?: KeyValueStorage
  readonly environment?: HostEnvironment
}): DiagnosticCollector {
  const { storage } = options
  const environment = environmentRecord(options.environment)
  const samples = new Map<MetricLink, readonly Sample[]>(LINKS.map((link) => [link, []]))
  let failures: readonly Failure[] = []
  // Set from the first unsaved change until its save begins.
  let waitingSave: ReturnType<typeof setTimeout> | undefined
  let isClosed = false

  function metric(value: MetricValue): void {
    const { link, stage } = value
    // Restored data comes through here too, so the declared types are no proof of what link and
    // stage hold.
    if (isClosed || !isOneOf(LINKS, link) || !isOneOf(STAGES, stage)) return
    samples.set(link, [...(samples.get(link) ?? []), sampleOf(value)].slice(-MOST_SAMPLES))
    askForSave()
  }

  function failure(link: MetricLink, code: string): void {
    if (isClosed || !isOneOf(LINKS, link)) return
    // An unknown code is replaced, not dropped: the failure still counts, but no free text gets
    // into the record.
    const known = isOneOf(FAILURE_CODES, code) ? code : 'operation-failed'
    failures = [...failures, { link, stage: 'failure' as const, code: known }].slice(-MOST_FAILURES)
    askForSave()
  }

  /** Copies: whoever takes a snapshot keeps what it says. */
  const snapshot = (): object =>
    structuredClone({ format: FORMAT, environment, samples: Object.fromEntries(samples), failures })

  function askForSave(): void {
    // A timer already waiting is kept, so changes at 0 and 900 ms share one save at 1,000 ms, and
    // steady changes cannot put it off.
    if (storage) waitingSave ??= setTimeout(save, SAVE_AFTER_MS, storage)
  }

  async function save(storage: KeyValueStorage): Promise<void> {
    // Cleared before the writing starts, so a change made during a slow save gets a save of its
    // own.
    waitingSave = undefined
    try {
      const text = JSON.stringify(snapshot())
      // Awaited inside the try, because the timer ignores the returned promise and a rejection
      // would otherwise go unhandled.
      if (storage.setItemAsync) await storage.setItemAsync(STORAGE_KEY, text)
      else storage.setItem(STORAGE_KEY, text)
    } catch {
      // The next change asks again.
    }
  }

  /** Takes up what an earlier page has saved; it passes the same checks as what is new. */
  function restore(): void {
    try {
      // Without a storage or a saved text this parses to null, and the format check below ends the
      // restoring.
      const saved = JSON.parse(storage?.getItem(STORAGE_KEY) ?? 'null')
      if (saved?.format !== FORMAT) return
      for (const link of LINKS) {
        // The link comes last, so the list a sample was found in decides, not a link inside the
        // sample. A null entry spreads to nothing and is dropped for want of a stage.
        for (const sample of lastOf(saved.samples?.[link], MOST_SAMPLES)) metric({ ...sample, link })
      }
      // An entry that is null gives an undefined link, which failure drops.
      for (const entry of lastOf(saved.failures, MOST_FAILURES)) failure(entry?.link, entry?.code)
    } catch {
      // What cannot be read is not missed.
    }
  }

  // Runs after the state above is set up, since it fills it through metric and failure. Each entry
  // it takes up asks for a save just as a new one does.
  restore()
  return Object.freeze({
    metric,
    failure,
    snapshot,
    copyText: () => JSON.stringify(snapshot(), null, 2),
    // A save that has already begun still finishes, and snapshots can still be taken afterwards.
    close() {
      isClosed = true
      clearTimeout(waitingSave)
    },
  })
}

/**
 * some is used because includes on a list of literal names would not accept an unknown value in
 * TypeScript.
 */
const isOneOf = <Name extends string>(names: readonly Name[], name: unknown): name is Name =>
  names.some((known) => known === name)

/**
 * Whatever is not a list counts as an empty one, so damaged parts of a saved text are passed over.
 */
const lastOf = (list: unknown, most: number) => (Array.isArray(list) ? list.slice(-most) : [])

// biome-ignore format: a table
const FAILURE_CODES = [
  'worker-failed', 'context-mismatch', 'write-failed', 'storage-conflict', 'storage-result-unknown',
  'storage-queue-full', 'invalid-preparation', 'stale-preparation', 'readonly', 'conflict', 'queue-full', 'busy',
  'normalization-review-required', 'invalid-workspace-shape', 'native-service-failed', 'operation-failed',
] as const

/**
 * Builds the sample from named members only, so anything else on the value stays behind.
 */
function sampleOf({ stage, milliseconds, orders, characters, queue, timings }: MetricValue): Sample {
  // The queue is cut to 5, so 7 is kept as 5.
  const queued = countOf(queue, 5)
  // Looks up only the listed names, durations first. Timings of domainMs 12.3456, semanticCalls
  // 2.5 and text 3 become domainMs 12.35 and semanticCalls 2.
  const measured = [
    ...DURATIONS.map((name) => [name, durationOf(timings?.[name])] as const),
    ...COUNTS.map((name) => [name, countOf(timings?.[name])] as const),
  ].filter(([, value]) => value !== undefined)
  return {
    stage,
    milliseconds: durationOf(milliseconds) ?? 0,
    orders: countOf(orders) ?? 0,
    characters: countOf(characters, 67_108_864) ?? 0,
    ...(queued !== undefined && { queue: queued }),
    ...(measured.length > 0 && { timings: Object.fromEntries(measured) }),
  }
}

// biome-ignore format: a table
const DURATIONS = [
  'contextMs', 'dependencyMs', 'semanticMs', 'formalAuditMs', 'domainMs', 'queueWaitMs', 'roundTripMs',
  'transportAndWaitMs', 'workerMs', 'renderMs', 'requestToViewMs', 'inputToViewMs',
] as const

// biome-ignore format: a table
const COUNTS = [
  'formalAuditCalls', 'formalAuditCacheHits', 'semanticCalls', 'semanticCacheHits', 'changedMessages',
  'reusedMessages', 'totalMessages', 'fullRecognitionFallbacks',
] as const

/** In hundredths of a millisecond, an hour at most. */
const durationOf = (value: unknown): number | undefined =>
  isMeasure(value) ? Math.round(Math.min(value, 3_600_000) * 100) / 100 : undefined

/**
 * Undefined means there was no usable number and leaves it to the caller to put 0 or omit the
 * member. 2.9 becomes 2, and 50,000,000 becomes the default limit of 10,000,000.
 */
const countOf = (value: unknown, most = 10_000_000): number | undefined =>
  isMeasure(value) ? Math.floor(Math.min(value, most)) : undefined

/**
 * Refuses NaN and Infinity as well, which JSON would write as null.
 */
const isMeasure = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value) && value >= 0

/** What was measured where: the build, the engine, and what the host tells of the device. */
function environmentRecord(host: HostEnvironment = {}): object {
  // Read once, so an engine connected later does not change the record. Of a version such as
  // rules-1.4.2, only 1.4 is recorded.
  const rulesVersion = connectedEngine()?.recognitionIdentity.rulesVersion ?? ''
  const known = HOST_FACTS.filter(([name, isSound]) => isSound(host[name]))
  // The host's facts are spread last, so a sound applicationVersion from the host replaces the one
  // worked out from the build.
  return {
    ...applicationOf(AndroidBuildEdition),
    engineVersion: /^rules-(\d+\.\d+)\.\d+$/.exec(rulesVersion)?.[1] ?? 'unavailable',
    measurementVersion: 'intake-phases.v1',
    ...Object.fromEntries(known.map(([name]) => [name, host[name]])),
  }
}

function applicationOf({ edition, applicationId, versionName }: BuildEdition): object {
  // Both must hold: the id belongs to the edition, and the version has three numbers and ends in
  // -test. So 1.7.28-test passes with the matching id, while plain 1.7.28 is recorded as
  // unavailable under the full edition's id.
  const isReliable = APPLICATION_IDS[edition] === applicationId && /^\d+\.\d+\.\d+-test$/.test(versionName)
  return isReliable
    ? { applicationId, applicationVersion: versionName }
    : { applicationId: APPLICATION_IDS.full, applicationVersion: 'unavailable' }
}

const APPLICATION_IDS = { full: 'com.vorlik.app', lite: 'com.vorlik.lite' } as const

type FactCheck = (fact: unknown) => boolean

/**
 * Takes a safe integer or 1 to 64 plain characters; a/b fails because of its slash.
 */
const isShortFact: FactCheck = (fact) =>
  Number.isSafeInteger(fact) || (typeof fact === 'string' && /^[A-Za-z0-9_ .()+-]{1,64}$/.test(fact))

const among =
  (...names: readonly string[]): FactCheck =>
  (fact) =>
    isOneOf(names, fact)

/** What may be taken from the host, in this order. */
const HOST_FACTS: readonly (readonly [name: string, isSound: FactCheck])[] = [
  ['androidSdk', isShortFact],
  ['webViewVersion', isShortFact],
  ['deviceModel', isShortFact],
  ['applicationVersion', isShortFact],
  ['versionCode', isShortFact],
  ['rendererExitKind', among('crash', 'system-kill')],
  ['rendererExitPriority', among('waived', 'bound', 'important', 'unknown')],
  ['rendererRecoveryDecision', among('retry-once', 'stop-loop')],
  ['rendererExitLowMemory', (fact) => typeof fact === 'boolean'],
  ['rendererExitCount', (fact) => isMeasure(fact) && Number.isInteger(fact) && fact > 0 && fact < 100],
]
