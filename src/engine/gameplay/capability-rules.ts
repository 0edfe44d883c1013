/*
 * Turns the name of a catalog play into a capability: what it takes, how many, how that is grouped
 * and what a price applies to. `buildCapability` sets ignored entries aside, then asks a list of
 * rules in turn; each tests the name and gives back its parts or nothing. A name that no rule
 * accepts becomes a diagnostic capability with empty lists. The rules put their parts together
 * with small helpers for selection, grouping and pricing, which also derive the defaults. The
 * constants at module level are built once at load and shared by the capabilities that use them.
 */
import type { GameplayCatalogEntry } from './gameplay-catalog'
import type { GroupingKind, PricingBasis, PricingTarget } from './pricing-contracts'

export const SEMANTIC_GAMEPLAY_CAPABILITY_SCHEMA_VERSION = 'semantic-gameplay-capability-v11-windows-r1'

/** Stored with every order. */
export type CapabilityId = `gameplay-catalog:${string}`

export type SelectionKind = 'number' | 'zodiac' | 'tail' | 'number-attribute' | 'package-attribute' | 'parallel-source'

export type GameplayFamily =
  | 'linked-zodiac'
  | 'direct-zodiac'
  | 'six-zodiac-fixed'
  | 'number-combination'
  | 'number-single'
  | 'number-list'
  | 'package-attribute'
  | 'ping-tail'
  | 'not-in'
  | 'linked-tail'
  | 'unmapped'
  | 'ignored'

/** What a play takes, how it may be grouped and how it is priced. All rooms ask it instead of naming plays. */
export interface GameplayCapability {
  /**
   * Made from the catalog name, so renaming an entry gives its play a new id.
   */
  readonly capabilityId: CapabilityId
  readonly catalogName: string
  /**
   * Equal to `catalogName` unless a rule replaces it, as for 连尾, which becomes 二连尾.
   */
  readonly canonicalGameplay: string
  readonly aliases: readonly string[]
  readonly support: 'executable' | 'diagnostic-only' | 'ignored'
  readonly family: GameplayFamily
  readonly selection: CapabilitySelection
  readonly grouping: CapabilityGrouping
  readonly pricing: CapabilityPricing
  /** What every source group must hold, such as the main zodiac under 带主肖. */
  readonly requiredSelection?: 'main-zodiac' | 'zero-tail'
  /**
   * Empty for an executable play; otherwise it holds one code.
   */
  readonly diagnosticReasonCodes: readonly string[]
}

interface CapabilitySelection {
  readonly acceptedKinds: readonly SelectionKind[]
  readonly cardinality: SelectionCardinality
  /**
   * `not-applicable` means that a repeated value is no fault; `pending` comes only with diagnostic
   * capabilities.
   */
  readonly uniqueness: 'required' | 'not-applicable' | 'pending'
  readonly authority: 'direct' | 'derived-category' | 'attribute-registry' | 'pending'
  /** Holds instead of `acceptedKinds` under the groupings that it names. */
  readonly acceptedKindsByGrouping?: Readonly<Partial<Record<GroupingKind, readonly SelectionKind[]>>>
}

/**
 * With `appliesPerGroup` the count is that of one group, as the 3 of 三连肖. Under `same-as-base` no
 * count is given here; it has to be taken from the play that `baseGameplay` names.
 */
export type SelectionCardinality =
  | { readonly mode: 'exact'; readonly count: number; readonly appliesPerGroup: boolean }
  | { readonly mode: 'one-or-more' | 'pending' }
  | { readonly mode: 'same-as-base'; readonly baseGameplay: string }

export interface CapabilityGrouping {
  readonly allowedKinds: readonly GroupingKind[]
  /** One list may be split into orders of one selection each. */
  readonly independentSelectionChildrenAllowed: boolean
  /**
   * Left out when `allowedKinds` is empty, as in diagnostic capabilities.
   */
  readonly defaultKind?: GroupingKind
  /**
   * How many are drawn at a time from a longer list, whereas `fixedGroupSize` is the size of a
   * group told as such. Where both are set, they are equal.
   */
  readonly chooseCount?: number
  readonly fixedGroupSize?: number
  /**
   * Set to 20 for 三中三 and 三中二; 20 selections taken three at a time already make 1140 combinations.
   */
  readonly systemMaximumSelectionCount?: number
  readonly dragRequiresOrderedPools?: true
  readonly systemRequiresOrderedPools?: true
}

interface CapabilityPricing {
  readonly allowedBases: readonly PricingBasis[]
  readonly defaultBasis?: PricingBasis
  readonly allowedTargets: readonly PricingTarget[]
}

