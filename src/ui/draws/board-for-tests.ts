import type { ProviderDraw } from '../../ledger/draws/draw-refresh'
import type { Region } from '../../ledger/records/draw-regions'
import type { DrawRecord } from '../../ledger/records/workspace-records'
import { booksForTests } from '../../ledger/workspace/books-for-tests'
import { type OpenedPage, openPage } from '../shell/open-page-for-tests'
import { type DrawsPort, pageElement } from '../shell/page-state'
import { startDraws } from './draws-screen'

export interface BoardForTests extends Omit<OpenedPage, 'stored'> {
  readonly port: DrawsPort
  readonly device: { visible: boolean }
  /** What the services know; a text is a failure with that code. */
  readonly services: Partial<Record<Region, readonly number[] | string>>
  /** Regions that were asked for. While `waits` is set, the answers do not come. */
  readonly requests: { readonly asked: Region[]; waits: boolean; answer(): void }
  stored(): readonly DrawRecord[]
}

/** The board in a browser, on a real store over a host in memory that holds these draws. */
export async function openBoard(draws: readonly DrawRecord[] = []): Promise<BoardForTests> {
  const services: BoardForTests['services'] = {}
  let answers: (() => void)[] = []
  const requests = {
    asked: [] as Region[],
    waits: false,
    answer: () => {
      for (const answer of answers.splice(0)) answer()
    },
  }
  async function fetch(region: Region, { signal }: { signal?: AbortSignal | undefined }): Promise<ProviderDraw | null> {
    requests.asked.push(region)
    if (requests.waits) {
      await new Promise<void>((resolve) => {
        answers = [...answers, resolve]
        signal?.addEventListener('abort', () => resolve())
      })
    }
    const told = services[region]
    if (typeof told === 'string') throw Object.assign(new Error('没有网络'), { code: told })
    return told ? { region, issue: '2026290', numbers: told } : null
  }

  pageElement('entry').classList.remove('active')
  pageElement('orders').classList.add('active')
  const opened = await openPage(booksForTests([], { draws }), (page) => ({ draws: startDraws(page) }), {
    drawProvider: { fetch },
  })
  const port = opened.page.ports.draws
  port.renderDrawsFromDomain()
  return { ...opened, port, device: opened.page.device, services, requests, stored: () => opened.stored().draws }
}

/** The draw of a region on the evening of the tests, which is 2026-10-17. */
export const drawForTests = (region: Region, members: Partial<DrawRecord> = {}): DrawRecord => ({
  ...{ id: `${region}-2026289`, region, issue: '2026289', drawDate: '2026-10-17', numbers: [5, 35, 18, 41, 9, 27, 22] },
  ...{ source: 'for-tests', refreshOrigin: 'manual', updatedAt: '2026-10-17T13:35:00.000Z' },
  ...members,
})
