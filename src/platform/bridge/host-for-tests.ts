import {
  answerHost,
  type DrawRequest,
  type DrawResponse,
  type HostObject,
  HostRefusal,
  type HostServices,
  type PageCallbacks,
} from './host-protocol'

/** A host in memory. It keeps the protocol as the real one does, and has bad days when a test asks for them. */
export interface HostForTests extends HostObject {
  /** What is stored. Whoever writes here is the other one who changes data behind the page's back. */
  readonly stored: Map<string, string>
  /** Every request in order, the action or draw address first. */
  readonly asked: string[]
  readonly cancelledDraws: string[]
  /** Where the later answers go. */
  page: Partial<PageCallbacks>
  clipboard: string
  /** What the user chooses at the next import. */
  pricingFile: string | undefined
  readonly savedPricingFiles: string[]
  readonly sharedImages: string[]
  answerDraw(request: DrawRequest): DrawResponse
  /** A full disk, or whatever else refuses every write. */
  writeRefusal: HostRefusal | undefined
  /** How long the later answers take. */
  delayMs: number
  /** Does what it is asked, but the later answers never arrive. */
  silent: boolean
}

export function hostForTests(): HostForTests {
  const host: HostForTests = {
    stored: new Map(),
    asked: [],
    cancelledDraws: [],
    page: {},
    clipboard: '',
    pricingFile: undefined,
    savedPricingFiles: [],
    sharedImages: [],
    answerDraw: () => ({ status: 404, headers: {}, body: '' }),
    writeRefusal: undefined,
    delayMs: 0,
    silent: false,

    invoke: (request) => {
      host.asked.push(JSON.parse(request).action)
      return answerHost(services, request)
    },
    requestStorage: (id, request) => {
      const reply = JSON.parse(host.invoke(request))
      later(() => host.page.receiveStorage?.({ id, ...reply }))
    },
    requestDraw: (id, request) => {
      const ask: DrawRequest = JSON.parse(request)
      host.asked.push(ask.url)
      later(() => {
        if (!host.cancelledDraws.includes(id)) host.page.receive?.({ id, ...drawReply(ask) })
      })
    },
    cancelDraw: (id) => host.cancelledDraws.push(id),
  }
  const services = servicesOf(host, later)

  function later(answer: () => void): void {
    if (host.silent) return
    if (host.delayMs) setTimeout(answer, host.delayMs)
    else queueMicrotask(answer)
  }

  function drawReply(ask: DrawRequest) {
    try {
      return { ok: true, ...host.answerDraw(ask) } as const
    } catch (error) {
      const { code, message: reason } = error instanceof HostRefusal ? error : new HostRefusal()
      return { ok: false, code, reason } as const
    }
  }

  return host
}

function servicesOf(host: HostForTests, later: (answer: () => void) => void): HostServices {
  const replace = (key: string, expected: string | null, value: string | null): null => {
    if (host.writeRefusal) throw host.writeRefusal
    if ((host.stored.get(key) ?? null) !== expected) {
      throw new HostRefusal('storage-conflict', '数据已变化，本次未覆盖保存')
    }
    if (value === null) host.stored.delete(key)
    else host.stored.set(key, value)
    return null
  }

  return {
    capabilities: () => ({ protocolVersion: 1, persistence: 'sqlite', environment: {} }),
    ready: () => null,
    finish: () => null,
    'storage.get': ({ key }) => host.stored.get(key) ?? null,
    'storage.set': ({ key, value, expected }) => replace(key, expected, value),
    'storage.remove': ({ key, expected }) => replace(key, expected, null),
    'share.ack': () => null,
    'clipboard.read': () => host.clipboard,
    'clipboard.write': ({ text }) => {
      host.clipboard = text
      return null
    },
    'image.share': ({ dataUrl }) => {
      host.sharedImages.push(dataUrl)
      return null
    },
    'pricing.import': ({ id }) => {
      const value = host.pricingFile
      if (value === undefined) throw new HostRefusal('pricing-file-cancelled', '未选择文件')
      later(() => host.page.receivePricingFile?.({ id, ok: true, value }))
      return null
    },
    'pricing.export': ({ id, text }) => {
      host.savedPricingFiles.push(text)
      later(() => host.page.receivePricingFile?.({ id, ok: true, value: true }))
      return null
    },
  }
}
