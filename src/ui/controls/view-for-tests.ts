/*
 * Turns lit templates into text and presses their buttons without a DOM. `childText` walks through
 * values, nested templates, directives and lists, and `templateText` joins the fixed strings of a
 * template with its values. A click listener becomes a numbered `data-tap` mark, and the number is
 * its place in the shared `listeners`. `tapButtons` finds the listeners again by these marks,
 * while `viewText` removes them.
 */
import { nothing, type TemplateResult } from 'lit-html'
import { type Directive, type DirectiveResult, type PartInfo, PartType } from 'lit-html/directive.js'

/** A template as text, without a browser: the markup in one line, its listeners left out. */
export function viewText(view: unknown): string {
  // The marks go first, as they leave blanks behind: `<button data-tap="0">` becomes `<button >`
  // and at last `<button>`.
  return childText(view).replace(TAP, '').replace(/\s+/g, ' ').replace(/> </g, '><').replace(/ >/g, '>').trim()
}

/** Taps every button of a template in order, and answers with their texts. */
export function tapButtons(view: unknown): readonly string[] {
  // Emptied before the template is written, so that the marks count from 0 and match the places in
  // the list.
  listeners = []
  return Array.from(childText(view).matchAll(BUTTON), ([, index, text = '']) => {
    listeners[Number(index)]?.()
    return text.replace(/<[^>]*>/g, '').trim()
  })
}

/** What the buttons of the template do that was written last. */
let listeners: (() => void)[] = []

const TAP = /data-tap="\d+"/g
/**
 * A button without a click listener has no mark and is passed over. The `s` flag lets a button's
 * content run over several lines.
 */
const BUTTON = /<button[^>]* data-tap="(\d+)"[^>]*>(.*?)<\/button>/gs

function childText(value: unknown): string {
  if (value === nothing || value === null || value === undefined) return ''
  if (isTemplate(value)) return templateText(value)
  if (isDirective(value)) return childText(rendered(value, { type: PartType.CHILD }))
  if (typeof value !== 'string' && isIterable(value)) return Array.from(value, childText).join('')
  return escaped(String(value))
}

function templateText({ strings, values }: TemplateResult): string {
  let text = ''
  let closingQuote = ''
  strings.forEach((string, index) => {
    text += closingQuote ? string.replace(closingQuote, '') : string
    closingQuote = ''
    if (index === values.length) return

    const value = values[index]
    // Only the fixed strings are asked, so a `<` or `>` within a value cannot mislead.
    if (!insideTag(strings.slice(0, index + 1))) {
      text += childText(value)
      return
    }
    const { kind = '', name = 'class', quote = '' } = ATTRIBUTE_START.exec(string)?.groups ?? {}
    // A value that is only a piece of its attribute, as in `class="row ${x}"`, is written in
    // place. A whole one can also make the attribute vanish.
    if (!string.endsWith(`=${quote}`) || !strings[index + 1]?.startsWith(quote)) {
      text += attributeText(value, name)
      return
    }
    closingQuote = quote
    // Takes back the beginning already written: for `?hidden=` 8 characters go, and `hidden` or
    // nothing comes instead.
    text = text.slice(0, text.length - `${kind}${name}=${quote}`.length) + wholeAttribute(kind, name, value)
  })
  return text
}

function wholeAttribute(kind: string, name: string, value: unknown): string {
  const shown = isDirective(value) ? rendered(value, partOf(kind, name)) : value
  // `push` answers with the new length, so the place is one less.
  if (kind === '@' && name === 'click') return `data-tap="${listeners.push(value as () => void) - 1}"`
  if (kind === '@' || shown === nothing) return ''
  if (kind === '?') return shown ? name : ''
  return `${name}="${attributeText(shown, name)}"`
}

const attributeText = (value: unknown, name: string): string =>
  escaped(String((isDirective(value) ? rendered(value, partOf('', name)) : value) ?? '').trim())

// The last thing written before a value: an attribute that begins with it.
const ATTRIBUTE_START = /(?<kind>[.?@]?)(?<name>[\w:-]+)=(?<quote>["']?)$/

function insideTag(strings: readonly string[]): boolean {
  const written = strings.join('')
  return written.lastIndexOf('<') > written.lastIndexOf('>')
}

function partOf(kind: string, name: string): PartInfo {
  const types = { '': PartType.ATTRIBUTE, '.': PartType.PROPERTY, '?': PartType.BOOLEAN_ATTRIBUTE } as const
  return { type: types[kind as keyof typeof types] ?? PartType.EVENT, name, tagName: '' }
}

/**
 * Calls only the directive's `render`, since `update` would need a real part of the page. The part
 * is still passed in, because directives such as `classMap` check in their constructor where they
 * stand.
 */
function rendered(directive: DirectiveResult, part: PartInfo): unknown {
  const { _$litDirective$: Kind, values } = directive as {
    _$litDirective$: new (part: PartInfo) => Directive
    values: unknown[]
  }
  return new Kind(part).render(...values)
}

const isTemplate = (value: unknown): value is TemplateResult =>
  typeof value === 'object' && value !== null && '_$litType$' in value

const isDirective = (value: unknown): value is DirectiveResult =>
  typeof value === 'object' && value !== null && '_$litDirective$' in value

const isIterable = (value: unknown): value is Iterable<unknown> =>
  typeof value === 'object' && value !== null && Symbol.iterator in value

/**
 * All signs are replaced in one pass, so the `&` of a new `&lt;` is not escaped again.
 */
const escaped = (text: string): string => text.replace(/[&<>"]/g, (sign) => ESCAPES.get(sign) ?? sign)

const ESCAPES = new Map([
  ['&', '&amp;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
  ['"', '&quot;'],
])
