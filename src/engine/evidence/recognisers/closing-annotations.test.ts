/*
 * Runs the closing step on short messages whose board already holds some tokens, then compares the
 * whole board as one line of text. Each row gives the message, the tokens known beforehand and the
 * tokens expected afterwards; where the last two are equal, the step has to leave the board alone.
 * Expected tokens stand in board order and not in text order: a new one follows the known ones, as
 * 平 does in 平猴.龙各10, while a reread one keeps its place. The word before 〈〉 is the normalized
 * value, left out where it equals the text.
 */
import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { told, written } from '../tokens-for-tests'
import { closingAnnotations } from './closing-annotations'

/** What is found in a message of which some tokens are known. */
const read = (text: string, known: string) =>
  told(
    scanWith(text, (scan) => {
      // The known tokens have to be on the board before the step runs, because it counts and
      // rereads what it finds there: without 号码〈01〉 and 号码〈02〉 the 两 of 01.02两个号各10 would have
      // nothing to agree with.
      for (const token of written(known, text)) scan.board.append(token)
      closingAnnotations(scan)
    }),
  )

// Many rows come in pairs, one on either side of a limit. 两 agrees with 01.02 and 三 does not; a <
// makes the count begin anew, so 01<02.03 has two numbers for 两. Ten tails are the most a list may
// have, so the eleven digits from 0 round to 0 again stay unread. The colours need two heads
// before them, and the same colour twice gives one token.
test.each([
  // Without its 平 the order would be one of 特码
  ['平猴.龙各10', '生肖〈猴〉 生肖〈龙〉', '生肖〈猴〉 生肖〈龙〉 玩法 平特一肖〈平〉'],
  ['龙平各10', '生肖〈龙〉', '生肖〈龙〉 玩法 平特一肖〈平〉'],
  ['8尾3尾平各10', '属性〈8尾〉 属性〈3尾〉', '属性〈8尾〉 属性〈3尾〉 玩法 平尾〈平〉'],
  ['和平鼠各10', '生肖〈鼠〉', '生肖〈鼠〉'],

  ['门特新', '噪声〈门〉', '噪声 contextual-metadata-prefix〈门〉'],
  ['门特新', '噪声〈门特〉', '噪声〈门特〉'],

  ['02号以上各5', '号码〈02〉', '号码〈02〉 噪声 selection-reference-suffix〈以上〉'],
  ['02；以上各5', '号码〈02〉', '号码〈02〉'],
  ['02以上各买5', '号码〈02〉', '号码〈02〉 噪声 selection-reference-suffix〈以上〉'],
  ['02以上的', '号码〈02〉', '号码〈02〉'],

  ['01.02两个号各10', '号码〈01〉 号码〈02〉', '号码〈01〉 号码〈02〉 噪声 validated-selection-count〈两〉'],
  ['01.02两个数各10', '号码〈01〉 号码〈02〉', '号码〈01〉 号码〈02〉 噪声 validated-selection-count〈两〉'],
  ['01.02三个号各10', '号码〈01〉 号码〈02〉', '号码〈01〉 号码〈02〉'],
  [
    '01.02两码各10',
    '号码〈01〉 号码〈02〉',
    '号码〈01〉 号码〈02〉 噪声 validated-selection-count〈两〉 噪声 number-label〈码〉',
  ],
  [
    '01 02 两码各10',
    '号码〈01〉 号码〈02〉 号码 02〈两〉',
    '号码〈01〉 号码〈02〉 噪声 validated-selection-count〈两〉 噪声 number-label〈码〉',
  ],
  ['01 02 三码各10', '号码〈01〉 号码〈02〉 号码 03〈三〉', '号码〈01〉 号码〈02〉 噪声〈三〉'],
  [
    '01<02.03两个号各10',
    '号码〈01〉 噪声〈<〉 号码〈02〉 号码〈03〉',
    '号码〈01〉 噪声〈<〉 号码〈02〉 号码〈03〉 噪声 validated-selection-count〈两〉',
  ],

  [
    '01.02 2码各10',
    '号码〈01〉 号码〈02〉 号码 02〈2〉',
    '号码〈01〉 号码〈02〉 噪声 validated-selection-count〈2〉 噪声 number-label〈码〉',
  ],
  [
    '2个号12.13各10',
    '号码 02〈2〉 号码〈12〉 号码〈13〉',
    '噪声 validated-selection-count〈2〉 号码〈12〉 号码〈13〉 噪声 number-label〈个号〉',
  ],
  ['鼠4码各10', '生肖〈鼠〉 号码 04〈4〉', '生肖〈鼠〉 噪声 validated-selection-count〈4〉'],
  [
    '鼠红波21码各10',
    '生肖〈鼠〉 属性〈红波〉 号码〈21〉',
    '生肖〈鼠〉 属性〈红波〉 噪声 validated-selection-count〈21〉',
  ],
  ['鼠5码各10', '生肖〈鼠〉 号码 05〈5〉', '生肖〈鼠〉 噪声〈5〉'],
  ['鼠，12码各10', '生肖〈鼠〉 号码〈12〉', '生肖〈鼠〉 号码〈12〉'],
  ['12 13 2码各10', '号码〈12〉 号码〈13〉 号码 02〈2〉', '号码〈12〉 号码〈13〉 噪声〈2〉'], // two numbers, or 02 as well?
  ['12 13 5码各10', '号码〈12〉 号码〈13〉 号码 05〈5〉', '号码〈12〉 号码〈13〉 号码 05〈5〉'],
  ['01.02 4码各10', '号码〈01〉 号码〈02〉 号码 04〈4〉', '号码〈01〉 号码〈02〉 噪声〈4〉'], // who writes 02 writes 04
  ['12 13 5个号各10', '号码〈12〉 号码〈13〉 号码 05〈5〉', '号码〈12〉 号码〈13〉 噪声〈5〉'],
  ['49个号各1', '号码〈49〉', '噪声〈49〉'],
  ['49个号10', '号码〈49〉', '号码〈49〉'],
  ['12 13 5个各10', '号码〈12〉 号码〈13〉 号码 05〈5〉', '号码〈12〉 号码〈13〉 噪声〈5〉'],
  ['01.02 5个10', '号码〈01〉 号码〈02〉 号码 05〈5〉', '号码〈01〉 号码〈02〉 噪声〈5〉'],
  ['01.02 2个20', '号码〈01〉 号码〈02〉 号码 02〈2〉', '号码〈01〉 号码〈02〉 噪声〈2〉'], // 20 for each, or for both?
  [
    '01.02 2个15',
    '号码〈01〉 号码〈02〉 号码 02〈2〉',
    '号码〈01〉 号码〈02〉 噪声 validated-selection-count〈2〉 噪声 number-label〈个〉',
  ],
  ['01.02 1个10', '号码〈01〉 号码〈02〉 号码 01〈1〉', '号码〈01〉 号码〈02〉 噪声 validated-selection-count〈1〉'],
  ['12.13 1个10', '号码〈12〉 号码〈13〉 号码 01〈1〉', '号码〈12〉 号码〈13〉 噪声〈1〉'],
  ['1个10', '号码 01〈1〉', '号码 01〈1〉'],

  [
    '特尾1、3各10',
    '玩法〈特〉 号码〈1〉 号码〈10〉',
    '玩法〈特〉 号码〈10〉 噪声 tail-slot-prefix〈尾〉 属性 1尾〈1〉 属性 3尾〈3〉',
  ],
  ['特尾数1.3各10', '属性 1尾〈尾数1〉', '噪声 tail-slot-prefix〈尾数〉 属性 1尾〈1〉 属性 3尾〈3〉'],
  ['特尾0.1.2.3.4.5.6.7.8.9.0各10', '', ''],

  ['0头1头的红色绿色各10', '', '介词 intersection〈的〉 属性 红波〈红色〉 属性 绿波〈绿色〉'],
  ['0头1头的红色红色各10', '', '介词 intersection〈的〉 属性 红波〈红色〉'],
  ['0头的红色绿色各10', '', ''],

  ['龙数字+05.06各10', '', '噪声〈数字〉 噪声 selection-separator〈+〉'],

  [
    '01.02一个10',
    '介词〈一个〉{ontology.pricing.distributive-quantity} 号码 01〈一〉 金额〈10〉',
    '介词〈一个〉 金额〈10〉',
  ],
])('%s with %s', (text, known, tokens) => expect(read(text, known)).toBe(tokens))

test.each([
  ['01@02·03各10', '', '噪声 selection-separator〈@〉 噪声 selection-separator〈·〉'],
  ['01·02.03各10', '', '噪声 selection-separator〈·〉'], // signs, and no words
  ['三中三01@02·03各10', '玩法〈三中三〉', ''],
])('signs between the numbers of %s', (text, play, separators) => {
  // The play is empty in some rows, and so are the separators in others; trimming takes away the
  // blank that either would leave at the edge of the compared text.
  const known = `${play} 号码〈01〉 号码〈02〉 号码〈03〉`.trim()
  expect(read(text, known)).toBe(`${known} ${separators}`.trim())
})
