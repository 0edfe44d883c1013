/*
 * Holds incremental recognition to a promise: after an edit the session tells the same as a
 * recognition of the whole text, though just the touched parts are recognised again. A reader
 * keeps the cache from one text to the next and notes each text that reaches the recogniser, so
 * tests can compare the result and the work behind it. Chosen edits stand in tables, random ones
 * in a property, and the last test follows findings that are worked out later.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import type { DeferredDiagnosticTask, SemanticRecognitionSession } from '../../recognition/session-records'
import { recognize } from '../recognition-entry'
import { recognizeIntakeSourceIncrementally } from './incremental-recognition'
import type { IncrementalRecognitionCache } from './message-cache'

/** Reads one text after another, as a user edits it, and tells which texts had to be recognised for it. */
function createReader(registeredNicknameKeys: readonly string[] = []) {
  // Kept between calls, so the order of reads matters and each test needs a reader of its own.
  let previous: IncrementalRecognitionCache | undefined
  return (sourceText: string, contextSignature = '') => {
    const recognized: string[] = []
    const { session, cache, counts } = recognizeIntakeSourceIncrementally({
      sourceText,
      contextSignature,
      registeredNicknameKeys,
      ...(previous && { previous }),
      // The real recogniser does the work and its input is merely noted, so the sessions can be
      // compared with those of a whole recognition.
      recognizeSource: (text, options) => {
        recognized.push(text)
        return recognize(text, undefined, { ...options, registeredNicknameKeys })
      },
    })
    previous = cache
    return { session, counts, recognized }
  }
}

/** All that a session tells of its text. */
const contentOf = ({ sessionId, ...content }: SemanticRecognitionSession) => content

const ORDERS = '张三:\n特码01各10\n李四:\n特码02各5，三中三05.06'

// The last column lists what is recognised after the edit, and an empty list means that the cache
// was enough. Such a text can join lines that stand apart: 香港 and 03各5 of 张三 are read together,
// without the messages between them.
test.each([
  ['a new message', ORDERS, `${ORDERS}\n张三:\n03各5`, ['张三:\n03各5']],
  ['a change in the middle', `张三:\n04各1\n${ORDERS}`, `张三:\n04.05.06各1\n${ORDERS}`, ['张三:\n04.05.06各1']],
  [
    'more orders before, in as many characters',
    `王五:\n04.05各111\n${ORDERS}`,
    `王五:\n04各1，05各2\n${ORDERS}`,
    ['王五:\n04各1，05各2'],
  ],
  ['lines above', ORDERS, `\r\n\n${ORDERS}`, []],
  [
    'another heading, for its sender alone',
    `张三:\n香港六合彩\n张三:\n01各5\n${ORDERS}`,
    `张三:\n老澳\n张三:\n01各5\n${ORDERS}`,
    ['张三:\n老澳', '张三:\n老澳\n张三:\n01各5', '张三:\n老澳\n张三:\n特码01各10'],
  ],
  [
    'an order behind the one that a heading was for',
    '张三:\n香港\n张三:\n新\n张三:\n01各5\n张三:\n02各5',
    '张三:\n香港\n张三:\n新\n张三:\n01各5\n张三:\n03各5',
    ['张三:\n香港\n张三:\n03各5'],
  ],
  [
    'a sender whose name could be an order',
    `特码 12:30\n01各5\n${ORDERS}`,
    `特码 12:30\n02各5\n${ORDERS}`,
    ['增量消息:\n02各5'],
  ],
  ['a 1 that now confirms, as does the one before it', `${ORDERS}\n张三:\n1`, `${ORDERS}\n张三:\n1\n张三:\n1`, []],
  ['a 1 that may bet again', `${ORDERS}\n张三:\n1\n张三:\n1`, `${ORDERS}\n张三:\n1`, ['张三:\n1']],
  ['what nobody is known to have sent', `01各5\n${ORDERS}`, `02各5，03各5\n${ORDERS}`, []],
  [
    'the sender of what nobody was known to have sent',
    `张三 <12:30>\n01各5\n${ORDERS}`,
    `张三:\n01各5\n${ORDERS}`,
    ['张三:\n01各5'],
  ],
  [
    'an order beside those whose draw is in doubt',
    `${ORDERS}\n张三:\n03各5\n张三:\n都是香港的`,
    `${ORDERS}\n张三:\n03各5\n张三:\n04各5\n张三:\n都是香港的`,
    ['张三:\n都是香港的\n张三:\n04各5'],
  ],
])('only what it touches is read again: %s', (_, before, after, changes) => {
  // 特码 is registered as a nickname for the row where 特码 12:30 heads a message. The whole
  // recognition below needs the same key, or the two sessions could differ for that reason alone.
  const read = createReader(['特码'])
  read(before)
  const { session, recognized } = read(after)
  expect(recognized).toEqual(changes)
  expect(contentOf(session)).toEqual(contentOf(recognize(after, undefined, { registeredNicknameKeys: ['特码'] })))
})

/**
 * Sixty messages against the two of ORDERS, so hardly anything in the cache could serve.
 */
const MANY_ORDERS = Array.from({ length: 60 }, (_, index) => `张三:\n01各${index + 1}`).join('\n')

