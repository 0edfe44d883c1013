/**
 * What page and host say to each other: the page asks in JSON, the host answers in JSON. These are the actions of protocol
 * version 1, and all that the apps in the field know.
 */
export interface HostActions {
  capabilities: [ask: object, answer: HostCapabilities]
  /** The page is drawn, and takes shared texts from now on. */
  ready: [ask: object, answer: null]
  /** Close the app. */
  finish: [ask: object, answer: null]
  'storage.get': [ask: { key: string }, answer: string | null]
  /** Writes only if the key still holds what the page expects; null means that it holds nothing. */
  'storage.set': [ask: { key: string; value: string; expected: string | null }, answer: null]
  'storage.remove': [ask: { key: string; expected: string | null }, answer: null]
  /** A shared text has arrived for good and need not be delivered again. */
  'share.ack': [ask: { id: string }, answer: null]
  'clipboard.read': [ask: object, answer: string]
  'clipboard.write': [ask: { text: string }, answer: null]
  'image.share': [ask: { dataUrl: string }, answer: null]
  /** The file itself follows through `receivePricingFile`. */
  'pricing.import': [ask: { id: string }, answer: null]
  'pricing.export': [ask: { id: string; text: string }, answer: null]
}

export type HostAction = keyof HostActions

export type HostServices = {
  readonly [Action in HostAction]: (ask: HostActions[Action][0]) => HostActions[Action][1]
}

export interface HostCapabilities {
  readonly protocolVersion: number
  readonly persistence: string
  readonly environment?: HostEnvironment
}

/** What the host tells of the device; the diagnostics take from it what they know and can trust. */
export type HostEnvironment = Readonly<Record<string, unknown>>

/** The host object in the page. Storage and draws are answered later, through the page's own object. */
export interface HostObject {
  invoke(request: string): string
  requestStorage?(id: string, request: string): void
  /**
   * These two do what `storage.get` and `storage.set` do. Books of many orders are texts of many megabytes, and a host that
   * takes them as they are spares the page to put them into requests, and sees for itself how little of them is new.
   */
  getText?(key: string): HostReply<string | null>
  requestSetText?(id: string, key: string, value: string, expected: string | null): void
  requestDraw(id: string, request: string): void
  cancelDraw(id: string): void
}

declare global {
  /** Put into the page by the app, before the page's first script. */
  var AndroidNativeHost: HostObject | undefined
  /** Here the host finds the page. Without a host there is nothing to call. */
  var AndroidNativePlatform: ({ readonly isNative: boolean } & Partial<PageCallbacks>) | undefined
}

/** What the host calls in the page. */
export interface PageCallbacks {
  receive(result: DrawResult): void
  receiveStorage(result: StorageResult): void
  receivePricingFile(result: PricingFileResult | RecoveredPricingFile): void
  setVisible(visible: boolean): void
  back(): void
  acceptSharedText(text: string, id?: string): void
}

export interface HostFailure {
  readonly ok: false
  readonly code?: string
  readonly reason?: string
}

export type HostReply<Value> = { readonly ok: true; readonly value: Value } | HostFailure

export type StorageResult = { readonly id: string } & HostReply<string | null>

export interface DrawRequest {
  readonly url: string
  readonly method: string
  readonly headers: Readonly<Record<string, string>>
  readonly body: string | null
}

export interface DrawResponse {
  readonly status: number
  readonly headers: Readonly<Record<string, string>>
  readonly body: string
}

export type DrawResult = { readonly id: string } & (({ readonly ok: true } & DrawResponse) | HostFailure)

/** The text of the chosen file, or true for a saved one. */
export type PricingFileResult = { readonly id: string } & HostReply<string | true>

/** What came of a request that the page made before it was loaded anew. */
export interface RecoveredPricingFile {
  readonly recovered: true
  readonly ok: boolean
  readonly kind: 'import' | 'export'
  readonly value?: unknown
  readonly reason?: string
}

/** A refusal with its code, on both sides of the bridge; the message is a sentence for the user. */
export class HostRefusal extends Error {
  override readonly name = 'HostRefusal'

  constructor(
    readonly code = 'native-service-failed',
    reason = 'Android系统服务不可用，原数据未改动',
  ) {
    super(reason)
  }
}

/** A request text in, a reply text out; a service refuses by raising a `HostRefusal` with its code. */
export function answerHost(services: HostServices, request: string): string {
  return replyOf(() => {
    const ask: unknown = JSON.parse(request)
    if (!isHostRequest(ask)) throw new HostRefusal()
    return serve(services, ask.action, ask)
  })
}

export function replyOf(service: () => unknown): string {
  try {
    return JSON.stringify({ ok: true, value: service() })
  } catch (error) {
    if (!(error instanceof HostRefusal)) console.error(error)
    const { code, message } = error instanceof HostRefusal ? error : new HostRefusal()
    return JSON.stringify({ ok: false, code, reason: message })
  }
}

function serve<Action extends HostAction>(services: HostServices, action: Action, ask: HostActions[Action][0]) {
  return services[action](ask)
}

type HostRequest = { [Action in HostAction]: { readonly action: Action } & HostActions[Action][0] }[HostAction]

function isHostRequest(value: unknown): value is HostRequest {
  const members = new Map(Object.entries(value ?? {}))
  const asked = ASKED_MEMBERS.get(members.get('action'))
  return asked?.every((name) => isMember(name, members.get(name))) ?? false
}

const isMember = (name: string, value: unknown): boolean =>
  typeof value === 'string' || (name === 'expected' && value === null)

const ASKED_MEMBERS: ReadonlyMap<unknown, readonly string[]> = new Map(
  Object.entries({
    capabilities: [],
    ready: [],
    finish: [],
    'storage.get': ['key'],
    'storage.set': ['key', 'value', 'expected'],
    'storage.remove': ['key', 'expected'],
    'share.ack': ['id'],
    'clipboard.read': [],
    'clipboard.write': ['text'],
    'image.share': ['dataUrl'],
    'pricing.import': ['id'],
    'pricing.export': ['id', 'text'],
  } satisfies { [Action in HostAction]: readonly (keyof HostActions[Action][0])[] }),
)
