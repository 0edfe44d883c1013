/*
 * Checks which knowledge ids a word gets from its own text and from the tokens around it. Each
 * case names a word, writes a note that contains it, and compares the ids of the first token with
 * that text, joined by blanks in the order they were cited. An empty expectation means that the
 * token carries no ids. Many words recur in different surroundings, so that the neighbours alone
 * decide the outcome.
 */
import { expect, test } from 'vitest'
import { written } from '../tokens-for-tests'
import { knowledgeEnrichment } from './knowledge-enrichment'

/** What the first token with this text knows. */
const knowledgeOf = (raw: string, note: string) =>
  knowledgeEnrichment(written(note))
    .find((token) => token.raw === raw)
    ?.knowledgeIds?.join(' ') ?? ''

const EACH = 'ontology.pricing.per-selection pricing.per-selection'
const PRICE = '介词〈各〉 金额〈10〉'
const UNREAD = 'ontology.amount.unresolved-operand'
/**
 * The second id needs context: 买 before an amount or before a play that is priced later gets both,
 * while a 买 that ends the note gets only the first.
 */
const PLACED = 'ontology.command.place ontology.command.place.context-closed'
/**
 * Holds only on a line with both a selection and an amount, so the same 下期 after a line break gets
 * nothing.
 */
const LATER = 'ontology.command.future-order-scheduling'

// A word alone, and what its neighbours make of it.
test.each([
  ['各', `号码〈01〉 ${PRICE}`, EACH],
  ['各 .数', '号码〈01〉 介词〈各 .数〉 金额〈10〉', EACH],
  ['元', `号码〈01〉 ${PRICE} 噪声〈元〉`, 'ontology.amount.money-unit'],
  ['元', `噪声〈元〉 号码〈01〉 ${PRICE}`, ''],
  ['，', '噪声〈，〉', 'ontology.boundary.weak'],
  ['新澳 门', '彩种 新澳门六合彩〈新澳 门〉', 'ontology.region.new-macau'],

  ['买', '生肖〈鼠〉 噪声〈 〉 噪声〈买〉 金额〈10〉', PLACED],
  ['买', `噪声〈买〉 玩法〈特肖〉 生肖〈鼠〉 ${PRICE}`, PLACED],
  ['买', `生肖〈鼠〉 ${PRICE} 噪声〈买〉 彩种〈香港〉 玩法〈特肖〉`, PLACED],
  ['买', `彩种〈香港〉 生肖〈鼠〉 ${PRICE} 噪声〈买〉 玩法〈特肖〉`, 'ontology.command.place'],
  ['买', `生肖〈鼠〉 ${PRICE} 噪声〈买〉`, 'ontology.command.place'],

  ['三', '噪声〈三〉', UNREAD],
  ['一', '号码〈01〉 噪声〈一〉 号码〈02〉', UNREAD],
  ['一', `号码〈01〉 噪声〈一〉 号码〈02〉 ${PRICE}`, 'ontology.relation.number-chain-ordinal-connector'],
  ['二', `号码〈01〉 噪声〈二〉 ${PRICE}`, UNREAD],
  ['二', `号码〈01〉 噪声〈一〉 号码〈02〉 噪声〈二〉 ${PRICE}`, 'ontology.relation.number-chain-ordinal-connector'],
  ['一', `${PRICE} 单位〈元〉 噪声〈一〉 号码〈02〉 ${PRICE}`, 'ontology.boundary.ocr-number-separator.context-closed'],

  ['老板改下', '噪声〈老板改下〉', 'ontology.command.unresolved-business-modifier'],
  ['下期', `号码〈01〉 ${PRICE} 噪声〈下期〉`, LATER],
  ['下期见', `号码〈01〉 ${PRICE} 噪声〈下期见〉`, LATER],
  ['下期', `号码〈01〉 ${PRICE} 噪声〈\n〉 噪声〈下期〉`, ''],

  ['尾', '号码〈5〉 噪声〈尾〉', 'ontology.selection.unresolved-tail-label'],
  ['尾', '噪声 tail-slot-suffix〈尾〉{structure.compact-multiple-tails}', 'structure.compact-multiple-tails'],

  ['五不中', '玩法〈五不中〉', 'structure.not-in-fixed-group'],
  ['二连尾', '玩法〈二连尾〉', 'structure.linked-tail-fixed-group'],
  ['平', '玩法 平尾〈平〉', 'gameplay.ping-tail'],
  ['肖', '玩法 特肖〈肖〉', 'gameplay.special-zodiac'],
  // The 平特 before 二连肖 names no play of its own.
])('%s in %s', (raw, note, expected) => expect(knowledgeOf(raw, note)).toBe(expected))
