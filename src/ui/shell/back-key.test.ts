import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { Page } from './page-state'

declare const tested: typeof import('./back-key')

const test = chromiumTest('src/ui/shell/back-key.ts')

test('layer after layer closes, the innermost first, until there is nothing but a primary screen', async ({
  page: tab,
}) => {
  await tab.evaluate(() => {
    const page = { ports: { detail: { closeOrderGroupActions: () => close('orderGroupActions') } } } as unknown as Page
    const close = (id: string): boolean => {
      const element = document.getElementById(id)
      const isOpen = element?.classList.contains('show') ?? false
      element?.classList.remove('show')
      return isOpen
    }
    const addBack = (screen: string, id: string, press: () => void) => {
      const back = Object.assign(document.createElement('button'), { id, onclick: press })
      document.getElementById(screen)?.append(back)
      return back
    }
    addBack('declarantDetail', 'closeDeclarantDetail', () => close('declarantDetail'))
    addBack('declarantSettings', 'closeDeclarantSettings', () => close('declarantSettings'))
    addBack('app', 'vorlikZodiacMask', () => document.getElementById('vorlikZodiacMask')?.remove())
    const leave = () => document.getElementById('pricing')?.classList.remove('active')
    addBack('pricing', '', leave).setAttribute('data-back', 'pricing-list')

    document.getElementById('entry')?.classList.remove('active')
    document.getElementById('pricing')?.classList.add('active')
    const layers = [
      'declarantDetail',
      'declarantSettings',
      'drawEditModal',
      'orderEditModal',
      'orderGroupActions',
      'vorlikZodiacMask',
    ]
    for (const id of layers) document.getElementById(id)?.classList.add('show')
    tested.startBackKey(page)
    document.title = ''
    addEventListener('keydown', ({ defaultPrevented }) => {
      document.title = defaultPrevented ? 'taken' : 'free'
    })
  })

  const closed: (string | null)[] = []
  const open = () => tab.locator('.show, .screen.active').evaluateAll((layers) => layers.map(({ id }) => id))
  for (let before = await open(); before.length; before = await open()) {
    await tab.keyboard.press('Escape')
    expect(await tab.title()).toBe('taken')
    const after = await open()
    closed.push(before.filter((id) => !after.includes(id)).join())
  }
  expect(closed).toEqual([
    'vorlikZodiacMask',
    'orderGroupActions',
    'orderEditModal',
    'drawEditModal',
    'declarantSettings',
    'declarantDetail',
    'pricing',
  ])
  await tab.keyboard.press('Escape')
  expect(await tab.title()).toBe('free')
})
