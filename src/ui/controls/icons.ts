/*
 * Holds the line drawings as markup strings and turns them into lit templates. At load, icon wraps
 * the shapes of each entry in a common stroke group and freezes the result; DRAWINGS then makes
 * one svg template from each markup, and sketchIcon places it in an svg element with the entry's
 * box. The strings go into templates unescaped, so they have to stay constants of this module and
 * must not take in text from elsewhere.
 */
import { html, svg, type TemplateResult } from 'lit-html'

/**
 * The first line multiplies out to ten names, five subjects in two styles; with the eight single
 * names that makes 18. The record below has to hold an entry for each, or it does not compile.
 */
type IconName =
  | `${'intake' | 'orders' | 'stats' | 'settings' | 'selection'}-${'outline' | 'filled'}`
  | ('refresh' | 'search' | 'replace' | 'more' | 'chevron' | 'back' | 'up' | 'down')

interface SketchIcon {
  /** Identifier and name in the design source. */
  readonly sourceId: string
  /**
   * Not unique: chevron, back, up and down share one source id and name and differ only in their
   * path and digest.
   */
  readonly sourceName: string
  /** Of the markup: it tells one drawing from another. */
  readonly sha256: string
  /**
   * The inner group without the svg element around it, which sketchIcon adds.
   */
  readonly markup: string
  /**
   * Has to fit the coordinates of the markup, for it sets the scale: refresh and search are drawn
   * in 23 units, the others in 24.
   */
  readonly viewBox: string
}

/** A drawing for a template. */
export const sketchIcon = (name: IconName, cls = ''): TemplateResult =>
  html`<svg
    class="sketch-icon ${cls}"
    viewBox=${AndroidSketchIcons[name].viewBox}
    aria-hidden="true"
    data-sketch-icon=${name}
  >${DRAWINGS.get(name)}</svg>`

/** The ring of a row that can be chosen: empty or filled, as the style of the row has it. */
export const selectionRing = (): TemplateResult =>
  html`<span class="selection-state"
    >${sketchIcon('selection-outline', 'selection-off')}${sketchIcon('selection-filled', 'selection-on')}</span
  >`

/**
 * The shared paths are used by the outline and the filled form alike, so a change here alters both
 * drawings and both digests. They stand above the record because it reads them while the module
 * loads.
 */
const PENCIL = 'M6.5 13.5L16 4l3.5 3.5L10 17l-4.5 1z'
/**
 * Three strokes 5 units long at the heights 8, 12 and 16; the dots use the same heights, so each
 * stands before its line.
 */
const LINES = 'M10.5 8h5M10.5 12h5M10.5 16h5'
/**
 * A segment of length 0 shows only through its round caps, as a dot as wide as the stroke. With
 * other caps these would vanish.
 */
const DOTS = 'M8 8h0M8 12h0M8 16h0'
/**
 * All bars rise from 15.5, by 3, 7 and 5 units, as negative y goes up.
 */
const BARS = 'M8 15.5v-3M12 15.5v-7M16 15.5v-5'
const TEETH =
  'M12 2.5v3M12 18.5v3M2.5 12h3M18.5 12h3M5.3 5.3l2.1 2.1M16.6 16.6l2.1 2.1M18.7 5.3l-2.1 2.1M7.4 16.6l-2.1 2.1'

/**
 * The calls to icon work before its definition because function declarations are hoisted. DRAWINGS
 * is a constant further down, so sketchIcon may be called only once the module has loaded.
 */
