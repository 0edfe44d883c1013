import { isWithin, type SourceRange } from '../../language/source-text'
import { withKnowledge } from '../evidence-token'
import { matchAllWhen, matchAt } from '../lexicon/lexical-preflight'
import type { Scan } from '../scan-setup'
import { captured, capturedIfAny } from '../scan-text'

/** 金的单数, 单号码红波, 大∩红波: attributes that together are one selection. */
export function attributeOperands(scan: Scan): void {
  elementsBeforeAttributes(scan)
  classifiedSizesAndParities(scan)
  relationsBetweenAttributes(scan)
}

const attributesOf = ({ board }: Scan) => board.tokens.filter(({ kind }) => kind === '属性')

/** 金的单数; without a word between them only a parity may follow: 金单数. */
function elementsBeforeAttributes(scan: Scan): void {
  const { board, scanText } = scan
  for (const attribute of attributesOf(scan)) {
    const match = matchAt(scanText, attribute.start, ELEMENT_BEFORE)
    if (!match || !(capturedIfAny(match, 'relation') || /^[单双]数?$/u.test(attribute.normalized))) continue

    const element = captured(match, 'element')
    const known = board.tokens.find(({ start, end }) => start < element.end && end > element.start)
    if (!known) {
      board.push('属性', element, element.text, [ELEMENT_OPERAND])
    } else if (known.kind === '属性' && known.start === element.start && known.end === element.end) {
      board.replace(known, withKnowledge(known, ELEMENT_OPERAND))
    }
  }
}

const ELEMENT_OPERAND = 'ontology.attribute.bare-five-element-intersection-operand'
const ELEMENT_BEFORE = /(?<=(?<element>[金木水火土])\s*(?:(?<relation>[的与和且∩]|交叉)\s*)?)/duy

/** 单号码红波: 单 with a word for numbers, and another attribute in the words behind it. */
function classifiedSizesAndParities(scan: Scan): void {
  const { board, scanText, hasSizeParitySurface } = scan
  let wordsEnd = 0
  const operands = matchAllWhen(scanText, hasSizeParitySurface, CLASSIFIED_SIZE_OR_PARITY).map((match) => {
    const start = match.index + match[0].length
    // Operands among the same words reach equally far.
    if (start > wordsEnd) wordsEnd = start + (matchAt(scanText, start, WORDS)?.[0].length ?? 0)
    return { operand: captured(match, 'operand'), reach: { start, end: wordsEnd } }
  })

  for (const { start } of attributesOf(scan)) {
    const found = operands.find(({ reach }) => reach.start <= start && start <= reach.end)
    if (!found) continue
    board.push('属性', found.operand, `${found.operand.text}数`)
  }
}

const CLASSIFIER = '(?:号码|数字|[数号])'
const CLASSIFIED_SIZE_OR_PARITY = new RegExp(`(?<operand>[大小单双])\\s*${CLASSIFIER}\\s*`, 'dgu')
const WORDS = /[\p{Script=Han}∩\p{Zs}\t]*/uy

/** 单号或红波, 单号的红波, 大∩红波: what the text between two neighbours makes of them. */
function relationsBetweenAttributes(scan: Scan): void {
  const { board, scanText } = scan
  const operands = attributesOf(scan).toSorted((a, b) => a.start - b.start || a.end - b.end)
  for (const [index, { end: start }] of operands.entries()) {
    const separator = { start, end: operands[index + 1]?.start ?? start }
    const text = scanText.slice(separator.start, separator.end)
    const classifier = CLASSIFIER_BETWEEN.exec(text)
    if (classifier) {
      clear(scan, separator)
      board.push('介词', separator, relationOf(capturedIfAny(classifier, 'relation')?.text))
    } else if (INTERSECTION_BETWEEN.test(text)) {
      clear(scan, separator)
      board.put('介词', separator, 'intersection', ['ontology.relation.intersection'])
    }
  }
}

const CLASSIFIER_BETWEEN = new RegExp(`^\\s*${CLASSIFIER}\\s*(?:(?<relation>[的和与且∩或]|交叉)\\s*)?$`, 'du')
const INTERSECTION_BETWEEN = /^\s*(?:[∩且与]|交叉)\s*$/u

function relationOf(word: string | undefined): 'union' | 'intersection' | 'attribute-classifier' {
  if (word === undefined) return 'attribute-classifier'
  return word === '或' ? 'union' : 'intersection'
}

function clear({ board }: Scan, range: SourceRange): void {
  if (!board.overlapsAny(range)) return
  board.removeWhere((token) => isWithin(token, range))
}