/** The capability of a catalog entry. The first rule that fits decides; only the name counts. */
export function buildCapability(entry: GameplayCatalogEntry): GameplayCapability {
  // Asked before the rules, so even an ignored 特码 gets empty lists and no defaults. `support` must
  // follow the spread, because `diagnosticCapability` sets it to `diagnostic-only`.
  if (entry.isIgnored) {
    return { ...diagnosticCapability(entry, 'ignored', 'gameplay-catalog-ignored'), support: 'ignored' }
  }
  for (const rule of CAPABILITY_RULES) {
    const parts = rule(entry.name)
    // The parts come after the base so that a rule can replace `canonicalGameplay`.
    if (parts) return { ...capabilityBase(entry), support: 'executable', ...parts, diagnosticReasonCodes: [] }
  }
  return diagnosticCapability(entry, 'unmapped', 'gameplay-capability-unmapped')
}

type CapabilityParts = Pick<GameplayCapability, 'family' | 'selection' | 'grouping' | 'pricing' | 'requiredSelection'> &
  Partial<Pick<GameplayCapability, 'canonicalGameplay'>>

/** What a play of this name takes; nothing when the name is of another family. */
type CapabilityRule = (name: string) => CapabilityParts | undefined

/**
 * No name fits two of these rules today, so their order does not show. It starts to matter once a
 * pattern is widened to overlap with another.
 */
const CAPABILITY_RULES: readonly CapabilityRule[] = [
  linkedZodiac,
  directZodiac,
  sixZodiacs,
  numberCombination,
  singleNumber,
  numberList,
  packageAttribute,
  pingTail,
  notIn,
  linkedTail,
]

/** 二连肖, 二连肖带主肖 */
function linkedZodiac(name: string): CapabilityParts | undefined {
  // For 三连肖带主肖 the count is 三, the size 3 and the base play 三连肖. A name that does not match has no
  // count and hence no size, so the rule gives nothing.
  const [, count = '', category] = /^([二三四五])连肖(带主肖)?$/.exec(name) ?? []
  const size = CHINESE_COUNT.get(count)
  if (!size) return undefined

  return {
    family: 'linked-zodiac',
    selection: category ? sameAsBase('zodiac', `${count}连肖`) : exactSelection(['zodiac'], size, true),
    grouping: linkedGroups(size),
    pricing: GROUP_OR_COMBINATION_PRICE,
    ...(category && { requiredSelection: 'main-zodiac' }),
  }
}

/** 平特一肖, 特肖带主肖: each sign is an order of its own, so the same one may stand twice. */
function directZodiac(name: string): CapabilityParts | undefined {
  const [, base = '', category] = /^(平特一肖|特肖)(带主肖)?$/.exec(name) ?? []
  if (!base) return undefined

  // `uniqueness` has to follow the spread: both helpers set it to `required`, which would forbid
  // the same sign twice.
  return {
    family: 'direct-zodiac',
    selection: {
      ...(category ? sameAsBase('zodiac', base) : oneOrMoreSelection(['zodiac'])),
      uniqueness: 'not-applicable',
    },
    grouping: grouping(['single-selection-list'], { independentSelectionChildrenAllowed: true }),
    pricing: SELECTION_PRICE,
    ...(category && { requiredSelection: 'main-zodiac' }),
  }
}

function sixZodiacs(name: string): CapabilityParts | undefined {
  if (name !== '六肖中特') return undefined
  // The six signs form one group and the price is for that group; nothing is drawn from a longer
  // list, so `chooseCount` stays unset.
  return {
    family: 'six-zodiac-fixed',
    selection: exactSelection(['zodiac'], 6, false),
    grouping: grouping(['fixed-groups'], { fixedGroupSize: 6 }),
    pricing: GROUP_PRICE,
  }
}

function numberCombination(name: string): CapabilityParts | undefined {
  const combination = NUMBER_COMBINATIONS.get(name)
  if (!combination) return undefined

  const { size, kinds, groupings, limits } = combination
  // `limits` is spread last and adds what only some plays have. 特串 allows fixed groups alone, so
  // it gets no price per generated combination; the other plays here do.
  return {
    family: 'number-combination',
    // Signs stand for their numbers only where combinations are drawn from them.
    selection: { ...exactSelection(kinds, size, true), acceptedKindsByGrouping: { 'fixed-groups': ['number'] } },
    grouping: grouping(groupings, { chooseCount: size, fixedGroupSize: size, ...limits }),
    pricing: groupings.includes('system-combination') ? GROUP_OR_COMBINATION_PRICE : GROUP_PRICE,
  }
}