export const AndroidSketchIcons: Readonly<Record<IconName, SketchIcon>> = Object.freeze({
  'intake-outline': icon(
    'icon-intake-outline',
    '录单线性图标',
    '733014d2073a974fcfdfd2244458d45acb6fb6cda1bb58b67ed3067a4dc549db',
    `<path d="${PENCIL}"/><path d="M4 21h16"/>`,
  ),
  'intake-filled': icon(
    'icon-intake-filled',
    '填充录单图标',
    'e5c2783fd75ce17e4c4b0a64a598d7a76a08596f11f7f5551717706a465a2b0a',
    `<path d="${PENCIL}" fill="currentColor"/><path d="M4 21h16"/>`,
  ),
  'orders-outline': icon(
    'icon-orders-outline',
    '详情列表线',
    '4d9cccaf40cdb693101a51932b3a26947d5adb8e36fc5d1f64cb1bbc21117bbb',
    `<rect x="5" y="3" width="14" height="18" rx="2.5"/><path d="${LINES}"/><path d="${DOTS}" stroke-width="2"/>`,
  ),
  'orders-filled': icon(
    'icon-orders-filled',
    '详情列表填充',
    '0740b405c9f0e71e77e993045f5e530df46748195f7f2837e58973cc0fc0908d',
    `<rect x="5" y="3" width="14" height="18" rx="2.5" fill="currentColor"/><g stroke="white"><path d="${LINES}"/><path d="${DOTS}" stroke-width="2"/></g>`,
  ),
  'stats-outline': icon(
    'icon-stats-outline',
    '数据表线',
    '795289c751eda034bd3e59e38cd6a5b4b09eb4f93b2446bcb1cda79660465f85',
    `<rect x="3" y="5" width="18" height="14" rx="2"/><path d="${BARS}"/>`,
  ),
  'stats-filled': icon(
    'icon-stats-filled',
    '数据表填充',
    '961ef5010155fdef6eb2aed9fd2132ec536efd6d127b5a04377e65033cadb610',
    `<rect x="3" y="5" width="18" height="14" rx="2" fill="currentColor"/><path d="${BARS}" stroke="white"/>`,
  ),
  'settings-outline': icon(
    'icon-settings-outline',
    '设置线',
    'f63b3744f0ae90261eafde25b8e7b6288acaf7745097aab6bc176fed730017ac',
    `<path d="${TEETH}" stroke-width="2.8"/><circle cx="12" cy="12" r="6.5"/><circle cx="12" cy="12" r="2.6"/>`,
  ),
  'settings-filled': icon(
    'icon-settings-filled',
    '设置填充',
    'ef9af6fccd6439b08ef83ad6e4c0917517134a4722f0adb2655d623c4699880e',
    `<path d="${TEETH}" stroke-width="2.8"/><circle cx="12" cy="12" r="6.5" fill="currentColor"/><circle cx="12" cy="12" r="2.6" fill="white" stroke="none"/>`,
  ),
  refresh: icon(
    'icon-refresh',
    '重新',
    '2e43be5ee0436329ac70af8149a909455c14f0333318c6cfadb92cad64ab1050',
    '<path d="M18.7 8A8 8 0 1 0 19.5 12M19 3.5V8h-4.5"/>',
    '0 0 23 23',
  ),
  search: icon(
    'icon-search',
    '搜索',
    '3ef7cb72ed3bdb56dbf5d1d89dc73be8a0e29454f30b116251116d6eb91ec04e',
    '<circle cx="10" cy="10" r="6.4"/><path d="M15 15l5 5"/>',
    '0 0 23 23',
  ),
  replace: icon(
    'icon-replace',
    '右-小',
    'ff08a8730836aa1e6899b1273763f4821f70eb76cd25745ce53cd8d3736dbc1c',
    '<path d="M4 12h15M13 6l6 6-6 6"/>',
  ),
  more: icon(
    'icon-more',
    '省略号图标',
    '8f113428cc194db426e4cc3d5dd054da296603d3252f25424243c35dbc933c95',
    '<path d="M5 12h0M12 12h0M19 12h0" stroke-width="3.4"/>',
  ),
  chevron: icon(
    'icon-chevron',
    '方向箭头',
    '58c7e1aeebe7cb6a0b074efabba0b02873d87e4686bce65384257168066d9306',
    '<path d="M9 5l7 7-7 7"/>',
  ),
  back: icon(
    'icon-chevron',
    '方向箭头',
    'fe779fdf9f7bf5b85ce5576bfb957408d47f03b5f8d9366982f4803ad53d78fb',
    '<path d="M15 5l-7 7 7 7"/>',
  ),
  up: icon(
    'icon-chevron',
    '方向箭头',
    '38bfa03bd4c6ddfaccf414c22b5d8798bb178fb3b7cb4d85a8168ada28d021e2',
    '<path d="M5 15l7-7 7 7"/>',
  ),
  down: icon(
    'icon-chevron',
    '方向箭头',
    '0836b40fa29f970f0afd73aa4880d3bfc3a56560d46eebb8e73edb565724ad95',
    '<path d="M5 9l7 7 7-7"/>',
  ),
  'selection-outline': icon(
    'icon-selection-outline',
    '蓝色圆环选择',
    'c3d005379b868f2067b5f4a4d53ed72c0453e0f57537e107016178ba9fae7f7e',
    '<circle cx="12" cy="12" r="8.5"/>',
  ),
  'selection-filled': icon(
    'icon-selection-filled',
    '蓝色圆环选择',
    'c9dc25e1735c195625951fe9e4007a89ecd10d905caae5dba97625148b44af46',
    '<circle cx="12" cy="12" r="8.5"/><circle cx="12" cy="12" r="5" fill="currentColor" stroke="none"/>',
  ),
})

// One template for each drawing: it is parsed once, however many rows show it.
const DRAWINGS = new Map(
  Object.entries(AndroidSketchIcons).map(([name, { markup }]) => [
    name,
    svg(Object.assign([markup], { raw: [markup] })),
  ]),
)

/**
 * The digest is taken as given and not computed here; it has to be renewed by hand when the markup
 * changes.
 */
function icon(sourceId: string, sourceName: string, sha256: string, shapes: string, viewBox = '0 0 24 24'): SketchIcon {
  // The digest covers this group as well, so changing the stroke width here changes the digests of
  // all drawings. currentColor lets an icon take the text colour of its surroundings.
  const markup = `<g fill="none" stroke="currentColor" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`
  return Object.freeze({ sourceId, sourceName, sha256, markup, viewBox })
}

/** The colour of a drawn number. */
export function ballClass(waveColor: string): string {
  if (waveColor === '红') return 'ball-red'
  // Whatever is neither 红 nor 绿 comes out blue, an empty or unknown text included.
  return waveColor === '绿' ? 'ball-green' : 'ball-blue'
}
