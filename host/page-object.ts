import type { DrawResult, StorageResult } from '../src/platform/bridge/host-protocol'
import type { PageNews } from './host-services'

declare global {
  var __vorlikVisionApply: ((ticket: string, text: string) => void) | undefined
}

/** Stands only in the page that the host itself has served. */
const token = document.querySelector<HTMLMetaElement>('meta[name="host-token"]')?.content ?? ''
const draws = new Map<string, AbortController>()

/** The host object in a browser: every call goes to the server. */
globalThis.AndroidNativeHost = {
  invoke(request) {
    const [reply = '', ...news] = sendAndWait(request).split('\n')
    // As on a phone, the page hears of it when it has its answer and is at rest.
    for (const text of news) setTimeout(() => tellPage(JSON.parse(text)))
    if (request === '{"action":"finish"}') setTimeout(closePage)
    return reply
  },
  async requestStorage(id, request) {
    globalThis.AndroidNativePlatform?.receiveStorage?.(await storageResult(id, request))
  },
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

function sendAndWait(request: string): string {
  const call = new XMLHttpRequest()
  call.open('POST', '/invoke', false)
  call.setRequestHeader('x-host-token', token)
  try {
    call.send(request.length < LARGE_TEXT ? request : new Blob([request]))
    return call.responseText
  } catch {
    return JSON.stringify({ ok: false, code: 'host-unreachable', reason: '本机服务已停止，请重新启动后刷新页面' })
  }
}

/** Large texts travel as a Blob and come back as text: twice as fast as a plain string and `json()`. */
async function send(path: string, request: string, signal: AbortSignal | null = null) {
  const headers = { 'x-host-token': token }
  const answer = await fetch(path, { method: 'POST', headers, body: new Blob([request]), signal })
  return JSON.parse(await answer.text())
}

async function storageResult(id: string, request: string): Promise<StorageResult> {
  try {
    return { id, ...(await send('/invoke', request)) }
  } catch {
    // The connection broke; the host may have stored the text all the same.
    return { id, ok: false, code: 'storage-result-unknown', reason: '保存结果待核实' }
  }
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
