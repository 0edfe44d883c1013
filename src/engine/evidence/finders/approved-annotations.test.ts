import { expect, test } from 'vitest'
import type { SemanticEvidence } from '../evidence-token'
import { normalizedText } from '../scan-text'
import { cutFrom, told } from '../tokens-for-tests'
import {
  approvedAngleGroupBoundaryEvidence,
  approvedAttributeFullSetQuantifierEvidence,
  approvedPrefixAnnotationEvidence,
  approvedZodiacSelectionLabelEvidence,
} from './approved-annotations'

const notes = (message: string): readonly SemanticEvidence[] => {
  const scanText = normalizedText(message)
  return cutFrom(message, [
    ...approvedPrefixAnnotationEvidence(message, scanText),
    ...approvedAttributeFullSetQuantifierEvidence(message, scanText),
    ...approvedAngleGroupBoundaryEvidence(scanText),
    ...approvedZodiacSelectionLabelEvidence(scanText),
  ])
}

const ROUND = '噪声 approved-leading-round-annotation'
const PREFIX = '噪声 approved-business-prefix-annotation'
const OPEN = '噪声 group-boundary'

test.each([
  // Before an order
  ['第3场 鼠各10', `${ROUND}〈第3场〉`],
  ['新澳门，第2场：特码', `${ROUND}〈第2场〉`],
  ['01各10；十二场,新澳门02各10', `${ROUND}〈十二场〉`],
  ['第3场。鼠各10', `${ROUND}〈第3场〉`],
  ['第3场鼠各10', `${ROUND}〈第3场〉`], // 3 is no number that is played
  ['鼠 第3场 牛各10', '噪声 unresolved-business-modifier〈第3场〉'],
  ['鼠 3场 牛各10', ''],
  ['今晚 香港 01各10', `${PREFIX}〈今晚〉`],
  ['01各10 今晚 02各10', ''],
  // All numbers of an attribute
  ['全部 大数各10', '噪声〈全部〉'],
  ['全部 大数各0', ''],
  ['全部 大数；各10', ''],
  // Angle brackets
  ['<01.02.03>各10', `${OPEN}〈<〉 ${OPEN}〈>〉`],
  ['<01、02>各10元，共20新', `${OPEN}〈<〉 ${OPEN}〈>〉`],
  ['🐭<<鼠各10>各5>', `${OPEN}〈<〉 ${OPEN}〈>〉 ${OPEN}〈<〉 ${OPEN}〈>〉`],
  ['<01.02>各10三中三', ''],
  ['<01.02>各0', ''],
  ['<01.02.03>', ''],
  ['<哈哈>各10', ''],
  ['>01.02各10', ''],
  // A label behind a zodiac
  ['鼠的生肖各10', '噪声 zodiac-selection-label〈的生肖〉'],
  ['我的生肖各10', ''],
  ['鼠的生肖10', ''],
])('%s', (message, expected) => expect(told(notes(message))).toBe(expected))

// Without these ids the notes would count as words that nobody understood.
test.each([
  ['第3场 鼠各10', 'ontology.annotation.leading-round'],
  ['今晚 鼠各10', 'ontology.annotation.approved-business-prefix'],
  ['全部 大数各10', 'ontology.selection.attribute-full-set-quantifier'],
  ['<鼠各10>', 'ontology.boundary.angle-group'],
  ['鼠的生肖各10', 'ontology.annotation.zodiac-selection-label'],
])('the context closes the note in %s', (message, id) => {
  expect(notes(message)[0]?.knowledgeIds).toContain(`${id}.context-closed`)
})
