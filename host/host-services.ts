/*
 * Carries out on a computer what the page asks of its host: storage, shared texts, clipboard,
 * pictures and pricing files. Each action answers at once, often with null, and refuses by
 * throwing a `HostRefusal`. What the page must hear apart from that answer goes through `tell`, as
 * with a pricing file, whose `id` leads back to the request. The folders are made before the
 * actions are handed out, so these can rely on them.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { HostRefusal, type HostServices, type PricingFileResult } from '../src/platform/bridge/host-protocol'
import type { KeyValueStore } from './key-value-store'
import { filesByAge, type SharedText, type SharedTexts } from './shared-texts'
import { readTextFile } from './text-files'

/** What the page is told after its answer. */
export type PageNews =
  { readonly pricingFile: PricingFileResult } | { readonly sharedText: SharedText } | { readonly notice: string }

/** Every action of the protocol. Files and pictures go into the folder. */
export function hostServices(
  store: KeyValueStore,
  sharedTexts: SharedTexts,
  folder: string,
  tell: (news: PageNews) => void,
): HostServices {
  const pricingFolder = join(folder, 'pricing')
  const savedFolder = join(folder, 'saved')
  for (const path of [pricingFolder, savedFolder]) mkdirSync(path, { recursive: true })
  // Colons are not allowed in Windows file names, so 13:30:00.000Z becomes 13-30-00.000Z. The time
  // in front keeps earlier files of the same name.
  const saveFile = (name: string, content: string | Buffer): void =>
    writeFileSync(join(savedFolder, `${new Date().toISOString().replaceAll(':', '-')} ${name}`), content)
  // Held in memory, so it is empty again after a restart of the host.
  let clipboard = ''

  return {
    capabilities: () => ({ protocolVersion: 1, persistence: 'sqlite', environment: {} }),
    ready() {
      // Only one at each start of the page: a second one would take its place in the editor.
      const [sharedText] = sharedTexts.waiting()
      // The text is merely offered here; `share.ack` settles it once the page has taken it over.
      if (sharedText) tell({ sharedText })
      for (const notice of sharedTexts.refused()) tell({ notice })
      return null
    },
    finish: () => null, // the tab is closed by the page's own host object

    'storage.get': ({ key }) => store.get(key),
    'storage.set'({ key, value, expected }) {
      // Throws when the key holds something else than expected, so null is answered after a real
      // write.
      store.set(key, value, expected)
      return null
    },
    'storage.remove'({ key, expected }) {
      store.remove(key, expected)
      return null
    },

    'share.ack'({ id }) {
      sharedTexts.acknowledge(id)
      return null
    },
    'clipboard.read': () => clipboard,
    'clipboard.write'({ text }) {
      clipboard = text
      return null
    },
    'image.share'({ dataUrl }) {
      // Without this prefix there is no second part, and with nothing behind it the part is empty;
      // both are refused.
      const [, png] = dataUrl.split('data:image/png;base64,')
      if (!png) throw new HostRefusal('image-invalid', '图片无法保存')
      saveFile('图片.png', Buffer.from(png, 'base64'))
      return null
    },

    'pricing.import'({ id }) {
      // There is no file dialog: the newest file in the folder counts as chosen, and an empty
      // folder as a cancelled choice.
      const newest = filesByAge(pricingFolder).at(-1)
      if (!newest) throw new HostRefusal('pricing-file-cancelled', '未选择文件')
      const text = readTextFile(newest.path)
      if (text === undefined) throw new HostRefusal('pricing-file-invalid', '不是文本文件')
      tell({ pricingFile: { id, ok: true, value: text } })
      return null
    },
    'pricing.export'({ id, text }) {
      // Saved before the page is told, so a failed write cannot be reported as a success.
      saveFile('Kestrune赔率配置.json', text)
      tell({ pricingFile: { id, ok: true, value: true } })
      return null
    },
  }
}
