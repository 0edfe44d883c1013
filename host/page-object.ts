import type { DrawResult, HostReply } from '../src/platform/bridge/host-protocol'
import type { PageNews } from './host-services'
import { textChange } from './text-change'

declare global {
  var __vorlikVisionApply: ((ticket: string, text: string) => void) | undefined
}

/** Stands only in the page that the host itself has served. */
const token = document.querySelector<HTMLMetaElement>('meta[name="host-token"]')?.content ?? ''
const draws = new Map<string, AbortController>()

/** The host object in a browser: every call goes to the server. */
globalThis.AndroidNativeHost = {
  invoke(request) {
    const [reply = '', ...news] = sendAndWait('/invoke', request).responseText.split('\n')
    // As on a phone, the page hears of it when it has its answer and is at rest.
    for (const text of news) setTimeout(() => tellPage(JSON.parse(text)))
    if (request === '{"action":"finish"}') setTimeout(closePage)
    return reply
  },
  requestStorage: (id, request) => answerStorage(id, send('/invoke', request)),
  getText,
  requestSetText: (id, key, value, expected) =>
    answerStorage(
      id,
      expected === null
        ? send('/invoke', JSON.stringify({ action: 'storage.set', key, value, expected }))
        : setText(key, value, expected),
    ),
  async requestDraw(id, request) {
    const caller = new AbortController()
    draws.set(id, caller)
    const result = await drawResult(id, request, caller.signal)
    if (draws.delete(id)) globalThis.AndroidNativePlatform?.receive?.(result)
  },
  cancelDraw(id) {
    draws.get(id)?.abort()
    draws.delete(id)
  },
}

/** Texts of this length and more travel two or three times as fast as a Blob. */
const LARGE_TEXT = 65_536

function sendAndWait(path: string, request: string): Pick<XMLHttpRequest, 'status' | 'responseText'> {
  const call = new XMLHttpRequest()
  call.open('POST', path, false)
  call.setRequestHeader('x-host-token', token)
  try {
    call.send(request.length < LARGE_TEXT ? request : new Blob([request]))
    return call
  } catch {
    const failure = { ok: false, code: 'page-outdated', reason: '本机服务已停止，请重新启动后刷新页面' }
    return { status: 0, responseText: JSON.stringify(failure) }
  }
}

/** The texts that page and host both know, and the versions by which the host knows them. */
const known = new Map<string, { readonly text: string; readonly version: string }>()

function getText(key: string): HostReply<string | null> {
  const { status, responseText } = sendAndWait('/text', key)
  if (status !== 200) return JSON.parse(responseText)
  const end = responseText.indexOf('\n')
  const text = responseText.slice(end + 1)
  known.set(key, { text, version: responseText.slice(0, end) })
  return { ok: true, value: text }
}

/** Only what is new of the text travels. */
async function setText(key: string, value: string, expected: string): Promise<HostReply<string | null>> {
  const isKnown = () => known.get(key)?.text === expected
  if (isKnown()) {
    const reply = await sendChange(key, value)
    if (reply.ok || reply.code !== 'storage-conflict') return reply
  }
  // Whoever has written meanwhile may have written something else.
  const stored = getText(key)
  if (!stored.ok) return stored
  return isKnown()
    ? sendChange(key, value)
    : { ok: false, code: 'storage-conflict', reason: '数据已变化，本次未覆盖保存' }
}

async function sendChange(key: string, value: string): Promise<HostReply<string | null>> {
  const { text = '', version } = known.get(key) ?? {}
  const reply = await send('/change', JSON.stringify({ key, version, ...textChange(text, value) }))
  if (reply.ok) known.set(key, { text: value, version: reply.value })
  return reply
}

/** Large texts travel as a Blob and come back as text: twice as fast as a plain string and `json()`. */
async function send(path: string, request: string, signal: AbortSignal | null = null) {
  const headers = { 'x-host-token': token }
  const answer = await fetch(path, { method: 'POST', headers, body: new Blob([request]), signal })
  return JSON.parse(await answer.text())
}

async function answerStorage(id: string, reply: Promise<HostReply<string | null>>): Promise<void> {
  const result = await reply.catch(
    // The connection broke; the host may have stored the text all the same.
    () => ({ ok: false, code: 'storage-result-unknown', reason: '保存结果待核实' }) as const,
  )
  globalThis.AndroidNativePlatform?.receiveStorage?.({ id, ...result })
}

async function drawResult(id: string, request: string, signal: AbortSignal): Promise<DrawResult> {
  try {
    return { id, ...(await send('/draw', request, signal)) }
  } catch {
    return { id, ok: false, code: 'network-error', reason: '开奖服务无法连接' }
  }
}

function tellPage(news: PageNews): void {
  const page = globalThis.AndroidNativePlatform
  if ('notice' in news) alert(news.notice)
  else if ('pricingFile' in news) page?.receivePricingFile?.(news.pricingFile)
  else page?.acceptSharedText?.(news.sharedText.text, news.sharedText.id)
}

/** A browser closes only the tabs that a script has opened. */
function closePage(): void {
  close()
  location.replace('about:blank')
}

document.addEventListener('visibilitychange', () =>
  globalThis.AndroidNativePlatform?.setVisible?.(document.visibilityState === 'visible'),
)

// The browser's own way back is the phone's back key: there is always one more entry to go back from.
history.pushState(null, '')
addEventListener('popstate', () => {
  history.pushState(null, '')
  globalThis.AndroidNativePlatform?.back?.()
})

const SAMPLE_TEXT = '图片示例 20:00\n新澳 特码 01.02各10'

/** Nothing here reads pictures. The answer is a sample below what was typed, and its sender says so. */
Object.assign(globalThis, {
  VorlikVision: {
    enabled: () => true,
    choose(draft: string, ticket: string) {
      const text = draft.trim() ? `${draft}\n\n${SAMPLE_TEXT}` : SAMPLE_TEXT
      setTimeout(() => globalThis.__vorlikVisionApply?.(ticket, text), 1000)
    },
    settings: () => alert('浏览器中没有图片识别服务，只返回示例文字'),
  },
})