function singleNumber(name: string): CapabilityParts | undefined {
  if (name !== '特码') return undefined
  // `SELECTION_PRICE` would not do here, since it lacks the target `expanded-selection`.
  return {
    family: 'number-single',
    selection: exactSelection(['number', 'zodiac', 'number-attribute', 'parallel-source'], 1, true),
    grouping: grouping(['single-selection-list']),
    pricing: pricing(['per-selection'], ['selection-items', 'expanded-selection']),
  }
}

function numberList(name: string): CapabilityParts | undefined {
  if (name !== '平码' && name !== '正码特') return undefined
  return {
    family: 'number-list',
    selection: oneOrMoreSelection(['number']),
    grouping: grouping(['single-selection-list']),
    pricing: SELECTION_PRICE,
  }
}

/** 包红波, 包大数, 包蓝单 */
function packageAttribute(name: string): CapabilityParts | undefined {
  // The prefix alone decides. What follows 包 is not checked here, so any such name in the catalog
  // becomes executable.
  if (!name.startsWith('包')) return undefined
  return {
    family: 'package-attribute',
    selection: exactSelection(['package-attribute', 'number-attribute'], 1, false, 'attribute-registry'),
    grouping: grouping(['single-selection-list']),
    pricing: pricing(['per-order', 'per-selection'], ['order', 'expanded-selection']),
  }
}

function pingTail(name: string): CapabilityParts | undefined {
  if (name === '平尾') {
    // One order takes one tail and has one price. A list of tails is therefore possible only by
    // splitting it into orders, which `independentSelectionChildrenAllowed` permits.
    return {
      family: 'ping-tail',
      selection: { ...exactSelection(['tail'], 1, false), uniqueness: 'not-applicable' },
      grouping: grouping(['single-selection-list'], { independentSelectionChildrenAllowed: true }),
      pricing: ORDER_PRICE,
    }
  }
  if (name === '平尾零尾') {
    return {
      family: 'ping-tail',
      selection: sameAsBase('tail', '平尾'),
      grouping: grouping(['single-selection-list']),
      pricing: ORDER_PRICE,
      requiredSelection: 'zero-tail',
    }
  }
  return undefined
}

/** 五不中, 十二不中 */
function notIn(name: string): CapabilityParts | undefined {
  // The pattern is narrower than `CHINESE_COUNT`: 四不中 would have a size, but it is not accepted
  // and stays unmapped.
  const [, count = ''] = /^([五六七八九十]|十[一二])不中$/.exec(name) ?? []
  const size = CHINESE_COUNT.get(count)
  if (!size) return undefined

  return {
    family: 'not-in',
    selection: exactSelection(['number'], size, false),
    grouping: grouping(['fixed-groups'], { fixedGroupSize: size }),
    pricing: GROUP_PRICE,
  }
}

/** 连尾, 三连尾, 三连尾带零尾 */
function linkedTail(name: string): CapabilityParts | undefined {
  const [, count, category] = /^([二三四五]?)连尾(带零尾)?$/.exec(name) ?? []
  // The `?` stands inside the group, so a bare 连尾 matches with an empty count and means 2, while a
  // name that does not match leaves the count undefined and gets no size. If both cases were
  // treated alike, every name that reaches this rule would become a linked tail.
  const size = count === '' ? 2 : CHINESE_COUNT.get(count ?? '')
  if (!size) return undefined

  // Only the bare name is replaced. 连尾带零尾 keeps its own name and refers to 连尾 as its base.
  return {
    ...(name === '连尾' && { canonicalGameplay: '二连尾' }),
    family: 'linked-tail',
    selection: category ? sameAsBase('tail', `${count}连尾`) : exactSelection(['tail'], size, false),
    grouping: linkedGroups(size),
    pricing: GROUP_OR_COMBINATION_PRICE,
    ...(category && { requiredSelection: 'zero-tail' }),
  }
}

interface NumberCombination {
  readonly size: number
  readonly kinds: readonly SelectionKind[]
  readonly groupings: readonly GroupingKind[]
  readonly limits?: Partial<CapabilityGrouping>
}

const THREE_OF_A_POOL: NumberCombination = {
  size: 3,
  kinds: ['number', 'zodiac'],
  groupings: ['fixed-groups', 'system-combination', 'banker-drag'],
  limits: { systemMaximumSelectionCount: 20, dragRequiresOrderedPools: true },
}

/**
 * The empty `limits` of 二中二 is needed: without it the spread would hand on the maximum of 20 and
 * the ordered pools for drag.
 */
