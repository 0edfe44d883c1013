/*
 * Puts a nickname picker on a page made for tests. The given people and one order for each go into
 * an intake context, and a page object is built around it whose other services are stubs. The
 * listed people are then filled from that context, the first becomes the selected one, and a card
 * is put into the settings before the picker starts. Tests act on the document and read the
 * outcome from the returned object.
 */
import { connectEngine } from '../../ledger/engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { createState } from '../../ledger/workspace/workspace-state'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { syncDomainDeclarants } from '../shell/listed-declarants'
import { emptyShellMemory, type Page, pageElement } from '../shell/page-state'
import type { DeclarantsScreen } from './declarant-cards'
import { prepareNicknamePicker, startNicknamePicker } from './nickname-picker'

export interface PickerForTests {
  readonly page: Page
  readonly toasts: string[]
  /** Everybody as `甲=甲,乙`, with the number of messages. */
  people(): string
  /** While it is set, saves are refused. */
  refusal: string
}

/** The picker of the first of these people, in a browser. Each has a message under its first nickname. */
export function openPicker(people: Readonly<Record<string, readonly string[]>>): PickerForTests {
  connectEngine(engineForTests())
  const state = createState()
  const declarants = Object.entries(people).map(([name, nicknames]) => ({
    ...{ id: name, name, nicknames, pricingProfileId: 'default-pricing-profile' },
    ...{ multiPricingEnabled: false, allowedPricingProfileIds: ['default-pricing-profile'] },
    bareZodiacOrderMode: 'expanded-numbers' as const,
  }))
  const orders = declarants.map(({ id }) =>
    bookedOrderForTests({ id: `order-${id}`, groupId: id, declarantId: id, nickname: id }),
  )
  const intake = AndroidIntakeRecognitionController.createContext({
    ...{ ...state, declarants },
    ledger: { ...state.ledger, orders },
  })

  const toasts: string[] = []
  // Taken once at opening, so a refused save hands back this state object whatever the page has
  // adopted since.
  const stored = intake.state
  // Reads the refusal at the time of the call, so a test can switch it on and off. The picker is
  // declared further down, which is fine as long as nothing saves before that line has run.
  const save = async () =>
    picker.refusal ? { ok: false, code: 'full', reason: picker.refusal, state: stored } : { ok: true }
  const page = {
    ...{ intake, declarants: [], memory: emptyShellMemory(), section: pageElement },
    ...{ adoptDomain: intake.adopt, adoptDraft: intake.patchDraft, showToast: (text: string) => toasts.push(text) },
    store: { transact: (command: () => unknown) => command(), save },
    feedback: { metric: () => {}, failure: () => {} },
    ports: new Proxy({}, { get: () => new Proxy({}, { get: () => () => null }) }),
    // A getter, since a plain property would keep showing the state from before the first
    // adoption.
    get state() {
      return intake.state
    },
  } as unknown as Page
  const picker: PickerForTests = {
    ...{ page, toasts, refusal: '' },
    // The list of nicknames turns into text with commas, so 甲 with two nicknames and one message
    // gives `甲=甲,乙 1`.
    people: () => page.declarants.map(({ name, nicknames, orders }) => `${name}=${nicknames} ${orders}`).join(' '),
  }

  syncDomainDeclarants(page)
  page.selectedDeclarant = page.declarants[0] ?? null
  const card = Object.assign(document.createElement('div'), { id: 'nicknameAcceptCard', className: 'policy-card' })
  pageElement('declarantSettings').append(card)
  pageElement('declarantSettings').classList.add('show')
  const screen: DeclarantsScreen = { page, policyReturnToList: false, show: () => {} }
  startNicknamePicker(screen)
  prepareNicknamePicker(screen)
  return picker
}
