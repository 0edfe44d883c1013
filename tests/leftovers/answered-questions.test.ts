import fc from 'fast-check'
import { expect, test } from 'vitest'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import { updateDraftContinuation } from '../../src/ledger/drafts/continuation-edits'
import { connectEngine } from '../../src/ledger/engine-access/engine'
import type { WorkspaceState } from '../../src/ledger/records/workspace-records'
import { submitSource } from '../../src/ledger/submission/submit-source'
import { createState } from '../../src/ledger/workspace/workspace-state'

connectEngine(AndroidSemanticRecognizer)

/** What people write; where it is wrong, both what they wrote and what they meant. */
const LINES = [
  '01.02各10',
  '平特鸡100',
  '包红波50',
  '鼠牛虎各数5',
  '三中三 11.12.13各10 14.15.16各20',
  '二连肖鼠牛10 {虎兔龙|虎兔}20',
  '二连肖{羊猴鸡|羊猴}20 狗猪30',
  '三中三23.24.25各10 {26.27|26.27.28}各20',
  '三中三01.02.03，04.05.06各10\n{07.08|07.08.09}各5',
  '五不中31.32.33.34.35 100元\n{36.37|36.37.38.39.40 50元}',
  '二中二41.42各20 {43.44.45|43.44}各30',
  '03各10\n{04各|04各20}\n05各5',
  '特码{46 47|46 47各10}',
  '{平特马|平特马100}',
  '{平尾7尾|平尾7尾50}，三连肖蛇狗龙30',
  '特肖猪50\n{单双各|单数各5}',
  '{包蓝波|包蓝波100}。{特肖龙|特肖龙30}',
]
const MISTAKE = /\{([^|]*)\|([^}]*)\}/g

const message = fc.record({
  head: fc.constantFrom('张三:', '李四 20:11', '王五：'),
  // The draw may stand in a message of its own.
  draw: fc.constantFrom('', '', '香港\n', '老澳', '老澳\n\nHEAD\n'),
  places: fc.array(fc.nat(), { minLength: 1, maxLength: 3 }),
})

/** Each line at most once, so that its mistake is found again. */
function chatOf(messages: readonly { head: string; draw: string; places: readonly number[] }[]): string {
  const lines = [...LINES]
  return messages
    .map(({ head, draw, places }) => {
      const own = places.flatMap((place) => lines.splice(place % lines.length, 1))
      return `${head}\n${draw.replace('HEAD', head)}${own.join('\n')}`
    })
    .join('\n\n')
}

const booksOf = ({ ledger }: WorkspaceState): readonly string[] =>
  ledger.orders
    .map(({ nickname, region, gameplay, mode, selections, amount, totalAmount }) =>
      JSON.stringify([nickname, region, gameplay, mode, selections, amount, totalAmount]),
    )
    .toSorted()

test('answered in whatever order, the books hold what the corrected chat says at once', { timeout: 120_000 }, () => {
  const chats = fc.array(message, { minLength: 1, maxLength: 3 }).map(chatOf)
  fc.assert(
    fc.property(chats, fc.infiniteStream(fc.nat()), fc.boolean(), (chat, chance, isSubmittedEachTime) => {
      const first = submitSource(createState(), chat.replace(MISTAKE, '$1'))
      const atOnce = submitSource(createState(), chat.replace(MISTAKE, '$2'))
      const books = booksOf(atOnce.state)
      // Some mistakes change how the orders beside them are read.
      fc.pre(first.ok && atOnce.ok && !atOnce.retainedSource && booksOf(first.state).every((o) => books.includes(o)))

      const mistakes = [...chat.matchAll(MISTAKE)]
      let state: WorkspaceState = first.state
      while (mistakes.length) {
        const [[, wrong = '', right = ''] = []] = mistakes.splice((chance.next().value ?? 0) % mistakes.length, 1)
        expect(state.draft).toContain(wrong)
        const text = state.draft.replace(wrong, right)
        state = updateDraftContinuation(state, text).state
        if (mistakes.length && !isSubmittedEachTime) continue
        // Until the next answer nobody may be able to tell what this one means.
        const answer = submitSource(state, text)
        if (answer.ok) state = answer.state
      }
      expect([state.draft, booksOf(state)]).toEqual(['', books])
    }),
    { seed: 27, numRuns: 100 },
  )
})
