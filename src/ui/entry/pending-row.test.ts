/*
 * Checks the view of a single question without a browser page: the text of its buttons, the place
 * each leads to and the step it names. `buttons` joins these into strings such as `重复 3-5 #1`,
 * meaning the characters from 3 up to but not including 5, and step 1.
 */
import { expect, test } from 'vitest'
import type { DraftPendingItem } from '../../ledger/records/workspace-records'
import { tapButtons, viewText } from '../controls/view-for-tests'
import { pendingRow } from './pending-row'
import type { ShowPlace } from './recognised-pieces'

const TEXT = '05、52、33、60各20'

const item = (members: object): DraftPendingItem =>
  ({
    id: 'question',
    nickname: '甲',
    start: 0,
    end: TEXT.length,
    sourceText: TEXT,
    reason: '',
    ...members,
  }) as DraftPendingItem

/**
 * Finds the first occurrence, so a place must stand only once in `TEXT`. For 52 this gives 3 to 5,
 * for 60 it gives 9 to 11.
 */
const at = (...places: string[]) =>
  places.map((place) => ({ start: TEXT.indexOf(place), end: TEXT.indexOf(place) + place.length }))

const issue = (reason: string, ...places: string[]) => {
  const sourceRanges = at(...places)
  return { reason, sourceRange: sourceRanges[0], sourceRanges }
}

/**
 * The row is drawn with index 1, so its first issue is step 1 and its second is step 2.
 */
const stepOf = (pendingIndex: number, issueIndex: number): number => pendingIndex + issueIndex

const view = (members: object, show: ShowPlace = () => {}) =>
  pendingRow(item(members), { index: 1, stepOf, text: TEXT, attachmentEditor: undefined, show })

const row = (members: object) => viewText(view(members))

/** The texts of its buttons, with the place and the target that each leads to. */
function buttons(members: object): readonly string[] {
  const places: string[] = []
  const texts = tapButtons(view(members, ({ start, end, target }) => places.push(`${start}-${end} #${target}`)))
  // Pairing by index needs the buttons pressed in the order of their texts.
  return texts.map((text, index) => `${text} ${places[index]}`)
}

test('each reason leads to its place, and several places have a button each', () => {
  const two = { review: { issues: [issue('重复', '52', '60'), issue(' ', '33')] } }
  expect(buttons(two)).toEqual([
    `${TEXT} 3-5 #1`,
    '重复 3-5 #1',
    '前面的52 3-5 #1',
    '后面的60 9-11 #1',
    '待确认 6-8 #2',
  ])
  expect(row(two).replace(/<[^>]*>/g, '')).toContain('重复（前面的52 / 后面的60）；待确认')
  // The first two buttons, the text and the reason, are left out; from three places on they are
  // numbered instead of called front and back.
  expect(buttons({ review: { issues: [issue('重复', '05', '52', '33')] } }).slice(2)).toEqual([
    '第1处05 0-2 #1',
    '第2处52 3-5 #1',
    '第3处33 6-8 #1',
  ])
})

// The shared reason leads to the first place and its step, while the button of the second place
// keeps step 2.
test('equal reasons are said once, with each of their places', () => {
  expect(buttons({ review: { issues: [issue('没写金额', '52'), issue('没写金额', '60')] } }).slice(1)).toEqual([
    ...['没写金额 3-5 #1', '前面的52 3-5 #1', '后面的60 9-11 #2'],
  ])
})

test('an item without issues speaks for itself', () => {
  const presentation = { text: TEXT, beforeIssue: '05、', issueText: '52', afterIssue: '、33', issueRange: at('52')[0] }
  expect(row({ presentation })).toContain('05、<mark>52</mark>、33')
  // The range of the issue wins over that of the whole item, so both buttons lead to 3-5.
  expect(buttons({ reason: '52不在01至49内', presentation })).toEqual(['05、52、33 3-5 #1', '52不在01至49内 3-5 #1'])
  // Without a source text the body is cut from the whole text; if that is empty too, a fixed
  // wording stands in.
  expect(buttons({ sourceText: '', start: 3, end: 5 })[0]).toBe('52 3-5 #1')
  expect(buttons({ sourceText: '', end: 0 })[0]).toBe('原文待确认 0-0 #1')
})

test('chat text stays text', () => {
  const segments = [{ text: '<img src=x>', issueIds: ['a'] }]
  expect(row({ reason: '<b>', presentation: { segments } })).toContain('<mark>&lt;img src=x&gt;</mark>')
})
