import { codesWhere, numbersForZodiac, type RowTest } from './attribute-contexts'
import { resolveNumbersForCanonicalAttribute } from './number-groups'
import { BASE_NUMBER_ATTRIBUTES, type NumberAttributeRow } from './number-rows'
import { zodiacsOfAttribute } from './zodiac-aliases'
import { isZodiac } from './zodiac-table'

export const ATTRIBUTE_REGISTRY_SCHEMA_VERSION = 'attribute-registry-v4-windows-r1'

export type AttributeFamily =
  | 'zodiac'
  | 'zodiac-attribute'
  | 'wave-color'
  | 'number-size'
  | 'number-parity'
  | 'half-wave'
  | 'digit-sum-parity'
  | 'number-tail'
  | 'number-head'
  | 'source-number-attribute'

type RegistryReason =
  'zodiac-not-supported' | 'attribute-not-supported' | 'operand-count-unsupported' | 'empty-intersection'

export interface AttributeRefusal {
  readonly ok: false
  readonly reason: RegistryReason
}

/** The numbers of one or more signs. */
export interface ZodiacSelectionResolution {
  readonly ok: true
  readonly sourceZodiacs: readonly string[]
  readonly expandedValues: readonly string[]
}

/** The numbers of an attribute, or its signs where those were asked for. */
export interface SingleAttributeResolution {
  readonly ok: true
  readonly canonicalAttribute: string
  readonly attributeFamily: AttributeFamily
  readonly expandedValues: readonly string[]
}

/** The numbers that several attributes share. */
export interface AttributeIntersectionResolution {
  readonly ok: true
  readonly canonicalAttributes: readonly string[]
  readonly resolvedValues: readonly string[]
}

export function resolveZodiacSelectionFromRegistry(
  sourceZodiacs: readonly string[],
): ZodiacSelectionResolution | AttributeRefusal {
  if (!sourceZodiacs.length || !sourceZodiacs.every(isZodiac)) return refusal('zodiac-not-supported')

  return {
    ok: true,
    sourceZodiacs: [...sourceZodiacs],
    expandedValues: sourceZodiacs.flatMap(numbersForZodiac),
  }
}

export function resolveAttributeFromRegistry(
  canonicalAttribute: string,
  valueKind: 'number' | 'zodiac' = 'number',
): SingleAttributeResolution | AttributeRefusal {
  const found = zodiacAttribute(canonicalAttribute, valueKind) ?? numberAttribute(canonicalAttribute)
  const isWanted = found && (valueKind === 'number' || found.attributeFamily === 'zodiac-attribute')
  if (!isWanted) return refusal('attribute-not-supported')
  return { ok: true, canonicalAttribute, ...found }
}

export function resolveZodiacAttributeSelectionFromRegistry(
  canonicalAttribute: string,
): SingleAttributeResolution | AttributeRefusal {
  return resolveAttributeFromRegistry(canonicalAttribute, 'zodiac')
}

type AttributeValues = Pick<SingleAttributeResolution, 'attributeFamily' | 'expandedValues'>

/** 家禽: the signs in the order in which the word tells them, each with its numbers. */
function zodiacAttribute(name: string, valueKind: 'number' | 'zodiac'): AttributeValues | undefined {
  const zodiacs = zodiacsOfAttribute(name)
  if (!zodiacs) return undefined
  return {
    attributeFamily: 'zodiac-attribute',
    expandedValues: valueKind === 'zodiac' ? zodiacs : zodiacs.flatMap(numbersForZodiac),
  }
}

/** 3尾 is read off the numbers; every other name has its group, where there is one. */
function numberAttribute(name: string): AttributeValues | undefined {
  const onRows = ROW_ATTRIBUTES.get(name)
  const group = onRows?.family === 'number-tail' ? undefined : resolveNumbersForCanonicalAttribute(name)
  const expandedValues = group ?? (onRows && codesWhere(onRows.belongs))
  const attributeFamily = onRows?.family ?? (name === '绿双' ? 'half-wave' : 'source-number-attribute')
  return expandedValues && { attributeFamily, expandedValues }
}

/** An attribute that can be one side of an intersection: 红 and 大 in 红大, 野兽 in 野兽红波. */
export function resolveAtomicAttributeFromRegistry(
  canonicalAttribute: string,
): SingleAttributeResolution | AttributeRefusal {
  const ofSigns = zodiacAttribute(canonicalAttribute, 'number')
  if (ofSigns) return { ok: true, canonicalAttribute, ...ofSigns }
  const onRows = ROW_ATTRIBUTES.get(canonicalAttribute)
  const expandedValues = onRows ? codesWhere(onRows.belongs) : resolveNumbersForCanonicalAttribute(canonicalAttribute)
  if (!expandedValues) return refusal('attribute-not-supported')
  const attributeFamily = onRows?.family ?? 'source-number-attribute'
  return { ok: true, canonicalAttribute, attributeFamily, expandedValues }
}

export function resolveAttributeIntersectionFromRegistry(
  canonicalAttributes: readonly string[],
): AttributeIntersectionResolution | AttributeRefusal {
  return intersection(canonicalAttributes.map((attribute) => [attribute]))
}

/** Each side is a choice: 红绿 with 大小 gives the numbers that are red or green and also big or small. */
export function resolveGroupedAttributeIntersectionFromRegistry(
  leftCanonicalAttributes: readonly string[],
  rightCanonicalAttributes: readonly string[],
): AttributeIntersectionResolution | AttributeRefusal {
  return intersection([leftCanonicalAttributes, rightCanonicalAttributes])
}

/** The numbers that every side holds, in the order of the first side. */
function intersection(sides: readonly (readonly string[])[]): AttributeIntersectionResolution | AttributeRefusal {
  if (sides.length < 2 || sides.some((side) => !side.length)) return refusal('operand-count-unsupported')

  const unions: Set<string>[] = []
  for (const side of sides) {
    const union = new Set<string>()
    for (const attribute of side) {
      const resolved = resolveAtomicAttributeFromRegistry(attribute)
      if (!resolved.ok) return refusal(resolved.reason)
      for (const code of resolved.expandedValues) union.add(code)
    }
    unions.push(union)
  }

  const [first = new Set<string>(), ...others] = unions
  const resolvedValues = [...first].filter((code) => others.every((union) => union.has(code)))
  if (!resolvedValues.length) return refusal('empty-intersection')
  return { ok: true, canonicalAttributes: sides.flat(), resolvedValues }
}

/** Attributes that a number's row tells by itself. */
const ROW_ATTRIBUTES: ReadonlyMap<string, RowAttribute> = new Map([
  ...namedBy('wave-color', (row) => `${row.waveColor}波`),
  ...namedBy('number-size', (row) => `${row.numberSize}数`),
  ...namedBy('number-parity', (row) => `${row.parity}数`),
  ...namedBy('digit-sum-parity', (row) => `合${row.digitSumParity}`),
  ...namedBy('digit-sum-parity', (row) => `合数${row.digitSumParity}`),
  ...namedBy('number-tail', (row) => `${row.tail}尾`),
  ...namedBy('number-head', (row) => `${row.head}头`),
])

interface RowAttribute {
  readonly family: AttributeFamily
  readonly belongs: RowTest
}

function namedBy(family: AttributeFamily, nameOf: (row: NumberAttributeRow) => string): [string, RowAttribute][] {
  const names = new Set(BASE_NUMBER_ATTRIBUTES.map(nameOf))
  return [...names].map((name) => [name, { family, belongs: (row) => nameOf(row) === name }])
}

const refusal = (reason: RegistryReason): AttributeRefusal => ({ ok: false, reason })
