/*
 * Checks the text that `viewText` makes of small lit templates, among them values that show
 * nothing, four directives that render and one that only passes its value on.
 */
import { html, nothing } from 'lit-html'
import { classMap } from 'lit-html/directives/class-map.js'
import { guard } from 'lit-html/directives/guard.js'
import { live } from 'lit-html/directives/live.js'
import { repeat } from 'lit-html/directives/repeat.js'
import { expect, test } from 'vitest'
import { viewText } from './view-for-tests'

/**
 * The second name looks like a tag, to show that a value is escaped and not taken for markup.
 */
const people = ['甲', '<乙>']

test.each([
  [html`<p>${7} ${nothing}${null}${undefined}</p>`, '<p>7 </p>'],
  [html`<ul>${repeat(people, (name) => html`<li>${name}</li>`)}</ul>`, '<ul><li>甲</li><li>&lt;乙&gt;</li></ul>'],
  [
    html`<b>${guard([people], () => people.map((name) => html`<i>${name}</i>`))}</b>`,
    '<b><i>甲</i><i>&lt;乙&gt;</i></b>',
  ],
  [html`<a class="row ${'won'} ${'x'}" id=${'a"b'}>1</a>`, '<a class="row won x" id="a&quot;b">1</a>'],
  [html`<a class=${classMap({ on: true, off: false })} title="${nothing}">1</a>`, '<a class="on">1</a>'],
  [
    html`<input ?disabled=${true} ?hidden=${false} .value=${live('5')} @input=${() => {}} />`,
    '<input disabled value="5" />',
  ],
])('%#: %s', (view, text) => expect(viewText(view)).toBe(text))