const NUMBER_COMBINATIONS: ReadonlyMap<string, NumberCombination> = new Map([
  ['三中三', THREE_OF_A_POOL],
  ['三中二', THREE_OF_A_POOL],
  ['二中二', { ...THREE_OF_A_POOL, size: 2, limits: {} }],
  [
    '三中二全中',
    {
      size: 3,
      kinds: ['number'],
      groupings: ['fixed-groups', 'system-combination'],
      limits: { systemRequiresOrderedPools: true },
    },
  ],
  ['特串', { size: 2, kinds: ['number'], groupings: ['fixed-groups'] }],
])

/**
 * A count that a rule's pattern accepts but this map lacks makes the rule give nothing, so extend
 * both together.
 */
const CHINESE_COUNT: ReadonlyMap<string, number> = new Map([
  ['二', 2],
  ['三', 3],
  ['四', 4],
  ['五', 5],
  ['六', 6],
  ['七', 7],
  ['八', 8],
  ['九', 9],
  ['十', 10],
  ['十一', 11],
  ['十二', 12],
])

/**
 * The order inside each list counts: `per-source-group` comes first and so becomes the default
 * basis.
 */
const GROUP_OR_COMBINATION_PRICE = pricing(
  ['per-source-group', 'per-generated-combination'],
  ['source-groups', 'generated-combinations'],
)
const GROUP_PRICE = pricing(['per-source-group'], ['source-groups'])
const SELECTION_PRICE = pricing(['per-selection'], ['selection-items'])
const ORDER_PRICE = pricing(['per-order'], ['order'])

function capabilityBase(entry: GameplayCatalogEntry) {
  // `as const` keeps the id a template literal type; as a plain string it would not fit
  // `CapabilityId`.
  return {
    capabilityId: `gameplay-catalog:${entry.name}`,
    catalogName: entry.name,
    canonicalGameplay: entry.name,
    aliases: entry.aliases ?? [],
  } as const
}

/** A play that is known but never ordered. */
function diagnosticCapability(
  entry: GameplayCatalogEntry,
  family: GameplayFamily,
  reasonCode: string,
): GameplayCapability {
  return {
    ...capabilityBase(entry),
    support: 'diagnostic-only',
    family,
    selection: {
      acceptedKinds: [],
      cardinality: { mode: 'pending' },
      uniqueness: 'pending',
      authority: 'pending',
    },
    grouping: grouping([]),
    pricing: pricing([], []),
    diagnosticReasonCodes: [reasonCode],
  }
}

function exactSelection(
  acceptedKinds: readonly SelectionKind[],
  count: number,
  appliesPerGroup: boolean,
  authority: CapabilitySelection['authority'] = 'direct',
): CapabilitySelection {
  return { acceptedKinds, cardinality: { mode: 'exact', count, appliesPerGroup }, uniqueness: 'required', authority }
}

function oneOrMoreSelection(acceptedKinds: readonly SelectionKind[]): CapabilitySelection {
  return { acceptedKinds, cardinality: { mode: 'one-or-more' }, uniqueness: 'required', authority: 'direct' }
}

/** 带主肖 and 零尾 take what their base play takes; only the odds differ. */
function sameAsBase(kind: SelectionKind, baseGameplay: string): CapabilitySelection {
  return {
    acceptedKinds: [kind],
    cardinality: { mode: 'same-as-base', baseGameplay },
    uniqueness: 'required',
    authority: 'derived-category',
  }
}

/** The first kind holds where a message tells none. */
function grouping(
  allowedKinds: readonly GroupingKind[],
  options: Partial<CapabilityGrouping> = {},
): CapabilityGrouping {
  const [defaultKind] = allowedKinds
  // The options come last, so they can override the defaults above them. A missing first kind
  // leaves `defaultKind` out altogether instead of setting it to undefined.
  return {
    allowedKinds,
    independentSelectionChildrenAllowed: false,
    ...(defaultKind && { defaultKind }),
    ...options,
  }
}

function linkedGroups(size: number): CapabilityGrouping {
  // For 三连肖 both sizes are 3: a fixed group holds three signs, and four signs drawn three at a
  // time make 4 combinations.
  return grouping(['fixed-groups', 'system-combination'], {
    chooseCount: size,
    fixedGroupSize: size,
  })
}

/** The first basis holds where a message tells none. */
function pricing(allowedBases: readonly PricingBasis[], allowedTargets: readonly PricingTarget[]): CapabilityPricing {
  const [defaultBasis] = allowedBases
  return { allowedBases, ...(defaultBasis && { defaultBasis }), allowedTargets }
}