test.each([
  ['no sender at all', '01各5', '02各5'],
  ['most messages are new', ORDERS, MANY_ORDERS],
  [
    'a total is left alone',
    '张三:\n08 19各10\n张三:\n平特兔50 合计70',
    '张三 <12:30>\n08 19各10\n张三:\n平特兔50 合计70',
  ],
])('all is read again: %s', (_, before, after) => {
  const read = createReader()
  // A single text, equal to the whole input, shows that no part was read by itself.
  read(before)
  expect(read(after).recognized).toEqual([after])
})

test.each(['香港的', '香港'])('%s holds the order before it until it is taken out again', (said) => {
  const read = createReader()
  // The third text is the first one again and must give back the order that the second withheld,
  // so the cache may not keep it as lost.
  const counts = [ORDERS, `${ORDERS}\n张三:\n${said}`, ORDERS].map((text) => read(text).session.orders.length)
  expect(counts).toEqual([2, 1, 2])
})

test('三中三 alone holds the orders under it', () => {
  const read = createReader()
  // The lines with the numbers never change, so their reading has to follow the play above them,
  // there and back.
  const counts = ['特码', '三中三', '特码'].map((play) => {
    const text = `张三:\n${play}\n张三:\n01.02.03各10`
    const { session } = read(text)
    expect(contentOf(session)).toEqual(contentOf(recognize(text)))
    return session.orders.length
  })
  expect(counts).toEqual([1, 0, 1])
})

test('the counts tell what was reused', () => {
  const read = createReader()
  // The numbers come in the order in which the members were added to the counts, so another order
  // there would break this test.
  const countsOf = (...input: Parameters<typeof read>) => Object.values(read(...input).counts)
  // Two messages read for the first time give 2, 0, 2, 1. Read again unchanged, they give 0, 2, 2,
  // 0: the first two numbers trade places and the third stays their sum.
  expect(countsOf(ORDERS)).toEqual([2, 0, 2, 1])
  expect(countsOf(ORDERS)).toEqual([0, 2, 2, 0])
  expect(countsOf(`${ORDERS}\n张三:\n03各5`)).toEqual([1, 2, 3, 0])
  // Another signature gives the numbers of a first read, although both messages were in the cache.
  expect(countsOf(ORDERS, 'another zodiac table')).toEqual([2, 0, 2, 1])
})

test('however a text is changed, the result is that of a whole recognition', () => {
  const head = fc.constantFrom('张三:', '李四:', '李四 <12:30>')
  const body = fc.constantFrom(
    '香港六合彩',
    '老澳',
    '新',
    '港老新',
    '好的',
    '香港的',
    '1',
    '01各5',
    '01各5 收到',
    '馬各10元，三中三０5.06',
    '能不能写：08 20各40',
    '05各10 共15',
    '手滑 05各10',
    '01不要了，07各10',
    '港02.03各5',
  )
  // The newline at the end keeps the next head on a line of its own when messages are joined.
  const message = fc.tuple(head, body).map((lines) => `${lines.join('\n')}\n`)
  const messages = fc.array(message, { maxLength: 4 })
  // Lines above the first head have no sender, which the generated messages cannot give by
  // themselves.
  const above = fc.constantFrom([], ['香港\n'], ['三中三\n'])
  const opening = fc.tuple(above, messages).map((lines) => lines.flat())
  // Start and end stay while the middle is exchanged. As each list may be empty, this covers
  // inserting, deleting and replacing, and also a text that becomes empty.
  fc.assert(
    fc.property(opening, messages, messages, messages, (start, removed, added, end) => {
      const read = createReader()
      read([...start, ...removed, ...end].join(''))
      const after = [...start, ...added, ...end].join('')
      expect(contentOf(read(after).session)).toEqual(contentOf(recognize(after)))
    }),
    { numRuns: 20 },
  )
}, 30_000)

test('a closer look that was put off speaks of the places and orders of the whole text', () => {
  const tasks: DeferredDiagnosticTask[] = []
  const read = (sourceText: string, previous?: IncrementalRecognitionCache) =>
    recognizeIntakeSourceIncrementally({
      sourceText,
      contextSignature: '',
      ...(previous && { previous }),
      recognizeSource: (text, { onPendingDiagnosticTask: onTask }) => {
        const { classified } = recognize(text)
        const sourceRange = { start: 0, end: text.length }
        // The task speaks in places of the text that was recognised, counted from 0, so they have
        // to be moved to where that text stands in the whole.
        onTask?.({ sourceRange, run: () => ({ sourceRange, reviewGroupIds: [], classified }) })
        return recognize(text)
      },
      onPendingDiagnosticTask: (task) => tasks.push(task),
    })
  // The inner read runs first and leaves its task at the head of the list, where slice(1) drops
  // it.
  const { session } = read(`老王:\n01各5\n${ORDERS}`, read('老王:\n01各5').cache)
  // Without findings the comparison below would hold for two empty lists and prove nothing.
  expect(session.classified).not.toEqual([])
  expect(tasks.slice(1).flatMap((task) => task.run()?.classified ?? [])).toEqual(session.classified)
})
