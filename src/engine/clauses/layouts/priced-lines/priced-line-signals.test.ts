/*
 * Pairs each signal with one text that must raise it and with near misses that must not. Every
 * text becomes a message, through messageOf when it holds 〈 and through orderOf otherwise, then a
 * layout through independentLineBlocks, and signalsOf returns the functions that held. They are
 * compared by their name property, so renaming a signal function breaks its row.
 */
import { expect, test } from 'vitest'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { independentLineBlocks } from './priced-line-cuts'
import { signalsOf } from './priced-line-signals'

/** Of a plain order, or of written tokens. */
const signalsIn = (text: string): readonly string[] =>
  [...signalsOf(independentLineBlocks(text.includes('〈') ? messageOf(text) : orderOf(text)))].map(({ name }) => name)

/**
 * A pricing word and its amount. Near misses that put a bare 金额〈10〉 in its place keep the amount
 * and lose the word, so the line no longer counts as locally priced.
 */
const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'
const BREAK = '噪声〈\n〉'
/**
 * This is noise and not a selection, so a line holding it passes only where the invalid attribute
 * is accepted in place of a selection.
 */
const INVALID = '噪声〈5头〉{ontology.attribute.number-head.invalid}'
const GROUPS = '玩法〈三中三〉 噪声〈复〉{grouping.system-combination}'
/**
 * Without this word the 复 of GROUPS leaves nothing unresolved, which is what the first near miss
 * of that signal relies on.
 */
const ODD = '噪声〈改〉{ontology.command.unresolved-business-modifier}'
/**
 * Exactly one group of 三中三: repeated on the second line it is 3 < 3, which fails, while 04 and 05
 * give 2 < 3.
 */
const NUMBERS = '号码〈01〉 号码〈02〉 号码〈03〉'

// A near miss usually breaks a single condition: in 01各10, then 02各20 30元, the second line has two
// positive amounts where one is asked for.
test.each([
  ['hasUnownedPricedSourceSiblings', '甲各10\n乙各20', ['甲各10，乙各20', '甲各10\n各20', '特码\n甲各10\n乙各20']],
  ['hasExplicitGameplayBlocks', '特码01各10三中三02各20\n03各10', ['01特码02三中三03\n04', '特码01各10\n三中三02各20']],
  ['hasSelfContainedNumberAmountPairLine', '01//10 02//20\n03//30', ['01//10\n02//20']],
  [
    'hasUnpricedPrefixAndExplicitPricedSibling',
    '01\n特码02各10',
    ['01\n02特码各10', '01各5\n特码02各10', '01\n特码02'],
  ],
  [
    'hasRepeatedLocallyPricedSelectionSourceSiblings',
    '鼠各10，牛各20',
    ['01各10，02各20', '特肖鼠各10，牛各20', '鼠各10，牛20元'],
  ],
  [
    'hasLocallyPricedInvalidAttributeSibling',
    `${INVALID} ${EACH} ${BREAK} 号码〈01〉 ${EACH}`,
    [`${INVALID} ${EACH} ${BREAK} 号码〈01〉 金额〈10〉`, `号码〈01〉 ${EACH} ${BREAK} 号码〈01〉 ${EACH}`],
  ],
  ['hasPhysicalLocallyPricedSiblings', '01各10\n02 20元', ['01各10，02 20元', '01各10\n02', '01各10\n02各20 30元']],
  ['hasObservablePricedPrefix', '01各10，02', ['01\n02各10', '01各10；02；03']],
  [
    'hasPhysicalMultiPricedDirectZodiacSibling',
    '特肖鼠10元牛20元\n虎30元',
    ['特肖鼠10元牛20元，虎30元', '二连肖鼠10元牛20元\n虎30元', '特肖鼠10元牛20元\n虎'],
  ],
  [
    'hasCapabilityClosedNumericLine',
    `玩法〈特码〉 号码〈01〉 金额〈10〉{ontology.amount.capability-terminal-bare} ${BREAK} 号码〈02〉`,
    [`号码〈01〉 金额〈10〉{ontology.amount.capability-terminal-bare} ${BREAK} 玩法〈特码〉 号码〈02〉`],
  ],
  [
    'hasDirectZodiacWeakPricedSibling',
    `玩法〈特肖〉 生肖〈鼠〉 金额〈10〉{ontology.amount.compact-zodiac-suffix} 噪声〈，〉 号码〈01〉 ${EACH}`,
    [
      `玩法〈特肖〉 生肖〈鼠〉 金额〈10〉{ontology.amount.compact-zodiac-suffix} 噪声〈。〉 号码〈01〉 ${EACH}`,
      `玩法〈特肖〉 生肖〈鼠〉 金额〈10〉{ontology.amount.compact-zodiac-suffix} 噪声〈，〉 号码〈01〉`,
    ],
  ],
  ['sharedHeadingHasLocalPricedAndUnpricedSiblings', '特码\n01各10\n02鼠', ['特码\n01各10\n02.03', '01各10\n02鼠']],
  [
    'hasRepeatedDashSeparatedLocalSibling',
    `号码〈01〉 ${EACH} 噪声〈--〉 号码〈02〉 ${EACH}`,
    [
      `号码〈01〉 ${EACH} ${BREAK} 号码〈02〉 ${EACH}`,
      `号码〈01〉 ${EACH} 噪声〈--〉 号码〈02〉 ${EACH} ${BREAK} 号码〈03〉`,
    ],
  ],
  [
    'hasIndependentNumberPricingConflict',
    '01各10 20元\n02各30',
    ['01各10\n02各30', '鼠各10 20元\n02各30', '01各10 20元\n02'],
  ],
  [
    'hasUnresolvedParenthesizedPrice',
    `号码〈01〉 噪声〈(〉{ontology.pricing.parenthesized-price.unresolved} ${BREAK} 号码〈02〉 ${EACH}`,
    [`号码〈01〉 噪声〈(〉{ontology.pricing.parenthesized-price.unresolved} ${BREAK} 号码〈02〉 金额〈10〉`],
  ],
  [
    'hasUnresolvedGroupingAndIndependentNumberSibling',
    `${GROUPS} ${ODD} ${NUMBERS} ${EACH} ${BREAK} 号码〈04〉 号码〈05〉 ${EACH}`,
    [
      `${GROUPS} ${NUMBERS} ${EACH} ${BREAK} 号码〈04〉 ${EACH}`,
      `${GROUPS} ${ODD} ${NUMBERS} ${EACH} ${BREAK} ${NUMBERS} ${EACH}`, // one more group
      `${GROUPS} ${ODD} ${NUMBERS} ${EACH} ${BREAK} 号码〈50〉 ${EACH}`,
    ],
  ],
  [
    'hasIncompatibleExplicitNumberSibling',
    '二连肖鼠牛各10\n01各20',
    ['二连肖鼠牛各10\n老澳01各20', '二连肖鼠牛各10\n50各20', '三中三鼠牛各10\n01各20', '二连肖鼠牛各10，01各20'],
  ],
])('%s', (signal, shown, missing) => {
  // Other signals may show for the same text, so only membership is checked and not the whole set.
  expect(signalsIn(shown)).toContain(signal)
  // The text is passed as the message of the assertion, so that a failure tells which near miss
  // raised the signal.
  for (const text of missing) expect(signalsIn(text), text).not.toContain(signal)
})
